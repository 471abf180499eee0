/*
 * Checks what makes up a game's world: objects, cave maps, cameras with their layers, and shaking.
 * Most cases build a core on the fixture's stage, change something and step the stage, because
 * removal, following, fading and shaking happen as frames pass. Results are then read from the
 * things on the stage or from the pixels of a captured frame. The map cases need no stage, just a
 * random generator.
 */
#include <cairo.h>

#include <set>

#include "framework/toolbox/camera.h"
#include "framework/toolbox/map.h"
#include "stage/photo.h"
#include "systems.h"

TEST_F(Systems, AGameObjectLivesUntilItIsMarked) {
    pendrel::Core core(stage);
    auto& visual = stage.root->add<stage::Rectangle>(stage::Box{0, 0, 10, 10});
    auto& ghost = core.addGameObject(&visual);
    const auto frames = [&](int count) {
        while (count--) stage.step(16ms);
    };
    frames(10);
    ghost.flagActionAsPerformed("boo");
    frames(5);
    EXPECT_EQ(ghost.getFramesSinceActionWasPerformed("boo"), 5);
    EXPECT_EQ(ghost.getFramesSinceActionWasPerformed("never"), std::nullopt);
    ghost.translate(3, 4);
    EXPECT_EQ((Point{visual.x, visual.y}), (Point{3, 4}));
    core.pause();
    // Marking does not remove at once. The removal waits for a frame of the running core, so the
    // visual outlives this one, which passes while the core is paused.
    ghost.markForRemoval();
    frames(1);
    EXPECT_TRUE(visual.onStage());
    core.resume();
    // The frame below destroys the rectangle, after which the plain reference must not be used.
    // The Ref turns empty instead and can still be asked.
    const stage::Ref thing(visual);
    frames(1);
    EXPECT_FALSE(thing);
    EXPECT_TRUE(core.getGameObjects().empty());
}

TEST_F(Systems, AGameObjectSeesWhatItsRaysMeet) {
    pendrel::Core core(stage);
    const auto at = [&](double x, double y) {
        return &core.addGameObject(&stage.root->add<stage::Circle>(Point{x, y}, 10));
    };
    auto& eye = core.addGameObject();
    eye.setPosition(100, 100);
    const auto* left = at(50, 100);
    const auto* below = at(100, 150);
    at(100, 250);
    const auto sees = [&](double arc) {
        std::set<const pendrel::GameObject*> all;
        for (const auto* object : eye.scanForObjects(100, arc, 10)) all.insert(object);
        return all;
    };
    EXPECT_EQ(sees(360), (std::set{left, below}));
    // The arc starts straight down and a positive one turns towards the left. So 100 degrees take
    // in the object at 90 degrees from there, 20 do not reach it, and -100 turn the other way. The
    // third circle is 150 away, beyond the range of 100.
    EXPECT_EQ(sees(20), (std::set{below}));
    EXPECT_EQ(sees(100), (std::set{left, below}));
    EXPECT_EQ(sees(-100), (std::set{below}));
}

TEST(Map, CavesGrowByTheirNeighbours) {
    std::mt19937 ofTheStage;
    pendrel::Random random(ofTheStage);
    const pendrel::Map edged(
        random, {.width = 5, .height = 4, .chanceToStartAlive = 0, .deathLimit = 8, .edged = true});
    int edges = 0;
    for (int x = 0; x <= 6; ++x)
        for (int y = 0; y <= 5; ++y) edges += edged.isEdge(x, y);
    // The border of 5 by 4 cells has 2 * 5 + 2 * 4 - 4 = 14. Cells count from 1, and the loops run
    // one further on each side to show that outside cells are no edges, though they are walls.
    EXPECT_EQ(edges, 14);
    EXPECT_TRUE(edged.isWall(0, 1) && edged.isWall(6, 1) && !edged.isWall(2, 2));
    for (int i = 0; i < 100; ++i) {
        const auto place = edged.getFreePosition();
        ASSERT_TRUE(place && place->x > 1 && place->x < 5 && place->y > 1 && place->y < 4);
    }
    EXPECT_FALSE(edged.getFreePosition(2, 2)) << "three cells high";

    const pendrel::Map lone(random, {.width = 1, .height = 1, .chanceToStartAlive = 0, .deathLimit = 7});
    // The cell starts open, but its eight neighbours lie outside and count as walls, which is
    // enough to close it.
    EXPECT_TRUE(lone.isWall(1, 1)) << "outside is nothing but wall";

    const pendrel::Map cave(random, {.width = 40,
                                     .height = 40,
                                     .chanceToStartAlive = .45,
                                     .deathLimit = 4,
                                     .birthLimit = 4,
                                     .numberOfSteps = 5});
    EXPECT_TRUE(cave.getFreePosition(3, 3)) << "caves have halls";
}

TEST_F(Systems, LayersMoveAgainstTheCamera) {
    pendrel::Core core(stage);
    pendrel::Camera& camera = *core.camera;
    const Point middle{stage.width() / 2, stage.height() / 2};
    auto& near = camera.createLayer({.name = "near"});
    auto& far = camera.createLayer({.parallaxFactor = {.5, .5}, .name = "far"});
    // Index 2 was taken by the far layer, which moves on to 3. A higher index lies further back,
    // so the view holds its children in the opposite order.
    auto& between = camera.createLayer({.index = 2});
    EXPECT_EQ(camera.getLayers(), (std::vector{&near, &between, &far}));
    EXPECT_EQ(camera.getLayer("far")->index, 3);
    EXPECT_EQ(camera.getView().children.back().get(), &near) << "in front";

    int arrivals = 0;
    camera.trackTo(middle + Point{50, 20}, [&] { ++arrivals; });
    stage.step(16ms), stage.step(16ms);
    EXPECT_EQ(arrivals, 1);
    EXPECT_EQ((Point{near.x, near.y}), (Point{-50, -20}));
    EXPECT_EQ((Point{far.x, far.y}), (Point{-25, -10}));
    EXPECT_EQ(camera.worldToScreen(camera.position, near), middle);
    camera.translation = {5, 5};
    stage.step(16ms);
    // The translation is added to the position before the parallax: -(50 + 5) * .5 = -27.5 and
    // -(20 + 5) * .5 = -12.5.
    EXPECT_EQ((Point{far.x, far.y}), (Point{-27.5, -12.5}));
    camera.translation = {};
    camera.bounds = {.xMin = 0, .xMax = 100};
    stage.step(16ms);
    // The bounds hold the edges of the view, not its centre. The view is wider than 100, so both
    // cannot be kept, and its left edge comes to xMin. Without bounds in y, -20 stays.
    EXPECT_EQ((Point{near.x, near.y}), (Point{0, -20}));

    auto& player = near.add<stage::Rectangle>(stage::Box{0, 0, 10, 10});
    camera.setTarget(player, {8, 0});
    camera.snapTo({0, 0}, true);
    camera.damping = .5;
    stage.step(16ms);
    // The aim is the player at 0 plus the offset of 8, and a damping of .5 covers half of the way
    // in this frame.
    EXPECT_EQ(camera.position, (Point{4, 0}));
    player.remove();
    stage.step(16ms);
    EXPECT_EQ(camera.position, (Point{4, 0}));
}

TEST_F(Systems, ALayerMayBeBlurredAndTheViewStandStill) {
    pendrel::Core core(stage);
    pendrel::Camera& camera = *core.camera;
    camera.position = {stage.width() / 2, stage.height() / 2};
    stage.root->add<stage::Rectangle>(stage::Box{0, 0, stage.width(), stage.height()}, stage::Colour{0, 0, 1})
        .toBack();
    auto& far = camera.createLayer({.blurFactor = .5});
    far.add<stage::Rectangle>(stage::Box{0, 0, 100, 200}, stage::Colour{1, 0, 0});
    auto& near = camera.createLayer();
    auto& thing = near.add<stage::Rectangle>(stage::Box{200, 0, 100, 200}, stage::white);
    // How red and how blue it is there, after a frame.
    const auto at = [&](int x) {
        stage.step(16ms);
        const auto pixels =
            stage::capture(*stage.root, {0, 0, stage.width(), stage.height()}, int(stage.width()))->pixels();
        // The picture is as wide as the stage, so x is a column of pixels, in row 100. Cairo keeps
        // four bytes a pixel, on a little-endian machine blue first and red third.
        const auto* pixel = cairo_image_surface_get_data(pixels.get()) +
                            100 * cairo_image_surface_get_stride(pixels.get()) + 4 * x;
        return std::pair(pixel[2] / 255., pixel[0] / 255.);
    };
    const std::pair red(1., 0.), blue(0., 1.), white(1., 1.);
    EXPECT_EQ(at(50), red);
    EXPECT_EQ(at(120), blue);
    for (const auto& [x, share] : {std::pair{97, .7}, {103, .3}}) {  // where it was sharp
        EXPECT_NEAR(at(x).first, share, .15) << x;
        EXPECT_NEAR(at(x).second, 1 - share, .15) << x;
    }
    EXPECT_EQ(at(201), white) << "only that layer";

    camera.refreshRate = 4;
    while (camera.lifetimeFrames % 4) at(250);
    thing.x += 200;
    EXPECT_EQ(at(250), white);
    EXPECT_EQ(at(450), blue);
    at(250);
    EXPECT_EQ(at(450), white) << "in the fourth frame";
    camera.refreshRate = 1;
    camera.applyEffect({.size = 20, .sigma = 100});
    EXPECT_NEAR(at(399).first, .5, .1);
}

TEST_F(Systems, CamerasFadeIntoOneAnother) {
    pendrel::Core core(stage);
    auto* old = core.camera.get();
    auto& next = core.createCamera();
    bool done = false;
    old->crossFade(next, 100ms, [&] { done = true; });
    stage.step(50ms);
    EXPECT_NEAR(next.getView().alpha, .5, 1e-9);
    EXPECT_EQ(core.camera.get(), old);
    stage.step(60ms), stage.step(16ms);
    EXPECT_TRUE(done);
    EXPECT_EQ(core.camera.get(), &next);
    EXPECT_EQ(stage.root->children.size(), 1u);

    auto& last = core.createCamera();
    // With true the new camera takes over before the next frame. What fades is a picture of the
    // old one, the last child and so in front.
    next.crossFade(last, 100ms, {}, true);
    EXPECT_EQ(core.camera.get(), &last);
    stage.step(50ms);
    EXPECT_EQ(stage.root->children.size(), 2u) << "a picture in place of the camera";
    EXPECT_NEAR(stage.root->children.back()->alpha, .5, 1e-9);
    last.fadeOut(100ms, {}, true);
    EXPECT_EQ(last.getView().alpha, 0);
    stage.step(20ms);
    // The view itself was hidden at once, but the fade had come to 1 - 20 / 100 = .8, and fading
    // in starts there rather than at 0.
    last.fadeIn(100ms);
    EXPECT_NEAR(last.getView().alpha, .8, 1e-9) << "goes on from there";
    stage.step(100ms), stage.step(16ms);
    EXPECT_EQ(last.getView().alpha, 1);
    EXPECT_EQ(stage.root->children.size(), 1u);

    last.cutTo({7, 7}, {.time = 200ms, .delay = 300ms});
    // The times add up to 100, 190, 210, 500 and 830ms. The view fades out until 200, jumps while
    // it is dark, waits until 500 and is back by 700.
    for (const auto& [after, alpha, x] :
         {std::tuple{100ms, .5, 0}, {90ms, .05, 0}, {20ms, 0., 7}, {290ms, 0., 7}, {330ms, 1., 7}}) {
        for (auto t = 0ms; t < after; t += 10ms) stage.step(10ms);
        EXPECT_NEAR(last.getView().alpha, alpha, .1);
        EXPECT_EQ(last.position.x, x);
    }
    last.flash(), last.flash();
    stage.step(16ms);
    EXPECT_EQ(stage.root->children.size(), 2u) << "one flash takes the place of the other";
    for (int i = 0; i < 10; ++i) stage.step(16ms);
    EXPECT_EQ(stage.root->children.size(), 1u);
}

TEST_F(Systems, AShakeComesToRest) {
    pendrel::Shaker shaker(stage);
    bool done = false;
    shaker.start(500ms, [&] { done = true; });
    std::set<double> places;
    // 30 frames of 16ms make 480ms, just short of the end, so the shake must still be going on.
    for (int i = 0; i < 30; ++i) {
        stage.step(16ms);
        places.insert(stage.root->x);
        EXPECT_LE(std::abs(stage.root->x), 20);
    }
    EXPECT_GT(places.size(), 5u);
    EXPECT_FALSE(done);
    stage.step(100ms);
    EXPECT_TRUE(done && !shaker.isShaking());
    EXPECT_EQ(stage.root->x, 0);
}

TEST_F(Systems, WhatStandsLowerIsInFront) {
    const auto order = [&](std::vector<double> edges) {
        stage.root->clear();
        for (const double edge : edges)
            stage.root->add<stage::Line>(std::vector<Point>{}, 1, stage::white).y = edge;
        pendrel::Core::zSortGroup(*stage.root);
        for (std::size_t i = 0; i < edges.size(); ++i) edges[i] = stage.root->children[i]->y;
        return edges;
    };
    // Edges no more than 1 apart keep the order they had, so 5 stays before 4, while 5 and 3.9
    // change places. Later children are drawn in front.
    EXPECT_EQ(order({5, 4.5, 4}), (std::vector{5., 4.5, 4.}));
    EXPECT_EQ(order({5, 3.9}), (std::vector{3.9, 5.}));
    EXPECT_EQ(order({9, 1, 5}), (std::vector{1., 5., 9.}));
}
