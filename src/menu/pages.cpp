/*
 * Fills a Panel with the content of each menu page: the front page, the choice of difficulty, and
 * the settings with their audio and display pages. A page function runs once per panel, reads the
 * save to set its widgets to the stored state, and attaches closures that run later, on a tap or a
 * drag. Those closures write to the save, change the widgets in place, or ask Menu to open another
 * page. They outlive the function that made them, so they may hold references to the menu and to
 * widgets of the panel, but need copies of plain local values.
 */
#include "menu/pages.h"

#include "memory/languages.h"
#include "menu/menu.h"
#include "menu/prompts.h"
#include "stage/controls.h"
#include "stage/device.h"

namespace menu {

// --- The first page

// Each platform has its own links, as far as this build knows where they lead: pendrel.cfg has the addresses,
// each for all platforms ("moreGames": "https://...") or one by one ("storePage": {"ios": "https://...",
// ...}).
static bool linksTo(Panel& p, const std::string& link) { return !p.menu.address(link).empty(); }

// Looks the address up now and copies it into the action, so neither the panel nor the link's name
// is needed at the tap. Callers check linksTo first, as an empty address would be opened like any
// other.
static std::function<void()> follow(Panel& p, const std::string& link) {
    return [&device = *p.stage.device, address = p.menu.address(link)] { device.openUrl(address); };
}

static void addLinks(Panel& p) {
    const bool isAndroid = p.menu.pendrel.system.isAndroid();
    if (isAndroid && linksTo(p, "privacyPage"))
        p.choice("privacy_button", "Privacy policy", follow(p, "privacyPage"));
    if (!isAndroid && linksTo(p, "siblingPage")) {
        // Not made with Panel::picture, because the picture's file and its place have different
        // names here.
        p.react(p.add<stage::Picture>("Wrenmoor_icon", p.place("sibling_button")), "sibling_button",
                follow(p, "siblingPage"));
        p.label("sibling_label", "Now available!");
    }
    // One name serves as the picture file, the place, the key of the address and the name of the
    // object.
    for (const std::string icon : {"social_1", "social_2"})
        if (linksTo(p, icon)) p.react(p.picture(icon), icon, follow(p, icon));
}

void mainPage(Panel& p) {
    Menu& menu = p.menu;
    // A finale that has begun leads to Continue even while "starting" is "yes", so the player is
    // not sent through the difficulty page first. beginVisit keeps "begun" through its reset for
    // this state.
    if (menu.save.is("starting", "yes") && !menu.save.is("finale", "begun"))
        p.choice("start_button", "Start", [&] { menu.open(difficultyPage); });
    else
        p.choice("continue_button", "Continue", [&] { menu.startGame(); });
    p.choice("settings_button", "Settings", [&] { menu.open(settingsPage); });
    // Desktops get Exit even if an address for "moreGames" is known; elsewhere the button appears
    // only with an address.
    if (menu.pendrel.system.isDesktop())
        p.choice("exit_button", "Exit", [&] { menu.stage.quit(); });
    else if (linksTo(p, "moreGames"))
        p.choice("more_button", "More Games", follow(p, "moreGames"));
    addLinks(p);
}

void difficultyPage(Panel& p) {
    Menu& menu = p.menu;
    p.backdrop("Difficulty");
    auto& frame = p.picture("segmented_frame");
    auto& normal = p.label("normal_button", "Normal");
    auto& hard = p.label("hard_button", "Hard");
    auto& meaning = p.write(p.place("difficulty_text"), "", 21, stage::Align::left);
    // Redraws the whole choice from the save, so the page cannot disagree with what is stored.
    // Whatever is not "hard" shows as normal. It captures nothing but references to the menu and
    // to widgets, so the copies in the tap actions still work after this function has returned.
    const auto show = [&] {
        const bool isHard = menu.save.is("difficulty", "hard");
        frame.show(isHard ? "UI/hv_ui/segmented_frame2" : "UI/hv_ui/segmented_frame");
        normal.style.colour = isHard ? cream : ink;
        hard.style.colour = isHard ? ink : cream;
        const auto& texts = menu.texts;
        meaning.set(isHard ? "• " + texts("Hints disabled") + "\n• " + texts("No help with puzzles")
                           : "• " + texts("Hints enabled") + "\n• " + texts("Help with puzzles"));
    };
    // Each half of the frame gets an invisible rectangle over the place of its label, which takes
    // the taps. The action copies the difficulty, since the loop variable is gone by then.
    for (const std::string difficulty : {"normal", "hard"}) {
        const std::string name = difficulty + "_button";
        auto& half = p.add<stage::Rectangle>(p.place(name));
        half.hitTestable = true;
        p.react(half, name, [&menu, show, difficulty] {
            // Set before show(), which reads the value back from the save.
            menu.save.set("difficulty", difficulty);
            show();
        });
    }
    // Without this first call the explanation would stay empty until a tap.
    show();
    p.choice("begin_button", "Start", [&] { menu.startGame(); });
    p.back(mainPage);
}

// --- Settings

void settingsPage(Panel& p) {
    Menu& menu = p.menu;
    p.backdrop("Settings");
    p.choice("audio_button", "Audio", [&] { menu.open(audioPage); });
    p.choice("display_button", "Display", [&] { menu.open(displayPage); });
    // Only asks; the reset itself waits for the answer in the alert.
    p.choice("reset_button", "Reset Game", [&] { askToReset(menu); });
    p.back(mainPage);
}

// What it is set to takes effect at once, and is saved when the finger leaves it.
static stage::Slider& addSlider(Panel& p, const std::string& name, std::string_view english,
                                pendrel::SaveKey key) {
    // The name is a stem: "music" uses the places "music_label" and "music_slider".
    p.label(name + "_label", english);
    auto& slider =
        p.add<stage::Slider>(p.place(name + "_slider"), "UI/hv_ui/slider_track", "UI/hv_ui/slider_handle");
    slider.name = name + "_slider";
    // Set before a handler is attached, so showing the stored value does not write it again.
    slider.setValue(p.menu.save.number(key, 0, 100));
    slider.onRelease = [&save = p.menu.save, key](double percent) { save.set(key, percent); };
    // Handed back so that the caller can add an onMove for what should follow the finger.
    return slider;
}

// Three invisible places, the last beside the button that leads back.
static void addCorners(Panel& p) {
    struct Corner {
        char digit;
        stage::Box box;
    };
    // The boxes are fractions of the menu's inner area: the second ends at the right edge (.88 +
    // .12 = 1), the third at the bottom (.85 + .15 = 1).
    for (const auto& [digit, box] :
         {Corner{'1', {0, 0, .111, .139}}, {'2', {.88, 0, .12, .139}}, {'3', {0, .85, .05, .15}}}) {
        auto& corner = p.add<stage::Rectangle>(p.menu.inner.at(box));
        corner.hitTestable = true;
        p.react(corner, std::string("corner") + digit, [&menu = p.menu, digit] {
            constexpr std::string_view code = "333122213331";
            // The digits gather in Menu and not in the panel, so they outlast this page. Only the
            // end of the row is compared, so wrong taps before the code do no harm: an extra 3 in
            // front still opens the page.
            menu.corners += digit;
            if (menu.corners.ends_with(code)) menu.open(checkpointsPage);
        });
    }
}

void audioPage(Panel& p) {
    p.backdrop("Audio");
    addCorners(p);
    addSlider(p, "music", "Music Volume", "musicVolume").onMove = [&menu = p.menu](double percent) {
        menu.setMusicVolume(percent);
    };
    // Has no onMove: on this page the value is only saved, on release.
    addSlider(p, "sound", "Sound Volume", "soundVolume");
    p.back(settingsPage);
}

static void addLanguageWheel(Panel& p) {
    Menu& menu = p.menu;
    p.label("language_label", "Language");
    p.picture("picker_art");
    std::vector<std::string> rows;
    // Stays at the first row if the saved language is not in the list.
    int chosen = 0;
    for (const auto& language : pendrel::languages) {
        // The size before push_back is the index of the row about to be added.
        if (menu.save.is("language", language.name)) chosen = int(rows.size());
        rows.push_back(language.ownName);
    }
    const stage::TextStyle style{.font = "menu", .size = menu.inner.width / 42, .colour = cream};
    auto& wheel = p.add<stage::Wheel>(p.place("language_wheel"), rows, style, chosen);
    wheel.name = "language_wheel";
    // Rows are used as indexes into pendrel::languages, so the loop above must add every language,
    // in the same order.
    wheel.onChange = [&menu](int row) { menu.speak(pendrel::languages[row].name); };
}

static void addColourBlindMode(Panel& p) {
    Menu& menu = p.menu;
    // Only the text "on" counts as switched on.
    auto& box = p.add<stage::Switch>(p.place("checkbox_off"), "UI/hv_ui/checkbox_off", "UI/hv_ui/checkbox_on",
                                     menu.save.is("cb", "on"));
    box.name = "colorblind_switch";
    auto& label = p.write(p.place("colorblind_label"), "Color Blind Mode", 19, stage::Align::left);
    label.style.colour = box.isOn() ? cream : dim;
    box.onChange = [&menu, &label](bool on) {
        menu.save.set("cb", on ? "on" : "off");
        label.style.colour = on ? cream : dim;
    };

    auto& info = p.picture("info_button");
    auto& popup = p.picture("info_popup");
    auto& words =
        p.write(p.place("popup_text"),
                "For people who might have difficulty solving colour based puzzles, enable this mode", 19);
    popup.alpha = words.alpha = 0;
    // Opens or closes the explanation, whichever the popup is further from: at alpha .7 it fades
    // to 0, at .3 to 1. The words follow the popup's alpha instead of their own, so the two cannot
    // drift apart.
    const auto turn = [&popup, &words] {
        const double alpha = popup.alpha > .5 ? 0 : 1;
        popup.fadeTo(alpha, 300ms);
        words.fadeTo(alpha, 300ms);
    };
    p.react(info, "info_button", turn);
    // The popup takes the same action as the icon, so a tap on it turns it too.
    p.react(popup, "info_popup", turn);
}

void displayPage(Panel& p) {
    p.backdrop("Display");
    addLanguageWheel(p);
    addSlider(p, "brightness", "Brightness", "brightness").onMove = [&menu = p.menu](double percent) {
        menu.setBrightness(percent);
    };
    addColourBlindMode(p);
    p.back(settingsPage);
}

}  // namespace menu
