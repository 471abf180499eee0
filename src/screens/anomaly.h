// The light round the Artifact, which is never still, and never in a hurry.
#pragma once

#include <cmath>

#include "game_screen/screen.h"
#include "puzzles/turning.h"

namespace game {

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
        // It is large, and so faint and slow that nobody sees its steps.
        const auto drift = [&veil, &clock = s.clock, round, breath, way] {
            const double breaths = clock.now() / breath;
            veil.rotation = 360 * way * std::fmod(clock.now() / round, 1);
            veil.alpha = .425 - .275 * std::cos(M_PI * breaths);
        };
        drift();
        veil.every(140ms, drift);
    }
}

}  // namespace game
