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
#declare StillWater = texture { // seen steeply it must still show the lamp, or it would be a black floor
 pigment { bozo turbulence .6 scale .6 color_map { [.3 rgb <.010,.070,.066>] [.8 rgb <.022,.110,.098>] } }
 normal { average normal_map { [1 bumps .16 scale <.30,.2,.12>] [1 function { sin(60*f_r(x+.35,0,z-8.7))*exp(-2.2*f_r(x+.35,0,z-8.7))*.5+.5 } .5 scale 1] } }
 finish { diffuse .7 specular .8 roughness .002 reflection { .42, .95 fresnel on } }
}
FloodedRooms()
union { // where it meets tiles and posts it stands up a little, and catches the light
 cylinder { <-3.25,Surface+.002,9.592>, <.35,Surface+.001,9.594>, .0045 } cylinder { <.343,Surface+.002,7>, <.345,Surface+.001,9.6>, .0045 }
 #for (I,0,3) torus { .038+.014*mod(I,2), .0026 scale <1,.6,1> translate <-1.28+1.56*mod(I,2),Surface,9.07+.41*int(I/2)> } #end
 pigment { bozo turbulence .5 scale .22 color_map { [.25 rgb <.03,.09,.08>] [.75 rgb <.22,.46,.39>] } }
  finish { diffuse .5 emission .07*(strcmp(Alone,"")=0) specular 1 roughness .01 } no_shadow
}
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
ShelfLamp(1.5)
// the tube is tall and near the shelf: few points would show as grain and hard edges in what its posts and boards shade
#macro Wide(A, B, N, M) #if (!Glance) area_light A, <.10,0,-.30>, 9, 5 adaptive 1 jitter #end #end
UprightTube()
// what the shelf's lamp lights gives some back: to the shelf's top, the wall and the pipes above it
#if (LampOn) light_source { <-.12,1.50,8.45>, rgb <1,.72,.42>*.42 shadowless fade_distance .8 fade_power 2 } #end
Dusk(<.05,.10,.115>)
Neglect(.5, .6) TubeGlow() AirGlow(<-.3,1.68,8.6>, .13, Warm*.22)
LightPool(<-.35,1.2,9.2>, .8, <1.4,1.25,1.05>, <.7,.8,.88>)
HotspotGrown("scene29LugWrench", object { LugWrenchThing }, .01)
HotspotArea("scene29Shelf", <-1.32,Surface+.05,9.05>, <.32,2.15,9.1>)
HotspotArea("scene29Valve", <-.10,.75,7.8>, <.28,1.15,8.2>)
