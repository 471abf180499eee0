/* bake
folder scenes/scene295_assets
scene295_base
scene295_bolt             on scene295_base  Piece=1
scene295_upright2         on scene295_base  Piece=2
scene295_upright3         on scene295_base  Piece=3
scene295_level2           on scene295_base  Piece=4
scene295_level3           on scene295_base  Piece=5
scene295                  Front=1 hole Cover=1
scene295_fireanim__sheet  on scene295_base  lamp flames bare  sprite 20 640x400  Time=0..0.95
*/
// Close-up 295: the extinguisher's box. Bars slide in a lattice; a bolt has to come through them from the left to the right. One unit is the
// picture's height. Each piece is painted once, alone, and the game lays it where it is: so nothing here throws a shadow.
#ifndef (Piece) #declare Piece = 0; #end
#ifndef (Front) #declare Front = 0; #end
#ifndef (Cover) #declare Cover = 0; #end
#include "burning_ring_near.inc"
#include "pipe_marks.inc"
#declare BoxEnamel = texture { // so near, and in the fire's light, its red is worn and dark: what is to be moved stands out
 pigment {
  bozo turbulence .8 octaves 6 lambda 2.4 scale <.19,.13,.19>
  pigment_map {
   [.74 bozo turbulence .8 octaves 4 scale .4 color_map { [.2 rgb <.092,.013,.008>] [.8 rgb <.125,.018,.011>] }]
   [.748 rgb <.035,.009,.007>] [.76 rgb <.030,.022,.018>] [1 rgb <.055,.040,.032>]
  }
 }
 normal { average normal_map { [1 bumps .07 scale .004] [1 bumps .05 scale .06] } } finish { diffuse .8 specular .22 roughness .05 }
}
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
#macro BarRust(L, Few) // unlike at both ends, for the game mirrors some
 texture {
  pigment { // dark and ragged in its middle, a thin brown bloom round it
   function { f_noise3d(x*19+L*70,y*27+L*30,5)*.72+f_noise3d(x*90,y*90+L*50,2)*.22+f_noise3d(x*300,y*300,7)*.10-Few }
   color_map { [.60 rgbt <.13,.055,.022,1>] [.70 rgbt <.11,.045,.018,.45>] [.74 rgbt <.060,.026,.013,.16>] [.84 rgbt <.11,.045,.018,.06>] }
  }
  normal { granite .25 scale .02 } finish { diffuse .8 }
 }
#end
#macro RoundBar(L, H, C) // along x round the origin: two rods in iron shoes, and a knurled slider for the thumb
 union { object { Chamfered(<-L/2+.004,-H/2+.004,-.012>, <L/2-.004,H/2-.004,0>, .005) Matt(C*.06) }
  #for (S,-1,1,2) cylinder { <-L/2+.02,S*H*.225,-.016>, <L/2-.02,S*H*.225,-.016>, H*.215 BarMetal(C) BarRust(L, .03) }
   object { Chamfered(<-.021,-H/2+.004,-.056>, <.021,H/2-.004,0>, .008) BarMetal(C*.55) BarRust(L+S*.3, 0) translate x*S*(L/2-.025) }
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
   RoundBar(Rows*CellH, CellW, <.28,.225,.115>) rotate z*90
  #end translate <Columns*CellW,-Rows*CellH,0>/2
 }
#end
#declare Bolt = union { // at its last place
 object { BoltShoe(CornerAt.x-6.35*CellW) }
 object { Shade(2*CellH-.03, .03) rotate -z*90 translate <CornerAt.x-.050,BoltHigh-.015,-.081> }
 object { RoundBar(CellW, CellH, <.85,.36,.05>) translate <CornerAt.x+.6*CellW,BoltLow+CellH/2,0> } // one to push with, like the other bars
 translate (4.9*CellW-.003)*x
}
#if (Bare) // the fire burns further along the way, on the left: its light plays over the box
 box {
  <0,0,-.4>, <1.6,1,-.3999>
  pigment {
   function { (.55+.20*sin(4*pi*Time+x)+.15*sin(10*pi*Time+2*y)+.10*sin(14*pi*Time-3*x))*exp(-x)*sin(pi*x/1.6)*sin(pi*y) }
   color_map { [0 rgbt <.9,.30,.05,1>] [1 rgbt <.9,.30,.05,.76>] }
  }
  finish { diffuse 0 emission .6 } no_shadow no_radiosity
 }
#else
 object { LidBack(<-1,-1,0>, <3,2,0>) } #if (!Front) object { Behind } #end // its glare would widen the hole
 #if (!Front)
  object { Shade(8*CellW+.03, .09) translate CornerAt+<-.015,.015,.015> }
  object { Shade(7*CellH+.03, .07) rotate z*90 translate CornerAt+<-.015,-7*CellH-.015,.014> }
 #end
 #switch (Piece)
  #case (1) object { Bolt } #break
  #case (2) object { LatticeBar(1,2) translate PaintedAt } #break
  #case (3) object { LatticeBar(1,3) translate PaintedAt } #break
  #case (4) object { LatticeBar(2,1) translate PaintedAt } #break
  #case (5) object { LatticeBar(3,1) translate PaintedAt } #break
 #end
 #if (Front) object { LidFrame(<-.4,-.2,0>, <2,1.2,0>) } FrontFinery()
  #if (LampOn) light_source { <-.25,.35,-.5>, rgb <1,.46,.12>*1.6 fade_distance .5 fade_power 2 shadowless } #end #end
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
  light_source { <2.2,-1.8,-.9>, rgb <.62,.44,.32> shadowless } // hardly like fire, or steel would turn as orange as the bolt
  light_source { <3,1,-2>, rgb TornPearl*.16 shadowless }
 #end
#end
HotspotFlat("scene295_fireanim__sheet", <0,0,-.5>, <1.6,1,-.5>)
HotspotFlat("board", CornerAt-<0,7*CellH,0>, CornerAt+<8*CellW,0,0>)
