/*
 * Lays the icons out once, from the window's size and aspect, and afterwards only adjusts them.
 * The constructor sets each icon against an edge or a neighbour and binds its tap to the game;
 * follow() derives what is visible from the inventory, the screen and the save. follow() needs
 * game.inventory, which Game::enter() makes after the Hud, so the constructor does not call it.
 */
#include "game_screen/hud.h"

#include "game_screen/camera_overlay.h"
#include "game_screen/game.h"
#include "game_screen/hints.h"
#include "game_screen/inventory.h"
#include "game_screen/navigation.h"
#include "stage/hand.h"

namespace game {

namespace {
// How many of an icon fit into the width of the window: (aspect + a) / b on long windows, a fixed number on
// the others. Fingers need larger icons than a mouse.
struct Fit {
    double a, b, fixed;
    // For hintSize with fingers, an aspect of 2 gives (2 + 8.2) / 1 = 10.2, so a window 2000 wide
    // gets an icon about 196 wide; an aspect of 1.5 gives the fixed 9.8 and about 204.
    double operator()(double aspect) const { return aspect > 1.65 ? (aspect + a) / b : fixed; }
};
struct Size {
    Fit fingers, mouse;
    double width(const stage::Stage& stage) const {
        return stage.width() / (stage.fingers ? fingers : mouse)(stage.aspect());
    }
};
}  // namespace
constexpr Size homeSize{{5.4654, .6542, 10.8}, {1.8666, .2666, 13}};
constexpr Size hintSize{{8.2, 1, 9.8}, {3, .4, 11.5}};
constexpr Size backSize{{5.2526, .7368, 9.3}, {1.3333, .26666, 11}};
constexpr Size cameraSize{{.5943, .2628, 8.35}, {1.0666, .2666, 10}};
constexpr Size inventorySize{{4.9459, .7568, 8.65}, {1.6666, .3333, 9.8}};

Hud::Hud(Game& game) : game(game) {
    const auto& stage = game.stage;
    const double width = stage.width(), height = stage.height();
    const bool isLong = stage.aspect() > 1.9;  // keeps clear of round corners and cameras

    const double bar = inventorySize.width(stage);
    // Measured from the right edge, which lands at width / 1.015, or width / 1.032 on long
    // windows: about 1970 or 1938 of 2000.
    const Box inventoryBox{width / (isLong ? 1.032 : 1.015) - bar, height / 1.015 - 1.05 * bar, bar,
                           1.05 * bar};
    const Box combineBox{inventoryBox.right() - .95 * bar, 0, .9 * bar, .945 * bar};
    // Made before the inventory button, because what is added later lies on top and this one has
    // to hide beneath it.
    combine = &icon("combine_button", "combine_icon", combineBox, [&game] { game.inventory->combine(); });
    combine->y = inventoryBox.bottom() - combineBox.height;
    combine->alpha = 0;
    const auto toggle = [&game, clicks = stage::Clicks()]() mutable {
        if (clicks.isDouble(game.clock.now()) || game.save.is("canhideinventory", "no")) return;
        game.inventory->toggle();
    };
    inventory = &icon("inventory_button", "inventory_close", inventoryBox, toggle);

    const double home = homeSize.width(stage);
    icon("home_button", "home_icon", {width / (isLong ? 1.04 : 1.01) - home, .02 * height, home, home},
         [&game] { game.goHome(); });

    // Decided once, when the icons are made; a change of difficulty shows only in the next Hud.
    if (game.save.is("difficulty", "normal")) {
        const double hint = hintSize.width(stage);
        icon("hint_button", "hint_icon", {(isLong ? .036 : .015) * width, .02 * height, hint, hint},
             [&game] { game.hints->ask(); });
    }

    const double camera = 1.2 * cameraSize.width(stage), cameraHeight = .732 * camera;
    const Box cameraBox{(isLong ? .025 : .002) * width, height / 1.012 - cameraHeight, camera, cameraHeight};
    icon("camera_button", "camera_icon", cameraBox, [&game] { game.camera->open(); });

    const double arrow = backSize.width(stage);
    // A tenth of the camera icon's height above its top edge, so the arrow moves with the camera
    // icon when that changes size.
    const double arrowBottom = cameraBox.bottom() - 1.1 * cameraHeight;
    back =
        &icon("gobackButtonClick", "back_icon",
              {cameraBox.left + .15 * camera, arrowBottom - arrow, arrow, arrow}, [&game] { game.goBack(); });
}

stage::Picture& Hud::icon(const std::string& name, const std::string& picture, const Box& box,
                          std::function<void()> act) {
    auto& made = game.hudLayer.add<stage::Picture>("UI/ingame_ui/icons/" + picture, box);
    made.name = name;
    made.onTap = std::move(act);
    return made;
}

void Hud::follow() {
    back->fadeTo(game.screen() && wayBack(game) ? 1 : 0, 450ms);

    // The combine button hides behind the inventory button and rises above it when the bar is open.
    const bool open = game.inventory->isOpen();
    inventory->show(open ? "UI/ingame_ui/icons/inventory_open" : "UI/ingame_ui/icons/inventory_close");
    inventory->alpha = game.save.is("act2_5_pastbridge", "yes") ? 0 : 1;
    // The two buttons share a bottom edge at rest. With an inventory button 200 high, the combine
    // button rises by 180; it is visible at once when rising, but fades during the 250ms of its
    // way down.
    const double low = inventory->box().bottom() - combine->height;
    combine->moveTo(combine->x, open ? low - .9 * inventory->height : low, 250ms);
    combine->fadeTo(open ? 1 : 0, open ? 0ms : 250ms);

    // follow() runs often, so the search by name keeps a second mask from being laid over the
    // first.
    if (game.save.is("act2_4_hazmat", "yes") && !game.hudLayer.find("mask")) {
        auto& mask = game.hudLayer.add<stage::Picture>("UI/misc_ui/hazmat_effect", game.inner);
        mask.name = "mask";
        mask.alpha = .98;
        mask.toBack();
    }
}

}  // namespace game
