/*
 * Puts a game at a chosen point of the story. makeCheckpoints lists the points, many of them on
 * shared sets of changes that grow from act to act; checkpoints keeps that list, and
 * loadCheckpoint lays one point over a game that was just reset. The order counts there: first
 * what the way has reached, then the point's own changes, then the items.
 */
#include "memory/checkpoints.h"

#include <algorithm>

#include "memory/new_game.h"

namespace pendrel {

using Changes = std::vector<Change>;

// Takes the left side by value, so the set it grows from stays as it was and can serve other
// points. The right side lands at the end, and as loadCheckpoint sets values in this order, a key
// in both ends with the right side's value.
static Changes operator+(Changes before, const Changes& more) {
    before.insert(before.end(), more.begin(), more.end());
    return before;
}

// The sets add up: lift has 4 changes, section 5, medBay 6 and dark 8. A change put into lift
// therefore reaches each point from act2_0 to act2_4, while one put into dark touches act2_3 and
// act2_4 alone.
static std::vector<Checkpoint> makeCheckpoints() {
    // Shared by the act1_3 points. The later sets do not build on it, so from act2_0 on the
    // padlock and the sliding door stay as resetGame leaves them.
    const Changes floor2{{"complete", {"stairwellpadlock"}}, {"yes", {"keycard"}}, {"open", {"slidingdoor"}}};
    const Changes lift{{"open", {"elevatordoor"}},
                       {"0", {"elevatorfloor"}},
                       {"5", {"keycardlevel"}},
                       {"placed_elevator", {"keycard"}}};
    const Changes section = lift + Changes{{"open", {"section1door"}}};
    const Changes medBay = section + Changes{{"open", {"medgate"}}};
    // The act2_2 points stay on medBay, because they differ in which of these two doors is open;
    // from act2_3 on both are.
    const Changes dark =
        medBay + Changes{{"combine", {"flashlight"}}, {"open", {"act2_2_basementdoor", "act2_2_obsdoor"}}};
    // Each row gives id, label, scene, reached, own and items. Labels and scenes repeat ("Main",
    // "104"), so only the id tells points apart. Where reached is {}, as in act1_1 and act1_2, own
    // must name all that differs from a new game. Items fill the bar and set no other state:
    // act2_0_broomaction needs both "yes" for broom and item_broom.
    return {
        // clang-format off
        {"act1_1_main", "Main", "4", {}, {{"placed", {"jumpercable"}}}, {}},
        {"act1_1_sidehallways", "Side hallways", "27", {},
         {{"placed", {"jumpercable"}}, {"open", {"act1_sidedoor"}}, {"yes", {"boots"}}},
         {"item_boots"}},
        {"act1_1_cabininside", "Cabin inside", "37", {},
         {{"placed", {"jumpercable"}}, {"unlocked", {"cabindoor"}}},
         {}},
        {"act1_1_scale", "Scale", "10", {},
         {{"placed", {"jumpercable"}}, {"yes", {"pipe1", "pipe2", "pipe3", "rim", "fan", "lugwrench",
          "gear"}}},
         {"item_pipe1", "item_pipe2", "item_pipe3", "item_rim", "item_lugwrench", "item_gear",
          "item_fan"}},
        {"act1_2_main", "Main", "48", {},
         {{"open", {"slidingdoor"}}, {"yes", {"pipewrench", "pipe1", "pipe2", "pipe3"}}},
         {"item_pipe6", "item_pipewrench"}},
        {"act1_2_securityroom", "Security room", "101", {},
         {{"open", {"slidingdoor"}}, {"yes", {"pipewrench", "pipe1", "pipe2", "pipe3", "bag1", "bag2",
          "bag3", "keycard", "extensioncord"}}},
         {"item_pipe6", "item_pipewrench", "item_keycard", "item_bag1", "item_bag2", "item_bag3",
          "item_extensioncable"}},
        {"act1_2_maintenanceroom", "Maintenance room", "79", {},
         {{"open", {"slidingdoor", "maintenancedoor"}}, {"yes", {"pipewrench", "pipe1", "pipe2", "pipe3",
          "keycard"}}},
         {"item_pipe6", "item_pipewrench", "item_keycard"}},
        {"act1_2_kitchenette", "Kitchenette", "73", {},
         {{"open", {"slidingdoor", "maintenancedoor"}}, {"yes", {"pipewrench", "faucethandle"}},
          {"placed_puzzle", {"pipe1", "pipe2", "pipe3"}}, {"solved", {"valvepuzzle", "pipepuzzle"}}},
         {"item_pipewrench", "item_keycard", "item_extensioncable", "item_faucethandle"}},
        {"act1_2_office", "Office", "62", {},
         {{"open", {"slidingdoor"}}, {"yes", {"pipewrench", "sledgehammer"}}},
         {"item_sledgehammer", "item_keycard", "item_pipewrench"}},
        {"act1_3_main", "Main", "104", floor2,
         {{"yes", {"sledgehammer"}}},
         {"item_keycard", "item_sledgehammer", "item_lockingpliers"}},
        {"act1_3_postabyss", "Post abyss", "104", floor2,
         {{"yes", {"sledgehammer", "woodenplank1", "woodenplank2"}}},
         {"item_keycard", "item_sledgehammer", "item_woodenplank1", "item_woodenplank2"}},
        {"act1_3_elevator", "Elevator", "133", floor2,
         {{"5", {"keycardlevel"}}, {"open", {"elevatordoor"}}, {"placed_1", {"woodenplank1"}},
          {"placed_2", {"woodenplank2"}}},
         {"item_keycard", "item_keyboard"}},
        {"act1_3_darkhallway", "Dark hallway", "126", floor2,
         {{"yes", {"glowstick"}}, {"open", {"elevatordoor"}}, {"placed_1", {"woodenplank1"}}, {"placed_2",
          {"woodenplank2"}}},
         {"item_keycard", "item_glowstick"}},
        {"act2_0_main", "Main", "135", lift, {}, {}},
        {"act2_0_broomaction", "Broom action", "153", lift, {{"yes", {"broom"}}}, {"item_broom"}},
        {"act2_1_main", "Main", "169", section, {}, {}},
        {"act2_1_serverroom", "Server room", "221", section,
         {{"open", {"serverdoor"}}},
         {"item_networkcard"}},
        {"act2_1_makeacid", "Make acid", "201", section,
         {{"yes", {"flask", "ethanol", "vanadium", "potassiumdichromate", "sugar", "lighter",
          "lighterfluid", "hose"}}},
         {"item_vanadium", "item_potassiumdichromate", "item_flask", "item_sugar", "item_ethanol",
          "item_hose", "item_lighterfluid", "item_lighterempty"}},
        {"act2_1_englab", "Engineering lab", "231", section,
         {{"open", {"lab2door"}}, {"yes", {"slide1", "slide2", "screwdriver"}}},
         {"item_slide1", "item_slide2", "item_screwdriver"}},
        {"act2_1_auditorium", "Auditorium", "186", section,
         {{"solved", {"projectorpuzzle"}}},
         {"item_crowbar", "item_projslide1", "item_projslide2", "item_projslide3"}},
        {"act2_1_chemstorage", "Chem storage", "214", section,
         {{"yes", {"act2_1_slideseen"}}},
         {"item_hexkey", "item_suctioncups"}},
        {"act2_1_testacid", "Use acid", "171", section, {}, {"item_acid"}},
        {"act2_1_projectorpuzzle", "Projector puzzle(wire)", "186", section,
         {},
         {"item_crowbar", "item_projslide1", "item_projslide2", "item_projslide3"}},
        {"act2_2_main", "Main", "171", medBay, {}, {}},
        {"act2_2_ventilation", "Ventillation", "261", medBay, {{"open", {"act2_2_basementdoor"}}}, {}},
        {"act2_2_observationroom", "Observation room", "256", medBay,
         {{"open", {"act2_2_basementdoor", "act2_2_obsdoor"}}},
         {}},
        {"act2_3_main", "Main", "166", dark,
         {{"yes", {"carbattery", "bulkheadkey1"}}},
         {"item_carbattery", "item_keybulkhead1"}},
        {"act2_3_geigercounter", "Geiger counter", "301", dark,
         {{"yes", {"carbattery", "bulkheadkey1", "geigercounter"}}},
         {"item_carbattery", "item_keybulkhead1", "item_geigercounter"}},
        {"act2_3_collapsedarea", "Collapsed area", "287", dark,
         {{"placed", {"jack"}}, {"yes", {"carbattery", "bulkheadkey1", "geigercounter"}}},
         {"item_carbattery", "item_keybulkhead1", "item_geigercounter"}},
        {"act2_3_circuitpuzzle", "Circuit puzzle/safe", "305", dark,
         {{"placed", {"jack"}}, {"yes", {"carbattery", "bulkheadkey1", "geigercounter", "circuitboard"}}},
         {"item_carbattery", "item_keybulkhead1", "item_geigercounter", "item_circuitboard"}},
        {"act2_3_raisingbulkhead", "Raising Bulkhead", "168", dark,
         {{"placed", {"jack"}}, {"yes", {"carbattery", "bulkheadkey1", "geigercounter", "circuitboard"}}},
         {"item_keybulkhead2", "item_keybulkhead1"}},
        {"act2_4_main", "Main", "331", dark, {{"open", {"bulkheaddoor"}}, {"placed", {"jack"}}}, {}},
        {"act2_4_pipingshutoff", "Piping shut off", "349", dark,
         {{"open", {"bulkheaddoor"}}, {"placed", {"jack"}}},
         {"item_thermosln", "item_hammer"}},
        {"act2_4_finalconsole", "Final console", "379", dark,
         {{"open", {"bulkheaddoor", "act2_4_lab1door", "act2_4_pipecontrolcabinet"}}, {"placed",
          {"jack"}}},
         {"item_remotecontrol"}},
        {"act2_4_postcalamity", "Post calamity", "386", dark,
         {{"open", {"bulkheaddoor"}}, {"placed", {"jack"}}, {"yes", {"act2_4_calamityhappened"}}},
         {}},
        {"act2_4_pickuphazmat", "Pick up hazmat", "368", dark,
         {{"open", {"bulkheaddoor", "act2_4_firebox"}}, {"placed", {"jack"}}, {"no", {"act2_4_isfireon"}},
          {"solved", {"act2_4_hazmatpuzzle"}}, {"yes", {"act2_4_calamityhappened"}}},
         {}},
        {"act2_5_finalpuzzle", "Final puzzle", "316", {},
         {{"yes", {"act2_4_calamityhappened", "act2_5_pastbridge"}}},
         {}},
        // clang-format on
    };
}

// The list lives until the program ends, so references and iterators into it stay good between
// calls.
const std::vector<Checkpoint>& checkpoints() {
    static const std::vector<Checkpoint> all = makeCheckpoints();
    return all;
}

// For act2_0_broomaction this gives scene "153", the four changes of lift, broom "yes", item_broom
// as item 1 and numberOfItems "1".
void loadCheckpoint(Data& data, const stage::Device& device, std::string_view id) {
    // Must come first: a later reset would undo the point, and without one the last game would
    // show through wherever the point says nothing.
    resetGame(data, device);
    data.set("starting", "no");
    const auto point = std::ranges::find(checkpoints(), id, &Checkpoint::id);
    // By now the game is reset and "starting" is "no", so an unknown id still leaves a game that
    // can be played from its beginning.
    if (point == checkpoints().end()) return;
    data.set("scene", point->scene);
    // own comes after reached, so that a point can override its shared set. A change gives its one
    // value to each of its keys: dark's "open" with two doors makes two calls of set.
    for (const auto& changes : {point->reached, point->own})
        for (const auto& [value, keys] : changes)
            for (const SaveKey key : keys) data.set(key, value);
    constexpr SaveKeys item = "item";
    int count = 0;
    // Counts up before use, so the bar begins at item 1, not 0, and count ends as the number of
    // items: act1_3_elevator fills 1 and 2.
    for (const auto name : point->items) data.set(item[++count], name);
    // Written even when it is 0, so that the count fits a point without items too.
    data.set("numberOfItems", std::to_string(count));
}

}  // namespace pendrel
