#include "stage/images.h"

#include <SDL_image.h>
#include <cairo.h>

#include <algorithm>
#include <condition_variable>
#include <deque>
#include <map>
#include <mutex>
#include <set>
#include <thread>
#include <utility>

namespace stage {

namespace fs = std::filesystem;

constexpr std::size_t mostFits = 4;     // sizes of one picture that are kept ready
constexpr int largestFit = 10'000'000;  // in pixels; what is larger is looked at closely, and moves

Pixels makePixels(int width, int height, bool opaque) {
    const auto format = opaque ? CAIRO_FORMAT_RGB24 : CAIRO_FORMAT_ARGB32;
    return {cairo_image_surface_create(format, width, height), cairo_surface_destroy};
}

Point sizeOf(const Pixels& pixels) {
    if (!pixels) return {};
    return {double(cairo_image_surface_get_width(pixels.get())),
            double(cairo_image_surface_get_height(pixels.get()))};
}

void Image::write(int width, int height, const std::function<void(unsigned char*, int)>& fill) {
    Pixels made = makePixels(width, height, true);
    unsigned char* rows = cairo_image_surface_get_data(made.get());
    if (!rows) return;  // nothing is as large as that
    fill(rows, cairo_image_surface_get_stride(made.get()));
    cairo_surface_mark_dirty(made.get());
    current = std::move(made);
}

static Pixels readPixels(const fs::path& file) {
    const auto release = [](SDL_Surface* s) { SDL_FreeSurface(s); };
    const std::unique_ptr<SDL_Surface, decltype(release)> read(IMG_Load(file.c_str()));
    if (!read) {
        SDL_Log("cannot read the picture %s: %s", file.c_str(), IMG_GetError());
        return {};
    }
    const bool opaque = !SDL_ISPIXELFORMAT_ALPHA(read->format->format) && !SDL_HasColorKey(read.get());
    const std::unique_ptr<SDL_Surface, decltype(release)> plain(
        SDL_ConvertSurfaceFormat(read.get(), SDL_PIXELFORMAT_ARGB8888, 0));
    Pixels made = makePixels(plain->w, plain->h, opaque);
    SDL_PremultiplyAlpha(plain->w, plain->h, SDL_PIXELFORMAT_ARGB8888, plain->pixels, plain->pitch,
                         SDL_PIXELFORMAT_ARGB8888, cairo_image_surface_get_data(made.get()),
                         cairo_image_surface_get_stride(made.get()));
    cairo_surface_mark_dirty(made.get());
    return made;
}

void setSource(cairo_t* canvas, const Pixels& pixels, double width, double height) {
    const Point size = sizeOf(pixels);
    cairo_set_source_surface(canvas, pixels.get(), 0, 0);
    const cairo_matrix_t fit{size.x / width, 0, 0, size.y / height, 0, 0};
    cairo_pattern_set_matrix(cairo_get_source(canvas), &fit);
    cairo_pattern_set_extend(cairo_get_source(canvas), CAIRO_EXTEND_PAD);
}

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
    std::vector<std::jthread> threads;

    void add(Job job) {
        const std::scoped_lock lock(mutex);
        queue.push_front(std::move(job));  // what was asked for last is seen now
        if (threads.empty()) {
            IMG_Init(IMG_INIT_WEBP | IMG_INIT_PNG | IMG_INIT_JPG);
            const unsigned count = std::clamp(std::thread::hardware_concurrency() / 2, 1u, 4u);
            for (unsigned i = 0; i < count; ++i)
                threads.emplace_back([this](std::stop_token stop) { run(stop); });
        }
        more.notify_one();
    }

    void run(std::stop_token stop) {
        std::unique_lock lock(mutex);
        while (more.wait(lock, stop, [this] { return !queue.empty(); }) && !stop.stop_requested()) {
            const ImageRef image = queue.front().image.lock();  // null when its screen was left meanwhile
            const Point size = queue.front().size;
            queue.pop_front();
            ++busy;
            lock.unlock();
            if (image) work(*image, size);
            lock.lock();
            --busy;
            if (queue.empty() && !busy) idle.notify_all();
        }
    }

    void work(Image& image, Point size) {
        const std::scoped_lock once(image.decoding);
        Pixels plain = image.current;
        if (!plain && !image.file.empty()) {
            image.current = plain = readPixels(image.file);
            if (!plain) image.file.clear();
        }
        if (!plain || size == Point{} || size == sizeOf(plain)) return;
        Pixels made = scaled(plain, size);
        const std::scoped_lock lock(mutex);
        // Several sizes may have been asked for before the first was ready, or one of them twice.
        if (image.fits.size() < mostFits && !image.fitOf(size)) image.fits.push_back(std::move(made));
    }
};

void Image::ask(Point size) {
    if (asked == size) return;
    asked = size;
    images->loader->add({weak_from_this(), size});
}

Pixels Image::pixels() {
    Pixels plain = current;
    if (!plain && images) ask({});
    return plain;
}

Pixels Image::wait() {
    if (!pixels() && images) images->finish();
    return current;
}

Pixels Image::fitOf(Point size) const {
    const auto fit = std::ranges::find(fits, size, sizeOf);
    return fit == fits.end() ? nullptr : *fit;
}

Pixels Image::fitted(int width, int height) {
    const Point size{double(width), double(height)};
    const Pixels plain = current;
    if (!images || sizeOf(plain) == size || size.x * size.y > largestFit) return pixels();
    {
        const std::scoped_lock lock(images->loader->mutex);
        if (std::exchange(windowSize, images->windowSize) != images->windowSize) {
            fits.clear();
            asked = {};
        }
        if (const Pixels fit = fitOf(size)) return seen = true, fit;
        if (fits.size() == mostFits) return plain;
    }
    const bool stays = std::exchange(wanted, size) == size;
    if (stays || !seen) ask(size);
    return seen ? plain : nullptr;
}

Images::Images(std::string folder) : loader(std::make_unique<Loader>()) {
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
    if (auto image = known.lock(); image && image->written == written) return image;
    const auto image = std::make_shared<Image>();
    image->images = this;
    image->file = file;
    image->written = written;
    known = image;
    return image;
}

fs::path Images::file(const std::string& name) const {
    if (name.empty()) return {};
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
