// The photos that the player took: up to 20 files, screenshot1.jpg and on, and how he last looked at each.
#pragma once

#include <filesystem>
#include <string>
#include <string_view>

#include "memory/data.h"

namespace game {

// The picture's middle from the middle of the photo area, its size (1 fills the area) and its turn in
// degrees.
struct PhotoView {
    double x = 0, y = 0, scale = 1, rotation = 0;
    friend bool operator==(const PhotoView&, const PhotoView&) = default;
};
constexpr double largestScale = 4;
std::string toText(const PhotoView& view);
PhotoView readPhotoView(std::string_view text);  // the whole picture for anything that is no view

class PhotoAlbum {
  public:
    PhotoAlbum(pendrel::Data& save, std::filesystem::path folder);

    static constexpr int most = 20;
    int count() const;
    int shown() const;  // from 1; 0 without photos
    std::filesystem::path file(int number) const;
    PhotoView view() const;  // of the photo shown
    void keepView(const PhotoView& view);

    std::filesystem::path next() const { return file(count() + 1); }
    void add();  // the next photo, once its file was written; it is then the one shown
    void turn(int direction);
    bool removeShown();  // false when its file would not go

  private:
    // Moves photos down to where others are missing, after one was removed or when the game ended during
    // that.
    void closeGaps();
    void show(int number);
    pendrel::Data& save;
    const std::filesystem::path folder;
};

}  // namespace game
