/* bake
scene29
scene29_lugwrench  on scene29  LugWrench=1
*/
// Screen 29: the shelf across the water.
#declare RagTurn = 52;
#include "flooded_rooms.inc"
View(<-1.35,1.25,6.9>, <-.62,1.0,9.3>, 72)
FloodedRooms()
ShelfLamp(1.5) UprightTube()
Dusk(<.05,.10,.115>)
Neglect(.5, .6) TubeGlow() AirGlow(<-.3,1.68,8.6>, .4, Warm*.25)
LightPool(<-.35,1.2,9.2>, .8, <1.4,1.25,1.05>, <.7,.8,.88>)
HotspotGrown("scene29LugWrench", object { LugWrenchThing }, .01)
