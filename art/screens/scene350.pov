/* bake
scene350
*/
// Screen 350: the great laboratory's door (354), and a light below it that no lamp makes.
#include "pipe_control.inc"
View(<4.66,1.30,0>, <5.90,1.07,4.06>, 53) // past the cabinet, which may be open
Neglect(.65, .8) LightPool(<5.2,.9,3.9>, 1.25, <1.15,1.05,1>, <.34,.42,.56>)
ControlRoom() ControlLamps()
#if (LampOn)
 light_source {
  <5.16,.14,3.92>,
   rgb ControlPearl*3.5 spotlight point_at <5.1,0,3.3> radius 20 falloff 50 shadowless fade_distance .6 fade_power 2
 }
#end
#for (I,0,2) union { // the risers have their cocks and dials
 union { #for (K,0,1) object { Flange(.05) rotate z*90 translate y*(.62+K*1.25+I*.06) } #end texture { Brass } }
 cylinder { y*(1.0+I*.25), <-.13,1.0+I*.25,-.08>, .012 texture { Brass } }
 object { #if (I=1) Gauge(.085, 60) #else Wheel(.09) #end rotate y*50 translate <-.14,1.0+I*.25,-.09> } translate <5.83,0,2.3-I*.2> } #end
Hotspot("scene350to354", box { <0,0,-.02>, <ControlGreatW,ControlGreatH,0> transform ControlGreatAt })
