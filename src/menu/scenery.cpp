/*
 * Builds the moving background of the menu. The main picture is sized to cover the window, and one
 * lamp picture for each area of the "homescreen" layout is laid over it. Each lamp then runs its
 * own endless script, which changes only its alpha.
 */
#include "menu/scenery.h"

#include <algorithm>

#include "game_screen/layout.h"
#include "stage/device.h"
#include "stage/stage.h"
#include "stage/things.h"

namespace menu {

using namespace std::chrono_literals;
using stage::Script;

// Jumps to a random alpha between .75 and 1 in each round. The wait hands control back; without it
// the loop would never let go.
static Script flicker(stage::Object& light) {
    for (;;) {
        light.alpha = 1 - light.stage.random(0, .25);
        co_await 70ms;
    }
}

// Aims at the opposite alpha, 0 from 1 and 1 from 0. The short fade has to be over before the next
// round: read at .4, the alpha would lead to .6, and the lamp would no longer go fully out.
static Script comeAndGo(stage::Object& lamp) {
    for (;;) {
        lamp.fadeTo(1 - lamp.alpha, 50ms);
        co_await stage::Time(lamp.stage.random(200, 600));
    }
}

// The picture fills the whole window, whatever its shape.
void buildScenery(stage::Group& scenery) {
    const auto& stage = scenery.stage;
    // Keeps the shape at 1.6 to 1 and lets the surplus hang over evenly. A window of 1000 by 1000
    // gets a picture of 1600 by 1000 that starts at x = -300.
    const double width = std::max(stage.width(), 1.6 * stage.height()), height = width / 1.6;
    const stage::Box whole{(stage.width() - width) / 2, (stage.height() - height) / 2, width, height};
    const std::string folder = "UI/hv_ui/homeview_assets/";
    const game::Layout layout(stage.device->assets(), "homescreen");

    scenery.add<stage::Picture>(folder + "homescreen", whole);
    for (const auto& [name, area] : layout.all()) {
        // Areas are fractions of the picture, not of the window, so lamps stay on their spots
        // however much is cut off.
        auto& light = scenery.add<stage::Picture>(folder + name, whole.at(area.box));
        light.blend = stage::Blend::shade;
        light.run(name == "homescreen_lighton" ? comeAndGo(light) : flicker(light));
    }
}

}  // namespace menu
