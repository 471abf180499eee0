/*
 * Decides what joined items become, and what the player says against joining some of them.
 * findRecipe compares the whole set with each row of the table, so every partial mixture needs
 * rows of its own: pipe 1 with pipe 2 gives pipe 4, which gives pipe 6 together with pipe 3, and
 * so do the three pipes at once. The flask turns to item_flaskredliquid as soon as both ethanol
 * and dichromate are in it, with or without sugar. That item looks the same either way, so it is
 * the word under the key "sugar" that remembers the sugar.
 */
#include "game_screen/recipes.h"

#include "memory/texts.h"

namespace game {

// clang-format off
const std::vector<Recipe> recipes = {
    // What is joined                                                 What it gives               What is remembered
    {{"item_nozzle", "item_propanetank"},                             "item_propanetanknozzle",   "combine", {"propanetank"}, "PlaceWood"},

    {{"item_pipe1", "item_pipe2"},                                    "item_pipe4",               "combine", {"pipe1"}, "PlaceWood"},
    {{"item_pipe2", "item_pipe3"},                                    "item_pipe5",               "combine", {"pipe2"}, "PlaceWood"},
    {{"item_pipe1", "item_pipe2", "item_pipe3"},                      "item_pipe6",               "combine", {"pipe1"}, "PlaceWood"},
    {{"item_pipe4", "item_pipe3"},                                    "item_pipe6",               "combine", {"pipe1"}, "PlaceWood"},
    {{"item_pipe5", "item_pipe1"},                                    "item_pipe6",               "combine", {"pipe1"}, "PlaceWood"},

    {{"item_scissors1", "item_scissors2"},                            "item_scissors",            "combine", {"scissors1"}, "PlaceWood"},

    // Ethanol, sugar and the weighed dichromate go into the flask in any order.
    {{"item_flask", "item_ethanol"},                                  "item_flaskliquid",         "mixed", {"flask", "ethanol"}, "LongLiquidPour"},
    {{"item_flask", "item_ethanol", "item_sugar"},                    "item_flaskliquid",         "mixed", {"flask", "ethanol", "sugar"}, "mixing_chemicals_01"},
    {{"item_flask", "item_ethanol", "item_sugar", "item_potassiumdichromate_2"},
                                                                      "item_flaskredliquid",      "mixed", {"flask", "ethanol", "sugar", "potassiumdichromate"}, "mixing_chemicals_01"},
    {{"item_flask", "item_potassiumdichromate_2"},                    "item_flaskpotassium",      "mixed", {"flask", "potassiumdichromate"}, "mixing_chemicals_01"},
    {{"item_flask", "item_ethanol", "item_potassiumdichromate_2"},    "item_flaskredliquid",      "mixed", {"flask", "ethanol", "potassiumdichromate"}, "mixing_chemicals_01"},
    {{"item_flask", "item_sugar", "item_potassiumdichromate_2"},      "item_flasksugarpotassium", "mixed", {"flask", "sugar", "potassiumdichromate"}, "mixing_chemicals_01"},
    {{"item_flask", "item_sugar"},                                    "item_flasksugar",          "mixed", {"flask", "sugar"}, "mixing_chemicals_01"},
    {{"item_flaskliquid", "item_sugar"},                              "item_flaskliquid",         "mixed", {"flask", "sugar"}, "mixing_chemicals_01"},
    {{"item_flaskliquid", "item_potassiumdichromate_2"},              "item_flaskredliquid",      "mixed", {"flask", "potassiumdichromate"}, "drop_in_water_01"},
    {{"item_flaskliquid", "item_potassiumdichromate_2", "item_sugar"}, "item_flaskredliquid",     "mixed", {"flask", "sugar", "potassiumdichromate"}, "mixing_chemicals_01"},
    {{"item_flaskpotassium", "item_sugar"},                           "item_flasksugarpotassium", "mixed", {"flask", "sugar"}, "mixing_chemicals_01"},
    {{"item_flaskpotassium", "item_ethanol"},                         "item_flaskredliquid",      "mixed", {"flask", "ethanol"}, "LongLiquidPour"},
    {{"item_flaskpotassium", "item_ethanol", "item_sugar"},           "item_flaskredliquid",      "mixed", {"flask", "ethanol", "sugar"}, "mixing_chemicals_01"},
    {{"item_flasksugar", "item_potassiumdichromate_2"},               "item_flasksugarpotassium", "mixed", {"flask", "potassiumdichromate"}, "mixing_chemicals_01"},
    {{"item_flasksugar", "item_ethanol"},                             "item_flaskliquid",         "mixed", {"flask", "ethanol"}, "LongLiquidPour"},
    {{"item_flasksugar", "item_potassiumdichromate_2", "item_ethanol"}, "item_flaskredliquid",    "mixed", {"flask", "ethanol", "potassiumdichromate"}, "mixing_chemicals_01"},
    {{"item_flasksugarpotassium", "item_ethanol"},                    "item_flaskredliquid",      "mixed", {"flask", "ethanol"}, "LongLiquidPour"},
    {{"item_flaskredliquid", "item_sugar"},                           "item_flaskredliquid",      "mixed", {"flask", "sugar"}, "mixing_chemicals_01"},

    {{"item_lighterempty", "item_lighterfluid"},                      "item_lighter",             "combine", {"lighter", "lighterfluid"}, "PlaceWood"},
    {{"item_flashlightoff", "item_batteries"},                        "item_flashlighton",        "combine", {"flashlight", "batteries"}, "PickUpSmall_disk"},
    {{"item_ladleln", "item_thermos"},                                "item_thermosln",           "combine", {"act2_4_thermos", "act2_4_ladle"}, "LongLiquidPour"},
};
// clang-format on

const Recipe* findRecipe(const std::vector<Item>& items) {
    // The items must be the same ones in the same numbers, in any order. A set with one item too
    // many fits nothing, and neither does pipe 1 with pipe 3, which has no row.
    const auto fits = [&](const Recipe& r) {
        return r.items.size() == items.size() && std::ranges::is_permutation(r.items, items);
    };
    // No two rows hold the same set, so the order of the table doesn't matter now. If a set were
    // entered twice, the upper row would win.
    const auto found = std::ranges::find_if(recipes, fits);
    // The pointer leads into the constant table, so the caller doesn't own it and may keep it
    // while the game runs.
    return found == recipes.end() ? nullptr : &*found;
}

// The rules are asked from the top and the first that fits answers, so a flask with both vanadium
// and unmeasured dichromate gets the remark about air. Other items among them change nothing. Each
// rule needs an item that stands in no recipe, so a set with an objection has no recipe either. A
// new recipe with one of these items would end that.
std::string_view objection(const std::vector<Item>& items) {
    const auto lies = [&](Item item) { return std::ranges::count(items, item) > 0; };
    // The prefix takes in the empty flask and all its mixtures, such as item_flasksugar.
    const bool flask = std::ranges::any_of(items, [](Item i) { return i.name().starts_with("item_flask"); });
    if (flask && lies("item_vanadium"))
        return N_("I can't mix these here, I'll need to mix them in a well ventilated area");
    // Whole items are compared here, so the weighed item_potassiumdichromate_2 doesn't count and
    // can go into the flask.
    if (flask && lies("item_potassiumdichromate"))
        return N_("I'll need to carefully measure out the potassium dichromate");
    // The wrench's name begins like a pipe's. Without the exception the wrench would count as its
    // own pipe, and the remark would come for the wrench with anything.
    const auto isPipe = [](Item i) {
        return i.name().starts_with("item_pipe") && i != Item("item_pipewrench");
    };
    if (lies("item_pipewrench") && std::ranges::any_of(items, isPipe))
        return N_("The pipes fit together by hand. I don't need the wrench for that");
    if (lies("item_sponge") && lies("item_spraybottle"))
        return N_("Better to spray the glass first, and wipe it then");
    return {};
}

}  // namespace game
