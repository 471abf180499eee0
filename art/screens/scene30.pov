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
#include "controller.inc"
View(<.003,-.036,-1.16>, <.003,-.036,0>, 34.44) // so far away that the game's own buttons cover no key
object { KeypadPanel }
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
