/*
 * Lays things on a weighing platform, lifts them again, and turns two needles by the sum of their
 * weights. What lies there is known only from the save, where a thing's key reads "placed"; after
 * a change the pictures are shown or hidden from that. The pipe is the hard case: its pieces are
 * sets of three bits, so that parts laid singly can be lifted as one joined piece.
 */
#include "puzzles/scale.h"

#include <algorithm>

#include "puzzles/turning.h"

namespace game {

int weightOnScale(const Screen& s) {
    int sum = 0;
    for (const auto& thing : weighed)
        if (s.is(thing.key, "placed")) sum += thing.weight;
    return sum;
}

constexpr pendrel::SaveKeys pipePart = "pipe";  // numbered from 1

// Bit i stands for the key numbered i + 1, so 0b110 gives pipe2 and pipe3. pipeOnScale() goes the
// other way, from the save to the bits.
static std::vector<SaveKey> partsOf(int bits) {
    std::vector<SaveKey> parts;
    for (int i = 0; i < 3; ++i)
        if (bits & 1 << i) parts.push_back(pipePart[i + 1]);
    return parts;
}

int pipeOnScale(const Screen& s) {
    int parts = 0;
    for (int i = 0; i < 3; ++i)
        if (s.is(pipePart[i + 1], "placed")) parts |= 1 << i;
    return parts;
}

// --- The platform

struct ScalePlatform::Thing {
    SaveKey key;
    Item item;
    SoundName laid, lifted;
};

ScalePlatform::ScalePlatform(Screen& screen) : CloseUp(screen) {
    // Static because the drop targets below keep references to its entries after the constructor
    // has returned.
    static constexpr Thing things[] = {
        {"fan", "item_fan", "PickUpMetal3", "PickUpGeneral"},
        {"lugwrench", "item_lugwrench", "PlaceMetalShort", "PickUpMetal2"},
        {"gear", "item_gear", "place_metal", "PickupSmall"},
        {"rim", "item_rim", "PlaceLadder", "PickUpGeneral"},
    };
    s.background();
    // Once all seven things lie there, a tap with nothing in use brings no remark.
    s.dropTarget("plate", [](Screen& screen) {  // beneath the hollows, for what is laid beside its own
        if (screen.usesItem() || weightOnScale(screen) < weightOfAll())
            screen.remark("Each hollow is made for a certain thing", 3300ms);
    });
    for (const auto& thing : things) {
        s.picture(thing.key.name());
        s.dropTarget(std::string(thing.key.name()) + "_button",
                     [this, &thing](Screen&) { return touch(thing); });
    }
    for (const auto& piece : pipePieces) s.picture(piece.id);  // where the shadows of the others fall
    s.dropTarget("pipe_button", [this](Screen&) { return touchPipe(); });
    changed(0ms);
}

// All pictures exist from the start, and only their alpha follows the save. Parts 0b011 show pipe4
// alone, because pipe1 and pipe2 each have a neighbour lying there; 0b101 shows pipe1 and pipe3
// apart.
void ScalePlatform::changed(Time length) {
    rest(length);
    for (const auto& thing : weighed) s[thing.key.name()].alpha = s.is(thing.key, "placed");
    const int pipe = pipeOnScale(s);
    for (const auto& piece : pipePieces) s[piece.id].alpha = piece.isIn(pipe);
}

// Where nothing is to be done, the tap goes on to the thing beneath.
bool ScalePlatform::touch(const Thing& thing) {
    if (s.is(thing.key, "placed")) {
        s.take(thing.key, thing.item);
        s.play(thing.lifted);
        changed(250ms);
        return true;
    }
    if (s.uses(thing.item)) {
        s.play(thing.laid);
        s.seen("scaleitemplaced");
        s.save(thing.key, "placed");
        s.consume();
        changed(300ms);
        return true;
    }
    return false;
}

bool ScalePlatform::touchPipe() {
    // A piece in use is laid before lifting is thought of, so holding one never picks up what lies
    // there.
    const auto inUse =
        std::ranges::find_if(pipePieces, [this](const auto& piece) { return s.uses(piece.item); });
    if (inUse != std::end(pipePieces)) {
        lay(*inUse);
        return true;
    }
    // Both ends without the middle are no piece: they stay until it joins them.
    const auto lying = std::ranges::find(pipePieces, pipeOnScale(s), &PipePiece::parts);
    // An empty platform gives 0, which is no piece either, and the tap goes on.
    if (lying == std::end(pipePieces)) return false;
    lift(*lying);
    return true;
}

void ScalePlatform::lay(const PipePiece& piece) {
    s.seen("scaleitemplaced");
    for (SaveKey part : partsOf(piece.parts)) s.save(part, "placed");
    s.play("PlaceMetalShort");
    s.consume();
    changed(300ms);
}

void ScalePlatform::lift(const PipePiece& piece) {
    const auto parts = partsOf(piece.parts);
    // All parts must stop being "placed" before changed() reads the save, or the lifted piece
    // would still be drawn. A piece has at least one bit, so parts.back() exists.
    for (SaveKey part : parts) s.save(part, "yes");
    s.take(parts.back(), piece.item);
    s.play("PickUpFromMetal");
    changed(250ms);
}

// --- The dials

static void addNeedle(Screen& s, const std::string& dial, double degrees) {
    const auto add = [&](const stage::Box& place) -> auto& {
        auto& needle = s.group.add<stage::Picture>("scenes/scene12_assets/scene12_dial", place);
        turnsOnItsMiddle(needle);
        needle.rotation = degrees;
        return needle;
    };
    const auto place = s.placeOf(dial);
    auto& shadow = add(place.at({.010, .018, 1, 1}));  // falls the same way wherever the needle points
    shadow.tint = {0, 0, 0};
    shadow.alpha = .3;
    add(place);
}

// The empty platform is not in the sum, since Reading starts its first needle at 20 degrees for
// it. All seven things make 6016: the first needle stands at 20 + 60 * 320 / 60 = 340 degrees, the
// second at 16 * 3.6 = 57.6.
void showWeight(Screen& s) {
    const Reading reading(weightOnScale(s));
    addNeedle(s, "dial1", reading.whole);
    addNeedle(s, "dial2", reading.hundredths);
}

WeightDials::WeightDials(Screen& screen) : CloseUp(screen) {
    // The weight counts as seen only with all seven things in place; a partial sum leaves no mark
    // in the save.
    if (std::ranges::all_of(weighed, [this](const auto& thing) { return s.is(thing.key, "placed"); }))
        s.seen("act1_1_weightseen");
    s.background();
    showWeight(s);
    s.picture("glass1", "scene12_glass_01").alpha = .4;
    s.picture("glass2", "scene12_glass_02").alpha = .4;
}

}  // namespace game
