/*
 * Makes the widgets of a page and keeps its words translatable. Labels, titles and the words on
 * buttons all pass through write, which looks up the translation, scales and fits the text, and
 * records it with its English original. translate later walks these records and repeats the
 * lookup. Taps are attached through react, also for the buttons that choice and back make.
 */
#include "menu/panel.h"

#include "menu/menu.h"

namespace menu {

// The page function runs in the body, when the base, the menu and the empty list of words exist,
// so it may call any method of the panel.
Panel::Panel(stage::Group& parent, Menu& menu, Page page) : Group(parent), menu(menu) { page(*this); }

stage::Box Panel::place(const std::string& name) const { return menu.inner.at(menu.layout[name].box); }

stage::Picture& Panel::picture(const std::string& name) {
    return add<stage::Picture>("UI/hv_ui/" + name, place(name));
}

void Panel::backdrop(std::string_view english) {
    picture("panel").blockInput();
    picture("ornamental_bar1");
    write(place("title"), english, 30);
}

stage::Text& Panel::write(const stage::Box& place, std::string_view english, double size,
                          stage::Align align) {
    // Sizes are meant for an inner area 800 wide: 21 becomes 42 when it is 1600 wide.
    auto& made = add<stage::Text>(menu.texts(english), stage::TextStyle{.font = menu.texts.font(),
                                                                        .size = size * menu.inner.width / 800,
                                                                        .colour = cream,
                                                                        .align = align,
                                                                        .wrap = place.width});
    made.fitInto(place.width, place.height);
    made.x = place.middle().x, made.y = place.middle().y;
    // The English is copied, because it is the key for every later lookup and the caller's view
    // may not last.
    words.push_back({made, std::string(english)});
    return made;
}

stage::Text& Panel::label(const std::string& name, std::string_view english) {
    return write(place(name), english, 21);
}

// Replaces an earlier name and action of the same object.
void Panel::react(stage::Object& thing, const std::string& name, std::function<void()> action) {
    thing.name = name;
    thing.onTap = std::move(action);
}

void Panel::choice(const std::string& name, std::string_view english, std::function<void()> action) {
    const stage::Box box = place(name);
    react(add<stage::ImageButton>("UI/hv_ui/button", "UI/hv_ui/button_over", box), name, std::move(action));
    // The words keep 6% free at each side, 12% above and 20% below, so they sit a little higher
    // than the middle of the button.
    write(box.at({.06, .12, .88, .68}), english, 26);
}

void Panel::back(Page page) {
    choice("back_button", "Back", [this, page] { menu.open(page); });
}

// Changes the texts in place, so the references that pages hold stay good and colours set since
// then are kept.
void Panel::translate() {
    for (auto& [text, english] : words) {
        text.style.font = menu.texts.font();
        text.set(menu.texts(english));
    }
}

}  // namespace menu
