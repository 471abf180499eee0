/*
 * Runs the two stands where the flask is put down, filled, boiled and taken up again. A tap
 * reaches tapStand(), which places, takes or fills by the key "flask" and the item in hand.
 * showFlask() then chooses the picture from the saved keys, so these have to be saved before it is
 * called. The burner adds its own conditions to place() and boils what is ready; the fume hood
 * takes the vanadium, once the flask has boiled.
 */
#include "puzzles/flask_stand.h"

#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "puzzles/flask_contents.h"

namespace game {

// As they are filled: whatever is poured first, the flask goes only down this list.
constexpr std::string_view contents[] = {"solo",    "sugar", "potassium", "sugarpotassium",
                                         "ethanol", "red",   "acid"};

static std::string pictureOf(std::string_view word) { return "flask_" + std::string(word); }

static const Screen::Handler noMoreUse =
    says("I don't think I'll need to use this for anything else", 4200ms);

// --- What both stands share

FlaskStand::FlaskStand(Screen& screen, std::string_view place) : CloseUp(screen), standing(place) {}

void FlaskStand::addFlask() {
    // Added in the order of `contents`, a later filling lies above the earlier ones, as the fade
    // in showFlask() needs.
    for (const auto word : contents) s.picture(pictureOf(word)).alpha = 0;
    showFlask();
}

// What is in it now fades in above what was in it before.
void FlaskStand::showFlask(Time fades) {
    const auto now = flaskContents(s).word;
    for (const auto word : contents) {
        // The old picture stays full until the new one has covered it; hidden at once, it would
        // let the background show through during the fade. If the flask isn't here, no word counts
        // and no picture is left.
        auto& flask = s[pictureOf(word)];
        if (standsHere() && word == now)
            flask.fadeTo(1, fades);
        else if (fades == 0ms)
            flask.alpha = 0;
        else
            flask.after(fades, [&flask] { flask.alpha = 0; });
    }
    if (fades == 0ms) return;
    rest(fades);
    s.lockFor(fades);
}

bool FlaskStand::flaskInHand() const {  // the acid is never put back
    const auto item = s.game.inventory->inUse();
    // "item_flaskliquid" passes, "item_acid" doesn't, and neither does an empty hand.
    return item && item->name().starts_with("item_flask");
}

void FlaskStand::tapStand() {
    // A flask that stands here comes before whatever is in hand: an item is used on it, and a bare
    // tap takes it. place() is virtual, so the burner can still refuse.
    if (standsHere())
        s.usesItem() ? useOnFlask() : take();
    else if (flaskInHand())
        place();
    else if (s.is("acid", "yes"))
        noMoreUse(s);
    else if (!s.is("flask", "no"))
        s.remark("A ring stand. My flask would fit on it");
    else
        s.remark("A ring stand, now I just need a flask");
}

void FlaskStand::place() {
    s.play("place_glass");
    s.consume();
    s.save("flask", standing);
    showFlask();
}

void FlaskStand::take() {
    const Item flask = flaskContents(s).item;
    s.play("pick_up_glass_01");
    s.take("flask", flask);
    if (flask == "item_acid") {
        s.save("acid", "yes");
        s.remark("Picked up a flask of acid");
    }
    // Comes after s.take(), which is handed the key "flask" that showFlask() asks.
    showFlask();
    taken();
}

void FlaskStand::useOnFlask() {
    // The dichromate ending in "_2" is asked for twice: in ethanol it turns the flask red over 600
    // ms, otherwise the picture changes at once. The one without "_2" gets a remark and isn't
    // consumed.
    if (s.uses("item_sugar"))
        pour("sugar", "PourSugar", 0ms);
    else if (s.uses("item_ethanol"))
        pour("ethanol", "LongLiquidPour", 800ms);
    else if (s.uses("item_potassiumdichromate_2") && s.is("ethanol", "mixed"))
        pour("potassiumdichromate", "drop_in_water_01", 600ms);
    else if (s.uses("item_potassiumdichromate_2"))
        pour("potassiumdichromate", "mixing_chemicals_01", 0ms);
    else if (s.uses("item_potassiumdichromate"))
        s.remark("I should recheck the instructions, I'll need to carefully measure out this component");
    else if (s.uses("item_vanadium"))
        addVanadium();
    else
        s.wontWork();
}

void FlaskStand::pour(SaveKey ingredient, SoundName sound, Time fades) {
    s.play(sound);
    s.consume();
    // This key is what changes the contents. Sugar poured into ethanol is saved too, though the
    // picture stays "ethanol".
    s.save(ingredient, "mixed");
    showFlask(fades);
}

// --- The fume hood

FumeHood::FumeHood(Screen& screen) : FlaskStand(screen, "placed_fumehood") {
    s.background();
    s.sprite("fan", "scene199_fan_sheet", {Sequence::range(1, 15, 500ms, 0)}).play();
    addFlask();
    auto& fumes =
        s.sprite("vanadium_anim", "scene199_vanadiumanim__sheet", {Sequence::range(1, 20, 1800ms, 0)});
    fumes.play();
    // The fumes run unseen from the start; addVanadium() fades them in and out.
    fumes.alpha = 0;
    s.dropTarget("onStandTap", [this](Screen&) { tapStand(); });
    s.hotspot("onBinTap", says("A chemical waste bin, not useful unless I mess up the chemical concoction"));
    // Answers instead of the remark above once the acid has been taken.
    s.hotspot("onBinTap", noMoreUse).when("acid", "yes");
    s.hotspot("scene199Valves", says("Water and gas. I won't need either here"));
    s.hotspot("scene199Glove", says("Something ate right through this glove. I'd better not spill any"));
}

void FumeHood::addVanadium() {
    // Refused before anything is consumed, so the vanadium is still there for a later try.
    if (!readyToBoil(s) || !s.is("flaskboiled", "yes"))
        return s.remark("I should recheck the instructions, I must be missing a step");
    s.consume();
    s.save("vanadium", "mixed");
    showFlask(3800ms);
    s.play("mixing_chemicals_01");
    s.play("acid_chemical_01", 10ms);
    s["vanadium_anim"].fadeTo(1, 300ms);
    // The fumes are gone after 5150 + 300 = 5450 ms, within the 5500 ms of the lock below. That
    // one outlasts the 3800 ms which showFlask() has asked for.
    s.after(5150ms, [this] { s["vanadium_anim"].fadeTo(0, 300ms); });
    rest(5500ms);
    s.lockFor(5500ms);
}

// --- The burner

Burner::Burner(Screen& screen) : FlaskStand(screen, "placed_burner") {
    s.background();
    s.picture("hose").when("hose", "placed");
    s.picture("blue_light").when("bunsenburner", "on");
    addFlask();
    s.sprite("flame_anim", "scene204_flame_anim_sheet", {Sequence::range(1, 20, 1000ms, 0)})
        .when("bunsenburner", "on")
        .play();
    auto& bubbles = s.sprite("boil_anim", "scene204_boilanim__sheet", {Sequence::range(1, 20, 1400ms, 0)});
    bubbles.play();
    bubbles.alpha = 0;
    // On a return to a burner already lit, the sounds and bubbles have to be started here, as
    // light() and boil() aren't called again.
    if (s.is("bunsenburner", "on")) {
        s.loop("burner_loop_01");
        if (flaskBoils(s)) {
            s.loop("WaterBoilLoop");
            bubbles.alpha = 1;
        }
    }
    s.hotspot("scene204Matches", says("Burnt out, every single one. Somebody was patient"));
    s.dropTarget("onGasTap", [this](Screen&) { return tapGas(); });
    // They stand where the hose is to lie.
    const auto noHose = [this] { return !s.uses("item_hose"); };
    s.hotspot("scene204Hourglass", says("The sand has run through. Nobody came to turn it over"))
        .when(noHose);
    s.hotspot("scene204Tubes", says("I'd rather not mix what I can't name")).when(noHose);
    s.dropTarget("onBurnerTap", [this](Screen&) { return tapBurner(); });
    s.dropTarget("onStandTap", [this](Screen&) { tapRing(); });
}

// Gives false when an item other than the hose is in use. A bare tap gives true, even when the
// burner is lit and there is nothing to say.
bool Burner::tapGas() {
    if (useHose()) return true;
    if (s.usesItem()) return false;
    if (!s.is("hose", "placed")) {
        s.remark("I need to find something to attach the gas to the burner");
    } else if (!s.is("bunsenburner", "on")) {
        s.remark("Now that the gas is hooked up to the burner, I need to find a way to ignite it");
        if (s.game.inventory->has("item_lighter")) s.followUp("My lighter should do");
    }
    return true;
}

bool Burner::tapBurner() {
    // Asked before usesItem(), which would turn the lighter and the hose away as well.
    if (useLighter() || useHose()) return true;
    if (s.usesItem()) return false;
    if (!s.is("flaskboiled", "yes")) s.remark("A bunsen burner, very useful for boiling chemical mixtures");
    return true;
}

void Burner::tapRing() {
    if (useLighter()) return;
    // Once the flask has boiled, a tap on the empty stand says nothing, unless the flask is in
    // hand.
    const bool isMissed = !s.is("flaskboiled", "yes");  // by who sees the empty stand
    if (standsHere() || flaskInHand() || isMissed) tapStand();
}

bool Burner::useHose() {
    if (!s.uses("item_hose")) return false;
    s.play("PickUpBook");
    s.consume();
    s.save("hose", "placed");
    return true;
}

bool Burner::useLighter() {
    if (s.uses("item_lighterempty"))
        s.remark("The lighter's out of fuel, maybe I can find some nearby?");
    else if (s.uses("item_lighter"))
        light();
    else
        return false;
    // True also when light() has refused, since the player has had an answer.
    return true;
}

void Burner::light() {
    if (!s.is("hose", "placed"))
        return s.remark("The gas isn't attached to the bunsen burner. It won't ignite like this");
    // An unfinished flask keeps the burner from being lit, and place() refuses one afterwards, so
    // what stands over the flame is ready to boil. With no flask here the burner may be lit.
    if (standsHere() && !readyToBoil(s))
        return s.remark("I should finish mixing the chemicals before boiling them");
    s.consume();
    s.save("bunsenburner", "on");
    s.loop("burner_loop_01");
    if (standsHere()) boil();
}

void Burner::place() {
    const bool lit = s.is("bunsenburner", "on");
    // Over the flame the flask has to be ready and not boiled before; an unlit burner takes it in
    // any state. It has to stand here before boil() is called.
    if (lit && s.is("flaskboiled", "yes")) return s.remark("The chemical mixture is already boiled");
    if (lit && !readyToBoil(s)) return s.remark("I should finish mixing the chemicals before boiling them");
    FlaskStand::place();
    if (lit) boil();
}

void Burner::boil() {
    // Saved as the boiling begins, not after the 3000 ms. The lock below keeps the flask on the
    // stand meanwhile.
    s.save("flaskboiled", "yes");
    s.loop("WaterBoilLoop");
    s["boil_anim"].fadeTo(1, 2000ms);
    rest(3000ms);
    s.lockFor(3000ms);
    s.after(3000ms, [this] { s.remark("That has boiled long enough"); });
}

// Ends the boiling alone: the key "bunsenburner" stays "on", and so does the flame.
void Burner::taken() {
    s["boil_anim"].alpha = 0;
    s.game.sound.cancelLoopSound2();
}

void Burner::addVanadium() { s.remark("I should recheck the instructions, I can't add this chemical now"); }

}  // namespace game
