/*
 * Draws the stage or a part of it into fresh pixels with a patient painter, encodes them in memory
 * and writes the result to a file in one go. photograph() splits this: the group is looked at
 * during the call, while painting, encoding and writing happen in the function it returns.
 */
#include "stage/photo.h"

#include <SDL_image.h>
#include <cairo.h>

#include <algorithm>
#include <cmath>
#include <memory>
#include <optional>
#include <string>

#include "stage/device.h"
#include "stage/painter.h"
#include "stage/stage.h"

namespace stage {

// What `encode` makes of a picture. Only when all of it is there does it go to the disk.
static std::string encoded(SDL_Surface* picture, auto encode) {
    std::string data;
    SDL_RWops* memory = SDL_AllocRW();
    if (!picture || !memory) return {};
    // SDL's write and seek get no other context, so the stream carries a pointer to the string,
    // which must outlive it.
    memory->hidden.unknown.data1 = &data;
    memory->write = [](SDL_RWops* to, const void* from, std::size_t size, std::size_t count) {
        static_cast<std::string*>(to->hidden.unknown.data1)
            ->append(static_cast<const char*>(from), size * count);
        return count;
    };
    // SDL_image asks where it is, and goes back there to begin again.
    memory->seek = [](SDL_RWops* in, Sint64 offset, int from) {
        auto& data = *static_cast<std::string*>(in->hidden.unknown.data1);
        // Writing always appends, so going back to 0 has to empty the string, or a second attempt
        // would follow the first. Other origins only tell the length.
        if (from == RW_SEEK_SET) data.resize(offset);
        return Sint64(data.size());
    };
    const bool whole = encode(picture, memory) == 0;
    SDL_FreeRW(memory);
    return whole ? data : "";
}

static bool save(const Pixels& pixels, const std::string& file, auto encode) {
    const Area size = areaOf(pixels);
    // The surface borrows the bytes of `pixels` without copying them, and freeing it leaves them
    // alone.
    const std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)> surface(
        SDL_CreateRGBSurfaceWithFormatFrom(cairo_image_surface_get_data(pixels.get()), size.right,
                                           size.bottom, 32, cairo_image_surface_get_stride(pixels.get()),
                                           SDL_PIXELFORMAT_RGB888),
        SDL_FreeSurface);
    const std::string data = encoded(surface.get(), encode);
    const auto failure = data.empty() ? std::optional("cannot make " + file + ": " + SDL_GetError())
                                      : Device::write(file, data);
    if (failure) SDL_Log("%s", failure->c_str());
    if (failure) SDL_TLSCleanup();  // the thread may end here, and SDL would keep its message
    return !failure;
}

bool savePicture(Stage& stage, const std::string& file, int width, int height) {
    // Each direction has its own scale, so other proportions stretch the picture: 800 by 600 into
    // 400 by 400 takes .5 and .667.
    const Affine view = Affine::scale(width / stage.width(), height / stage.height());
    const Pixels target = makePixels(width, height, true);
    Painter(true).paint(*stage.root, view, target);
    return save(target, file, [](SDL_Surface* s, SDL_RWops* to) { return IMG_SavePNG_RW(s, to, 0); });
}

// Moves the part's corner to 0 first and scales then. A part at 100 that is 400 wide, made 800
// wide, has scale 2, and 150 lands at 100. The part's width is a divisor and must not be 0.
static std::pair<Affine, Area> viewOf(const Box& part, int width) {
    const double scale = width / part.width;
    return {Affine::scale(scale, scale) * Affine::move(-part.left, -part.top),
            {0, 0, width, std::max(1, int(std::lround(part.height * scale)))}};
}

ImageRef capture(Group& group, const Box& part, int width) {
    const auto [view, whole] = viewOf(part, width);
    const Pixels target = makePixels(whole.right, whole.bottom, true);
    Painter(true).paint(group, view, target);
    return std::make_shared<Image>(target);
}

std::function<bool()> photograph(Group& group, const Box& part, const std::string& file, int width) {
    const auto [view, whole] = viewOf(part, width);
    const auto painter = std::make_shared<Painter>(true);
    painter->look(group, view, whole);
    // The painter is shared, so copies of this function use the same steps. The group isn't
    // touched any more.
    return [painter, whole = whole, file] {
        const Pixels target = makePixels(whole.right, whole.bottom, true);
        painter->wait();
        painter->paintSeen(target, whole);
        return save(target, file, [](SDL_Surface* s, SDL_RWops* to) { return IMG_SaveJPG_RW(s, to, 0, 92); });
    };
}

}  // namespace stage
