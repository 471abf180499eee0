/*
 * Plays sounds and songs on a silent stage and checks, channel by channel, what would be heard.
 * Time passes only through stage.step(), so fades and pauses of minutes are over at once and can
 * still be measured. channels.playing() gives a new number for a new start and 0 for silence,
 * which tells a sound that went on from the same sound begun again. The first test stands apart:
 * it compares the list of names with the files.
 */
#include <gtest/gtest.h>

#include <set>

#include "../folder.h"
#include "audio/music_controller.h"
#include "audio/sound_controller.h"
#include "audio/sound_files.h"
#include "audio/sounds.h"
#include "stage/sound.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;

namespace {

// The game's own sounds, and songs of a moment.
class Audio : public testing::Test {
  protected:
    // Songs are copies of a short effect, so that they end soon and a test can hear several. The
    // link needs an absolute target, since a relative one would be looked up from the folder that
    // holds the link.
    Audio() {
        const fs::path song = fs::absolute("assets/sounds/trunk_open.ogg");
        fs::create_directory_symlink(fs::absolute("assets/sounds"), folder / "sounds");
        fs::create_directory(folder / "music");
        for (const std::string name : {"Song1", "Song2", "Song5", "Song6"})
            fs::copy(song, folder / "music" / (name + "_mastered.ogg"));
    }

    // The order counts: the stage is given the folder's path, and channels refers to the stage's
    // sound. The fixed seed makes chance the same in each run.
    const Folder folder;
    stage::Stage stage{{.assets = folder, .documents = folder.documents, .silent = true, .seed = 1}};
    pendrel::Data save;
    stage::Sound& channels = *stage.sound;
};

}  // namespace

TEST(SoundNames, AreThoseThatWereBaked) {
    const auto files = audio::readSoundFiles("assets");
    std::vector<std::string> names, baked;
    for (const auto name : audio::soundNames) names.emplace_back(name);
    for (const auto& [name, file] : files) baked.push_back(name);
    // Compares the order too, so a new name must go to the same place in both lists.
    EXPECT_EQ(names, baked);
    for (const auto& [name, file] : files) EXPECT_TRUE(fs::exists("assets/" + file + ".ogg")) << file;
}

TEST_F(Audio, TheSixthEffectAtOnceIsDropped) {
    audio::SoundController sound(stage, save);
    // Five effects find room, on channels 1 to 4 and then 20. The sixth gets none, and it must not
    // stray to channels that serve other sounds.
    for (int i = 0; i < 6; ++i) sound.playSound("trunk_open");
    for (const int channel : {1, 2, 3, 4, 20}) EXPECT_TRUE(channels.isPlaying(channel)) << channel;
    for (const int channel : {5, 6, 21}) EXPECT_FALSE(channels.isPlaying(channel)) << channel;
}

TEST_F(Audio, OnlyWhatIsHeardOftenVariesAndNeverMuch) {
    audio::SoundController sound(stage, save);
    // Plays one sound nine times and measures each in steps of 1 ms. The set keeps different
    // lengths once, so its size tells how much the sound varies.
    const auto lengths = [&](audio::SoundName name) {
        std::set<double> found;
        for (int i = 0; i < 9; ++i) {
            const auto from = stage.clock.now();
            for (sound.playSound(name); channels.isPlaying(1);) stage.step(1ms);
            found.insert((stage.clock.now() - from).count());
        }
        return found;
    };
    const auto turned = lengths("TurnPuzzleElement2Instant");
    EXPECT_GT(turned.size(), 3u);
    // If the shortest takes 400 ms, the longest must stay below 414.
    EXPECT_LT(*turned.rbegin(), *turned.begin() * 1.035);
    EXPECT_EQ(lengths("button_beep_01").size(), 1u);
}

TEST_F(Audio, ANewSequenceEndsTheOneBefore) {
    audio::SoundController sound(stage, save);
    sound.playSoundSequence({"unscrew_02", "unscrew_03", "unscrew_04"}, 10ms, true);
    const auto first = channels.playing(1);
    sound.playSoundSequence({"unscrew_02", "unscrew_03"}, 10ms, false);
    EXPECT_NE(channels.playing(1), first);
    int started = 0;
    std::uint64_t last = 0;
    // Twenty seconds in which each new number on channel 1 counts as a start. Exactly two fit the
    // second sequence; more would mean that the first one still runs beside it or that the second
    // repeats.
    for (int i = 0; i < 2000; ++i) {
        if (const auto now = channels.playing(1); now && now != last) ++started, last = now;
        EXPECT_FALSE(channels.isPlaying(2));
        stage.step(10ms);
    }
    EXPECT_EQ(started, 2);
    EXPECT_FALSE(channels.isPlaying(1));

    sound.playSoundSequence({"unscrew_02", "unscrew_03"}, 10ms, false);
    last = channels.playing(1);
    // What plays may end, but the sequence must not go on to its next sound. From here the channel
    // may show the same number or silence, never another number.
    sound.setStatusFlag(false);
    EXPECT_TRUE(channels.isPlaying(1)) << "may finish";
    for (int i = 0; i < 2000; ++i) {
        stage.step(10ms);
        EXPECT_TRUE(!channels.isPlaying(1) || channels.playing(1) == last);
    }
}

TEST_F(Audio, TheShutterIsHeardHoweverMuchGoesOn) {
    audio::SoundController sound(stage, save);
    // Fills the channels of the ordinary effects first, so the shutter must have one of its own.
    for (int i = 0; i < 6; ++i) sound.playSound("trunk_open");
    sound.playShutter();
    EXPECT_TRUE(channels.isPlaying(15));
    // A quarter, well below the 50 / 75 that effects usually have.
    EXPECT_NEAR(channels.volume(15), 50. / 200, 1e-9);
}

TEST_F(Audio, AnAmbienceAskedForWhileTheLastOneFadesFollowsIt) {
    audio::SoundController sound(stage, save);
    sound.playAmbientSoundOnChannel("RoomAmbience", 11);
    const auto room = channels.playing(11);
    // Without a fade under way the second request is ignored. After the fade has begun, the same
    // request is kept until the old sound is gone.
    sound.playAmbientSoundOnChannel("PowerRoomAmbience", 11);
    EXPECT_EQ(channels.playing(11), room) << "what plays goes on";
    sound.fadeOutAmbientSoundOnChannel(11);
    sound.playAmbientSoundOnChannel("PowerRoomAmbience", 11);
    // The fade takes 500 ms: at 499 the old sound is still there, at 501 the new one has followed
    // it.
    stage.step(499ms);
    EXPECT_EQ(channels.playing(11), room);
    stage.step(2ms);
    EXPECT_NE(channels.playing(11), room);
    EXPECT_TRUE(channels.isPlaying(11));
    EXPECT_NEAR(channels.volume(11), 50. / 150, 1e-9);
}

TEST_F(Audio, TheEndOfAFadeSparesWhatHasStartedSince) {
    audio::SoundController sound(stage, save);
    sound.playLoopSound("Fire_Loop");
    // The fade leaves an end that is still to come, although the loop is then cut off at once. The
    // new loop uses the same channel, and that late end must not silence it.
    sound.cancelLoopSoundWithFade();
    sound.cancelLoopSound();
    sound.playLoopSound("geiger_01");
    const auto loop = channels.playing(6);
    stage.step(1s);
    EXPECT_EQ(channels.playing(6), loop);
}

TEST_F(Audio, LeavingTheGameLeavesSilence) {
    {
        // Both controllers end with this block while the stage lives on. A song, two loops, an
        // ambience, an unfinished sequence and a pending fade are left behind on purpose.
        audio::SoundController sound(stage, save);
        audio::MusicController music(stage, save);
        music.startMusic();
        sound.playLoopSound("Fire_Loop");
        sound.playLoopSound2("Fan");
        sound.playAmbientSoundOnChannel("RoomAmbience", 11);
        sound.playSoundSequence({"unscrew_02", "unscrew_03"}, 10ms, false);
        sound.cancelLoopSoundWithFade();
        sound.playLoopSound("geiger_01");
        EXPECT_TRUE(channels.isPlaying(10));
    }
    // Time enough for a forgotten timer to start something again.
    stage.step(20s);
    for (int channel = 1; channel <= stage::Sound::channels; ++channel)
        EXPECT_FALSE(channels.isPlaying(channel)) << channel;
}

TEST_F(Audio, SongsFollowEachOtherUntilTheMusicFades) {
    audio::MusicController music(stage, save);
    music.startMusic();
    std::uint64_t last = 0;
    int songs = 0;
    stage::Time silence{0}, longest{0};
    // An hour at most, in steps of a second, so the loop also ends if the songs stop coming.
    for (int i = 0; i < 60 * 60 && songs < 6; ++i) {
        const auto now = channels.playing(10);
        if (now && now != last) ++songs, last = now;
        // Counts whole seconds without a song; the longest such pause has to lie between 30 and
        // 76.
        silence = now ? stage::Time{0} : silence + 1s;
        longest = std::max(longest, silence);
        stage.step(1s);
    }
    EXPECT_EQ(songs, 6);
    EXPECT_GE(longest, 30s);
    EXPECT_LE(longest, 76s);
    music.fadeOutMusic();
    // Far longer than the longest pause allowed, so a song still planned would be heard.
    stage.step(10min);
    EXPECT_FALSE(channels.isPlaying(10));
    music.startMusic();
    EXPECT_TRUE(channels.isPlaying(10));
    // After a plain fade the music could start again; after this one startMusic() must do nothing.
    music.fadeOutAndDisposeMusic();
    stage.step(1s);
    music.startMusic();
    EXPECT_FALSE(channels.isPlaying(10));
}

TEST_F(Audio, SingleSoundsKeepToThemselves) {
    audio::SoundController sound(stage, save);
    // Plays the same sound twice without a step between. A changed number means that the second
    // call replaced the first, an equal one that it was ignored.
    const auto startsAgain = [&](int channel, std::function<void(audio::SoundName)> play) {
        play("trunk_open");
        const auto first = channels.playing(channel);
        play("trunk_open");
        EXPECT_NE(first, 0u) << channel;
        return channels.playing(channel) != first;
    };
    EXPECT_TRUE(startsAgain(9, [&](auto name) { sound.playInterruptSound(name); }));
    EXPECT_FALSE(startsAgain(5, [&](auto name) { sound.playSoundOneChannel(name); }));
    EXPECT_FALSE(startsAgain(8, [&](auto name) { sound.playSoundDiscreteChannel(name); }));
    EXPECT_FALSE(startsAgain(1, [&](auto name) { sound.playSound(name, 1); }));
    EXPECT_FALSE(channels.isPlaying(2));
    sound.playLoopSound("Fire_Loop");
    EXPECT_EQ(sound.getLoopPlaying(), "Fire_Loop");
    sound.fadeOutDiscreteChannel();
    sound.cancelLoopSoundWithSlowFade();
    // The name is gone as soon as the fade begins, though the channel is heard for a while yet.
    EXPECT_EQ(sound.getLoopPlaying(), "");
    // The discrete channel is silent after 501 ms; the slow fade still goes on then, and is over
    // by 1201.
    stage.step(501ms);
    EXPECT_FALSE(channels.isPlaying(8));
    EXPECT_TRUE(channels.isPlaying(6));
    stage.step(700ms);
    EXPECT_FALSE(channels.isPlaying(6));
}

TEST_F(Audio, AnyVolumeIsSafe) {
    constexpr double usual = 50 / 75.;
    // Settings of 0 and 100 are taken as they are, while -5 and 1e9 fall back to the usual two
    // thirds instead of being cut to the nearest limit.
    for (const auto& [setting, heard] : {std::pair{"100", 1.}, {"-5", usual}, {"0", 0.}, {"1e9", usual}}) {
        save.set("soundVolume", setting);
        // Made anew for each setting, after it was saved, so that it starts from that value.
        const audio::SoundController sound(stage, save);
        EXPECT_EQ(channels.volume(1), heard) << setting;
        EXPECT_LE(channels.volume(16), heard) << "films at " << setting;
    }
}
