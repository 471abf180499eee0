/* bake
folder scenes/scene274_assets
scene274
scene274_red_light      on scene274  Lit=1
scene274_green_light    on scene274  Lit=2
scene274_pressed_0      on scene274  sprite 1 128x128 Held=0..0
scene274_pressed_1      on scene274  sprite 1 128x128 Held=1..1
scene274_pressed_2      on scene274  sprite 1 128x128 Held=2..2
scene274_pressed_3      on scene274  sprite 1 128x128 Held=3..3
scene274_pressed_4      on scene274  sprite 1 128x128 Held=4..4
scene274_pressed_5      on scene274  sprite 1 128x128 Held=5..5
scene274_pressed_6      on scene274  sprite 1 128x128 Held=6..6
scene274_pressed_7      on scene274  sprite 1 128x128 Held=7..7
scene274_pressed_8      on scene274  sprite 1 128x128 Held=8..8
scene274_pressed_9      on scene274  sprite 1 128x128 Held=9..9
scene274_pressed_star   on scene274  sprite 1 128x128 Held=10..10
scene274_pressed_pound  on scene274  sprite 1 128x128 Held=11..11
*/
// Screen 274: the basement's keypad. Its keys glow; a bone tells whose number it wants.
#include "kit.inc"
#include "cloth.inc" // Relief, for the bone
#ifndef (Lit) #declare Lit = 0; #end // 1 red, 2 green
#ifndef (Held) #declare Held = -1; #end // this key is pressed: 0 to 9, 10 star, 11 pound
#declare Step = .088; #declare KeyHalf = .036;
#macro PadAt(K)
 #if (K=0)
  <-.07,-1.5*Step,0>
 #else
  #if (K>9) <-.07+(K-10.5)*2*Step,-1.5*Step,0> #else <-.07+(mod(K-1,3)-1)*Step,(1.5-int((K-1)/3))*Step,0> #end
 #end
#end
#macro PadMark(K)
 #if (K<10) #local T = text { ttf "cyrvetic.ttf" str(K,0,0) .1, 0 } object { T translate -(min_extent(T)+max_extent(T))/2 scale <.052,.052,.01> }
 #else #if (K=10) union { #for (S,-1,1,2) box { <-.020,-.0030,-.0005>, <.020,.0030,.0005> rotate z*S*45 } #end } // clears
 // enters
 #else
 union {
  box { <-.012,-.0088,-.0005>, <.018,-.0032,.0005> }
  box { <.0125,-.0088,-.0005>, <.018,.015,.0005> }
  prism { linear_spline -.0005, .0005, 4, <-.022,-.006>, <-.007,.005>, <-.007,-.017>, <-.022,-.006> rotate -x*90 }
 }
 #end #end
#end
#macro PadKey(K) #local Down = (K=Held); #local C = Chosen(array[3] {<1,.66,.26>,<1,.20,.10>,<.22,.95,.25>}, max(0,K-9)); // milky, lit from behind
 union {
  object {
   Block(<-KeyHalf,-KeyHalf,-.020+.012*Down>, <KeyHalf,KeyHalf,.01>, .006)
   pigment { rgb C*.45+.12 }
   finish { diffuse .35 specular .5 roughness .02 emission C*(.30+.35*Down) }
  }
  object { PadMark(K) translate -z*(.0205-.012*Down) pigment { rgb <.03,.02,.015> } finish { specular 0 } no_shadow } } #end
View(<-.26,.06,-1.04>, <.015,.012,0>, 46)
Neglect(.6, .22)
// the wall beside the door, and the door's case
#declare Cream = OldWall(<.44,.41,.29>) // cut out of the stairs' own wall (262), or it would have peeled elsewhere
box { <1,-3.6,10.2>, <2.2,-2.4,10.3> texture { Cream translate -y*4.32 } translate <-1.61,3,-10.2> scale <2.146,2.146,1> translate <-.07,.035,.05> }
object { Block(<-.6,-1,.0>, <-.365,1,.06>, .008) FinePaint(<.055,.085,.065>) }
union { // what feeds it comes down over the plate, into a box on the keys' frame
 cylinder { <-.07,.2,-.018>, <-.07,1,-.018>, .016 } cylinder { <-.07,.2,-.018>, <-.07,.226,-.018>, .021 }
 texture { Zinc }
}
object { Block(<-.122,.181,-.042>, <-.018,.214,0>, .004) FinePaint(<.20,.19,.13>) }
#for (S,-1,1,2) object { Screw(.006) translate <-.07+S*.039,.1975,-.042> } #end
object { BackPlate(.58, .43, <.36,.34,.24>, 16) clipped_by { box { <-1,-1,-1>, <1,.2214,1> } } } // without its own cable
#declare Patch = 2;
object { Recess(.285, .372, .012, <.20,.19,.13>) translate <-.07,0,0> }
#for (K,0,11) object { PadKey(K) translate PadAt(K) } #end
#declare BoneForm = function(x,y) { Joined(Limb(abs(x),y,-.001,0,.034,0,.0098,.0118), Limb(abs(x),abs(y),.0385,.0105,.0387,.0107,.0138,.0138), .000055) }
#declare BoneFun = function(x,y) { .36*select(BoneForm(x,y),-sqrt(abs(BoneForm(x,y))),sqrt(BoneForm(x,y))) }
object { CutRelief(BoneFun, <-.056,-.028,0>, <.056,.028,0>, .007, .0007) rotate z*38 Enamelled(<.62,.60,.50>) translate <.185,.125,0> }
object { PilotLamp(.014, <.9,.06,.03>, (Lit=1)) translate <.16,.02,0> }
object { PilotLamp(.014, <.10,.8,.12>, (Lit=2)) translate <.21,.02,0> }
object { EdgeWear(.56, .41, 2) clipped_by { box { <-.24,-.21,-1>, <.10,.21,1> inverse } } } // not from under the keys' frame
 object { Scores(<.1,-.12,-.0008>, <.27,0,-.0008>, 22, .03, 4) } object { TiedTag(.09, -6) scale 1.3 translate <.37,.17,.05> }
union {
 box { <.53,-1,-1>, <.6,1,.1> OldWall(<.44,.41,.29>) }
 box { <-.365,-1,.045>, <.6,-.25,.05> OldWall(<.13,.19,.13>) }
 object { Block(<-.365,-.27,.03>, <.6,-.235,.05>, .006) FinePaint(<.055,.085,.065>) }
}
#declare LampColor = <1,.68,.36>; Gleam(<-.02,.58,-.30>, <0,0,0>, 1.9, 48) #declare LampColor = <.4,.8,.9>; Shine(<-.6,-.1,-.5>, .8, .6)
#declare KeyNames = array[12] { "0","1","2","3","4","5","6","7","8","9","star","pound" };
#for (K,0,11)
 #local Around = box { PadAt(K)-<.044,.044,.02>, PadAt(K)+<.044,.044,0> }
 Hotspot(concat("button_",KeyNames[K]), Around) Hotspot(concat("scene274_pressed_",KeyNames[K]), Around) #end
