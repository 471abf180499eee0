// Looks at a world of layers, which move against it as if they were near or far.
//     auto& hills = pendrel.camera->createLayer({.parallaxFactor = {.5, .5}});
//     hills.add<Picture>("hills");
//     pendrel.camera->setTarget(player);
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "framework/core.h"
#include "framework/toolbox/shaker.h"
#include "stage/snapshot.h"
#include "stage/things.h"

namespace pendrel {

class Camera : public stage::Owner {
  public:
    explicit Camera(Core& pendrel);
    ~Camera() override;
    void destroy() { destroyed = true; }  // at the next frame
    void clear();                         // no layers, no target
    void update();

    // --- Layers. The first is in front.
    struct Depth {
        stage::Point parallaxFactor{1, 1};  // how far it moves when the camera does
        double blurFactor = 0, scaleFactor = 1, fadeFactor = 1;
        int index = 0;  // its place, from 1; 0: behind all others
        std::string name = {};
    };
    struct Layer : stage::Snapshot {
        Layer(stage::Group& view, const Depth& depth);
        stage::Point parallaxFactor;
        double fadeFactor;
        int index = 0;
    };
    Layer& createLayer() { return createLayer(Depth()); }
    Layer& createLayer(Depth depth);
    Layer* getLayer(int index = 1) const;
    Layer* getLayer(const std::string& name) const;
    const std::vector<Layer*>& getLayers() const { return layers; }
    static void show(Layer& layer) { layer.alpha = layer.fadeFactor; }
    static void hide(Layer& layer) { layer.alpha = 0; }
    static bool isVisible(const Layer& layer) { return layer.alpha > 0; }
    static void toggleVisibility(Layer& layer) { isVisible(layer) ? hide(layer) : show(layer); }
    // What of a layer is in front: the higher. Without it, whatever came last.
    std::function<double(const stage::Object&)> zOf;

    // --- Where it looks: at this point of the world.
    stage::Point position;
    stage::Point translation;  // from there, for a look aside that moves nothing else
    Bounds bounds;             // of how far the layers move
    void translate(stage::Point by) { position = position + by; }
    void snapTo(stage::Point at, bool keepsTarget = false);
    stage::Point screenToWorld(stage::Point at, const Layer& layer) const;
    stage::Point worldToScreen(stage::Point at, const Layer& layer) const;

    // --- Following
    void setTarget(stage::Object& target, stage::Point offset = {});
    void trackTo(stage::Point at, std::function<void()> arrived = {});
    void forgetTarget() { aim = {}, targetListener = {}; }
    double getDistanceToTarget() const;    // 0 without one
    double damping = 0;                    // how much of the way it goes each frame; 0: all of it
    double trackingAccuracy = 1;           // how near is there
    std::function<void()> targetListener;  // it has arrived; told once

    // --- What is seen
    stage::Group& getView() const { return *view; }
    void applyEffect(stage::Blur blur) { view->blur = blur; }  // to all of it
    int refreshRate = 1;                                       // the view is painted anew each so many frames
    std::uint64_t lifetimeFrames = 0;
    stage::ImageRef capture() const;  // as it is now
    // What is captured fades as a picture of this moment, whatever moves in the view meanwhile.
    void fade(double alpha, stage::Time time, std::function<void()> done = {}, bool captured = false);
    void fadeOut(stage::Time time = stage::Time(500), std::function<void()> done = {},
                 bool captured = false) {
        fade(0, time, std::move(done), captured);
    }
    void fadeIn(stage::Time time = stage::Time(500), std::function<void()> done = {}, bool captured = false) {
        fade(1, time, std::move(done), captured);
    }
    // The other one becomes the framework's camera, and this one is destroyed: at once when it is captured.
    void crossFade(Camera& other, stage::Time time, std::function<void()> done = {}, bool captured = false);
    // Fades out, looks somewhere else, and fades in again after a delay.
    struct Cut {
        stage::Time time{100}, delay{0};
        std::function<void()> cut = {}, done = {};
        bool keepsTarget = false;
    };
    void cutTo(stage::Point at, Cut how);
    // A colour over all, for that long; then it may fade.
    void flash(stage::Time length = stage::Time(100), stage::Colour colour = stage::white,
               stage::Time fades = {});
    void shake(stage::Time length = stage::Time(100), std::optional<stage::Point> power = {}, int period = 0);

  private:
    friend class Core;
    std::string named(const char* what) const { return "camera-" + id + "-" + what; }
    void placeLayers();
    stage::Picture& becomePicture();

    Core& pendrel;
    const std::string id;
    stage::Ref<stage::Snapshot> view;
    std::vector<Layer*> layers;
    std::function<std::optional<stage::Point>()> aim;  // where the target is; nothing once it is gone
    stage::Ref<stage::Picture> picture;                // fades in place of the view
    stage::Ref<stage::Rectangle> flashing;
    stage::Point shaken;
    Shaker shaker;
    bool destroyed = false;
};

}  // namespace pendrel
