/*
 * Tries the services that deal with the machine itself: clipboard, battery, device id, sharing,
 * encryption and zip archives. Most tests run on the game that start builds, and the sharing test
 * builds its own, in order to put in a device that notes the address it should open. Archives are
 * worked on while the game goes on, so their test steps the machine until an answer comes.
 * Failures come back as an empty optional.
 */
#include "services/device.h"

#include <SDL.h>

#include <thread>

#include "add_ons.h"
#include "services/encryption.h"
#include "services/social.h"
#include "services/zip.h"

using namespace services;

TEST_F(Services, TheClipboardTakesTexts) {
    // SDL keeps the clipboard in its video part, which must run before a text can be copied.
    ASSERT_EQ(SDL_InitSubSystem(SDL_INIT_VIDEO), 0) << SDL_GetError();
    auto& pasteboard = *start({"pasteboard"}).find<Pasteboard>();
    // The number is not a text and the image below is no known kind, so neither may replace the
    // first copy.
    for (const json& value : {json("it's"), json(5)}) pasteboard.copy("string", value);
    pasteboard.copy("image", "other");
    json found;
    pasteboard.paste([&](const json& record) { found = record; });
    // The text is given under both names, whether or not it is an address.
    EXPECT_EQ(found, json({{"string", "it's"}, {"url", "it's"}}));
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

TEST_F(Services, DevicesTellWhatTheirAddOnsKnow) {
    have({"battery", "udid", "collision"});
    auto& pendrel = start({"battery", "udid", "collision"}, "ios");
    int events = 0;
    // Both listeners hear the one answer below, which makes two events.
    for (int i = 0; i < 2; ++i) pendrel.find<Battery>()->addListener([&](const json&) { ++events; });
    listeners["battery.init"]({{"level", 5}});
    EXPECT_EQ(events, 2);
    heard();
    pendrel.find<UDID>()->enable();
    EXPECT_EQ(heard(), "udid.setOptOut[true]\n");
    auto& collision = *pendrel.find<Collision>();
    for (const char* name : {"a", "b", "c"}) collision.add(name, 1);
    heard();
    // The whole table is sent again at a change: a new value replaces the old one, and the two
    // names removed together cost one call.
    collision.add("a", 2);
    collision.remove({"b", "c"});
    EXPECT_EQ(heard(), "collision.setup[{\"a\":2,\"b\":1,\"c\":1}]\ncollision.setup[{\"a\":2}]\n");
}

TEST_F(Services, AComputerSharesByMail) {
    struct Browser : stage::Device {
        using Device::Device;
        bool openUrl(const std::string& url) override { return opened = url, true; }
        std::string opened;
    };
    write("pendrel.ini", R"({"systems": {"social": {}}})");
    auto browser =
        std::make_unique<Browser>(stage::Settings{.assets = folder, .documents = folder.documents});
    // The stage takes over the browser in the next line. The object itself stays where it is, so
    // this reference holds as long as the stage keeps the device.
    const std::string& opened = browser->opened;
    stage.device = std::move(browser);
    pendrel::Core pendrel(stage, offers());
    auto& social = *pendrel.find<Social>();
    social.showPopup("elsewhere", "Hello", {}, "https://a.b");
    EXPECT_EQ(opened, "");
    social.showPopup("mail", "Look & see", {}, "https://a.b");
    // The address follows the text after a line break, %0A. An & must become %26, or it would
    // start another field of the mail.
    EXPECT_EQ(opened, "mailto:?body=Look%20%26%20see%0Ahttps%3A%2F%2Fa.b");
}

TEST_F(Services, OnlyTheKeyOpensAText) {
    auto& encryption = *start({"encryption"}).find<Encryption>();
    // Made by the openssl program.
    EXPECT_EQ(encryption.decrypt("U2CpkHWwO8/EIj8o5YubittDaaWXK29uYfMWwe71o2W=", "secret"), R"({"door":7})");
    const json table{{"door", 7}};
    for (const auto& [suite, key, works] : {std::tuple{"aes-256-cbc", "secret", true},
                                            {"aes-128-ctr", "secret", true},
                                            {"aes-256-cbc", "", false},
                                            {"aes-256-gcm", "secret", false},
                                            {"no such thing", "secret", false}}) {
        // The suite applies to both directions, so a text is read back under the suite that wrote
        // it.
        encryption.setCipherSuite(suite);
        const auto hidden = encryption.encrypt(table, key);
        // A suite that is refused shows here, at encrypt, and not when it is set.
        EXPECT_EQ(hidden.has_value(), works) << suite;
        if (works) { EXPECT_EQ(encryption.decrypt(hidden.value_or(""), key), table.dump()); }
        EXPECT_EQ(encryption.decrypt("nonsense", key), std::nullopt);
    }
}

TEST_F(Services, ArchivesStayInTheirFolder) {
    auto& zip = *start({"zip"}).find<Zip>();
    std::optional<Zip::Files> files;
    // Runs begin with a callback that stores the result, and steps the game until it was called.
    // The call must answer in failure too, or this would never end.
    const auto wait = [&](auto begin) {
        bool isDone = false;
        begin([&](const auto& result) { files = result, isDone = true; });
        while (!isDone) machine->step(16ms), std::this_thread::yield();
    };
    const auto unpack = [&](const char* archive) {
        wait([&](auto done) { zip.decompress(*core, folder / archive, folder / "out", done); });
    };
    write("in/a", "one");
    // Large enough to pass the limit of 50,000 bytes set below, yet well under 500,000.
    write("in/b/c", std::string(100'000, 'x'));
    const Zip::Files both{"a", "b/c"};
    wait([&](auto done) { zip.compress(*core, folder / "good.zip", folder / "in", both, done); });
    EXPECT_EQ(files, both);
    wait([&](auto done) { zip.list(*core, folder / "good.zip", done); });
    EXPECT_EQ(files, both);
    unpack("good.zip");
    EXPECT_EQ(files, both);
    for (const auto& name : both)
        EXPECT_EQ(stage::Device::read(folder / "out" / name), stage::Device::read(folder / "in" / name));

    wait([&](auto done) { zip.compress(*core, folder / "bad.zip", folder / "in", {"a", "../in/a"}, done); });
    // From the folder out, the entry ../in/a leads back to this place. With in gone, anything
    // found here later must have been unpacked there.
    fs::remove_all(folder / "in");
    unpack("bad.zip");
    EXPECT_EQ(files, std::nullopt);
    EXPECT_FALSE(fs::exists(folder / "in"));
    unpack("missing.zip");
    EXPECT_EQ(files, std::nullopt);

    // Too large, or through a link: none of it is left.
    const fs::path out = folder / "out", away = folder / "away";
    for (const bool isLink : {false, true}) {
        fs::remove_all(out);
        fs::create_directories(out), fs::create_directories(away);
        if (isLink) fs::create_symlink(away, out / "b");
        // The link run gets a limit that the 100,003 bytes do not reach, so it is the link that
        // stops it.
        zip.mostUnpacked = isLink ? 500'000 : 50'000;
        unpack("good.zip");
        EXPECT_EQ(files, std::nullopt);
        // The link was there before and stays, which makes one entry; without it the folder must
        // be empty, even of the small file a that fits.
        EXPECT_EQ(std::distance(fs::directory_iterator(out), {}), isLink);
        EXPECT_TRUE(fs::is_empty(away));
    }
}
