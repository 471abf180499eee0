// Keys, game controllers and the mouse as buttons under names of the game's own choice:
//     pendrel.input.add("jump", {"space", "buttonA"});
//     pendrel.events.listen<InputEvent>(*this, [](const auto& e) {
//         if (e.button == "jump" && e.phase == ButtonState::justPressed) ...
// Each button goes through its states once a frame, also while the framework is paused.
#pragma once

#include <map>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "framework/system.h"
#include "stage/stage.h"

namespace pendrel {

enum class ButtonState { none, justPressed, pressed, justReleased, released };

// What one or more keys do.
class Actions {
  public:
    void add(const std::string& action, const std::vector<std::string>& keys) {
        for (const auto& key : keys) actions[key].insert(action);
    }
    // A key without an action stands for itself.
    std::set<std::string> of(const std::string& key) const {
        const auto found = actions.find(key);
        return found == actions.end() ? std::set{key} : found->second;
    }

  private:
    std::map<std::string, std::set<std::string>> actions;
};

struct Button {
    void setPhase(bool isDown) { down = isDown, tapped |= isDown; }
    bool advance();  // whether that changed its state
    ButtonState state = ButtonState::none;
    bool down = false, tapped = false;  // tapped: since it was last looked at, however short that was
};

struct InputEvent {
    std::string button;
    ButtonState phase;
    int index;  // of the controller; the keyboard and the first one are 1
};

class Input : public System {
  public:
    explicit Input(Core& pendrel);
    ~Input() override;
    void update(double frames) override;

    void add(const std::string& action, const std::vector<std::string>& keys) { actions.add(action, keys); }
    void setKeyPhase(const std::string& key, bool down, int index = 1);
    bool getKeyPhase(const std::string& action, int index = 1) const;  // whether it is down
    ButtonState getButtonState(const std::string& action, int index = 1) const;
    void setButtonState(const std::string& action, ButtonState state, int index = 1);
    bool isButtonInState(const std::string& action, ButtonState state, int index = 1) const {
        return getButtonState(action, index) == state;
    }
    bool isButtonPressed(const std::string& action, int index = 1) const {
        return isButtonInState(action, ButtonState::pressed, index);
    }
    bool isButtonReleased(const std::string& action, int index = 1) const {
        return isButtonInState(action, ButtonState::released, index);
    }
    bool wasButtonJustPressed(const std::string& action, int index = 1) const {
        return isButtonInState(action, ButtonState::justPressed, index);
    }
    bool wasButtonJustReleased(const std::string& action, int index = 1) const {
        return isButtonInState(action, ButtonState::justReleased, index);
    }
    void clearStates() { buttons.clear(); }

    // While they are disabled, buttons keep their states.
    void enable() { isEnabled = true; }
    void disable() { isEnabled = false; }
    bool enabled() const { return isEnabled; }

    // --- Sticks: each has two axes, from -1 to 1.
    void registerAxis(const std::string& name, int number) { axes[name] = number; }
    void setAxisValue(int axis, double value, int index = 1);  // too little counts as none
    double getAxisValue(int axis, int index = 1) const;
    double getAxisValue(const std::string& axis, int index = 1) const;
    double getAxisDistance(const std::string& axis1, const std::string& axis2, int index = 1) const;
    // Where a stick points: 0 is up, 90 to the right. An axis at rest counts as it last stood; nothing when
    // it never moved.
    std::optional<double> getAxisAngle(const std::string& horizontal, const std::string& vertical,
                                       int index = 1);

  private:
    void stroke(stage::Point by);  // over the touch pad of a remote control, which counts as a key

    Core& pendrel;
    Actions actions;
    std::map<int, std::map<std::string, Button>> buttons;
    std::map<std::string, int> axes;
    std::map<int, std::map<int, double>> values;
    std::map<int, std::map<std::string, double>> lastValues;
    bool isEnabled = true;
};

struct MouseEvent {
    std::string button;
    ButtonState phase;
    stage::Point at;
};

// Its buttons are "primary", "secondary" and "middle".
class Mouse : public System {
  public:
    explicit Mouse(Core& pendrel);
    ~Mouse() override;
    void update(double frames) override;

    void add(const std::string& action, const std::vector<std::string>& buttons) {
        actions.add(action, buttons);
    }
    void setButtonPhase(const std::string& button, bool down);
    bool getButtonPhase(const std::string& button) const;  // whether it is down
    ButtonState getButtonState(const std::string& button) const;
    void setButtonState(const std::string& button, ButtonState state);
    bool isButtonInState(const std::string& button, ButtonState state) const {
        return getButtonState(button) == state;
    }
    bool isButtonPressed(const std::string& button) const {
        return isButtonInState(button, ButtonState::pressed);
    }
    bool isButtonReleased(const std::string& button) const {
        return isButtonInState(button, ButtonState::released);
    }
    bool wasButtonJustPressed(const std::string& button) const {
        return isButtonInState(button, ButtonState::justPressed);
    }
    bool wasButtonJustReleased(const std::string& button) const {
        return isButtonInState(button, ButtonState::justReleased);
    }
    stage::Point getPosition() const { return position; }
    void setPosition(stage::Point at);
    void show(bool seen = true);
    void hide() { show(false); }

  private:
    Core& pendrel;
    Actions actions;
    std::map<std::string, Button> buttons;
    stage::Point position;
};

}  // namespace pendrel
