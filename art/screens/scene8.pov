/* bake
scene8
scene8_lights1   on scene8  lamp near  *.8
scene8_lights2   on scene8  lamp left  *.8
scene8_lights3   on scene8  lamp right *.8
scene8_lights4   on scene8  lamp far   *.8
*/
// Screen 8: the fork. Left to the machine (9), right to the platform (13).
#declare Lit = 1;
#include "tunnel.inc"
View(<-1.35,1.6,23.6>, <-1.05,1.35,31>, 82)
Tunnel()
Called("near")  Tube(<-1.2,2.9,26.6>, 1.2, x, .8)
Called("left")  Tube(<-5.6,2.5,32.4>, 1, <-.7,0,.7>, 2.6)
#declare LampColor = <.75,.88,1>;
Called("right") Tube(<3.6,2.6,33>, 1, <.65,0,.75>, 2.6)
Called("far")   Tube(<5.5,2.6,37.5>, 1, <.4,0,.9>, 2.2)
HotspotArea("scene8to9", <-5.1,0,30.3>, <-2.9,2.5,30.4>)
HotspotArea("scene8to13", <.9,0,30.3>, <3.2,2.5,30.4>)
