/* bake
folder scenes/scene290_assets
scene290
*/
// Screen 290: the generator's board in its slot. The game lays the chips on it, and the light of its traces (circuit_board.svg).
#include "kit.inc"
View(<0,0,-8>, 0, 2*degrees(atan2(.5,8)))
#declare SocketX = array[4] { .20345, .4023, .6015, .8 }; #declare SocketY = array[2] { .261, .711 };
#macro OnBoard(X, Y) (<X/1600-.5,.3125-Y/1600,0>) #end // a point of the drawing
#declare Etching = pigment { image_map { png concat("circuit_board.svg",".png") interpolate 2 } translate <-.5,-.5,0> scale <1,.625,1> }
#declare EtchedEdges = normal { pigment_pattern { Etching } 2.5 accuracy .0012 }
#declare SolderMask = texture {
 pigment {
  bozo turbulence .6 octaves 5 scale .11
  color_map { [.15 rgb <.004,.036,.020>] [.6 rgb <.010,.085,.042>] [1 rgb <.040,.105,.040>] }
 }
 normal { bumps .12 scale .004 }
 finish { specular .10 roughness .03 }
}
#declare CopperTrace = texture {
 pigment {
  bozo turbulence .6 scale .04
  color_map { [.2 rgb <.33,.125,.06>] [.7 rgb <.24,.09,.045>] [1 rgb <.13,.17,.10>] }
 }
 normal { EtchedEdges }
 finish { specular .5 roughness .04 metallic }
}
#declare Solder = texture { pigment { rgb <.40,.41,.42> } finish { diffuse .6 specular 1 roughness .02 } }
// The drawing's greys tell what the board is made of
box {
 <-.5,-.3125,0>, <.5,.3125,.001>
 texture {
  pigment_pattern { Etching }
  texture_map {
   [.012 pigment {
    rgb <.002,.012,.007>
   } ] [.028 SolderMask] [.07 SolderMask] [.13 CopperTrace] [.24 CopperTrace] [.28 Solder] [.36 Solder] [.42 pigment { rgb <.62,.60,.48> }]
  }
 }
}
object { Blots(1, .625, 1) translate -z*.0003 }
object { Scores(<-.48,-.29,-.0012>, <.48,.29,-.0012>, 14, .014, 3) }
#macro Resistor(X, Y, Turn, C) union {
 union { cylinder { -x*.012, x*.012, .0056 } sphere { -x*.012, .0068 } sphere { x*.012, .0068 } Plastic(C) translate -z*.007 }
 #for (I,-1,1) cylinder { x*(I*.005-.001), x*(I*.005+.001), .006 translate -z*.007 Plastic(<.10+.1*I,.03,.012>) } #end
 #for (S,-1,1,2) union { cylinder { <0,0,-.007>, <S*.027,0,-.004>, .0011 } sphere { 0, .0046 scale <1,1,.8> translate x*S*.027 } texture { Solder } } #end
 rotate z*Turn translate OnBoard(X,Y) } #end
#macro Capacitor(X, Y, R) union {
 union { cylinder { 0, -z*.013, R } torus { R*.84, R*.16 rotate x*90 translate -z*.013 } Plastic(<.02,.06,.15>) }
 sphere { 0, R*.72 scale <1,1,.15> translate -z*.013 texture { Solder } }
 #for (I,0,1) box { <-R*.6,-.0005,-.013-R*.115>, <R*.6,.0005,0> rotate z*(X+I*90) Matt(<.05,.05,.05>) } #end
 translate OnBoard(X,Y) } #end
#macro SwapArrow(X, Y, Side) // printed on the board: chips change places. It bows upwards (SIDE 1) or down
 union { #for (A,-48,44,4) cylinder { vrotate(y*.06, z*A), vrotate(y*.06, z*(A+4)), .0026 } #end
  #for (S,-1,1,2) triangle { <0,.051,0>, <0,.069,0>, <S*.017,.058,0> rotate -z*S*46 } #end
  scale <1,Side,.1> Matt(<.62,.60,.48>) no_shadow translate OnBoard(X,Y)-<0,Side*.06,.0016> }
#end
SwapArrow(812,44,1) SwapArrow(803,938,-1)
#local S = seed(3); #for (I,0,1) #for (J,0,46) #if (rand(S)>.25 & abs(J-23)>3) // rows of solder points along both edges
 union { torus { .0032,.0013 rotate x*90 } sphere { 0, .0026*(rand(S)>.5)+.0004 } texture { Solder } translate OnBoard(200+J*26,30+I*936) } #end #end #end
#declare Tan = <.46,.33,.17>; #declare Teal = <.10,.25,.30>;
Resistor(484,262,92,Tan) Resistor(803,712,88,Teal) Resistor(1300,456,0,Tan) Resistor(1270,925,0,Tan) Resistor(1492,690,90,Tan) Resistor(1534,692,86,Teal)
Capacitor(92,250,.024) Capacitor(100,346,.017) Capacitor(1510,200,.022) Capacitor(84,600,.016)
#for (I,0,2) union { // the three lamps, and the terminals that lead from them to the lock
 torus { .0122, .0022 rotate x*90 texture { Solder } } sphere { 0, .0102 scale <1,1,.7> Plastic(<.008,.035,.014>) }
 object { Block(<.020,-.023,-.012>, <.056,.023,0>, .003) Plastic(<.05,.035,.025>) } object { Screw(.0085) translate <.035,0,-.012> }
 translate OnBoard(1500,412+I*74) } #end
union {
 object { Block(<-.015,-.012,-.002>, <.015,.012,0>, .002) }
 torus { .0095, .0022 rotate x*90 scale <1,1.25,.4> translate y*.014 }
 Matt(<.62,.60,.48>) translate OnBoard(1504,338)
}
union { cylinder { 0, -z*.0023, .0032 } box { <-.0014,-.008,-.0023>, <.0014,0,0> } Matt(<.01,.03,.02>) translate OnBoard(1504,335) }
#for (I,0,7) union { // an empty socket: a frame with a dark floor
 box { <-.050,-.080,-.0006>, <.050,.080,0> pigment { rgb <.010,.014,.012> } }
 difference { object { Block(<-.0575,-.0885,-.007>, <.0575,.0885,0>, .0025) } box { <-.048,-.078,-1>, <.048,.078,1> } Plastic(<.045,.05,.048>) }
 translate <SocketX[mod(I,4)]-.5,(.5-SocketY[int(I/4)])*.625,0> } #end
#declare SlotPaint = FinePaint(<.20,.17,.09>) #declare SlotEdge = texture { SlotPaint scale .25 }
#for (I,0,1)
 object { Block(<-.51,-.325+I*.626,-.016>, <.51,-.301+I*.626,.01>, .003) texture { SlotEdge } }
 object { Block(<-.51+I*.996,-.33,-.016>, <-.486+I*.996,.33,.01>, .003) texture { SlotEdge } }
#end
#if (LampOn) // a torch, held low on the left
 light_source {
  <-.62,.50,-.40>,
   rgb <1,.80,.52>*3.6 spotlight point_at <-.06,.03,0> radius 9 falloff 44 tightness 0 fade_distance 1 fade_power 2
  Wide(x*.07, y*.07, 4, 4)
 }
 light_source { <.8,-.3,-.5>, rgb <.14,.32,.62> shadowless } #end
LightPool(<-.12,.06,0>, .5, <1.3,1.15,.9>, <.45,.6,.95>)
HotspotArea("scene290Chips", <SocketX[0]-.57,-.225,0>, <SocketX[3]-.43,.24,.001>)
