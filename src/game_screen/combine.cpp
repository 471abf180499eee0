/*
 * Keeps up to four different items in slots and draws what lies there. Taps and drops end in
 * fill(), which changes a slot's item and its picture together and sets the hammer's brightness.
 * The panel doesn't join anything itself: it calls `onAction`, and the owner reads items() and may
 * answer with refuse(). The owner must set the three callbacks before the player can tap.
 */
#include "game_screen/combine.h"

#include "game_screen/game.h"
#include "stage/hand.h"

namespace game {

using stage::Group;
using stage::Picture;

static std::string art(std::string_view name) { return "UI/ingame_ui/combine_assets/" + std::string(name); }

// Where things stand on the picture of the panel, and the panel in the inner area. A tap on the result's
// place is meant for the hammer, too.
constexpr Box panelPlace{.105, .065, .79, .7042}, hammerPlace{.572, .37, .1511, .2752},
    hammerTouch{.6, .3, .3452, .4246}, resultSlot{.72, .31, .2252, .3797};
constexpr Box slotPlaces[] = {
    {.085, .095, .2275, .3835},
    {.355, .095, .2281, .3835},
    {.085, .5185, .2275, .3784},
    {.355, .5185, .2281, .3784},
};

CombinePanel::CombinePanel(Game& game) : game(game), group(game.inventoryLayer.add<Group>()) {
    group.alpha = 0;
    const Box screen{0, 0, game.stage.width(), game.stage.height()};
    const Box panel = game.inner.at(panelPlace);
    result = panel.at(resultSlot);

    auto& around = group.add<stage::Rectangle>(screen, stage::Colour{0, 0, 0, .4});
    around.name = "combine_close";
    around.blockInput();
    around.onTap = [this] {
        // Just a tap beside the panel asks mayClose(); a direct call of close() doesn't.
        if (mayClose()) close();
    };
    group.add<Picture>(art("combine_base"), panel).blockInput();

    hammer = &group.add<Picture>(art("combine_arrow_hammer"), panel.at(hammerPlace));
    auto& action = group.add<stage::Rectangle>(panel.at(hammerTouch));
    action.name = "combine_action";
    action.hitTestable = true;
    // Looks the callback up at the tap, since it is not set yet while the panel is being built.
    action.onTap = [this] { onAction(); };

    for (int i = 0; i < 4; ++i) {
        auto& place = group.add<stage::Rectangle>(panel.at(slotPlaces[i]));
        place.name = "combine_slot_" + std::to_string(i + 1);
        place.blockInput();
        // Each slot has a group of its own, so that fill() can clear one without touching the
        // others.
        slots[i] = {place.box(), {}, &group.add<Group>()};
    }
    cross = &group.add<Picture>(art("combine_x_large"), result);
    cross->alpha = 0;
    hammer->alpha = .3;
}

void CombinePanel::fill(Slot& slot, std::optional<Item> item) {
    slot.item = item;
    slot.shown->clear();
    if (item) {
        slot.shown->add<Picture>(item->picture(), slot.box);
        const double size = .22 * slot.box.width;
        auto& remove = slot.shown->add<Picture>(art("combine_x"),
                                                Box{slot.box.right() - size, slot.box.top, size, size});
        // The distance from the first slot gives the number: the third slot is 2 away and gets
        // "combine_remove_3".
        remove.name = "combine_remove_" + std::to_string(&slot - &slots[0] + 1);
        // Holds a reference to the slot, which stays good because the slots lie in a fixed array;
        // the panel must not be moved or copied.
        remove.onTap = [this, &slot] {
            game.sound.playSound("PressButton3");
            fill(slot, {});
            onChange();
        };
    }
    // Counted after the change: the hammer is bright from two items on, and pale below.
    hammer->alpha = items().size() >= 2 ? .8 : .3;
}

std::vector<Item> CombinePanel::items() const {
    std::vector<Item> items;
    for (const Slot& slot : slots)
        if (slot.item) items.push_back(*slot.item);
    return items;
}

bool CombinePanel::holds(Item item) const { return std::ranges::count(slots, item, &Slot::item) > 0; }

void CombinePanel::add(Item item) {
    const auto free = std::ranges::find_if(slots, [](const Slot& s) { return !s.item; });
    // Goes through put() for its check, its sound and onChange(). With no slot free, nothing
    // happens.
    if (free != slots.end()) put(item, free->box.middle());
}

void CombinePanel::put(Item item, Point at) {
    // An item that lies here already is neither doubled nor moved to another slot.
    if (holds(item)) return;
    for (Point aim : stage::aims(at)) {
        const auto slot = std::ranges::find_if(slots, [&](const Slot& s) { return s.box.contains(aim); });
        if (slot == slots.end()) continue;
        game.sound.playSound("CombinePlaceMedium");
        // The slot may be taken; the new item then replaces the old one, which no longer counts as
        // held here.
        fill(*slot, item);
        return onChange();
    }
}

// Empties slots without calling onChange(), so whoever calls this or empty() has to see to that,
// as close() does.
void CombinePanel::keepOnly(const std::vector<Item>& held) {
    for (Slot& slot : slots)
        if (slot.item && !std::ranges::count(held, *slot.item)) fill(slot, {});
}

void CombinePanel::close() {
    group.alpha = 0;
    empty();
    onChange();
}

void CombinePanel::refuse() {
    game.sound.playSound("impact_soft_01");
    // Stops a fade from an earlier refusal, which would go on dimming the cross. The timer below
    // is cancelled for the same reason, so each refusal shows it for a full second.
    cross->hold(cross->alpha);
    cross->alpha = 1;
    fading.cancel();
    fading = cross->after(1s, [this] { cross->fadeTo(0, 1s); });
}

}  // namespace game
