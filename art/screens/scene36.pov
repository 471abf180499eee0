/* bake
scene36
scene36_ladder   on scene36  Ladder=1
scene36_boots    on scene36  Boots=1
scene36_light1   on scene36  lamp near  *.6
scene36_light2   on scene36  lamp far   *.6
scene36_light3   on scene36  lamp shelf *.6
*/
// Screen 36: inside the truck. A ladder and rubber boots between the shelves.
#declare TruckOpen = 1;
#include "truck.inc"
View(<0,1.98,-.25>, <0,1.62,3.4>, 78)
object { TruckBox } object { Stores } object { Kept }
object { Carton(.26,.23,.44) translate <-.96,1.76,1.6> } // over cans, one of which passes for a pipe from here
#if (Ladder) object { TruckLadder } #end
#if (Boots) object { TruckBoots } #end
Called("near")  Bulb(<0,2.56,1.1>, .6)
Called("far")   Bulb(<.05,2.56,2.9>, 1.1)
#declare LampColor = <1,.66,.34>; Called("shelf") CageLamp(<-1.05,2.5,2.35>, x, .5)
#declare LampColor = Cold; Shine(<.4,2.2,-1.2>, .25, 2)
HotspotShape("scene36Shelves", array[4] {<-1.05,2.6,.75>, <1.05,2.6,.75>, <1.05,.95,.75>, <-1.05,.95,.75>})
HotspotGrown("scene36Ladder", object { TruckLadder }, .01)
HotspotGrown("scene36Boots", object { TruckBoots }, .012)
