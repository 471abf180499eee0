/* bake
scene332
scene332_labopen  on scene332  LabOpen=1
scene332_light1   on scene332  lamp hoop3
scene332_light2   on scene332  lamp board *.6
*/
// Screen 332: half the floor is polished. On to the round room (333), or to the board on the wall (334).
#include "ring_hall.inc"
#include "round_room_near.inc"
View(RingPlace(<.1,1.55,5.6>), RingPlace(<.25,1.35,11>), 66)
RingHall(5, 18.1) RingHoops(3, 5) RingRound() Called("board") BoardLamp(1.5) RoundLamp()
#if (LampOn) // the way to the laboratory has a warm light of its own
 light_source { Placed(<-.2,2.5,2.2>,LabWayAt), rgb <1,.62,.32>*1.5 shadowless fade_distance 1.6 fade_power 2 }
#end
Neglect(.35, 1) LightPool(Placed(<0,-.3,-.3>,RingsBoardAt), 1.9, <1.22,1.10,.92>, <.72,.82,.96>)
HotspotGrown("scene332Polisher", union { object { Polisher } sphere { -z*.5, .001 } transform PolisherAt }, .005)
HotspotArea("scene332to333", Placed(<-1.8,.1,0>,RingAt(14)), Placed(<1.6,3,.1>,RingAt(14)))
HotspotGrown("scene332to334", object { RingsBoard transform RingsBoardAt }, .01)
Hotspot("scene332to334b", union { // what lies and hangs below it
 box { <-1.2,-1.36,-1.35>, <-.6,-1.13,-.5> } box { <.885,-1.13,0>, <1.155,-.90,.3> } transform RingsBoardAt
})
