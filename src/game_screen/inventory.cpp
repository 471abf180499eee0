#include "game_screen/inventory.h"

#include "game_screen/combine.h"
#include "game_screen/game.h"
#include "game_screen/hud.h"
#include "game_screen/inventory_list.h"
#include "game_screen/labels.h"
#include "game_screen/recipes.h"
#include "stage/device.h"
#include "stage/hand.h"

namespace game {

using stage::Group;
using stage::ImageButton;
using stage::Picture;
using stage::Touch;

constexpr double resting = .9, away = .4;  // how opaque an item is in its place, and while it lies elsewhere

// Where items stand, in widths of the bar: the first one left of the middle, and each further one a step on.
constexpr double firstPlace = -.38, step = .1567, itemWidth = .1345, itemHeight = .132;

static std::string art(std::string_view name) { return "UI/ingame_ui/inventory_assets/" + std::string(name); }

// At the bottom of the screen, as wide as the buttons beside it leave room for.
static Box barBox(const stage::Stage& stage) {
    const double aspect = stage.aspect();
    const double divisor = stage.fingers ? (aspect > 1.65 ? (aspect + 3.9529) / 4.7059 : 1.18)
                                         : (aspect > 1.65 ? (aspect + 3.3) / 4 : 1.225);
    const double width = (2 / divisor - 1) * stage.width(), height = width / 5.1;
    return {(stage.width() - width) / 2, stage.height() - height, width, height};
}

static Box onStage(const Picture& picture) {
    const Point corner = picture.toStage()({0, 0});
    return {corner.x, corner.y, picture.width, picture.height};
}

// Takes one away; false when it is not there.
static bool takeOut(std::vector<Item>& items, Item item) {
    const auto found = std::ranges::find(items, item);
    if (found == items.end()) return false;
    items.erase(found);
    return true;
}

namespace {
// An item on its way from the bar to where the finger lets go of it. Only one finger counts meanwhile.
struct Drag {
    Drag(Group& layer, Item item, const Box& from, const Touch& touch)
        : item(item), finger(touch.finger), last(touch.at), ghost(layer.add<Picture>(item.picture(), from)) {
        ghost.stage.multitouch = false;
    }
    ~Drag() {
        ghost.stage.multitouch = true;
        ghost.remove();
    }
    void follow(Point at) {
        ghost.x += at.x - last.x, ghost.y += at.y - last.y;
        last = at;
    }
    const Item item;
    const int finger;
    Point last;
    Picture& ghost;
};
}  // namespace

struct Inventory::Bar {
    explicit Bar(Game& game);

    struct Place {
        Item item;
        Picture &light, &picture;  // the light behind a selected item
    };
    void hold(const std::vector<Item>& items, int page);  // from now on the player has these
    void show(int wanted);  // builds the row anew, beginning with this item or as near as can be
    void addPlace(Item item);
    void dress();  // each item and arrow as it is now
    void slide(bool in, Time length);
    void turn(int direction);
    void deselect();

    bool tap(Item item);
    bool touch(Item item, const Picture& picture, const Touch& touch);
    void drop(Item item, Point at);

    void combine();  // opens the panel
    void join();     // what lies in it
    static Script fly(Bar& bar, Item result);

    Game& game;
    InventoryList list;
    CombinePanel panel;  // beneath the bar
    const Box box;
    Group& group;  // all of the bar; slides
    Group* row;    // all items side by side; a window shows five of them
    ImageButton *left, *right;
    std::vector<Place> places;

    bool open = false;
    int first = 0;
    Time turning{0}, joining{0};   // until then
    std::optional<Item> arriving;  // what was joined, on its way from the panel to its place
    std::optional<Item> selected, dropped;
    bool dropping = false;
    std::unique_ptr<Drag> drag;
};

Inventory::Bar::Bar(Game& game)
    : game(game),
      list(game.save),
      panel(game),
      box(barBox(game.stage)),
      group(game.inventoryLayer.add<Group>()) {
    group.y = box.height;
    group.add<Picture>(art("invstack_base"), box).blockInput();

    auto& window = group.add<Group>();
    window.place({box.middle().x - .39 * box.width, box.top, .78 * box.width, box.height});
    window.clips = true;
    row = &window.add<Group>();
    group.add<Picture>(art("invstack_shell"), box);

    const auto arrow = [&](const std::string& side, const Box& part, int direction) {
        auto& button = group.add<ImageButton>(art("invstack_arrow_" + side),
                                              art("invstack_arrow_" + side + "_over"), box.at(part));
        button.name = "inventory_" + side;
        button.onTap = [this, direction] { turn(direction); };
        return &button;
    };
    left = arrow("left", {.01115, .31643, .0863, .4574}, -1);
    right = arrow("right", {.90219, .3007, .08774, .48039}, 1);
    panel.onChange = [this] { dress(); };
    panel.onAction = [this] { join(); };
    panel.mayClose = [this, &game] { return game.clock.now() >= joining; };
    show(firstOfPage(list.page(), list.items().size()));
}

// --- What it shows

void Inventory::Bar::hold(const std::vector<Item>& items, int page) {
    list.write(items, page);
    game.labels->hideItem();
    show(firstOfPage(list.page(), items.size()));
}

void Inventory::Bar::show(int wanted) {
    drag.reset();
    places.clear();
    row->clear();
    const auto items = list.items();
    for (Item item : items) addPlace(item);
    panel.keepOnly(items);
    first = firstShown(wanted, places.size());
    row->hold(row->x);
    row->x = -first * step * box.width;
    selected.reset();
    dress();
}

void Inventory::Bar::addPlace(Item item) {
    const Box place{(.39 + firstPlace + places.size() * step) * box.width, .22 * box.height,
                    itemWidth * box.width, itemHeight * box.width};
    auto& light = row->add<Picture>(art("item_background"), place);
    auto& picture = row->add<Picture>(item.picture(), place);
    picture.name = item.name();
    picture.onTap = [this, item, clicks = stage::Clicks()](const auto&) mutable {
        return clicks.isDouble(game.clock.now()) || tap(item);
    };
    picture.onTouch = [this, item, &picture](const Touch& t) { return touch(item, picture, t); };
    places.push_back({item, light, picture});
}

void Inventory::Bar::dress() {
    for (auto& [item, light, picture] : places) {
        light.alpha = open && selected == item ? resting : 0;
        const bool elsewhere = panel.holds(item) || (drag && drag->item == item);
        picture.alpha = elsewhere ? away : resting;
        if (arriving == item) picture.alpha = 0;
    }
    left->alpha = first > 0;
    right->alpha = first + shownItems < static_cast<int>(places.size());
}

void Inventory::Bar::slide(bool in, Time length) {
    open = in;
    if (!open) panel.close();
    dress();
    group.moveTo(0, in ? 0 : box.height, length);
    game.hud->follow();
}

void Inventory::Bar::turn(int direction) {
    if (game.clock.now() < std::max(turning, joining)) return;
    const int before = std::exchange(first, firstShown(first + direction * shownItems, places.size()));
    if (first == before) return;
    const Time length = 140ms + 80ms * std::abs(first - before);
    turning = game.clock.now() + length;
    row->moveTo(-first * step * box.width, 0, length, Ease::outQuad);
    list.turnTo(list.page() + direction);
    deselect();
}

void Inventory::Bar::deselect() {
    selected.reset();
    game.labels->hideItem();
    dress();
}

// --- What the player does with it

bool Inventory::Bar::tap(Item item) {
    if (!open) return false;
    if (panel.isOpen()) {
        if (!arriving && !panel.holds(item)) panel.add(item);
        return true;
    }
    game.sound.playSound("MetalClicks");
    if (selected == item) {
        deselect();
    } else {
        selected = item;
        game.labels->showItem(game.texts(item.label()));
        dress();
    }
    return true;
}

bool Inventory::Bar::touch(Item item, const Picture& picture, const Touch& touch) {
    if (touch.phase == Touch::began) {
        if (!open) return false;
        drag.reset();
        if (panel.isOpen() && (arriving || panel.holds(item))) return true;
        drag = std::make_unique<Drag>(game.inventoryLayer, item, onStage(picture), touch);
        dress();
        return true;
    }
    if (!drag || drag->finger != touch.finger) return true;
    drag->follow(touch.at);
    if (!touch.last()) return true;
    drag.reset();
    dress();
    if (touch.phase == Touch::ended && !isTap(touch)) drop(item, touch.at);
    return true;
}

void Inventory::Bar::drop(Item item, Point at) {
    const auto& hammer = *game.hudLayer.find("combine_button");
    if (hammer.covers(hammer.fromStage(at))) {
        combine();
        return panel.add(item);
    }
    if (panel.isOpen()) return panel.put(item, at);
    // What is let go on its rim is meant for what begins right there.
    const Box inside{box.left + stage::slip, box.top + stage::slip, box.width - 2 * stage::slip, box.height};
    if (inside.contains(at)) {  // only put down again
        const auto liesThere = [at](const Place& place) { return onStage(place.picture).contains(at); };
        const auto under = std::ranges::find_if(places, liesThere);
        if (under != places.end() && under->item != item)
            game.remark(N_("To combine these, I should lay them side by side first"));
        return;
    }
    dropped = item;
    dropping = true;
    game.drop(at);
    dropping = false;
    dropped.reset();
}

// --- Joining items

void Inventory::Bar::combine() {
    deselect();  // or its name would stand over all that is laid in
    panel.open();
}

void Inventory::Bar::join() {
    const auto joined = panel.items();
    if (joined.size() < 2 || arriving) return;
    if (const auto remark = objection(joined); !remark.empty()) return game.remark(remark);
    const Recipe* recipe = findRecipe(joined);
    if (!recipe) {
        panel.refuse();
        return game.remark("These don't go together", 2400ms);
    }

    auto items = list.items();
    for (Item item : joined) takeOut(items, item);
    items.push_back(recipe->result);
    for (auto key : recipe->keys) game.save.set(key, recipe->word);

    game.sound.playSound(recipe->sound);
    panel.empty();
    arriving = recipe->result;
    joining = game.clock.now() + 1800ms;
    hold(items, pagesOf(items.size()));
    group.run(fly(*this, recipe->result));
}

// The result shows in the panel for a while and then flies to its place in the bar.
Script Inventory::Bar::fly(Bar& bar, Item result) {
    auto& flying = bar.game.inventoryLayer.add<Picture>(result.picture(), bar.panel.resultPlace());
    co_await 1200ms;
    const auto there = std::ranges::find(bar.places, result, &Place::item);
    const Box place = there == bar.places.end() ? flying.box() : onStage(there->picture);
    flying.animate(&Picture::width, place.width, 1s, Ease::inOutCubic);
    flying.animate(&Picture::height, place.height, 1s, Ease::inOutCubic);
    co_await flying.moveTo(place.left, place.top, 1s, Ease::inOutCubic);
    flying.remove();
    bar.arriving.reset();
    bar.dress();
}

// --- What others ask of it

Inventory::Inventory(Game& game) : bar(std::make_unique<Bar>(game)) {}
Inventory::~Inventory() = default;

void Inventory::take(pendrel::SaveKey progress, std::string_view value, Item item) {
    auto items = bar->list.items();
    items.push_back(item);
    bar->hold(items, pagesOf(items.size()));
    bar->game.save.set(progress, value);
    bar->slide(true, 0ms);
}

bool Inventory::remove(Item item) {
    auto items = bar->list.items();
    if (!takeOut(items, item)) return false;
    bar->hold(items, bar->list.page());
    return true;
}

bool Inventory::swap(Item old, Item fresh) {
    auto items = bar->list.items();
    const auto found = std::ranges::find(items, old);
    if (found == items.end()) return false;
    *found = fresh;
    bar->hold(items, bar->list.page());
    return true;
}

void Inventory::consume() {
    const int first = bar->first;
    const auto item = inUse();
    if (!item || !remove(*item)) return;
    bar->dropped.reset();
    bar->show(first);  // the player keeps what he was looking at
}

void Inventory::deselect() {
    // While an item is being dropped, it is this one that is let go, and not the one selected before.
    if (bar->dropping)
        bar->dropped.reset();
    else
        bar->deselect();
}

bool Inventory::has(Item item) const { return std::ranges::count(bar->list.items(), item) > 0; }

std::optional<Item> Inventory::inUse() const {
    if (bar->dropping) return bar->dropped;
    return bar->game.labels->showsItem() ? bar->selected : std::nullopt;
}

bool Inventory::isOpen() const { return bar->open; }
void Inventory::combine() {
    if (bar->open) bar->combine();
}

double Inventory::top() const { return bar->box.top; }

void Inventory::toggle() {
    if (bar->open)
        bar->game.labels->fadeItem();  // what was selected is in use until then
    else
        bar->selected.reset();
    bar->slide(!bar->open, 250ms);
}

bool Inventory::stepBack() {
    if (!bar->open) return false;
    if (!bar->panel.isOpen())
        toggle();
    else if (bar->panel.mayClose())
        bar->panel.close();
    return true;
}

void Inventory::close() {
    if (isOpen()) toggle();
}

}  // namespace game
