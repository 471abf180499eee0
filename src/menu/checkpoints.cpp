// The testers' page, in English: jumps to a fixed point of the story.
#include "memory/checkpoints.h"

#include "menu/menu.h"
#include "menu/pages.h"
#include "stage/alert.h"

namespace menu {

using stage::Box;

namespace {
// The id is the beginning that the ids of all its points share; addAct picks them by it.
struct Act {
    std::string_view id, heading;
};
}  // namespace
// The order here is the order on the page, three to a row.
constexpr Act acts[] = {
    {"act1_1", "Act 1/1: Hangar"},       {"act1_2", "Act 1/2: Floor 1"},   {"act1_3", "Act 1/3: Floor 2"},
    {"act2_0", "Act 2/0: Caverns"},      {"act2_1", "Act 2/1: Labs"},      {"act2_2", "Act 2/2: Med bay"},
    {"act2_3", "Act 2/3: Dark section"}, {"act2_4", "Act 2/4: Ring labs"}, {"act2_5", "Act 2/5: Last scene"}};

// The text is shown as given, without a lookup in Texts.
static stage::Text& writeEnglish(Panel& p, const Box& place, std::string_view text, stage::Colour colour) {
    auto& words = p.add<stage::Text>(std::string(text), stage::TextStyle{.size = 15, .colour = colour});
    words.fitInto(place.width, place.height);
    words.x = place.middle().x, words.y = place.middle().y;
    return words;
}

// The answer comes later, so the closure keeps its own copy of the id. The core is held by
// reference and must still be there then.
static void ask(pendrel::Core& pendrel, const std::string& id) {
    pendrel.stage.alerts->ask("Load game module", "Are you sure you want load the module: " + id,
                              {"Yes", "No"}, [&pendrel, id](int answer) {
                                  // Any other answer leaves the save as it is.
                                  if (answer == 1) loadCheckpoint(pendrel.data, *pendrel.stage.device, id);
                              });
}

static void addButton(Panel& p, const Box& box, const std::string& name, std::string_view label,
                      std::function<void()> action) {
    // The plate is a little smaller than its box, which keeps neighbouring buttons apart.
    p.react(p.add<stage::Rectangle>(box.at({.02, .06, .96, .88}), stage::Colour{1, 1, 1, .12}), name,
            std::move(action));
    writeEnglish(p, box.at({.06, .1, .88, .8}), label, cream);
}

// A heading, and below it the points in two columns of five.
static void addAct(Panel& p, const Box& box, const Act& act) {
    // The box is cut into six rows: this one for the heading, five for buttons.
    writeEnglish(p, box.at({0, 0, 1, 1 / 6.}), act.heading, {.93, .8, .56});
    int i = 0;
    for (const auto& point : pendrel::checkpoints()) {
        if (!point.id.starts_with(act.id)) continue;
        const std::string id(point.id);
        // i / 5 is a whole number, the column. The eighth point, i = 7, gets column 1 and row 2
        // below the heading: x = .5, y = 3/6. An eleventh would fall outside the box.
        addButton(p, box.at({i / 5 * .5, (1 + i % 5) / 6., .5, 1 / 6.}), id, point.label,
                  [&pendrel = p.menu.pendrel, id] { ask(pendrel, id); });
        // Counts only the points of this act, so skipped ones leave no gaps.
        ++i;
    }
}

void checkpointsPage(Panel& p) {
    const Box& inner = p.menu.inner;
    // Covers the whole stage, not just the inner area, and keeps taps from what lies behind.
    p.add<stage::Rectangle>(Box{0, 0, p.stage.width(), p.stage.height()}, stage::Colour{0, 0, 0, .82})
        .blockInput();
    writeEnglish(
        p, inner.at({.02, .01, .96, .08}),
        "WARNING: If you haven't played the game yet, don't read this! This is for internal testing only\n"
        "and contains minor spoilers. Use this to load different parts of the game quickly.",
        cream);
    for (int i = 0; const auto& act : acts) {
        // The fifth act, i = 4, stands in column 1, row 1: x = .345, y = .375. The third row ends
        // at .91, just above the bottom line at .925.
        addAct(p, inner.at({.02 + i % 3 * .325, .1 + i / 3 * .275, .31, .26}), act);
        ++i;
    }
    writeEnglish(p, inner.at({.88, .925, .1, .065}), std::to_string(p.menu.reviewPromptFailures), dim);
    // Menu::stepBack finds the button by this name.
    addButton(p, inner.at({.4, .925, .2, .065}), "back_button", "Back",
              [&menu = p.menu] { menu.open(audioPage); });
}

}  // namespace menu
