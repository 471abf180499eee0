/*
 * Hangs films on a rail where they slide sideways, and saves after each push where they lie and
 * whether their order is right. Two films are there from the start, two more once the player has
 * placed them. hang() puts a film at its saved place, and saveState() measures those that hang.
 */
#include "puzzles/light_box.h"

#include "game_screen/game.h"
#include "puzzles/turning.h"

namespace game {

constexpr pendrel::SaveKeys places = "xray_image";

// Middles, in widths of the close-up
constexpr double leftmost = .13541, rightmost = .8685;
// Films count from 1, so the first entry is only filler.
constexpr double starts[] = {0, .39, .85, .62, .155}, halfFilm = .11;
constexpr int wanted[] = {1, 3, 2, 4};  // from the left

double filmPlace(const Screen& s, int film) {
    const double saved = s.savedNumber(places[film], 0., 1.);
    return saved > 0 ? saved : starts[film];  // no number in a new game
}

LightBox::LightBox(Screen& screen) : CloseUp(screen) {
    s.background();
    s.hotspot("scene275Switches", says("All four lamps are on already", 3000ms));
    s.hotspot("scene275Glass", says("Somebody looked very closely. The order must have mattered", 3800ms));
    s.dropTarget("scene275Box", [this](Screen&) { useFilms(); });
    // Made before the rail, so that films hung later still lie behind it.
    films = &s.group.add<stage::Group>();
    hang(1);
    hang(2);
    if (s.is("xrayimages", "placed")) hang(3), hang(4);
    s.picture("rail");
}

void LightBox::useFilms() {
    if (!s.uses("item_xrayimages")) return;
    s.consume();
    s.save("xrayimages", "placed");
    s.play("PaperPickup2");
    hang(3), hang(4);
}

void LightBox::hang(int film) {
    const Box area = s.placeOf("film");
    const std::string name = "card" + std::to_string(film);
    auto& picture = films->add<stage::Picture>(s.file("scene275_" + name), area);
    picture.name = name;
    turnsOnItsMiddle(picture);
    picture.x = s.inner.left + filmPlace(s, film) * s.inner.width;
    const Box rail{s.inner.left + leftmost * s.inner.width, picture.y, (rightmost - leftmost) * s.inner.width,
                   0};
    pushed(picture, picture, rail, [this](const stage::Touch& touch) {
        if (touch.last()) saveState();
    });
    hanging[film] = &picture;
}

void LightBox::saveState() {
    // Films 3 and 4 are hung together, so the last one stands for both.
    bool solved = hanging[4];
    for (double last = 0; int film : wanted) {
        if (!hanging[film]) continue;
        const double at = (hanging[film]->x - s.inner.left) / s.inner.width;
        s.save(places[film], pendrel::toText(at));
        // At the starting places film 2 at .85 is followed by film 4 at .155; the difference is
        // negative, so the order is wrong.
        solved = solved && at - last > halfFilm;  // so that each is seen
        last = at;
    }
    s.save("act2_2_xrayimagessolved", solved ? "yes" : "no");
}

}  // namespace game
