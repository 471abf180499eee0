/*
 * Builds a desktop inside a glass that is scaled to its place on the screen, and stacks windows
 * over it. A window is made hidden and then filled; open shows it and puts it last in the list,
 * close hides it and gives the turn to the one before. One invisible shade is moved to right
 * beneath the last window, so that taps beside it end there and not at icons or other windows.
 * Windows call back into the computer for letters, clicks and closing, and take their colours from
 * its tube.
 */
#include "puzzles/computer.h"

#include <algorithm>

#include "game_screen/game.h"
#include "puzzles/monitor_letters.h"
#include "stage/controls.h"

namespace game {

using stage::Colour;

constexpr Colour chosenRow{47 / 255., 128 / 255., 249 / 255.};
constexpr double keyGap = 6;

// --- The desktop

static stage::Group& addGlass(Screen& s, const Tube& tube) {
    auto& glass = s.group.add<stage::Group>();
    const Box place = s.placeOf("glass");
    glass.place({place.left, place.top, Computer::across, Computer::down});
    // All within counts in 512 by 384 pixels, whatever the screen: on a place 256 wide, the scale
    // is .5.
    glass.scaleX = place.width / glass.width, glass.scaleY = place.height / glass.height;
    glass.clips = true;
    glass.add<stage::Picture>(std::string(tube.wallpaper), Box{0, 0, glass.width, glass.height});

    // Over all that it will show: what it mirrors, a shimmer, for a tube is never quite still, and its frame.
    s.group.add<stage::Picture>(std::string(tube.glass), place);
    auto& shimmer = s.group.add<stage::Rectangle>(place, tube.bright);
    shimmer.blend = stage::Blend::screen;
    shimmer.every(90ms, [&s, &shimmer] { shimmer.alpha = s.game.stage.random(.005, .02); });
    // Comes after the glass, so that the machine lies over it and shows it only through the hole.
    s.background();
    return glass;
}

// The order of the members counts. The glass is made on the way to the desktop; windows then join
// the same glass after the icons and so lie over them; the shade goes in among the windows, where
// it can be moved between them.
Computer::Computer(Screen& screen, const Tube& tube)
    : CloseUp(screen),
      texts(s.game.texts),
      tube(tube),
      desktop(addGlass(s, tube).add<stage::Group>()),
      windows(desktop.parent->add<stage::Group>()),
      shade(windows.add<stage::Rectangle>(Box{0, 0, across, down})) {
    // As it can't be seen, hitTestable alone decides whether it catches taps. open and close
    // switch it.
    shade.alpha = 0;
    shade.blockInput();
    shade.hitTestable = false;  // while no window is open
    shade.onTap = [this](const stage::Tap& tap) {
        if (!rests()) tappedBeside(tap.at);
    };
}

stage::TextStyle Computer::letters(double width, Align align, double size) const {
    auto style = monitorLetters(texts, size, align, 1.4);
    style.wrap = width;
    return style;
}

void Computer::icon(std::string id, std::string_view picture, Point at, std::string label,
                    std::function<void()> act) {
    constexpr double size = 48, width = 124;
    // A tap counts on the whole group, 124 by 80 with both lines of the label. The picture has a
    // margin of (124 - 48) / 2 = 38 on either side.
    auto& icon = desktop.add<stage::Group>();
    icon.place({at.x, at.y, width, size + 2 * lineHeight});
    icon.name = std::move(id);
    icon.add<stage::Picture>("computer/" + std::string(picture), Box{(width - size) / 2, 0, size, size});
    icon.add<stage::Text>(std::move(label), letters(width, Align::centre))
        .place({0, size, width, 2 * lineHeight});
    tapped(icon, [this, act = std::move(act)] {
        click();
        act();
    });
}

// --- Opening and closing

Computer::Window& Computer::window(const std::string& id, std::string title, Point size) {
    auto& made = windows.add<Window>(*this, id, std::move(title), size);
    // close only hides a window again, so it can be opened once more with all that it holds.
    made.alpha = 0;
    return made;
}

void Computer::open(Window& window) {
    window.alpha = 1;
    opened.push_back(&window);
    shade.hitTestable = true;
    // The shade goes first and the window after it; the other way round, the shade would keep taps
    // from the window itself.
    shade.toFront();
    window.toFront();
    rest(500ms);  // the second click of a slow double click would close it again, or press its button
}

// Needs an open window. With A and B open they lie as A, shade, B; afterwards B is hidden and A
// lies above the shade, ready to answer.
void Computer::close() {
    opened.back()->alpha = 0;
    opened.pop_back();
    shade.hitTestable = !opened.empty();
    if (opened.empty()) return;
    shade.toFront();
    opened.back()->toFront();
}

// Reached only through the shade, which catches taps only while a window is open, so the list is
// not empty here.
void Computer::tappedBeside(Point at) {
    if (!opened.back()->closes()) return;
    // Who taps the window beneath goes back to it rather than closing something.
    const Window* beneath = opened.size() > 1 ? opened[opened.size() - 2] : nullptr;
    // The tap is given in stage coordinates, while a window measures from its own corner in the
    // machine's pixels. Only the click depends on this: the topmost window closes either way.
    if (!beneath || !beneath->covers(beneath->fromStage(at))) click();
    close();
}

// --- Windows

static void stroke(stage::Group& on, Point from, Point to, const Colour& colour, double thickness = 1) {
    on.add<stage::Line>(std::vector{from, to}, thickness, colour);
}

Computer::Window::Window(stage::Group& parent, Computer& machine, const std::string& id, std::string title,
                         Point size)
    : Group(parent), machine(machine), cross(add<stage::Group>()) {
    name = id;
    // Rounded, so that a window of odd size still starts on a whole pixel. One of 492 by 324
    // stands at 10, 30.
    place({std::round((across - size.x) / 2), std::round((down - size.y) / 2), size.x, size.y});
    blockInput();
    hitTestable = false;  // but only while it is seen
    add<stage::Rectangle>(Box{4, 4, width, height}, Colour{0, 0, 0, .5});
    auto& frame = add<stage::Rectangle>(Box{0, 0, width, height}, machine.tube.face);
    frame.line = 1, frame.stroke = machine.tube.edge;
    add<stage::Rectangle>(Box{1, 1, width - 2, titleHeight - 1}, machine.tube.raised);
    auto& words = add<stage::Text>(std::move(title), machine.letters(0, Align::left));
    words.style.colour = machine.tube.bright;
    words.place({8, 3, words.width, lineHeight});
    // Three stripes, at 7, 11 and 15, run from the end of the title to just before the cross.
    for (double y = 7; y < titleHeight - 4; y += 4)
        stroke(*this, {words.box().right() + 8, y}, {width - 26, y}, machine.tube.line);

    cross.name = id + "_x";
    cross.place({width - 44, 0, 44, 32});  // larger than what is drawn, for fingers
    stroke(cross, {27, 6}, {37, 16}, machine.tube.bright, 2);
    stroke(cross, {27, 16}, {37, 6}, machine.tube.bright, 2);
    // The initialiser list made the cross before the frame and the title bar, which would
    // otherwise lie over it.
    cross.toFront();
    // close takes the topmost window. That is this one, since the shade keeps taps from the
    // crosses of the others.
    machine.tapped(cross, [&machine] {
        machine.click();
        machine.close();
    });
}

// closes() reads this alpha, so hiding the cross also makes tappedBeside leave the window alone.
void Computer::Window::staysOpen() { cross.alpha = 0; }

// Only the width of the box limits the text; its height is not used. With both anchors at 0, the
// words start at the box's upper left corner.
stage::Text& Computer::Window::print(const Box& box, std::string words, Align align, double size) {
    auto& text = add<stage::Text>(std::move(words), machine.letters(box.width, align, size));
    text.anchorX = text.anchorY = 0;
    text.x = box.left, text.y = box.top;
    return text;
}

stage::Picture& Computer::Window::picture(std::string_view file, const Box& box) {
    return add<stage::Picture>("computer/" + std::string(file), box);
}

// --- What windows hold

namespace {
// Stands out until it is pressed.
class Button : public stage::Group {
  public:
    Button(stage::Group& parent, const Tube& tube, const Box& box, std::string label,
           const stage::TextStyle& style)
        : Group(parent),
          tube(tube),
          body(add<stage::Rectangle>(Box{0, 0, box.width, box.height}, tube.raised)),
          words(add<stage::Text>(std::move(label), style)) {
        place(box);
        stroke(*this, {0, 1}, {width, 1}, tube.edge, 2);
        stroke(*this, {1, 0}, {1, height}, tube.edge, 2);
        words.anchorX = 0;
    }
    // Up to the middle of the narrow gap to the next key: a finger must not get lost there.
    bool covers(Point local) const override {
        // A key of 48 by 30 answers on 54 by 36, which is 3 more on each side, so neighbours meet
        // without overlapping.
        return Box{-keyGap / 2, -keyGap / 2, width + keyGap, height + keyGap}.contains(local);
    }
    void draw(stage::Painter& painter, const stage::Affine& toStage, double alpha) override {
        // The look is worked out at each draw, so nothing has to be put back when the finger
        // leaves. As a number, held is 0 or 1 and moves the words by one pixel to the right and
        // down.
        const bool held = stage.isPressed(*this);
        body.fill = held ? tube.edge : tube.raised;
        words.x = held, words.y = height / 2 + held;
        Group::draw(painter, toStage, alpha);
    }

  private:
    const Tube& tube;
    stage::Rectangle& body;
    stage::Text& words;
};

// A text with a mark at its side that tells how far it has been pulled up.
class Page : public stage::ScrollView {
  public:
    Page(stage::Group& parent, const Tube& tube, const Box& box, std::string words,
         const stage::TextStyle& style)
        : ScrollView(parent, box), text(content().add<stage::Text>(std::move(words), style)) {
        text.place({0, 0, text.width, text.height});
        contentHeight = text.height;
        // As long as the share of the text that is seen: 284 of 1136 gives 284 * 284 / 1136 = 71.
        // For a short text, max keeps it from growing beyond the page. It belongs to the view and
        // not to the content, or it would be pulled along with the text.
        mark = &add<stage::Rectangle>(Box{width - 4, 0, 4, height * height / std::max(height, contentHeight)},
                                      tube.edge);
    }
    void draw(stage::Painter& painter, const stage::Affine& toStage, double alpha) override {
        mark->alpha = contentHeight > height;
        // With those numbers, the text pulled up to its end stands at -852 and the mark at 213, so
        // that its foot is at 284, the bottom of the page.
        mark->y = -content().y * height / contentHeight;
        ScrollView::draw(painter, toStage, alpha);
    }

  private:
    stage::Text& text;
    stage::Rectangle* mark;
};
}  // namespace

stage::Object& Computer::Window::button(std::string id, const Box& box, std::string label,
                                        std::function<void()> act) {
    auto& button =
        add<Button>(machine.tube, box, std::move(label), machine.letters(box.width, Align::centre));
    button.name = std::move(id);
    machine.tapped(button, [this, act = std::move(act)] {
        machine.click();
        act();
    });
    return button;
}

// The blanks make it another text than the OK of a question: French computers say "Fermer".
void Computer::Window::closeButton(std::string id, const Box& box) {
    button(std::move(id), box, machine.texts(" OK "), [&machine = machine] { machine.close(); });
}

void Computer::Window::choices(const std::string& id, const std::vector<Box>& rows, int lit,
                               std::function<void(int)> chosen) {
    constexpr double shine = .4;
    // A group of its own, so that numbering the rows and putting out their lights touches nothing
    // else in the window.
    auto& all = add<stage::Group>();
    for (const Box& row : rows) {
        // Taken before the row is added, so the first row is 1 and 0 is left to mean none.
        const int number = int(all.children.size()) + 1;
        auto& light = all.add<stage::Rectangle>(row, chosenRow);
        light.name = id + std::to_string(number);
        light.alpha = number == lit ? shine : 0;
        machine.tapped(light, [this, &all, &light, number, chosen] {
            machine.click();
            for (auto& other : all.children) other->alpha = other.get() == &light ? shine : 0;
            // Called for a tap on a row that is already lit, too, but not for the row that is lit
            // at first.
            chosen(number);
        });
    }
}

stage::Group& Computer::Window::page(std::string id, const Box& box, std::string words) {
    auto& page = add<Page>(machine.tube, box, std::move(words), machine.letters(box.width - 10, Align::left));
    page.name = std::move(id);
    return page;
}

stage::Text& Computer::Window::keypad(const std::string& id, Point at,
                                      std::function<void(stage::Text& field)> enter) {
    constexpr double wide = 48, high = 30;
    auto& frame = add<stage::Rectangle>(Box{at.x, at.y, 3 * wide + 2 * keyGap, 2 * lineHeight + 4},
                                        Colour{0, 0, 0, .4});
    frame.line = 1, frame.stroke = machine.tube.edge;
    auto& field = print({at.x + 8, at.y + 2, 0, 0}, "", Align::left, 2 * lineHeight);
    int count = 0;
    for (const std::string key : {"1", "2", "3", "4", "5", "6", "7", "8", "9", "C", "0", "arrow"}) {
        // Three keys to a row: "8" has count 7, so column 1 and row 2, which is 54 to the right
        // and 42 + 72 = 114 down. The 42 are the height of the field's frame, 36, and one gap.
        const Box box{at.x + count % 3 * (wide + keyGap), at.y + 42 + count / 3 * (high + keyGap), wide,
                      high};
        ++count;
        auto& button =
            add<Button>(machine.tube, box, key == "arrow" ? "->" : key, machine.letters(wide, Align::centre));
        button.name = id + key;
        // The key and enter are copied, as they are gone when this call ends; the field lives on
        // in the window.
        machine.tapped(button, [&s = machine.s, &field, key, enter] {
            constexpr SoundName taps[] = {"keyboard_tap_01", "keyboard_tap_02", "keyboard_tap_03"};
            // A key sounds even when the field is full and the figure is dropped. The arrow hands
            // over the field itself, so enter can read it and also change it.
            s.play(taps[s.game.stage.randomInt(0, 2)]);
            if (key == "arrow")
                enter(field);
            else if (key == "C")
                field.set("");
            else if (field.text().size() < 4)
                field.set(field.text() + key);
        });
    }
    return field;
}

// --- Mail

static std::string written(const Letter& letter, const pendrel::Texts& texts) {
    // Each piece is looked up in texts by itself and joined afterwards, since a Letter holds
    // English only.
    std::string all = texts("From:") + ' ' + texts(letter.from) + '\n' + texts("To:") + ' ' +
                      texts(letter.to) + '\n' + texts("Date:") + ' ' + texts(letter.date) + '\n' +
                      texts("Subject:") + ' ' + texts(letter.subject) + "\n\n";
    for (const char* paragraph : letter.paragraphs) all += texts(paragraph) + "\n\n";
    // The line break at the end lets the rule that mail draws between two letters start on a line
    // of its own.
    return all + "- " + texts(letter.from) + '\n';
}

// Each correspondence gets a row and a hidden page, all pages in the same place; a tap shows one
// and hides the others. A correspondence needs at least one letter, as the first one labels its
// row.
Computer::Window& Computer::mail(const std::vector<std::vector<Letter>>& correspondences) {
    auto& window = this->window("email_window_01", texts("Recovered emails (2)"), {492, 324});
    const auto idOf = [](int number) { return "email_scroll_" + std::to_string(number); };
    std::vector<Box> rows;
    // Rows stand 92 apart. The third ends at 214 + 86 = 300 of the window's 324, so a fourth would
    // not fit.
    for (std::size_t i = 0; i < correspondences.size(); ++i) rows.push_back({6, 30 + 92. * i, 166, 86});
    // The rows come before their words, which have to lie over the lights. The pages are not there
    // yet, so they are looked up by name at the tap; the count is copied because the list of rows
    // ends with this call.
    window.choices("email", rows, 0, [&window, idOf, count = int(rows.size())](int chosen) {
        for (int i = 1; i <= count; ++i) window.find(idOf(i))->alpha = i == chosen;
    });
    stroke(window, {177, 30}, {177, 318}, tube.edge);
    for (std::size_t i = 0; i < correspondences.size(); ++i) {
        const Letter& first = correspondences[i].front();
        window.print({rows[i].left + 6, rows[i].top + 3, rows[i].width - 12, 0},
                     texts(first.subject) + '\n' + texts(first.from) + '\n' + texts(first.date));
        std::string all;
        for (const Letter& letter : correspondences[i])
            all += (all.empty() ? "" : std::string(35, '_') + "\n\n") + written(letter, texts);
        // Numbered from 1, as choices numbers its rows, so that a tapped row finds its page.
        window.page(idOf(int(i) + 1), {184, 32, 302, 284}, all).alpha = 0;
    }
    return window;
}

}  // namespace game
