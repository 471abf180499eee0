/*
 * Sends presses, drags, wheel notches and hovering to a stage and checks which of its things hear
 * them. The fixture's listeners append their names to one string, so a single comparison shows
 * both who heard and in what order. Later children lie on top of earlier ones, and a listener's
 * return value decides whether a tap goes on to what is beneath. Many tests run once for fingers
 * and once for the mouse, since the two differ in how far a touch may stray. Pinch is tested by
 * itself, without a stage.
 */
#include <gtest/gtest.h>

#include "../folder.h"
#include "stage/controls.h"
#include "stage/pinch.h"
#include "stage/stage.h"
#include "stage/things.h"

using namespace stage;

// Listeners write down what they hear.
struct Input : testing::Test {
    // The order of these members matters: the stage is built from the folder, and root refers into
    // the stage.
    const Folder folder;
    Stage stage{{.documents = folder.documents, .silent = true, .seed = 1}};
    Group& root = *stage.root;
    std::string heard;

    void SetUp() override { stage.fingers = true; }

    template <class T>
    T& listen(T& thing, const std::string& name, bool ends = true) {
        // The value returned is the listener's verdict: true ends the tap here, false hands it on
        // to whatever lies beneath.
        thing.onTap = [=, this](const Tap&) { return heard += name, ends; };
        return thing;
    }
    Rectangle& box(Group& parent, const std::string& name, bool ends = true) {
        return listen(parent.add<Rectangle>(Box{100, 100, 100, 100}), name, ends);
    }
    std::string tap(Point at = {150, 150}) {
        // Cleared before the press, so that the answer holds this tap alone.
        heard.clear();
        stage.press(at);
        stage.release(at);
        return heard;
    }
};

TEST_F(Input, TapsGoDownUntilOneEndsThem) {
    box(root, "a");
    auto& middle = box(root, "b");
    auto& top = box(root, "c", false);
    root.add<Rectangle>(Box{0, 0, 300, 300});  // has no listener
    for (const bool fingers : {true, false}) {
        stage.fingers = fingers;
        // The plain rectangle on top hears nothing and lets the tap through. c hears it and passes
        // it on, b ends it, and a is never asked.
        EXPECT_EQ(tap(), "cb");
    }
    middle.stepsAside = [] { return true; };
    EXPECT_EQ(tap(), "ca");
    // With c at the back and b stepping aside, a is now uppermost. No time has passed since the
    // last tap, so a tap 20 units away is still taken for its double click.
    top.toBack();
    EXPECT_EQ(tap({170, 150}), "") << "a double click isn't meant for what has come up since";
    stage.step(Time{1000});
    EXPECT_EQ(tap({195, 150}), "a");
    listen(root.add<Rectangle>(Box{200, 100, 100, 100}), "d");
    // No time passes here either, but d begins at 200, to the right of the previous tap at 195, so
    // it was not uncovered by that tap.
    EXPECT_EQ(tap({205, 150}), "d") << "two keys may be hit in quick succession";
}

TEST_F(Input, WhatIsUnseenIsTouchedOnlyWhenItAsksForIt) {
    auto& group = root.add<Group>();
    auto& thing = box(group, "x");
    thing.alpha = 0;
    EXPECT_EQ(tap(), "");
    thing.hitTestable = true;
    EXPECT_EQ(tap(), "x");
    // The thing still asks to be touched, but an unseen parent outweighs that.
    group.alpha = 0;
    EXPECT_EQ(tap(), "");
}

TEST_F(Input, HitsFollowTheShapeAndItsTurns) {
    auto& turned = listen(root.add<Rectangle>(Box{0, 0, 100, 10}), "turned");
    // Turned about its middle, the bar reaches 50 units along the diagonal, to about (135, 135).
    // (130, 130) is 42 from the middle and hits; (130, 100) lies 21 beside the axis, where the bar
    // is only 5 deep.
    turned.anchorX = turned.anchorY = .5;
    turned.x = turned.y = 100;
    turned.rotation = 45;
    // (300, 145) is 45 from the centre. (340, 140) is 57 away and misses, though it lies within
    // the square around the circle.
    listen(root.add<Circle>(Point{300, 100}, 50), "circle");
    // The last corner cuts a notch, so (420, 100) is inside the surrounding box but outside the
    // shape.
    listen(root.add<Polygon>(std::vector<Point>{{400, 50}, {500, 50}, {500, 150}, {450, 70}}), "polygon");
    auto& group = root.add<Group>();
    // Mirrored and doubled, the box from 10 to 30 covers 100 - 60 to 100 - 20, which is 40 to 80
    // on the stage. Unmirrored it would lie at 120 to 160, where the second tap finds nothing.
    group.x = 100, group.y = 300, group.scaleX = -2;
    listen(group.add<Rectangle>(Box{10, 0, 20, 20}), "mirrored");
    auto& window = root.add<Group>();
    window.place({200, 300, 50, 50});
    // The child is 100 wide, but its window ends at 250, so 240 hits and 260 doesn't.
    window.clips = true;
    listen(window.add<Rectangle>(Box{0, 0, 100, 100}), "clipped");

    const struct {
        Point at;
        std::string hit;
    } cases[] = {
        {{130, 130}, "turned"},  {{130, 100}, ""}, {{300, 145}, "circle"},  {{340, 140}, ""},
        {{490, 100}, "polygon"}, {{420, 100}, ""}, {{60, 310}, "mirrored"}, {{140, 310}, ""},
        {{240, 340}, "clipped"}, {{260, 340}, ""},
    };
    stage.fingers = false;
    for (const auto& c : cases) EXPECT_EQ(tap(c.at), c.hit) << c.at.x << ", " << c.at.y;
    stage.fingers = true;
    // This point is about 7 units outside the circle's rim. The next one is about 31 outside and
    // means nothing even for a finger.
    EXPECT_EQ(tap({340, 140}), "circle") << "a finger that hits nothing means what lies beside";
    EXPECT_EQ(tap({340, 170}), "");
}

TEST_F(Input, ATapFollowsNoDragAndAClickNeedsItsPress) {
    box(root, "left");
    listen(root.add<Rectangle>(Box{200, 100, 100, 100}), "right");
    const auto drag = [&](Point from, Point over, Point to) {
        heard.clear();
        stage.press(from);
        stage.drag(over);
        stage.release(to);
        return heard;
    };
    EXPECT_EQ(drag({150, 150}, {155, 150}, {150, 150}), "left");
    // The finger comes back to where it began, but having strayed 100 units it was a drag, and no
    // tap follows. Five units, as above, are forgiven.
    EXPECT_EQ(drag({150, 150}, {250, 150}, {150, 150}), "");
    EXPECT_EQ(drag({195, 150}, {203, 150}, {203, 150}), "left") << "a slip doesn't change what is meant";
    stage.fingers = false;
    EXPECT_EQ(drag({195, 150}, {203, 150}, {203, 150}), "left");
    // For the mouse the way between doesn't matter: the button went down and up on the same thing.
    // Below it comes up on another, and neither hears a click.
    EXPECT_EQ(drag({150, 150}, {250, 150}, {150, 150}), "left");
    EXPECT_EQ(drag({150, 150}, {250, 150}, {250, 150}), "");
}

TEST_F(Input, WhoTakesATouchKeepsItUntilItEnds) {
    const auto follow = [&](Object& thing, const std::string& name) {
        thing.onTouch = [=, this](const Touch& touch) {
            // The phase serves as an index into the letters: began, moved, ended, cancelled.
            // Returning true claims the touch.
            return heard += name + "bmec"[touch.phase] + ' ', true;
        };
    };
    follow(box(root, ""), "1");
    Ref<Rectangle> other = root.add<Rectangle>(Box{200, 100, 100, 100});
    follow(*other, "2");
    auto& aside = box(root, "");
    follow(aside, "3");
    // It lies on top of the first box but lets touches through, so no 3 may appear in what is
    // heard.
    aside.stepsAside = [] { return true; };

    stage.press({150, 150}, 1);
    stage.press({250, 150}, 2);
    // The fingers change places, each moving onto the other's box, yet the moves go to whoever
    // took the touch at its beginning.
    stage.drag({250, 150}, 1);
    stage.drag({150, 150}, 2);
    stage.release({250, 150}, 1);
    stage.drag({150, 150}, 1);  // long gone
    EXPECT_EQ(heard, "1b 2b 1m 2m 1e ");

    heard.clear();
    // Finger 2 is the one still down. Its cancellation closes the touch, so the release that
    // follows is not heard.
    stage.cancelTouches();
    stage.release({150, 150}, 2);
    EXPECT_EQ(heard, "2c ");

    heard.clear();
    stage.fingers = false;
    stage.press({150, 150});
    // Hovering implies that no button is held, so the missing release is made up for by an end,
    // and the drag after it belongs to nobody.
    stage.hover({50, 50});  // the mouse comes back with its button up
    stage.drag({150, 150});
    EXPECT_EQ(heard, "1b 1e ");

    heard.clear();
    stage.press({250, 150});
    // Removed in mid-touch, it hears neither move nor end, and the box now under the pointer
    // doesn't inherit the touch.
    other->remove();
    stage.drag({150, 150});
    stage.release({150, 150});
    EXPECT_EQ(heard, "2b ");
}

TEST_F(Input, AListenerRemembersFromOneTouchToTheNext) {
    // The lambda changes its own captured point, so the stored listener itself has to be called.
    // On a fresh copy for each event, from would be 0 again and the second number 140 instead of
    // 30.
    box(root, "").onTouch = [this, from = Point{}](const Touch& touch) mutable {
        if (touch.phase == Touch::began) from = touch.at;
        heard += std::to_string(int(touch.at.x - from.x)) + ' ';
    };
    stage.press({110, 150});
    stage.drag({140, 150});
    stage.release({130, 150});
    EXPECT_EQ(heard, "0 30 20 ");
}

TEST_F(Input, AFrozenGroupSwallowsEverything) {
    auto& below = box(root, "below");
    below.onTouch = [&](const Touch&) { return heard += "touch", true; };
    below.onMouse = [&](const Mouse&) { return heard += "mouse", true; };
    auto& leaving = root.add<Group>();
    auto& door = box(leaving.add<Group>(), "door");
    door.blockInput();
    door.stepsAside = [] { return true; };
    // Neither stepping aside nor a child's own blocking counts any more: the frozen group takes
    // the input, and the box beneath hears no tap, touch or mouse.
    leaving.frozen = true;
    for (const bool fingers : {true, false}) {
        stage.fingers = fingers;
        EXPECT_EQ(tap(), "");
        EXPECT_EQ(stage.tappable({150, 150}), nullptr);
    }
}

TEST_F(Input, AListenerMayReplaceItselfAndRemoveItsGroup) {
    Group& group = root.add<Group>();
    auto& thing = box(group, "");
    // Assigning onTap replaces the function that is running, and word is read after that. The
    // caller must therefore keep the running listener alive until it returns; the second one even
    // removes its own group.
    thing.onTap = [&, word = std::string("a long enough word to live on the heap")](const Tap&) {
        thing.onTap = [&](const Tap&) { return group.remove(), heard += "second", true; };
        return heard += word, true;
    };
    EXPECT_EQ(tap(), "a long enough word to live on the heap");
    EXPECT_EQ(tap(), "second");
    EXPECT_EQ(tap(), "");
    EXPECT_TRUE(root.children.empty());
}

TEST_F(Input, AScrollViewStaysWithinItsContentAndRowsThatWereDraggedAreNotMeant) {
    auto& view = root.add<ScrollView>(Box{100, 100, 100, 100});
    // 150 units of content in a view of 100 leave a range from -50 to 0. The drag of 80 upwards
    // stops at -50, and ten notches back stop at 0.
    view.contentHeight = 150;
    listen(view.content().add<Rectangle>(Box{0, 0, 100, 150}), "row");
    for (const bool fingers : {true, false}) {
        stage.fingers = fingers;
        EXPECT_EQ(tap(), "row");
        heard.clear();
        stage.press({150, 190});
        stage.drag({150, 110});
        stage.release({150, 110});
        EXPECT_EQ(view.content().y, -50);
        EXPECT_EQ(heard, "");
        stage.wheel({150, 150}, 10);
        EXPECT_EQ(view.content().y, 0);
    }
}

TEST_F(Input, ASliderStaysInTheHandThatHoldsItsRim) {
    auto& slider = root.add<Slider>(Box{100, 100, 240, 40}, "", "");  // its handle runs from 120 to 320
    slider.setValue(50);
    // At 50 the handle's middle is at 220, so this press holds it 15 units off centre and changes
    // nothing. Dragging 20 to the left puts the middle at 200, which is 80 of 200 units, or 40.
    stage.press({235, 110});
    EXPECT_EQ(slider.value(), 50);
    stage.drag({215, 110});
    EXPECT_EQ(slider.value(), 40);
    // Far beyond the end of the track the value stops at 100. The next press is nowhere near the
    // handle, which comes to 130: 10 of 200 units, or 5.
    stage.release({400, 50});
    EXPECT_EQ(slider.value(), 100);
    stage.press({130, 110});
    EXPECT_EQ(slider.value(), 5) << "it comes to who touches its track";
}

TEST_F(Input, AWheelMissesNoNotchHoweverQuicklyTheyCome) {
    auto& wheel = root.add<Wheel>(Box{100, 100, 100, 80}, std::vector<std::string>(9, "row"), TextStyle{}, 4);
    // The notches add up to -2, the two halves counting as one, and a negative notch moves
    // forward: from 4 to 6.
    for (const double notch : {-1., -1., -.5, -.5, 0., 1.}) stage.wheel({150, 140}, notch);
    EXPECT_EQ(wheel.selected(), 6);
}

TEST(Pinch, TellsHowTwoFingersSpread) {
    struct Case {
        Touch::Phase phase;
        int finger;
        double x;
        std::string heard;
    };
    Pinch pinch;
    std::string heard;
    // std::to_string writes six decimals; the first three characters, such as "2.0", are enough.
    pinch.onZoomIn = [&](const auto& step) { heard = "in " + std::to_string(step.spread()).substr(0, 3); };
    pinch.onZoomOut = [&](const auto& step) { heard = "out " + std::to_string(step.spread()).substr(0, 3); };
    // The first move with both fingers down is silent and sets the distance, here 11 - 1 = 10. At
    // 21 it is 20, a spread of 2.0; unchanged it is 1.0 and counts as in; back at 10 it is 0.5.
    // After a cancelled finger returns, its first move is silent again.
    for (const auto& [phase, finger, x, words] : {Case{Touch::began, 1, 0, ""},
                                                  {Touch::moved, 1, 1, ""},
                                                  {Touch::began, 2, 10, ""},
                                                  {Touch::moved, 2, 11, ""},
                                                  {Touch::moved, 2, 21, "in 2.0"},
                                                  {Touch::moved, 1, 1, "in 1.0"},
                                                  {Touch::moved, 1, 11, "out 0.5"},
                                                  {Touch::cancelled, 1, 11, ""},
                                                  {Touch::moved, 1, 12, ""},
                                                  {Touch::began, 1, 11, ""},
                                                  {Touch::moved, 1, 1, ""},
                                                  {Touch::moved, 1, 11, "out 0.5"}}) {
        heard.clear();
        // touch() gives a value exactly when one of the listeners was called.
        EXPECT_EQ(pinch.touch({phase, {x, 0}, {}, finger}).has_value(), !words.empty());
        EXPECT_EQ(heard, words) << "finger " << finger << " at " << x;
    }
}
