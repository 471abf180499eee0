/*
 * Builds a desktop of icons and windows, and covers it while the keyboard is missing or the
 * password not yet given. All windows are made in the constructor and merely opened later, so
 * handlers can hold references to them. The save decides what appears: the card programmer needs
 * the reader, and its choices need a card. What the player achieves or has seen goes back into the
 * save at once.
 */
#include "puzzles/office_computer.h"

#include "game_screen/game.h"

namespace game {

using stage::Colour;

OfficeComputer::OfficeComputer(Screen& screen) : Computer(screen, greenTube) {
    struct Program {
        std::string id, picture, label;
        Window& window;
    };
    std::vector<Program> programs{{"email_icon", "letters", texts("Emails"), emails()},
                                  {"inv_icon", "list", texts("inventory.txt"), food()},
                                  {"pop_icon", "picture", texts("pop.jpg"), population()},
                                  {"dice_icon", "picture", texts("dice.jpg"), boardGame()}};
    if (s.is("keycardreader", "placed"))
        programs.push_back({"doorcontroller_icon", "card", texts("Keycard Reader.exe"), cardProgrammer()});
    Point at{4, 20};
    for (auto& [id, picture, label, window] : programs) {
        // The id is copied because the list of programs ends with the constructor, while the
        // handler lives on. The window is held by reference, since it is the window itself that
        // must open.
        icon(id, picture, at, label, [this, id = id, &window = window] {
            open(window);
            if (id == "dice_icon") s.seen("act1_3_diceseen");
        });
        // Fills columns of three: the tops are 20, 132 and 244, then the next column starts 124
        // further right. The fourth icon stands at (128, 20).
        at = at.y < 200 ? Point{at.x, at.y + 112} : Point{at.x + 124, 20};
    }
    // The keyboard comes first: while it is missing, no password is asked for, even if the
    // computer is locked.
    if (!s.is("keyboard", "placed"))
        askForKeyboard();
    else if (s.is("act1_3_computer", "locked"))
        askForPassword();
}

// --- Before it works

void OfficeComputer::askForKeyboard() {
    // Hides the icons, so that the alert stands alone on the tube.
    desktop.alpha = 0;
    auto& alert = window("keyboard_alert", texts("Alert"), {330, 110});
    alert.print({15, 44, 300, 0}, texts("No keyboard detected! Please connect a keyboard before continuing"),
                Align::centre);
    alert.staysOpen();
    open(alert);
}

void OfficeComputer::askForPassword() {
    desktop.alpha = 0;
    auto& login = window("login_window_01", texts("Login"), {304, 294});
    // The error and the hint are made before the keypad and the button, whose handlers refer to
    // them.
    auto& error = window("loginpopup_window_01", texts("Error"), {272, 116});
    auto& hint = window("loginpwhint_window_01", texts("Password hint"), {256, 178});

    login.print({8, 32, 288, 0}, texts("Enter computer password"), Align::centre);
    login.keypad("login_button_", {74, 54}, [this, &login, &error](stage::Text& field) {
        if (field.text() == "3962") return unlock(login);
        // Empties the field, so that the next try starts afresh behind the error.
        field.set("");
        open(error);
    });
    login.button("login_hint_button", {42, 252, 220, 28}, texts("Get password hint"), [this, &hint] {
        open(hint);
        s.seen("act1_3_passwordhintseen");
    });
    login.staysOpen();

    error.print({12, 42, 248, 0}, texts("Password is incorrect!"), Align::centre);
    error.closeButton("loginpopup_window_01_okbutton", {92, 74, 88, 28});

    // Joined in this order, the dots on the plan of the site draw four figures.
    hint.print({40, 42, 200, 0},
               "D -> B -> E -> F -> C\nG -> A -> D -> B -> F\nA -> G -> F -> C -> D\nD -> B -> C -> F");
    hint.closeButton("loginpwhint_window_01_okbutton", {84, 134, 88, 28});
    open(login);
}

void OfficeComputer::unlock(Window& login) {
    // Saved before anything moves, so the computer stays unlocked even if the player leaves during
    // the fade.
    s.save("act1_3_computer", "unlocked");
    // Covers the whole change: 1500 ms of waiting and 500 ms of fading.
    rest(2s);
    s.after(1500ms, [this, &login] {
        desktop.fadeTo(1, 500ms);
        login.fadeTo(0, 500ms, stage::Ease::linear, [this] { close(); });
    });
}

// --- What there is to read

Computer::Window& OfficeComputer::emails() {
    // A list of threads, each a list of messages; the last entry of a message holds its
    // paragraphs. N_ only marks words for translation and leaves them in English here.
    auto& window = mail({{{N_("Mara Tarn"),
                           N_("Henrike Sollas"),
                           N_("4 October"),
                           N_("The rings"),
                           {N_("Every hour that we keep, the mountain has to carry."),
                            N_("Let go before it lets go of us. And send the children away first.")}}},
                         {{N_("Bruno Achterberg"),
                           N_("Odile Marsh"),
                           N_("2 October"),
                           N_("Monday's soup"),
                           {N_("Monday's soup is still hot. I lit no stove. Shall I serve it?")}},
                          {N_("Odile Marsh"),
                           N_("Bruno Achterberg"),
                           N_("2 October"),
                           N_("Monday's soup"),
                           {N_("Yes! The children say it tastes of Monday.")}},
                          {N_("Henrike Sollas"),
                           N_("Bruno Achterberg"),
                           N_("2 October"),
                           N_("Monday's soup"),
                           {N_("Do not write about this.")}},
                          {N_("Bruno Achterberg"),
                           N_("Henrike Sollas"),
                           N_("3 October"),
                           N_("Monday's soup"),
                           {N_("It is Friday. It is still hot.")}}}});
    window.x = 4, window.y = 50;  // its cross clear of the tape on the frame
    return window;
}

Computer::Window& OfficeComputer::food() {
    struct Stock {
        const char* english;
        int kilograms;
    };
    struct Shelf {
        const char* english;
        std::vector<Stock> stocks;
    } const shelves[] = {{N_("Perishable"),
                          {{N_("Bread"), 48},
                           {N_("Apples"), 65},
                           {N_("Cabbage"), 82},
                           {N_("Carrots"), 74},
                           {N_("Cheese"), 39},
                           {N_("Butter"), 26},
                           {N_("Soup"), 30}}},
                         {N_("Non-perishable"),
                          {{N_("Flour"), 460},
                           {N_("Rice"), 380},
                           {N_("Beans"), 290},
                           {N_("Lentils"), 240},
                           {N_("Oats"), 310},
                           {N_("Sugar"), 120},
                           {N_("Coffee"), 95}}}};
    constexpr double column = 200;
    // Nine lines are the heading, the rule and seven stocks. A longer shelf needs a higher window.
    auto& window = this->window("doc_window_01", texts("Food Inventory"), {456, 52 + 9 * lineStep()});
    double left = 16;
    for (const auto& [heading, stocks] : shelves) {
        std::string names = texts(heading) + '\n' + std::string(int(column) / 8, '=');
        // Starts with a line break so that the first weight falls on the third line, beside the
        // first stock and below the heading and its rule. Names and weights are printed into the
        // same box, one to the left and one to the right, and must keep equal line counts.
        std::string weights = "\n";
        for (const auto& [name, kilograms] : stocks) {
            names += '\n' + texts(name);
            weights += '\n' + std::to_string(kilograms) + ' ' + texts("kg");
        }
        window.print({left, 36, column, 0}, names);
        window.print({left, 36, column, 0}, weights, Align::right);
        // The second column starts at 240 and ends at 440, which leaves the same 16 at the right
        // edge as at the left.
        left += column + 24;
    }
    return window;
}

// Every second year from 1979 on.
Computer::Window& OfficeComputer::population() {
    constexpr int people[] = {12, 19, 31, 64, 88, 107, 121, 134, 143, 0};
    constexpr double left = 76, bottom = 234, year = 34, person = 32 / 25.;
    constexpr Colour grid{.2, .42, .34}, bar{.44, .94, .68};
    auto& window = this->window("graph_window_01", texts("Facility Population"), {436, 284});
    for (int count = 0; count <= 150; count += 25) {
        const double y = bottom - count * person;
        window.add<stage::Rectangle>(Box{left, y, 10 * year, 1}, grid);
        window.print({left - 40, y - 8, 32, 0}, std::to_string(count), Align::right);
    }
    for (int i = 0; i < 10; ++i) {
        // The bar for 143 people is 183.04 high. It is 22 wide, as 6 stay free on either side of
        // its year.
        const double height = people[i] * person, x = left + i * year;
        window.add<stage::Rectangle>(Box{x + 6, bottom - height, year - 12, height}, bar);
        window.print({x, bottom + 6, year, 0}, std::to_string(79 + 2 * i), Align::centre);
    }
    window.print({left, bottom + 26, 10 * year, 0}, texts("Year"), Align::centre);
    // As wide as the grid is high, 192. Turned by -90 degrees from the bottom line, it runs
    // upwards and its word is centred along the grid.
    auto& upwards = window.print({0, 0, 6 * 32, 0}, texts("Population"), Align::centre);
    upwards.rotation = -90;
    upwards.x = 12, upwards.y = bottom;
    return window;
}

Computer::Window& OfficeComputer::boardGame() {
    auto& window = this->window("dice_window_01", texts("Board game"), {376, 261});
    window.picture("dice", {8, 28, 360, 225});
    return window;
}

// --- The card programmer

Computer::Window& OfficeComputer::cardProgrammer() {
    auto& window = this->window("reprogrammer_window_01", texts("Access Card Programmer"), {340, 280});
    const bool hasCard = s.is("keycard", "placed_kr");
    std::vector<Box> rows;
    // The rows start at 54, 88, 122, 156 and 190. The last ends at 222, above the button at 236.
    for (int i = 0; i < 5; ++i) rows.push_back({20, 54 + 34. * i, 300, 32});
    // Starts from the card's saved level; afterwards the member holds the choice, which isn't
    // saved until the card is written.
    level = s.savedNumber("keycardlevel", 1, 5);
    if (hasCard) window.choices("reprogram_button_", rows, level, [this](int chosen) { level = chosen; });
    for (int i = 0; i < 5; ++i)
        window.print({20, rows[i].top + 8, 300, 0}, texts("Level #", std::to_string(i + 1)), Align::centre)
            .alpha = hasCard ? 1 : .5;
    auto& status = window.print({10, 30, 320, 0}, texts("Error: no access card detected"), Align::centre);
    constexpr Box writeAt{70, 236, 200, 32};
    // Without a card the label is only pale text: there is no button to press and no choice to
    // make.
    if (!hasCard) {
        window.print({writeAt.left, writeAt.top + 8, writeAt.width, 0}, texts("Rewrite card"), Align::centre)
            .alpha = .5;
        return window;
    }

    const auto showLevel = [this, &status] {
        // Reads the save and not the choice, so picking another row leaves the shown level alone
        // until the card is written.
        status.set(texts("Current access card level: #", s.saved("keycardlevel")));
    };
    showLevel();
    auto& done = this->window("reprogrammer_popup_window_01", texts("Success"), {324, 136});
    auto& words = done.print({14, 36, 296, 0}, "", Align::centre);
    done.closeButton("reprogrampopup_button", {118, 94, 88, 28});
    // The copy of showLevel keeps its own reference to the status line, so it still works after
    // this method has returned.
    window.button("reprogram_button", writeAt, texts("Rewrite card"), [=, this, &window, &done, &words] {
        constexpr Time writing = 2500ms;
        // The level is stored at once; only the message and the status line wait for the writing
        // to end.
        s.save("keycardlevel", level);
        // Looked up by name, because this handler is passed to the very call that makes the
        // button.
        auto& button = *window.find("reprogram_button");
        button.alpha = .25;
        rest(writing);
        s.after(writing, [=, this, &button, &done, &words] {
            button.alpha = 1;
            showLevel();
            // The words are set anew each time, as one window serves every rewriting.
            words.set(
                texts("Access card has been successfully rewritten to level #!", std::to_string(level)));
            open(done);
        });
    });
    return window;
}

}  // namespace game
