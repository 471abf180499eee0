/* bake
scene279
*/
// Screen 279: the pipes.
#declare PipeDrips = 0; // from here the mended pipe leaks as it does from near by
#include "dark_section.inc"
#include "hot_pipes_near.inc"
#declare PipeCare = union {
 object { FarCare } object { Leak no_shadow } object { PipeSeal }
 object { LeakStain translate -y*.62 rotate x*90 translate y*.62 } // the side on which it ran straight
}
View(<-.30,1.25,12.85>, <-2.8,.90,13.65>, 70)
#declare StillWater = RippledWater;
#declare SoakedAcross = texture { // from so near, plain concrete
 pigment { average pigment_map {
   [1.2 bozo turbulence .7 octaves 5 scale <1.1,.8,1.1> color_map { [.2 rgb <.030,.034,.036>] [.8 rgb <.118,.114,.100>] }]
   [.7 granite scale .45 color_map { [.1 rgb <.035,.036,.034>] [.9 rgb <.105,.102,.090>] }] } }
 normal { average normal_map { [1 granite .12 scale .5] [.6 bumps .14 scale .02] } }
 finish { diffuse .85 specular .06 roughness .06 }
}
texture { OldTide }
DarkSection()
union { // the lowest pipe's warning was painted anew, over the rust that drips on it
 HotTrefoil(1.02, 0, .170)
 cylinder { <1.223,0,0>, <1.257,0,0>, .1705 texture { HotBlack translate y*.62 } }
 translate y*.62 transform HotPipesAt
}
// The floor lies under water: a pale line where it meets wall and posts, and rings where drops fall
#declare WaterY = .0455;
#macro WaterLine(A, B) // round a box
 difference {
  box { <A.x-.007,WaterY,A.z-.007>, <B.x+.007,WaterY+.003,B.z+.007> }
  box { <A.x,0,A.z>, <B.x,1,B.z> }
 }
#end
#macro Rings(P, R) #local K = P.z;
 disc {
  0, y, R
  pigment {
   function { min(.99,max(0,pow(1-sqrt(x*x+z*z)/R,2.2)*pow(.5+.5*cos(pow(sqrt(x*x+z*z),.75)*92+9*f_noise3d(x*4,K,z*4)),4)*max(0,5.2*f_noise3d(x*5.5,K,z*5.5)-2.2))) }
   color_map { [.02 rgbt <.30,.37,.36,1>] [.7 rgbt <.30,.37,.36,.45>] }
  }
  finish { diffuse .9 } no_shadow translate <P.x,WaterY,P.z>
 }
#end
union {
 box { <-3.1,WaterY,12>, <-3.088,WaterY+.004,15.2> } box { <-3.1,WaterY,15.188>, <-2,WaterY+.004,15.2> }
 #for (I,0,1) WaterLine(<-3.1,0,12.76+I*1.72>, <-2.97,0,12.86+I*1.72>) #end
 pigment { bozo turbulence .8 octaves 4 scale <.16,1,.16> color_map { [.30 rgbt <.24,.29,.28,.85>] [.55 rgbt <.24,.29,.28,.35>]
  [.8 rgbt <.34,.40,.38,.1>] } } finish { diffuse .9 } no_shadow
}
Rings(<-2.45,0,13.55>, .62)
#for (I,0,3) // each leg of the stool stands in rings of its own
 disc {
  0, y, .10
  pigment {
   function { min(.99,exp(-pow((sqrt(x*x+z*z)-.0165)/.0035,2))+.26*exp(-pow((sqrt(x*x+z*z)-.044)/.006,2))+.10*exp(-pow((sqrt(x*x+z*z)-.077)/.008,2))) }
   color_map { [.02 rgbt <.30,.37,.36,1>] [1 rgbt <.30,.37,.36,.3>] }
  }
  finish { diffuse .9 } no_shadow #if (Far) no_image #end
  translate <-2.12,WaterY+.0008,14.25>+vrotate(x*.1676, y*(75+I*90))
 }
#end
TorchLight(<-2.8,.95,13.6>, 1.05)
NightFill(<-1.7,1.2,14.2>, 2.2, 1.4)
Neglect(.7, 1) LightPool(<-2.7,1.0,13.5>, 1.3, <1.25,1.12,.95>, <.95,1.1,1.3>)
Hotspot("scene279to281", object { HotPipes transform HotPipesAt })
Hotspot("scene279Bucket", object { DripBucketThing })
HotspotGrown("scene279Readings", object { GaugeWatch rotate y*30 translate <-2.12,.03,14.25> }, .01)
