// The names of all sounds. A mistyped sound does not compile.
#pragma once

#include <algorithm>
#include <iterator>
#include <string_view>

namespace audio {

// Sorted, so that the compiler finds a name quickly. Capitals count. Each name's file stands in
// assets/sounds/table.txt.
inline constexpr std::string_view soundNames[] = {
    // clang-format off
    "AnomalyEffect_b", "ArrowFiring", "Beep", "BeepError", "BlindsLower", "BlindsTurn", "BookPickup",
    "BreakGlass", "BreakerLightsSmall", "BreakerSwitchButton", "BrushDirtOff", "ButtonBeep",
    "ButtonCornerPuzzle", "CassetteBoxClose", "CavernAmbience", "ChainMovement", "ClickOnBilliard",
    "ClipWires", "ClockTick", "CloseBathroomStall", "CoinPickUp", "CombineClothWrap",
    "CombineEquipmentGeneral", "CombinePlaceMedium", "Creek", "CrossbowReload", "CrowbarAction",
    "CutChainShort", "CutPainting", "DigShovel", "DoorClose", "DoorLocked", "DoorOpen", "DoorOpen2",
    "DoorOpen3", "DoorUnlock", "DrainOil", "DrawerMetalOpening", "DrawerSlide", "DrippingOil",
    "DrippingOilQuiet", "ElectricalBuzzShort", "ElevatorCinematic", "ElevatorDoorOpen", "ElevatorHatchOpen",
    "EncryptionComplete", "EncryptionSwipe", "Explosion", "ExplosiveFuse", "Fan", "FanOnline", "FillBucket",
    "FireExtinguisher", "Fire_Loop", "FishingRod", "FlameAmbienceQuiet", "FoamSprayBottle", "GarageOpen",
    "GearMachine", "HacksawCut", "HexKey", "InsertKey", "KeyboardAction", "Keys_Pickup", "Latch_Metal_1",
    "Latch_Metal_2", "LeverAction", "LightBulbScrewIn", "LightMatch", "Lightbulb_Loop_Long",
    "LightsBreakerOn", "LightsTurnedOn", "Locked_Door", "Locked_Door2", "LockerOpen", "LongLiquidPour",
    "MachineFailed", "MachineRoomAmbient", "MachineryGeneral", "MagnetAction", "ManHoleSound",
    "MedalLadder", "MetalClicks", "MetalDoorHandle1", "MetalDoorHandle2", "MetalDoorHandle3",
    "MetalDoorOpen", "MetalHit", "MetalLadder", "MetalLatchStart", "MetalLevel1", "MetalLevel2",
    "MetalLocked", "MetalSlidePuzzle", "MetalSliderPuzzle", "MetalSliderPuzzle2",
    "MetalSliderPuzzleInstant", "MetalStairsUp", "MetalSwitch", "MetalTackleBox", "MetalTackleBox2",
    "MetalTackleBox3", "MetalTurn", "Metal_Door_Open_3", "Metal_Door_Open_4", "Metal_Panel_Slide",
    "Metal_Pannel_Slide", "MineCartSound", "MouseClick", "Mouse_Click_Soft", "MoveBox", "MoveFenceGate",
    "MoveSlideBox", "MoveSlideBoxShort1", "MoveSlideBoxShort2", "Object_Metal_Pickup_1", "OpenBathroomDoor",
    "OpenBathroomStall", "OpenBunkerDoor", "OpenDoor", "OpenFridge", "OpenGate", "OpenHatch", "OpenKey",
    "OpenLockerDoor", "OpenMachineRoomDoor", "OpenMetalDoor", "OpenPressureDoor", "OpenResidenceDoor",
    "OpenSafe", "OpenSqueaky", "OpenSqueaky2", "OpenSqueaky3", "OpenTentFlap", "OpenToolbox",
    "OpenTrumpetCase", "OpenWoodenDoor", "OutdoorAmbience", "PadlockPuzzleMetalTick", "PadlockUnlock",
    "PaperPickup", "PaperPickup2", "PickUpBag", "PickUpBag2", "PickUpBolts", "PickUpBook", "PickUpBowl",
    "PickUpBox", "PickUpCandyBag", "PickUpCard", "PickUpChain", "PickUpFirewood", "PickUpFromDirt",
    "PickUpFromDirt2", "PickUpFromMetal", "PickUpFromWater", "PickUpGeneral", "PickUpGun", "PickUpKeys",
    "PickUpKeys2", "PickUpMagazine", "PickUpMetal", "PickUpMetal2", "PickUpMetal3", "PickUpMetalBucket",
    "PickUpNotepad", "PickUpScissors", "PickUpSmall_disk", "PickUpVerySmall", "PickUpVerySmall_puzzle",
    "PickUpWood", "PickUpWood2", "PickaxeHit", "PickupSmall", "PipesAmbience", "PlaceBook", "PlaceChain",
    "PlaceCoal", "PlaceCueball", "PlaceDart", "PlaceLadder", "PlaceMedium", "PlaceMetalShort",
    "PlaceOnGround", "PlacePadlock", "PlacePot", "PlaceSmall", "PlaceVerySmall", "PlaceWood",
    "Place_Plastic2", "PlungerAction", "PourFertilizer", "PourFuel", "PourLiquid", "PourSugar",
    "PowerRoomAmbience", "PowerUp", "PowerUpElevator", "PressBigButton", "PressButton", "PressButton2",
    "PressButton2Quiet", "PressButton3", "PressMetalButton", "PressSwitch", "PressTack", "PressWoodButton",
    "PumpSuccess", "PumpWorking", "PutOnMask", "PuzzleButton1", "PuzzleButton2", "PuzzleButton3_1",
    "PuzzleButton3_2", "PuzzleButton4_1", "PuzzleButton4_2", "PuzzlePlanetSlide", "PuzzlePlanetSlideQuiet",
    "PuzzleTick2", "Rag_2", "RatchetCrank", "RatchetCrank2", "RemoveMetalVent", "RiverLoop",
    "RiverLoopQuiet", "RoomAmbience", "RumbleAmbience", "RunningWater", "SafeConsoleBeep", "SawMetal",
    "SawingWood", "ServerRoomAmbience", "Servo1", "SewerDrops", "ShadowFigure", "ShovelCoal",
    "SlidingMetalBarPuzzle", "SlidingMetalBarPuzzleLouder", "SlidingMetalBarPuzzleShort",
    "SlidingMetalBarPuzzleShortLouder", "SmallMetalCrash", "SparksLong", "SparksLongDampened",
    "SqueakyDoor", "SteamLoopClose", "SteamLoopFar", "SteamPowerDown", "SwitchOff", "SwitchOn",
    "SymbolPuzzleTick", "TVStatic", "TackPuzzle1", "TackPuzzle2", "TakeItemFabric", "TakeShovel", "TapeRip",
    "TickMetal", "TurnPuzzleElement", "TurnPuzzleElement2", "TurnPuzzleElement2Instant",
    "TurnPuzzleElement3Instant", "TurnTick", "UnclampSaw", "UnlockDrawer", "UnlockPadlock", "ValveSteam",
    "ValveTurn", "ValveTurning", "VentAmbience", "WalkingOnIce", "WalkingOnWood", "WaterBoil",
    "WaterBoilLoop", "WindowShatter", "WoodDrawerOpenShort", "WoodGondola", "Wood_Door_Open_3",
    "Wood_Door_Open_4", "WoodenDoorSqueaky2", "WoodenLadder", "acid_chemical_01", "acid_chemical_02",
    "alarm_01", "anomaly_shut_down_01", "beep_error_01", "beep_success_01", "blowtorch_01", "boat_start",
    "broom_sweep_01", "broom_sweep_02", "broom_sweep_03", "bulkhead_alarm_01", "bulkheaddoor_open_01",
    "bulkheaddoor_open_02", "burner_loop_01", "button1", "button_01_press", "button_01_release",
    "button_02", "button_beep_01", "button_light_01", "button_quiet_01", "camera_on", "camera_shutter",
    "car_door_open", "close_locker_door_01", "coin_vending_machine_01", "computer_ui_button_01",
    "computer_ui_error_01", "computer_ui_success_01", "crank", "cut_chain", "door_close_01", "drawerClose",
    "drawerOpen", "drawer_open_01", "drill_oil_drum", "drop_in_water_01", "dumbwaiter_01", "echo_01",
    "echo_02", "echo_03", "elevator_door_open", "elevator_door_open_01", "elevator_power_down",
    "elevator_ride_01", "eraser", "fan_01", "fan_02", "fantasydooropen", "flip_down_switch", "frost_01",
    "fuseboxpuzzlecomplete", "gear_movement_01", "gear_movement_02", "geiger_01", "geiger_02", "geiger_03",
    "geiger_04", "glass_shatter_01", "glove_compartment_close", "glove_compartment_open", "grapple",
    "hatch_open_01", "hood_open_01", "hood_open_02", "hood_open_03", "impact_soft_01", "keyboard_tap_01",
    "keyboard_tap_02", "keyboard_tap_03", "keys_in_ignition", "leverpuzzle1", "leverpuzzle2",
    "leverpuzzlecomplete", "light_breaker_on", "light_flicker_05", "light_flicker_06", "light_flicker_2",
    "light_flicker_3", "light_flicker_4", "light_flicker_rightpan_01", "locked_door", "locker_door_open",
    "locking_pliers_action_01", "metal_bend_01", "metal_box_open", "metal_box_open_01",
    "metal_box_open_short", "metal_drop_01", "metal_drop_02", "metal_panel_slide", "metal_tick_01",
    "metal_tick_02", "metal_tick_03", "mixing_chemicals_01", "open_chainlink_fence", "open_closet_door",
    "open_door_metal", "open_door_wood", "open_hatch_01", "open_hatch_02", "open_hatch_03",
    "open_locker_door_01", "open_locker_door_02", "open_locker_door_03", "open_squeaky_01",
    "open_wood_closet_door", "pageTurn", "paper_01", "paper_leaflet_01", "pick_up_big", "pick_up_card",
    "pick_up_clothing", "pick_up_fabric", "pick_up_glass_01", "pick_up_light", "pick_up_med",
    "pick_up_metal", "pick_up_paper", "pick_up_small", "pick_up_wood", "place_glass", "place_metal",
    "place_plastic", "place_rope", "place_tin_01", "place_wood", "place_wood_heavy", "pouring_oil",
    "pouring_oil_2", "puzzle_click_2", "puzzle_slide_01", "puzzle_snap_2", "puzzle_success",
    "remove_wooden_barricade", "resurface", "scissors_cut_01", "scissors_cut_02", "scoop_01",
    "scrape_plaster_01", "screw_driver", "servo_01", "slather_gel_01", "slide_clothes_hanger_01",
    "slide_clothes_hanger_02", "slidepuzzle1", "smash_wall_01", "spark_01", "spark_02", "spark_03",
    "spark_04", "sparks1", "splash_short_01", "splash_short_02", "splash_short_03", "submerge",
    "tackpuzzle1", "takeKeys", "thunder1_short", "thunder2_short", "trunk_open", "turn_faucet_handle_01",
    "turn_faucet_handle_02", "tv_hum_01", "unlock_mechanical_01", "unlock_mechanical_02", "unscrew_01",
    "unscrew_02", "unscrew_03", "unscrew_04", "unscrew_05", "vending_machine_01", "water_ambience",
    "water_online_01", "water_running_01", "wood_drawer_open",
    // clang-format on
};

// One sound, written as text where it is heard: play("trunk_open").
class SoundName {
  public:
    consteval SoundName(const char* text) : text(text) {  // NOLINT: meant to be implicit
        if (!std::binary_search(std::begin(soundNames), std::end(soundNames), this->text))
            throw "no such sound";
    }
    constexpr std::string_view name() const { return text; }
    friend bool operator==(SoundName a, SoundName b) { return a.text == b.text; }

  private:
    std::string_view text;
};

}  // namespace audio
