/* bake
folder scenes/scene326_assets
scene326
*/
// Screen 326: the lock of the floor hatch, seen from above. The game lights its rings and lines.
#include "steam.inc"
View(<0,0,-1.98>, <0,0,0>, 66)
Neglect(.6, .5) LightPool(<0,0,0>, .9, <1.15,1.15,1.15>, <.5,.52,.6>)
// Ferns of frost: stems that grow outward from the seam, side by side, and barbs that lean away from them
#declare FrostStem = function(x,y) { atan2(y,x)*11+1.5*f_noise3d(x*5,y*5,3)+.30*f_noise3d(x*30,y*30,4) }
#declare FrostBarbs = function(x,y,z) { 1-abs(2*f_noise3d((x-.085*abs(y))*190,y*7,z)-1) } // how far out, how far aside, which fern
#declare FrostInside = function(x,y,z) { // 0 at a fern's rim
 .035+.42*pow(f_noise3d(z*3.7,.5,.5),2)-.24*abs(y)-(x-.72)+.06*(FrostBarbs(x,y,z)-.8)
}
#declare FrostFern = function(x,y,z) {
 max(0,min(1,FrostInside(x,y,z)/.03))*pow(FrostBarbs(x,y,z),2)*(.30+.8*exp(-max(0,FrostInside(x,y,z))/.04))
}
#declare FrostAt = function(x,y) { FrostFern(x,y-floor(y)-.5,floor(y)) }
// the hatch itself, its small lid raised
union { HatchWell() HatchDoor(0, 1) transform { HatchLockAt inverse } translate z*.03 }
union { #for (I,0,71) box { <-.002,.565,.029>, <.002,.59,.03> rotate z*I*5 } #end torus { .555,.002 rotate x*90 translate z*.03 } Matt(<.10,.17,.21>) }
#for (N,1,15) torus { .068,.005 rotate x*90 translate HatchRingOf(N)+z*.028 texture { Brass } } #end
union {
 // On its cold side frost has grown out of the seam: a breath of rime, and ferns with bright rims
 disc {
  -z*.0025, z, 1.02, .70
  pigment {
   function {
    min(.999, max(0, 1.05-(sqrt(x*x+y*y)-.72)*4.6)*max(0,
     .55+.75*(x*.72-y*.69))*(.45+.8*f_noise3d(x*7,y*7,1))*(.85+.35*f_noise3d(x*90,y*90,2)))
   }
   color_map { [.06 rgbt <.55,.74,.88,1>] [.45 rgbt <.62,.79,.90,.70>] [1 rgbt <.74,.87,.95,.30>] }
  }
  finish { diffuse .9 } no_shadow
 }
 disc {
  -z*.003, z, 1.02, .70
  pigment {
   function {
    min(.999, max(0,min(1,.45+.62*(x*.9-y*.86)))*(.6+.6*f_noise3d(x*60,y*60,6))
     *FrostAt(sqrt(x*x+y*y),FrostStem(x,y)))
   }
   color_map { [.05 rgbt <.70,.84,.93,1>] [.5 rgbt <.70,.84,.93,.55>] [1 rgbt <.80,.90,.96,.08>] }
  }
  finish { diffuse .9 } no_shadow
 }
 scale <.9,.9,1> translate z*.033
}
#if (LampOn) // so low that they don't shine back from the iron
 light_source { <-3.3,.60,-.95>, rgb <1,.83,.62>*2.8 Wide(z*.5, y*.7, 6, 6) fade_distance 3 fade_power 2 }
 light_source { <2.0,-1.0,-.55>, rgb <.30,.62,1>*1.9 Wide(x*.4, y*.5, 6, 6) fade_distance 1.2 fade_power 2 }
#end
#for (N,1,15) Hotspot(concat("node_",str(N,0,0)), cylinder { -z*.001, 0, .075 translate HatchRingOf(N)+z*.02 }) #end
