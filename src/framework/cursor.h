// The looks of the mouse's pointer, by name. A window shows them itself; without one, a picture follows the
// mouse over the stage.
#pragma once

#include <map>
#include <optional>
#include <string>

#include "framework/system.h"
#include "stage/things.h"

namespace pendrel {

class Cursor : public System {
  public:
    explicit Cursor(Core& pendrel);

    struct Look {
        std::string picture;
        stage::Point hotSpot{};  // the pixel that points
        std::optional<stage::Point> size{};
    };
    void add(const std::string& name, Look look) { looks[name] = std::move(look); }
    const Look* get(const std::string& name) const;
    void set(const std::string& name);  // of no such cursor: the machine's own

    // --- The picture on the stage; nothing when there is none.
    std::optional<stage::Point> getPosition() const;
    void setPosition(stage::Point at);
    void translate(stage::Point by);
    double sensitivity = 1;                         // how far that moves it
    std::optional<stage::Point> getOffset() const;  // from its corner to where it points

  private:
    stage::Stage& stage;
    std::map<std::string, Look> looks;
    std::string current;
    stage::Ref<stage::Picture> picture;
};

}  // namespace pendrel
