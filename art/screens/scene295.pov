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
#declare BoxSheen = .16;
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
// --- Pipes: whoever closed the box took what lay about, so each has another skin, other dents, and something done to it ---
#declare PipeTones = array[4] { <.086,.094,.102>, <.044,.046,.049>, <.086,.072,.060>, <.060,.072,.070> }; // zinc, black iron, browned steel, grey paint
// OldIron(C, L, N): rusty in patches and rubbed bare in others, most at the ends of what is L long; N makes it another. What dripped on it ran down
#macro OldIron(C, L, N)
 #local RX = select(Upright-.5,90,5); #local RY = select(Upright-.5,5,90); #local R = seed(N*17); #local DX = (rand(R)-.5)*.7*L; #local DY = .030*(rand(R)-.3); #local Flat = .5+.5*rand(R);
 texture {
  pigment {
   function { .60*f_noise3d(x*13+N*7,y*19,z*19)+.26*f_noise3d(x*47,y*60+N*3,z*60)+.14*f_noise3d(x*170,y*170,z*170+N)+.13*exp(-abs(L/2-abs(x))/.03) }
   color_map {
    [.24 rgb <.050,.020,.009>] [.36 rgb <.13,.050,.020>] [.41 rgb C*<.75,.62,.52>] [.45 rgb C*.85] [.62 rgb C*1.05] [.69 rgb C*.8] [.70 rgb C+.05] [.82 rgb C+.10]
   }
  }
  normal { average normal_map {
   [.7 function { 1-Flat*exp(-pow((x-DX)/.030,2)-pow((y-DY)/.020,2))-.5*exp(-pow((x+DX*.8)/.014,2)-pow((y+DY)/.012,2)) } .9 accuracy .003]
   [1.2 bumps .07+.05*mod(N,3) scale <.055,.016,.016>] [1 bumps .10 scale <.020,.006,.006>] [1 granite .05 scale .03] } }
  finish { diffuse .62 brilliance 1.4 specular .35+.16*mod(N,4) roughness .018+.014*mod(N*3,5) metallic .5 reflection { .02,.05+.05*mod(N,3) metallic } }
 }
 texture { pigment { function { min(.999,max(0,1.5*(f_noise3d(x*RX+N,y*RY,z*RY+N)-.46)+.7*(f_noise3d(x*9,y*9+N,z*9)-.5))) }
   color_map { [.12 rgbt <.022,.014,.009,1>] [.5 rgbt <.020,.012,.008,.45>] [1 rgbt <.015,.010,.007,.15>] } } finish { diffuse .7 } }
#end
#macro PipeRing(R, From, To, By) // round x, with broken edges
 cylinder { x*(From+By), x*(To-By), R } cone { x*From, R-By, x*(From+By), R } cone { x*(To-By), R, x*To, R-By }
#end
#macro HexRing(R, From, To) // for a wrench
 intersection { prism { linear_spline From, To, 7 #for (K,0,6) , <R*cos((K+.5)*pi/3),R*sin((K+.5)*pi/3)> #end rotate z*90 } sphere { x*(From+To)/2, R*1.04 } }
#end
#macro Mended(R, L, N) // what was done to it
 #switch (mod(N,8))
  #case (0) union { PipeRing(R*1.13, -.017, .017, .004) OldIron(PipeTones[1], L, N+5) } #break // a sleeve
  #case (1) union { HexRing(R*1.28, -.021, .021) PipeRing(R*1.12, -.030, .030, .003) OldIron(PipeTones[0], L, N+5) } #break
  #case (2) union { #for (I,-1,1,2) torus { R, .0042 rotate z*90 translate x*I*.022 } #end OldIron(PipeTones[2], L, N+5) } #break // welded
  #case (3) union { PipeRing(R*1.03, -.034, .006, .001) OldIron(<.030,.062,.078>, L, N+5) } #break // a band of paint
  #case (4) union { // a clamp over a leak
    PipeRing(R*1.10, -.032, .032, .002) #for (I,-1,1,2) object { Block(<-.012,-.008,-.012>, <.012,.008,.010>, .003) translate <I*.019,-R*.25,-R*1.12> } #end
    OldIron(PipeTones[3], L, N+5) } #break
  #case (5) union { HexRing(R*1.25, -.034, -.006) PipeRing(R*1.14, -.006, .030, .004) OldIron(PipeTones[1], L, N+5) } #break
  #case (6) union { #for (I,0,5) torus { R*1.015, .0052 rotate z*(90+3*mod(I*2,3)-3) translate x*(I*.0085-.021) } #end // bound with tarred cord
    pigment { granite scale .01 color_map { [.2 rgb <.030,.024,.018>] [.8 rgb <.105,.082,.055>] } } finish { diffuse .85 } } #break
  #case (7) union { PipeRing(R*1.10, -.030, -.018, .003) PipeRing(R*1.10, .018, .030, .003) OldIron(PipeTones[2], L, N+5) } #break
 #end
#end
#macro HeavyPipe(L, H, N) // along x, between two flanges that fill the lattice's line
 #local S = seed(N*31); #local R = H*(.325+.045*rand(S)); #local Half = L/2-.003; #local F = H*.49;
 union {
  cylinder { -x*Half, x*Half, R }
  #for (Way,-1,1,2)
   #local Deep = .017+.010*rand(S); #local Turn = 45*rand(S); #local Nuts = 6+2*mod(N,2);
   union {
    PipeRing(F, Half-Deep, Half, .0035)
    cone { x*(Half-Deep-.020), R, x*(Half-Deep), R*1.16 }
    #for (I,0,Nuts-1) // nuts
     union { prism { linear_spline 0, .008, 7 #for (K,0,6) , <.0095*cos(K*pi/3),.0095*sin(K*pi/3)> #end } cylinder { 0, y*.013, .0052 }
      rotate z*90 translate <Half-Deep,0,-F*.84> rotate x*(I*360/Nuts+Turn) }
    #end
    scale <Way,1,1> OldIron(<.050,.052,.056>, L, N+3+Way)
   }
  #end
  object { Mended(R, L, N) translate x*L*.22*(rand(S)-.5) }
  OldIron(PipeTones[mod(N*5+int(N/4),4)], L, N)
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
#macro LitBottle() // the lamp is nearer to it than to all else: one sees how round it is
 light_group {
  object { HungExtinguisher transform BottleAt }
  #if (LampOn)
   light_source { <-.75,1.9,-1.0>, rgb <1,.92,.80>*3.9 Wide(x*.12, y*.12, 4, 4) }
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
   // the lamp over the box. What throws shadows stands far off and not so high, or they would reach over the next pipes
   light_source { <.70,2.5,-6.5>, rgb <1,.93,.82>*.80 Wide(x*.5, y*.5, 4, 4) }
   light_source { <.70,4.6,-6.0>, rgb <1,.93,.82>*.85 shadowless }
   light_source { <.4,1.7,-2.0>, rgb <1,.90,.74> spotlight point_at <1.28,.47,0> radius 2.5 falloff 8 } // round the extinguisher
   light_source { <-4,.9,-1.3>, rgb <1,.50,.20>*1.3 shadowless } // the fire
  #end
  light_source { <3,.2,-2>, rgb ArtifactPearl*.20 shadowless }
 #end
#end
HotspotFlat("scene295_fireanim__sheet", <0,0,-.5>, <1.6,1,-.5>)
HotspotFlat("board", CornerAt-<0,7*CellH,0>, CornerAt+<8*CellW,0,0>)
