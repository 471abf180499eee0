#include "puzzles/document.h"

#include <algorithm>

#include "game_screen/game.h"

namespace game {

static stage::Object& lay(Screen& s, double shape) {
    const std::string name = "scene" + std::to_string(s.number) + "_" + s.game.texts.language();
    return s.group.add<stage::Picture>(s.file(name),
                                       Box{s.inner.left, s.inner.top, s.inner.width, s.inner.width * shape});
}

Document::Document(Screen& screen, double shape) : CloseUp(screen), page(lay(screen, shape)) {
    page.name = "base";
    worked(page, [this](const stage::Touch& touch) { pull(touch); });
    s.coverMargins();
}

// The page follows at three quarters of the way, as far as it fills the screen.
void Document::pull(const stage::Touch& touch) {
    if (touch.phase == stage::Touch::moved)
        page.y =
            std::clamp(page.y + (touch.at.y - finger) * .75, s.inner.bottom() - page.height, s.inner.top);
    finger = touch.at.y;
}

}  // namespace game
