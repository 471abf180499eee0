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
// The corridor's wall, ochre over oxblood, and the frame of the door
box { <-1,0,.07>, <1,2,.1> Dado(OldWall(<.13,.026,.022>), OldWall(<.36,.215,.065>), 1.15) translate -y*1.313 }
object { Block(<-.36,-.261,.018>, <1,-.163,.08>, .010) FinePaint(<.085,.030,.022>) } // the moulding where they meet
union { object { WallCrack(.3, .4, 0) translate <.36,.08,0> } Blots(1, .8, 0) object { Streak(.5, .15, RustStain) translate -y*.2 } translate z*.07 }
union { Block(<-.5,-1,.02>, <-.355,1,.1>, .008) #for (I,-1,1) object { Screw(.008) translate <-.378,I*.17,.02> } #end FinePaint(<.13,.125,.11>) }
union { cylinder { <0,.2,.045>, <0,1,.045>, .013 } cylinder { <0,.2,.045>, <0,.228,.045>, .019 } texture { Zinc } }
// The housing
object { Block(<-.28,-.205,0>, <.28,.205,.07>, .014) pigment { rgb <.085,.11,.085> } normal { bumps .12 scale .003 } finish { specular .15 roughness .02 } }
CornerWear(.54, .39, 1)
#for (I,0,3) object { Screw(.007) translate <(mod(I,2)-.5)*.51,(int(I/2)-.5)*.36,0> } #end
object { Block(<-.08,-.178,-.004>, <.20,.178,0>, .003) texture { Brass } } box { <-.075,-.173,-.0044>, <.195,.173,0> pigment { rgb .012 } }
#for (I,0,4) object { Block(<-.22,-.052-I*.009,-.0008>, <-.14,-.048-I*.009,.001>, .001) pigment { rgb .005 } } #end
object { Engraving(16, .06, .06) translate <-.18,-.138,0> }
#declare Step = .082;
#macro PadAt(K)
 #if (K=0)
  <.06,-1.5*Step,0>
 #else
  #if (K>9) <.06+(K-10.5)*2*Step,-1.5*Step,0> #else <.06+(mod(K-1,3)-1)*Step,(1.5-int((K-1)/3))*Step,0> #end
 #end
#end
#for (K,0,11) object { Key(K) scale 1.4 translate PadAt(K) } #end
object { Drum(.057, .003, .001) rotate -x*90 pigment { rgb <.015,.03,.05> } translate <-.18,.11,0> }
object { SpannerBadge(.10) Plastic(<.62,.56,.42>) translate <-.18,.11,-.002> }
object { PilotLamp(.014, <.9,.06,.03>, (Lit=1)) translate <-.205,-.01,0> }
object { PilotLamp(.014, <.10,.8,.12>, (Lit=2)) translate <-.155,-.01,0> }
#declare LampColor = <1.1,.85,.55>; Shine(<-.35,.65,-.7>, 1.3, .9)
#if (LampOn) light_source { <.9,-.35,-.8>, rgb <.04,.07,.12> shadowless } #end
#declare KeyNames = array[12] { "0","1","2","3","4","5","6","7","8","9","c","arrow" };
#for (K,0,11)
 #local Around = box { PadAt(K)-<.041,.041,.02>, PadAt(K)+<.041,.041,0> }
 Hotspot(concat("button_",KeyNames[K]), Around) Hotspot(concat("scene103_button",KeyNames[K],"_under"), Around) #end
