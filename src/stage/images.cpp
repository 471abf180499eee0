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

namespace stage {

namespace fs = std::filesystem;

constexpr std::size_t keptPictures = 24;  // prepared ones that nobody shows yet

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
    fill(cairo_image_surface_get_data(made.get()), cairo_image_surface_get_stride(made.get()));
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

struct Images::Loader {
    fs::path folder;
    std::map<std::string, std::weak_ptr<Image>> known;
    std::set<std::string> missing;
    std::deque<ImageRef> kept;

    std::mutex mutex;
    std::condition_variable_any more, idle;
    std::deque<std::weak_ptr<Image>> queue;  // may name a picture twice: whoever comes first decodes it
    int busy = 0;
    std::vector<std::jthread> threads;

    void add(const ImageRef& image, bool urgent) {
        const std::scoped_lock lock(mutex);
        queue.insert(urgent ? queue.begin() : queue.end(), image);
        if (threads.empty()) {
            IMG_Init(IMG_INIT_WEBP | IMG_INIT_PNG | IMG_INIT_JPG);
            const unsigned count = std::clamp(std::thread::hardware_concurrency() / 2, 1u, 4u);
            for (unsigned i = 0; i < count; ++i)
                threads.emplace_back([this](std::stop_token stop) { work(stop); });
        }
        more.notify_one();
    }

    void work(std::stop_token stop) {
        std::unique_lock lock(mutex);
        while (more.wait(lock, stop, [this] { return !queue.empty(); }) && !stop.stop_requested()) {
            const auto image = queue.front().lock();  // null when its screen was left meanwhile
            queue.pop_front();
            if (image && !image->begun.exchange(true)) {
                ++busy;
                lock.unlock();
                image->current = readPixels(image->file);
                lock.lock();
                --busy;
            }
            if (queue.empty() && !busy) idle.notify_all();
        }
    }
};

Pixels Image::pixels() {
    if (images && !asked) {
        asked = true;
        images->loader->add(shared_from_this(), true);
    }
    return current;
}

Pixels Image::wait() {
    if (!pixels() && images) images->finish();
    return current;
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
    auto& known = loader->known[file];
    if (auto image = known.lock(); image && image->written == written) return image;
    const auto image = std::make_shared<Image>();
    image->images = this;
    image->file = file;
    image->written = written;
    known = image;
    return image;
}

void Images::prepare(const std::string& name) {
    const ImageRef image = get(name);
    if (!image || std::ranges::find(loader->kept, image) != loader->kept.end()) return;
    loader->add(image, false);
    loader->kept.push_back(image);
    if (loader->kept.size() > keptPictures) loader->kept.pop_front();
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
