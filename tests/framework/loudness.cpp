/*
 * Checks volume, muting, tracks, sounds and playlists with a real sound file, copied twice into
 * the test's own folder. The cores write their settings to that folder, so a second core on the
 * same stage stands for the next start of the game. Playlists are driven by stepping the stage in
 * tenths of a second, which lets tracks end without waiting for them.
 */
#include <nlohmann/json.hpp>

#include "framework/toolbox/playlist.h"
#include "stage/sound.h"
#include "systems.h"

class Heard : public Systems {
  protected:
    Heard() {
        fs::create_directory(folder / "music");
        for (const char* name : {"a.ogg", "b.ogg"})
            fs::copy("assets/sounds/trunk_open.ogg", folder / "music" / name);
    }
};

TEST_F(Heard, LoudnessHoldsAtTheNextStart) {
    {
        pendrel::Core core(stage);
        EXPECT_FALSE(core.data.isSet("pendrel-audio-volume") || core.data.isSet("pendrel-audio-muted"));
        core.audio.setVolume(.5);
        core.music.setVolume(.25);
        // Muting twice must not replace the volume that was kept by the 0 of the first muting: .5
        // has to come back further down.
        core.audio.mute(), core.audio.mute();
        EXPECT_EQ(core.data.record("pendrel-audio-muted"), true);
        core.audio.setVolume(.75);  // is heard until the end, but the next start is mute
        core.data.save();
    }
    // Sets the stage back to full loudness, so that what the second core reports must come from
    // the saved data and not from what the first one left behind.
    stage.sound->setMaster(1), stage.sound->setVolume(1, 1);
    pendrel::Core core(stage);
    EXPECT_TRUE(core.audio.isMuted());
    EXPECT_EQ(core.audio.getVolume(), 0);
    EXPECT_EQ(core.music.getVolume(), .25);
    EXPECT_FALSE(core.audio.toggleMute());
    EXPECT_EQ(core.audio.getVolume(), .5);
    core.audio.unmute();
    EXPECT_EQ(core.audio.getVolume(), 1) << "nothing was kept";
    core.data.set("pendrel-audio-muted", "yes");
    EXPECT_TRUE(core.audio.isMuted()) << "as older games wrote it";
}

TEST_F(Heard, TracksShareOneChannel) {
    pendrel::Core core(stage);
    core.music.add("a", "music/a.ogg"), core.music.add("b", "music/b");
    // The channel asked for is ignored: music plays on channel 1.
    EXPECT_EQ(core.music.play("a", {.channel = 7}), 1);
    EXPECT_FALSE(core.music.stop("b"));
    EXPECT_TRUE(core.music.stop("a"));
    EXPECT_FALSE(stage.sound->isPlaying(1));
    EXPECT_EQ(core.music.play("unknown"), 0);
    EXPECT_TRUE(core.music.loaded("a") && !core.music.loaded("b"));
    core.music.play("a");
    EXPECT_TRUE(core.music.unload("a"));
    EXPECT_FALSE(core.music.loaded("a") || stage.sound->isPlaying(1) || core.music.unload("a"));
    core.music.add("missing", "music/missing");
    EXPECT_FALSE(core.music.load("missing") || core.music.load("unknown"));
    EXPECT_TRUE(core.music.load("b"));

    core.sound.add("a", "music/a.ogg");
    EXPECT_EQ(core.sound.play("a"), 0) << "there is no .wav of it";
    EXPECT_EQ(core.sound.play("a", {{.channel = 9}, .3}, "ogg"), 9);
    EXPECT_EQ(stage.sound->volume(9), .3);
    EXPECT_TRUE(core.sound.remove("a", "ogg"));
    EXPECT_FALSE(core.sound.remove("a", "ogg"));
    const std::string formats[] = {"wav", "mp3", "ogg", "aac", "caf", "aif", "none"};
    for (const auto& missing : formats) {
        for (const auto& format : formats)
            if (format != missing) core.sound.add("a", "a." + format, true);
        // The whole sound counts as removed when all six real formats were there, which is so in
        // the last round, where the one left out is "none". In the other rounds remove() returns
        // false, yet what was there must be gone too.
        EXPECT_EQ(core.sound.remove("a"), missing == "none") << "without " << missing;
        for (const auto& format : formats) EXPECT_EQ(core.sound.get("a", format), nullptr) << format;
    }
}

TEST_F(Heard, APlaylistGoesOnByItself) {
    pendrel::Core core(stage);
    core.music.add("a", "music/a"), core.music.add("b", "music/b");
    core.sound.add("c", "music/a.ogg");
    pendrel::Playlist list(core, {{"a"}, {"b"}, {"c", true, "ogg"}});
    std::string order;
    list.onTrackChange = [&] { order += std::to_string(list.getTrack()); };
    const auto listen = [&](stage::Time time) {
        for (stage::Time t{0}; t < time; t += 100ms) stage.step(100ms);
    };
    list.play();
    while (order.size() < 4 && stage.clock.now() < 1min) stage.step(100ms);
    // The list starts at track 1 without telling of it, then goes to 2, 3, round to 1 and on to 2.
    // The loop above gives up after a minute of the stage's time.
    EXPECT_EQ(order, "2312");
    list.stop();
    listen(10s);
    EXPECT_EQ(order, "2312") << "a track that was stopped stops";

    list.setTrack(0), list.setTrack(4);
    // Tracks count from 1 to 3, so 0 and 4 change nothing.
    EXPECT_EQ(list.getTrack(), 2);
    list.next();
    list.play();
    list.pause();
    listen(10s);
    EXPECT_EQ(list.getTrack(), 3) << "nothing follows while it is paused";
    list.resume();
    // Resuming moves on at once, with no step between, and from the last track round to the first.
    EXPECT_EQ(list.getTrack(), 1);
    list.previous();
    EXPECT_EQ(list.getTrack(), 3);
    list.isRandom = true;
    for (int i = 0; i < 20; ++i) {
        const int before = list.getTrack();
        list.next();
        EXPECT_NE(list.getTrack(), before);
    }
    pendrel::Playlist none(core, {});
    // An empty list has no track to go to; the calls just have to return.
    none.play(), none.next(), none.stop();
}
