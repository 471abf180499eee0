/* bake
scene23
scene23_grate     on scene23  Grate=1 Blades=1
scene23_fan       on scene23  Blades=1
scene23_rack1     on scene23  Racks=1
scene23_rack2     on scene23  Racks=2
scene23_rack3     on scene23  Racks=4
scene23_dooropen  on scene23  DoorOpen=1
scene23_ladder    on scene23  Ladder=1
*/
// Screen 23: before the far wall. The duct (25) is out of reach; the side door (27) has its lock beside it (47).
#include "train_room.inc"
#include "train_room_near.inc"
View(<.50,1.72,3.05>, <.52,1.76,8.5>, 68)
#include "duct_near.inc"
// seen straight on, the ladder's marks below the duct are scratches, not strokes
#declare Wiring = union {
 object { Wiring clipped_by { box { <DuctAt.x-.46,.9,8.49>, <DuctAt.x+.46,2.7,8.51> inverse } } }
 object { Drawing("ladder_scuffs.svg", .9, 1.7) no_shadow translate <DuctAt.x-.45,.95,8.4985> }
}
TrainRoom() Feast()
Lamps(1)
#declare LampColor = <.3,.68,1>; Shine(DuctAt+<.1,.2,1.1>, 1.6, .6) #declare LampColor = Warm; // daylight, far up the duct
Neglect(.6, 1) LightPool(<.6,1.6,8.2>, 3.2, <1.15,1.08,1>, <.85,.92,1.05>)
HotspotArea("scene23LadderSpot", <DuctAt.x-.5,0,8.4>, <DuctAt.x+.5,2.75,8.5>)
HotspotArea("scene23FanSpot", DuctAt-<.62,.62,.1>, DuctAt+<.62,.62,0>)
#declare Lock = box { <0,-.625,0>, <1,0,.05> transform LockAt };
Hotspot("scene23to27", union { object { Lock } box { <DoorX-.09,0,8.45>, <DoorX+1.09,2.24,8.5> } })
HotspotGrown("scene23to47", object { Lock }, .004)
Hotspot("scene23Gramophone", object { FeastGramophone })
HotspotArea("scene23Music", <-.16,.88,7.70>, <.40,1.42,7.72>)
HotspotGrown("scene23Chair", object { AnyChair(<.20,.05,.03>, 0) rotate y*200 translate <-1.75,0,8.05> }, .005)
