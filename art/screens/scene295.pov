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
#declare BoxSheen = .07;
#include "burning_ring_near.inc"
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
#if (Front & Plain & !Glance) #declare LampOn = 0; #end // while its hole is sought: gleams that differ by chance would pierce the plate too
#declare PaintedAt = CornerAt-<0,4*CellH,0>; // where the bars are painted: beside the marks, or bits of these would stick to them
// hangs from an edge
#macro Shade(W, H)
 box {
  <0,-1,0>, <1,0,.0001>
  pigment { gradient y color_map { [0 rgbt <0,0,0,1>] [.7 rgbt <0,0,0,.3>] [1 rgbt <0,0,0,.1>] } }
  finish { diffuse 0 } scale <W,H,1> no_shadow no_radiosity #if (Far) no_image #end
 }
#end
// --- Pipes: whoever closed the box took what lay about. Those that slide sideways are cream or zinc, those that slide up and down green or blue ---
#declare PipeZinc = <.155,.170,.185>; #declare PipePaints = array[4] { PipeZinc, <.200,.160,.098>, <.046,.076,.056>, <.034,.062,.086> };
#declare PipeSkins = array[16] { 0,1,2,3, 0,1,1,2, 2,0,3,2, 0,3,1,0 }; // by number, from 2
#declare FlangeDeep = .022;
#declare RimWear = function(x,half) { exp(-abs(abs(x)-half)/.0022)+exp(-abs(abs(x)-half+FlangeDeep)/.0022) } // paint goes first at the edges of flanges
// Coat(C, L, N): paint in the colour C on what is L long, chipped down to steel; N makes it another
#macro Coat(C, L, N)
 #local Half = L/2-.003;
 texture {
  pigment {
   function { min(.999,.44*f_noise3d(x*12+N*7,y*15,z*15)+.32*f_noise3d(x*52,y*52+N*3,z*52)+.24*f_noise3d(x*190,y*190,z*190+N)+.13*RimWear(x,Half)) }
   color_map { [.30 rgb C*.80] [.50 rgb C] [.600 rgb C*1.08] [.618 rgb C*1.1] [.619 rgb C*1.3+.06] [.625 rgb C*.9+.03] [.626 rgb <.016,.013,.012>] [.635 rgb <.034,.029,.026>] [.66 rgb <.050,.034,.024>] [.70 rgb <.085,.034,.014>] [.80 rgb <.040,.017,.009>] }
  }
  normal { average normal_map { [1 bumps .06 scale <.05,.02,.02>] [1 bumps .05 scale .006] } }
  finish { diffuse .74 brilliance 1.15 specular .32 roughness .022 reflection { .008,.20 falloff 3 } }
 }
 PipeDirt(L, N)
#end
#macro Galvanized(C, L, N) // its crystals show
 #local Half = L/2-.003;
 texture {
  pigment { average pigment_map {
   [2 crackle solid scale .020 translate N color_map { [0 rgb C*.70] [.5 rgb C] [1 rgb C*1.28] }]
   [1 function { min(.999,.6*f_noise3d(x*10+N,y*16,z*16)+.4*f_noise3d(x*50,y*50,z*50+N)+.3*RimWear(x,Half)) } color_map { [.3 rgb C*.7] [.6 rgb C] [.7 rgb C*1.5] [.9 rgb .62] }] } }
  normal { average normal_map { [1 bumps .08 scale <.05,.02,.02>] [1 bumps .05 scale .006] } }
  finish { diffuse .60 brilliance 1.6 specular .8 roughness .012 metallic .7 reflection { .06,.22 metallic } }
 }
 PipeDirt(L, N)
#end
#macro PipeDirt(L, N) // it gathers where barrel and flange meet, and ran down
 #local RX = select(Upright-.5,90,5); #local RY = select(Upright-.5,5,90); #local Root = L/2-.003-FlangeDeep;
 texture { pigment { function { min(.999,max(0,(abs(x)<Root)*.75*exp(-(Root-abs(x))/.012)+1.5*(f_noise3d(x*RX+N,y*RY,z*RY+N)-.50)+.8*(f_noise3d(x*9,y*9+N,z*9)-.50))) }
   color_map { [.06 rgbt <.022,.016,.012,1>] [.5 rgbt <.020,.014,.010,.5>] [1 rgbt <.015,.010,.007,.12>] } } finish { diffuse .7 } }
#end
#macro PipeSkin(N, L, Other) #local Skin = PipeSkins[N-2]; #if (Skin) Coat(PipePaints[Skin], L, N+Other) #else Galvanized(PipeZinc, L, N+Other) #end #end
#macro PipeRing(R, From, To, By) // round x, with broken edges
 cylinder { x*(From+By), x*(To-By), R } cone { x*From, R-By, x*(From+By), R } cone { x*(To-By), R, x*To, R-By }
#end
#macro HexRing(R, From, To) // for a wrench
 intersection { prism { linear_spline From, To, 7 #for (K,0,6) , <R*cos((K+.5)*pi/3),R*sin((K+.5)*pi/3)> #end rotate z*90 } sphere { x*(From+To)/2, R*1.04 } }
#end
#macro Mended(R, L, N) // what was done to it
 #switch (mod(N,8))
  #case (0) union { PipeRing(R*1.13, -.017, .017, .004) Coat(<.030,.031,.033>, L, N+5) } #break // a sleeve
  #case (1) union { HexRing(R*1.28, -.021, .021) PipeRing(R*1.12, -.030, .030, .003) Galvanized(PipeZinc, L, N+5) } #break
  #case (2) union { #for (I,-1,1,2) torus { R, .0042 rotate z*90 translate x*I*.022 } #end PipeSkin(N, L, 0) } #break // welded
  #case (3) union { PipeRing(R*1.03, -.034, .006, .001) Coat(<.030,.031,.033>, L, N+5) } #break // a band of paint
  #case (4) union { // a clamp over a leak
    PipeRing(R*1.10, -.032, .032, .002) #for (I,-1,1,2) object { Block(<-.012,-.008,-.012>, <.012,.008,.010>, .003) translate <I*.019,-R*.25,-R*1.12> } #end
    Galvanized(PipeZinc*.8, L, N+5) } #break
  #case (5) union { HexRing(R*1.25, -.034, -.006) PipeRing(R*1.14, -.006, .030, .004) Coat(<.030,.031,.033>, L, N+5) } #break
  #case (6) union { #for (I,0,5) torus { R*1.015, .0052 rotate z*(90+3*mod(I*2,3)-3) translate x*(I*.0085-.021) } #end // bound with tarred cord
    pigment { granite scale .01 color_map { [.2 rgb <.030,.024,.018>] [.8 rgb <.105,.082,.055>] } } finish { diffuse .85 } } #break
  #case (7) union { PipeRing(R*1.10, -.030, -.018, .003) PipeRing(R*1.10, .018, .030, .003) PipeSkin(N, L, 0) } #break
 #end
#end
#macro HeavyPipe(L, H, N) // along x, between two flanges that fill the lattice's line
 #local S = seed(N*31); #local R = H*(.325+.045*rand(S)); #local Half = L/2-.003; #local F = H*.49;
 union {
  cylinder { -x*Half, x*Half, R }
  #for (Way,-1,1,2)
   #local Deep = FlangeDeep; #local Turn = 45*rand(S); #local Nuts = 6+2*mod(N,2);
   union {
    PipeRing(F, Half-Deep, Half, .0035)
    cone { x*(Half-Deep-.020), R, x*(Half-Deep), R*1.16 }
    #for (I,0,Nuts-1) // nuts
     union { prism { linear_spline 0, .008, 7 #for (K,0,6) , <.0095*cos(K*pi/3),.0095*sin(K*pi/3)> #end } cylinder { 0, y*.013, .0052 }
      rotate z*90 translate <Half-Deep,0,-F*.84> rotate x*(I*360/Nuts+Turn) }
    #end
    scale <Way,1,1> PipeSkin(N, L, 3+Way)
   }
  #end
  object { Mended(R, L, N) translate x*L*.22*(rand(S)-.5) }
  PipeSkin(N, L, 0)
  translate -z*.030
 }
#end
#declare RodBed = Matt(<.020,.023,.027>)
#declare Bolt = union { // where no paint is beneath its end
 object { BoltShoe(CornerAt.x-6.35*CellW) }
 object { Shade(2*CellH-.03, .03) rotate -z*90 translate <CornerAt.x-.050,BoltHigh-.015,-.081> }
 object { BoltNose translate x*.1*CellW }
 translate (2.9*CellW-.003)*x
}
#macro LitBottle() // the lamp is nearer to it than to all else: one sees how round it is
 light_group {
  object { HungExtinguisher transform BottleAt }
  cylinder { y*.025, y*(BottleH-.01), BottleR+.0005 open texture { BottleEnamel } texture { BottleSoot } transform BottleAt } // its belly once more: a lathe misses the ray that meets it level
  #if (LampOn)
   light_source { <-.75,1.9,-1.0>, rgb <1,.92,.80>*4.6 Wide(x*.12, y*.12, 4, 4) }
   light_source { <1.0,1.2,-3>, rgb <1,.92,.80>*.25 shadowless }
   light_source { <3.4,.7,.9>, rgb <.55,.70,1>*.5 shadowless } // the tear
  #end
  global_lights off
 }
#end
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
 object { LatticeBack } object { LatticeGrime } #if (!Front) LitBottle() #end // its glare would widen the hole
 #if (!Front)
  #for (I,0,1) // what pushes the bolt; one sees it when that is far out
   cylinder { <-.2,BoltLow+CellH*(.56+.88*I),.005>, <.33,BoltLow+CellH*(.56+.88*I),.005>, .020 pigment { rgb .05 } finish { diffuse .8 specular .25 roughness .04 } }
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
 union { // what is mirrored: the lamp above, the fire on the left, the tear on the right
  #macro Mirrored(Low, High, C) box { 0, 1
    pigment { function { 16*x*(1-x)*y*(1-y)*(.75+.5*f_noise3d(x*2,y*3,3)) } color_map { [0 rgb 0] [.5 rgb C*.7] [1 rgb C] } }
    finish { diffuse 0 emission LampOn } scale High-Low translate Low } #end
  Mirrored(<.40,2.0,-2.4>, <1.35,2.9,-2.39>, <7,6.4,5.4>)
  Mirrored(<-2.6,-1.6,-2>, <-1.4,2.6,-1.99>, <7,4.2,2.2>)
  Mirrored(<4.6,-1.8,-2>, <7.2,2.6,-1.99>, <.7,.85,1.2>)
  no_image no_shadow no_radiosity
 }
 #if (LampOn)
  #if (Front) light_source { <.92,1.55,-.85>, rgb <1,.93,.82>*5.2 fade_distance .5 fade_power 2 Wide(x*.2, z*.2, 4, 4) }
  #else
   // the lamp, from the upper left. It stands far off, or shadows would reach over the next lines; half of its light throws none
   light_source { <-.8,3.0,-6.8>, rgb <1,.95,.86>*1.95 Wide(x*1.1, y*1.1, 4, 4) }
   light_source { <-1.0,5.2,-5.6>, rgb <.92,.95,1>*.75 shadowless }
   light_source { <.4,1.7,-2.0>, rgb <1,.90,.74>*.5 spotlight point_at <1.28,.47,0> radius 2.5 falloff 8 } // round the extinguisher
   light_source { <-4,.9,-1.3>, rgb <1,.50,.20>*.8 shadowless } // the fire
  #end
  light_source { <3,.2,-2>, rgb ArtifactPearl*.20 shadowless }
 #end
#end
HotspotFlat("scene295_fireanim__sheet", <0,0,-.5>, <1.6,1,-.5>)
HotspotFlat("board", CornerAt-<0,7*CellH,0>, CornerAt+<8*CellW,0,0>)
