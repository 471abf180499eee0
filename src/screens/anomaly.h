// The light round the Artifact, which is never still, and never in a hurry.
#pragma once

#include "game_screen/game.h"
#include "puzzles/turning.h"

namespace game {

inline Script driftRound(stage::Object& veil, Time round, double way) {
    for (;;) co_await veil.turnTo(veil.rotation + 360 * way, round);
}
inline Script breathe(stage::Object& veil, double faint, double bright, Time breath) {
    for (;;) {
        co_await veil.fadeTo(bright, breath, Ease::inOutQuad);
        co_await veil.fadeTo(faint, breath, Ease::inOutQuad);
    }
}

// Two veils turn against each other over the painted ring. The model tells where:
// Hotspot("anomaly", ArtifactBox(...)).
inline void anomaly(Screen& s) {
    constexpr struct {
        Time round, breath;
        double way;
    } veils[] = {{47s, 2200ms, 1}, {71s, 3100ms, -1}};
    for (const auto& [round, breath, way] : veils) {
        auto& veil = s.group.add<stage::Picture>("scenes/anomaly_veil", s.placeOf("anomaly"));
        turnsOnItsMiddle(veil);
        veil.blend = stage::Blend::screen;
        veil.alpha = .15;
        veil.run(driftRound(veil, round, way));
        veil.run(breathe(veil, .15, .7, breath));
    }
}

}  // namespace game
