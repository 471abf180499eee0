/*
 * Checks when sounds end, which channels they take and what is actually heard, all on a clock that
 * moves only when a test steps it. Where Sound gets a null speaker, the tests look at channel
 * numbers, volumes and the done callback alone. The Heard tests hand it a Speaker on an OpenAL
 * loopback device, which renders samples only on request, and measure the loudness and pitch of
 * what comes out. Both kinds play small files that the fixture writes into its own folder
 * beforehand.
 */
#include "stage/sound.h"

#define AL_ALEXT_PROTOTYPES
#include <AL/alc.h>
#include <AL/alext.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <fstream>

#include "../folder.h"
#include "stage/speaker.h"

using namespace std::chrono_literals;
using stage::Sound;
using stage::Speaker;
using stage::Time;

constexpr int rate = 44100;

// A folder with one sound in it: a tone of 441 Hz at half the full level.
struct Tone : testing::Test {
    const Folder folder;
    stage::Clock clock;

    void SetUp() override {
        write("tone", 1s);
        // Four bytes and no more: the file can be opened, but there is nothing in it to play.
        std::ofstream(folder / "broken.wav") << "RIFF";
    }

    // Writes 16-bit mono, so a frame is two bytes: 1 s gives 44100 frames and 88200 bytes of data.
    void write(const std::string& name, Time length) {
        const std::uint32_t frames = std::lround(length.count() * rate / 1000), size = 2 * frames;
        std::ofstream out(folder / (name + ".wav"), std::ios::binary);
        // Writes the lowest bytes first, as WAV wants, but only on a little-endian machine. A
        // negative sample wraps to a large unsigned number whose low two bytes are still the right
        // ones.
        const auto number = [&](std::uint32_t n, int bytes) {
            out.write(reinterpret_cast<const char*>(&n), bytes);
        };
        // The header takes 44 bytes, and the RIFF size leaves out the first 8, hence 36 + size.
        out << "RIFF", number(36 + size, 4), out << "WAVEfmt ", number(16, 4);
        number(1, 2), number(1, 2), number(rate, 4), number(2 * rate, 4), number(2, 2), number(16, 2);
        out << "data", number(size, 4);
        // One wave is 100 samples, so 44100 / 100 gives 441 Hz, and 16384 is half of the 16-bit
        // range.
        for (std::uint32_t i = 0; i < frames; ++i)
            number(std::lround(16384 * std::sin(2 * M_PI * i / 100)), 2);
    }
};

TEST_F(Tone, EndsOnceAtItsOwnTimeHoweverItWasTreated) {
    using Treatment = std::function<void(Sound&, stage::Clock&)>;
    // The end is counted from the start of play and includes the time the treatment itself steps.
    struct Case {
        const char* name;
        Sound::Play how;
        Treatment treat;
        Time end;
        bool finished;
    };
    const auto wait = [](double ms) { return Time(ms); };
    const Case cases[] = {
        {"plain", {}, {}, 1s, true},
        {"three times", {.loops = 3}, {}, 3s, true},
        {"an octave higher", {.pitch = 2}, {}, 500ms, true},
        {"higher from the middle",
         {},
         [&](Sound& s, auto& c) {
             // The 500 ms that are left take 250 ms at double pitch, so the end comes at 750 ms.
             c.step(wait(500));
             s.setPitch(1, 2);
         },
         750ms,
         true},
        {"paused",
         {},
         [&](Sound& s, auto& c) {
             // 300 ms played, 5000 ms waited and the remaining 700 ms make 6 s.
             c.step(wait(300));
             s.pause(1);
             c.step(wait(5000));
             s.resume(1);
         },
         6s,
         true},
        {"asleep",
         {},
         [&](Sound& s, auto& c) {
             c.step(wait(300));
             s.pauseAll();
             c.step(wait(5000));
             s.resumeAll();
         },
         6s,
         true},
        {"from the start again",
         {},
         [&](Sound& s, auto& c) {
             // The 800 ms already played are followed by the whole second again.
             c.step(wait(800));
             s.rewind(1);
         },
         1800ms,
         true},
        {"stopped",
         {},
         [&](Sound& s, auto& c) {
             c.step(wait(200));
             // The second stop finds nothing playing and must not report another end.
             s.stop(1);
             s.stop(1);
         },
         200ms,
         false},
        {"a stopped loop",
         {.loops = 0},
         [&](Sound& s, auto& c) {
             // Zero loops means endless: the one-second tone is still going after 9 s.
             c.step(wait(9000));
             s.stop(1);
         },
         9s,
         false},
    };
    for (const auto& [name, how, treat, end, finished] : cases) {
        stage::Clock own;
        Sound sound(own, folder, nullptr);
        std::vector<std::pair<double, bool>> ends;
        auto play = how;
        // The time is read inside the callback, so a single long step must still show the exact
        // moment of the end. Rounding removes the small errors of fractional milliseconds.
        play.done = [&](bool whole) { ends.emplace_back(std::round(own.now().count()), whole); };
        ASSERT_EQ(sound.play("tone", play), 1) << name;
        if (treat) treat(sound, own);
        own.step(10s);
        // Comparing the whole list also catches a missing or a repeated end.
        EXPECT_EQ(ends, (std::vector{std::pair(end.count(), finished)})) << name;
        EXPECT_FALSE(sound.isPlaying(1)) << name;
    }
}

TEST_F(Tone, ChoosesFreeChannelsAndRefusesWhatCannotPlay) {
    Sound sound(clock, folder, nullptr);
    sound.reserve(10);
    EXPECT_EQ(sound.play("tone", {}), 11);
    EXPECT_EQ(sound.play("tone", {.channel = 3}), 3);
    // Channel 3 is still playing; 33 and -1 are refused though nothing was started there.
    for (const int channel : {3, 33, -1}) EXPECT_EQ(sound.play("tone", {.channel = channel}), 0) << channel;
    for (const auto* name : {"broken", "missing", "no folder/tone"})
        EXPECT_EQ(sound.play(name, {}), 0) << name;
    // Counting goes on at 12, so the refused files have used up no channel. Afterwards play gives
    // 0 although reserved channels such as 1 are free, since those are taken only when asked for
    // by number.
    for (int i = 12; i <= Sound::channels; ++i) EXPECT_EQ(sound.play("tone", {}), i);
    EXPECT_EQ(sound.play("tone", {}), 0);
}

TEST_F(Tone, AFadeBelongsToItsSoundAndTheVolumeToTheChannel) {
    Sound sound(clock, folder, nullptr);
    sound.setVolume(1, .8);
    sound.play("tone", {.channel = 1});
    sound.fade(1, 0, 400ms);
    clock.step(200ms);
    // Halfway through the fade, .8 has come down to .4.
    EXPECT_NEAR(sound.volume(1), .4, 1e-9);
    sound.stop(1);
    sound.play("tone", {.channel = 1});
    // This passes the moment at which the old fade would have reached zero, so a fade left on the
    // channel would show.
    clock.step(300ms);
    EXPECT_EQ(sound.volume(1), .8);
}

// --- What is really heard, from a device that gives its samples to the test

struct Heard : Tone {
    // Borrowed: the sound owns the speaker, so this is valid only as long as the sound lives.
    Speaker* speaker = nullptr;
    std::unique_ptr<Sound> sound;

    void SetUp() override {
        Tone::SetUp();
        // The list of attributes must end with 0. Stereo floats at the files' own rate let the
        // samples be compared directly with what was written.
        auto made = std::make_unique<Speaker>(
            [] { return alcLoopbackOpenDeviceSOFT(nullptr); },
            std::vector<int>{ALC_FORMAT_CHANNELS_SOFT, ALC_STEREO_SOFT, ALC_FORMAT_TYPE_SOFT, ALC_FLOAT_SOFT,
                             ALC_FREQUENCY, rate, 0});
        speaker = made.get();
        sound = std::make_unique<Sound>(clock, folder, std::move(made));
    }
    // The left side, while the stage's time passes with it.
    std::vector<float> listen(Time length) {
        // Each round moves the clock by 10 ms, feeds the speaker and then renders the same 10 ms,
        // 441 frames with left and right alternating. Keeping that order keeps the stage and the
        // device in step. A length that is no multiple of 10 ms is rounded up.
        std::vector<float> left;
        for (; length > Time{0}; length -= 10ms) {
            clock.step(10ms);
            speaker->feed();
            float both[2 * rate / 100];
            alcRenderSamplesSOFT(speaker->output(), both, rate / 100);
            for (int i = 0; i < rate / 100; ++i) left.push_back(both[2 * i]);
        }
        return left;
    }
};

// The highest sample is enough for a wave as high as it is deep. The list must not be empty.
static double loudness(const std::vector<float>& samples) { return *std::ranges::max_element(samples); }
// Counts the rises through zero, one for each wave: 441 of them in 22050 samples give 882 Hz.
static double pitch(const std::vector<float>& samples) {
    int crossings = 0;
    for (std::size_t i = 1; i < samples.size(); ++i) crossings += samples[i - 1] < 0 && samples[i] >= 0;
    return double(crossings) * rate / samples.size();
}

TEST_F(Heard, PitchVolumeAndFade) {
    sound->setVolume(1, .5);
    sound->play("tone", {.loops = 0, .pitch = 2});
    listen(50ms);
    auto heard = listen(500ms);
    EXPECT_NEAR(pitch(heard), 882, 5);
    // Half the full level at half the volume.
    EXPECT_NEAR(loudness(heard), .25, .01);

    sound->fade(1, 0, 200ms);
    EXPECT_GT(loudness(listen(100ms)), .1);
    listen(150ms);
    EXPECT_LT(loudness(listen(100ms)), .001);
}

TEST_F(Heard, OnlyWhatNeverEndsSwells) {
    sound->play("tone", {});
    EXPECT_NEAR(loudness(listen(50ms)), .5, .01);
    sound->stop(1);
    // Lets the stopped tone run out before the next one is measured.
    listen(50ms);
    sound->play("tone", {.loops = 0});
    // An endless sound starts quietly and is at its full level by 550 ms, while the one above was
    // there within 50 ms.
    EXPECT_LT(loudness(listen(50ms)), .1);
    listen(500ms);
    EXPECT_NEAR(loudness(listen(50ms)), .5, .01);
}

TEST_F(Heard, ALoopHasNoGap) {
    write("short", Time(4400e3 / rate));  // ten loops a second, of 44 whole waves each
    sound->play("short", {.loops = 0});
    listen(50ms);
    // With whole waves in the file, each sample equals the one 100 before it even across the seam;
    // a gap would shift the wave and break this.
    const auto heard = listen(1s);
    for (std::size_t i = 100; i < heard.size(); ++i)
        ASSERT_NEAR(heard[i], heard[i - 100], .01) << "at sample " << i;
}

TEST_F(Heard, SilenceAfterAStopAndWhilePaused) {
    sound->play("tone", {.loops = 0});
    listen(500ms);
    sound->pause(1);
    listen(50ms);
    EXPECT_EQ(loudness(listen(100ms)), 0);
    sound->resume(1);
    // Full level within 100 ms: resuming does not start the swell over again.
    EXPECT_NEAR(loudness(listen(100ms)), .5, .01);
    sound->stop(1);
    listen(50ms);
    EXPECT_EQ(loudness(listen(100ms)), 0);
}

TEST_F(Heard, AFileMayChangeItsChannels) {
    std::ofstream file(folder / "changing.mp3", std::ios::binary);
    // Three stretches of about half a second each, so the 2 s of listening cover both changes and
    // the end.
    for (const char mode : {'\x00', '\xc0', '\x00'})  // stereo, mono
        for (int frame = 0; frame < 20; ++frame)
            file << "\xff\xfb\x90" << mode << std::string(413, '\0');  // 26 ms of silence
    // Puts the buffered bytes on disk before play reads them.
    file.close();
    EXPECT_TRUE(sound->play("changing", {}));
    EXPECT_EQ(loudness(listen(2s)), 0);
}

TEST_F(Heard, GoesOnWithTheNextDevice) {
    sound->play("tone", {.loops = 0});
    sound->play("tone", {.channel = 2});
    listen(700ms);
    speaker->close();
    // The tone on channel 2 reaches its end at 1 s while no device is open. The feed in listen
    // then has to open a new one, on which the endless tone goes on.
    clock.step(500ms);  // the second ends unheard
    EXPECT_NEAR(loudness(listen(400ms)), .5, .01);
}

TEST_F(Tone, ADeviceThatOpensButCannotPlayIsNoDevice) {
    // Without format attributes a loopback device opens, but no context can be made on it.
    auto made = std::make_unique<Speaker>([] { return alcLoopbackOpenDeviceSOFT(nullptr); });
    Speaker& speaker = *made;
    Sound sound(clock, folder, std::move(made));
    sound.play("tone", {});
    speaker.feed();
    EXPECT_EQ(speaker.output(), nullptr);
}
