/*
 * Lays out the cards as loose pieces that can be pushed about on the table. The constructor and
 * layFourth() both use lay(), which puts a card at its saved place and saves the new one when a
 * push ends.
 */
#include "puzzles/playing_cards.h"

#include "game_screen/lights.h"
#include "puzzles/loose_piece.h"

namespace game {

constexpr pendrel::SaveKeys places = "playingcard_";  // of their middles, in fractions of the table
constexpr double tilts[] = {355, 358, 3, 5};
constexpr Box reach{.12, .25, .76, .5};  // for a card's middle
constexpr double frame = .378;
constexpr Point size{.235, .328};

PlayingCards::PlayingCards(Screen& screen) : CloseUp(screen) {
    s.background();
    s.dropTarget("scene309Table", [this](Screen&) { return layFourth(); });
    // Has to exist before lay(), which puts the pieces into it.
    cards = &s.group.add<stage::Group>();
    for (int card = 1; card <= 3; ++card) lay(card);
    if (s.is("playingcard", "placed")) lay(4);
    firelight(s, .03);
}

bool PlayingCards::layFourth() {
    if (!s.uses("item_playingcard")) return false;
    s.consume();
    s.save("playingcard", "placed");
    s.play("InsertKey");
    lay(4);
    return true;
}

void PlayingCards::lay(int card) {
    const std::string number = std::to_string(card);
    LoosePiece piece(s, *cards, "playingcard_" + number, "scene309_card" + number, "scene309_shadow", frame,
                     size);
    piece.shadow.y += .005 * s.inner.width;
    piece.whole.rotation = tilts[card - 1];
    // A card without a saved place starts in the middle.
    piece.lie(s.inner.at(s.savedPoint(places[card]).value_or(Point{.5, .5})));
    // The piece is captured by value, because the local one ends with lay().
    pushed(piece.whole, piece.grip, s.inner.at(reach), [this, card, piece](const stage::Touch& touch) {
        // Turns the place on the screen back into fractions, the reverse of s.inner.at().
        const Point from = piece.at() - Point{s.inner.left, s.inner.top};
        if (touch.last()) s.save(places[card], Point{from.x / s.inner.width, from.y / s.inner.height});
    });
}

}  // namespace game
