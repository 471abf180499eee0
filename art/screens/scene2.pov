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
#declare JumperCable = object { Item_jumpercable scale 1.12 rotate y*12 translate <.15,.475,.485> }
#if (Cable) object { JumperCable } #end
object { BootLoad }
// The lid's own little lamp, and the dusk
#declare LampColor = <1,.78,.5>;
Shine(<.1,1.42,.28>, 1.3, .9)
#if (!Far) light_source { <-40,45,-50>, rgb <.10,.16,.30> } #end
sky_sphere { pigment { rgb <.02,.035,.07> } }
HotspotArea("scene2Trunk", <-.54,.47,.06>, <.54,.75,.88>)
HotspotGrown("scene2Cables", object { JumperCable }, .01)
