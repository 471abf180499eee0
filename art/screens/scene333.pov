/* bake
scene333
scene333_labopen             on scene333  LabOpen=1
scene333_smoke1anim__sheet   on scene333  lamp steam bare  sprite 20 110x150  Steam=0..1
scene333_light1              on scene333  lamp round *.8
scene333_light2              on scene333  lamp lab
scene333_light3              on scene333  lamp steam
*/
// Screen 333: the round room. Left the steam corridors (340), right the laboratory's door (346), ahead the second bulkhead (335).
#include "ring_hall.inc"
#include "round_room_near.inc"
View(Placed(<.45,1.52,-7.4>,RoundAt), Placed(<0,1.62,0>,RoundAt), 68)
#if (Bare) Plume(Placed(LeakAt,SteamWayAt), Placed(LeakAt+<-1.0,.45,-.8>,SteamWayAt), .50, <.42,.40,.39>, Steam)
#else RingWalls(14, 18.1) object { Underfoot } object { FallenShades transform RoundAt } RingRound() RoundLamps() #end
HotspotArea("scene333_smoke1anim__sheet", Placed(LeakAt+<-1.5,-.45,0>,SteamWayAt), Placed(LeakAt+<.35,1.05,-.8>,SteamWayAt))
HotspotArea("scene333to335", Placed(<-1.8,.1,0>,BulkheadWayAt), Placed(<1.8,3.1,.1>,BulkheadWayAt))
HotspotArea("scene333to340", Placed(<-1.9,.1,0>,SteamWayAt), Placed(<1.9,3.1,.1>,SteamWayAt))
HotspotArea("scene333to346", Placed(<-1.9,.1,0>,LabWayAt), Placed(<1.9,3.1,.1>,LabWayAt))
HotspotGrown("scene333Papers", object { FallingPapers transform RoundAt }, .005)
Hotspot("scene333Bench", object { RoundBench transform RoundAt })
