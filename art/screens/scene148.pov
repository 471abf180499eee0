/* bake
scene148
scene148_text_*     on scene148  Words=1
scene148_unlocked   on scene148  Section1=1
scene148_door_open  on scene148  Section1=2
scene148_gate_open  on scene148_door_open  GateOpen=1
*/
// Screen 148: the door of section 1 (169), and the panel beside it (162).
#include "cavern.inc"
#include "cavern_left.inc"
#include "cavern_near.inc"
View(Placed(<.35,1.45,-8.7>,Section1At), Placed(<-.15,2.95,0>,Section1At), 73) Neglect(.9, 1.4)
LightPool(Placed(<.5,2.0,0>,Section1At), 4.0, <1.24,1.17,1.04>, <.40,.50,.78>)
AirGlow(Placed(<-3.6,.5,-1.2>,Section1At), .9, Amber*.26) AirGlow(Placed(<3.62,2.25,-.3>,Section1At), .35, <.30,.03,.015>)

// Steel lines the way in, where carts scraped along
#declare Jambs = prism { linear_spline -.36, .545, 13, <-2.21,-.02>, <-2.21,3.42>, <-1.22,4.41>, <1.22,4.41>, <2.21,3.42>, <2.21,-.02>,
 <2.17,-.02>, <2.17,3.40>, <1.20,4.37>, <-1.20,4.37>, <-2.17,3.40>, <-2.17,-.02>, <-2.21,-.02> rotate -x*90 }
// The concrete as it was cast, a panel at a time. Water ran down from the roof
#declare CastMarks = union { #for (S,-1,1,2) #for (J,0,3) box { <S*3.14,1.02+J*1.32,-.004>, <S*4.58,1.045+J*1.32,.01> texture { Dark } } #end
  object { WallCrack(1.3, 2.2, S+1) translate <S*3.9,4.2,-.001> } object { Stain(1.35, 2.6, DampStain) translate <S*3.86-.67,6.79,-.002> } #end }
// Some came back every evening. Whoever sat in the chair is inside; the rug stayed for the way home
#declare Keepsakes = union {
 #local S = seed(12);
 #for (I,0,10) #local H = .16+.26*rand(S); #local P = <-3.05-1.35*rand(S),.07,-1.15-1.5*rand(S)>; #local R = .035+.02*rand(S);
  union {
   object { Drum(R, H, .008) Plastic(<.44,.38,.27>) }
   cylinder { 0, y*.012, R*1.5 Plastic(<.36,.30,.20>) }
   sphere {
    0, .022 scale <1,2.3,1> translate y*(H+.045)
    pigment { rgb 1 }
    finish { diffuse 0 emission LampOn*<2.6,1.4,.5> }
   } no_shadow translate P
  }
  #end }
// The panel as it is from near by, with its dials as they were found, or as they free the door
#declare Stripes = Chosen(array[2] { array[5] {1,2,4,3,4}, array[5] {3,4,1,1,2} }, (Section1>0));
#declare DoorPanel = union {
 object { Block(<-.41,-.30,-.06>, <.41,.30,0>, .015) FinePaint(<.42,.27,.05>) }
 object { Block(<-.45,.285,-.12>, <.45,.36,0>, .008) FinePaint(<.045,.052,.06>) }
 object { Block(<-.385,-.180,-.072>, <.385,.270,-.05>, .006) FinePaint(<.060,.072,.082>) }
 box { <-.365,-.160,-.0732>, <.365,.250,-.07> FinePaint(<.024,.040,.050>) }
 #for (I,0,4) #local P = Chosen(array[5] {<.01,.148,-.073>,<.245,.148,-.073>,<-.225,-.058,-.073>,<.01,-.058,-.073>,<.245,-.058,-.073>}, I);
  cylinder { P, P-z*.012, .074 Plastic(<.016,.018,.020>) }
  #for (K,1,Stripes[I]) box { <-.008,-.045,-.0135>, <.008,.045,0> translate P+x*(K-(Stripes[I]+1)/2)*.0264 Matt(<.72,.46,.05>) } #end torus { .077,.0085 rotate x*90 translate P-z*.012 FinePaint(<.46,.46,.42>) }
  cylinder { P+<-.109,.076,0>, P+<-.109,.076,-.003>, .022 FinePaint(<.50,.48,.42>) }
 #end
 #for (S,0,1) union { torus { .034,.006 rotate x*90 FinePaint(<.46,.46,.42>) }
  sphere { 0, .031 scale <1,1,.6> #if (S=(Section1>0)) Glow(Chosen(array[2] {<2.2,.12,.05>,<.15,2.0,.55>}, S)) #else Plastic(Chosen(array[2] {<.13,.015,.01>,<.02,.10,.04>}, S)) #end }
  translate <-.27+S*.09,.148,-.078> } #end
 object { Decal("swallow.svg", .10, .065) rotate z*7 translate <-.315,-.232,-.0612> }
 object { TapedPicture(44, .125, .095, -4) translate <-.085,-.233,-.062> }
 object { Engraving(16, .099, .086) translate <.296,-.2218,-.0624> }
 scale <.85,.85,1>
}
Cavern() CavernLeft()
object { Jambs FinePaint(<.16,.18,.18>) transform Section1At } object { CastMarks transform Section1At } object { Keepsakes transform Section1At }
CavernLamps()
DoorLamp()
#if (LampOn) light_source { Placed(<-3.5,.75,-1.9>,Section1At), rgb <1,.55,.20>*1.5 shadowless fade_distance 1.0 fade_power 2 } #end // of the candles
#declare LampColor = <1,.74,.42>; Shine(Placed(<3.9,2.5,-1.2>,Section1At), .5, 1) // on the panel
Hotspot("scene148Door", box { <-2.3,0,0>, <2.3,4.4,.1> transform Section1At })
HotspotGrown("scene148to162", box { <-.34,-.36,-.13>, <.34,.36,0> transform DoorPanelAt transform Section1At }, .012)
Hotspot("scene148Keepsakes", box { <-4.45,.07,-.9>, <-3.1,1.85,0> transform Section1At }) // notes and candles
