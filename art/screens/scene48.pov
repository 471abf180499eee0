/* bake
scene48
scene48_dooropen   on scene48  Secured=0
scene48_light1     on scene48  lamp near
scene48_light2     on scene48  lamp far
*/
// Screen 48: behind the sliding door. Ahead the security door (49).
#include "kit.inc"
#include "corridor.inc"
View(<-.35,1.6,.25>, <.12,1.42,9.5>, 74)
union { Corridor() }
Called("near") Globe(<0,2.5,2.6>, .8)
Called("far")  Globe(<0,2.5,7>, 1.2)
HotspotArea("scene48to49", <-1.5,0,9.3>, <1.8,2.6,9.4>)
