// Questions to the player, above everything else. The clock goes on behind them.
#pragma once

#include <deque>
#include <functional>
#include <string>
#include <vector>

#include "stage/text.h"

namespace stage {

class Alerts {
  public:
    explicit Alerts(Stage& stage);

    // Up to two buttons; the answer is the button's index from 1. One alert at a time, the others wait.
    void ask(std::string title, std::string message, std::vector<std::string> buttons,
             std::function<void(int)> answer = {});
    bool isOpen() const { return !waiting.empty(); }
    void dismiss();  // without an answer
    void decline();  // answers with the last button
    std::string font = "label_latin";
    // Buttons are named "alert_1" and "alert_2", so that play scripts can tap them.

  private:
    struct Question {
        std::string title, message;
        std::vector<std::string> buttons;
        std::function<void(int)> answer;
    };
    void show();
    void answer(int button);
    Stage& stage;
    std::deque<Question> waiting;
    Ref<Group> panel;
    Point stageSize;  // for which the panel was built
};

}  // namespace stage
