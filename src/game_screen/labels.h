// The box in which the player's remarks appear, and the small one that names the selected item.
#pragma once

#include <string>

#include "stage/text.h"
#include "stage/things.h"

namespace game {

class Game;

class Labels {
  public:
    explicit Labels(Game& game);

    void remark(const std::string& text, stage::Time length);     // in the player's language already
    void followUp(const std::string& text);                       // once that one has been read
    const std::string& shownRemark() const { return remarkNow; }  // empty when none is on show

    void showItem(const std::string& name);
    void hideItem();
    void fadeItem();  // an item counts as in use until the fade has ended
    bool showsItem() const;

  private:
    void show(stage::Group& layer, const std::string& panel, const stage::Box& box, const std::string& text,
              double size);
    Game& game;
    std::string remarkNow, remarkNext;
    stage::Timer remarkEnd;
};

}  // namespace game
