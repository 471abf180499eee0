/* bake
folder scenes/scene295_assets
scene295_base
scene295_bolt             on scene295_base  Piece=1
scene295_upright2         on scene295_base  Piece=2
scene295_upright3         on scene295_base  Piece=3
scene295_level2           on scene295_base  Piece=4
scene295_level3           on scene295_base  Piece=5
scene295                  Front=1 hole Cover=1
scene295_fireanim__sheet  on scene295_base  lamp flames bare  sprite 20 1120x336  Time=0..0.95
*/
// Close-up 295: the extinguisher's box. Bars slide in a lattice; a bolt has to come through them from the left to the right. One unit is the
// picture's height. Each piece is painted once, alone, and the game lays it where it is: so nothing here throws a shadow.
#ifndef (Piece) #declare Piece = 0; #end
#ifndef (Front) #declare Front = 0; #end
#ifndef (Cover) #declare Cover = 0; #end
#include "burning_ring_near.inc"
#include "pipe_marks.inc"
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
#declare PaintedAt = CornerAt+<CellW,-CellH,0>; // where the bars are painted
// hangs from an edge
#macro Shade(W, H)
 box {
  <0,-1,0>, <1,0,.0001>
  pigment { gradient y color_map { [0 rgbt <0,0,0,1>] [.7 rgbt <0,0,0,.3>] [1 rgbt <0,0,0,.1>] } }
  finish { diffuse 0 } scale <W,H,1> no_shadow no_radiosity
 }
#end
#macro BarMetal(C)
 texture {
  pigment {
   average
   pigment_map {
    [1 bozo scale <.2,.002,.002> color_map {
     [0 rgb C*.75] [1 rgb C*1.15]
    } ] [1 bozo turbulence .8 octaves 6 scale .06 color_map { [.3 rgb C*1.1] [.8 rgb C*<.5,.42,.36>] }]
   }
  }
 finish { diffuse .62 brilliance 1.8 specular .75 roughness .045 metallic .6 } } #end
#macro RoundBar(L, H, C) // along x round the origin: two rods in iron shoes, and a knurled slider for the thumb
 union { object { Chamfered(<-L/2+.004,-H/2+.004,-.012>, <L/2-.004,H/2-.004,0>, .005) Matt(C*.06) }
  #for (S,-1,1,2) cylinder { <-L/2+.02,S*H*.225,-.016>, <L/2-.02,S*H*.225,-.016>, H*.215 BarMetal(C) }
   object { Chamfered(<-.021,-H/2+.004,-.056>, <.021,H/2-.004,0>, .008) BarMetal(C*.55) translate x*S*(L/2-.025) }
   #for (K,-1,1,2) sphere { 0, .008 scale <1,1,.7> translate <S*(L/2-.025),K*H*.225,-.056> BarMetal(C*1.3) } #end
   object { Shade(H-.012, .022) translate -x*(H/2-.006) rotate -z*90*S translate <S*(L/2-.046),0,-.045> } #end
  object { Chamfered(<-.032,-H*.30,-.054>, <.032,H*.30,0>, .006) BarMetal(C*.3) }
  #for (I,-2,2) cylinder { <I*.0105,-H*.22,-.054>, <I*.0105,H*.22,-.054>, .004 BarMetal(C*1.3) } #end }
#end
#macro LatticeBar(Columns, Rows) // level ones are of steel, upright ones of bronze
 object {
  #if (Columns>Rows)
   RoundBar(Columns*CellW, CellH, <.44,.50,.56>)
  #else
   RoundBar(Rows*CellH, CellW, <.40,.27,.13>) rotate z*90
  #end translate <Columns*CellW,-Rows*CellH,0>/2
 }
#end
#declare BoltPaint = FinePaint(<.36,.125,.016>)
#declare Bolt = union { // at its last place
 object { Chamfered(<-1.45*CellW,-3*CellH-.02,-.040>, <5*CellW-.005,-2*CellH-.005,0>, .015) }
 object { Chamfered(<-1.45*CellW,-4*CellH+.005,-.045>, <6*CellW-.005,-3*CellH+.02,0>, .015) }
 #for (I,-1,4) #for (Y,-2.22,-3.9,-1.6) sphere { 0, .009 scale <1,1,.7> translate <(I+.1)*CellW,Y*CellH,-.044> BarMetal(<.5,.5,.5>) } #end #end
 #for (Y,-2.5,-3.6,-1) cylinder { <-1.4*CellW,Y*CellH-.012*(Y+3)*2,-.03>, <4.45*CellW,Y*CellH-.012*(Y+3)*2,-.03>, .028 } #end
 texture { BoltPaint scale .2 } translate CornerAt }
#declare BoltMark = union {
 #for (I,0,2)
  prism {
   linear_spline 0, .002, 7, <0,.026>, <.022,.026>, <.046,0>, <.022,-.026>, <0,-.026>, <.024,0>, <0,.026> rotate -x*90
   translate <5.32*CellW-I*.04,-3.5*CellH,-.046>
  }
 #end
 Matt(<.75,.68,.5>) translate CornerAt
}
// behind the lattice, on the right: what it is all about
#declare Behind = union { object { Item_fireextinguisher scale <-1.45,1.45,.02> } // pressed flat; a film gives it back its roundness
 union {
  box { <-.103,0,-.0032>, <.103,.515,-.003> }
  cylinder { -z*.0032, -z*.003, .103 scale <1,.8,1> translate y*.515 clipped_by { plane { -y, -.515 } } }
  pigment {
   gradient x
   color_map {
    [0 rgbt <0,0,0,.15>] [.14 rgbt <0,0,0,.5>] [.32 rgbt <0,0,0,.85>] [.65 rgbt <0,0,0,.55>] [1 rgbt <0,0,0,.1>]
   } scale .2062 translate -x*.1031
  }
  finish { diffuse 0 }
 }
 translate <CornerAt.x+7.05*CellW,.17,.028> }
// their feet are below the picture; low where they would hide bars
#if (Bare)
 #for (I,0,10)
  #local Out = abs(I/5-1);
  RootedFlame(<.02+I*.156,-.17,-.5-I*.002>, .24+.16*Out, .24+.04*mod(I*4,3)+.42*pow(Out,2.2), I)
 #end
#else
 object { LidBack(<-1,-1,0>, <3,2,0>) } #if (!Front) object { Behind } #end // its glare would widen the hole
 #if (!Front)
  object { Shade(8*CellW+.03, .09) translate CornerAt+<-.015,.015,.015> }
  object { Shade(7*CellH+.03, .07) rotate z*90 translate CornerAt+<-.015,-7*CellH-.015,.014> }
 #end
 #switch (Piece)
  #case (1) object { Bolt } object { BoltMark } #break
  #case (2) object { LatticeBar(1,2) translate PaintedAt } #break
  #case (3) object { LatticeBar(1,3) translate PaintedAt } #break
  #case (4) object { LatticeBar(2,1) translate PaintedAt } #break
  #case (5) object { LatticeBar(3,1) translate PaintedAt } #break
 #end
 #if (Front) object { LidFrame(<-.4,-.2,0>, <2,1.2,0>) } FrontFinery()
  #if (LampOn) #for (I,0,1) light_source { <.1+I*1.45,-.08,-.4>, rgb <1,.46,.12>*4.2 fade_distance .30 fade_power 2 shadowless } #end #end #end
 #if (Cover)
  union {
   box { CornerAt+<-.012,-7*CellH-.012,-.06>, CornerAt+<8*CellW+.012,.012,-.055> }
   box { <.045,BoltLow-.008,-.06>, <CornerAt.x,BoltHigh+.008,-.055> }
   pigment { rgb .5 }
   finish { diffuse 0 emission .5 } no_radiosity no_shadow no_reflection
  }
 #end
 #if (LampOn)
  light_source {
   <-1.5,2.6,-2.2>, rgb <.90,.88,.92>*select(Front-.5,1.55,1.15)
   #if (Front) Wide(x*.2, y*.2, 4, 4) #else shadowless #end
  }
  light_source { <2.2,-1.8,-.9>, rgb <1,.33,.07>*1.7 shadowless }
  light_source { <3,1,-2>, rgb TornPearl*.16 shadowless }
 #end
#end
HotspotFlat("scene295_fireanim__sheet", <0,-.02,-.5>, <1.6,.46,-.5>)
HotspotFlat("board", CornerAt-<0,7*CellH,0>, CornerAt+<8*CellW,0,0>)
