// Panels beside doors. Each press of a dial brings its next mark; the door is free once all dials show what
// it wants.
#pragma once

#include <optional>
#include <span>
#include <string>

#include "game_screen/close_up.h"

namespace game {

class DialPanel : public CloseUp {
  public:
    struct Kind {
        pendrel::SaveKeys dials;  // from 1, like the places of the dials
        std::span<const int> wanted;
        int marks;
        std::string_view sheet;  // shows a dial with each mark, and then the same pressed
        SaveKey door;
        std::string_view locked, unlocked;
        std::optional<SoundName> press;  // each release sounds
    };
    void solve() override;

  protected:
    DialPanel(Screen& screen, const Kind& kind);
    virtual void opened() = 0;         // by the last press
    virtual void touchedWhenOpen() {}  // it asks for nothing any more
    // Also as they are seen from afar, with the pictures of their folder.
    static void showDials(Screen& screen, const Kind& kind, const std::string& folder = {});

  private:
    bool isLocked() const { return s.is(kind.door, kind.locked); }
    void touch(int dial, const stage::Touch& touch);
    void openWhenSet();
    const Kind& kind;
    std::optional<int> pressed;
};

// Five dials with one to four stripes, as many as the parking bays of their numbers have.
class SectionPanel : public DialPanel {
  public:
    explicit SectionPanel(Screen& screen);

  private:
    void opened() override;
    void touchedWhenOpen() override;
};

// Twelve dials with balls: 1 small and white, 2 medium and red, 3 large and black. They lie as in the models
// of two molecules, one in the laboratory and one among the chemicals.
class ServerPanel : public DialPanel {
  public:
    explicit ServerPanel(Screen& screen);
    // The same dials as they are seen from before the door.
    static void show(Screen& screen);

  private:
    void opened() override { returnAfter(2500ms); }
};

}  // namespace game
