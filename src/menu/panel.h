// One page of the menu, with the words and buttons that all pages are made of.
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "stage/stage.h"
#include "stage/text.h"
#include "stage/things.h"

namespace menu {

class Menu;
class Panel;
using Page = void (*)(Panel&);  // fills a panel

class Panel : public stage::Group {
  public:
    Panel(stage::Group& parent, Menu& menu, Page page);

    // A place of assets/layout/menu.txt.
    stage::Box place(const std::string& name) const;
    stage::Picture& picture(const std::string& name);
    void backdrop(std::string_view english);  // the plate that a page of settings stands on

    // Words are given in English and shown in the player's language. They shrink to fit their place.
    stage::Text& write(const stage::Box& place, std::string_view english, double size,
                       stage::Align align = stage::Align::centre);
    stage::Text& label(const std::string& name, std::string_view english);
    void choice(const std::string& name, std::string_view english, std::function<void()> action);
    // Anything that answers a tap.
    void react(stage::Object& thing, const std::string& name, std::function<void()> action);
    void back(Page page);

    void translate();  // when the language has changed

    Menu& menu;

  private:
    struct Words {
        stage::Text& text;
        std::string english;
    };
    std::vector<Words> words;
};

inline constexpr stage::Colour cream{.95, .91, .82}, dim{.72, .73, .7}, ink{.1, .07, .03};

}  // namespace menu
