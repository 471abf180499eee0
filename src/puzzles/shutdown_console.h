// The shutdown console: pages on a great black glass, from the menu to the last question. What follows a yes
// cannot be stopped.
#pragma once

#include <memory>

#include "game_screen/close_up.h"
#include "names/numbers.h"
#include "puzzles/calibration.h"
#include "puzzles/console_gauges.h"
#include "puzzles/console_glass.h"
#include "stage/controls.h"

namespace game {

class ShutdownConsole : public CloseUp {
  public:
    explicit ShutdownConsole(Screen& screen);
    std::string code() const override { return std::string(numbers::console); }
    void keyPressed(const std::string& key) override;

  private:
    using Page = void (ShutdownConsole::*)();
    void show(Page next, Time fade);
    void change(Page next);
    void turnTo(Page next);  // as a button does

    // --- The pages
    void menu();
    void systemStatus();
    void timeline();
    void energyGraph();
    void logFile();
    void keypad();
    void calibration();
    void prompt();
    void shutdown();
    Page nextStep() const;  // of the way to the shutdown

    // --- What they do
    void typed(const std::string& key);
    void enterCode();
    Script calibrate(stage::Object& onward);
    Script shutDown(stage::Rectangle& bar);
    void breakLoose();

    // --- What they are made of; boxes are parts of the great glass
    Box at(const Box& part) const { return glass.at(part); }
    Point at(Point part) const { return glass.at(part); }
    stage::Text& print(const char* english, const Box& part, double size, Align align = Align::centre);
    stage::Object& button(std::string id, std::string label, const Box& part, double size,
                          std::function<void()> act, Colour letters = paleCyan);
    void backButton(std::string id);
    stage::ScrollView& scroll(std::string id, const Box& part);
    void article(std::string id, const char* title, std::string words, double size);
    using Rows = std::vector<std::pair<std::string, std::string>>;
    void list(std::string id, const char* title, const Box& part, const Rows& rows);

    const Box glass;
    ConsoleGauges gauges;
    stage::Picture& gloss;  // before whatever the great glass shows
    stage::Group* page = nullptr;

    std::string entry;
    stage::Text* codeField = nullptr;
    stage::Rectangle* verdict = nullptr;

    bool calibrationBegun = false;
    std::unique_ptr<CalibrationRun> run;  // while the marker drifts
};

}  // namespace game
