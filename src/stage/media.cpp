/*
 * Opens a media file with FFmpeg, picks its best sound or picture stream, and hands out decoded
 * frames one after another. The constructor leaves file, stream and decoder ready in the Reader;
 * next then reads packets, feeds them to the decoder and returns what comes out, reusing one
 * frame. isWhole shares that reading position and seeks back to the start when it is done.
 */
#include "stage/media.h"

#include <algorithm>
#include <stdexcept>

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
}

namespace stage {

namespace {
template <auto release>
struct Release {
    template <class T>
    void operator()(T* thing) const {
        // FFmpeg's functions take the address of the pointer and null it; here that is the local
        // copy.
        release(&thing);
    }
};
}  // namespace

struct Track::Reader {
    std::unique_ptr<AVFormatContext, Release<avformat_close_input>> file;
    std::unique_ptr<AVCodecContext, Release<avcodec_free_context>> codec;
    std::unique_ptr<AVPacket, Release<av_packet_free>> packet{av_packet_alloc()};
    std::unique_ptr<AVFrame, Release<av_frame_free>> frame{av_frame_alloc()};
    AVStream* stream = nullptr;
};

static void check(int result, const std::string& what) {
    if (result >= 0) return;
    char why[AV_ERROR_MAX_STRING_SIZE];
    av_strerror(result, why, sizeof why);
    throw std::runtime_error(what + ": " + why);
}

Track::Track(const std::filesystem::path& path, Kind kind) : reader(std::make_unique<Reader>()) {
    av_log_set_level(AV_LOG_FATAL);  // what matters is reported by whoever plays the file
    auto& r = *reader;
    AVFormatContext* file = nullptr;
    check(avformat_open_input(&file, path.c_str(), nullptr, nullptr), path.string());
    // Owned only after the check, since a failed open frees the context itself.
    r.file.reset(file);
    const AVCodec* decoder = nullptr;
    const auto find = [&] {
        const auto type = kind == sound ? AVMEDIA_TYPE_AUDIO : AVMEDIA_TYPE_VIDEO;
        const int number = av_find_best_stream(file, type, -1, -1, &decoder, 0);
        if (number >= 0) r.stream = file->streams[number];
        return number;
    };
    // Most headers tell all that is needed; looking into the packets costs a hundred times more.
    if (find() < 0 || length() <= Time{0}) {
        check(avformat_find_stream_info(file, nullptr), path.string());
        // Again, because streams may be known only after the packets were looked into.
        check(find(), path.string());
        if (length() <= Time{0}) throw std::runtime_error(path.string() + ": unknown length");
    }
    for (unsigned i = 0; i < file->nb_streams; ++i)
        if (file->streams[i] != r.stream) file->streams[i]->discard = AVDISCARD_ALL;

    r.codec.reset(avcodec_alloc_context3(decoder));
    check(avcodec_parameters_to_context(r.codec.get(), r.stream->codecpar), path.string());
    r.codec->pkt_timebase = r.stream->time_base;
    check(avcodec_open2(r.codec.get(), decoder, nullptr), path.string());
}

Track::~Track() = default;

Time Track::length() const {
    const auto& stream = *reader->stream;
    // 480,000 units of 1/48,000 s are 10,000 ms. Without a length of its own the stream takes that
    // of the file, which FFmpeg counts in microseconds.
    if (stream.duration > 0) return Time(1000. * stream.duration * av_q2d(stream.time_base));
    return Time(1000. * reader->file->duration / AV_TIME_BASE);
}

bool Track::isWhole() {
    auto& r = *reader;
    const double unit = av_q2d(r.stream->time_base);
    const auto start = r.stream->start_time == AV_NOPTS_VALUE ? 0 : r.stream->start_time;
    const auto end = start + std::int64_t(length().count() / 1000 / unit);
    // Only the tail is read, from a point before the end that can be sought. If 10 s are promised
    // and the last packet ends at 9.5 s, the file counts as whole; at 6 s it does not.
    av_seek_frame(r.file.get(), r.stream->index, end, AVSEEK_FLAG_BACKWARD);
    std::int64_t last = start;
    for (; av_read_frame(r.file.get(), r.packet.get()) >= 0; av_packet_unref(r.packet.get()))
        if (r.packet->stream_index == r.stream->index && !(r.packet->flags & AV_PKT_FLAG_CORRUPT))
            last = std::max(last, r.packet->pts + r.packet->duration);
    av_seek_frame(r.file.get(), r.stream->index, start, AVSEEK_FLAG_BACKWARD);
    return (end - last) * unit < 1;  // its sound may go on for a moment
}

const AVFrame* Track::next() {
    auto& r = *reader;
    while (true) {
        const int received = avcodec_receive_frame(r.codec.get(), r.frame.get());
        if (received == 0) return r.frame.get();
        // Other results, such as a decoder that wants more input, lead on to the next packet.
        if (received == AVERROR_EOF) return nullptr;
        if (av_read_frame(r.file.get(), r.packet.get()) < 0) {
            avcodec_send_packet(r.codec.get(), nullptr);  // the decoder gives out what it still holds
            continue;
        }
        if (r.packet->stream_index == r.stream->index) avcodec_send_packet(r.codec.get(), r.packet.get());
        av_packet_unref(r.packet.get());
    }
}

Time Track::timeOf(const AVFrame& frame) const {
    if (frame.best_effort_timestamp == AV_NOPTS_VALUE) return Time{0};
    const auto start = reader->stream->start_time == AV_NOPTS_VALUE ? 0 : reader->stream->start_time;
    // Counted from the stream's start: timestamp 45,124 with start 1,024 and units of 1/44,100 s
    // gives 1,000 ms.
    return Time(1000. * (frame.best_effort_timestamp - start) * av_q2d(reader->stream->time_base));
}

}  // namespace stage
