// The display tree: everything that is seen or touched is an Object in a Group.
#pragma once

#include <concepts>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "stage/geometry.h"
#include "stage/listener.h"
#include "stage/time.h"

namespace stage {

class Group;
class Image;
class Painter;
class Stage;
using ImageRef = std::shared_ptr<Image>;

// A shade takes away what a lamp gives, and is black where that is nothing. Its alpha is how bright the lamp
// is.
enum class Blend { normal, add, multiply, screen, shade };

struct Tap {
    Point at;
};
struct Touch {
    enum Phase { began, moved, ended, cancelled } phase;
    Point at, start;
    int finger = 0;
    Point by{};  // since the last touch of this finger that was told
    bool last() const { return phase == ended || phase == cancelled; }
};
struct Mouse {
    enum Kind { down, up, move, wheel } kind;
    Point at;
    double turn = 0;  // of the wheel, upwards positive
};

class Object : public Owner {
  public:
    explicit Object(Group& parent);
    explicit Object(Stage& stage);  // the root has no parent

    // Where the anchor (in fractions of the size) stands in the parent, and how the object is turned.
    double x = 0, y = 0, width = 0, height = 0;
    double anchorX = .5, anchorY = .5, scaleX = 1, scaleY = 1, rotation = 0;
    double alpha = 1;
    Colour tint = white;
    Blend blend = Blend::normal;
    std::string name;

    void place(const Box& box);  // fills the box, anchored at its top left corner
    Box box() const;             // the unturned box in the parent
    Affine toParent() const;
    Affine toStage() const;
    Point fromStage(Point at) const;  // in the object's own units, from its top left corner

    Time fadeTo(double alpha, Time length, Ease ease = Ease::linear, Clock::Action done = {});
    Time moveTo(double x, double y, Time length, Ease ease = Ease::linear, Clock::Action done = {});
    Time turnTo(double degrees, Time length, Ease ease = Ease::linear, Clock::Action done = {});
    // Any other number of an object: thing.animate(&Object::scaleX, 2, 300ms)
    template <class T>
    Time animate(double T::*number, double to, Time length, Ease ease = Ease::linear,
                 Clock::Action done = {}) {
        return Owner::animate(static_cast<T&>(*this).*number, to, length, ease, std::move(done));
    }

    void toFront();
    void toBack();
    // Takes the object off the stage and ends all that it owned. References to it hold until the turn is
    // over.
    void remove();
    bool onStage() const { return !ended(); }

    // --- Input.
    // Objects without a listener let everything through. An invisible object is touched only when
    // `hitTestable`; whatever lies in a group at alpha 0 is not touched at all.

    // A finger's tap, or a mouse press and release on the same object. Never follows a drag of a finger.
    Listener<const Tap&> onTap;
    // Asked before anything else: while it answers true, taps and presses pass as if nothing were here.
    std::function<bool()> stepsAside;
    // Raw touches, of fingers and of the mouse. Who answers true to `began` keeps the touch to its end.
    Listener<const Touch&> onTouch;
    Listener<const Mouse&> onMouse;
    bool hitTestable = false;
    // Lets nothing through to what lies beneath. Listeners that are set later take the place of these.
    void blockInput() {
        onTap = [] {};
        onTouch = [] {};
        onMouse = [] {};
        hitTestable = true;
    }

    virtual bool covers(Point local) const;  // in the object's own units, from its top left corner
    virtual void draw(Painter&, const Affine& toStage, double alpha) = 0;
    double seen() const { return blend == Blend::shade ? 1 - alpha : alpha; }  // how much of it is drawn
    bool isPrepared = false;  // drawn at alpha 0, too, so that its pictures are there when it is seen

    Stage& stage;
    Group* parent;

  protected:
    friend class Group;
    friend class Stage;
    virtual void endTree() { end(); }
};

class Group : public Object {
  public:
    explicit Group(Group& parent) : Object(parent) {}
    explicit Group(Stage& stage);  // the root

    // Makes an object on top of the others: group.add<Picture>("UI/logo").
    template <std::derived_from<Object> T, class... Arguments>
    T& add(Arguments&&... arguments) {
        auto made = std::make_unique<T>(*this, std::forward<Arguments>(arguments)...);
        T& thing = *made;
        children.push_back(std::move(made));
        return thing;
    }
    // The topmost child of that name, or null.
    Object* find(std::string_view name) const;
    template <class T>
    T* find(std::string_view name) const {
        return dynamic_cast<T*>(find(name));
    }
    void clear();

    // Everything in here answers taps, touches and the mouse with silence: what is being left takes no input.
    bool frozen = false;
    bool clips = false;  // shows and takes touches only within its own width and height

    std::vector<std::unique_ptr<Object>> children;

    void draw(Painter&, const Affine& toStage, double alpha) override;

  protected:
    void endTree() override;
};

}  // namespace stage
