/* bake
scene22
scene22_grate     on scene22  Grate=1 Blades=1
scene22_fan       on scene22  Blades=1
scene22_dooropen  on scene22  DoorOpen=1
scene22_ladder    on scene22  Ladder=1
*/
// Screen 22: the hall. Ahead the far wall (23), left the ladder down to the track (24).
#include "train_room.inc"
#include "train_room_near.inc"
View(<1.75,1.5,-2.6>, <-.75,1.22,6>, 74)
#include "duct_near.inc"
TrainRoom() Feast()
Lamps(1.15)
#if (DoorOpen) // the small room behind it, as one finds it: green tiles under a dark border, a chequered floor, a warm lamp
 #declare PumpTiles = SquareTiles(<.085,.215,.185>, .15);
 box { <.11,0,11.88>, <4.29,2.7,11.9> Dado(PumpTiles, DampGrey, 1.2) }
 box { <.11,1.2,11.87>, <4.29,1.27,11.9> Painted(<.025,.05,.05>) }
 box { <.11,0,9.01>, <4.29,.004,11.9> FloorTiles(<.23,.21,.165>, <.04,.10,.085>, .34) }
 #declare LampColor = <1,.72,.42>; Shine(<DoorX+.9,2.2,10.6>, 1, 1.4) #declare LampColor = Warm;
#end
#if (LampOn) light_source { DuctAt+z*.5, rgb <.3,.68,1>*1.6 spotlight point_at DuctAt+z*1.8 radius 60 falloff 85 fade_distance .6 fade_power 2 shadowless } #end // daylight, far up the duct
Neglect(.6, 1) LightPool(<.6,1.6,8.2>, 5, <1.25,1.15,1>, <1.05,1.12,1.25>)
HotspotArea("scene22to23", <DoorX-1.1,0,8.4>, <DoorX+1.15,2.3,8.5>)
HotspotArea("scene22to23_2", DuctAt-<.62,.62,.1>, DuctAt+<.62,.62,0>)
HotspotArea("scene22to24", <PitX-1.4,-.5,2.5>, <-.76,.98,5.3>)
HotspotGrown("scene22Gramophone", object { FeastGramophone }, .005)
HotspotShape("scene22Scarf", array[11] { // along the floor, and up on the bench
 <1.8,0,3.35>, <2.55,0,4.35>, <3.45,0,4.9>, <3.62,.47,5.4>, <4.1,.95,5.4>, <4.1,.95,3.5>, <3.62,0,3.5>, <3.3,0,4.1>, <2.8,0,3.75>,
  <2.4,0,3.3>, <1.95,0,2.85>
})
