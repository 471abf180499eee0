// Pictures from files, decoded in the background and kept while somebody uses them.
#pragma once

#include <memory>
#include <string>

namespace stage {

class Image;  // decoded pixels, and what the painter made of them
using ImageRef = std::shared_ptr<Image>;

class Images {
  public:
    explicit Images(std::string folder);
    ~Images();

    // The picture of that name, whatever its file's ending ("scenes/scene6_ice"). Decoding starts at once in
    // the background. A missing picture is logged once; its image stays empty.
    ImageRef get(const std::string& name);
    // Starts decoding what will soon be shown, and keeps it for a while.
    void prepare(const std::string& name);
    bool exists(const std::string& name) const;

  private:
    struct Loader;
    std::unique_ptr<Loader> loader;
};

}  // namespace stage
