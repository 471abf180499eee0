// A thing of a game with an identity, a memory of what it did, and perhaps something to be seen. Make it with
// pendrel.addGameObject<Ghost>(...): it is then updated each frame until it is marked for removal.
#pragma once

#include <map>
#include <optional>
#include <string>
#include <vector>

#include "stage/object.h"

namespace pendrel {

class Core;
class GameObject;

struct GameEvent {
    std::string name;
    GameObject& gameObject;
};

class GameObject : public stage::Owner {
  public:
    // A visual goes off the stage together with its object.
    explicit GameObject(Core& pendrel, stage::Object* visual = nullptr);
    ~GameObject() override;
    virtual void update(double /*frames*/) {}

    const std::string id;
    std::string type;
    std::map<std::string, std::string> tags;
    stage::Object* getVisual() const { return visual.get(); }

    // --- Where it is: where its visual is, if it has one
    double getX() const { return visual ? visual->x : own.x; }
    double getY() const { return visual ? visual->y : own.y; }
    double getRotation() const { return visual ? visual->rotation : ownRotation; }
    void setPosition(double x, double y);
    void setRotation(double degrees);
    void translate(double x, double y) { setPosition(getX() + x, getY() + y); }
    void rotate(double degrees) { setRotation(getRotation() + degrees); }

    // --- What it did, in frames of its life
    int getFrames() const { return frames; }
    void flagActionAsPerformed(const std::string& action) { performed[action] = frames; }
    std::optional<int> getFrameActionWasPerformedOn(const std::string& action) const;
    std::optional<int> getFramesSinceActionWasPerformed(const std::string& action) const;

    // Looks along rays, from its own direction on over an arc (to the left when that is negative), and gives
    // back whom each meets. Only visuals can be met.
    std::vector<GameObject*> scanForObjects(double distance = 100, double arc = 360, double step = 10,
                                            bool draws = false);

    // Tells all who listen for a GameEvent.
    void fireEvent(const std::string& name);

    void markForRemoval() { marked = true; }  // at the next frame
    bool markedForRemoval() const { return marked; }

  private:
    friend class Core;
    Core& pendrel;
    stage::Ref<stage::Object> visual;
    stage::Point own;
    double ownRotation = 0;
    int frames = 0;
    bool marked = false;
    std::map<std::string, int> performed;
    std::vector<stage::Ref<stage::Object>> lines;
};

}  // namespace pendrel
