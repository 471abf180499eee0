// Pipe control: a forbidden cabinet, whose padlock is strong until it is very cold, and the panel in it that
// shuts the burst pipes.
#include "puzzles/pipe_shutoff.h"
#include "screens/nitrogen.h"
#include "screens/places.h"

namespace game {

// In the open cabinet the pipe that is shut is crossed out on the plan, and pressed buttons glow.
static void showPanel(Screen& s) {
    // One key holds the pipe that is shut, so at most one of the two is crossed out.
    s.picture("shut1").when("act2_4_pipeshutoff", "1");
    s.picture("shut2").when("act2_4_pipeshutoff", "2");
    // Columns count from 1, and the same number picks both the sheet and the saved key.
    for (int i = 1; i <= shutoff::columns; ++i) {
        const std::string column = "column" + std::to_string(i);
        // The sheet's name holds the number of the current screen, for instance
        // scene349_column1_sheet, so each screen that calls this needs its own set. The frame is
        // one above the saved number: 0 shows frame 1, 2 shows frame 3. Five frames cover the
        // numbers 0 to 4.
        s.sprite(column, "scene" + std::to_string(s.number) + "_" + column + "_sheet",
                 {Sequence::range(1, 5, 1s)})
            .when("act2_4_pipecontrolcabinet", "open")
            .showFrame(1 + s.savedNumber(shutoff::column[i], 0, shutoff::rows));
    }
}

// --- Screen 346: the doors of the console hall and of pipe control

static void scene346to347(Screen& s) { s.go(s.is("act2_4_lab1door", "open") ? 379 : 347); }

static void loadScene346(Screen& s) {
    s.background();
    // The frosted padlock has no picture at this distance; it is first seen on screen 348.
    s.picture("cabinet_bare").when("act2_4_pipecontrolcabinet", "unlocked");
    s.picture("cabinet_open").when("act2_4_pipecontrolcabinet", "open");
    showPanel(s);
    s.picture("door_open").when("act2_4_lab1door", "open");
    s.lamps({.3, .25});
    // A handler takes the place of a plain exit because the goal depends on the door: 379 when it
    // is open, otherwise 347.
    s.hotspot("scene346to347", scene346to347);
    s.exit("scene346to348");
    s.hotspot("scene346Letters",
              says("Letters, and curves that climb too fast. There's no code among them", 3900ms));
    s.hotspot("scene346Fuses", says("High voltage. I'd rather keep my hands off it"));
    s.hotspot("scene346Scarf", says("The scarf isn't finished. Whoever sat here meant to come back", 3900ms));
    s.hotspot("scene346Supper", says("A supper, left at the door. It's still warm", 3500ms));
}

// --- Screens 348 and 350: the cabinet, and the door of the great laboratory

static void loadScene348(Screen& s) {
    s.background();
    s.picture("cabinet_iced").when("act2_4_pipecontrolcabinet", "frosted");
    s.picture("cabinet_bare").when("act2_4_pipecontrolcabinet", "unlocked");
    s.picture("cabinet_open").when("act2_4_pipecontrolcabinet", "open");
    showPanel(s);
    // Once open, its lamp lights the panel and no longer the door.
    const bool open = s.is("act2_4_pipecontrolcabinet", "open");
    s.lamp("light1", open ? "scene348_light1_open" : "scene348_light1", .25);
    s.hotspot("scene348Checklist", says("Four of six things done. Then a seventh must have come up", 3600ms));
    s.hotspot("scene348Coat", says("Not one stain on this lab coat. Its owner gave the orders", 3600ms));
    s.exit("scene348to349");
    s.exit("scene348to350");
    // This runs whenever the screen is built, so a ladle filled with nitrogen is empty before one
    // goes on to the padlock from here. It also sets act2_4_hasevaporated, which scene349Padlock
    // reads for its remark about the ladle.
    letLadleEvaporate(s);
}

static void loadScene350(Screen& s) {
    s.background();
    s.door("scene350to354", "Metal_Door_Open_3");
}

// --- Screen 349: the padlock is frozen, broken off, and the cabinet opened

static void openCabinet(Screen& s) {
    s.play("OpenSqueaky2");
    // Saving comes first, since it is what lets the pictures below be shown at all; the fade then
    // starts from 0.
    s.save("act2_4_pipecontrolcabinet", "open");
    // These are the pictures that appear with the open cabinet. Each one's alpha is noted before
    // it is set to 0, so the fade ends at its own value and not simply at 1. A further column in
    // showPanel would need its name here, or it would appear at once.
    for (auto id : {"open", "text", "column1", "column2", "column3"}) {
        const double shown = s[id].alpha;
        s[id].alpha = 0;
        s[id].fadeTo(shown, 400ms);
    }
}

// The key goes from "frosted" by way of "unlocked" to "open", one step for each press. The thermos
// freezes the padlock, the hammer then breaks it off, and a third press opens the cabinet. The
// later states are tested first, so the tools for the first step are looked at only while the
// padlock is still untouched.
static void scene349Padlock(Screen& s) {
    if (s.is("act2_4_pipecontrolcabinet", "unlocked")) return openCabinet(s);
    if (s.is("act2_4_pipecontrolcabinet", "frosted")) {
        if (!s.uses("item_hammer"))
            return s.needs("Now I just need something to break off the padlock the rest of the way", 3900ms);
        s.consume();
        s.play("CrowbarAction");
        return s.save("act2_4_pipecontrolcabinet", "unlocked");
    }
    if (s.uses("item_thermosln")) {
        s.consume();
        s.play("frost_01");
        s.save("act2_4_pipecontrolcabinet", "frosted");
        // The save above makes the frost visible, so it is set back to 0 to let it grow over two
        // seconds.
        s["padlock_frost"].alpha = 0;
        s["padlock_frost"].fadeTo(1, 2s);
        return;
    }
    // Only a ladle that has lost its nitrogen gets this answer. One that never held any falls
    // through to the general hint at the end.
    if (s.uses("item_ladle") && s.is("act2_4_hasevaporated", "yes"))
        return s.remark("Hmm... The liquid nitrogen evaporates before I'm able to use it here", 3900ms);
    if (s.uses("item_hammer"))
        return s.remark("The hammer alone won't be enough here, I'll need to weaken the padlock first",
                        3900ms);
    s.needs("The padlock doesn't look very strong, I may be able to break it off with the right tool",
            3900ms);
}

// The door opens the cabinet just as the padlock's place does, but only after the hammer has done
// its work.
static void scene349Door(Screen& s) {
    if (s.is("act2_4_pipecontrolcabinet", "unlocked")) return openCabinet(s);
    s.remark("I'll need to remove the padlock before opening this", 3900ms);
}

static void loadScene349(Screen& s) {
    s.background();
    s.picture("padlock_frost").when("act2_4_pipecontrolcabinet", "frosted");
    // Either value will do: the padlock is gone both before and after the cabinet is opened.
    s.picture("nopadlock").when("act2_4_pipecontrolcabinet", "unlocked", "open");
    s.picture("open").when("act2_4_pipecontrolcabinet", "open");
    showPanel(s);
    s.words("text", "scene349_text_").when("act2_4_pipecontrolcabinet", "open");
    // Door and padlock answer until the cabinet is open; from then on the exit to the panel on
    // screen 327 takes their place.
    s.hotspot("scene349Door", scene349Door).whenNot("act2_4_pipecontrolcabinet", "open");
    s.dropTarget("scene349Padlock", scene349Padlock).whenNot("act2_4_pipecontrolcabinet", "open");
    s.exit("scene349to327").when("act2_4_pipecontrolcabinet", "open");
}

// --- Screen 327: the panel

Place pipeControl() {
    static constexpr Entry screens[] = {{327, closeUp<PipeShutoff>},
                                        {346, loadScene346},
                                        {348, loadScene348},
                                        {349, loadScene349},
                                        {350, loadScene350}};
    return {screens, SoundName("PipesAmbience")};
}

}  // namespace game
