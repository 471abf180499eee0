/* bake
scene93
*/
// Screen 93: the brass plate over the valves.
#include "boiler_room.inc"
#declare Stitches = function(x,y) { .5+.5*sin(2*pi*(y/.0030+.8*abs(x/.0042-floor(x/.0042)-.5)))*(1-pow(2*abs(x/.0042-floor(x/.0042)-.5),6)) }
#macro Knitted(C)
 pigment {
  function { Stitches(x,y)*.8+.2*f_noise3d(x*90,y*90,z*90) }
  color_map { [0 rgb C*.35] [.5 rgb C] [1 rgb C*1.3] }
 }
 normal { function { Stitches(x,y) } 1.2 }
 finish { diffuse .95 }
#end
#declare Rib = function(u) { .5+.5*cos(u*20) }
#macro Cuff() // ribbed wool, wider at its open end, which is rolled up and sags
 #local N = 240; #local M = 13; #local R = array[M+1] { .0235,.0238,.0246,.0258,.0264,.0266,.0268,.0296,.0316,.0318,.0300,.0272,.0250,.0240 };
 #local Swell = array[M+1] { 0,0,.2,.7,1,1,.9,.7,.55,.5,.5,.5,.3,0 }; #local Y = array[M+1] { -.040,-.034,-.026,-.016,-.008,-.003,-.0005,-.0010,.0010,.0042,.0066,.0070,.0050,.001 };
 mesh2 {
  vertex_vectors { (N+1)*(M+1) #for (I,0,N) #local A = 2*pi*I/N; #for (J,0,M) #local Q = R[J]+.0036*Rib(A)*Swell[J]; , <Q*cos(A), Y[J]+.0008*sin(A*3)+.0026*Swell[J]*sin(A*2+.9), Q*sin(A)*.58> #end #end }
  face_indices { 2*N*M #for (I,0,N-1) #for (J,0,M-1) #local K = I*(M+1)+J; , <K,K+1,K+M+1>, <K+1,K+M+2,K+M+1> #end #end }
  pigment {
   function { Rib(atan2(z/.58,x))*.80+.20*(.5+.5*sin(2*pi*y/.0030+1.6*Rib(atan2(z/.58,x)))) }
   color_map { [0 rgb <.10,.08,.055>] [.45 rgb <.27,.23,.17>] [1 rgb <.42,.37,.28>] }
  }
  finish { diffuse .95 }
 }
 cylinder { -y*.030, -y*.001, .0235 scale <1,1,.58> Matt(<.10,.03,.02>) }
 torus { .0248,.0021 scale <1,1,.58> translate -y*.0335 Knitted(<.33,.06,.04>) } // where it is sewn on
#end
#declare Mitten = union { // knitted, with a ribbed cuff
 blob {
  threshold .35
  sphere { <0,-.078,0>, .054, 1 }
  sphere { <0,-.052,0>, .046, 1 }
  cylinder { <.020,-.040,0>, <.042,-.066,0>, .021, 1 } scale <.92,1,.62>
  Knitted(<.40,.075,.05>)
 }
 Cuff() }
#include "water_panels_near.inc"
// Brass that is rubbed bright where sleeves pass, and brown where no cloth gets; DIRT says where. It mirrors what lies behind the eye
#declare RubbedBrass = texture {
 pigment { bozo turbulence .6 octaves 4 scale <.5,.12,.5> color_map { [.3 rgb <.62,.41,.15>] [.8 rgb <.50,.30,.095>] } }
 normal { average normal_map { [1 bumps .005 scale <.5,.006,.5>] [1 bumps .030 scale <.30,.16,.3>] } }
 finish { diffuse .34 specular .5 roughness .03 metallic reflection { .55 metallic } }
}
#declare BrownBrass = texture {
 pigment { granite scale .12 color_map { [.2 rgb <.055,.032,.014>] [.8 rgb <.15,.085,.03>] } }
 normal { bumps .12 scale .03 } finish { diffuse .7 specular .2 roughness .06 metallic reflection { .08 metallic } }
}
#macro AgedBrass(Dirt)
 texture {
  function { min(.99,max(0,Dirt(x,y,z)+1.1*(f_noise3d(x*5+3,y*9,z*5)-.5)+.8*(f_noise3d(x*26,y*26,z*26)-.5))) }
  texture_map { [.22 RubbedBrass] [.62 BrownBrass] }
 }
#end
#declare PlateDirt = function(x,y,z) { .06+1.0*exp(-min(1.13-abs(x),.24-abs(y))/.036)+.7*exp(-sqrt(pow(abs(x)-1.02,2)+y*y)/.035) }
#declare NutDirt = function(x,y,z) { .01+.9*exp(-abs(y-.09)/.02)+.8*exp(-abs(y-.31)/.016) }
#declare PipeUnion = union {
 object { Drum(.36,.09,.02) }
 intersection { // a nut, its corners turned off
  prism { linear_spline .09, .30, 7 #for (I,0,6) , .30*<cos(mod(I,6)*pi/3+.3),sin(mod(I,6)*pi/3+.3)> #end }
  sphere { 0, 1 scale <.303,.26,.303> translate y*.195 }
 }
 torus { .21,.03 translate y*.34 }
 AgedBrass(NutDirt)
}
#macro Engraved(Thing) // engraved and filled with pitch: the edge that looks up to the lamp shines
 object { Thing translate <.0045,-.0055,-.0603> pigment { rgb <.72,.48,.20> } finish { diffuse .9 } }
 object { Thing translate -z*.0607 texture { Groove } }
#end
#declare CutHomePlate = union {
 object { Block(<-1.13,-.24,-.06>, <1.13,.24,0>, .02) AgedBrass(PlateDirt) }
 union {
  Engraved(object { Letters("NEW YORK  6:00", .17, .0003) })
  #for (S,-1,1,2)
   Engraved(box { <-1.08,S*.185-.004,0>, <1.08,S*.185+.004,.0003> })
   Engraved(box { <S*1.08-.004,-.185,0>, <S*1.08+.004,.185,.0003> })
  #end
  no_shadow
 }
 #for (S,-1,1,2) object { Screw(.035) translate <S*1.02,0,-.06> } #end
}
#declare ValveFinery = union { // as much of it as is seen from here
 object { CutHomePlate translate y*1.38 }
 RivetRow(<-2.8,1.69,0>, <2.8,1.69,0>, 16)
 #for (S,-1,1,2) object { RustRun(.13, .5) translate <S*1.02,1.14,-.012> } #end
 object { EdgeWear(6.5, 3.5, 0) translate -z*.004 }
 #for (I,-1,1) object { PipeUnion translate <2.1*I,1.79,.05> } #end
}
#declare Size = ValveScale;
View(<1.5,1.25,-4.6>*Size, <.03,1.83,0>*Size, 41)
Neglect(.5, .15) LightPool(y*1.62*Size, .15, <1.15,1.08,1>, <.34,.38,.48>)
#undef BrickFace
#macro BrickFace(W, H) // a hearth's small bricks, only their ends to be seen, sooty and full of pores
 #local S = seed(6);
 union {
  box {
   <-W/2,-H/2,-.005>, <W/2,H/2,.02>
   pigment { granite scale .01 color_map { [0 rgb .02] [1 rgb <.15,.13,.105>] } }
   normal { granite .3 scale .01 }
  }
  #for (J,0,H/.05) #for (I,-1,W/.106) #local C = (<.17,.062,.036>*(.55+.65*rand(S))+<.012,.014,.012>*rand(S))*select(rand(S)-.12, .45, 1);
   object {
    Block(<0,0,-.007-.004*rand(S)>, <.099,.043,.02>, .0025)
    pigment {
     average
     pigment_map {
      [2 granite scale .05 color_map {
       [0 rgb C*.5] [.5 rgb C] [1 rgb C*1.3]
      } ] [1 granite scale .006 color_map { [.2 rgb C*.25] [.5 rgb C*1.1] [.9 rgb C*1.7+.01] }]
     } translate I+J*y
    }
    normal { average normal_map { [1 granite .45 scale .007] [1 dents .5 scale .012] } translate I+J*y } finish { diffuse .85 specular .04 roughness .1 }
    rotate z*(rand(S)-.5) translate <-W/2+I*.106+mod(J,2)*.053,-H/2+J*.05,0> } #end #end }
#end
union { ValvesFromNear()
 object { DryingLine }
 scale Size }
BoilerGleam(y*1.38*Size, .45)
#if (LampOn & !Far) // what the brass mirrors: a dark passage, and its one lamp
 #declare PassageLamp = function(x,y,z) { .07+.93*exp(-pow((x+.38+.22*y)/.115,2))*(z<0)+.30*exp(-pow((x-.55)/.12,2)) }
 sphere {
  0, 1 hollow
  pigment { function { min(.99,PassageLamp(x,y,z)) } color_map { [0 rgb 0] [.3 rgb <.40,.27,.16>] [1 rgb <2.0,1.6,1.05>] } }
  finish { diffuse 0 emission 1 } no_image no_shadow no_radiosity scale 3 translate y*1.38*Size
 }
#end
Hotspot("scene93Label", object { HomePlate translate y*1.38 scale Size })
