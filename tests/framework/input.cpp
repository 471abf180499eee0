/*
 * Feeds raw events of keys, sticks, strokes and pointers into a stage and checks what the game's
 * input makes of them. States of buttons are read after a step of the stage, which carries them on
 * from frame to frame. Values of axes are read straight after the event, with no step between.
 */
#include "systems.h"

TEST_F(Systems, AButtonGoesThroughItsStates) {
    using enum pendrel::ButtonState;
    pendrel::Core core(stage);
    core.input.add("jump", {"space", "buttonA"});
    std::vector<pendrel::ButtonState> told;
    core.events.listen<pendrel::InputEvent>(core, [&](const auto& event) {
        if (event.button == "jump" && event.index == 2) told.push_back(event.phase);
    });
    const auto frame = [&] {
        stage.step(16ms);
        return core.input.getButtonState("jump", 2);
    };
    const auto press = [&](bool down) { stage.onKey({"buttonA", down, "Gamepad 2"}); };
    press(true);
    EXPECT_EQ(frame(), justPressed);
    EXPECT_EQ(frame(), pressed);
    EXPECT_TRUE(core.input.getKeyPhase("jump", 2) && !core.input.getKeyPhase("jump"));
    // The pause is not lifted again, so all that follows also shows that states go on changing
    // while the game is paused.
    core.pause();
    EXPECT_EQ(frame(), pressed);
    press(false);
    EXPECT_EQ(frame(), justReleased);
    press(true);
    // Pressed again right after justReleased, the button goes straight to pressed. A new
    // justPressed comes below, once it has been released.
    EXPECT_EQ(frame(), pressed);
    press(false);
    EXPECT_EQ(frame(), justReleased);
    EXPECT_EQ(frame(), released);
    // One entry for each change: the second frame of pressed, during the pause, adds none.
    EXPECT_EQ(told, (std::vector{justPressed, pressed, justReleased, pressed, justReleased, released}));
    press(true), press(false);
    EXPECT_EQ(frame(), justPressed) << "however short";
    EXPECT_EQ(frame(), justReleased);
    EXPECT_EQ(core.input.getButtonState("jump"), none) << "of the first controller";
}

TEST_F(Systems, AStickPointsWhereItIsPushed) {
    pendrel::Core core(stage);
    core.input.registerAxis("x", 1), core.input.registerAxis("y", 2);
    const auto push = [&](double x, double y) {
        stage.onAxis({1, x, ""}), stage.onAxis({2, y, ""});
        return core.input.getAxisAngle("x", "y");
    };
    EXPECT_EQ(push(1, .1), std::nullopt);
    EXPECT_EQ(core.input.getAxisValue("y"), 0);
    EXPECT_EQ(core.input.getAxisValue(1), 1);
    EXPECT_EQ(core.input.getAxisValue("unknown"), 0);
    for (const auto& [way, angle] :
         {std::pair{Point{1, -1}, 45}, {{1, 1}, 135}, {{-1, 1}, 225}, {{-1, -1}, 315}})
        EXPECT_NEAR(push(way.x, way.y).value_or(-1), angle, 1e-9);
    // The push before this one left y at -1. With y now 0 that height still counts, and with x at
    // 1 it gives 45 again. The very first push had no such height and gave no angle.
    EXPECT_NEAR(push(1, 0).value_or(-1), 45, 1e-9) << "as high as it last stood";
}

TEST_F(Systems, AStrokeOfTheRemoteControlIsAKey) {
    pendrel::Core core(stage);
    for (const auto& [by, key] :
         {std::pair{Point{-150, 150}, "left"}, {{150, 0}, "right"}, {{0, -150}, "up"}, {{9, 9}, "buttonA"}}) {
        stage.onStroke(by);
        stage.step(16ms);
        EXPECT_TRUE(core.input.wasButtonJustPressed(key)) << key;
        stage.step(50ms);
        // No event tells of a release: the key of a stroke comes up by itself as time passes.
        stage.step(16ms);
        EXPECT_TRUE(core.input.wasButtonJustReleased(key)) << key;
    }
}

TEST_F(Systems, TheMouseHasThreeButtons) {
    using enum pendrel::ButtonState;
    pendrel::Core core(stage);
    core.mouse.add("fire", {"secondary"});
    stage.onPointer({{3, 4}, false, true, false});
    stage.step(16ms);
    EXPECT_EQ(core.mouse.getPosition(), (Point{3, 4}));
    for (const auto& [button, state] :
         {std::pair{"primary", released}, {"secondary", justPressed}, {"fire", justPressed}})
        EXPECT_EQ(core.mouse.getButtonState(button), state) << button;
    EXPECT_TRUE(core.mouse.getButtonPhase("fire") && !core.mouse.getButtonPhase("primary"));
}
