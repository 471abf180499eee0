// The old computers: icons on a desktop, and windows. The topmost window alone answers; its cross or a tap
// beside it closes it. All of it is measured in the machine's own coarse pixels, from the top left corner of
// its glass.
#pragma once

#include <string>
#include <vector>

#include "game_screen/close_up.h"
#include "memory/texts.h"
#include "stage/text.h"

namespace game {

using stage::Align;

// All in English.
struct Letter {
    const char *from, *to, *date, *subject;
    std::vector<const char*> paragraphs;
};

// A tube has one colour; its windows are made of it, from the brightest to the darkest.
struct Tube {
    std::string_view wallpaper, glass;  // what shines behind it, and what is mirrored in it
    stage::Colour bright, edge, line, raised, face;
};
inline constexpr Tube greenTube{.wallpaper = "computer/wallpaper",
                                .glass = "computer/glass",
                                .bright = {.44, .94, .68},
                                .edge = {.30, .62, .47},
                                .line = {.2, .42, .34},
                                .raised = {.10, .22, .18},
                                .face = {.03, .085, .07, .97}};
inline constexpr Tube blueTube{.wallpaper = "computer/rings",
                               .glass = "computer/coldgloss",
                               .bright = {.58, .86, 1},
                               .edge = {.32, .56, .74},
                               .line = {.2, .37, .52},
                               .raised = {.10, .20, .30},
                               .face = {.03, .07, .12, .97}};

class Computer : public CloseUp {
  public:
    class Window;
    static constexpr double across = 512, down = 384, lineHeight = 16;

  protected:
    // The screen's background shows the machine, with a hole for its "glass".
    Computer(Screen& screen, const Tube& tube);
    // Hidden until it is opened. It comes up in the middle.
    Window& window(const std::string& id, std::string title, Point size);
    void open(Window& window);
    void close();  // the topmost
    void icon(std::string id, std::string_view picture, Point at, std::string label,
              std::function<void()> act);
    // The mail program: on the left all correspondences, on the right the chosen one, letter by letter.
    Window& mail(const std::vector<std::vector<Letter>>& correspondences);
    double lineStep() const { return lineHeight * letters(0, Align::left).lineSpacing; }
    const pendrel::Texts& texts;
    const Tube& tube;
    stage::Group& desktop;  // the icons

  private:
    stage::TextStyle letters(double width, Align align, double size = lineHeight) const;
    void click() { s.play("Mouse_Click_Soft"); }
    void tappedBeside(Point at);

    stage::Group& windows;
    stage::Rectangle& shade;  // lies beneath the topmost window and keeps taps from all the others
    std::vector<Window*> opened;
};

// What it holds is measured from its own top left corner.
class Computer::Window : public stage::Group {
  public:
    Window(stage::Group& parent, Computer& machine, const std::string& id, std::string title, Point size);
    // Lines break at the box's width.
    stage::Text& print(const Box& box, std::string words, Align align = Align::left,
                       double size = lineHeight);
    stage::Object& button(std::string id, const Box& box, std::string label, std::function<void()> act);
    void closeButton(std::string id, const Box& box);
    stage::Picture& picture(std::string_view file, const Box& box);
    // Rows that lie under what is written on them. The one that was tapped last is lit; at first it is
    // number `lit`, or none for 0.
    void choices(const std::string& id, const std::vector<Box>& rows, int lit,
                 std::function<void(int)> chosen);
    // Twelve keys as on a telephone, below a field that shows what is typed: four figures at most. Gives back
    // the field.
    stage::Text& keypad(const std::string& id, Point at, std::function<void(stage::Text& field)> enter);
    // A long text that is pulled up and down.
    stage::Group& page(std::string id, const Box& box, std::string words);
    void staysOpen();  // it has no cross, and taps beside it do nothing
    bool closes() const { return cross.alpha > 0; }

    static constexpr double titleHeight = 22;

  private:
    Computer& machine;
    stage::Group& cross;
};

}  // namespace game
