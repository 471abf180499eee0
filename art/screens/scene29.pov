/* bake
scene29
scene29_lugwrench  on scene29  LugWrench=1
*/
// Screen 29: the shelf across the water.
#declare RagTurn = 52;
// The water's light from near: soft, and bright only where two waves throw it on one place
#declare Wave1 = function { pattern { crackle form <-1,1,0> scale <.34,.15,1> warp { turbulence .20 octaves 2 lambda 4 omega .4 } } }
#declare Wave2 = function { pattern { crackle form <-1,1,0> scale <.27,.11,1> translate <3.3,1.7,5> warp { turbulence .24 octaves 2 lambda 4 omega .4 } } }
#declare RippleLight = function(x,y) { 1.5*exp(-4.2*(Wave1(x,y,0)+Wave2(x,y,0)))+.10*exp(-3*Wave1(x,y,0)) }
#include "flooded_rooms.inc"
View(<-1.35,1.25,6.9>, <-.62,1.0,9.3>, 72)
FloodedRooms()
#declare WrenchGrease = union { // so near to the lamp bare steel would be white
 #for (I,0,3)
  union { cylinder { 0, y*.2, .0114 } cone { y*.169, .0114, y*.19, .0215 } cylinder { y*.19, y*.236, .0215 open } rotate z*90*I }
 #end
 sphere { 0, .0185 }
 pigment {
  bozo turbulence .9 octaves 5 scale .06
  color_map { [.3 rgbt <.030,.034,.036,.28>] [.6 rgbt <.05,.045,.04,.36>] [.75 rgbt <.13,.055,.025,.15>] }
 }
 finish { diffuse .8 specular .7 roughness .03 }
 no_shadow translate y*.235 transform LugWrenchAt
}
#if (LugWrench) object { WrenchGrease } #end
ShelfLamp(1.5) UprightTube()
Dusk(<.05,.10,.115>)
Neglect(.5, .6) TubeGlow() AirGlow(<-.3,1.68,8.6>, .4, Warm*.25)
LightPool(<-.35,1.2,9.2>, .8, <1.4,1.25,1.05>, <.7,.8,.88>)
HotspotGrown("scene29LugWrench", object { LugWrenchThing }, .01)
