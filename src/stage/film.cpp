/*
 * Plays a film by the stage's clock: a thread decodes pictures into a short queue, and draw takes
 * out the one that is due. The end comes from a timer set for the rest of the length, not from the
 * decoder. Sound runs beside it on a channel that others may take over, so it is checked by number
 * before it is touched. When the film can't be opened its length is 0, and play reports the kept
 * error through onEnd.
 */
#include "stage/film.h"

#include <algorithm>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <stdexcept>
#include <thread>
#include <vector>

#include "stage/assets.h"
#include "stage/device.h"
#include "stage/images.h"
#include "stage/media.h"
#include "stage/painter.h"
#include "stage/sound.h"
#include "stage/stage.h"

extern "C" {
#include <libavutil/frame.h>
#include <libswscale/swscale.h>
}

namespace stage {

// Decodes a moment ahead, in a thread of its own, and waits until the stage's clock catches up.
class Film::Decoder {
  public:
    explicit Decoder(const std::filesystem::path& file) : track(file, Track::picture) {
        if (!track.isWhole()) throw std::runtime_error(file.string() + ": the end is missing");
        const AVFrame* first = track.next();
        if (!first) throw std::runtime_error(file.string() + ": no picture can be read");
        // The first picture is decoded before the thread starts, so at() finds one from the
        // beginning, and a film that can't be converted fails in the constructor.
        add(*first);
        if (pictures.empty()) throw std::runtime_error(file.string() + ": unknown kind of pictures");
        thread = std::jthread([this](std::stop_token stop) { run(stop); });
    }

    Time length() const { return track.length(); }

    // The picture to show at a time, which only grows.
    ImageRef at(Time time) {
        const std::scoped_lock lock(mutex);
        while (pictures.size() > 1 && pictures[1].time <= time) pictures.pop_front();
        // A picture goes once the next one is due: with pictures at 0, 40 and 80 ms, a time of 50
        // drops the first and shows the second. Only this makes room, so a film that isn't drawn
        // stops decoding when the queue is full.
        room.notify_one();
        return pictures.front().image;
    }

  private:
    static constexpr std::size_t ahead = 6;
    struct Shown {
        Time time;
        ImageRef image;
    };

    void run(std::stop_token stop) {
        while (const AVFrame* frame = track.next()) {
            std::unique_lock lock(mutex);
            if (!room.wait(lock, stop, [this] { return pictures.size() < ahead; })) return;
            // add locks the mutex itself, and would wait for ever if it were still held. The room
            // can't vanish meanwhile, since only this thread adds pictures by now.
            lock.unlock();
            add(*frame);
        }
    }

    void add(const AVFrame& frame) {
        auto image = std::make_shared<Image>();
        // The call keeps the old context if it still fits and otherwise frees it, so the pointer
        // must be released first or it would be freed twice.
        converter.reset(sws_getCachedContext(converter.release(), frame.width, frame.height,
                                             AVPixelFormat(frame.format), frame.width, frame.height,
                                             AV_PIX_FMT_BGR0, SWS_BILINEAR, nullptr, nullptr, nullptr));
        if (!converter) return;
        const int* colours = sws_getCoefficients(frame.colorspace);
        // Video often leaves out the ends of the range; the output uses all of it. 1 << 16 is 1 in
        // fixed point, so contrast and saturation stay as they are.
        sws_setColorspaceDetails(converter.get(), colours, frame.color_range == AVCOL_RANGE_JPEG, colours, 1,
                                 0, 1 << 16, 1 << 16);
        // The converter writes in blocks, past the end of a row: it gets rows of its own with room for that.
        const int row = 4 * frame.width, roomy = (row + 127) / 64 * 64;
        // A width of 100 has rows of 400 bytes and gets 512: at least 64 bytes are spare.
        converted.resize(std::size_t(roomy) * frame.height);
        unsigned char* to = converted.data();
        sws_scale(converter.get(), frame.data, frame.linesize, 0, frame.height, &to, &roomy);
        image->write(frame.width, frame.height, [&](unsigned char* rows, int stride) {
            for (int y = 0; y < frame.height; ++y) std::copy_n(to + y * roomy, row, rows + y * stride);
        });
        if (sizeOf(image->pixels()) == Point{}) return;  // too large for any picture
        const std::scoped_lock lock(mutex);
        pictures.push_back({track.timeOf(frame), std::move(image)});
    }

    struct Free {
        void operator()(SwsContext* context) const { sws_freeContext(context); }
    };
    Track track;
    // This and the buffer below need no lock: the constructor uses them before the thread starts,
    // then only the thread does.
    std::unique_ptr<SwsContext, Free> converter;
    std::vector<unsigned char> converted;
    std::mutex mutex;
    std::condition_variable_any room;
    std::deque<Shown> pictures;  // never empty: the last one stays
    std::jthread thread;         // last: it ends before what it uses
};

Film::Film(Group& parent, const std::string& file, const Box& box) : Object(parent), file(file) {
    place(box);
    const auto path = findAsset(stage.device->assets(), file);
    try {
        if (!path) throw std::runtime_error(file + ": no such film");
        decoder = std::make_unique<Decoder>(*path);
    } catch (const std::runtime_error& failure) { error = failure.what(); }
}

Film::~Film() {
    if (hasSound()) stage.sound->stop(soundChannel);
}

Time Film::length() const { return decoder ? decoder->length() : Time{0}; }
Time Film::position() const { return ending ? passed + clock.now() - since : passed; }
// Another sound on the same channel has another number, so it is neither paused nor stopped by
// this film.
bool Film::hasSound() const { return sound && stage.sound->playing(soundChannel) == sound; }

void Film::play() {
    // A second start would reset since but not passed, and the film would jump back.
    if (ending) return;
    since = clock.now();
    ending = after(length() - passed, [this] {
        passed = length();
        if (onEnd) onEnd(error);
    });
    if (hasSound()) {
        // A new sound starts only with the film's beginning, as it would be out of step later on.
        // If the film's own sound is gone by then, the film goes on without it.
        stage.sound->resume(soundChannel);
    } else if (decoder && passed == Time{0}) {
        soundChannel = stage.sound->play(file, {.channel = soundChannel});
        sound = stage.sound->playing(soundChannel);
    }
}

void Film::pause() {
    // Read before the timer is cancelled: without it position() no longer counts the time since
    // play.
    passed = position();
    ending.cancel();
    if (hasSound()) stage.sound->pause(soundChannel);
}

// The film keeps its shape; what it leaves of its box is black.
void Film::draw(Painter& painter, const Affine& toStage, double alpha) {
    painter.polygon({{0, 0}, {width, 0}, {width, height}, {0, height}}, toStage, {0, 0, 0, alpha});
    if (!decoder) return;
    const ImageRef picture = decoder->at(position());
    const Point size = sizeOf(picture->pixels());
    // The smaller factor fits both ways: a film of 200 by 100 in a box of 400 by 400 is doubled to
    // 400 by 200 and moved down by 100. The size can't be zero, as add drops such pictures.
    const double scale = std::min(width / size.x, height / size.y);
    const Point shown = size * scale;
    painter.image(picture, toStage * Affine::move((width - shown.x) / 2, (height - shown.y) / 2), shown.x,
                  shown.y, alpha, tint, blend);
}

}  // namespace stage
