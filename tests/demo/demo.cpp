// Everything that the stage can show, on one page.
//
//     build/demo                      in a window
//     build/demo picture.png [ms]     as a picture, after so much time

#include <iostream>
#include <string>

#include "../folder.h"
#include "stage/alert.h"
#include "stage/controls.h"
#include "stage/device.h"
#include "stage/photo.h"
#include "stage/stage.h"
#include "stage/window.h"

using namespace stage;

namespace {

constexpr Colour amber{.93, .7, .3}, rust{.7, .3, .15}, steel{.35, .42, .47}, night{.06, .07, .08};

// Eight frames of a hand that goes round, in a sheet of four by two.
std::string drawClockSheet(const std::string& folder) {
    // Each frame is drawn on a second stage made for it alone, which leaves the page being shown
    // untouched. A cell is half the stage's height, so four columns by two rows fill a stage twice
    // as wide as it is high.
    const std::string file = folder + "/clock.png";
    Stage sheet(
        {.assets = "assets", .documents = folder, .windowWidth = 800, .windowHeight = 400, .silent = true});
    const double cell = sheet.height() / 2;
    for (int i = 0; i < 8; ++i) {
        // The remainder gives the column and the quotient the row: frame 5 is in column 1 of row
        // 1, with its middle at 1.5 cells both ways.
        const Point middle{cell * (i % 4 + .5), cell * (i / 4 + .5)};
        sheet.root->add<Circle>(middle, cell * .45, steel);
        auto& hand = sheet.root->add<Rectangle>(Box{0, 0, cell * .06, cell * .4}, amber);
        // The anchor is the middle of the hand's lower end. With that point put on the middle of
        // the cell, the hand turns round it like that of a clock.
        hand.anchorX = .5, hand.anchorY = 1;
        hand.x = middle.x, hand.y = middle.y;
        // Eighths of a turn end at 315 degrees, so going from the last frame back to the first is
        // one more step of the same size.
        hand.rotation = i * 45;
    }
    savePicture(sheet, file, 400, 200);
    return file;
}

// Everything is added below one group, so that hide() takes the whole page off the stage by
// removing that group.
class Demo : public Scene {
  public:
    explicit Demo(Stage& stage) : stage(stage), page(stage.root->add<Group>()) {}

    void show() override {
        // The background goes in before all the rest, which is meant to lie on top of it.
        page.add<Rectangle>(Box{0, 0, stage.width(), stage.height()}, night);
        shapes();
        pictures();
        blends();
        words();
        controls();
        transitions();
    }

    void hide() override { page.remove(); }

  private:
    void label(double x, double y, const std::string& text) {
        page.add<Text>(text, TextStyle{.size = 11, .colour = {.6, .6, .6}}).place({x, y, 0, 0});
    }

    void shapes() {
        label(20, 8, "shapes");
        auto& framed = page.add<Rectangle>(Box{20, 30, 50, 40}, steel);
        framed.line = 3;
        framed.stroke = amber;
        page.add<Circle>(Point{105, 50}, 22, rust);
        page.add<Polygon>(std::vector<Point>{{140, 70}, {160, 28}, {180, 70}, {160, 56}}, amber);
        page.add<Line>(std::vector<Point>{{195, 68}, {210, 32}, {225, 68}, {240, 32}}, 4, steel);
        auto& turned = page.add<Rectangle>(Box{0, 0, 34, 34}, rust);
        turned.anchorX = turned.anchorY = .5;
        turned.x = 275, turned.y = 50, turned.rotation = 30;
        // The handler belongs to the rectangle that it turns, so its reference lasts as long as it
        // can be called. The goal is reckoned from the angle at the time of the tap: from 30 a tap
        // leads to 120.
        turned.onTap = [&turned](const Tap&) {
            return turned.turnTo(turned.rotation + 90, 400ms, Ease::inOutSine) > 0ms;
        };
    }

    void pictures() {
        label(20, 85, "picture, tinted, turned, mirrored, missing, button, sprite, clipped, masked");
        // Boxes of 56 stand 62 apart, which leaves a gap of 6: place 2 begins at 20 + 124 = 144.
        const auto at = [](int place) { return Box{20 + 62. * place, 105, 56, 56}; };
        page.add<Picture>("items/item_gear", at(0));
        page.add<Picture>("items/item_gear", at(1)).tint = {1, .5, .3};
        auto& turned = page.add<Picture>("items/item_pipewrench", at(2));
        turned.anchorX = turned.anchorY = .5;
        // With the anchor in the middle, x and y name the middle as well. They are moved there
        // from the corner, or the wrench would sit half a box too far up and left.
        turned.x = at(2).middle().x, turned.y = at(2).middle().y, turned.rotation = 45;
        auto& mirrored = page.add<Picture>("items/item_pipewrench", at(3));
        // A negative scale flips the picture about its left edge and so out of its box. Moving it
        // by its own width of 56 brings it back into place.
        mirrored.scaleX = -1, mirrored.x += 56;
        page.add<Picture>("items/nothing of that name", at(4));
        page.add<ImageButton>("items/item_fan", "items/item_gear", at(5)).onTap = [this](const Tap&) {
            stage.alerts->ask("The hatch is sealed",
                              "Something behind it still hums. Do you want to force it open?",
                              {"Leave it", "Force it"});
            return true;
        };
        // The sheet is drawn into the documents folder before the sprite is made from it, and the
        // grid has to match its four by two cells.
        page.add<Sprite>(drawClockSheet(stage.device->documents()), Grid{4, 2},
                         std::vector{Sequence::range(1, 8, 800ms, 0)}, at(6))
            .play();

        auto& window = page.add<Group>();
        window.place(at(7));
        window.clips = true;
        // The picture sticks out of the group's box of 56 by 20 on each side, so that there is
        // something to clip.
        window.add<Picture>("items/item_ladder", Box{-20, -20, 96, 96});

        auto& masked = page.add<Masked>("items/item_gear");
        masked.place(at(8));
        masked.maskAt = {28, 28};
        masked.maskScaleX = masked.maskScaleY = .12;
        masked.add<Rectangle>(Box{0, 0, 56, 56}, amber);
        // Rust covers the lower half of the amber, so both colours show through the mask as it
        // turns.
        masked.add<Rectangle>(Box{0, 28, 56, 28}, rust);
        // Owner's animate takes the variable itself, while the one used in transitions() takes a
        // pointer to a member. The qualified name picks the first.
        masked.Owner::animate(masked.maskRotation, 360, 20s);
    }

    void blends() {
        label(20, 175, "normal, add, multiply, screen");
        int place = 0;
        for (const Blend blend : {Blend::normal, Blend::add, Blend::multiply, Blend::screen}) {
            const Box box{20 + 75. * place++, 195, 65, 45};
            page.add<Rectangle>(box, steel);
            auto& light = page.add<Circle>(box.middle(), 18, Colour{.9, .6, .3, .8});
            light.blend = blend;
            // The picture reaches from 30 to 65 across the box and the circle from 14.5 to 50.5.
            // They overlap, so the picture is blended with the circle as well as with the steel.
            auto& picture = page.add<Picture>("items/item_fan", Box{box.left + 30, box.top + 5, 35, 35});
            picture.blend = blend;
        }
    }

    void words() {
        label(20, 255, "text");
        const std::string all = "Sector 4 · Сектор 4 · 第四区 · 第四セクターへ";
        page.add<Text>(all, TextStyle{.size = 18}).place({20, 272, 0, 0});
        const std::string story = "The lamps still burn, though nobody has been here for thirty years.";
        double x = 20;
        for (const Align align : {Align::left, Align::centre, Align::right}) {
            // A faint box as wide as the wrapping makes the alignment of the lines visible.
            page.add<Rectangle>(Box{x, 303, 120, 62}, Colour{1, 1, 1, .06});
            page.add<Text>(story, TextStyle{.size = 12, .align = align, .wrap = 120}).place({x, 303, 120, 0});
            x += 130;
        }
        page.add<Rectangle>(Box{x, 303, 120, 20}, Colour{1, 1, 1, .06});
        auto& forced = page.add<Text>("Forced into its narrow box", TextStyle{.size = 18, .colour = amber});
        // This has to come before place(), which is given the width and height as they stand after
        // the fitting.
        forced.fitInto(120, 20);
        forced.place({x, 303, forced.width, forced.height});
    }

    void controls() {
        label(20, 380, "slider, wheel, switch, scroll view");
        page.add<Slider>(Box{20, 405, 150, 20}, "items/item_pipe1", "items/item_gear").setValue(40);
        page.add<Wheel>(Box{190, 395, 110, 90},
                        std::vector<std::string>{"English", "Français", "Русский", "中文", "日本語"},
                        TextStyle{.size = 15}, 2);
        page.add<Switch>(Box{320, 410, 50, 50}, "items/item_fan", "items/item_gear", false);
        auto& list = page.add<ScrollView>(Box{390, 395, 130, 90});
        // Ten entries of 20 each make 200 in a box 90 high, so there is something to scroll.
        list.contentHeight = 200;
        for (int i = 0; i < 10; ++i)
            list.content()
                .add<Text>("Entry " + std::to_string(i + 1), TextStyle{.size = 14})
                .place({0, i * 20., 0, 0});
        list.scrollTo(-30);
    }

    void transitions() {
        const double left = 620, right = stage.width() - 30;
        label(left, 8, "transitions");
        double y = 40;
        // All the balls set out together and take the same two seconds, so at one moment their
        // distances from the left differ by the ease alone. The rows run from 40 down to 238,
        // above the growing square at 310.
        for (const Ease ease :
             {Ease::linear, Ease::inQuad, Ease::outQuad, Ease::inOutQuad, Ease::inCubic, Ease::outCubic,
              Ease::inOutCubic, Ease::inSine, Ease::outSine, Ease::inOutSine}) {
            auto& ball = page.add<Circle>(Point{left, y}, 7, amber);
            ball.moveTo(right, y, 2s, ease);
            ball.fadeTo(.4, 2s);
            y += 22;
        }
        auto& growing = page.add<Rectangle>(Box{0, 0, 30, 30}, rust);
        growing.anchorX = growing.anchorY = .5;
        growing.x = left + 40, growing.y = 310;
        growing.animate(&Object::scaleX, 3, 2s);
        growing.turnTo(90, 2s);
    }

    Stage& stage;
    Group& page;
};

}  // namespace

int main(int count, char** arguments) {
    if (count > 1 && arguments[1][0] == '-') return std::cerr << "demo [PICTURE.png [MS]]\n", 2;
    // Declared before the stage and so destroyed after it: the documents folder is there for as
    // long as the stage is.
    const Folder folder;
    Stage stage({.assets = "assets", .documents = folder.documents, .silent = true});
    stage.addScene("demo", [&] { return std::make_unique<Demo>(stage); });
    stage.goTo("demo");
    if (count < 2) {
        Window(stage, "Corvale's stage", false).run();
        return 0;
    }
    stage.step(Time{0});
    // Without a time the picture is taken after 1000 ms, halfway through the transitions of two
    // seconds, when the balls are furthest from telling the same story.
    stage.step(Time{count > 2 ? std::stod(arguments[2]) : 1000});
    return savePicture(stage, arguments[1], 1280, 800) ? 0 : 1;
}
