/*
 * Writes the remark box and the item label, each into its own layer of the game, through the
 * shared show(). Visibility is the layer's alpha, with no separate flag. A single timer,
 * remarkEnd, carries a remark from display to a waiting follow-up or to a fade, so each new remark
 * cancels it first.
 */
#include "game_screen/labels.h"

#include <algorithm>
#include <utility>

#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "game_screen/line_ends.h"

namespace game {

constexpr stage::Colour ink{.86, .83, .77, 1};

Labels::Labels(Game& game) : game(game) { game.remarkLayer.alpha = game.itemLabelLayer.alpha = 0; }

// Lines end where the speaker pauses, or are about equally long. There never are more of them for that.
static void breakWell(stage::Text& words) {
    const std::string text = words.text();
    const int lines = words.lines();
    // For two lines, a pause within .245 of the text from the middle can win over a blank right
    // there; the second try gives pauses no such advantage. A try that wraps into more lines is
    // dropped, and if both are, the text goes back to its own wrapping.
    for (const double pause : {.49 / lines, 0.}) {
        words.set(inLines(text, lines, pause));
        if (words.lines() <= lines) return;
    }
    words.set(text);
}

// Whatever was written there before gives way.
void Labels::show(stage::Group& layer, const std::string& panel, const Box& box, const std::string& text,
                  double size) {
    layer.clear();
    layer.add<stage::Picture>("UI/ingame_ui/labels_assets/" + panel, box);
    auto style = game.letters(size, ink);
    style.wrap = .9 * box.width;
    auto& words = layer.add<stage::Text>(text, style);
    // Each round takes 3% off the size and sets the text again, so that height and line count are
    // measured anew.
    for (; words.height > .74 * box.height || words.lines() > 2; words.set(text)) words.style.size *= .97;
    breakWell(words);
    words.x = box.middle().x, words.y = box.middle().y;
}

void Labels::remark(const std::string& text, Time length) {
    const double width = game.stage.width(), height = game.stage.height(), aspect = game.stage.aspect();
    const double margin = (aspect > 1.9 ? .18 : .12) * width;
    const Box box{margin, -.008 * height, width - 2 * margin, height / (aspect < 1.55 ? 5.5 : 4.5)};
    show(game.remarkLayer, aspect < 1.4 ? "main_label_02" : "main_label_01", box, text, 1 / 28.8);

    if (length <= 1000ms) length = 3000ms;
    const auto letters = std::ranges::count_if(text, [](char c) { return (c & 0xc0) != 0x80; });  // of UTF-8
    // 3000ms and 40 letters give 3600ms; 100 letters raise that to 5500ms.
    length = std::max<Time>(1.2 * std::min<Time>(length, 6000ms), letters * 55ms);
    auto& layer = game.remarkLayer;
    layer.hold(layer.alpha);  // the one before may be fading away
    layer.alpha = .88;
    remarkNow = text;
    // Drops a follow-up that is still waiting, so followUp() has to be called after remark().
    remarkNext.clear();
    remarkEnd.cancel();
    remarkEnd = layer.after(length, [this, &layer] {
        if (!remarkNext.empty()) return remark(std::exchange(remarkNext, {}), usualRemark);
        layer.fadeTo(0, 550ms);
        // The text counts as shown until the fade is over.
        remarkEnd = layer.after(550ms, [this] { remarkNow.clear(); });
    });
}

void Labels::followUp(const std::string& text) { remarkNext = text; }

void Labels::showItem(const std::string& name) {
    const double aspect = game.stage.aspect();
    // An aspect of 1.6 gives 2 / 1.54 - 1, about .3 of the width.
    const double share = 2 / (aspect > 1.65 ? (aspect + 10.025) / 7.5 : 1.54) - 1;  // of the window's width
    const double width = share * game.stage.width(), height = .2 * width;
    // It sits on the inventory bar and overlaps it by a third.
    const double bottom = .99 * game.inventory->top() + .33 * height;
    const Box box{(game.stage.width() - width) / 2, bottom - height, width, height};
    show(game.itemLabelLayer, "item_label", box, name, 1 / 36.);
    game.itemLabelLayer.hold(game.itemLabelLayer.alpha);
    game.itemLabelLayer.alpha = .85;
}

void Labels::hideItem() {
    game.itemLabelLayer.hold(game.itemLabelLayer.alpha);
    game.itemLabelLayer.alpha = 0;
}

void Labels::fadeItem() { game.itemLabelLayer.fadeTo(0, 200ms); }

bool Labels::showsItem() const { return game.itemLabelLayer.alpha > 0; }

}  // namespace game
