/*
 * Lets the player move six lumps between a tray and a scale until the scale shows 200.0 grams.
 * Where each lump lies is kept in the save store, not in Balance, so the weight is worked out anew
 * from there whenever it is needed. Every change goes through changed(), which starts a script
 * that counts the readout towards the new weight. Only when the saved weight and the settled
 * readout both match can the portion be taken.
 */
#include "puzzles/balance.h"

#include <cmath>

#include "game_screen/game.h"
#include "game_screen/inventory.h"

namespace game {

constexpr pendrel::SaveKeys lumpKeys = "pd_piece";
constexpr int weights[] = {702, 759, 473, 146, 679, 209}, wanted = 2000;
// Lumps 1, 3, 4 and 5: 702 + 473 + 146 + 679 = 2000. No other choice of lumps gives that sum.
constexpr bool solution[] = {true, false, true, true, true, false};

static bool isMeasured(const Screen& s) {
    return s.is("potassiumdichromate", "yes_final") || s.is("potassiumdichromate", "mixed");
}

// What was measured out is gone; the rest stays on the tray.
bool lumpOnScale(const Screen& s, int lump) {
    return s.is("potassiumdichromate", "placed") && s.is(lumpKeys[lump], "1");
}
bool lumpOnTray(const Screen& s, int lump) {
    return (s.is("potassiumdichromate", "placed") || isMeasured(s)) && !s.is(lumpKeys[lump], "1");
}

static int weightOnScale(const Screen& s) {  // in tenths of a gram
    int sum = 0;
    for (int lump = 1; lump <= lumps; ++lump)
        if (lumpOnScale(s, lump)) sum += weights[lump - 1];
    // Once the portion is measured out, lumpOnScale holds for no lump and the sum is 0.
    return sum;
}

// --- Its four digits

Readout::Readout(Screen& s) {
    for (int i = 0; i < int(digits.size()); ++i) digits[i] = &s.digit("digit" + std::to_string(i + 1));
    show(weightOnScale(s));
}

void Readout::show(double weight) {
    shown = weight;
    int left = int(weight);
    for (int i = int(digits.size()) - 1; i >= 0; --i, left /= 10) {
        digits[i]->showFrame(left % 10 + 1);
        // The last two digits stay lit, for a reading such as 0.0; leading zeros before them are
        // hidden. 146 shows as 14.6 with the first digit dark. All six lumps make 2968, which
        // still fits.
        digits[i]->alpha = i >= 2 || left > 0 ? .95 : 0;
    }
}

void Readout::toFront() {
    for (auto* digit : digits) digit->toFront();
}

// --- The close-up

Balance::Balance(Screen& screen) : CloseUp(screen), readout(screen) {
    // The readout was built in the initializer list, before the background, which would otherwise
    // cover its digits.
    s.background().toBack();
    s.dropTarget("scene190ScaleButton", [this](Screen&) {
        if (s.uses("item_potassiumdichromate"))
            pour(true);
        else if (!s.is("potassiumdichromate", "placed") && !isMeasured(s))
            s.remark("A lab-grade scale");
    });
    s.dropTarget("scene190TrayButton", [this](Screen&) {
        if (s.uses("item_potassiumdichromate")) pour(false);
    });
    // Once it shows what is wanted, the pan and the figures give it as the lumps do, also to the flask.
    for (const auto place : {"scene190ScaleButton", "digit1", "digit2", "digit3", "digit4"})
        s.dropTarget(
             "measured", [this](Screen&) { takeMeasured(); }, place)
            .when([this] { return showsWanted(); });
    for (int lump = 1; lump <= lumps; ++lump) {
        const auto number = std::to_string(lump);
        const auto onScale = [this, lump] { return lumpOnScale(s, lump); };
        const auto onTray = [this, lump] { return lumpOnTray(s, lump); };
        s.picture("piece_scale" + number).when(onScale);
        s.picture("piece_tray" + number).when(onTray);
        const auto tapped = [this, lump](Screen&) { tap(lump); };
        s.hotspot("scalepiece" + number, tapped).when(onScale);
        s.hotspot("traypiece" + number, tapped).when(onTray);
    }
    readout.toFront();  // the lumps' pictures reach up to it
}

void Balance::pour(bool onScale) {
    s.play("PlaceMedium");
    // Poured on the scale, all six lumps lie there and weigh 296.8 grams; poured on the tray, none
    // do.
    for (int lump = 1; lump <= lumps; ++lump) s.save(lumpKeys[lump], onScale);
    s.save("potassiumdichromate", "placed");
    s.consume();
    changed();
}

void Balance::tap(int lump) {
    // The order of these cases matters: after measuring, no lump moves any more, and while the
    // wanted weight shows, tapping a lump on the scale takes the whole portion instead of lifting
    // that one off.
    if (isMeasured(s))
        s.remark(
            "I've already measured out the correct amount, I'll leave the remaining granules on the tray");
    else if (!lumpOnScale(s, lump))
        s.play("PlaceWood"), move(lump, true);
    else if (showsWanted())
        takeMeasured();
    else
        s.play("place_tin_01"), move(lump, false);
}

void Balance::move(int lump, bool onScale) {
    s.save(lumpKeys[lump], onScale);
    changed();
}

// Both halves are needed. The saved weight changes at once while the figures are still counting,
// and the figures may run through 2000 on their way to another weight.
bool Balance::showsWanted() const { return weightOnScale(s) == wanted && readout.shown == wanted; }

void Balance::takeMeasured() {
    s.play("PickUpWood2");
    s.game.inventory->take("potassiumdichromate", "yes_final", "item_potassiumdichromate_2");
    s.remark("Picked up 200 grams of potassium dichromate", 3000ms);
    changed();
}

void Balance::changed() { s.run(count(weightOnScale(s))); }

// It settles ever more slowly.
Script Balance::count(double to) {
    constexpr int steps = 15;
    // A newer count raises `counts`, so an older one finds itself outdated after its next wait and
    // stops before it touches the digits.
    const int me = ++counts;
    const double from = readout.shown;
    for (int step = 1; step <= steps; ++step) {
        // Steps 1 to 11 wait about 47 ms each; after that the wait grows with the root, up to
        // about 104 ms before step 15.
        co_await (700ms / steps * std::sqrt(std::max(1, step - 10)));
        if (me != counts) co_return;
        // The last step shows `to` itself, not an interpolated value, because showsWanted()
        // compares for equality.
        readout.show(step == steps ? to : from + (to - from) * step / steps);
    }
    if (to == wanted) s.play("beep_success_01");
}

void Balance::solve() {
    if (!s.is("potassiumdichromate", "placed")) return;
    for (int lump = 1; lump <= lumps; ++lump)
        if (lumpOnScale(s, lump) != solution[lump - 1]) return move(lump, solution[lump - 1]);
    s.remark("Exactly 200 grams. I should take it");
}

}  // namespace game
