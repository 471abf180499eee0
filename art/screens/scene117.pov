/* bake
folder scenes/scene117_assets
scene117
scene117_dollarsign    on scene117  Dollars=1
scene117_dot           on scene117  Point=1
scene117_digit_sheet   on scene117  sprite 13 96x124 Shown=0..12
scene117_buttonA_under on scene117  sprite 1 112x112 Pressed=0..0
scene117_buttonB_under on scene117  sprite 1 112x112 Pressed=1..1
scene117_buttonC_under on scene117  sprite 1 112x112 Pressed=2..2
scene117_button1_under on scene117  sprite 1 112x112 Pressed=3..3
scene117_button2_under on scene117  sprite 1 112x112 Pressed=4..4
scene117_button3_under on scene117  sprite 1 112x112 Pressed=5..5
scene117_button4_under on scene117  sprite 1 112x112 Pressed=6..6
scene117_button5_under on scene117  sprite 1 112x112 Pressed=7..7
scene117_button6_under on scene117  sprite 1 112x112 Pressed=8..8
scene117_text_*        on scene117  SlotWords=1
*/
// Close-up 117: the snack machine's keys, display and coin slot.
#include "kit.inc"
#undef Fingered
#declare Touches = 0;
#macro Fingered(R) // no two keys were touched alike
 #declare Touches = Touches+1; #local S = seed(Touches*31); #local Worn = .35+.65*rand(S);
 cylinder {
  -z*.0002, 0, 1
  pigment {
   spherical translate Touches*<3.7,1.3,0> warp { turbulence <.45,.45,0> octaves 5 omega .6 } translate -Touches*<3.7,1.3,0>
   color_map { [.10 rgbt <.10,.08,.05,1>] [.55 rgbt <.10,.08,.05,1-.26*Worn>] [1 rgbt <.08,.06,.04,1-.42*Worn>] }
  }
  finish { diffuse .7 } scale <R*(.65+.5*rand(S)),R*(.8+.5*rand(S)),1> rotate z*360*rand(S) translate <rand(S)-.5,rand(S)-.6,0>*R*.55
  no_shadow no_radiosity #if (Far) no_image #end
 }
#end
#include "vending_room.inc"
#declare Before = Placed(ConsoleAt, SnackAt);
View(Before-<0,0,.62>, Before, 56)
Neglect(.45, .22) LightPool(Before, .36, <1.12,1.10,1.06>, <.45,.46,.68>) Focus(.30, .70)
VendingRoom() CabinetTube()
union { // beside the slot many a hand leant; and from here the tube would dazzle
 object { Fingered(.03) scale <.8,2,1> translate <1.134,1.40,-.0007> }
 object { Block(<WindowLo.x,WindowHi.y-.042,.026>, <WindowHi.x,WindowHi.y,.032>, .002) FinePaint(Turquoise) }
 transform SnackAt }
#declare LampColor = <1,.86,.66>; Shine(Before+<-.35,.42,-.55>, 1.3, .6) #declare LampColor = PinkLight; Shine(Before+<.6,-.1,-.35>, .35, .5)
#for (N,1,3) Hotspot(concat("digit",str(N,0,0)), box { PlaceAt(N)-<.0225,.029,0>, PlaceAt(N)+<.0225,.029,0> transform SnackAt }) #end
Hotspot("scene117_digit_sheet", box { PlaceAt(1)-<.0225,.029,0>, PlaceAt(1)+<.0225,.029,0> transform SnackAt })
Hotspot("coinslot", box { CoinSlotAt-<.042,.075,.01>, CoinSlotAt+<.042,.075,0> transform SnackAt })
#for (K,0,8)
 #local Around = box { VendingKeyAt(K)-<.027,.027,.016>, VendingKeyAt(K)+<.027,.027,0> transform SnackAt }
 Hotspot(concat("button_",KeySigns[K]), Around) Hotspot(concat("scene117_button",KeySigns[K],"_under"), Around) #end
