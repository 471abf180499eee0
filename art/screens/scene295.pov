/* bake
folder scenes/scene295_assets
scene295_base
scene295_bolt             on scene295_base  Bar=1
scene295_bar2             on scene295_base  Bar=2 Long=2
scene295_bar3             on scene295_base  Bar=3 Long=2
scene295_bar4             on scene295_base  Bar=4 Long=2 Upright=1
scene295_bar5             on scene295_base  Bar=5 Long=2 Upright=1
scene295_bar6             on scene295_base  Bar=6 Long=3
scene295_bar7             on scene295_base  Bar=7 Long=3
scene295_bar8             on scene295_base  Bar=8 Long=2
scene295_bar9             on scene295_base  Bar=9 Long=2 Upright=1
scene295_bar10            on scene295_base  Bar=10 Long=2 Upright=1
scene295_bar11            on scene295_base  Bar=11 Long=2
scene295_bar12            on scene295_base  Bar=12 Long=3 Upright=1
scene295_bar13            on scene295_base  Bar=13 Long=3 Upright=1
scene295_bar14            on scene295_base  Bar=14 Long=2
scene295_bar15            on scene295_base  Bar=15 Long=2 Upright=1
scene295_bar16            on scene295_base  Bar=16 Long=3
scene295_bar17            on scene295_base  Bar=17 Long=2
scene295                  Front=1 hole Cover=1
scene295_fireanim__sheet  on scene295_base  lamp flames bare  sprite 20 640x400  Time=0..0.95
*/
// Close-up 295: the extinguisher's box. Bars slide in a lattice; a bolt has to come through them from the left to the right. One unit is the
// picture's height. Each bar is painted alone, and the game lays it where it is.
#ifndef (Bar) #declare Bar = 0; #end // its number
#ifndef (Long) #declare Long = 1; #end // in cells
#ifndef (Upright) #declare Upright = 0; #end
#ifndef (Front) #declare Front = 0; #end
#ifndef (Cover) #declare Cover = 0; #end
#declare BoxSheen = .05;
#include "burning_ring_near.inc"
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
#declare PaintedAt = CornerAt-<0,4*CellH,0>; // where the bars are painted: beside the marks, or bits of these would stick to them
// hangs from an edge
#macro Shade(W, H)
 box {
  <0,-1,0>, <1,0,.0001>
  pigment { gradient y color_map { [0 rgbt <0,0,0,1>] [.7 rgbt <0,0,0,.3>] [1 rgbt <0,0,0,.1>] } }
  finish { diffuse 0 } scale <W,H,1> no_shadow no_radiosity #if (Far) no_image #end
 }
#end
// OldIron(C, L, N): rusty in patches and rubbed bare in others, most at the ends of what is L long; N makes it another
#macro OldIron(C, L, N)
 texture {
  pigment {
   function { .60*f_noise3d(x*13+N*7,y*19,z*19)+.26*f_noise3d(x*47,y*60+N*3,z*60)+.14*f_noise3d(x*170,y*170,z*170+N)+.13*exp(-abs(L/2-abs(x))/.03) }
   color_map {
    [.24 rgb <.050,.020,.009>] [.36 rgb <.13,.050,.020>] [.41 rgb C*<.75,.62,.52>] [.45 rgb C*.85] [.62 rgb C*1.05] [.69 rgb C*.8] [.70 rgb C+.07] [.82 rgb C+.14]
   }
  }
  normal { average normal_map { [1 bumps .10 scale <.020,.006,.006>] [1 granite .05 scale .03] } }
  finish { diffuse .60 brilliance 1.6 specular 1.3 roughness .035 metallic .5 }
 }
#end
#macro PipeRing(R, From, To, By) // round x, with broken edges
 cylinder { x*(From+By), x*(To-By), R } cone { x*From, R-By, x*(From+By), R } cone { x*(To-By), R, x*To, R-By }
#end
#macro HeavyPipe(L, H, N) // along x, between two flanges that fill the lattice's line
 #local S = seed(N*31); #local R = H*(.335+.03*rand(S)); #local Half = L/2-.003; #local F = H*.49;
 #local C = (mod(N*7,5)*.06+.9)*Chosen(array[2] {<.094,.104,.114>, <.116,.098,.086>}, (L>2.5*CellH)); // all of steel; long ones are browned
 union {
  cylinder { -x*Half, x*Half, R }
  #for (Way,-1,1,2)
   #local Deep = .019+.006*rand(S); #local Turn = 45*rand(S);
   union {
    PipeRing(F, Half-Deep, Half, .0035)
    cone { x*(Half-Deep-.020), R, x*(Half-Deep), R*1.16 }
    #for (I,0,7) // nuts
     prism { linear_spline 0, .008, 7 #for (K,0,6) , <.0095*cos(K*pi/3),.0095*sin(K*pi/3)> #end rotate z*90 translate <Half-Deep,0,-F*.84> rotate x*(I*45+Turn) }
    #end
    scale <Way,1,1> OldIron(<.050,.052,.056>, L, N+3)
   }
  #end
  #switch (mod(N,4))
   #case (0) PipeRing(R*1.13, -.017, .017, .004) #break // a sleeve
   #case (1) // a coupling, for a wrench
    intersection { prism { linear_spline -.021, .021, 7 #for (K,0,6) , <R*1.28*cos((K+.5)*pi/3),R*1.28*sin((K+.5)*pi/3)> #end rotate z*90 } sphere { 0, R*1.33 } }
   #break
   #case (2) #for (I,-1,1,2) torus { R, .0042 rotate z*90 translate x*I*.022 } #end #break // welded
   #case (3) PipeRing(R*1.10, -.030, -.018, .003) PipeRing(R*1.10, .018, .030, .003) #break
  #end
  OldIron(C, L, N)
  translate -z*.030
 }
#end
#declare RodBed = Matt(<.045,.024,.014>)
#declare Bolt = union { // where no paint is beneath its end
 object { BoltShoe(CornerAt.x-6.35*CellW) }
 object { Shade(2*CellH-.03, .03) rotate -z*90 translate <CornerAt.x-.050,BoltHigh-.015,-.081> }
 object { BoltNose translate x*.1*CellW }
 translate (2.9*CellW-.003)*x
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
 object { LatticeBack } object { LatticeGrime } #if (!Front) object { HungExtinguisher transform BottleAt } #end // its glare would widen the hole
 #if (!Front)
  #for (I,0,1) // what pushes the bolt; one sees it when that is far out
   cylinder { <-.2,BoltLow+CellH*(.56+.88*I),.005>, <.33,BoltLow+CellH*(.56+.88*I),.005>, .020 texture { SatinSteel } }
  #end
  object { Shade(8*CellW+.03, .07) translate CornerAt+<-.015,.015,.015> }
  object { Shade(7*CellH+.03, .05) rotate z*90 translate CornerAt+<-.015,-7*CellH-.015,.014> }
 #end
 #if (Bar=1) object { Bolt no_radiosity } #end // what is reflected reaches too far to be cut out with it
 #if (Bar>1)
  object {
   #if (Upright) HeavyPipe(Long*CellH, CellW, Bar) rotate z*90 translate PaintedAt+<CellW,-Long*CellH,0>/2
   #else HeavyPipe(Long*CellW, CellH, Bar) translate PaintedAt+<Long*CellW,-CellH,0>/2 #end
   no_radiosity
  }
 #end
 #if (Front) LidFace(<-.4,-.2,0>, <2,1.2,0>)
  #if (LampOn) light_source { <-.25,.35,-.5>, rgb <1,.46,.12>*1.1 fade_distance .5 fade_power 2 shadowless } #end #end
 #if (Cover)
  union {
   box { CornerAt+<-.012,-7*CellH-.012,-.06>, CornerAt+<8*CellW+.012,.012,-.055> }
   box { <.045,BoltLow-.008,-.06>, <CornerAt.x,BoltHigh+.008,-.055> }
   pigment { rgb .5 }
   finish { diffuse 0 emission .5 } no_radiosity no_shadow no_reflection
  }
 #end
 union { // what is mirrored: the fire on the left, the tear on the right
  box { <-3.2,-.9,-2>, <-1.7,1.9,-1.99> pigment { rgb <1,.62,.34> } finish { diffuse 0 emission 2.6*LampOn } }
  box { <5.2,-1.2,-2>, <7.2,1.3,-1.99> pigment { rgb <.62,.70,1> } finish { diffuse 0 emission .9*LampOn } }
  no_image no_shadow no_radiosity
 }
 #if (LampOn)
  #if (Front) light_source { <-1.5,2.6,-2.2>, rgb <.90,.86,.86>*.66 Wide(x*.2, y*.2, 4, 4) }
  #else
   light_source { <-.3,1.7,-2.0>, rgb <1,.84,.62>*1.75 spotlight point_at <1.28,.47,0> radius 2.5 falloff 7.6 } // what it is all about
   // the fire's: what throws shadows stands steep, or they would reach far over the next bars
   light_source { <-.9,2.0,-6.5>, rgb <1,.95,.90>*.68 Wide(x*.5, y*.5, 4, 4) }
   light_source { <-4,2.7,-1.3>, rgb <1,.66,.40>*1.7 shadowless }
  #end
  light_source { <2.2,-1.8,-.9>, rgb <.62,.44,.32>*select(Front-.5,.06,1) shadowless }
  light_source { <3,1,-2>, rgb ArtifactPearl*.16 shadowless }
  #if (!Front) light_source { <5,-1.6,-.6>, rgb <.45,.62,.85>*.8 shadowless } #end
 #end
#end
HotspotFlat("scene295_fireanim__sheet", <0,0,-.5>, <1.6,1,-.5>)
HotspotFlat("board", CornerAt-<0,7*CellH,0>, CornerAt+<8*CellW,0,0>)
