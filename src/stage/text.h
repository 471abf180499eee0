// Written words, in the game's own fonts. A letter that one font lacks comes from the next.
#pragma once

#include <memory>
#include <string>

#include "stage/object.h"

typedef struct _PangoFontMap PangoFontMap;
typedef struct _PangoLayout PangoLayout;

namespace stage {

enum class Align { left, centre, right };

struct TextStyle {
    std::string font = "label_latin";  // a file of assets/fonts, without its ending
    double size = 16;                  // in content units
    Colour colour = white;
    Align align = Align::left;
    double wrap = 0;  // width at which lines break; 0: one line
    double lineSpacing = 1;
    double glow = 0;  // how far the letters shine, as on an old monitor
};

// The fonts of one folder and no others, so that the game looks the same on every machine.
class Fonts {
  public:
    explicit Fonts(std::string folder) : folder(std::move(folder)) {}
    std::shared_ptr<PangoLayout> layout(const std::string& text, const TextStyle& style);

  private:
    std::string folder;
    std::shared_ptr<PangoFontMap> map;  // made for the first text
};

class Text : public Object {
  public:
    Text(Group& parent, std::string text, TextStyle style);
    void set(std::string text);
    const std::string& text() const { return words; }
    int lines() const;
    TextStyle style;  // its colour may change at any time, anything else before the next set()
    // Makes the text no wider and no higher than this, shrinking it when it must.
    void fitInto(double width, double height);
    void draw(Painter&, const Affine& toStage, double alpha) override;

  private:
    void arrange();
    void render(double scale, const Colour& ink);

    std::string words;
    double maxWidth = 0, maxHeight = 0;
    Point extent;  // of the lines; the object itself may be placed in a larger box
    std::shared_ptr<PangoLayout> layout;
    ImageRef picture;  // as it was last shown
    double pictureScale = 0;
    Colour pictureInk;
};

}  // namespace stage
