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
#undef Wisps
#declare Wisps = function(x,y,z) { // steam that rises from the whole mouth of the pot
 pow(max(0,1-pow((x-.34*y*sin(y*4.5+z))/(.60+.16*y),2)),2)*(1-exp(-y*10))*pow(1-min(1,y),1.2)
 *(.38+min(1,y*5)*(1.15*pow(Curl(x,y,z),4)+.60*pow(Curl(x*1.7+3,y*1.5,z+4),5)))
}
View(<-.25,1.45,.25>, <-.06,1.20,5.2>, 68)
TheKitchen() object { PanelFinery } object { WallPans }
DialPlaces()
Hotspot("scene120Back", union { box { <KitchenLow.x,0,5.19>, <KitchenHigh.x,2.6,5.2> } object { Pots } })
Hotspot("scene120Sink", object { SinkThing transform LeftAt })
Hotspot("scene120Cupboards", object { Cupboards transform LeftAt })
HotspotGrown("scene120to121", union { object { HatchFront } box { PanelAt-<.36,.22,.06>, PanelAt+<.36,.22,0> } }, .01)
HotspotGrown("scene120Scissors", object { ScissorsThing }, .015)
Hotspot("scene120Drawers", object { Counter transform LeftAt })
