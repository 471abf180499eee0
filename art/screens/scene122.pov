/* bake
scene122
scene122_key  on scene122  Key=1
*/
// Screen 122: in the dumbwaiter, a supper that came back, and a key.
#declare Cabin = 1;
#include "kitchen_near.inc"
View(HatchAt+<.16,.43,-.20>, TrayAt+<.01,.045,.02>, 62)
Neglect(.4, .3) LightPool(TrayAt+<.03,.03,0>, .27, <1.15,1.1,1.05>, <.22,.36,.62>) Focus(.3, .85)
KitchensEnd()
#declare LampColor = <.35,.6,1>; Shine(HatchAt+<-.35,.35,-.4>, .7, .7) // the kitchen's tube
Hotspot("scene122Tray", object { TrayThing })
HotspotGrown("scene122Key", object { KeyThing }, .03)
