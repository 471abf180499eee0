// Every thing that can be carried, with the name that the player reads.
#pragma once

#include <algorithm>
#include <string>
#include <string_view>

#include "memory/texts.h"

namespace game {

// Holds the table of items and a small handle, Item, that points at one row of it. Names written
// in the source are looked up while compiling, and a name that comes up at run time goes through
// findItem() and then the explicit constructor. Both ways end at the same row, so comparing two
// handles is comparing two addresses. The lookup is a binary search, so a new row has to go in at
// its place in byte order: digits before the underscore, the underscore before small letters, and
// a name before any longer one that starts with it.
struct ItemName {
    std::string_view item, label;
};

// Sorted by item.
inline constexpr ItemName itemNames[] = {
    {"item_acid", N_("Flask of acid")},
    {"item_bag1", N_("Bag")},
    {"item_bag2", N_("Bag")},
    {"item_bag3", N_("Bag")},
    {"item_batteries", N_("Batteries")},
    {"item_boots", N_("Rubber boots")},
    {"item_broom", N_("Broom")},
    {"item_cabinkey", N_("Key")},
    {"item_carbattery", N_("Car battery")},
    {"item_cellophane", N_("Cellophane paper")},
    {"item_circuitboard", N_("Circuit board")},
    {"item_crowbar", N_("Crowbar")},
    {"item_dollarcoin1", N_("1$ coin")},
    {"item_dollarcoin2", N_("1$ coin")},
    {"item_dollarcoin3", N_("1$ coin")},
    {"item_ethanol", N_("Ethanol")},
    {"item_extensioncable", N_("Extension cable")},
    {"item_fan", N_("Fan blade")},
    {"item_faucethandle", N_("Faucet handle")},
    {"item_fireextinguisher", N_("Fire extinguisher")},
    {"item_flashlightoff", N_("Flashlight")},
    {"item_flashlighton", N_("Flashlight")},
    {"item_flask", N_("Flask")},
    {"item_flaskliquid", N_("Chemical mixture")},
    {"item_flaskpotassium", N_("Flask")},
    {"item_flaskredliquid", N_("Chemical mixture")},
    {"item_flasksugar", N_("Flask")},
    {"item_flasksugarpotassium", N_("Flask")},
    {"item_fuse", N_("Electric fuse")},
    {"item_gear", N_("Gear")},
    {"item_geigercounter", N_("Geiger counter")},
    {"item_glowstick", N_("Glow stick")},
    {"item_grease", N_("Tub of grease")},
    {"item_hammer", N_("Hammer")},
    {"item_hexkey", N_("Hex key")},
    {"item_hose", N_("Hose")},
    {"item_jack", N_("Jack")},
    {"item_jigsawpieces", N_("Puzzle pieces")},
    {"item_jumpercable", N_("Jumper cable")},
    {"item_keyboard", N_("Keyboard")},
    {"item_keybulkhead1", N_("Key")},
    {"item_keybulkhead2", N_("Key")},
    {"item_keycard", N_("Key card")},
    {"item_keycardreader", N_("Key card reader")},
    {"item_keyfinallab", N_("Key")},
    {"item_keysupplycloset", N_("Key")},
    {"item_ladder", N_("Ladder")},
    {"item_ladle", N_("Ladle")},
    {"item_ladleln", N_("Liquid nitrogen")},
    {"item_lighter", N_("Lighter")},
    {"item_lighterempty", N_("Empty lighter")},
    {"item_lighterfluid", N_("Lighter fluid")},
    {"item_lockerkey", N_("Key")},
    {"item_lockingpliers", N_("Locking pliers")},
    {"item_lugwrench", N_("Lug wrench")},
    {"item_networkcard", N_("Network card")},
    {"item_nozzle", N_("Nozzle")},
    {"item_pincers", N_("Medical tweezers")},
    {"item_pipe1", N_("Pipe")},
    {"item_pipe2", N_("Pipe")},
    {"item_pipe3", N_("Pipe")},
    {"item_pipe4", N_("Pipe")},
    {"item_pipe5", N_("Pipe")},
    {"item_pipe6", N_("Pipe")},
    {"item_pipewrench", N_("Pipe wrench")},
    {"item_playingcard", N_("Playing card")},
    {"item_potassiumdichromate", N_("Potassium dichromate")},
    {"item_potassiumdichromate_2", N_("Potassium dichromate")},
    {"item_projslide1", N_("Projector slide")},
    {"item_projslide2", N_("Projector slide")},
    {"item_projslide3", N_("Projector slide")},
    {"item_propanetank", N_("Propane tank")},
    {"item_propanetanknozzle", N_("Blowtorch")},
    {"item_puzzledial", N_("Dial")},
    {"item_quartercoin", N_("¢25 coin")},
    {"item_remotecontrol", N_("Remote control")},
    {"item_rim", N_("Truck rim")},
    {"item_scissors", N_("Scissors")},
    {"item_scissors1", N_("Scissors piece")},
    {"item_scissors2", N_("Scissors piece")},
    {"item_scraper", N_("Scraper")},
    {"item_screwdriver", N_("Screwdriver")},
    {"item_sledgehammer", N_("Sledgehammer")},
    {"item_slide1", N_("Specimen 1")},
    {"item_slide2", N_("Specimen 2")},
    {"item_slide3", N_("Specimen 3")},
    {"item_slide4", N_("Specimen 4")},
    {"item_sponge", N_("Sponge")},
    {"item_spraybottle", N_("Cleaning solution")},
    {"item_suctioncups", N_("Suction cups")},
    {"item_sugar", N_("Sugar")},
    {"item_thermos", N_("Thermos")},
    {"item_thermosln", N_("Liquid nitrogen")},
    {"item_trianglekey", N_("Triangular key")},
    {"item_vanadium", N_("Vanadium (V) oxide")},
    {"item_woodenplank1", N_("Wooden plank")},
    {"item_woodenplank2", N_("Wooden plank")},
    {"item_xrayimage1", N_("X-ray image")},
    {"item_xrayimage2", N_("X-ray image")},
    {"item_xrayimages", N_("X-ray images")},
};

// Gives the row of an item, or null when there is none. lower_bound stops at the first row not
// less than the name, which need not be a match: "item_pipe7" stops at "item_pipewrench", and the
// comparison turns that into null. A name beyond the last row stops at the end, so the test for
// the end has to stand before the one that reads the row.
constexpr const ItemName* findItem(std::string_view item) {
    const auto* found = std::ranges::lower_bound(itemNames, item, {}, &ItemName::item);
    return found != std::end(itemNames) && found->item == item ? found : nullptr;
}

// An item, written as text where it is used: s.uses("item_cabinkey"). A mistyped one does not compile.
class Item {
  public:
    // Being consteval, this runs while compiling, so a text that is put together at run time
    // cannot come this way.
    consteval Item(const char* name) : known(findItem(name)) {  // NOLINT: meant to be implicit
        // Reaching a throw means that the call is no constant expression, which is what stops the
        // build.
        if (!known) throw "no such item";
    }
    // Keeps the address, not a copy. The row must therefore be an element of itemNames, as
    // findItem() returns it: a copied row would compare unequal to the real one and could be gone
    // before the Item is.
    constexpr explicit Item(const ItemName& known) : known(&known) {}
    // The view points into a string literal of the table, so it stays valid after the Item itself
    // is gone.
    constexpr std::string_view name() const { return known->item; }
    constexpr std::string_view label() const { return known->label; }  // in English
    std::string picture() const { return "items/" + std::string(known->item); }
    // Labels would not do for this, as several items share one, such as "Key" or "Pipe".
    friend constexpr bool operator==(Item a, Item b) { return a.known == b.known; }

  private:
    // Never null after construction: one constructor throws on null and the other takes a
    // reference. The accessors above rely on that and do not check.
    const ItemName* known;
};

}  // namespace game
