/* bake
folder scenes/scene280_assets
scene280
scene280_wheel_sheet  on scene280  sprite 16 142x340  Shows=1..8.5
*/
// Screen 280: the tool drawer's lock, its hood lifted. Two wheels stand in each of four cards, which bear one to four pips.
#include "kit.inc"
#include "items/cards.inc"
#include "fine_shadows.inc"
#ifndef (Shows) #declare Shows = 2; #end // the first wheel
#declare MarkWheelR = .128; #declare MarkWheelW = .083; #declare MarkWheelY = -.050; #declare MarkWheelSees = .098; // half of what can be seen
#declare WheelRound = mesh { // over its faces: light runs softly round them, as on a drum
 #macro RoundEdge(S, I) <S*(MarkWheelW/2-.002),cos((I+.5)*pi/4),sin((I+.5)*pi/4)>*<1,(MarkWheelR+.0003)/cos(pi/8),(MarkWheelR+.0003)/cos(pi/8)> #end
 #for (I,0,7)
  #local A = RoundEdge(-1,I); #local B = RoundEdge(1,I); #local C = RoundEdge(1,I+1); #local D = RoundEdge(-1,I+1); #local Out = <0,1,1>;
  smooth_triangle { A, A*Out, B, B*Out, C, C*Out } smooth_triangle { A, A*Out, C, C*Out, D, D*Out }
 #end
}
#macro MarkWheel(Mark) // eight faces about an axle along x; 2.5 is half way from mark 2 to 3
 union {
  union {
   prism {
    linear_spline -MarkWheelW/2+.002, MarkWheelW/2-.002, 9
    #for (I,0,8) , MarkWheelR/cos(pi/8)*<cos((I+.5)*pi/4),sin((I+.5)*pi/4)> #end rotate z*90
   }
   object { WheelRound no_shadow }
   pigment {
    bozo turbulence .7 octaves 5 scale .05
    color_map { [0 rgb <.44,.38,.26>] [.7 rgb <.62,.56,.42>] [1 rgb <.68,.62,.48>] }
   }
   finish { diffuse .8 specular .25 roughness .04 }
  }
  #for (I,1,8) object { CardMark(I, .066) translate -z*(MarkWheelR+.0006) rotate x*45*(I-1) } #end
  rotate -x*45*(Mark-1) translate z*(MarkWheelR-.030) }
#end
#macro MarkWheelAt(I) <-.3435+I*.087+int(I/2)*.026,MarkWheelY,0> #end
#declare WheelHoles = union { #for (I,0,7) box { -<MarkWheelW/2,MarkWheelSees,1>, <MarkWheelW/2,MarkWheelSees,1> translate MarkWheelAt(I) } #end }
View(<0,0,-7>, <0,0,0>, 8) // from afar, so that all wheels look alike
#declare CabinetRed = FinePaint(<.24,.030,.018>) #declare CardEnamel = Enamelled(<.52,.46,.33>)
#declare OldBrass = texture {
 pigment {
  bozo turbulence .8 octaves 6 scale .06
  color_map { [.2 rgb <.36,.23,.07>] [.65 rgb <.20,.125,.04>] [.95 rgb <.06,.08,.05>] }
 }
 normal { bumps .1 scale .01 }
 finish { diffuse .6 specular .8 roughness .03 metallic }
}
#macro Bead(Lo, Hi, R) // a rolled frame
 #local P = array[4] { Lo, <Hi.x,Lo.y,Lo.z>, Hi, <Lo.x,Hi.y,Lo.z> };
 union { #for (I,0,3) cylinder { P[I], P[mod(I+1,4)], R } sphere { P[I], R } #end texture { OldBrass } }
#end
box { <-1,-1,.25>, <1,1,.3> texture { Dark } }
difference {
 object { Block(<-.60,-.282,.012>, <.60,.40,.05>, .006) texture { CabinetRed scale .3 } }
 object { WheelHoles }
}
object { Block(<-.60,-.40,.012>, <.60,-.29,.05>, .006) texture { CabinetRed scale .3 } }
// the lock's case: black iron in a brass frame
difference {
 object {
  Block(<-.442,-.218,0>, <.442,.192,.02>, .004)
  pigment { granite scale .03 color_map { [0 rgb .010] [1 rgb <.03,.028,.026>] } }
  normal { bumps .15 scale .004 }
  finish { specular .06 }
 }
 object { WheelHoles }
}
Bead(<-.444,-.220,-.006>, <.444,.194,-.006>, .008)
#for (I,0,3)
 object { Screw(.009) translate <(mod(I,2)-.5)*.845,-.013+(int(I/2)-.5)*.365,0> }
 object { RustRun(.012, .06) translate <-.33+I*.23,-.228,.0115> }
#end
#for (P,0,3) #local Mid = (MarkWheelAt(2*P)+MarkWheelAt(2*P+1))/2*x;
 difference { object { Block(Mid+<-.0945,-.193,-.010>, Mid+<.0945,.168,.002>, .007) texture { CardEnamel scale .22 translate P } } object { WheelHoles } }
 // thumbs have darkened it
 #for (S,0,1)
  polygon {
   4, <-1,0>, <1,0>, <1,1>, <-1,1> scale <.088,.03+.075*S,1> no_shadow no_radiosity
   translate Mid+<0,-.187+S*.245,-.0103>
  pigment { bozo turbulence .7 octaves 5 scale .05 color_map { [.35 rgbt <.12,.07,.025,1>] [1 rgbt <.12,.07,.025,.6>] } } } #end
 Bead(Mid+<-.0885,MarkWheelY-MarkWheelSees-.005,-.011>, Mid+<.0885,MarkWheelY+MarkWheelSees+.005,-.011>, .0042)
 #for (I,0,3) object { Screw(.005) translate Mid+<(mod(I,2)-.5)*.15,-.175+int(I/2)*.324,-.0104> } #end
 #for (I,0,P)
  sphere {
   0, .0115 scale <1,1,.5>
   pigment { rgb <.02,.035,.06> }
   finish { specular .9 roughness .01 } translate Mid+CardPips[P+1][I]*.0165*<1,.85,1>+<0,.106,-.010>
  }
 #end
#end
// the row that counts
#for (S,-1,1,2)
 prism {
  linear_spline 0, .010, 4, <0,-.012>, <0,.012>, <.020,0>, <0,-.012> rotate -x*90 scale <-S,1,1>
  translate <S*.424,MarkWheelY,-.002>
  texture { Brass }
 }
#end
// its hood, on a hinge and two stays
object { Block(<-.45,.232,-.05>, <.45,.34,.0>, .012) texture { FineSteel scale .3 } texture { Soot scale .2 } }
object { Engraving(16, .085, .058) translate <0,.272,-.05> }
object { Scores(<-.42,.24,-.0505>, <.42,.30,-.0505>, 40, .03, 5) }
#for (I,0,14) cylinder { <-.448+I*.06,.216,-.012>, <-.392+I*.06,.216,-.012>, .013 #if (mod(I,2)) texture { Chrome } #else texture { OldBrass } #end } #end
#for (S,-1,1,2) union { cylinder { <S*.466,.06,-.01>, <S*.456,.28,-.05>, .005 } sphere { <S*.466,.06,0>, .012 } texture { Chrome } } #end
object { Scores(<-.46,-.275,.0115>, <.46,-.23,.0115>, 40, .025, 2) }
#for (I,0,7)
 object { MarkWheel(select(I,0,Shows,2)) translate MarkWheelAt(I) }
 cylinder { // above and below, the drums turn away into the dark
  -x*(MarkWheelW/2-.001), x*(MarkWheelW/2-.001), MarkWheelR/cos(pi/8)+.001 open clipped_by { plane { z, 0 } }
  pigment { function { min(.999,max(0,(abs(y)-.045)/.055)) } color_map { [0 rgbt <.012,.012,.016,1>] [1 rgbt <.012,.012,.016,.22>] } }
  finish { diffuse .5 } no_shadow no_radiosity #if (Far) no_image #end translate MarkWheelAt(I)+z*(MarkWheelR-.030)
 }
 Hotspot(concat("dial_",str(I+1,0,0)), box {
  -<MarkWheelW/2,MarkWheelSees,0>, <MarkWheelW/2,MarkWheelSees,.001> translate MarkWheelAt(I)
 })
#end
Hotspot("scene280_wheel_sheet", box { -<MarkWheelW/2,MarkWheelSees,0>, <MarkWheelW/2,MarkWheelSees,.001> translate MarkWheelAt(0) })
HotspotArea("scene280Symbols", <-.39,.060,-.01>, <.39,.20,-.009>)
#if (LampOn)
 light_source { // wide: shadows end softly on the drums
  <-.42,.30,-.85>, rgb TorchWhite*1.15 spotlight point_at <-.06,0,0> radius 9 falloff 44 fade_distance .97 fade_power 2
  Wide(x*.30, y*.30, 4, 4)
 }
#end
LampDone()
#if (LampOn) light_source { <1.2,-.2,-.5>, rgb <.10,.24,.5> shadowless } #end
