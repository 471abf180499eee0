/* bake
scene29
scene29_lugwrench  on scene29  LugWrench=1
*/
// Screen 29: the shelf across the water.
#include "flooded_rooms.inc"
View(<-.75,1.45,7.25>, <-.5,.98,9.3>, 62)
FloodedRooms()
#declare LampColor = <.62,1,.86>; Tube(<-.9,2.6,7.2>, 1.2, z, .3)
#declare LampColor = Warm; CageLamp(<-.35,2.05,9.55>, -z, .3) UprightTube() Shine(<-.2,1.7,8>, .28, .8)
HotspotGrown("scene29LugWrench", object { LugWrenchThing }, .01)
