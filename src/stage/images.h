// Pictures from files, decoded in the background at the size in which they are shown, and kept while somebody
// uses them.
//
// What comes into sight comes whole: while a picture that is to be seen is still on its way, the painter
// leaves the last frame as it is, and the window lets time stand still. So whatever is large is asked for
// before it is seen: a sprite as soon as it stands on its screen, even at alpha 0. Only flames and the like
// may come later.
#pragma once

#include <filesystem>
#include <functional>
#include <memory>
#include <mutex>
#include <string>
#include <vector>

#include "stage/geometry.h"

typedef struct _cairo cairo_t;
typedef struct _cairo_surface cairo_surface_t;

namespace stage {

// Finished pixels, premultiplied. They are never changed, only replaced, so threads may share them and
// the painter knows by their address whether a picture still looks the same.
using Pixels = std::shared_ptr<cairo_surface_t>;
Pixels makePixels(int width, int height, bool opaque);
Point sizeOf(const Pixels& pixels);  // nothing has no size
// Lays pixels over the rectangle (0, 0, width, height) of the canvas' present units, to be painted there.
void setSource(cairo_t* canvas, const Pixels& pixels, double width, double height);

// A picture whose pixels may still be on their way.
class Image : public std::enable_shared_from_this<Image> {
  public:
    Image() = default;
    explicit Image(Pixels pixels) : versions{{{}, std::move(pixels)}} {}
    // With all their detail. Null while the picture is being decoded, and for good when its file is missing
    // or broken.
    Pixels pixels();
    Pixels wait() const;  // the same, decoded now, in whatever thread
    // The picture for a place of so many pixels, null until it is decoded. While the place grows or shrinks
    // these are pixels of another size. What is not seen yet is decoded last.
    Pixels fitted(int width, int height, bool isSeen = true);
    bool isComing() const;  // there is nothing to show yet, but will be
    // Gives a film its next picture: `fill` writes rows of blue, green, red and a spare byte.
    void write(int width, int height, const std::function<void(unsigned char* rows, int stride)>& fill);

  private:
    friend class Images;
    struct Version {
        Point size;  // as asked for; none: that of the file
        Pixels pixels;
    };
    void ask(Point size, bool isSeen = true);
    void decode(Point size);
    void outdate();
    Pixels find(Point size) const;

    class Images* images = nullptr;  // who decodes the file
    std::filesystem::path file;
    std::filesystem::file_time_type written;
    mutable std::mutex guard;  // of the next two
    std::vector<Version> versions;
    bool broken = false;
    std::mutex decoding;
    Point wanted{-1, -1}, asked{-1, -1};
    int windowSize = 0;  // for which they were asked
};
using ImageRef = std::shared_ptr<Image>;

class Images {
  public:
    explicit Images(std::string folder);
    ~Images();

    // The picture of that name, whatever its file's ending ("scenes/scene6_ice"). A missing picture is logged
    // once and null. Decoding begins when the picture is first drawn.
    ImageRef get(const std::string& name);
    std::filesystem::path file(const std::string& name) const;  // empty when there is none
    bool exists(const std::string& name) const { return !file(name).empty(); }
    void refit() { ++windowSize; }  // the window has another size, so all places have
    void finish();                  // waits until everything that was asked for is decoded

  private:
    friend class Image;
    int windowSize = 0;
    struct Loader;
    std::unique_ptr<Loader> loader;
};

}  // namespace stage
