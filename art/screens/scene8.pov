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
View(<-1.35,1.6,21.8>, <-1.1,1.4,31>, 80)
Tunnel()
Called("near")  Tube(<-1.2,2.85,25.2>, 1.2, x, .9)
Called("left")  Tube(<-4.7,2.5,31.2>, 1, <-.7,0,.7>, 2.4)
Called("right") #declare LampColor = <.78,.9,1>; Tube(<2.7,2.6,31.8>, 1, <.65,0,.75>, 2.2)
Called("far")   Tube(<5.5,2.6,37>, 1, <.4,0,.9>, 2)
HotspotArea("scene8to9", <-5.2,0,30>, <-2.9,2.4,30.1>)
HotspotArea("scene8to13", <.9,0,30>, <3.3,2.4,30.1>)
