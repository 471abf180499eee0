/* bake
folder scenes/scene295_assets
scene295_base
scene295_bolt             on scene295_base  Piece=1
scene295_upright2         on scene295_base  Piece=2
scene295_upright3         on scene295_base  Piece=3
scene295_level2           on scene295_base  Piece=4
scene295_level3           on scene295_base  Piece=5
scene295                  Front=1 hole Cover=1
scene295_fireanim__sheet  on scene295_base  lamp flames bare  sprite 20 640x200  Time=0..0.95
*/
// Close-up 295: the extinguisher's box. Bars slide in a lattice; a bolt has to come through them from the left to the right. One unit is the
// picture's height. Each piece is painted once, alone, and the game lays it where it is: so nothing here throws a shadow.
#ifndef (Piece) #declare Piece = 0; #end
#ifndef (Front) #declare Front = 0; #end
#ifndef (Cover) #declare Cover = 0; #end
#include "burning_ring.inc"
#include "pipe_marks.inc"
#include "wear.inc"
#include "marks.inc"
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
#declare PaintedAt = CornerAt+<CellW,-CellH,0>; // where the bars are painted
#declare BarPaint = FinePaint(<.17,.225,.28>) #declare RimPaint = FinePaint(<.075,.08,.085>) #declare SignPaint = FinePaint(<.50,.50,.46>)
#macro Chamfered(Low, High, By) // its face at Low.z; flat slopes catch the light better than round edges
 intersection { box { Low, High } plane { <-1,0,-1>, 0 translate Low+x*By } plane { <0,-1,-1>, 0 translate Low+y*By }
  plane { <1,0,-1>, 0 translate <High.x-By,0,Low.z> } plane { <0,1,-1>, 0 translate <0,High.y-By,Low.z> } }
#end
#macro Shade(W, H) box { <0,-1,0>, <1,0,.0001> pigment { gradient y color_map { [0 rgbt <0,0,0,1>] [.7 rgbt <0,0,0,.3>] [1 rgbt <0,0,0,.1>] } } finish { diffuse 0 } scale <W,H,1> no_shadow no_radiosity } #end // hangs from an edge
#macro FrontFinery() // a steel rim round the lattice, an enamel sign, and what the fire has done
 #local Low = CornerAt-<.014,7*CellH+.014,0>; #local High = CornerAt+<8*CellW+.014,.014,0>;
 union { object { Chamfered(<Low.x-.03,High.y,-.125>, <High.x+.03,High.y+.03,-.1>, .009) } object { Chamfered(<Low.x-.03,Low.y-.03,-.125>, <High.x+.03,Low.y,-.1>, .009) }
  object { Chamfered(<High.x,Low.y,-.125>, <High.x+.03,High.y,-.1>, .009) }
  object { Chamfered(<Low.x-.03,BoltHigh+.04,-.125>, <Low.x,High.y,-.1>, .009) } object { Chamfered(<Low.x-.03,Low.y,-.125>, <Low.x,BoltLow-.04,-.1>, .009) }
  object { Chamfered(<.04,BoltHigh+.01,-.125>, <Low.x,BoltHigh+.04,-.1>, .009) } object { Chamfered(<.04,BoltLow-.04,-.125>, <Low.x,BoltLow-.01,-.1>, .009) }
  texture { RimPaint scale .2 } }
 union { object { Block(<-.092,-.108,-.012>, <.092,.112,0>, .006) texture { SignPaint scale .25 } } object { PipeMark(1,3,.16) Matt(<.36,.02,.01>) translate -z*.0125 }
  #for (I,0,3) object { Screw(.006) translate <(mod(I,2)-.5)*.15,(int(I/2)-.5)*.186,-.012> } #end translate <.225,.848,-.10> }
 #for (S,0,1) object { Blots(.34, 1, S) translate <.18+S*1.39,.5,-.1006> clipped_by { box { <0,BoltLow-.01,-1>, <.5,BoltHigh+.01,1> inverse } } } #end
 #for (J,1,4) object { RustRun(.016, .13) translate <1.435,.035+J*.2325,-.1012> } #end
 object { Streak(.26, .85, <.008,.006,.005>) scale <1,-1,1> translate <1.54,0,-.1> } object { Streak(.40, .40, <.008,.006,.005>) scale <1,-1,1> translate <.15,0,-.101> }
 object { Scores(<1.44,.25,-.1035>, <1.58,.85,-.1035>, 14, .05, 2) }
#end
#macro LatticeBar(Columns, Rows) // with a knurled patch for the thumb
 union { object { Chamfered(<.005,-Rows*CellH+.005,-.045>, <Columns*CellW-.005,-.005,0>, .015) texture { BarPaint scale .12 translate Columns } }
  #for (I,-2,2) object { Block(<-.026,-.0035,-.05>, <.026,.0035,-.04>, .003) texture { Brass } #if (Columns>Rows) rotate z*90 #end translate <Columns*CellW/2+select(Rows-Columns,I*.012,0,0),-Rows*CellH/2+select(Rows-Columns,0,0,I*.012),0> } #end
  #for (I,0,1) object { Screw(.008) translate <select(-I,Columns*CellW-.036,.036),select(-I,-Rows*CellH+.036,-.036),-.045> } #end }
#end
#declare Bolt = union { // at its last place
 object { Chamfered(<-1.45*CellW,-3*CellH-.02,-.040>, <5*CellW-.005,-2*CellH-.005,0>, .015) } object { Chamfered(<-1.45*CellW,-4*CellH+.005,-.045>, <6*CellW-.005,-3*CellH+.02,0>, .015) }
 texture { BoltOrange scale .35 } translate CornerAt }
#declare BoltMark = union { #for (I,0,2) prism { linear_spline 0, .002, 7, <0,.026>, <.022,.026>, <.046,0>, <.022,-.026>, <0,-.026>, <.024,0>, <0,.026> rotate -x*90 translate <5.32*CellW-I*.04,-3.5*CellH,-.046> } #end Matt(<.75,.68,.5>) translate CornerAt }
// behind the lattice, on the right: what it is all about
#declare Behind = union { object { Item_fireextinguisher scale <-1.45,1.45,.02> } // pressed flat; a film gives it back its roundness
 union { box { <-.103,0,-.0032>, <.103,.515,-.003> } cylinder { -z*.0032, -z*.003, .103 scale <1,.8,1> translate y*.515 clipped_by { plane { -y, -.515 } } } pigment { gradient x color_map { [0 rgbt <0,0,0,.15>] [.14 rgbt <0,0,0,.5>] [.32 rgbt <0,0,0,.85>] [.65 rgbt <0,0,0,.55>] [1 rgbt <0,0,0,.1>] } scale .2062 translate -x*.1031 } finish { diffuse 0 } }
 translate <CornerAt.x+7.05*CellW,.17,.028> }
#if (Bare) #for (I,0,6) BlazeFlame(<.10+I*.235,-.05,-.5>, .40+.06*mod(I,3), .15+.06*mod(I*4,3), I) #end
#else
 object { LidBack(<-1,-1,0>, <3,2,0>) } #if (!Front) object { Behind } #end // its glare would widen the hole
 #if (!Front) object { Shade(8*CellW+.03, .09) translate CornerAt+<-.015,.015,.015> } object { Shade(7*CellH+.03, .07) rotate z*90 translate CornerAt+<-.015,-7*CellH-.015,.014> } #end
 #switch (Piece)
  #case (1) object { Bolt } object { BoltMark } #break
  #case (2) object { LatticeBar(1,2) translate PaintedAt } #break
  #case (3) object { LatticeBar(1,3) translate PaintedAt } #break
  #case (4) object { LatticeBar(2,1) translate PaintedAt } #break
  #case (5) object { LatticeBar(3,1) translate PaintedAt } #break
 #end
 #if (Front) object { LidFrame(<-.4,-.2,0>, <2,1.2,0>) } FrontFinery()
  #if (LampOn) #for (I,0,1) light_source { <.1+I*1.45,-.08,-.4>, rgb <1,.5,.15>*2.2 fade_distance .35 fade_power 2 shadowless } #end #end #end
 #if (Cover) union { box { CornerAt+<-.012,-7*CellH-.012,-.06>, CornerAt+<8*CellW+.012,.012,-.055> } box { <.045,BoltLow-.008,-.06>, <CornerAt.x,BoltHigh+.008,-.055> } pigment { rgb .5 } finish { diffuse 0 emission .5 } no_radiosity no_shadow no_reflection } #end
 #if (LampOn) light_source { <-1.3,2.6,-1.7>, rgb <1,.80,.60>*1.45 #if (Front) Wide(x*.2, y*.2, 4, 4) #else shadowless #end } light_source { <1.0,-2,-.7>, rgb <1,.30,.07>*.85 shadowless } light_source { <3,1,-2>, rgb TornPearl*.16 shadowless } #end
#end
HotspotFlat("scene295_fireanim__sheet", <0,-.02,-.5>, <1.6,.46,-.5>)
HotspotFlat("board", CornerAt-<0,7*CellH,0>, CornerAt+<8*CellW,0,0>)
