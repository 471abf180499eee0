/*
 * Plays small films made on the spot and checks picture, sound and ending against a clock that the
 * tests move by hand. makeFilm writes an uncompressed film whose colour changes halfway, so a
 * single pixel tells which half is shown. The fixture puts it into the stage's assets and paints
 * the stage until the decoder, which runs in real time, has delivered the expected colour. Damaged
 * films are cut from the same file and must end with an error.
 */
#include "stage/film.h"

#include <cairo.h>
#include <gtest/gtest.h>

#include <fstream>
#include <thread>

#include "../folder.h"
#include "stage/images.h"
#include "stage/painter.h"
#include "stage/sound.h"
#include "stage/stage.h"

extern "C" {
#include <libavformat/avformat.h>
}

namespace fs = std::filesystem;
using namespace std::chrono_literals;
using stage::Film;
using stage::Time;

constexpr int width = 32, height = 18, frames = 40, rate = 10;

// Four seconds without compression: two of red, then two of blue, with a sound track of silence.
static void makeFilm(const fs::path& file) {
    // The order is fixed: streams are described first, then the header is written, then the
    // packets, then the trailer, and only after that is the file closed.
    AVFormatContext* out = nullptr;
    avformat_alloc_output_context2(&out, nullptr, "mov", file.c_str());
    auto& picture = *avformat_new_stream(out, nullptr)->codecpar;
    picture.codec_type = AVMEDIA_TYPE_VIDEO, picture.codec_id = AV_CODEC_ID_RAWVIDEO;
    picture.format = AV_PIX_FMT_RGB24, picture.width = width, picture.height = height;
    out->streams[0]->time_base = {1, rate};
    auto& sound = *avformat_new_stream(out, nullptr)->codecpar;
    sound.codec_type = AVMEDIA_TYPE_AUDIO, sound.codec_id = AV_CODEC_ID_PCM_S16LE;
    sound.sample_rate = 8000, sound.ch_layout = AV_CHANNEL_LAYOUT_MONO;
    out->streams[1]->time_base = {1, 8000};
    AVDictionary* headerFirst = nullptr;
    // Puts the index in front of the data. A file cut in half then still has its index, while the
    // data it points to stops early.
    av_dict_set(&headerFirst, "movflags", "faststart", 0);
    ASSERT_GE(avio_open(&out->pb, file.c_str(), AVIO_FLAG_WRITE), 0);
    ASSERT_GE(avformat_write_header(out, &headerFirst), 0);
    av_dict_free(&headerFirst);

    const auto write = [&](int stream, std::vector<std::uint8_t> bytes, int frame) {
        AVPacket* packet = av_packet_alloc();
        // The packet merely borrows the bytes, which stay alive until the lambda returns, after
        // the packet has been written and freed.
        packet->data = bytes.data(), packet->size = bytes.size(), packet->stream_index = stream;
        packet->pts = packet->dts = frame, packet->duration = 1;
        // Times are counted in frames up to here. The stream's base is read again for each packet,
        // since writing the header may change it. For the sound, frame 5 becomes 5 x 8000 / 10 =
        // 4000.
        av_packet_rescale_ts(packet, {1, rate}, out->streams[stream]->time_base);
        ASSERT_GE(av_write_frame(out, packet), 0);
        av_packet_free(&packet);
    };
    for (int i = 0; i < frames; ++i) {
        std::vector<std::uint8_t> colours(width * height * 3);
        // Three bytes make a pixel, red first. Frames 0 to 19 fill every byte at offset 0, the
        // others every byte at offset 2, which is blue.
        for (std::size_t c = i < frames / 2 ? 0 : 2; c < colours.size(); c += 3) colours[c] = 255;
        write(0, colours, i);
        // A tenth of a second of sound: 800 samples of two bytes, all zero.
        write(1, std::vector<std::uint8_t>(2 * 8000 / rate), i);
    }
    av_write_trailer(out);
    avio_closep(&out->pb);
    avformat_free_context(out);
}

struct Films : testing::Test {
    // Declared before the stage, so it is destroyed after it and the files outlast their reader.
    const Folder folder;
    std::unique_ptr<stage::Stage> theatre;

    void SetUp() override {
        makeFilm(folder / "whole.mov");
        theatre = std::make_unique<stage::Stage>(
            stage::Settings{.assets = folder, .documents = folder.documents, .silent = true});
    }
    Film& add(const std::string& name) { return theatre->root->add<Film>(name, stage::Box{0, 0, 320, 180}); }

    // The film's colour in its middle, once the decoder has caught up with the clock.
    bool becomes(std::uint32_t colour) {
        // Paints up to 1000 times with 5 ms between, so it gives up after five seconds or more.
        // The stage's clock stands still meanwhile. The pixel read is column 160 of row 90, the
        // middle of 320 x 180, without its alpha.
        const auto pixels = stage::makePixels(320, 180, true);
        for (int tries = 0; tries < 1000; ++tries) {
            stage::Painter().paint(*theatre->root, {}, pixels);
            cairo_surface_flush(pixels.get());
            const auto* row = cairo_image_surface_get_data(pixels.get()) +
                              90 * cairo_image_surface_get_stride(pixels.get());
            if ((reinterpret_cast<const std::uint32_t*>(row)[160] & 0xffffff) == colour) return true;
            std::this_thread::sleep_for(5ms);
        }
        return false;
    }
};

TEST_F(Films, ShowsItsPicturesByTheClockWithItsSound) {
    auto& film = add("whole");
    std::vector<std::string> ends;
    film.onEnd = [&](const std::string& error) { ends.push_back(error); };
    film.soundChannel = 16;
    film.play();
    EXPECT_TRUE(theatre->sound->isPlaying(16));
    // The blue half begins at 2000 ms. 1900 is still red, the minute spent paused doesn't count,
    // and 200 more make 2100, which is blue. Another 1890 make 3990, just short of the end, and 20
    // more pass 4000.
    theatre->step(1900ms);
    EXPECT_TRUE(becomes(0xff0000));
    film.pause();
    theatre->step(1min);
    EXPECT_TRUE(becomes(0xff0000));
    EXPECT_FALSE(theatre->sound->isPlaying(16));
    film.play();
    theatre->step(200ms);
    EXPECT_TRUE(becomes(0x0000ff));
    theatre->step(1890ms);
    EXPECT_TRUE(ends.empty());
    theatre->step(20ms);
    EXPECT_EQ(ends, std::vector<std::string>{""});
}

TEST_F(Films, WhatCannotBePlayedEndsInTheNextTurnWithAnError) {
    fs::copy(folder / "whole.mov", folder / "cut.mov");
    fs::resize_file(folder / "cut.mov", fs::file_size(folder / "cut.mov") / 2);
    fs::copy(folder / "whole.mov", folder / "stump.mov");
    fs::resize_file(folder / "stump.mov", 100);
    // One frame of 40000 x 2 takes 80000 bytes of brightness and 40000 of colour, so the data is
    // complete and the width is what is unusual.
    std::ofstream(folder / "huge.y4m") << "YUV4MPEG2 W40000 H2 F1:1\nFRAME\n" << std::string(120000, 'A');
    for (const auto* name : {"cut", "stump", "missing", "huge"}) {
        std::vector<std::string> ends;
        auto& film = add(name);
        film.play();
        // Set after play() on purpose of the check: an error told during play() would be missed,
        // and the count below would be 0.
        film.onEnd = [&](const std::string& error) { ends.push_back(error); };
        theatre->step(0ms);
        ASSERT_EQ(ends.size(), 1u) << name;
        EXPECT_NE(ends[0].find(name), std::string::npos) << ends[0];
    }
}

TEST_F(Films, ARemovedFilmFallsSilent) {
    auto& film = add("whole");
    film.onEnd = [](const std::string&) { FAIL(); };
    film.soundChannel = 16;
    film.play();
    film.remove();
    theatre->step(10s);
    EXPECT_FALSE(theatre->sound->isPlaying(16));
    // The film's channel must be free again, so that a sound asking for 16 is given 16.
    EXPECT_EQ(theatre->sound->play("whole", {.channel = 16}), 16);
}
