#include <gtest/gtest.h>

#include <filesystem>

#include "pendrel/core.h"
#include "stage/system.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;

namespace {

// A game with a folder of its own.
class Systems : public testing::Test {
  protected:
    ~Systems() override { fs::remove_all(folder); }
    static fs::path makeFolder() {
        std::string pattern = (fs::temp_directory_path() / "systems-XXXXXX").string();
        return mkdtemp(pattern.data());
    }
    void write(const std::string& file, const std::string& text) {
        ASSERT_EQ(stage::System::write(folder / file, text), std::nullopt);
    }

    const fs::path folder = makeFolder();
    stage::Stage stage{{.assets = folder, .documents = folder / "documents", .silent = true, .seed = 1}};
};

struct Adverts : pendrel::System {
    explicit Adverts(pendrel::Core&) : System("adverts") {}
};
struct AdID : pendrel::System {
    explicit AdID(pendrel::Core&) : System("adid") {}
};

}  // namespace

TEST_F(Systems, AreBuiltOnceWhenAskedForOrNeeded) {
    const std::vector offers{
        pendrel::offer<Adverts>("adverts"),
        pendrel::offer<AdID>("adid", [](const pendrel::Core& core) { return core.find<Adverts>(); })};
    struct Case {
        std::string ini;
        bool adverts, adid;
    };
    for (const auto& [ini, adverts, adid] :
         {Case{"", false, false},
          {R"({"other": {}})", false, false},
          {R"({"systems": {"adid": {}, "data": {}}})", false, true},
          {R"({"systems": {"adverts": {}, "adid": {}}})", true, true},
          {R"({"systems": {"adverts": {}, "unheard of": {}}})", true, true},
          {R"({"systems": "adverts"})", false, false},
          {R"(["systems"])", false, false}}) {
        write("pendrel.ini", ini);
        const pendrel::Core core(stage, offers);
        EXPECT_EQ(core.find<Adverts>() != nullptr, adverts) << ini;
        EXPECT_EQ(core.find<AdID>() != nullptr, adid) << ini;
    }
}

TEST_F(Systems, NewsReachThoseWhoStillListen) {
    pendrel::Events events;
    stage::Owner here(stage.clock), gone(stage.clock);
    std::string heard;
    events.listen<std::string>(here, [&](const std::string& news) {
        heard += news;
        gone.end();
    });
    events.listen<std::string>(gone, [&](const std::string&) { heard += "?"; });
    events.send(std::string("a"));
    events.send(7);
    events.send(std::string("b"));
    EXPECT_EQ(heard, "ab");
}
