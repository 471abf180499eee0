/* bake
scene120              Cabin=1
scene120_dwclosed     on scene120  Cabin=0
scene120_lidopen      on scene120  Lid=1
scene120_greenlight1  on scene120  Upper=1
scene120_greenlight2  on scene120  Lower=1
scene120_sign_*       on scene120  Named=1
scene120_key          on scene120  Key=1
scene120_scissors     on scene120  Scissors=1
scene120_light1       on scene120  lamp hatch *.4
scene120_light2       on scene120  lamp tube  *.4
scene120_light3       on scene120  lamp pilot *.6
*/
// Screen 120: the kitchen as one enters. At the end of the aisle the dumbwaiter (121).
#include "kitchen_near.inc"
#declare SteamDense = 2;
#include "soft_steam.inc"
View(<-.25,1.45,.25>, <-.06,1.20,5.2>, 68)
TheKitchen() object { PanelFinery } object { WallPans }
DialPlaces()
Hotspot("scene120Back", union { box { <KitchenLow.x,0,5.19>, <KitchenHigh.x,2.6,5.2> } object { Pots } })
Hotspot("scene120Sink", object { SinkThing transform LeftAt })
Hotspot("scene120Cupboards", object { Cupboards transform LeftAt })
HotspotGrown("scene120to121", union { object { HatchFront } box { PanelAt-<.36,.22,.06>, PanelAt+<.36,.22,0> } }, .01)
HotspotGrown("scene120Scissors", object { ScissorsThing }, .015)
Hotspot("scene120Drawers", object { Counter transform LeftAt })
