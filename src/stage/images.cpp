/*
 * Turns picture files into cairo surfaces on a few worker threads, and keeps several sizes of each
 * at hand. Images::get hands out one shared Image for a file; drawing it through fitted or pixels
 * returns at once what is ready and asks for what is not. A request goes through the Loader's
 * queue to a worker, whose decode adds a version for a later draw to find. The Loader's mutex
 * covers the queue and the count of busy workers, and an Image's guard covers the versions that
 * drawing and decoding share.
 */
#include "stage/images.h"

#include <SDL_image.h>
#include <cairo.h>
#include <malloc.h>
#include <webp/decode.h>

#include <algorithm>
#include <condition_variable>
#include <deque>
#include <map>
#include <set>
#include <span>
#include <thread>
#include <utility>

namespace stage {

namespace fs = std::filesystem;

constexpr std::size_t mostSizes = 4;    // in which one picture is kept ready
// A place of 3840 by 2160 is 8,294,400 pixels and may get its own version; one of 5000 by 2500 is
// 12,500,000 and makes do with another, if need be the whole picture.
constexpr int largestFit = 10'000'000;  // in pixels; what is larger is looked at closely, and moves
constexpr Point outdated{-1, -1};       // the size of what only stands in for a picture until that is ready

Pixels makePixels(int width, int height, bool opaque) {
    const auto format = opaque ? CAIRO_FORMAT_RGB24 : CAIRO_FORMAT_ARGB32;
    return {cairo_image_surface_create(format, width, height), cairo_surface_destroy};
}

Point sizeOf(const Pixels& pixels) {
    if (!pixels) return {};
    return {double(cairo_image_surface_get_width(pixels.get())),
            double(cairo_image_surface_get_height(pixels.get()))};
}

void setSource(cairo_t* canvas, const Pixels& pixels, double width, double height) {
    const Point size = sizeOf(pixels);
    cairo_set_source_surface(canvas, pixels.get(), 0, 0);
    // The matrix leads from the canvas to the picture, so it divides by the place: 200 pixels over
    // a width of 100 give 2.
    const cairo_matrix_t fit{size.x / width, 0, 0, size.y / height, 0, 0};
    cairo_pattern_set_matrix(cairo_get_source(canvas), &fit);
    // Without this, smoothing at the rim would mix in the transparency outside the picture.
    cairo_pattern_set_extend(cairo_get_source(canvas), CAIRO_EXTEND_PAD);
}

// --- Files

static Pixels scaled(const Pixels& pixels, Point to) {
    const bool opaque = cairo_image_surface_get_format(pixels.get()) == CAIRO_FORMAT_RGB24;
    Pixels made = makePixels(int(to.x), int(to.y), opaque);
    cairo_t* canvas = cairo_create(made.get());
    setSource(canvas, pixels, to.x, to.y);
    cairo_set_operator(canvas, CAIRO_OPERATOR_SOURCE);
    cairo_paint(canvas);
    cairo_destroy(canvas);
    return made;
}

// What shrinks does so while it is decoded, which saves time and memory.
static Pixels readWebp(WebPDecoderConfig& webp, std::span<const std::uint8_t> data, Point size) {
    int width = webp.input.width, height = webp.input.height;
    // Asked for 400 by 300, a file of 800 by 600 is decoded at that size. Asked for 1000 by 300 it
    // comes out whole, and read scales it afterwards.
    if (size != Point{} && size.x <= width && size.y <= height) {
        width = webp.options.scaled_width = int(size.x);
        height = webp.options.scaled_height = int(size.y);
        webp.options.use_scaling = 1;
    }
    Pixels made = makePixels(width, height, !webp.input.has_alpha);
    webp.output.colorspace = MODE_bgrA;
    // The decoder writes straight into the surface, premultiplied and blue first, so there is no
    // buffer of its own to free.
    webp.output.is_external_memory = 1;
    webp.output.u.RGBA.rgba = cairo_image_surface_get_data(made.get());
    webp.output.u.RGBA.stride = cairo_image_surface_get_stride(made.get());
    webp.output.u.RGBA.size = std::size_t(webp.output.u.RGBA.stride) * height;
    if (WebPDecode(data.data(), data.size(), &webp) != VP8_STATUS_OK) return {};
    cairo_surface_mark_dirty(made.get());
    return made;
}

static Pixels readOther(std::span<const std::uint8_t> data) {
    static const int ready = IMG_Init(IMG_INIT_PNG | IMG_INIT_JPG);  // before threads need it
    if (!ready) return {};
    const auto release = [](SDL_Surface* s) { SDL_FreeSurface(s); };
    const std::unique_ptr<SDL_Surface, decltype(release)> read(
        IMG_Load_RW(SDL_RWFromConstMem(data.data(), int(data.size())), 1));
    if (!read) return {};
    const bool opaque = !SDL_ISPIXELFORMAT_ALPHA(read->format->format) && !SDL_HasColorKey(read.get());
    const std::unique_ptr<SDL_Surface, decltype(release)> plain(
        SDL_ConvertSurfaceFormat(read.get(), SDL_PIXELFORMAT_ARGB8888, 0));
    Pixels made = makePixels(plain->w, plain->h, opaque);
    // Cairo wants colours already multiplied by alpha: white at alpha 128 becomes 128 in each
    // channel.
    SDL_PremultiplyAlpha(plain->w, plain->h, SDL_PIXELFORMAT_ARGB8888, plain->pixels, plain->pitch,
                         SDL_PIXELFORMAT_ARGB8888, cairo_image_surface_get_data(made.get()),
                         cairo_image_surface_get_stride(made.get()));
    cairo_surface_mark_dirty(made.get());
    return made;
}

// In a size, or in that of the file.
static Pixels read(const fs::path& file, Point size) {
    std::size_t length = 0;
    const std::unique_ptr<void, decltype(&SDL_free)> owner(SDL_LoadFile(file.c_str(), &length), SDL_free);
    const std::span data(static_cast<const std::uint8_t*>(owner.get()), length);
    WebPDecoderConfig webp;
    WebPInitDecoderConfig(&webp);
    const bool isWebp = WebPGetFeatures(data.data(), data.size(), &webp.input) == VP8_STATUS_OK;
    const Pixels made = isWebp ? readWebp(webp, data, size) : readOther(data);
    if (!made) {
        SDL_Log("cannot read the picture %s", file.c_str());
        SDL_TLSCleanup();  // the thread may end here, and SDL would keep its message
    }
    return !made || size == Point{} || size == sizeOf(made) ? made : scaled(made, size);
}

// --- In the background

struct Images::Loader {
    struct Job {
        std::weak_ptr<Image> image;
        Point size;
    };
    fs::path folder;
    std::map<std::string, std::weak_ptr<Image>> known;
    std::set<std::string> missing;

    std::mutex mutex;
    std::condition_variable_any more, idle;
    std::deque<Job> queue;
    int busy = 0;
    // Last, so destroyed first: each thread is told to stop and joined while the queue and the
    // mutex still exist.
    std::vector<std::jthread> threads;

    void add(Job job, bool isSeen) {
        const std::scoped_lock lock(mutex);
        // What was asked for last is seen now.
        queue.insert(isSeen ? queue.begin() : queue.end(), std::move(job));
        if (threads.empty()) {
            const unsigned count = std::clamp(std::thread::hardware_concurrency() / 2, 1u, 4u);
            for (unsigned i = 0; i < count; ++i)
                threads.emplace_back([this](std::stop_token stop) { run(stop); });
        }
        more.notify_one();
    }

    void run(std::stop_token stop) {
        std::unique_lock lock(mutex);
        // The wait can succeed with jobs left although a stop was requested, hence the second
        // test: what is still queued is dropped.
        while (more.wait(lock, stop, [this] { return !queue.empty(); }) && !stop.stop_requested()) {
            const ImageRef image = queue.front().image.lock();  // null when its screen was left meanwhile
            const Point size = queue.front().size;
            queue.pop_front();
            // Counted before the lock is released, or finish could see an empty queue while this
            // picture is still being decoded.
            ++busy;
            lock.unlock();
            if (image) image->decode(size);
            lock.lock();
            --busy;
            if (queue.empty() && !busy) idle.notify_all();
        }
    }
};

void Image::ask(Point size, bool isSeen) {
    // Drawing may ask again every frame; only a size other than the last one asked for makes a
    // job.
    if (std::exchange(asked, size) != size) images->loader->add({weak_from_this(), size}, isSeen);
}

void Image::decode(Point size) {
    const std::scoped_lock once(decoding);  // it may have been asked for twice
    if (broken || find(size)) return;
    // Reading happens without `guard`, so drawing can go on with the older versions meanwhile.
    Pixels made = read(file, size);
    const std::scoped_lock lock(guard);
    broken = !made;
    if (broken) return;
    std::erase_if(versions, [](const Version& v) { return v.size == outdated; });
    if (versions.size() < mostSizes || size == Point{}) versions.push_back({size, std::move(made)});
}

// --- Pictures

Pixels Image::find(Point size) const {
    const std::scoped_lock lock(guard);
    const auto found = std::ranges::find(versions, size, &Version::size);
    return found == versions.end() ? nullptr : found->pixels;
}

Pixels Image::pixels() {
    Pixels whole = find({});
    if (!whole && images) ask({});
    return whole;
}

Pixels Image::wait() const {
    const Pixels whole = find({});
    return whole || !images ? whole : read(file, {});
}

bool Image::isComing() const {
    const std::scoped_lock lock(guard);
    return images && versions.empty() && !broken;
}

Pixels Image::fitted(int width, int height, bool isSeen) {
    if (!images) return pixels();
    Point size{double(width), double(height)};
    // A place that changes from call to call would queue a size for each step, so it has to come
    // with the same size twice running first.
    const bool rests = std::exchange(wanted, size) == size;
    if (std::exchange(windowSize, images->windowSize) != images->windowSize) outdate();
    if (Pixels fit = find(size)) return fit;

    // Taken only now, because find and outdate lock it themselves and it cannot be locked twice.
    const std::scoped_lock lock(guard);
    const auto largest =
        std::ranges::max_element(versions, {}, [](const Version& v) { return sizeOf(v.pixels).x; });
    const Pixels now = largest == versions.end() ? nullptr : largest->pixels;
    // With nothing to show, a size is asked for at once. While a place grows from 300 to 320, the
    // widest version is shown, and the whole picture is asked for if that is narrower than 320.
    const bool keeps = versions.size() < mostSizes && size.x * size.y <= largestFit && (rests || !now);
    if (keeps)
        ask(size, isSeen);
    else if (sizeOf(now).x < width)
        ask({}, isSeen);
    return now;
}

// Its places have other sizes now. The finest version stands in until they are ready.
void Image::outdate() {
    const std::scoped_lock lock(guard);
    // Or a size asked for before the change would not be asked for again.
    asked = outdated;
    std::ranges::sort(versions, std::ranges::greater{}, [](const Version& v) { return sizeOf(v.pixels).x; });
    // Of widths 800, 400 and 200 only 800 stays. Relabelled, it is no longer found for its old
    // place and goes when the next version is decoded; the whole picture keeps its label.
    if (versions.size() > 1) versions.resize(1);
    for (Version& left : versions)
        if (left.size != Point{}) left.size = outdated;
}

void Image::write(int width, int height, const std::function<void(unsigned char*, int)>& fill) {
    Pixels made = makePixels(width, height, true);
    unsigned char* rows = cairo_image_surface_get_data(made.get());
    if (!rows) return;  // nothing is as large as that
    fill(rows, cairo_image_surface_get_stride(made.get()));
    cairo_surface_mark_dirty(made.get());
    versions = {{{}, std::move(made)}};
}

// --- All pictures

Images::Images(std::string folder) : loader(std::make_unique<Loader>()) {
    mallopt(M_ARENA_MAX, 1);  // or each thread's heap would keep what freed pictures took
    loader->folder = std::move(folder);
}

Images::~Images() = default;

ImageRef Images::get(const std::string& name) {
    const fs::path file = this->file(name);
    if (file.empty()) {
        if (!name.empty() && loader->missing.insert(name).second) SDL_Log("no picture %s", name.c_str());
        return {};
    }
    std::error_code none;
    const auto written = fs::last_write_time(file, none);
    std::erase_if(loader->known, [](const auto& known) { return known.second.expired(); });
    auto& known = loader->known[file];
    // A file written to since then gets a new Image, while those who hold the old one keep it.
    if (auto image = known.lock(); image && image->written == written) return image;
    const auto image = std::make_shared<Image>();
    // A plain pointer: the Images must outlive any Image that is still drawn.
    image->images = this;
    image->file = file;
    image->written = written;
    known = image;
    return image;
}

fs::path Images::file(const std::string& name) const {
    if (name.empty()) return {};
    // The first that exists wins, so a .webp goes before a .png; the empty ending is for names
    // that carry their own.
    for (const char* ending : {".webp", ".png", ".jpg", ""}) {
        const fs::path file = loader->folder / (name + ending);  // an absolute name stands for itself
        std::error_code none;
        if (fs::is_regular_file(file, none)) return file;
    }
    return {};
}

void Images::finish() {
    std::unique_lock lock(loader->mutex);
    loader->idle.wait(lock, [this] { return loader->queue.empty() && !loader->busy; });
}

}  // namespace stage
