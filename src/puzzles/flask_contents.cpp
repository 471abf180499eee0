/*
 * Derives what the flask holds from the saved keys of its ingredients, so the order in which they
 * were poured makes no difference.
 */
#include "puzzles/flask_contents.h"

namespace game {

FlaskContents flaskContents(const Screen& s) {
    const bool dichromate = s.is("potassiumdichromate", "mixed"), sugar = s.is("sugar", "mixed");
    // The last stage is asked first. Ethanol hides sugar: both together still give "ethanol", so
    // the word doesn't tell whether the flask is readyToBoil().
    if (s.is("vanadium", "mixed")) return {"acid", "item_acid"};
    if (s.is("ethanol", "mixed"))
        return dichromate ? FlaskContents{"red", "item_flaskredliquid"}
                          : FlaskContents{"ethanol", "item_flaskliquid"};
    if (dichromate && sugar) return {"sugarpotassium", "item_flasksugarpotassium"};
    if (dichromate) return {"potassium", "item_flaskpotassium"};
    if (sugar) return {"sugar", "item_flasksugar"};
    return {"solo", "item_flask"};
}

bool readyToBoil(const Screen& s) {
    return s.is("ethanol", "mixed") && s.is("sugar", "mixed") && s.is("potassiumdichromate", "mixed");
}

bool flaskBoils(const Screen& s) {
    return s.is("bunsenburner", "on") && s.is("flask", "placed_burner") && readyToBoil(s);
}

}  // namespace game
