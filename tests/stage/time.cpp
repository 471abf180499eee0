/*
 * Steps a clock by hand and checks what timers, movements, scripts and sprites do at which moment.
 * The Waiting tests start things through an Owner, let them write into one string, and compare
 * that string, so order and times are checked together. Several of them destroy the owner midway
 * to show that whatever it started ends too. The sprite test steps a whole silent Stage instead.
 */
#include "stage/time.h"

#include <gtest/gtest.h>

#include "../folder.h"
#include "stage/stage.h"
#include "stage/things.h"

using namespace stage;

struct Waiting : testing::Test {
    Clock clock;
    // Held by pointer so that a test can end it early; the clock is declared first and so outlives
    // it.
    std::unique_ptr<Owner> owner = std::make_unique<Owner>(clock);
    std::string heard;
    // The time is read when the action runs, not when it is made, so a word said at 10 ms reads
    // "a@10 ".
    Clock::Action say(const std::string& word) {
        return [=, this] { heard += word + '@' + std::to_string(int(clock.now().count())) + ' '; };
    }
};

TEST_F(Waiting, TimersFireInOrderEachAtItsOwnTime) {
    owner->after(30ms, say("c"));
    owner->every(20ms, say("b"));
    // A timer of 0 ms started inside a callback still fires within the same step, at 10 ms.
    owner->after(10ms, [&] { owner->after(0ms, say("a")); });
    owner->after(15ms, say("never")).cancel();
    clock.step(45ms);
    EXPECT_EQ(heard, "a@10 b@20 c@30 b@40 ");
}

TEST_F(Waiting, WhatAnOwnerStartedEndsWithIt) {
    double number = 0;
    owner->every(10ms, say("tick"));
    owner->animate(number, 100, 100ms, Ease::linear, say("done"));
    Owner other(clock);
    // The timer belongs to another owner, so the first is destroyed in the middle of the step, at
    // 25 ms. The tick due at 30 ms never comes, the number stays near 25 and "done" is not said.
    other.after(25ms, [&] { owner = nullptr; });
    clock.step(1s);
    EXPECT_EQ(heard, "tick@10 tick@20 ");
    EXPECT_LT(number, 30);
    EXPECT_FALSE(clock.isMoving());
}

TEST_F(Waiting, ALaterMovementTakesOverAndBothReportTheirEnd) {
    double number = 0;
    owner->animate(number, 100, 100ms, Ease::linear, say("first"));
    clock.step(50ms);
    // Starts from the 50 reached so far, so halfway to 0 is 25. The first movement no longer sets
    // the number but still reports at its own time, 100 ms.
    owner->animate(number, 0, 100ms, Ease::linear, say("second"));
    clock.step(50ms);
    EXPECT_DOUBLE_EQ(number, 25);
    clock.step(50ms);
    EXPECT_EQ(number, 0);
    EXPECT_EQ(heard, "first@100 second@150 ");
}

// Never returns by itself; it ends with its owner. Clock and string are held by reference and must
// outlive it.
static Script count(Clock& clock, std::string& heard) {
    for (;;) {
        co_await 10ms;
        heard += std::to_string(int(clock.now().count())) + ' ';
    }
}

// The word is taken by value, so the script keeps its own copy while it waits.
static Script say(std::string& heard, std::string word) {
    co_await 10ms;
    heard += word;
}
static Script sayBoth(std::string& heard) {
    co_await say(heard, "open ");
    co_await say(heard, "sesame");
}

TEST_F(Waiting, AScriptWaitsForAnother) {
    owner->run(sayBoth(heard));
    // The second wait began at 10 ms and is one millisecond short here.
    clock.step(19ms);
    EXPECT_EQ(heard, "open ");
    clock.step(1ms);
    EXPECT_EQ(heard, "open sesame");
}

TEST_F(Waiting, AScriptReadsFromTopToBottomAndEndsWithItsOwner) {
    owner->run(count(clock, heard));
    clock.step(25ms);
    owner = nullptr;
    clock.step(1s);
    EXPECT_EQ(heard, "10 20 ");
}

TEST_F(Waiting, EveryEaseLeadsFromStartToEnd) {
    // Relies on inOutSine being the last of the eases; one added after it would not be tested.
    for (int ease = 0; ease <= int(Ease::inOutSine); ++ease) {
        double last = 0;
        EXPECT_NEAR(eased(Ease(ease), 0), 0, 1e-9);
        for (double t = 0; t <= 1; t += .01) {
            // An ease may never fall back, so one that swings past its goal and returns would
            // fail.
            EXPECT_GE(eased(Ease(ease), t), last - 1e-9);
            last = eased(Ease(ease), t);
        }
        // Adding .01 repeatedly may miss 1 exactly, so the end is checked by itself.
        EXPECT_NEAR(eased(Ease(ease), 1), 1, 1e-9);
    }
}

TEST(Sprites, ShowTheirFramesInTimeWithoutAPicture) {
    const Folder folder;
    Stage stage({.documents = folder.documents, .silent = true, .seed = 1});
    std::string heard;
    auto& sprite = stage.root->add<Sprite>(
        "", Grid{},
        std::vector{Sequence{.name = "blink", .frames = {7, 2}, .length = 20ms, .loops = 2},
                    Sequence::range(5, 3, 30ms, 1, "back")},
        Box{});
    const auto frame = [&] { heard += std::to_string(sprite.frame()) + ' '; };
    sprite.onFrame = frame;
    sprite.onLoop = [&] { heard += "loop "; };
    sprite.onEnd = [&] { heard += "end "; };
    // Notes the first 7 by hand, since starting to play does not report the frame it starts on.
    frame();
    EXPECT_EQ(sprite.play(), Time{40});
    stage.step(1s);
    EXPECT_EQ(heard, "7 2 loop 7 2 end ");

    heard.clear();
    EXPECT_EQ(sprite.play("back"), Time{30});
    // The frames 5, 4, 3 last 10 ms each, so only the change to 4 has come; the pause then holds
    // it however long the stage runs.
    stage.step(15ms);
    sprite.pause();
    stage.step(1s);
    EXPECT_EQ(heard, "4 ");
    sprite.resume();
    stage.step(1s);
    EXPECT_EQ(heard, "4 3 end ");
}
