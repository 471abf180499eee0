/* bake
folder scenes/scene40_assets
scene40
scene40_coloreddial      on scene40  Dial=1
scene40_joystick_sheet   on scene40  sprite 9 320x264  Lean=-4..4
*/
// Close-up 40: what the scanner sees, and the stick that drives the belt. The guard left his tea.
#declare PanelCoat = // from near: smooth, polished by sleeves, with scratches
 texture {
  pigment { bozo turbulence .3 octaves 2 scale .35 color_map { [.2 rgb <.062,.088,.076>] [.8 rgb <.080,.110,.096>] } }
  normal { bumps .02 scale .004 }
  finish { diffuse .8 specular .35 roughness .03 reflection .015 }
 }
 texture {
  pigment {
   bozo scale <.04,.04,.0005> rotate y*17 warp { turbulence .03 octaves 2 }
   color_map { [.82 rgbt <.30,.33,.30,1>] [.89 rgbt <.30,.33,.30,.55>] }
  }
  finish { diffuse .7 }
 }
#include "kit.inc"
#include "security_room.inc"
View(<1.10,1.15,.95>, <1.10,1.15,2.4>, 60)
Neglect(.3, .3) AirGlow(<.778,1.37,1.76>, .13, <1,.6,.25>*.3)
SecurityRoom()
union { // the scale on the glass
 #for (I,1,11) box { <I*.0517-.0007,.026,0>, <I*.0517+.0007,.31,.0002> } #end
 #for (I,1,5) box { <0,.022+I*.0517-.0007,0>, <.62,.022+I*.0517+.0007,.0002> } #end
 #for (S,-1,1,2) #for (T,-1,1,2) union { box { 0, <-S*.035,-T*.0025,.0002> } box { 0, <-S*.0025,-T*.035,.0002> }
  pigment { rgb Phosphor*.7 } finish { Unlit } translate <.31+S*.285,.167+T*.122,-.0002> } #end #end
 pigment { rgb Phosphor*.25 } finish { Unlit } no_shadow translate ScreenLow }
union { // the tube's housing
 #for (I,0,3) object { Screw(.006) translate <(mod(I,2)-.5)*.72,-.195+int(I/2)*.385,0> } #end
 #for (I,0,2) object { Knob(.0135, I*70-50) translate <.353,.10-I*.055,0> } #end
 #for (I,0,7) box { <.339,-.06-I*.012,-.001>, <.367,-.055-I*.012,0> texture { Dark } } #end
 #for (I,0,11) object { Block(<-.17+I*.03,-.212,-.003>, <-.15+I*.03,-.19,0>, .001) texture { Dark } } #end
 object { EdgeWear(.76, .42, 0) clipped_by { box { <-.335,-.17,-1>, <.335,.185,1> inverse } } }
 translate <1.10,1.208,1.93> }
union { // on the panel
 object { EdgeWear(1.34, .43, 1) rotate x*90 translate y*.0003 } object { CupRing(.036, <.02,.012,.005>) translate <-.075,.001,.03> }
 object { SwitchTips }
 transform PanelTurn }
#declare LampColor = <1,.62,.28>; Gleam(NeckEnd+<.01,-.03,-.03>, <1.06,.96,1.76>, 3.0, 52)
#declare LampColor = <1,.70,.40>; Shine(<.35,1.65,1.25>, .9, .6)
#if (LampOn) light_source { <1.10,1.22,1.80>, rgb <.16,1,.46>*.3 fade_distance .3 fade_power 2 shadowless } #end
#declare LampColor = <.35,.65,1>; Shine(<1.85,1.35,1.45>, .8, .5)
ScreenPlace()
Hotspot("coloreddial", object { DialThing })
Hotspot("scene40_joystick_sheet", box { <-.085,-.004,-.03>, <.085,.135,.03> translate StickAt transform PanelTurn })
