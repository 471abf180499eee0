/* bake
folder scenes/scene280_assets
scene280
scene280_wheel_sheet  on scene280  sprite 16 142x272  Shows=1..8.5
*/
// Screen 280: the tool drawer's lock, its hood lifted. Two wheels stand in each of four cards, which bear one to four pips.
#include "kit.inc"
#include "items/cards.inc"
#ifndef (Shows) #declare Shows = 2; #end // the first wheel
#declare MarkWheelR = .128; #declare MarkWheelW = .083; #declare MarkWheelY = -.050; #declare MarkWheelSees = .098; // half of what can be seen
#macro MarkWheel(Mark) // eight faces about an axle along x; 2.5 is half way from mark 2 to 3
 union { prism { linear_spline -MarkWheelW/2+.002, MarkWheelW/2-.002, 9 #for (I,0,8) , MarkWheelR/cos(pi/8)*<cos((I+.5)*pi/4),sin((I+.5)*pi/4)> #end rotate z*90 pigment { bozo turbulence .7 octaves 5 scale .05 color_map { [0 rgb <.44,.38,.26>] [.7 rgb <.62,.56,.42>] [1 rgb <.68,.62,.48>] } } finish { diffuse .8 specular .25 roughness .04 } }
  #for (I,1,8) object { CardMark(I, .066) translate -z*(MarkWheelR+.0006) rotate x*45*(I-1) } #end
  rotate -x*45*(Mark-1) translate z*(MarkWheelR-.030) }
#end
#macro MarkWheelAt(I) <-.3435+I*.087+int(I/2)*.026,MarkWheelY,0> #end
#declare WheelHoles = union { #for (I,0,7) box { -<MarkWheelW/2,MarkWheelSees,1>, <MarkWheelW/2,MarkWheelSees,1> translate MarkWheelAt(I) } #end }
View(<0,0,-7>, <0,0,0>, 8) // from afar, so that all wheels look alike
RoomBehind(<.10,.02,.015>, 0, 3)
difference { object { Block(<-.60,-.40,0>, <.60,.215,.05>, .006) FinePaint(<.30,.045,.025>) } object { WheelHoles } }
#for (P,0,3) #local Mid = (MarkWheelAt(2*P)+MarkWheelAt(2*P+1))/2*x;
 difference { object { Block(Mid+<-.0965,-.195,-.010>, Mid+<.0965,.170,.002>, .004) pigment { bozo turbulence .6 octaves 4 scale .08 color_map { [0 rgb <.50,.43,.30>] [1 rgb <.64,.57,.43>] } } finish { diffuse .85 specular .3 roughness .03 } } object { WheelHoles } }
 difference { box { Mid+<-.091,-.1895,-.0104>, Mid+<.091,.1645,-.008> } box { Mid+<-.089,-.1875,-1>, Mid+<.089,.1625,1> } pigment { rgb <.15,.11,.05> } }
 #for (I,0,P) sphere { 0, .0115 scale <1,1,.35> pigment { rgb <.045,.065,.085> } finish { specular .6 roughness .02 } translate Mid+CardPips[P+1][I]*.0165*<1,.85,1>+<0,.106,-.010> } #end
#end
#for (S,-1,1,2) prism { linear_spline 0, .010, 4, <0,-.012>, <0,.012>, <.020,0>, <0,-.012> rotate -x*90 scale <-S,1,1> translate <S*.424,MarkWheelY,-.002> texture { Brass } } #end // the row that counts
object { Block(<-.46,.235,-.09>, <.46,.33,.02>, .02) texture { FineSteel } } object { Block(<-.46,.222,-.10>, <.46,.238,-.02>, .005) texture { Chrome } } #for (S,-1,1,2) cylinder { <S*.40-.03,.222,-.01>, <S*.40+.03,.222,-.01>, .011 texture { Chrome } } #end // its hood
object { Engraving(16, .09, .045) translate <0,-.245,0> } object { Fingered(.10) translate <.18,-.23,-.0005> }
#for (I,0,7) object { MarkWheel(select(I,0,Shows,2)) translate MarkWheelAt(I) } Hotspot(concat("dial_",str(I+1,0,0)), box { -<MarkWheelW/2,MarkWheelSees,0>, <MarkWheelW/2,MarkWheelSees,.001> translate MarkWheelAt(I) }) #end
Hotspot("scene280_wheel_sheet", box { -<MarkWheelW/2,MarkWheelSees,0>, <MarkWheelW/2,MarkWheelSees,.001> translate MarkWheelAt(0) })
HotspotArea("scene280Symbols", <-.39,.060,-.01>, <.39,.20,-.009>)
CloseUpLight(<1,.90,.72>, .95)
