/* bake
scene8
scene8_lights1   on scene8  lamp near  *.8
scene8_lights2   on scene8  lamp left  *.8
scene8_lights3   on scene8  lamp right *.8
scene8_lights4   on scene8  lamp far   *.8
*/
// Screen 8: the fork. Left, in warm light, to the machine (9); right, in cold light, to the platform (13).
#declare Current = 1;
#include "tunnel.inc"
View(<-1.2,1.6,23.4>, <-1.2,1.42,31>, 80)
Tunnel()
Called("near")  Tube(<-1.2,2.75,25.6>, 1.2, x, .6)
#declare LampColor = <1,.50,.18>;
Called("left")  Tube(<-5.9,2.3,35>, 1.4, vnormalize(<-3.2,0,8>), 3.8)
Shine(<-10.5,2.2,42.2>, 7, 2) // round the bend
Halo(<-6.1,1.9,35.5>, 2.6, <.07,.033,.012>)
#declare LampColor = <.42,.72,1>;
Called("right") Tube(<1.7,2.5,30>, 1.4, vnormalize(<3.2,0,8>), .7)
Called("far")   Tube(<6.3,2.4,41>, 1.4, vnormalize(<3.2,0,8>), 4)
Halo(<5.0,1.7,39>, 2.8, <.012,.03,.055>)
HotspotArea("scene8to9", <-6.0,0,32.9>, <-3.4,2.6,33>)
HotspotArea("scene8to13", <1.0,0,32.9>, <3.7,2.6,33>)
Hotspot("scene8Signpost", object { Signpost translate <-1.2,0,27.9> })
