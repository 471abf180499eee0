/*
 * Queues questions and shows the first of them as a panel built from ordinary things of the stage.
 * ask puts a question in the queue, a tap or decline leads to answer, and dismiss removes the
 * question and shows the next. The front of the queue is the one on view, and the panel is rebuilt
 * from it whenever the stage changes its size.
 */
#include "stage/alert.h"

#include "stage/stage.h"
#include "stage/things.h"

namespace stage {

constexpr Colour shade{0, 0, 0, .6}, steel{.075, .085, .09, 1}, edge{.3, .31, .3, 1}, held{.2, .19, .15, 1},
    lamp{.93, .8, .56, 1}, paper{.78, .79, .77, 1};
constexpr double panelWidth = 400, margin = 26, buttonHeight = 50;

namespace {
class Button : public Rectangle {
  public:
    Button(Group& parent, const Box& box) : Rectangle(parent, box) {}
    void draw(Painter& painter, const Affine& toStage, double alpha) override {
        fill = stage.isPressed(*this) ? held : clear;
        Rectangle::draw(painter, toStage, alpha);
    }
};
}  // namespace

Alerts::Alerts(Stage& stage) : stage(stage) {
    // Runs at the end of each turn, so that things added meanwhile don't stay above the panel. It
    // holds this, so the object must stay where it is as long as the stage calls it.
    stage.atTurnEnd([this] {
        if (!panel) return;
        panel->toFront();
        if (stageSize != Point{this->stage.width(), this->stage.height()}) show();
    });
}

void Alerts::ask(std::string title, std::string message, std::vector<std::string> buttons,
                 std::function<void(int)> answer) {
    // At least one button is needed: show divides the panel's width by their number.
    if (buttons.empty()) buttons = {"OK"};
    waiting.push_back({std::move(title), std::move(message), std::move(buttons), std::move(answer)});
    if (waiting.size() == 1) show();
}

void Alerts::dismiss() {
    if (waiting.empty()) return;
    waiting.pop_front();
    if (panel) panel->remove();
    if (!waiting.empty()) show();
}

void Alerts::decline() {
    // Answers count from 1, so the number of buttons is also the index of the last.
    if (isOpen()) answer(int(waiting.front().buttons.size()));
}

void Alerts::answer(int button) {
    // Moved out first, since dismiss destroys the question. It is called last, when the queue is
    // in order again, so it may ask anew.
    const auto tell = std::move(waiting.front().answer);
    dismiss();
    if (tell) tell(button);
}

void Alerts::show() {
    const Question& question = waiting.front();
    stage.cancelTouches();
    stageSize = {stage.width(), stage.height()};
    if (panel) panel->remove();
    Group& all = stage.root->add<Group>();
    panel = all;

    auto& cover = all.add<Rectangle>(Box{0, 0, stage.width(), stage.height()}, shade);
    cover.blockInput();

    // The height is still 0; it is known only after the texts and buttons are laid out from the
    // top of the stage.
    auto& plate = all.add<Rectangle>(Box{(stage.width() - panelWidth) / 2, 0, panelWidth, 0}, steel);
    plate.line = 1;
    plate.stroke = edge;
    double y = margin;
    const auto write = [&](const std::string& words, double size, Colour colour) {
        if (words.empty()) return;
        auto& text =
            all.add<Text>(words, TextStyle{font, size, colour, Align::centre, panelWidth - 2 * margin});
        text.fitInto(panelWidth - 2 * margin, stage.height() * .6);
        text.place({plate.x + margin, y, text.width, text.height});
        y += text.height + margin / 2;
    };
    write(question.title, 21, lamp);
    write(question.message, 16, paper);
    y += margin / 2;

    const double width = panelWidth / double(question.buttons.size());
    for (std::size_t i = 0; i < question.buttons.size(); ++i) {
        // Each button after the first starts i pixels early and is i wider, so borders overlap.
        // Two buttons span 0 to 200 and 199 to 400 of the panel.
        auto& button =
            all.add<Button>(Box{plate.x + width * double(i) - double(i), y, width + double(i), buttonHeight});
        button.name = "alert_" + std::to_string(i + 1);
        button.line = 1;
        button.stroke = edge;
        button.onTap = [this, index = int(i) + 1] { answer(index); };
        auto& label = all.add<Text>(question.buttons[i], TextStyle{font, 17, lamp});
        label.fitInto(width - margin, buttonHeight);
        label.x = button.box().middle().x, label.y = button.box().middle().y;
    }
    plate.height = y + buttonHeight;

    const double down = (stage.height() - plate.height) / 2;
    // Centres all that was laid out from the top; the cover already fills the stage and stays.
    for (auto& thing : all.children)
        if (thing.get() != &cover) thing->y += down;
}

}  // namespace stage
