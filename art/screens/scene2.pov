/* bake
scene2
scene2_jumpercable  on scene2  Cable=1
*/
// Screen 2: the open boot of the car.
#include "kit.inc"
#include "car.inc"
#include "items/all.inc"
#ifndef (Cable) #declare Cable = 0; #end
View(<-.06,1.72,-.50>, <.0,.50,.50>, 62)
#declare CarLit = 1;
object { Car(<.20,.04,.03>, 1, 0) }
plane { y, 0 texture { Snow } }
#declare JumperCable = object { Item_jumpercable scale 1.25 rotate y*12 translate <.14,.475,.50> }
#if (Cable) object { JumperCable } #end
// A spare wheel, an old blanket, a crate of odds and ends
union { torus { .19,.075 texture { BlackRubber } } cylinder { -y*.03, y*.03, .15 texture { Steel } } #for (I,0,4) cylinder { -y*.04, y*.04, .022 translate x*.1 rotate y*I*72 texture { Dark } } #end scale <1,.9,1> translate <-.33,.54,.62> }
union { #for (I,0,3) object { Block(<-.20+I*.006,I*.028,-.12>, <.20-I*.008,I*.028+.03,.12-I*.006>, .014) Cloth(<.06,.10,.075>) rotate y*(I*2-4) } #end rotate y*14 translate <-.28,.47,.22> }
object { Crate(.34,.15,.19) rotate y*-4 translate <.17,.47,.69> }
// The lid's own little lamp, and the dusk
#declare LampColor = <1,.78,.5>;
Shine(<.1,1.42,.28>, 1.3, .9)
#if (!Far) light_source { <-40,45,-50>, rgb <.10,.16,.30> } #end
sky_sphere { pigment { rgb <.02,.035,.07> } }
HotspotArea("scene2Trunk", <-.54,.47,.06>, <.54,.75,.88>)
HotspotGrown("scene2Cables", object { JumperCable }, .01)
