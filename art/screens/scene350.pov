/* bake
scene350
*/
// Screen 350: the great laboratory's door (354), and a light below it that no lamp makes.
#declare SlateGrain = .22;
#declare SillLight = .45;
#declare WorksNear = 1;
#include "pipe_control.inc"
#include "draped_coat.inc"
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
#for (I,0,1) object { Flange(.045) rotate y*90 translate <LowPipeX,.22+I*.16,3.83> texture { ControlCopper } } #end
union {
 #for (I,0,1)
  object { DrapedCoat(<.40,.395,.365>-I*<.06,.17,.27>, I) scale .90 translate <.52+I*.64,1.765,-.025> }
  sphere { <.20+I*.64,1.785,-.098>, .017 texture { Brass } }
 #end
 rotate y*90 translate <5.89,0,3.98>
}
// The door's panes: wired milk glass. Light comes from low behind it, past a cabinet and a lamp that hangs there
#for (I,0,1)
 box {
  <4.753+I*.58,1.376,4.0755>, <4.987+I*.58,1.850,4.0770>
  texture {
   pigment {
    function {
     min(.99,max(0,.10+.62*pow(max(0,(y-1.40)/.45),1.3)+.30*pow(min(1,abs(x-4.870-I*.58)/.117),4)
      +.55*SoftEdge(x-4.905,.04)*SoftEdge(5-x,.01)*SoftEdge(1.68-y,.04)
      +.60*SoftEdge(.010-abs(x-5.42),.016)*SoftEdge(y-1.66,.03)+.60*SoftEdge(.020+.55*(1.68-y)-abs(x-5.42),.04)*SoftEdge(y-1.585,.03)*SoftEdge(1.69-y,.03)))
    }
    color_map { [0 rgbt <.30,.17,.13,1>] [.5 rgbt <.16,.075,.07,.42>] [1 rgbt <.065,.035,.045,.14>] }
   }
   finish { diffuse .4 }
  }
  texture { PaneWire }
  texture { // the room's cold light, aslant
   pigment {
    function { SoftEdge(.030-abs(x-4.86-I*.58-(y-1.6)*.45),.012)+.6*SoftEdge(.008-abs(x-4.915-I*.58-(y-1.6)*.45),.008) }
    color_map { [0 rgbt <.55,.66,.80,1>] [1 rgbt <.55,.66,.80,.80>] }
   }
   finish { diffuse 0 emission .7 }
  }
  no_shadow
 }
#end
union { // the mat is woven, and bound along its edges
 box {
  <4.69,.010,3.26>, <5.61,.0165,3.79>
  pigment { function { .5+.30*sin(x*pi/.011)*sin(z*pi/.011)+.5*(f_noise3d(x*70,1,z*70)-.5)+.3*(f_noise3d(x*6,1,z*6)-.5) }
   color_map { [.2 rgb <.045,.030,.018>] [.8 rgb <.22,.155,.085>] } }
  normal { function { .5+.5*sin(x*pi/.011)*sin(z*pi/.011) } .4 }
  finish { diffuse .9 }
 }
 union {
  #for (I,0,1) Block(<4.675,0,3.245+I*.525>, <5.625,.021,3.285+I*.525>, .006) Block(<4.675+I*.91,0,3.245>, <4.715+I*.91,.021,3.81>, .006) #end
  Cloth(<.13,.035,.025>)
 }
}
Hotspot("scene350to354", box { <0,0,-.02>, <ControlGreatW,ControlGreatH,0> transform ControlGreatAt })
