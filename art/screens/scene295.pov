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
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
#declare PaintedAt = CornerAt+<CellW,-CellH,0>; // where the bars are painted
#declare BarPaint = FinePaint(<.30,.25,.18>)
#macro LatticeBar(Columns, Rows) // with a knurled patch for the thumb
 union { object { Block(<.005,-Rows*CellH+.005,-.045>, <Columns*CellW-.005,-.005,0>, .012) texture { BarPaint scale .35 } }
  #for (I,-2,2) object { Block(<-.026,-.0035,-.05>, <.026,.0035,-.04>, .002) texture { FineSteel } #if (Columns>Rows) rotate z*90 #end translate <Columns*CellW/2+select(Rows-Columns,I*.012,0,0),-Rows*CellH/2+select(Rows-Columns,0,0,I*.012),0> } #end
  #for (I,0,1) object { Screw(.007) translate <select(I,.020,.020,Columns*CellW-.020),select(I,-.020,-.020,-Rows*CellH+.020),-.045> } #end }
#end
#declare Bolt = union { // at its last place
 object { Block(<-1.45*CellW,-3*CellH+.005,-.040>, <5*CellW-.005,-2*CellH-.005,0>, .012) } object { Block(<-1.45*CellW,-4*CellH+.005,-.045>, <6*CellW-.005,-3*CellH+.02,0>, .012) }
 texture { BoltOrange scale .35 } translate CornerAt }
#declare BoltMark = union { #for (I,0,2) prism { linear_spline 0, .002, 7, <0,.026>, <.022,.026>, <.046,0>, <.022,-.026>, <0,-.026>, <.024,0>, <0,.026> rotate -x*90 translate <5.32*CellW-I*.04,-3.5*CellH,-.046> } #end Matt(<.75,.68,.5>) translate CornerAt }
// behind the lattice, on the right: what it is all about
#declare Behind = object { Item_fireextinguisher scale <-1.45,1.45,.02> translate <CornerAt.x+7.05*CellW,.17,.028> }
#if (Bare) #for (I,0,6) BlazeFlame(<.10+I*.235,-.05,-.5>, .40+.06*mod(I,3), .15+.06*mod(I*4,3), I) #end
#else
 object { LidBack(<-1,-1,0>, <3,2,0>) } object { Behind }
 #switch (Piece)
  #case (1) object { Bolt } object { BoltMark } #break
  #case (2) object { LatticeBar(1,2) translate PaintedAt } #break
  #case (3) object { LatticeBar(1,3) translate PaintedAt } #break
  #case (4) object { LatticeBar(2,1) translate PaintedAt } #break
  #case (5) object { LatticeBar(3,1) translate PaintedAt } #break
 #end
 #if (Front) object { LidFrame(<-.4,-.2,0>, <2,1.2,0>) } #end
 #if (Cover) union { box { CornerAt+<-.012,-7*CellH-.012,-.06>, CornerAt+<8*CellW+.012,.012,-.055> } box { <.045,BoltLow-.008,-.06>, <CornerAt.x,BoltHigh+.008,-.055> } pigment { rgb .5 } finish { diffuse 0 emission .5 } no_radiosity no_shadow no_reflection } #end
 #if (LampOn) light_source { <-.9,1.7,-2.2>, rgb <1,.66,.40>*1.15 shadowless } light_source { <1.2,-1.6,-1.4>, rgb <1,.30,.07>*.75 shadowless } light_source { <3,1,-2>, rgb TornPearl*.16 shadowless } #end
#end
HotspotFlat("scene295_fireanim__sheet", <0,-.02,-.5>, <1.6,.46,-.5>)
HotspotFlat("board", CornerAt-<0,7*CellH,0>, CornerAt+<8*CellW,0,0>)
