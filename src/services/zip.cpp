#include "services/zip.h"

#include <zip.h>

#include <array>
#include <fstream>

namespace services {

using Path = Zip::Path;
using Files = Zip::Files;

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
        if (zip_file_add(archive.get(), name.c_str(), source, ZIP_FL_ENC_UTF_8) < 0) {
            zip_source_free(source);
            return {};
        }
    }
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

static bool leadsOutside(const Path& name) {
    return name.is_absolute() || std::ranges::find(name, "..") != name.end();
}

static bool unpack(zip_t* archive, const std::string& name, const Path& to) {
    std::error_code error;
    if (name.ends_with('/')) return create_directories(to, error), !error;
    create_directories(to.parent_path(), error);
    const std::unique_ptr<zip_file_t, decltype(&zip_fclose)> from(zip_fopen(archive, name.c_str(), 0),
                                                                  zip_fclose);
    if (!from) return false;
    std::ofstream out(to, std::ios::binary);
    std::array<char, 1 << 16> bytes;
    zip_int64_t count;
    while ((count = zip_fread(from.get(), bytes.data(), bytes.size())) > 0) out.write(bytes.data(), count);
    out.close();
    return count == 0 && out;
}

static std::optional<Files> unpackAll(const Path& file, const Path& folder) {
    const auto archive = open(file, ZIP_RDONLY);
    if (!archive) return {};
    const Files files = filesOf(archive.get());
    if (std::ranges::any_of(files, leadsOutside)) return {};
    for (const auto& name : files)
        if (!unpack(archive.get(), name, folder / name)) return {};
    return files;
}

// --- In the game

void Zip::begin(Owner& owner, Done done, std::function<std::optional<Files>()> work) {
    jobs.push_back({owner, std::move(done), std::async(std::launch::async, std::move(work))});
}

void Zip::compress(Owner& owner, const Path& archive, const Path& folder, const Files& files, Done done) {
    begin(owner, std::move(done), [=] { return write(archive, folder, files); });
}
void Zip::decompress(Owner& owner, const Path& archive, const Path& folder, Done done) {
    begin(owner, std::move(done), [=] { return unpackAll(archive, folder); });
}
void Zip::list(Owner& owner, const Path& archive, Done done) {
    begin(owner, std::move(done), [=] { return read(archive); });
}

void Zip::update(double) {
    std::list<Job> finished;
    for (auto job = jobs.begin(); job != jobs.end();) {
        const auto next = std::next(job);
        if (job->result.wait_for(std::chrono::seconds(0)) == std::future_status::ready)
            finished.splice(finished.end(), jobs, job);
        job = next;
    }
    for (Job& job : finished)
        if (const auto files = job.result.get(); job.owner && job.done) job.done(files);
}

}  // namespace services
