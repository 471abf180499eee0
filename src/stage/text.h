// Written words, in the game's own fonts. A letter that one font lacks comes from the next.
#pragma once

#include <string>

#include "stage/object.h"

namespace stage {

enum class Align { left, centre, right };

struct TextStyle {
    std::string font = "label_latin";  // a file of assets/fonts, without its ending
    double size = 16;                  // in content units
    Colour colour = white;
    Align align = Align::left;
    double wrap = 0;                   // width at which lines break; 0: one line
    double lineSpacing = 1;
};

class Text : public Object {
  public:
    Text(Group& parent, std::string text, TextStyle style);
    void set(std::string text);
    const std::string& text() const { return words; }
    TextStyle style;
    // Makes the text no wider and no higher than this, shrinking it when it must.
    void fitInto(double width, double height);
    void draw(Painter&, const Affine& toStage, double alpha) override;

  private:
    struct Layout;
    std::shared_ptr<Layout> layout;
    void arrange();
    std::string words;
    double maxWidth = 0, maxHeight = 0;
};

}  // namespace stage
