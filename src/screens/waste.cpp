// The waste: barrels, empty suits, and a bin of lead that opens to the colours of four radiating things.
#include "puzzles/radiation_bin.h"
#include "screens/geiger.h"
#include "screens/places.h"

namespace game {

// --- Screens 282 to 284: the hall and its barrels

static void loadScene282(Screen& s) {
    s.background();
    s.words("sign", "scene282_sign_");
    s.exit("scene282to283");
    s.door("scene282to293", "Metal_Door_Open_4");
    // The barrel and the truck are two places with one answer; both are drop targets, so something
    // held can be used on them too.
    for (const auto dropped : {"scene282Barrel", "scene282Truck"})
        s.dropTarget(dropped, emptyBarrel("A hand truck, and a barrel that got away", 3900ms));
    s.hotspot("scene282Boot", says("Only one boot, somebody was in a hurry"));
    firelight(s, .04);
}

static void loadScene283(Screen& s) {
    s.background();
    s.words("sign", "scene283_sign_");
    s.dropTarget("scene283Barrel", emptyBarrel("Empty. I'd rather not know where it all went"));
    s.hotspot("scene283Hoist", says("The hoist has jammed. Its chain doesn't move at all"));
    s.exit("scene283to284");
    s.door("scene283to304", "Metal_Door_Open_4");
    firelight(s, .04);
}

static void scene284to286(Screen& s) {
    // No exit leads to 286: the scan is handed the screen's number, the key it is saved under and
    // the remark.
    scan(s, 286, "act2_3_barrel_scanned",
         "A radioactive barrel, I'd better not stay close to it for too long");
}

static void loadScene284(Screen& s) {
    s.background();
    firelight(s, .04);
    s.hotspot("scene284Cable", says("Old cable, too brittle to be of any use"));
    s.dropTarget("scene284Barrels", faintTick);
    s.dropTarget("scene284to286", scene284to286);
}

static void loadScene286(Screen& s) { showGeigerCounter(s, "geiger_04", .04); }

// --- Screens 293 to 296 and 324: laboratory 8, its bin and its notice

static void loadScene293(Screen& s) {
    s.background();
    s.picture("lid_open").when("act2_3_radiobin", "open");
    s.hotspot("scene293Suits", says("Three hooks, two suits", 3000ms));
    s.exit("scene293to294");  // the bin stands before them
    s.exit("scene293to296");
    s.exit("scene293to297");
    firelight(s, .04);
}

static void loadScene294(Screen& s) {
    // The bin's state is read once, on loading. While it is shut there are only the buttons and
    // the way to 285; the jack and the trash exist only in the open bin.
    if (s.is("act2_3_radiobin", "open")) {
        s.background("scene294_open");
        // Stays silent while the jack is still in the bin, since the remark speaks of it as found.
        s.hotspot("scene294Trash", says("Nothing much more of use besides that jack", 3900ms))
            .whenNot("jack", "no");
        s.thing("scene294Jack", "jack", "item_jack", "PickUpFromMetal", "Picked up a large jack", 3500ms);
    } else {
        s.background("scene294_closed");
        showRadiationButtons(s);
        s.exit("scene294to285");
    }
    firelight(s, .04);
}

static void loadScene285(Screen& s) {
    // A loader of its own instead of closeUp, because firelight is added to the puzzle.
    s.open<RadiationBin>();
    firelight(s, .03);
}

static void loadScene296(Screen& s) {
    s.background();
    s.words("text", "scene296_text_");
    s.exit("scene296to324");
}

static void loadScene324(Screen& s) {
    s.background();
    s.words("text", "scene324_text_");
}

// --- Screens 297 to 299: the showers and the bin of suits

static void loadScene297(Screen& s) {
    s.background();
    s.picture("bin_open").when("act2_3_hazmatbin", "open");
    s.hotspot("scene297Suit", says("The third suit. Somebody couldn't wait to get out of it"));
    s.hotspot("scene297Shower", says("Not a drop comes out", 3000ms));
    s.exit("scene297to298");
    s.exit("scene297to300");
    // Not used here: bin_anim needs this sheet on screen 298, to which an exit above leads.
    s.expect("scene298_radiobin__sheet");
    firelight(s, .04);
}

static void scene298to299(Screen& s) {
    // The bin is saved as open before its lid has moved. Without this check a second tap during
    // the lock would already count as a scan.
    if (s.busy()) return;
    // The first tap opens the bin, and a later one scans what is in it.
    if (s.is("act2_3_hazmatbin", "open"))
        return scan(s, 299, "act2_3_mask_scanned", "This bin is filled with old, discarded hazmat suits",
                    3500ms);
    // Saved before the animation, so that someone who leaves at once finds the bin open on return.
    s.save("act2_3_hazmatbin", "open");
    s.play("open_squeaky_01");
    s.sprite("bin_anim").play();
    // The lid takes 600ms, so taps count again 80ms before it has come to rest.
    s.lockFor(520ms);
}

static void loadScene298(Screen& s) {
    s.background();
    // Eight frames in 600ms make 75ms each. Until it is played the sprite stands still, on frame 8
    // if the bin was opened before and on frame 1 if not.
    s.sprite("bin_anim", "scene298_radiobin__sheet", {Sequence::range(1, 8, 600ms)})
        .showFrame(s.is("act2_3_hazmatbin", "open") ? 8 : 1);
    firelight(s, .04);
    s.dropTarget("scene298to299", scene298to299);
}

static void loadScene299(Screen& s) {
    showGeigerCounter(s, "geiger_02", .032);
    s.expect("scene298_radiobin__sheet");
    s.hotspot("scene299Mask", says("It's the mask that ticks. I'd better not try it on"));
}

Place waste() {
    static constexpr Entry screens[] = {
        {282, loadScene282}, {283, loadScene283}, {284, loadScene284}, {285, loadScene285},
        {286, loadScene286}, {293, loadScene293}, {294, loadScene294}, {296, loadScene296},
        {297, loadScene297}, {298, loadScene298}, {299, loadScene299}, {324, loadScene324},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
