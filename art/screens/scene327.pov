/* bake
folder scenes/scene327_assets
scene327  twin
scene327_button_1_pushed  on scene327  Column1=1
scene327_button_2_pushed  on scene327  Column2=1
scene327_button_3_pushed  on scene327  Column3=1  twin
scene327_button_4_pushed  on scene327  Column1=2
scene327_button_5_pushed  on scene327  Column2=2
scene327_button_6_pushed  on scene327  Column3=2  twin
scene327_button_7_pushed  on scene327  Column1=3
scene327_button_8_pushed  on scene327  Column2=3
scene327_button_9_pushed  on scene327  Column3=3  twin
scene327_button_10_pushed on scene327  Column1=4
scene327_button_11_pushed on scene327  Column2=4
scene327_button_12_pushed on scene327  Column3=4  twin
*/
// Screen 327: the shut-off. What is in a pipe has a danger, a strength and a colour.
#include "pipe_control.inc"
View(<0,0,-1>, <0,0,0>, 50)
Neglect(.35, .2)
// the back of the cabinet
union {
 box { <-1,-1,.15>, <1,1,.16> FinePaint(ControlBlue*.6) }
 #for (S,-1,1,2) #for (I,0,11) sphere { <S*.47,I*.06-.33,.15>, .008 texture { Brass } } #end #end
}
union {
 #for (I,0,4)
  cylinder { <-.29+I*.145,-1,.10>, <-.29+I*.145,1,.10>, .032 }
  #for (J,0,1) cylinder { <-.29+I*.145,-.262+J*.50,.10>, <-.29+I*.145,-.238+J*.50,.10>, .045 } #end
 #end
 #for (I,0,2)
  #for (S,-1,1,2)
   cylinder { <S*.25,-.16+I*.15,.075>, <S*1,-.16+I*.15,.075>, .022 }
   cylinder { <S*.335,-.16+I*.15,.075>, <S*.36,-.16+I*.15,.075>, .031 }
  #end
 #end
 texture { ControlCopper }
 }
ControlPanel()
// On the pipes beside it: dials, a stopcock, and the tag of the last round
#for (I,0,1) object { Gauge(.052, 100-I*150) translate <-.395+I*.79,.14-I*.15,.02> } #end
union { object { Wheel(.05) } cylinder { 0, z*.07, .009 texture { Brass } } translate <-.40,-.01,.0> }
torus { .0232,.0011 rotate z*84 translate <.3905,.14,.075> Matt(<.5,.45,.35>) } // its thread goes round the pipe
union { cylinder { -y*.034, -y*.045, .001 Matt(<.5,.45,.35>) } object { Label(30, .05, .066) translate <-.025,-.105,0> } rotate z*-6 translate <.39,.165,.045> }
union { #for (S,-1,1,2) #for (I,0,2) object { Flange(.022) translate <S*.315,-.16+I*.15,.075> } #end #end texture { Brass } }
object { EdgeWear(.60, .52, 2) translate z*.0018 }
#declare LampColor = <1,.80,.54>; Gleam(<-.45,.52,-.60>, <.05,-.03,0>, 1.4, 55)
#if (LampOn) light_source { <.8,-.2,-.5>, rgb <.55,.72,1>*.45 shadowless } #end
#for (C,1,3) #for (R,1,4) #local Name = concat("button_",str((R-1)*3+C,0,0));
 HotspotFlat(Name, ControlButtonAt(C,R)-<.084,.056,0>, ControlButtonAt(C,R)+<.084,.056,0>) #end #end
