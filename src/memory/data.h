// The save store: one flat table of texts that holds all progress and all settings.
#pragma once

#include <functional>
#include <future>
#include <memory>
#include <nlohmann/json_fwd.hpp>
#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "memory/save_key.h"
#include "stage/time.h"

namespace pendrel {

struct Entry;

inline constexpr int lastScreen = 393;  // they are numbered from 1

std::string toText(double number);  // with a point, whatever the machine's language

// A place that keeps the whole table as one text. The functions that may fail give back why, or nothing.
struct Copy {
    using Failure = std::optional<std::string>;
    std::string name;
    std::function<std::optional<std::string>()> read;  // nothing: there is no copy yet
    std::function<Failure(const std::string&)> write;  // whole or not at all
    std::function<Failure()> putAside;                 // keeps what is there under another name
};

class Data {
  public:
    // Remembers nothing beyond its own end, unless it is given places for its copies. They are written in
    // this order; where two copies cannot tell which is newer, the last one wins.
    explicit Data(std::vector<Copy> copies = {});
    ~Data();

    // The value of a key; one that was never written reads as its new-game value.
    std::string get(SaveKey key) const;
    bool is(SaveKey key, std::string_view value) const { return get(key) == value; }
    nlohmann::json& get() { return *contents; }  // the table itself; what is changed there is saved next time
    double number(SaveKey key) const;            // 0 when it holds no number
    // A number between these two. When the key holds another, or none, it reads as its new-game value; and
    // where that is none either, as `least`. Saves can be damaged and still be readable.
    double number(SaveKey key, double least, double most) const;
    // Any other kind of value, by the same rule: `read` takes a text and gives back an optional, which is
    // empty when the text can't be right.
    auto get(SaveKey key, auto read) const {
        const auto saved = read(get(key));
        return saved ? saved : read(newGameValue(key));
    }
    bool isSet(SaveKey key) const;  // whether it was ever written

    // Marks the store dirty. It is written whole at the end of the turn, so that keys which change
    // together are saved together.
    void set(SaveKey key, std::string_view value);
    void set(SaveKey key, double value);         // a number that is not finite is refused
    void remove(SaveKey key);                    // alone, this is no reason to save
    void reset(std::span<const Entry> entries);  // each of them to the value given there

    // What a service remembers, under a name that is no key of the game; null when there is none.
    nlohmann::json record(const std::string& name) const;
    void setRecord(const std::string& name, const nlohmann::json& value);

    // While autosave is off, changes wait for the next reason to save. Turning it on is none.
    void disableAutosave() { autosave = false; }
    void enableAutosave() { autosave = true; }
    bool isAutosaveEnabled() const { return autosave; }

    bool save();                                            // at once; false when a copy could not be written
    const std::string& problem() const { return failure; }  // why the last save was not complete
    // Writes what has changed in the background, so that no frame waits for the disk. What changes meanwhile
    // goes with the next turn's save.
    void endTurn();
    void saveSoon() { dirty = true; }  // at the end of this turn, autosave or not
    void finish();                     // waits until all of it is written

    // The application goes to sleep or ends: saves whatever there is, autosave or not. The steps before it,
    // each as long as its owner lives, write what has only been kept on the screen.
    void farewell();
    void beforeFarewell(stage::Owner& owner, std::function<void()> step);

    void load();
    bool wasUnreadable() const { return unreadable; }  // there were copies, and none could be read

    // --- What the game itself never calls; src/README.md says why it is here.
    void wipe();
    bool isNumber(SaveKey key) const;
    bool increment(SaveKey key, double step = 1);  // false when it holds something else than a number
    bool decrement(SaveKey key, double step = 1) { return increment(key, -step); }
    // Whether a number is higher or lower than the one that is kept; for records, which are set when they are
    // beaten, or when there was none.
    bool isHigher(SaveKey key, double than) const { return isNumber(key) && than > number(key); }
    bool isLower(SaveKey key, double than) const { return isNumber(key) && than < number(key); }
    bool setIfHigher(SaveKey key, double value) {
        return (!isSet(key) || isHigher(key, value)) && (set(key, value), true);
    }
    bool setIfLower(SaveKey key, double value) {
        return (!isSet(key) || isLower(key, value)) && (set(key, value), true);
    }
    bool setIfNew(SaveKey key, const auto& value) { return !isSet(key) && (set(key, value), true); }

  private:
    static std::string newGameValue(SaveKey key);
    struct Place : Copy {
        bool damaged = false;  // what lies there could not be read and must not be written over
    };
    static Copy::Failure write(Place& place, const std::string& text);
    std::string nextText();
    std::string writeAll(const std::string& text);  // gives back what went wrong
    void report(std::string problem);
    void repair();

    struct Step {
        stage::Ref<stage::Owner> owner;
        std::function<void()> act;
    };
    std::unique_ptr<nlohmann::json> contents;
    std::vector<Place> places;
    std::vector<Step> farewells;
    bool autosave = true, dirty = false, unreadable = false;
    std::string failure;
    std::future<std::string> writing;  // uses the places until it is done
};

}  // namespace pendrel
