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
#declare Strand = function(x,y,c,w) { exp(-pow((x-c)/(w+.15*y),2)) }
#declare Wisps = function(x,y,z) { // steam that rises from the whole mouth of the pot: soft strands in a faint cloud
 (1-exp(-y*10))*pow(1-min(1,y),1.3)*pow(max(0,1-x*x),2)*(.50+.9*f_noise3d(x*2.2+sin(y*5),y*2.6,z))
 *(.34*Strand(x,y,.10*sin(y*5),.42)+.50*Strand(x,y,-.32+.15*sin(y*8),.05)+.62*Strand(x,y,-.02+.15*sin(y*9+2.6),.045)+.55*Strand(x,y,.30-.14*sin(y*8+.5),.045))
}
View(<-.25,1.45,.25>, <-.06,1.20,5.2>, 68)
TheKitchen() object { PanelFinery } object { WallPans }
DialPlaces()
Hotspot("scene120Back", union { box { <KitchenLow.x,0,5.19>, <KitchenHigh.x,2.6,5.2> } object { Pots } })
// what is seen of the sink, the tap and its basin, not the steel between the drawers
HotspotShape("scene120Sink", array[6] { <-1.38,.9,3.55>, <-1.38,.9,2.65>, <-1.85,.9,2.65>, <-1.95,1.54,3.05>, <-1.55,1.54,3.15>, <-1.55,1.0,3.15> })
Hotspot("scene120Cupboards", object { Cupboards transform LeftAt })
HotspotGrown("scene120to121", union { object { HatchFront } box { PanelAt-<.36,.22,.06>, PanelAt+<.36,.22,0> } }, .01)
HotspotGrown("scene120Scissors", object { ScissorsThing }, .015)
Hotspot("scene120Drawers", object { Counter transform LeftAt })
