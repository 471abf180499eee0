// Archives. They are read and written in the background; the owner hears of the end, unless its own comes
// before.
#pragma once

#include <filesystem>
#include <future>
#include <list>
#include <optional>

#include "services/service.h"

namespace services {

class Zip : public Service {
  public:
    using Service::Service;
    using Path = std::filesystem::path;
    using Files = std::vector<std::string>;  // as the archive calls them: "music/song.ogg"
    using Done = std::function<void(const std::optional<Files>&)>;  // nothing: it went wrong

    // Makes the archive anew, from these files of the folder.
    void compress(Owner& owner, const Path& archive, const Path& folder, const Files& files, Done done = {});
    // All of it or nothing; never outside of the folder, nor through a link that lies there.
    void decompress(Owner& owner, const Path& archive, const Path& folder, Done done = {});
    std::uint64_t mostUnpacked = 500'000'000;  // bytes of one archive
    void list(Owner& owner, const Path& archive, Done done);
    void update(double frames) override;

  private:
    struct Job {
        stage::Ref<Owner> owner;
        Done done;
        std::future<std::optional<Files>> result;
    };
    void begin(Owner& owner, Done done, std::function<std::optional<Files>()> work);
    std::list<Job> jobs;
};

}  // namespace services
