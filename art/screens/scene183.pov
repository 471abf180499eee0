/* bake
scene183
scene183_green_light_off  on scene183  Lab2=2
scene183_red_light_on     on scene183  Lab2=-1
scene183_green_light_on   on scene183  Lab2=1
scene183_sign_*           on scene183  Named=1
scene183_light1           on scene183  lamp near *.5
scene183_door_sheet       on scene183_green_light_off  sprite 9 420x600 Ajar=0..1
*/
// Screen 183: before the second laboratory. Somebody scratched its number out.
#ifndef (Lab2) #declare Lab2 = -2; #end
#declare Close = 1;
#include "lab_corridor.inc"
// The handle is plain to see: its plate has a dark rim in place of smudges, and no shadow smears its keyhole
#undef Fingered
#macro Fingered(R)
 union {
  object { Block(<-.032,-.110,-.009>, <.032,.098,0>, .004) texture { LabDark } }
  object { Block(<-.026,-.104,-.012>, <.026,.092,0>, .003) pigment { rgb <.20,.21,.215> } finish { diffuse .75 specular .3 roughness .05 } }
  no_shadow
 }
#end
#undef DoorLever
#macro DoorLever(X)
 union {
  cylinder { <X,1.03,0>, <X,1.03,-.075>, .013 }
  Block(<X-.12,1.018,-.085>, <X+.014,1.042,-.065>, .008)
  torus { .0135,.0035 rotate x*90 translate <X,.965,-.0125> }
  pigment { rgb <.42,.43,.42> } finish { diffuse .75 specular .5 roughness .04 } no_shadow
 }
 cylinder { <X,.965,-.0135>, <X,.965,0>, .0105 texture { Dark } no_shadow }
#end
View(<1.35,1.42,2.35>, <-1.6,1.18,4.3>, 66)
LabMood(<-1.6,1.4,4.1>, 1.6)
BrokenHall()
Called("near") LabTube(<-.4,2.5,3.4>, z, 1.4) WorkLamp(<1.05,1.15,3.5>, <-.2,1.2,6.8>, 1.7)
EyeLight(<-1.28,1.95,4.58>, Lab2)
Hotspot("scene183Door", box { <-1.65,0,2.9>, <-1.55,2.16,4.18> })
Hotspot("scene183_door_sheet", box { <-1.65,0,3.0>, <-1.6,2.08,4.08> })
HotspotGrown("scene183Label", box { <-1.62,1.22,4.44>, <-1.6,1.33,4.72> }, .012)
