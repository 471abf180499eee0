/*
 * Follows a target and moves the layers of a view against the camera's position, once per update.
 * The target is held as a function, aim, which gives a point or nothing, so a moving object and a
 * fixed place are followed alike. The shaker only leaves an offset in shaken, which the next
 * update works in. Fades and flashes run as transitions and timers named after the camera's id, so
 * that a new one can cancel its forerunner without touching another camera's.
 */
#include "framework/toolbox/camera.h"

#include <algorithm>

#include "stage/photo.h"

namespace pendrel {

using stage::Point;

Camera::Camera(Core& pendrel)
    : Owner(pendrel.clock),
      pendrel(pendrel),
      id(Utils::generateUUID()),
      view(pendrel.stage.root->add<stage::Snapshot>()),
      shaker(pendrel.stage) {
    shaker.place = [this](Point offset) { shaken = offset; };
}

Camera::~Camera() {
    pendrel.timer.cancel(named("flash"));
    if (flashing) flashing->remove();
    if (view) view->remove();
}

void Camera::clear() {
    // The list is emptied before the first layer is removed, so it never holds a layer that is
    // gone.
    for (Layer* layer : std::exchange(layers, {})) layer->remove();
    forgetTarget();
}

void Camera::update() {
    const auto target = aim ? aim() : std::nullopt;
    if (target) {
        const Point to = *target + shaken;
        // With damping .1 and a target 100 away, the first frame goes 10 and the second 9. The
        // step is per frame, whatever time the frame took.
        position = damping ? position + (to - position) * damping : to;
    }
    view->rests = refreshRate > 1;
    // At a refreshRate of 3 the view is renewed on frames 0, 3, 6 and so on. The rate must not be
    // 0, as it divides here.
    if (lifetimeFrames % refreshRate == 0) view->renew();
    placeLayers();
    // The listener is taken out before it is called, so it may call trackTo and its new listener
    // stays. The distance leaves the shaking out of the target but not out of position, so a
    // strong shake can put off the arrival.
    if (target && targetListener && getDistanceToTarget() <= trackingAccuracy)
        std::exchange(targetListener, {})();
}

void Camera::placeLayers() {
    const stage::Stage& stage = pendrel.stage;
    const Point still = aim ? Point() : shaken;  // a target that is followed carries the shaking
    // On a stage 320 wide, a position of 500 gives 160 - 500 = -340, and a layer with factor .5
    // goes to -170. The bounds hold before the factor is applied.
    const Point offset = Maths::constrainPosition(
        Point{stage.width() / 2, stage.height() / 2} - position - translation - still, bounds);
    for (Layer* layer : layers) {
        layer->x = offset.x * layer->parallaxFactor.x, layer->y = offset.y * layer->parallaxFactor.y;
        // Sorted upwards, so the highest comes last and is in front. Equal ones keep their order,
        // or they would flicker.
        if (zOf)
            std::ranges::stable_sort(layer->children, {}, [this](const auto& thing) { return zOf(*thing); });
    }
}

// --- Layers

Camera::Layer::Layer(stage::Group& view, const Depth& depth)
    : Snapshot(view), parallaxFactor(depth.parallaxFactor), fadeFactor(depth.fadeFactor) {
    name = depth.name;
    blur = {20 * depth.blurFactor, 140 * depth.blurFactor};
    scaleX = scaleY = depth.scaleFactor;
    alpha = fadeFactor;
}

Camera::Layer& Camera::createLayer(Depth depth) {
    Layer& layer = view->add<Layer>(depth);
    const int last = int(layers.size()) + 1;
    // With three layers last is 4: index 0 or 9 puts the new one behind all, and index 2 puts it
    // second.
    layers.insert(layers.begin() + (depth.index < 1 ? last : std::min(depth.index, last)) - 1, &layer);
    int index = 0;
    for (Layer* each : layers) {
        each->index = ++index;
        // Sent back from first to last, so the last one ends up hindmost and the first stays in
        // front.
        each->toBack();
    }
    return layer;
}

Camera::Layer* Camera::getLayer(int index) const {
    return index < 1 || index > int(layers.size()) ? nullptr : layers[index - 1];
}

Camera::Layer* Camera::getLayer(const std::string& name) const {
    const auto found = std::ranges::find(layers, name, &Layer::name);
    return found == layers.end() ? nullptr : *found;
}

// --- Where it looks

void Camera::snapTo(Point at, bool keepsTarget) {
    position = at;
    if (!keepsTarget) forgetTarget();
}

Point Camera::screenToWorld(Point at, const Layer& layer) const { return layer.fromStage(at); }
Point Camera::worldToScreen(Point at, const Layer& layer) const { return layer.toStage()(at); }

void Camera::setTarget(stage::Object& target, Point offset) {
    // Held by a reference that notices when the object goes; the camera then stays where it is. A
    // listener left by trackTo is kept and is told when this target is reached.
    aim = [target = stage::Ref(target), offset]() -> std::optional<Point> {
        if (!target) return {};
        return Point{target->x, target->y} + offset;
    };
}

void Camera::trackTo(Point at, std::function<void()> arrived) {
    aim = [at] { return at; };
    targetListener = std::move(arrived);
}

double Camera::getDistanceToTarget() const {
    const auto target = aim ? aim() : std::nullopt;
    return target ? Maths::distanceBetweenVectors(position, *target) : 0;
}

// --- What is seen

stage::ImageRef Camera::capture() const {
    return stage::capture(*view, {0, 0, pendrel.stage.width(), pendrel.stage.height()});
}

stage::Picture& Camera::becomePicture() {
    stage::Picture& made = pendrel.stage.root->add<stage::Picture>(
        "", stage::Box{0, 0, pendrel.stage.width(), pendrel.stage.height()});
    // Captured before the view's alpha goes to 0, or the picture would be of nothing. The picture
    // takes over that alpha.
    made.show(capture());
    made.alpha = std::exchange(view->alpha, 0);
    picture = made;
    return made;
}

void Camera::fade(double alpha, stage::Time time, std::function<void()> done, bool captured) {
    const std::string name = named("fade");
    pendrel.transition.cancel(name);
    if (picture) {  // of a fade that ends here
        // The view was hidden behind the picture. If that had faded to .4, the view goes on from
        // .4 without a jump.
        view->alpha = picture->alpha;
        picture->remove();
    }
    stage::Object& fading = captured ? becomePicture() : static_cast<stage::Object&>(*view);
    // Holds its own references and not the camera, because a captured crossFade destroys the
    // camera while its picture is still fading.
    if (captured)
        done = [view = view, picture = picture, alpha, done = std::move(done)] {
            if (view) view->alpha = alpha;
            picture->remove();
            if (done) done();
        };
    pendrel.transition.to(
        fading, {.numbers = {{&stage::Object::alpha, alpha}}, .time = time, .done = std::move(done)}, name);
}

void Camera::crossFade(Camera& other, stage::Time time, std::function<void()> done, bool captured) {
    if (captured) {
        fadeOut(time, std::move(done), captured);
        other.view->alpha = 1;
        pendrel.camera = other;
        return destroy();
    }
    other.view->alpha = 0;
    other.fadeIn(time);
    view->toFront();
    fadeOut(time, [this, other = stage::Ref(other), done = std::move(done)] {
        destroy();
        if (other) pendrel.camera = *other;
        if (done) done();
    });
}

void Camera::cutTo(Point at, Cut how) {
    // The jump waits for the end of the fade, when the view cannot be seen.
    fadeOut(how.time, [this, at, how] {
        snapTo(at, how.keepsTarget);
        if (how.cut) how.cut();
        pendrel.timer.startTimer(*this, how.delay, [this, how] { fadeIn(how.time, how.done); });
    });
}

void Camera::flash(stage::Time length, stage::Colour colour, stage::Time fades) {
    const stage::Stage& stage = pendrel.stage;
    if (flashing) flashing->remove();
    // Otherwise the earlier flash's timer would start to fade the new rectangle too soon.
    pendrel.timer.cancel(named("flash"));
    flashing =
        pendrel.stage.root->add<stage::Rectangle>(stage::Box{0, 0, stage.width(), stage.height()}, colour);
    const auto end = [this] { flashing->remove(); };
    pendrel.timer.startTimer(
        *this, length,
        [this, fades, end] {
            pendrel.transition.to(*flashing,
                                  {.numbers = {{&stage::Object::alpha, 0}}, .time = fades, .done = end},
                                  named("flashFade"));
        },
        1, named("flash"));
}

void Camera::shake(stage::Time length, std::optional<Point> power, int period) {
    // Power and period stay with the shaker, so a later shake without them uses the last ones
    // given.
    if (power) shaker.power = *power;
    if (period) shaker.period = period;
    shaker.start(length);
}

}  // namespace pendrel
