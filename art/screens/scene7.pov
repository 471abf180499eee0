/* bake
scene7
scene7_lights1   on scene7  lamp near *.8
scene7_lights2   on scene7  lamp far  *.8
*/
// Screen 7: the lit passage; it bends towards the fork (8).
#declare Current = 1;
#include "tunnel.inc"
View(<.35,1.6,8.4>, <-.7,1.35,20>, 72)
Tunnel()
Called("near") RoadLamp(2, 3.6)
Called("far")  RoadLamp(3, 4)
Tube(<-1.2,2.75,25.6>, 1.2, x, 1.6) // at the fork, which glows warm on its left and cold on its right
Halo(<-4,1.5,31>, 2.2, <.06,.028,.010>) Halo(<1.6,1.5,31>, 2.2, <.012,.03,.055>)
HotspotArea("scene7to8", <-2.2,0,18>, <.4,2.6,18.1>)
Hotspot("scene7Cart", object { Trolley rotate -z*4 rotate y*24 translate <.82,-.02,14.7> })
