/*
 * Puts saved games into a folder of the test's own, damages, blocks or interrupts them, and looks
 * at what the next start makes of them. A save stands in two copies, a file among the documents
 * and a preference. Tests write these by hand or let a running game save them, then start the game
 * anew, because a new start shows what really reached the disk. A copy that cannot be read must be
 * kept somewhere, and one that can be read must still count. A few tests need no disk and give
 * Data its copies in memory, or none.
 */
#include <fcntl.h>
#include <gtest/gtest.h>
#include <sys/ptrace.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <fstream>
#include <random>

#include "../folder.h"
#include "framework/core.h"
#include "memory/catalogue.h"
#include "memory/checkpoints.h"
#include "memory/copies.h"
#include "memory/new_game.h"
#include "memory/save_text.h"
#include "stage/sound.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;
using nlohmann::json;
using pendrel::Data;

namespace {

// A player's machine: an own folder, and the game started in it as often as a test likes.
class SaveStore : public testing::Test {
  protected:
    // The order of the members matters: the core is built on the stage, and data refers into the
    // core. A copied or moved Run would refer to the data of the old one, so start() returns it as
    // a temporary, which is built in place.
    struct Run {
        explicit Run(const stage::Settings& settings) : stage(settings), pendrel(stage) {}
        stage::Stage stage;
        pendrel::Core pendrel;
        Data& data = pendrel.data;
    };
    Run start() { return Run(settings); }

    fs::path file() { return folder.documents / "pendrel.io"; }
    void writeFile(const std::string& text) { ASSERT_EQ(stage::Device::write(file(), text), std::nullopt); }
    fs::path preference() { return stage::Device(settings).preferenceFile("app", "encodedData"); }
    void writePreference(const std::string& text) {
        ASSERT_EQ(stage::Device::write(preference(), text), std::nullopt);
    }
    // Looks for the contents in the whole folder, whatever the name. The tests thus ask that a
    // copy is kept, but not where or what it is called.
    bool isKept(const std::string& text) const {
        for (const auto& entry : fs::recursive_directory_iterator(folder))
            if (entry.is_regular_file() && stage::Device::read(entry) == text) return true;
        return false;
    }

    // In memory where there is such a place: a disk would take its time for every flush.
    const Folder folder{fs::exists("/dev/shm") ? "/dev/shm" : fs::temp_directory_path()};
    // Has to follow the folder, from which it takes its path: members are initialised in the order
    // of their declaration.
    stage::Settings settings{.documents = folder.documents, .silent = true};
};

// Adds neither a checksum nor a count of saves, so a test has a copy with just what it lists.
std::string saved(const json& table) { return pendrel::toSaveText(table); }

std::vector<std::string> damagedTexts() {
    const std::string sound = saved({{"pipe1", "yes"}, {"scene", "40"}});
    std::string random(5000, ' '), deep = R"({"pipe1":)";
    // The fixed seed gives the same bytes in every run, so a failure can be repeated.
    std::mt19937 chance(1);
    for (char& c : random) c = static_cast<char>(chance());
    // A hundred thousand nested lists would exhaust the stack of a reader that calls itself for
    // each level.
    deep += std::string(100000, '[') + std::string(100000, ']') + "}";
    return {"",
            sound.substr(0, 20),
            random,
            std::string(5'000'000, 'A'),
            saved({"a", "list"}),
            saved("text"),
            saved(json()),
            saved(7),
            pendrel::toSaveText(json::object()).substr(1),
            deep};
}

}  // namespace

TEST_F(SaveStore, ADamagedCopyIsKeptAndTheOtherOneStands) {
    const std::string good = saved({{"pipe1", "yes"}});
    for (const std::string& damaged : damagedTexts()) {
        for (const bool fileIsDamaged : {true, false}) {
            writeFile(fileIsDamaged ? damaged : good);
            writePreference(fileIsDamaged ? good : damaged);
            EXPECT_EQ(start().data.get("pipe1"), "yes");
            EXPECT_TRUE(isKept(damaged)) << damaged.substr(0, 50);
            // The first start has had its chance to set the damaged copy aside and to write; the
            // second shows that the good values outlived that.
            EXPECT_EQ(start().data.get("pipe1"), "yes");
        }
    }
}

// The damaged copy is the newer one, and read last.
TEST(SaveText, ACopyWithAFlippedBitLosesToTheIntactOne) {
    const auto read = [](const std::vector<std::string>& texts) {
        std::vector<pendrel::Copy> copies;
        for (const auto& text : texts) copies.push_back({.name = "memory", .read = [text] { return text; }});
        Data data(copies);
        data.load();
        // Both values are joined, so that a mixture of the two copies would show, as "old41" for
        // example.
        return data.get("pipe1") + data.get("scene");
    };
    const auto whole = [](const json& table) { return saved(pendrel::withChecksum(table)); };
    const std::string older = whole({{"pipe1", "old"}, {"scene", "40"}, {"pendrel-saves", 8}});
    const std::string newer = whole({{"pipe1", "new"}, {"scene", "41"}, {"pendrel-saves", 9}});
    ASSERT_EQ(read({older, newer}), "new41");
    int lost = 0;
    for (std::size_t bit = 0; bit < 8 * newer.size(); ++bit) {
        std::string damaged = newer;
        // Goes through the bits byte by byte: bit 13 is bit 5 of byte 1, which is flipped by 32.
        damaged[bit / 8] ^= char(1 << bit % 8);
        const std::string found = read({older, damaged});
        lost += found == "old40";
        // A flip that does not change what is read may leave the newer copy in force. Anything
        // else has to fall back to the older one as a whole.
        ASSERT_TRUE(found == "old40" || found == "new41") << found << " at " << bit;
    }
    // There are eight flips to a byte, so this asks that more than half of them were noticed.
    EXPECT_GT(lost, 4 * int(newer.size()));

    json table = pendrel::withChecksum({{"pipe1", "new"}, {"scene", "41"}});
    // Changed after the checksum was reckoned, so the two no longer agree. With no other copy to
    // turn to, the values are used all the same.
    table["pipe1"] = "neu";
    EXPECT_EQ(read({saved(table)}), "neu41") << "it is better than nothing";
}

TEST_F(SaveStore, NothingIsDestroyedWhenNoCopyCanBeRead) {
    const std::string photo = "a picture";
    writeFile("broken");
    writePreference("broken too");
    ASSERT_EQ(stage::Device::write(file().parent_path() / "screenshot1.jpg", photo), std::nullopt);
    Run run = start();
    EXPECT_TRUE(run.data.wasUnreadable());
    EXPECT_EQ(run.data.get("startup"), "yes");
    // A new game otherwise deletes the player's photos and writes over the save. After an
    // unreadable one, both broken copies and the photo must still be found somewhere.
    resetGame(run.data, *run.stage.device);
    for (const std::string text : {"broken", "broken too", "a picture"}) EXPECT_TRUE(isKept(text)) << text;
    EXPECT_FALSE(start().data.wasUnreadable());
}

TEST_F(SaveStore, ACopyThatCannotBeReadIsNotTakenForNone) {
    for (const fs::path& copy : {file(), preference()}) {
        fs::remove_all(folder);
        // Makes a directory where the copy should be. Something is there, but it cannot be read as
        // a file, and since it is not empty no file can be renamed over it either. Saving has to
        // succeed nevertheless.
        fs::create_directories(copy / "no file");
        Run run = start();
        EXPECT_TRUE(run.data.wasUnreadable()) << copy;
        EXPECT_TRUE(run.data.save()) << run.data.problem();
    }
}

TEST_F(SaveStore, StrangeValuesReadAsThoseOfANewGame) {
    writeFile(saved(
        {{"pipe1", {1, 2}}, {"pipe2", nullptr}, {"pipe3", true}, {"gear1_rot", 1.5}, {"unknown", "x"}}));
    Run run = start();
    constexpr pendrel::SaveKeys pipe = "pipe";
    // A list, a null and a true are no values for these keys, so they read as "no", as in a new
    // game. The number for gear1_rot below is kept and read as text.
    for (const int i : {1, 2, 3}) EXPECT_EQ(run.data.get(pipe[i]), "no") << i;
    EXPECT_EQ(run.data.get("gear1_rot"), "1.5");
    // Scenes go up to 393. One past that, a zero, a fraction, a negative or huge number, a word or
    // a truth value all lead back to scene 3.
    for (const json& scene :
         {json("0"), json("394"), json("3.5"), json("x"), json(-1), json(1e300), json(false)}) {
        writeFile(saved({{"scene", scene}}));
        EXPECT_EQ(start().data.get("scene"), "3") << scene;
    }
    writeFile(saved({{"scene", "393"}}));
    EXPECT_EQ(start().data.get("scene"), "393");
}

TEST_F(SaveStore, TheNewerCopyWins) {
    struct Case {
        json preference, file;
        std::string pipe1, pipe2;
    };
    // The preference comes first, then the file. Where both count their saves, the higher count
    // wins as a whole: pipe2 reads "no" if the winner lacks it, even when the loser has it. A file
    // without a count still beats a preference with one if it holds progress, but not if it has
    // only a "no" and a volume to show.
    const Case cases[] = {
        // Copies that do not count their saves: the file wins key by key.
        {{{"pipe1", "old"}, {"pipe2", "old"}}, {{"pipe1", "new"}}, "new", "old"},
        {{{"pipe1", "old"}, {"pendrel-saves", 9}}, {{"pipe1", "new"}}, "new", "no"},
        {{{"pipe1", "new"}, {"pendrel-saves", 9}},
         {{"pipe1", "old"}, {"pipe2", "old"}, {"pendrel-saves", 8}},
         "new",
         "no"},
        {{{"pipe1", "old"}, {"pendrel-saves", 9}}, {{"pipe1", "no"}, {"soundVolume", 9}}, "old", "no"},
        {{{"pipe1", "old"}, {"pendrel-checksum", 1}}, json::object(), "old", "no"},
        {{{"pipe1", "old"}, {"pipe2", "old"}, {"pendrel-saves", 8}},
         {{"pipe1", "new"}, {"pendrel-saves", 9}},
         "new",
         "no"},
    };
    for (const auto& [preference, inFile, pipe1, pipe2] : cases) {
        writePreference(saved(preference));
        writeFile(saved(inFile));
        Run run = start();
        EXPECT_EQ(run.data.get("pipe1"), pipe1) << preference << inFile;
        EXPECT_EQ(run.data.get("pipe2"), pipe2) << preference << inFile;
    }
}

TEST_F(SaveStore, AGameLeftOpenDoesNotUndoWhatAnotherComputerSaved) {
    Run leftOpen = start();
    leftOpen.data.save();
    Run other = start();
    other.data.set("pipe1", "yes");
    other.data.save();
    // The first game has changed nothing since its own save, so leaving it must not put its older
    // state over the newer one.
    leftOpen.stage.system("exit");
    EXPECT_EQ(start().data.get("pipe1"), "yes");

    const auto there = stage::Device::read(file());
    // An explicit save does write. What the other game had saved, read just before, must then be
    // kept elsewhere.
    leftOpen.data.save();  // played on here all the same
    EXPECT_TRUE(isKept(*there));
}

TEST_F(SaveStore, ATurnIsSavedWhole) {
    Run run = start();
    // Starts another game on the same folder, so the answer comes from the disk and not from the
    // memory of the running one.
    const auto onDisk = [&](pendrel::SaveKey key) { return Run(settings).data.get(key); };
    const auto before = stage::Device::read(file());
    run.pendrel.after(1s, [&] {
        run.data.set("pipe1", "yes");
        // Between two changes of one turn nothing may be written, or a crash there would leave
        // half a turn in the file.
        EXPECT_EQ(stage::Device::read(file()), before);
        run.data.set("pipe2", "yes");
    });
    run.stage.step(1s);
    run.data.finish();
    EXPECT_EQ(onDisk("pipe1") + onDisk("pipe2"), "yesyes");

    run.data.disableAutosave();
    run.data.set("pipe3", "yes");
    run.stage.step(1s);
    run.data.enableAutosave();
    run.stage.step(1s);
    // A change made while autosave was off is not caught up on when it is switched on again. It
    // waits for another occasion, such as the suspend below.
    EXPECT_EQ(onDisk("pipe3"), "no");

    run.data.disableAutosave();
    {
        stage::Owner closeUp(run.stage.clock), closed(run.stage.clock);
        run.data.beforeFarewell(closeUp, [&] { run.data.set("truckdial1", "7"); });
        run.data.beforeFarewell(closed, [&] { run.data.set("truckdial1", "8"); });
        // An owner that has ended is not asked for its farewell, so the dial ends at 7 and not at
        // 8. The farewell runs before the save, which therefore includes it, and that save happens
        // although autosave is off.
        closed.end();
        run.stage.system("suspend");
    }
    EXPECT_EQ(onDisk("pipe3") + onDisk("truckdial1"), "yes7");
    run.data.set("rim", "yes");
    run.stage.system("exit");
    EXPECT_EQ(onDisk("rim"), "yes");
}

TEST_F(SaveStore, AFullDiskLosesNothing) {
    Run run = start();
    run.data.set("pipe1", "yes");
    ASSERT_TRUE(run.data.save());

    rlimit old{};
    getrlimit(RLIMIT_FSIZE, &old);
    // A write beyond the limit raises this signal, which ends the process by default. Ignored, it
    // leaves the write to fail with an error, much as on a full disk.
    const auto oldHandler = std::signal(SIGXFSZ, SIG_IGN);
    // Ten bytes are too few for a save. The hard limit stays as it was, or the old limit could not
    // be put back.
    const rlimit small{10, old.rlim_max};
    setrlimit(RLIMIT_FSIZE, &small);
    run.data.set("pipe2", "yes");
    const bool whole = run.data.save();
    const std::string why = run.data.problem();
    const std::string found = start().data.get("pipe1");
    // The limit holds for the whole process, so it is lifted before the first expectation, which
    // may have something to write itself. Until then the results are only collected.
    setrlimit(RLIMIT_FSIZE, &old);
    std::signal(SIGXFSZ, oldHandler);

    EXPECT_FALSE(whole);
    EXPECT_NE(why.find("pendrel.io"), why.npos) << why;
    EXPECT_EQ(found, "yes");
    EXPECT_TRUE(run.data.save());
    EXPECT_EQ(start().data.get("pipe2"), "yes");
}

TEST_F(SaveStore, AFolderThatCannotBeWrittenLeavesThePreferences) {
    // The documents folder does not exist yet, so its name is free for a file, and no file can
    // then be made below it. The save reports the failure, but the preference has to carry the
    // change.
    std::ofstream(folder.documents) << "a file where the folder should be";
    {
        Run run = start();
        run.data.set("pipe1", "yes");
        EXPECT_FALSE(run.data.save());
    }
    EXPECT_EQ(start().data.get("pipe1"), "yes");
}

// Ends the process at its first, second, third... call of the system while it starts and saves.
TEST_F(SaveStore, AKillAtAnyMomentLosesNothing) {
    // Goes without a stage and a core: just the device and the data, from loading to saving.
    constexpr auto play = [](const stage::Settings& settings) {
        stage::Device device(settings);
        Data data(pendrel::savedCopies(device));
        data.load();
        data.set("pipe1", "new");
        data.set("pipe2", "new");
        data.save();
    };
    const std::string damaged = "broken";
    for (const std::string broken : {"nothing", "file", "preference"}) {
        bool finished = false;
        int steps = 0;
        for (; !finished; steps += 2) {  // each call is seen twice, when it begins and when it ends
            fs::remove_all(folder);
            const std::string old = saved({{"pipe1", "old"}, {"pipe2", "old"}, {"pendrel-saves", 1}});
            writeFile(broken == "file" ? damaged : old);
            writePreference(broken == "preference" ? damaged : old);

            const pid_t child = fork();
            if (child == 0) {
                if (ptrace(PTRACE_TRACEME, 0, nullptr, nullptr) != 0) _exit(1);
                // Stops the child until the parent has begun to wait for it, so that its steps are
                // counted from the same place each time.
                std::raise(SIGSTOP);
                play(settings);
                _exit(0);
            }
            int status = 0;
            waitpid(child, &status, 0);
            ASSERT_TRUE(WIFSTOPPED(status));
            for (int i = 0; i < steps && WIFSTOPPED(status); ++i) {
                // Lets the child run to the next beginning or end of a system call. Six steps take
                // it through three calls, after which it is killed. The last argument would pass
                // on a signal; being null, it drops the one that stopped the child.
                ptrace(PTRACE_SYSCALL, child, nullptr, nullptr);
                waitpid(child, &status, 0);
            }
            // Once the steps outnumber those the child needs, it ends by itself, and this round is
            // the last.
            finished = WIFEXITED(status);
            if (!finished) {
                kill(child, SIGKILL);
                // Waits until the child is really gone, so that nothing changes on the disk while
                // it is being read.
                waitpid(child, &status, 0);
            }

            stage::Device device(settings);
            Data data(pendrel::savedCopies(device));
            data.load();
            const std::string pipe1 = data.get("pipe1");
            // An interrupted save may leave the old state or the new one, but a finished one only
            // the new. The next line rules out a mixture of both.
            EXPECT_TRUE(pipe1 == "new" || (!finished && pipe1 == "old")) << pipe1 << " at " << steps;
            EXPECT_EQ(data.get("pipe2"), pipe1) << "at " << steps;
            EXPECT_TRUE(broken == "nothing" || isKept(damaged)) << "at " << steps;
            // Later rounds would probably fail in the same way, so the first failure ends the
            // test.
            if (HasFailure()) return;
        }
        EXPECT_GT(steps, 50) << "the saves were not interrupted";
    }
}

TEST_F(SaveStore, KeepsWhatIsChangedInTheTableItself) {
    Run run = start();
    // This goes past set(), so save() has to find the change without having been told of it.
    run.data.get()["pipe1"] = "yes";
    EXPECT_EQ(run.data.get("pipe1"), "yes");
    run.data.save();
    EXPECT_EQ(start().data.get("pipe1"), "yes");
}

TEST_F(SaveStore, OnlyFiniteNumbersAreNumbers) {
    Run run = start();
    run.data.set("gear1_rot", 12.25);
    // None of these may replace the 12.25 set before.
    for (const double wrong : {NAN, INFINITY, -INFINITY}) run.data.set("gear1_rot", wrong);
    run.data.set("gear2_rot", "inf");
    run.data.set("gear3_rot", "1,5");
    run.data.save();
    Run next = start();
    EXPECT_EQ(next.data.get("gear1_rot"), "12.25");
    EXPECT_EQ(next.data.number("gear1_rot"), 12.25);
    // Text that is not wholly a finite number counts as 0: "inf" is not infinity, and "1,5" is not
    // cut down to 1.
    EXPECT_EQ(next.data.number("gear2_rot"), 0);
    EXPECT_EQ(next.data.number("gear3_rot"), 0);
}

TEST(Data, RecordsAreSetWhenTheyAreBeaten) {
    struct Case {
        const char* kept;
        double value;
        bool higher, lower;
    };
    for (const auto& [kept, value, higher, lower] : {Case{"", 5, true, true},
                                                     {"4", 5, true, false},
                                                     {"5", 5, false, false},
                                                     {"6", 5, false, true},
                                                     {"yes", 5, false, false}}) {
        // Each comparison needs data of its own, since a beaten record is replaced at once and the
        // second call would meet the 5 of the first. An empty kept value means that nothing was
        // set, which any number beats, whereas "yes" is no number and is not beaten.
        Data a, b;
        for (Data* data : {&a, &b})
            if (*kept) data->set("scene", kept);
        EXPECT_EQ(a.setIfHigher("scene", value), higher) << kept;
        EXPECT_EQ(b.setIfLower("scene", value), lower) << kept;
        EXPECT_EQ(a.get("scene"), higher ? "5" : kept);
        // By now there is a value in every case, be it the kept one or the 5, so nothing is new.
        EXPECT_FALSE(a.setIfNew("scene", "7"));
    }
}

TEST_F(SaveStore, ANewGameKeepsTheSettingsAndRemovesOnlyItsPhotos) {
    Run run = start();
    resetData(run.data, *run.stage.device);
    run.data.set("soundVolume", 12.5);
    // Gives every key of a new game a different value first, so that one the reset forgets would
    // be noticed below.
    for (const auto& entry : pendrel::newGame) run.data.reset(std::array{pendrel::Entry{entry.key, "other"}});
    const fs::path documents = file().parent_path();
    const std::vector<std::string> photos{"screenshot1.jpg", "screenshot12.jpg", "scribbled3.png"};
    // Names that nearly match: another ending, no number, something before the name or after the
    // number. They belong to the player and must stay, as must a directory that has the name of a
    // photo.
    const std::vector<std::string> others{"notes.txt", "screenshot1.jpeg", "screenshot.jpg",
                                          "my screenshot1.jpg", "screenshot1a.jpg"};
    for (const auto& names : {photos, others})
        for (const auto& name : names) ASSERT_EQ(stage::Device::write(documents / name, "x"), std::nullopt);
    fs::create_directory(documents / "screenshot7.jpg");

    resetGame(run.data, *run.stage.device);
    for (const auto& name : photos) EXPECT_FALSE(fs::exists(documents / name)) << name;
    for (const auto& name : others) EXPECT_TRUE(fs::exists(documents / name)) << name;
    EXPECT_TRUE(fs::exists(documents / "screenshot7.jpg"));

    // Reads the file itself, because a start would put defaults in place of missing values and so
    // hide a gap.
    const auto table = pendrel::fromSaveText(stage::Device::read(file()).value());
    ASSERT_TRUE(table);
    for (const auto& entry : pendrel::newGame) EXPECT_EQ(table->at(entry.key), entry.value) << entry.key;
    EXPECT_EQ(table->at("soundVolume"), 12.5);
    EXPECT_EQ(table->at("startup"), "no");
}

TEST_F(SaveStore, ACheckpointCarriesWhatItLists) {
    Run run = start();
    loadCheckpoint(run.data, *run.stage.device, "act1_2_main");
    // Loaded over the first checkpoint, so that the values below are those of the second and not
    // left from the one before.
    loadCheckpoint(run.data, *run.stage.device, "act2_3_raisingbulkhead");
    EXPECT_EQ(run.data.get("starting") + run.data.get("scene"), "no168");
    // Joined without a gap: the first two places hold the keys of the bulkheads and the third is
    // "empty", which agrees with the count of 2.
    EXPECT_EQ(run.data.get("item1") + run.data.get("item2") + run.data.get("item3"),
              "item_keybulkhead2item_keybulkhead1empty");
    EXPECT_EQ(run.data.get("numberOfItems"), "2");
    EXPECT_EQ(run.data.get("medgate") + run.data.get("keycard") + run.data.get("pipewrench"),
              "openplaced_elevatorno");
    EXPECT_EQ(pendrel::checkpoints().size(), 37u);
}
