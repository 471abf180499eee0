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
#undef Plastic
#macro Plastic(C) // keys that yellowed, with dirt in their pores
 texture {
  pigment { average pigment_map {
   [1.6 bozo turbulence .8 octaves 5 scale .022 color_map { [.25 rgb C*.62] [.55 rgb C*.92] [.85 rgb C*1.04] }]
   [1 granite scale .010 color_map { [.1 rgb C*.55] [.5 rgb C*.95] [1 rgb C*1.08] }] } }
  normal { bumps .05 scale .0035 } finish { diffuse .72 specular .38 roughness .035 }
 }
#end
#declare Chrome = texture { // ground along y, and scratched by coins
 pigment { average pigment_map {
  [.7 bozo scale <.0014,.09,.09> color_map { [.2 rgb <.28,.29,.29>] [.8 rgb <.40,.41,.41>] }]
  [1 bozo turbulence .9 octaves 5 scale .045 color_map { [.25 rgb <.17,.165,.155>] [.65 rgb <.36,.37,.37>] [.9 rgb <.45,.46,.46>] }] } }
 normal { bumps .012 scale <.003,.05,.05> } finish { diffuse .55 specular .9 roughness .02 metallic reflection .06 }
}
#include "vending_room.inc"
#declare Before = Placed(ConsoleAt, SnackAt);
View(Before-<0,0,.62>, Before, 56)
Neglect(.45, .22) LightPool(Before+<-.02,.03,0>, .27, <1.18,1.14,1.08>, <.46,.47,.68>) Focus(.30, .70)
VendingRoom() CabinetTube()
// The panel is brushed steel: bright where hands lie, round the keys and the slot, and tarnished towards its rim
#declare Handled = function(x,y) {
 .62*exp(-pow((x+.028)/.110,4)-pow((y+.016)/.105,4))+.42*exp(-pow((x-.097)/.050,2)-pow((y+.012)/.090,2))
 +.62*(f_noise3d(x*17,y*17,3)-.5)+.30*(f_noise3d(x*70,y*70,1)-.5)+.14*(f_noise3d(x*16,y*620,5)-.5)+.10
}
#declare PanelSteel = texture {
 pigment {
  function { min(.99,max(0,Handled(x,y))) }
  color_map { [0 rgb <.050,.056,.058>] [.30 rgb <.105,.120,.126>] [.62 rgb <.20,.222,.23>] [1 rgb <.33,.355,.36>] }
 }
 finish { diffuse .72 specular .55 roughness .05 metallic }
}
#declare KeyGap = .0252;
union {
 polygon { // with a hole for each key
  50, <-.1485,-.2035>, <.1485,-.2035>, <.1485,.2035>, <-.1485,.2035>, <-.1485,-.2035>
  #for (K,0,8) #local P = VendingKeyAt(K)-ConsoleAt; #for (I,0,4) , <P.x+KeyGap*select(mod(I,4)-.5,-1,select(mod(I,4)-2.5,1,-1)),P.y+KeyGap*select(mod(I,4)-1.5,-1,1)> #end #end
  texture { PanelSteel }
  translate -z*.0042
 }
 union { // the dark slits between these and their keys
  #macro Square(R) <-R,-R>, <R,-R>, <R,R>, <-R,R>, <-R,-R> #end
  #for (K,0,8) polygon { 10, Square(KeyGap+.0002), Square(.0232) translate VendingKeyAt(K)-ConsoleAt-z*.0041 } #end
  pigment { rgb .008 } finish { diffuse .5 }
 }
 object { Scores(<.05,-.10,-.0044>, <.145,.07,-.0044>, 40, .016, 5) } object { Scores(<-.14,-.115,-.0044>, <.14,.10,-.0044>, 36, .022, 8) }
 translate ConsoleAt transform SnackAt }
#if (Pressed>=0) // a key that is held down still stands out a little, or it would sink into the panel
 #local K = int(Pressed+.5); #local C = (K<3 ? <.30,.03,.07> : <.50,.47,.37>);
 union {
  object { Block(<-.0233,-.0233,-.0068>, <.0233,.0233,0>, .002) Plastic(C*.72) }
  object { Sign(KeySigns[K], .021) translate -z*.0074 pigment { rgb (K<3)*<.62,.59,.48>+.035 } }
  translate VendingKeyAt(K) transform SnackAt }
#end
// The display lies behind smoked glass in a frame. Its one soft reflection is the same over all figures, since they share their pictures
union {
 #for (S,-1,1,2)
  Block(<-.134,S*.0335-.0045,-.0085>, <.134,S*.0335+.0045,0>, .0016)
  Block(<S*.128-.006,-.038,-.0084>, <S*.128+.006,.038,0>, .0016)
 #end
 Bakelite(<.020,.020,.020>) #if (Far) no_image #end translate DisplayAt transform SnackAt }
union {
 box { <-.123,-.030,-.0040>, <.123,.030,-.0039> pigment { rgbf <.64,.68,.70,1> } finish { diffuse 0 } }
 box {
  <-.123,-.030,-.0043>, <.123,.030,-.0042>
  pigment {
   function { exp(-pow((y-.029)/.020,2))*exp(-pow(x/.112,8)) }
   color_map { [0 rgbt <.55,.75,.80,1>] [1 rgbt <.55,.75,.80,.92>] }
  }
  finish { diffuse 0 emission .45*Alight }
 }
 no_shadow no_radiosity #if (Far) no_image #end translate DisplayAt transform SnackAt }
// Between the machines hang their cables, in what little light gets in
union {
 object { Tubing(array[5] {<1.616,2.0,13.62>,<1.612,1.62,13.60>,<1.622,1.42,13.59>,<1.610,1.18,13.60>,<1.618,.9,13.62>}, .0085) }
 object { Tubing(array[5] {<1.640,2.0,13.66>,<1.637,1.66,13.64>,<1.628,1.46,13.61>,<1.636,1.22,13.64>,<1.640,.9,13.66>}, .0050) }
 pigment { rgb <.05,.05,.052> } finish { diffuse .8 specular .8 roughness .03 } no_shadow
}
#if (LampOn) light_source { <1.592,1.50,13.56>, rgb <.40,.85,.90>*1.2 fade_distance .10 fade_power 2 shadowless } #end
union { // beside the slot many a hand leant; and from here the tube would dazzle
 object { Fingered(.03) scale <.8,2,1> translate <1.134,1.40,-.0007> }
 object { Block(<WindowLo.x,WindowHi.y-.042,.026>, <WindowHi.x,WindowHi.y,.032>, .002) FinePaint(Turquoise) }
 transform SnackAt }
#declare LampColor = <1,.86,.66>; Shine(Before+<-.35,.42,-.55>, 1.3, .6) #declare LampColor = PinkLight; Shine(Before+<.6,-.1,-.35>, .25, .5)
#for (N,1,3) Hotspot(concat("digit",str(N,0,0)), box { PlaceAt(N)-<.0225,.029,0>, PlaceAt(N)+<.0225,.029,0> transform SnackAt }) #end
Hotspot("scene117_digit_sheet", box { PlaceAt(1)-<.0225,.029,0>, PlaceAt(1)+<.0225,.029,0> transform SnackAt })
Hotspot("coinslot", box { CoinSlotAt-<.042,.075,.01>, CoinSlotAt+<.042,.075,0> transform SnackAt })
#for (K,0,8)
 #local Around = box { VendingKeyAt(K)-<.027,.027,.016>, VendingKeyAt(K)+<.027,.027,0> transform SnackAt }
 Hotspot(concat("button_",KeySigns[K]), Around) Hotspot(concat("scene117_button",KeySigns[K],"_under"), Around) #end
