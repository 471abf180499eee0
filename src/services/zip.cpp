/*
 * Packs, unpacks and lists archives on threads of their own. The public methods hand their work to
 * begin, which starts it and keeps its future as a job; update polls the jobs and calls back from
 * the thread that runs it. The background functions work on copied arguments, so they share no
 * state with the service, and they report a failed step as an empty optional.
 */
#include "services/zip.h"

#include <zip.h>

#include <array>
#include <fstream>
#include <set>

namespace services {

namespace fs = std::filesystem;
using Path = Zip::Path;
using Files = Zip::Files;

// The deleter throws pending changes away, so each early return leaves the archive unwritten. Only
// write goes on to zip_close.
static auto open(const Path& file, int flags) {
    return std::unique_ptr<zip_t, decltype(&zip_discard)>(zip_open(file.c_str(), flags, nullptr),
                                                          zip_discard);
}

// --- In the background

static std::optional<Files> write(const Path& file, const Path& folder, const Files& files) {
    auto archive = open(file, ZIP_CREATE | ZIP_TRUNCATE);
    if (!archive) return {};
    for (const auto& name : files) {
        zip_source_t* source = zip_source_file(archive.get(), (folder / name).c_str(), 0, -1);
        // Once added, the source belongs to the archive; when adding fails it is still ours to
        // free.
        if (zip_file_add(archive.get(), name.c_str(), source, ZIP_FL_ENC_UTF_8) < 0) {
            zip_source_free(source);
            return {};
        }
    }
    // A successful zip_close frees the handle, so it is released from the pointer, or it would be
    // freed twice. After a failed one the handle still lives, and the deleter discards it.
    if (zip_close(archive.get())) return {};  // only now it is written
    archive.release();
    return files;
}

static Files filesOf(zip_t* archive) {
    Files files;
    for (zip_int64_t i = 0; i < zip_get_num_entries(archive, 0); ++i)
        if (const char* name = zip_get_name(archive, i, 0)) files.emplace_back(name);
    return files;
}

static std::optional<Files> read(const Path& file) {
    const auto archive = open(file, ZIP_RDONLY);
    if (!archive) return {};
    return filesOf(archive.get());
}

// Whether it stays in the folder, and goes through no link there and over nothing of another kind.
static bool fits(const Path& folder, const Path& name) {
    // A ".." is refused wherever it stands, even in "a/../b", which would stay inside.
    if (name.is_absolute() || std::ranges::find(name, "..") != name.end()) return false;
    Path way = folder;
    for (auto part = name.begin(); part != name.end(); ++part) {
        std::error_code none;
        // The path "music/" ends with an empty part, so it counts as a folder. In "music/song.ogg"
        // only the last part has to be a regular file.
        const bool isFile = std::next(part) == name.end() && !part->empty();
        const auto there = fs::symlink_status(way /= *part, none).type();
        const auto wanted = isFile ? fs::file_type::regular : fs::file_type::directory;
        // What doesn't exist yet is fine. symlink_status doesn't follow links, so a link has a
        // type of its own and fails here.
        if (there != fs::file_type::not_found && there != wanted) return false;
    }
    return true;
}

// Takes what it writes from the room that is left.
static bool unpack(zip_t* archive, const std::string& name, const Path& to, std::uint64_t& room) {
    std::error_code error;
    // create_directories returns false for a folder that already exists, so the error decides and
    // not the result.
    if (name.ends_with('/')) return create_directories(to, error), !error;
    create_directories(to.parent_path(), error);
    const std::unique_ptr<zip_file_t, decltype(&zip_fclose)> from(zip_fopen(archive, name.c_str(), 0),
                                                                  zip_fclose);
    if (!from) return false;
    std::ofstream out(to, std::ios::binary);
    std::array<char, 1 << 16> bytes;
    zip_int64_t count;
    while ((count = zip_fread(from.get(), bytes.data(), bytes.size())) > 0) {
        // Checked before writing, by the bytes that really come out and not by a size that the
        // archive tells.
        if (std::uint64_t(count) > room) return false;
        room -= count;
        out.write(bytes.data(), count);
    }
    out.close();
    // A count of 0 is the end of the entry, a negative one a read error. Closing first makes a
    // failed last flush show in the stream.
    return count == 0 && out;
}

static bool move(const std::string& name, const Path& from, const Path& to) {
    std::error_code error;
    // For "music/" the parent path is the folder "music" itself, so entries of folders are done
    // after this line.
    create_directories((to / name).parent_path(), error);
    if (!error && !name.ends_with('/')) rename(from / name, to / name, error);
    return !error;
}

static std::optional<Files> unpackAll(const Path& file, const Path& folder, std::uint64_t room) {
    const auto archive = open(file, ZIP_RDONLY);
    if (!archive) return {};
    const Files files = filesOf(archive.get());
    if (!std::ranges::all_of(files, [&](const Path& name) { return fits(folder, name); })) return {};
    // They go to their places only when all of them are there.
    const Path fresh = folder / ("." + file.filename().string() + ".new");
    // The fresh folder lies within the target, so the renames normally stay on one file system, as
    // rename needs.
    std::error_code none;
    fs::remove_all(fresh, none);  // of a game that was killed
    // The room is captured by reference: all entries together draw on one allowance.
    const auto isUnpacked = [&](const auto& name) { return unpack(archive.get(), name, fresh / name, room); };
    const auto isMoved = [&](const auto& name) { return move(name, fresh, folder); };
    // The set drops names that occur twice, since a second rename would no longer find its file.
    const bool isWhole = std::ranges::all_of(files, isUnpacked) &&
                         std::ranges::all_of(std::set(files.begin(), files.end()), isMoved);
    fs::remove_all(fresh, none);
    return isWhole ? std::optional(files) : std::nullopt;
}

// --- In the game

void Zip::begin(Owner& owner, Done done, std::function<std::optional<Files>()> work) {
    jobs.push_back({owner, std::move(done), std::async(std::launch::async, std::move(work))});
}

void Zip::compress(Owner& owner, const Path& archive, const Path& folder, const Files& files, Done done) {
    // Captured by value, because the caller's references may be gone while the thread still runs.
    begin(owner, std::move(done), [=] { return write(archive, folder, files); });
}
void Zip::decompress(Owner& owner, const Path& archive, const Path& folder, Done done) {
    begin(owner, std::move(done), [=, room = mostUnpacked] { return unpackAll(archive, folder, room); });
}
void Zip::list(Owner& owner, const Path& archive, Done done) {
    begin(owner, std::move(done), [=] { return read(archive); });
}

void Zip::update(double) {
    // Finished jobs leave the list before any callback runs, so a callback can begin new jobs
    // without disturbing the loop.
    std::list<Job> finished;
    for (auto job = jobs.begin(); job != jobs.end();) {
        // Taken before the splice, after which the iterator belongs to the other list.
        const auto next = std::next(job);
        if (job->result.wait_for(std::chrono::seconds(0)) == std::future_status::ready)
            finished.splice(finished.end(), jobs, job);
        job = next;
    }
    for (Job& job : finished)
        if (const auto files = job.result.get(); job.owner && job.done) job.done(files);
}

}  // namespace services
