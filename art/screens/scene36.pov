/* bake
scene36
scene36_ladder   on scene36  Ladder=1
scene36_boots    on scene36  Boots=1
scene36_light1   on scene36  lamp near  *.6
scene36_light2   on scene36  lamp far   *.6
scene36_light3   on scene36  lamp shelf *.6
*/
// Screen 36: inside the truck. A ladder and rubber boots between the shelves.
#declare TruckOpen = 1; #declare Within = 1;
#include "truck.inc"
#include "soft.inc"
View(<-.2,1.95,.1>, <.1,1.58,3.4>, 76)
object { TruckBox } object { Stores } object { Kept }
Board(<.583,.945,2.34>, <.603,1.31,2.78>) // fills the gap behind the crate, through which light fell on one plank of the floor
object { Packed(-1,.26,.23,.44,14) translate <-.96,1.76,1.6> } // over cans, one of which passes for a pipe from here
union { // From within: ribs under the roof, the mail, a rope on its hook
 #for (I,0,5) object { Block(<-1.05,2.62,.7+I*.6>, <1.05,2.72,.76+I*.6>, .01) FinePaint(<.10,.13,.12>) } #end
 object { FullSack(0) scale .85 rotate y*30 translate <-.42,.945,2.0> } object { FullSack(2) scale .8 translate <.42,.945,3.55> }
 object { Papers(<-.3,.945,1.7>, <.1,.945,2.6>, 4, 7) scale <.6,1,.6> translate z*.9 }
 object { HungCoil(.13, texture { Sackcloth }) rotate y*90 translate <.6,2.2,1.55> }
 object { RowOf("AnyTin", 4, .17, 2) rotate y*90 translate <-.72,2.21,2.7> } object { RowOf("AnyJar", 5, .13, 1) rotate y*90 translate <.72,2.21,1.8> } }
#if (Ladder) object { TruckLadder } #end
#if (Boots) object { TruckBoots } #end
Called("near")  Bulb(<0,2.56,1.1>, .55)
Called("far")   Bulb(<.05,2.56,2.9>, 1.2)
#declare LampColor = <1,.66,.34>; Called("shelf") CageLamp(<-1.05,2.5,2.35>, x, .5)
#declare LampColor = <.3,.58,1>; Shine(<.1,2.0,-.6>, 1.1, 1.5)
Neglect(.6, .6) AirGlow(<.05,2.56,2.9>, .4, Warm*.2) LightPool(<.1,1.5,3>, 1.3, <1.2,1.1,.95>, <.55,.68,.9>)
HotspotShape("scene36Shelves", array[4] {<-1.05,2.6,.75>, <1.05,2.6,.75>, <1.05,.95,.75>, <-1.05,.95,.75>})
HotspotGrown("scene36Drawing", box { <.1,1.41,3.82>, <.41,1.65,3.84> }, .008)
HotspotArea("scene36Papers", <-.24,.945,1.84>, <.02,.96,2.5>)
HotspotGrown("scene36Ladder", object { TruckLadder }, .01)
HotspotGrown("scene36Boots", object { TruckBoots }, .012)
