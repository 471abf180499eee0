/*
 * Shows a camera over the game and keeps its photos in an album. Panel builds the picture and
 * buttons once, and showPhoto() makes a new viewer inside `area` whenever another photo is to be
 * seen. Taking one starts a background write, which develop() asks after until keep() collects the
 * result and counts the photo. Meanwhile `busyUntil` holds the buttons off and delays close(). The
 * view of the shown photo goes to the album before the player pages on, takes a new one or closes
 * the camera.
 */
#include "game_screen/camera_overlay.h"

#include <future>

#include "game_screen/game.h"
#include "game_screen/photo_album.h"
#include "game_screen/photo_viewer.h"
#include "stage/device.h"
#include "stage/photo.h"
#include "stage/text.h"

namespace game {

using stage::Picture;
using stage::Text;

// Wide enough for small writing to be read at the largest scale.
constexpr int photoPixels = 2560;

// Where things stand on the camera, which fills the inner area.
constexpr Box photoPlace{.075, .265, .60993, .60080}, bodyPlace{.052, .152, .86959, .77085},
    takePlace{.752, .3557, .14022, .12345}, leftPlace{.7392, .517, .07440, .09276},
    rightPlace{.835, .517, .07409, .09276}, trashPlace{.782, .652, .08374, .09650},
    zoomPlace{.09, .28, .04514, .07461}, turnPlace{.595, .28, .08068, .12};

static std::string art(std::string_view name) { return "UI/ingame_ui/camera_assets/" + std::string(name); }

struct CameraOverlay::Panel {
    explicit Panel(Game& game);

    void button(std::string_view name, std::string_view file, const Box& place, void (Panel::*act)());
    Text& text(double x, double y, double anchorX, double anchorY);
    void showPhoto();
    void write();  // the texts around the photo
    void wreck();
    bool busy() const { return game.clock.now() < busyUntil; }
    void showPhotoAfter(Time wait);
    void develop(Time wait);
    bool keep();  // the photo that was taken; false when it could not be written

    void take();
    void trash();
    void turnPhoto();
    void left() { page(-1); }
    void right() { page(1); }
    void page(int direction);

    Game& game;
    stage::Group& group;
    PhotoAlbum album;
    const bool fingers;
    stage::Group *area, *notes;
    // Lives in `area` and is replaced by each showPhoto(), so don't hold on to it; null once the
    // camera is wrecked.
    PhotoViewer* photo = nullptr;
    Text *memory, *position, *zoom, *angle;
    Time busyUntil{0};
    stage::Timer closes;
    std::future<bool> written;  // of a photo that is not kept yet
    bool wrecked = false;
};

CameraOverlay::Panel::Panel(Game& game)
    : game(game),
      group(game.cameraLayer),
      album(game.save, game.stage.device->documents()),
      fingers(game.stage.fingers && game.stage.device->platform() != "tvos") {
    // The alpha is the open state itself: open() and close() set it, isOpen() reads it.
    group.alpha = 0;
    auto& around = group.add<stage::Rectangle>(Box{0, 0, game.stage.width(), game.stage.height()},
                                               stage::Colour{0, 0, 0, .4});
    around.name = "camera_close";
    around.blockInput();
    around.onTap = [&game] { game.camera->close(); };
    group.add<Picture>(art("camera_back"), game.inner);
    // Without this a tap on the camera's body would reach `around` behind it and close the camera.
    group.add<stage::Rectangle>(game.inner.at(bodyPlace)).blockInput();

    const Box place = game.inner.at(photoPlace);
    area = &group.add<stage::Group>();
    area->place(place);
    area->clips = true;

    button("camera_take", "camera_takepic", takePlace, &Panel::take);
    button("camera_left", "camera_previmg", leftPlace, &Panel::left);
    button("camera_right", "camera_nextimg", rightPlace, &Panel::right);
    button("camera_trash", "camera_trashimg", trashPlace, &Panel::trash);

    notes = &group.add<stage::Group>();
    const double margin = .02 * place.width;
    const Box lens = game.inner.at(zoomPlace);
    // The height of a strip from the photo's top to just below the lens icon. The strip at the
    // bottom gets the same height.
    const double row = lens.bottom() + margin / 2 - place.top;
    for (const double top :
         {place.top, place.bottom() - row})  // the words are white, and so may be the photo
        notes->add<stage::Rectangle>(Box{place.left, top, place.width, row}, stage::Colour{0, 0, 0, .35});
    notes->add<Picture>(art("zoom_icon"), lens);
    zoom = &text(lens.right() + margin / 2, lens.middle().y, 0, .5);
    memory = &text(place.left + margin, place.bottom() - margin, 0, 1);
    position = &text(place.right() - margin, place.bottom() - margin, 1, 1);
    const double width = 1.1 * lens.width;
    // Leaves room on its right for the icon. With a mouse the turning button stands there instead,
    // and the text is hidden but still made, since write() sets it in either case.
    angle = &text(place.right() - margin - width - margin / 2, lens.middle().y, 1, .5);
    if (fingers) {
        notes->add<Picture>(art("angle_icon"),
                            Box{place.right() - margin - width, lens.top, width, lens.height});
    } else {
        auto& turn = notes->add<Picture>(art("camera_rotation_button"), game.inner.at(turnPlace));
        turn.name = "camera_turn";
        turn.onTap = [this] { turnPhoto(); };
        angle->alpha = 0;
    }
    group.add<Picture>(art("camera_background"), place);

    // Has to come last, because write() uses all four texts.
    showPhoto();
}

// Each button rests while a finger is on the photo or the camera is at work.
void CameraOverlay::Panel::button(std::string_view name, std::string_view file, const Box& place,
                                  void (Panel::*act)()) {
    auto& button =
        group.add<stage::ImageButton>(art(file), art(std::string(file) + "_over"), game.inner.at(place));
    button.name = name;
    button.onTap = [this, act] {
        if (wrecked)
            game.remark(N_("Great, the camera’s broken..."), 3900ms);
        else if (!busy() && !photo->touched())
            (this->*act)();
    };
}

Text& CameraOverlay::Panel::text(double x, double y, double anchorX, double anchorY) {
    // A wide stage gets a smaller share of its width: 1760 / 44 = 40, where 1760 / 35 would be
    // about 50.
    const double size = game.stage.width() / (game.stage.aspect() > 1.8 ? 44 : 35);
    auto& text = notes->add<Text>("", stage::TextStyle{.font = "uisans", .size = size});
    text.x = x, text.y = y, text.anchorX = anchorX, text.anchorY = anchorY;
    return text;
}

void CameraOverlay::Panel::showPhoto() {
    // A call that was put off by develop() or showPhotoAfter() may arrive after wreck(), and would
    // wipe away the shattered glass.
    if (wrecked) return;
    const std::string& language = game.texts.language();
    const std::string none = language == "english" ? "NoImagesFound" : "NoImagesFound_" + language;
    const int shown = album.shown();
    area->clear();
    // `shown` is 0 when there is no photo to show; then a picture in the player's language says
    // so.
    photo = &area->add<PhotoViewer>(shown ? album.file(shown).string() : art(none), album.view(), fingers);
    photo->name = "camera_photo";
    photo->onChange = [this] { write(); };
    write();
}

void CameraOverlay::Panel::write() {
    const PhotoView view = photo->view();
    // Rounded to tens: a scale of 1.27 gives 12.7, then 13, and is shown as 130%.
    zoom->set(std::to_string(10 * std::lround(10 * view.scale)) + "%");
    angle->set(std::to_string(std::lround(view.rotation)) + "˚");
    position->set(std::to_string(album.shown()) + " / " + std::to_string(album.count()));
    // The whole-number division rounds down, so an album that is nearly full doesn't show 100%
    // yet.
    memory->set(game.texts("Memory Usage:") + " " + std::to_string(100 * album.count() / PhotoAlbum::most) +
                "%");
}

void CameraOverlay::Panel::showPhotoAfter(Time wait) {
    // The buttons rest for just as long as the photo is hidden; showPhoto() then builds a new
    // viewer, which is visible again.
    busyUntil = game.clock.now() + wait;
    photo->alpha = 0;
    group.after(wait, [this] { showPhoto(); });
}

// --- What the buttons do

void CameraOverlay::Panel::take() {
    if (album.count() == PhotoAlbum::most) return game.remark(N_("The camera's memory is full"), 3000ms);
    game.sound.playShutter();
    // Must come before the new photo is added, while the album still has the old one as the one
    // shown.
    album.keepView(photo->resting());
    photo->alpha = 0;
    // photograph() itself is called here, on the game's thread; what it returns runs on the other
    // one. The file is written to the album's next place, but doesn't count until keep() adds it.
    written =
        std::async(std::launch::async, stage::photograph(game.world, game.inner, album.next(), photoPixels));
    develop(800ms);
}

// It is painted and written in the background. The game never waits for a slow disk, but looks again later.
void CameraOverlay::Panel::develop(Time wait) {
    // Each further look moves the end on, so the camera stays busy while the disk works. A photo
    // that takes 950 ms is looked for after 800, 900 and 1000 ms.
    busyUntil = game.clock.now() + wait;
    group.after(wait, [this] {
        // saveState() may have collected the result already. The future is invalid then and must
        // not be waited for; keep() just returns true.
        if (written.valid() && written.wait_for(0s) == std::future_status::timeout) return develop(100ms);
        if (!keep()) game.remark(N_("The photo could not be saved. The disk may be full"), 3500ms);
        showPhoto();
    });
}

bool CameraOverlay::Panel::keep() {
    if (!written.valid()) return true;  // it is kept already
    // get() waits for the writing to end and leaves the future invalid, so that one photo is never
    // added twice. When called from saveState(), this may hold up the game for a moment.
    const bool isThere = written.get();
    if (isThere) album.add();
    return isThere;
}

void CameraOverlay::Panel::trash() {
    // The pause and the new viewer come only if the album did remove the photo.
    if (album.count() > 0 && album.removeShown()) showPhotoAfter(400ms);
}

void CameraOverlay::Panel::page(int direction) {
    // The view belongs to the photo shown now, so it is kept before the album turns to another.
    album.keepView(photo->resting());
    album.turn(direction);
    showPhoto();
}

void CameraOverlay::Panel::turnPhoto() {
    // This button isn't made by button(), so it has to ask for itself whether the camera is at
    // work.
    if (busy() || album.count() == 0) return;
    const Time length = photo->turnHalf();
    busyUntil = game.clock.now() + length;
    area->frozen = true;  // a touch would let it fall back
    group.after(length, [this] { area->frozen = false; });
}

// A photo still being written is kept all the same, since develop() goes on; showPhoto() is what
// stops.
void CameraOverlay::Panel::wreck() {
    wrecked = true;
    notes->alpha = 0;
    area->clear();
    photo = nullptr;
    area->add<Picture>(art("camera_glass_shatter"), Box{0, 0, area->width, area->height}).alpha = .6;
}

// --- The camera

CameraOverlay::CameraOverlay(Game& game) : panel(std::make_unique<Panel>(game)) {}
// Stands here because the unique_ptr can delete a Panel only where the whole struct is known.
CameraOverlay::~CameraOverlay() = default;

bool CameraOverlay::isOpen() const { return panel->group.alpha > 0; }
void CameraOverlay::open() { panel->group.alpha = 1; }
void CameraOverlay::wreck() { panel->wreck(); }
void CameraOverlay::saveState() { panel->keep(); }

void CameraOverlay::close() {
    if (!isOpen()) return;
    // Several taps while the camera is busy leave one timer, not one each.
    panel->closes.cancel();
    if (panel->busy()) {
        // Closed 300 ms after a photo was taken, it tries again after the other 500 ms. If
        // develop() has moved the end on by then, it waits once more.
        panel->closes = panel->group.after(panel->busyUntil - panel->game.clock.now(), [this] { close(); });
        return;
    }
    // A wrecked camera has no viewer and so no view to keep.
    if (panel->photo) panel->album.keepView(panel->photo->resting());
    panel->group.alpha = 0;
}

}  // namespace game
