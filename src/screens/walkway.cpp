// The walkway: a grating over a pool that shines blue. A major had his desk here, and at the torn end hangs a
// Geiger counter.
#include "game_screen/apparition.h"
#include "game_screen/lights.h"
#include "screens/geiger.h"
#include "screens/places.h"

namespace game {

// --- Screen 300: out on the grating

static void loadScene300(Screen& s) {
    s.background();
    s.picture("geigercounter").when("geigercounter", "no");  // at the torn end
    s.hotspot("scene300Coat", says("No name in the collar. There's a paper boat in the pocket", 3600ms));
    s.hotspot("scene300Boats", says("Seven forms that nobody filled in. They make good boats", 3600ms));
    s.hotspot("scene300Chair", says("A heavy chair. It didn't fall over by itself"));
    s.exit("scene300to322");
    s.exit("scene300to302");
    firelight(s, .04);
}

// --- Screens 322 and 301: the major's desk, and four photographs laid out like the lock of a bin

static void loadScene322(Screen& s) {
    s.background();
    s.words("scene322_report", "scene322_report_");
    s.words("scene322_island", "scene322_island_");
    firelight(s, .04);
    s.hotspot("scene322Cap", says("An officer's cap, but no officer", 3000ms));
    s.exit("scene322to323");
    s.exit("scene322to301");
}

static void loadScene301(Screen& s) {
    s.seen("act2_3_radioclueseen");
    s.background();
    for (const std::string number : {"1", "2", "3", "4"})
        s.paper("scene301Photo" + number, "photo" + number, "PaperPickup",
                "Photos of various radioactive items", 3900ms);
    firelight(s, .035);
}

// --- Screen 323: the major's papers, a sheet and a report of three pages

// What is held before the eyes: "island", "report", or nothing while both lie on the desk.
using Held = std::shared_ptr<std::string>;

static std::function<bool()> holds(const Held& held, std::string paper) {
    return [=] { return *held == paper; };
}

static Screen::Handler pickUp(const Held& held, std::string paper, SoundName sound) {
    return [=](Screen& s) {
        s.play(sound);
        *held = paper;
    };
}

static Screen::Handler turnPage(int by, SoundName sound) {
    return [=](Screen& s) {
        s.play(sound);
        s.save("act2_3_finalreportpage", s.savedNumber("act2_3_finalreportpage", 1, 3) + by);
    };
}

static void showPapers(Screen& s, const Held& held) {
    s.background();
    s.words("scene323_islandbase", "scene323_islandbase_");
    s.words("scene323_reportbase", "scene323_reportbase_");
    s.background("scene323_base_island", "base_island").when(holds(held, "island"));
    s.words("island_text", "scene323_island_").when(holds(held, "island"));
    for (const std::string page : {"1", "2", "3"}) {
        const std::string id = "papers" + page;
        for (auto* picture :
             {&s.background("scene323_base_" + id, id), &s.words(id + "_text", "scene323_page" + page + "_")})
            picture->when(holds(held, "report")).when("act2_3_finalreportpage", page);
    }
    firelight(s, .04);
}

static void loadScene323(Screen& s) {
    const auto held = std::make_shared<std::string>();
    const auto onDesk = holds(held, ""), island = holds(held, "island"), report = holds(held, "report");
    const auto nothing = [](Screen&) {};  // a tap on what is read does not put it back
    showPapers(s, held);
    s.hotspot("scene323IslandPapers", pickUp(held, "island", "PaperPickup")).when(onDesk);
    s.hotspot("scene323ReportPapers", pickUp(held, "report", "pick_up_paper")).when(onDesk);
    s.hotspot("scene323Background", [held](Screen&) { held->clear(); }).when([=] { return !onDesk(); });
    s.hotspot("scene323IslandForeground", nothing).when(island);
    s.hotspot("scene323PapersNextPage", turnPage(+1, "PaperPickup"))
        .when(report)
        .when("act2_3_finalreportpage", "1", "2");
    s.hotspot("scene323PapersPrevPage", turnPage(-1, "PaperPickup2"))
        .when(report)
        .when("act2_3_finalreportpage", "2", "3");
    s.hotspot("scene323PapersForeground", nothing).when(report);
}

// --- Screen 302: containers, and the echo of a soldier who beats on the counter

static void loadScene302(Screen& s) {
    s.background();
    s.picture("geigercounter").when("geigercounter", "no");
    appear(s,
           {"act2_3_echosmashseen", "echo_01", 1300ms, 3400ms, {{"scene302_echoanim__sheet", 20, 2500ms}}});
    s.exit("scene302to303");
    s.dropTarget("scene302Container", emptyBarrel("I wonder what was stored in these containers", 3900ms));
    firelight(s, .035);
}

// --- Screen 303: the torn end, where the counter still swings

// Turns about that point from now on, without moving.
static void hangFrom(stage::Object& thing, Point hook) {
    const Box box = thing.box();
    thing.anchorX = (hook.x - box.left) / box.width, thing.anchorY = (hook.y - box.top) / box.height;
    thing.x = hook.x, thing.y = hook.y;
}

static void scene303GeigerCounter(Screen& s) {
    s.take("geigercounter", "item_geigercounter", "PickUpBook", "An old geiger counter", 3500ms);
    s.remove("geigercounter_1");
    s.remove("geigercounter_2");
}

static void hangCounter(Screen& s) {
    auto& counter = s.picture("geigercounter_2");
    hangFrom(counter, s.placeOf("scene303Hook").middle());
    counter.rotation = 359.8;
    counter.run(swing(counter, 358.6, 359.9));
    s.picture("geigercounter_1");  // the strap's loop round the rail
    s.hotspot("scene303GeigerCounter", scene303GeigerCounter).when("geigercounter", "no");
}

static void loadScene303(Screen& s) {
    s.background();
    s.hotspot("scene303Destruction",
              says("I'd better not stay here for long, this walkway seems unstable", 3900ms));
    s.hotspot("scene303Across", says("No way I can make that jump"));
    if (s.is("geigercounter", "no")) hangCounter(s);
    firelight(s, .035);
}

Place walkway() {
    static constexpr Entry screens[] = {{300, loadScene300}, {301, loadScene301}, {302, loadScene302},
                                        {303, loadScene303}, {322, loadScene322}, {323, loadScene323}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
