/* bake
folder scenes/scene103_assets
scene103
scene103_redlight     on scene103  Lit=1
scene103_greenlight   on scene103  Lit=2
scene103_button0_under   on scene103  sprite 1 128x128 Held=0..0
scene103_button1_under   on scene103  sprite 1 128x128 Held=1..1
scene103_button2_under   on scene103  sprite 1 128x128 Held=2..2
scene103_button3_under   on scene103  sprite 1 128x128 Held=3..3
scene103_button4_under   on scene103  sprite 1 128x128 Held=4..4
scene103_button5_under   on scene103  sprite 1 128x128 Held=5..5
scene103_button6_under   on scene103  sprite 1 128x128 Held=6..6
scene103_button7_under   on scene103  sprite 1 128x128 Held=7..7
scene103_button8_under   on scene103  sprite 1 128x128 Held=8..8
scene103_button9_under   on scene103  sprite 1 128x128 Held=9..9
scene103_buttonc_under   on scene103  sprite 1 128x128 Held=10..10
scene103_buttonarrow_under   on scene103  sprite 1 128x128 Held=11..11
*/
// Screen 103: the keypad of maintenance. Its badge is that of the scratched wall in the kitchenette.
#include "kit.inc"
#include "controller.inc"
#ifndef (Lit) #declare Lit = 0; #end // 1 red, 2 green
View(<0,0,-1>, <0,0,0>, 42)
RoomBehind(<.55,.33,.10>, <1,.75,.4>, 3)
BackPlate(.56, .41, <.13,.145,.13>, 0)
object { Recess(.28, .35, .012, <.10,.11,.10>) translate <.06,0,0> }
#declare Step = .082;
#macro PadAt(K) #if (K=0) <.06,-1.5*Step,0> #else #if (K>9) <.06+(K-10.5)*2*Step,-1.5*Step,0> #else <.06+(mod(K-1,3)-1)*Step,(1.5-int((K-1)/3))*Step,0> #end #end #end
#for (K,0,11) object { Key(K) scale 1.4 translate PadAt(K) } #end
object { SpannerBadge(.10) Enamelled(<.62,.56,.42>) translate <-.18,.11,0> }
object { PilotLamp(.014, <.9,.06,.03>, (Lit=1)) translate <-.205,-.01,0> }
object { PilotLamp(.014, <.10,.8,.12>, (Lit=2)) translate <-.155,-.01,0> }
CloseUpLight(<1.1,.85,.55>, 1)
#declare KeyNames = array[12] { "0","1","2","3","4","5","6","7","8","9","c","arrow" };
#for (K,0,11)
 #local Around = box { PadAt(K)-<.041,.041,.02>, PadAt(K)+<.041,.041,0> }
 Hotspot(concat("button_",KeyNames[K]), Around) Hotspot(concat("scene103_button",KeyNames[K],"_under"), Around) #end
