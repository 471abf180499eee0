/*
 * Shows the two scenes that come before the menu and moves on from each by time or by a tap.
 * Splash gives both a group of their own on the stage and a rectangle over all of it that takes
 * the tap. The stage builds each scene when its name is asked for.
 */
#include "app/splash.h"

#include "game_screen/layout.h"
#include "stage/things.h"

namespace app {

using namespace std::chrono_literals;

namespace {

// A tap leads on to the menu at once.
struct Splash : stage::Scene, stage::Owner {
    explicit Splash(stage::Stage& stage)
        : Owner(stage.clock), stage(stage), group(stage.root->add<stage::Group>()) {
        auto& everywhere = group.add<stage::Rectangle>(stage::Box{0, 0, stage.width(), stage.height()});
        everywhere.hitTestable = true;
        everywhere.onTap = [&stage] { stage.goTo("homeview"); };
    }
    // The group hangs on the stage's root and not on the scene, so it would stay visible over the
    // next scene if it were not removed here.
    ~Splash() override { group.remove(); }
    stage::Stage& stage;
    stage::Group& group;
};

struct BeginView : Splash {
    explicit BeginView(stage::Stage& stage) : Splash(stage) {
        after(1500ms, [&stage] { stage.goTo("companyview"); });
    }
};

struct CompanyView : Splash {
    explicit CompanyView(stage::Stage& stage)
        : Splash(stage), logo(group.add<stage::Picture>("UI/misc_ui/game_logo")) {
        const auto inner = game::innerArea(stage.width(), stage.height());
        logo.place(inner.at({.15, .35, .7003401360544218, .3060606060606061}));
        logo.alpha = 0;
        run(showLogo(*this));
    }

    // From the start of the scene, the logo begins to appear at 1000 ms, is full at 2000, begins
    // to fade at 3500, is gone at 4500, and the menu follows at 5300.
    static stage::Script showLogo(CompanyView& view) {
        co_await 1000ms;
        view.logo.fadeTo(1, 1000ms);
        co_await 2500ms;
        view.logo.fadeTo(0, 1000ms);
        co_await 1800ms;
        view.stage.goTo("homeview");
    }

    stage::Picture& logo;
};

}  // namespace

void addSplashScenes(stage::Stage& stage) {
    stage.addScene("beginview", [&stage] { return std::make_unique<BeginView>(stage); });
    stage.addScene("companyview", [&stage] { return std::make_unique<CompanyView>(stage); });
}

}  // namespace app
