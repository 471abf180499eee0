/* bake
scene79
scene79_extensioncable  on scene79  Cable=1
scene79_sign_*          on scene79  Sign=1
scene79_light1          on scene79  lamp embers *.5
scene79_light2          on scene79  lamp bulb *.5
scene79_light3          on scene79  lamp passage *.5
*/
// Screen 79: the boiler as one enters. On the right the passage to the water panels (80).
#include "boiler_room.inc"
View(<.25,1.36,-1.45>, <.22,1.42,3>, 68)
BoilerRoom()
Hotspot("scene79Barrels", object { Organ })
HotspotGrown("scene79ExtensionCable", object { CableThing }, .01)
HotspotArea("scene79to80", <1.15,.1,3.4>, <2.7,2.4,3.5>)
HotspotShape("scene79Pipes", array[7] {<1.3,2.6,6>, <1.2,3.2,1.5>, <2.7,3.3,1.4>, <2.7,0,1.4>, <2.1,0,1.4>, <1.85,2.0,1.4>, <2.0,2.45,4>})
