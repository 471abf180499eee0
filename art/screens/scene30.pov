/* bake
folder scenes/scene30_assets
scene30
scene30_weight_symbol    on scene30  Badge=1
scene30_dot              on scene30  Point=1
scene30_dig1_sheet        on scene30  sprite 10 117x172 Shown=0..9
scene30_dig2_sheet        on scene30  sprite 10 117x172 Shown=0..9
scene30_dig3_sheet        on scene30  sprite 10 117x172 Shown=0..9
scene30_dig4_sheet        on scene30  sprite 10 117x172 Shown=0..9
scene30_button0_over_2   on scene30  sprite 1 112x112 Held=0..0
scene30_button1_over_2   on scene30  sprite 1 112x112 Held=1..1
scene30_button2_over_2   on scene30  sprite 1 112x112 Held=2..2
scene30_button3_over_2   on scene30  sprite 1 112x112 Held=3..3
scene30_button4_over_2   on scene30  sprite 1 112x112 Held=4..4
scene30_button5_over_2   on scene30  sprite 1 112x112 Held=5..5
scene30_button6_over_2   on scene30  sprite 1 112x112 Held=6..6
scene30_button7_over_2   on scene30  sprite 1 112x112 Held=7..7
scene30_button8_over_2   on scene30  sprite 1 112x112 Held=8..8
scene30_button9_over_2   on scene30  sprite 1 112x112 Held=9..9
scene30_buttonx_over_2   on scene30  sprite 1 112x112 Held=10..10
scene30_buttoncheck_over_2   on scene30  sprite 1 112x112 Held=11..11
*/
// Screen 30: the sliding door's keypad. The sign of the scale stands before its digits, and a point between them.
#include "kit.inc"
// From near by its enamel broke off in splinters: a pale lip, primer, rust in layers, and brown water that ran down from there
#declare Bare30 = function(x,y) {
 .56*f_noise3d(x*2.3+7,y*2.3,3)+.24*f_noise3d(x*8,y*8,1)+.13*f_noise3d(x*27,y*27,2)+.07*f_noise3d(x*80,y*80,5)
 +.07*pow(max(abs(x+.19)/1.1,abs(y+.12)/.73),5)-.30*exp(-(pow(x+.16,2)+pow(y+.50,2))/.03) // not where one speaks
}
#declare RanDown = function(x,y) {
 max(max(.98*Bare30(x,y+.03),.95*Bare30(x,y+.08)), max(max(.92*Bare30(x,y+.14),.90*Bare30(x,y+.21)), .88*Bare30(x,y+.29)))
}
#declare NearEnamel = texture {
 pigment {
  function { min(.99,max(0,Bare30(x,y))) }
  pigment_map {
   [.655 bozo turbulence .5 scale .4 color_map { [0 rgb <.037,.101,.092>] [1 rgb <.040,.110,.100>] }]
   [.657 rgb <.115,.215,.190>] [.662 rgb <.115,.215,.190>] [.664 rgb <.19,.175,.14>] [.674 rgb <.19,.165,.125>]
   [.680 granite scale .10 color_map { [.2 rgb <.15,.058,.022>] [.7 rgb <.26,.115,.040>] }]
   [.720 granite scale .14 color_map { [.2 rgb <.050,.028,.020>] [.6 rgb <.13,.055,.026>] [.9 rgb <.22,.10,.04>] }]
  }
 }
 normal { bumps .02 scale .08 } finish { diffuse .8 specular .5 roughness .01 }
}
texture {
 pigment {
  function { min(.99,max(0,(RanDown(x,y)-.60)*5*(.35+.9*f_noise3d(x*34,y*1.4,4))*(Bare30(x,y)<.655))) }
  color_map { [0 rgbt <.15,.065,.025,1>] [.6 rgbt <.15,.065,.025,.45>] }
 }
 finish { diffuse .8 }
}
#include "controller.inc"
View(<.003,-.036,-1.16>, <.003,-.036,0>, 34.44) // so far away that the game's own buttons cover no key
object { KeypadPanel }
// scratches and grime; its worn corners lie behind the frame, and where one speaks it has none
object { CornerWear(.79, .55, 1) clipped_by { cylinder { At(640,630)-z, At(640,630)+z, .039 inverse } } translate -z*.0010 }
difference { object { Block(At(-72,872)-z*.05, At(1312,-72)+z*.02, .012) } box { At(-40,840)-z, At(1280,-40)+z } Painted(<.30,.215,.06>) }
box { <-1,-1,.04>, <1,1,.05> texture { Dark } }
CloseUpLight(Warm, 1.3)
#declare LampColor = <.30,.75,.9>; Shine(<.62,-.10,-.35>, .5, .5) #declare LampColor = Warm;
Neglect(.45, .15) LightPool(At(760,360), .36, <1.2,1.12,1>, <.55,.66,.8>) AirGlow(At(1000,104)-z*.01, .022, <1,.45,.1>*.35)
#for (N,1,4) Hotspot(concat("scene30_dig",str(N,0,0),"_sheet"), box { DigitAt(N)-<58,86,0>*Unit, DigitAt(N)+<58,86,.1>*Unit }) #end
#declare KeyNames = array[12] { "0","1","2","3","4","5","6","7","8","9","x","check" };
#for (K,0,11)
 #local Around = box { KeyAt(K)-<56,56,0>*Unit, KeyAt(K)+<56,56,.1>*Unit }
 Hotspot(concat("button",KeyNames[K]), Around) Hotspot(concat("scene30_button",KeyNames[K],"_over_2"), Around) #end
