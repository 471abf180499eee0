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
#macro Cuff() // ribbed wool, wider at its open end, which is turned up
 #local N = 240; #local M = 9; #local R = array[M+1] { .0235,.0240,.0250,.0262,.0270,.0275,.0275,.0262,.0240,.0220 }; #local Swell = array[M+1] { 0,0,.2,.7,1,1,1,.8,.3,0 }; #local Y = array[M+1] { -.040,-.034,-.026,-.016,-.008,0,.005,.0075,.006,.001 };
 mesh2 {
  vertex_vectors { (N+1)*(M+1) #for (I,0,N) #local A = 2*pi*I/N; #for (J,0,M) #local Q = R[J]+.0036*Rib(A)*Swell[J]; , <Q*cos(A), Y[J]+.0008*sin(A*3), Q*sin(A)*.58> #end #end }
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
 polygon { // steam and fingers were on the brass
  5, <-1.11,-.22>, <1.11,-.22>, <1.11,.22>, <-1.11,.22>, <-1.11,-.22>
  pigment { bozo turbulence .9 octaves 6 scale <.5,.22,1> color_map { [.30 rgbt <.03,.025,.012,.35>] [.52 rgbt <.05,.04,.018,.78>] [.66 rgbt <.05,.04,.018,1>] } }
  no_shadow #if (Far) no_image #end translate <0,1.38,-.080>
 }
 polygon { // pitch fell out of the letters
  5, <-1.05,-.15>, <.24,-.15>, <.24,.15>, <-1.05,.15>, <-1.05,-.15>
  pigment { bozo turbulence .9 octaves 5 scale <.075,.055,1> color_map { [.70 rgbt <.26,.155,.045,1>] [.73 rgbt <.26,.155,.045,.12>] } }
  no_shadow #if (Far) no_image #end translate <0,1.38,-.092>
 }
 scale Size }
BoilerGleam(y*1.38*Size, .45)
Hotspot("scene93Label", object { HomePlate translate y*1.38 scale Size })
