/* bake
scene176
scene176_woodenbeams   on scene176  Barred=1
scene176_door_open     on scene176  Open=1
scene176_projector_on  on scene176  Running=1
scene176_sign_*        on scene176  Named=1
*/
// Screen 176: the door of the projection room (189), barred from outside.
#include "auditorium.inc"
View(<.55,1.90,3.9>, <1.95,1.62,BackZ>, 66) Neglect(.7, 1)
LightPool(<2.1,1.6,BackZ>, 1.25, <1.15,1.05,.92>, <.3,.38,.58>)
Auditorium()
#declare LampColor = <1,.80,.55>; Gleam(<.6,3.6,5.2>, <2.3,1.3,BackZ>, 1.5, 30)
// The machine behind the glass, in low relief over its outline: a lamp behind it rims its edges
#macro RimLit(C) texture { pigment { slope vnormalize(<-.45,.8,.25>) color_map { [.38 rgb C] [.54 rgb C*1.6+<.02,.03,.045>] [.74 rgb <.55,.78,1>] } } finish { emission .8*LampOn diffuse .35 specular .3 roughness .03 } } #end
#macro Reel(P, Film, Turn)
 union { union {
  torus { .101, .009 rotate x*90 } sphere { 0, .026 scale <1,1,.5> }
  #for (I,0,4) cylinder { 0, y*.1, .008 rotate z*(I*72+Turn) } #end RimLit(<.07,.09,.11>) }
  disc { z*.006, z, Film pigment { wood scale .008 color_map { [0 rgb <.05,.028,.018>] [1 rgb <.11,.06,.035>] } } finish { emission .7*LampOn diffuse .4 } }
  translate P }
#end
union {
 union {
  Block(<.457,1.68,-.032>, <.883,1.933,0>, .014)
  Block(<.483,1.715,-.038>, <.593,1.90,-.02>, .007)
  Block(<.497,1.92,-.02>, <.563,2.06,0>, .009) Block(<.783,1.92,-.02>, <.817,2.06,0>, .008)
  #for (I,0,3) cylinder { <.503,1.79+I*.025,-.038>, <.573,1.79+I*.025,-.038>, .005 } #end
  RimLit(<.020,.027,.036>) }
 union { torus { .072, .012 } torus { .052, .007 translate y*.006 } rotate -x*90 translate <.68,1.778,-.034> RimLit(<.16,.11,.045>) }
 sphere { 0, .05 scale <1,1,.3> translate <.68,1.778,-.034> pigment { gradient y scale .12 translate y*1.718 color_map { [0 rgb <.01,.02,.04>] [.6 rgb <.03,.07,.13>] [1 rgb <.22,.40,.58>] } } finish { emission LampOn specular .9 roughness .004 } }
 Reel(<.80,2.12,-.026>, .078, 0) Reel(<.53,2.14,-.026>, .055, 20)
 cylinder { <.898,2.10,-.02>, <.868,1.92,-.02>, .004 RimLit(<.10,.06,.035>) }
 no_shadow #if (Far) no_image #end translate z*(BackZ-.017) }
// The planks were torn from elsewhere: stained, with scraps of old paint and nail holes
#declare WoodTint = <1.10,1.0,.90>;
#for (I,0,2)
 union {
  object { Block(<-.001,-.001,-.001>, <.161,1.751-.24*I,.031>, .004) BoardTexture(<.16,1.7,.03>)
   texture { pigment { bozo turbulence <.3,.05,.3> octaves 5 omega .6 scale <.035,.5,.035> translate I*3.7 color_map { [.25 rgbt <.03,.022,.016,.25>] [.64 rgbt <.05,.04,.03,1>] } } finish { diffuse .8 } }
   texture { pigment { bozo turbulence <.4,.2,.4> octaves 6 omega .65 scale <.12,.30,.12> translate I*2.3 color_map { [.69 rgbt <.15,.17,.14,1>] [.71 rgbt <.15,.17,.14,.15>] } } finish { diffuse .8 } } }
  #for (J,0,3) cylinder { -z*.002, z*.01, .007 translate <.045+.07*mod(J,2),.12*mod(J,2)*.3+(J>1)*(1.62-.24*I)+.06,0> pigment { rgb <.012,.008,.006> } } #end
  rotate x*(10+2*I) rotate z*(3-4*I) translate <3.18+.13*I,0,BackZ-.36-.04*I> }
#end
#declare WoodTint = <1,1,1>;
// Soft light from the stage, into the flutes of the nearest seats
#if (LampOn) light_source { <2.0,1.75,4.3>, rgb <1,.72,.5>*1.6 spotlight point_at <2.0,.55,5.55> radius 22 falloff 44 fade_distance .8 fade_power 2 shadowless } #end
HotspotGrown("scene176to189", union { object { ProjDoor transform ProjDoorAt } object { Barricade transform ProjDoorAt } }, .005)
