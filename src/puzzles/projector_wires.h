// The wires inside the projector: twelve leads in two rows of plugs. A lead that is put into another plug
// changes places with the one that was there.
#pragma once

#include <array>
#include <vector>

#include "game_screen/close_up.h"

namespace game {

// Which lead sits in which plug, without a screen. Both are counted from 1: 1 to 6 above, 7 to 12 below.
class ProjectorLeads {
  public:
    static constexpr int count = 12, inRow = 6;
    enum Colour { red, green, blue, yellow };
    static Colour colourOf(int lead);
    static bool isAbove(int lead);

    int plugOf(int lead) const { return plugs[lead]; }
    void put(int lead, int plug) { plugs[lead] = plug; }
    void move(int lead, int plug);  // the one that was there takes its old plug
    int leadIn(int plug) const;
    bool isTaken(int plug) const { return leadIn(plug) <= count; }
    bool isSolved() const;

  private:
    std::array<int, count + 1> plugs{};
};

class ProjectorWires : public CloseUp {
  public:
    explicit ProjectorWires(Screen& screen);

  private:
    struct Wire {
        int lead;
        std::vector<stage::Line*> shadow, strokes;
    };
    struct Joint {  // a rubber sleeve, where the wires of a colour become one
        ProjectorLeads::Colour colour;
        std::vector<stage::Line*> strokes;
    };
    void addWires(ProjectorLeads::Colour colour);
    void addJoint(ProjectorLeads::Colour colour);
    void addLead(int lead);
    void touch(int lead, const stage::Touch& touch);
    void release(int lead);
    void praise();
    void show();

    ProjectorLeads leads;
    bool isSolved;
    stage::Group* shadows;                                 // of all wires, below them all
    std::array<Point, ProjectorLeads::count + 1> middles;  // of the leads, in parts of the close-up
    std::array<stage::Group*, ProjectorLeads::count + 1> parts{};
    std::vector<Wire> wires;
    std::vector<Joint> joints;
};

// As they were left, on the picture of a screen that has the open machine at a distance.
void showProjectorWires(Screen& s);

}  // namespace game
