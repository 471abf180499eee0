/*
 * Keeps the count, the number shown and one view per photo in the save, while the pictures are
 * numbered files. The numbers run from 1 without gaps, which closeGaps restores on construction
 * and after a removal. A new photo is first written to next() and then counted by add().
 */
#include "game_screen/photo_album.h"

#include <algorithm>
#include <iomanip>
#include <sstream>

namespace game {

namespace fs = std::filesystem;

static constexpr pendrel::SaveKeys views{"img", "Data"};

std::string toText(const PhotoView& view) {
    std::ostringstream text;
    text << std::fixed << std::setprecision(2) << view.x << '_' << view.y << '_' << view.scale << '_'
         << view.rotation;
    return text.str();
}

PhotoView readPhotoView(std::string_view text) {
    std::string fields(text);
    std::ranges::replace(fields, '_', ' ');
    std::istringstream numbers(fields);
    PhotoView view;
    numbers >> view.x >> view.y >> view.scale >> view.rotation;
    // fail() is asked first, as std::ws at the end of the text can set the fail bit itself.
    // "0.00_0.00_1.50_180.00" is good; a fifth field or a scale of 0.50 gives the default view.
    const bool good =
        !numbers.fail() && (numbers >> std::ws).eof() && view.scale >= 1 && view.scale <= largestScale;
    return good ? view : PhotoView{};
}

PhotoAlbum::PhotoAlbum(pendrel::Data& save, fs::path folder) : save(save), folder(std::move(folder)) {
    closeGaps();
}

int PhotoAlbum::count() const {
    return static_cast<int>(std::clamp(save.number("numberOfImages"), 0., double(most)));
}

int PhotoAlbum::shown() const {
    const int last = count();
    return static_cast<int>(
        std::clamp(save.number("imagePosition"), double(std::min(1, last)), double(last)));
}

void PhotoAlbum::show(int number) { save.set("imagePosition", std::to_string(number)); }

fs::path PhotoAlbum::file(int number) const {
    return folder / ("screenshot" + std::to_string(number) + ".jpg");
}

PhotoView PhotoAlbum::view() const { return shown() ? readPhotoView(save.get(views[shown()])) : PhotoView{}; }

void PhotoAlbum::keepView(const PhotoView& view) {
    if (shown() && view != this->view()) save.set(views[shown()], toText(view));
}

void PhotoAlbum::add() {
    const int number = count() + 1;
    save.set("numberOfImages", std::to_string(number));
    save.set(views[number], "nil");
    show(number);
}

void PhotoAlbum::turn(int direction) { show(std::clamp(shown() + direction, std::min(1, count()), count())); }

bool PhotoAlbum::removeShown() {
    std::error_code why;
    fs::remove(file(shown()), why);
    // A file that was already gone is no error for fs::remove, so its entry is cleared as well.
    if (why) return false;
    closeGaps();
    return true;
}

void PhotoAlbum::closeGaps() {
    const int before = count();
    int kept = 0;
    std::error_code why;
    for (int i = 1; i <= before; ++i) {
        if (fs::status(file(i), why).type() == fs::file_type::not_found) continue;
        // With 2 missing out of 4, photo 3 becomes 2 and 4 becomes 3, each with its view.
        if (++kept == i) continue;
        fs::rename(file(i), file(kept), why);
        if (why) return;  // the next one would take its place
        save.set(views[kept], save.get(views[i]));
    }
    if (kept == before) return;
    for (int i = kept + 1; i <= before; ++i) save.set(views[i], "nil");
    save.set("numberOfImages", std::to_string(kept));
    // shown() clamps to the new count, and the result is written back.
    show(shown());
}

}  // namespace game
