/*
 * Holds the saved game as one json table and keeps it in several places. load brings the places
 * together into contents, get and number read from there, and set marks it dirty if autosave is
 * on. endTurn then writes in the background, save and finish at once. All of them take their text
 * from nextText, which raises the count of saves by which load and write tell old from new. The
 * background write gets a finished text and does not touch contents.
 */
#include "memory/data.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <iostream>

#include "memory/catalogue.h"
#include "memory/save_text.h"

namespace pendrel {

using nlohmann::json;

// Counts the saves, so that the newer of two copies is known.
constexpr auto saveCount = "pendrel-saves";

// Gives the shortest text that reads back as the same number: 3.0 becomes "3".
std::string toText(double number) {
    char text[32];
    return {text, std::to_chars(text, std::end(text), number).ptr};
}

// The whole text must be a number: "12a" and "" give nothing, and neither do "inf" and "nan",
// which from_chars would accept.
static std::optional<double> toNumber(std::string_view text) {
    double number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size() || !std::isfinite(number)) return {};
    return number;
}

// Gives 0 where the count is absent, not an unsigned whole number or too large; callers take 0 as
// not counted.
static std::uint64_t countOf(const json& table) {
    constexpr std::uint64_t most = 1ull << 53;  // more is damage
    const auto count = table.find(saveCount);
    return count != table.end() && count->is_number_unsigned() && count->get<std::uint64_t>() < most
               ? count->get<std::uint64_t>()
               : 0;
}

// An absent or damaged text counts as 0, so only a copy whose checksum fits can pass for a newer
// one.
static std::uint64_t savesIn(const std::optional<std::string>& text) {
    auto table = text ? fromSaveText(*text) : std::nullopt;
    return table && takeChecksum(*table) ? countOf(*table) : 0;
}

// Nothing but a new game, and no count of its saves: this copy was emptied, and not by the player.
static bool isEmptied(const json& table) {
    // A missing key counts as new, so a table without entries is emptied too.
    const auto isNew = [&table](const Entry& entry) {
        const auto found = table.find(entry.key);
        return found == table.end() || *found == entry.value;
    };
    return !countOf(table) && std::ranges::all_of(newGame, isNew);
}

Data::Data(std::vector<Copy> copies) : contents(std::make_unique<json>(json::object())) {
    for (Copy& copy : copies) places.push_back({std::move(copy)});
}

Data::~Data() {
    if (writing.valid()) writing.wait();
}

std::string Data::get(SaveKey key) const {
    const auto found = contents->find(key.name());
    if (found != contents->end()) {
        if (found->is_string()) return found->get<std::string>();
        if (found->is_number()) return toText(found->get<double>());
    }
    // Reached for a missing key, and also for a null or any other value that is neither text nor
    // number.
    return newGameValue(key);
}
std::string Data::newGameValue(SaveKey key) { return findEntry(key.name())->value; }

double Data::number(SaveKey key) const { return toNumber(get(key)).value_or(0); }
double Data::number(SaveKey key, double least, double most) const {
    const auto read = [least, most](const std::string& text) {
        const auto number = toNumber(text);
        return number && *number >= least && *number <= most ? number : std::nullopt;
    };
    return get(key, read).value_or(least);
}
bool Data::isSet(SaveKey key) const {
    const auto found = contents->find(key.name());
    return found != contents->end() && !found->is_null();
}
bool Data::isNumber(SaveKey key) const { return toNumber(get(key)).has_value(); }

void Data::set(SaveKey key, std::string_view value) {
    (*contents)[std::string(key.name())] = std::string(value);
    dirty |= autosave;
}

void Data::set(SaveKey key, double value) {
    if (!std::isfinite(value)) {
        std::cerr << "save store: refused a number that is not finite for " << key.name() << '\n';
        return;
    }
    (*contents)[std::string(key.name())] = value;
    dirty |= autosave;
}

void Data::remove(SaveKey key) { contents->erase(std::string(key.name())); }

bool Data::increment(SaveKey key, double step) {
    // An unset key starts from its new game value; a text such as "open" is refused and stays.
    if (isSet(key) && !isNumber(key)) return false;
    set(key, number(key) + step);
    return true;
}

void Data::reset(std::span<const Entry> entries) {
    for (const Entry& entry : entries) (*contents)[entry.key] = entry.value;
    dirty |= autosave;
}

void Data::wipe() {
    // The count survives: after 7 saves the wiped game is saved as the 8th, and so wins over older
    // copies in load.
    const auto count = countOf(*contents);
    *contents = {{saveCount, count}};
    dirty |= autosave;
}

json Data::record(const std::string& name) const { return contents->value(name, json()); }
void Data::setRecord(const std::string& name, const json& value) {
    (*contents)[name] = value;
    dirty |= autosave;
}

std::string Data::nextText() {
    // Cleared before the writing, so that a change made meanwhile marks the table again for a
    // later turn.
    dirty = false;
    (*contents)[saveCount] = countOf(*contents) + 1;
    return toSaveText(withChecksum(*contents));
}

std::string Data::writeAll(const std::string& text) {
    std::string problems;
    for (Place& place : places)
        if (const auto why = write(place, text)) problems += place.name + ": " + *why + "\n";
    return problems;
}

void Data::report(std::string problem) {
    failure = std::move(problem);
    if (!failure.empty()) std::cerr << "save store: not saved whole\n" << failure;
}

void Data::endTurn() {
    if (writing.valid()) {
        // One write at a time: dirty stays set, and a later turn tries again.
        if (writing.wait_for(std::chrono::seconds(0)) == std::future_status::timeout) return;
        report(writing.get());
    }
    // A machine that has no thread left for it writes when it is asked, at the end of the next turn.
    if (dirty) writing = std::async([this, text = nextText()] { return writeAll(text); });
}

void Data::finish() {
    if (writing.valid()) report(writing.get());
    if (dirty) save();
}

bool Data::save() {
    // A write under way must end first, since both work on places. Its result is dropped, because
    // this one writes to each place anew.
    if (writing.valid()) writing.wait();
    writing = {};
    report(writeAll(nextText()));
    return failure.empty();
}

// Puts a damaged or overtaken copy aside before writing. With a text of 8 saves, a copy with 7 is
// simply replaced, while one with 8 or 9 is kept under another name. If that fails, the place is
// left untouched and the reason given back.
Copy::Failure Data::write(Place& place, const std::string& text) {
    const auto saves = savesIn(text);
    const bool isOvertaken = saves && savesIn(place.read()) >= saves;  // by another computer
    if (place.damaged || isOvertaken) {
        if (auto why = place.putAside()) return why;
        place.damaged = false;
    }
    return place.write(text);
}

void Data::beforeFarewell(stage::Owner& owner, std::function<void()> step) {
    std::erase_if(farewells, [](const Step& old) { return !old.owner; });
    farewells.push_back({owner, std::move(step)});
}

void Data::farewell() {
    // The steps run before the save, so that what they set is still in it.
    for (const Step& step : farewells)
        if (step.owner) step.act();
    // Whoever left the game open here may have played on at another computer that shares the folder.
    const auto isNewer = [this](const Place& place) { return savesIn(place.read()) > countOf(*contents); };
    if (std::ranges::none_of(places, isNewer)) save();
}

// Of copies with 7 and 9 saves the 9 stands alone, in whichever order they come. With equal
// counts, or one missing, the later place wins for each key that both have.
void Data::load() {
    *contents = json::object();
    bool found = false, read = false, good = false;
    for (Place& place : places) {
        const auto text = place.read();
        if (!text) continue;
        found = true;
        auto table = fromSaveText(*text);
        const bool isWhole = table && takeChecksum(*table);
        place.damaged = !isWhole;
        if (!isWhole) std::cerr << "save store: damaged: " << place.name << '\n';
        // What can still be read of a damaged copy counts only where there is no good one.
        const bool isGood = isWhole && !isEmptied(*table);
        if (!table || (good && !isGood)) continue;
        // The first good copy throws out what damaged or emptied ones gave before it.
        if (isGood && !good) *contents = json::object();
        read = true;
        good = isGood;
        // Copies that both count their saves are whole states of the game: the newer one stands alone.
        // Otherwise they are laid over each other.
        const auto here = countOf(*table), before = countOf(*contents);
        if (here && before && here != before) {
            if (here > before) contents->swap(*table);
        } else {
            contents->update(*table);
        }
    }
    // Set only if copies exist and none gave a table; no copy at all is just a new game.
    unreadable = found && !read;
    repair();
}

// Screens are whole numbers from 1 to lastScreen. "12.5" fails, and so does a text that is no
// number, as it reads as 0.
void Data::repair() {
    const double scene = number("scene");
    if (scene >= 1 && scene <= lastScreen && scene == std::floor(scene)) return;
    std::cerr << "save store: there is no screen " << get("scene") << ", going back to the first\n";
    (*contents)["scene"] = "3";
}

}  // namespace pendrel
