/* bake
scene24
scene24_free    on scene24  Inside=2
scene24_empty   on scene24  Inside=3
scene24_hatch   on scene24  Lid=0 Rusty=1
scene24_grease  on scene24  Lid=0
scene24_ladder  on scene24  Ladder=1
*/
// Screen 24: down on the track, which ends here. Between the rails the hatch (26).
#include "train_room.inc"
#include "train_room_near.inc"
View(<PitX+.42,-.02,-2.2>, <PitX-.28,-1.36,2.3>, 62)
TrainRoom()
PitFinds()
Lamps(1.2) PitLamp()
// the buffers' lamps
#declare LampColor = <1,.10,.05>;
#if (LampOn) light_source { <PitX,PitY+1.7,4.9>, rgb LampColor*1.3 fade_distance .8 fade_power 2 shadowless } #end
#declare LampColor = Warm;
Neglect(.7, .9) LightPool(<PitX,PitY+.1,1.2>, 1.5, <1.4,1.25,1.05>, <.80,.90,1.08>)
#for (S,-1,1,2) AirGlow(<PitX+S*1.12,PitY+1.56,5.2>, .28, <1,.08,.04>*.3) #end AirGlow(<-4.5,-.45,1.5>, .5, Warm*.2)
Hotspot("scene24TrainStopper", object { Buffers })
HotspotGrown("scene24to26", object { HatchHole transform HatchAt }, .02)
HotspotGrown("scene24Ball", sphere { <-1.27,-.055,.62>, .085 transform HatchAt }, .012)
