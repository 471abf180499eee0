#include "app/splash.h"

#include "game_screen/layout.h"
#include "stage/things.h"

namespace app {

using namespace std::chrono_literals;

namespace {

struct BeginView : stage::Scene, stage::Owner {
    explicit BeginView(stage::Stage& stage) : Owner(stage.clock) {
        after(1500ms, [&stage] { stage.goTo("companyview"); });
    }
};

struct CompanyView : stage::Scene, stage::Owner {
    explicit CompanyView(stage::Stage& stage)
        : Owner(stage.clock), stage(stage), logo(stage.root->add<stage::Picture>("UI/misc_ui/game_logo")) {
        const auto inner = game::innerArea(stage.width(), stage.height());
        logo.place(inner.at({.15, .35, .7003401360544218, .3060606060606061}));
        logo.alpha = 0;
        run(showLogo(*this));
    }
    ~CompanyView() override { logo.remove(); }

    static stage::Script showLogo(CompanyView& view) {
        co_await 1000ms;
        view.logo.fadeTo(1, 1000ms);
        co_await 2500ms;
        view.logo.fadeTo(0, 1000ms);
        co_await 1800ms;
        view.stage.goTo("homeview");
    }

    stage::Stage& stage;
    stage::Picture& logo;
};

}  // namespace

void addSplashScenes(stage::Stage& stage) {
    stage.addScene("beginview", [&stage] { return std::make_unique<BeginView>(stage); });
    stage.addScene("companyview", [&stage] { return std::make_unique<CompanyView>(stage); });
}

}  // namespace app
