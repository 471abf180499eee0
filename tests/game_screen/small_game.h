// A game of one empty screen, played by touch, that remembers every state it saved.
#pragma once

#include <string>
#include <vector>

#include "../folder.h"
#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "stage/device.h"

namespace game {

// Members stand in the order they need one another: the stage keeps its documents in folder, and
// the store in save writes into saved. The game waits for the constructor's body, since the scene
// must be set before it is made and entered.
class SmallGame {
  public:
    explicit SmallGame(Builder screen = {}) : builder(std::move(screen)) {
        stage.atTurnEnd([this] { save.finish(); });
        save.set("scene", "6");
        // Whatever screen number is asked for, a copy of the same builder is handed out.
        game = std::make_unique<Game>(stage, save, texts, [this](int) { return builder; });
        game->enter(0ms);
        stage.step(5s);
    }

    static constexpr stage::Point corner{5, 5};  // of the window, beside every panel

    stage::Object* find(const std::string& name) { return find(*stage.root, name); }
    // The middle is taken in the thing's own coordinates and then carried to the stage, so it
    // holds inside moved groups too. An unknown name gives a default point: a tap on it still
    // happens there, and reports nothing.
    stage::Point at(const std::string& name) {
        auto* thing = find(name);
        return thing ? thing->toStage()({thing->width / 2, thing->height / 2}) : stage::Point{};
    }
    void tap(stage::Point at) {
        stage.press(at);
        stage.release(at);
    }
    void tap(const std::string& name) { tap(at(name)); }
    void drag(const std::string& item, stage::Point to) {
        stage.press(at(item));
        stage.drag(to);
        stage.release(to);
    }

    const Folder folder;
    std::vector<std::string> saved;  // each state of the save store, as it was written
    stage::Stage stage{
        {.assets = "assets", .documents = folder.documents, .platform = "ios", .silent = true, .seed = 1}};
    // Reading gives nothing, so no earlier game is carried in; writing just adds the text to
    // saved.
    pendrel::Data save{{{"memory", [] { return std::nullopt; },
                         [this](const std::string& text) {
                             saved.push_back(text);
                             return std::nullopt;
                         },
                         [] { return std::nullopt; }}}};
    pendrel::Texts texts{"texts"};
    std::unique_ptr<Game> game;

  private:
    // Runs from the last child, which stands in front, and tries a child's own name before looking
    // inside it. Null if nothing matches.
    static stage::Object* find(stage::Group& group, const std::string& name) {
        for (auto child = group.children.rbegin(); child != group.children.rend(); ++child) {
            if ((*child)->name == name) return child->get();
            if (auto* inner = dynamic_cast<stage::Group*>(child->get()))
                if (auto* found = find(*inner, name)) return found;
        }
        return nullptr;
    }
    Builder builder;
};

}  // namespace game
