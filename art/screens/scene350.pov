/* bake
scene350
*/
// Screen 350: the great laboratory's door (354), and a light below it that no lamp makes.
#declare SlateGrain = .22;
#declare SillLight = .45;
#declare WorksNear = 1;
#include "pipe_control.inc"
#include "great_door_near.inc"
View(<4.66,1.30,0>, <5.90,1.07,4.06>, 53) // past the cabinet, which may be open
Neglect(.42, .8) LightPool(<5.2,.9,3.9>, 1.25, <1.15,1.05,1>, <.34,.42,.56>)
ControlRoom() ControlLamps()
#if (LampOn)
 light_source {
  <5.16,.14,3.92>,
   rgb ControlPearl*3.5 spotlight point_at <5.1,0,3.3> radius 20 falloff 50 shadowless fade_distance .6 fade_power 2
 }
#end
#for (I,0,2) union { // the risers have their cocks and dials
 union { #for (K,0,1) object { Flange(.05) rotate z*90 translate y*(.62+K*1.25+I*.06) } #end texture { Brass } }
 union { // a valve's body, its neck and spindle; or a dial's neck
  #if (I=1) cylinder { 0, -z*.13, .017 texture { Brass } } object { Gauge(.085, 60) translate -z*.13 }
  #else
   union {
    sphere { 0, .082 scale <1,1.1,1> } cylinder { 0, -z*.115, .036 } cylinder { -z*.098, -z*.118, .048 }
    #for (S,-1,1,2) object { Flange(.052) rotate z*90 translate y*S*.105 } #end texture { Brass }
   }
   cylinder { 0, -z*.19, .011 texture { Chrome } } object { Wheel(.09) translate -z*.175 }
  #end rotate y*58 translate y*(1.0+I*.25)
 } translate <5.83,0,2.3-I*.2> } #end
GreatDoorNear()
Hotspot("scene350to354", box { <0,0,-.02>, <ControlGreatW,ControlGreatH,0> transform ControlGreatAt })
