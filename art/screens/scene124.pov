/* bake
scene124
scene124_dooropen          on scene124  Kitchen=1
scene124_glowstick         on scene124  Stick=1
scene124_glowstickdropped  on scene124  Stick=3
scene124_coin              on scene124  Quarter=1
scene124_text_*            on scene124  SlotWords=1 ReturnWords=1
scene124_screen0           on scene124  Credit=0
scene124_screen1           on scene124  Credit=1
scene124_screen2           on scene124  Credit=2
scene124_screen3           on scene124  Credit=3
scene124_fall_sheet        on scene124  sprite 20 86x330 Stick=1..2
scene124_land_sheet        on scene124  sprite 10 290x120 Stick=2..3
scene124_light1            on scene124  lamp snacks *.38
*/
// Screen 124: before the machines. Keys and coin slot (117), coin return (118), tray (119), and something odd in slot B4 (123).
#include "vending_room.inc"
View(<.98,1.16,11.25>, <1.18,.89,13.5>, 64)
Neglect(.55, .8) LightPool(<1.1,1.1,13.5>, 1.15, <1.12,1.10,1.08>, <.55,.58,.78>)
VendingRoom() VendingLights()
Hotspot("scene124Food", box { WindowLo, WindowHi transform SnackAt })
Hotspot("scene124Drinks", object { DrinksMachine transform DrinksAt })
Hotspot("scene124to117", box { ConsoleAt-<.15,.205,.01>, ConsoleAt+<.15,.205,0> transform SnackAt })
HotspotGrown("scene124to118", box { CupAt-<.10,.07,.02>, CupAt+<.10,.11,0> transform SnackAt }, .012)
Hotspot("scene124to119", box { TrayLo-<.03,.04,.01>, <TrayHi.x+.03,TrayHi.y+.03,0> transform SnackAt })
HotspotGrown("scene124to123", box { SlotAt(1,4)-<.058,.05,0>, SlotAt(1,4)+<.058,.22,.1> transform SnackAt }, .004)
Hotspot("scene124_fall_sheet", box { <SlotAt(1,4).x-.085,WindowLo.y-.02,.03>, <SlotAt(1,4).x+.085,SlotAt(1,4).y+.22,.03> transform SnackAt })
Hotspot("scene124_land_sheet", box { TrayLo-<.02,.02,0>, <TrayHi.x+.02,TrayHi.y+.02,0> transform SnackAt })
Hotspot("scene124Table", object { CafeTable transform CafeTableAt })
HotspotArea("scene124Door", <-.76,0,14.2>, <.19,2.1,14.25>)
