/* bake
scene104
scene104_lightblink  on scene104  lamp tube
scene104_light1      on scene104  lamp below *.3
scene104_light2      on scene104  lamp up *.4
*/
// Screen 104: in the stairwell. The way down has fallen; the way up is whole (106).
#include "stairs.inc"
View(<1.60,1.85,2.62>, <4.3,.55,2.98>, 84)
Neglect(.8, .9) LightPool(<4.4,.3,3.2>, 1.2, <1.05,.88,.66>, <.46,.58,.66>)
AirBeam(<6.6,-2.6,2.6>, <4.2,1.4,2.3>, 24, <1,.55,.2>*.2)
Stairwell() object { HallGlimpse } WellLights()
// From below the upper flight is one slope, not a rack of boards, and the basket's rope is tied to a ring in it
prism {
 linear_spline 1.66, 2.945, 7, <5.68,1.49>, <5.1,1.49>, <2.66,3.117>, <2.66,3.3>, <5.1,1.7>, <5.68,1.7>, <5.68,1.49>
 rotate -x*90 scale <1,1,-1> texture { CastConcrete }
}
union {
 cylinder { <4.55,1.845,2.35>, <4.55,1.90,2.35>, .045 texture { CastIron } }
 torus { .030,.008 rotate x*90 translate <4.55,1.815,2.35> texture { CastIron } }
 union { sphere { <4.55,1.782,2.35>, .030 } sphere { <4.565,1.752,2.34>, .022 } cylinder { <4.57,1.76,2.33>, <4.60,1.66,2.31>, .009 } texture { Sackcloth } }
}
union { // each post is bolted to the flight's side
 #for (I,0,5) union {
  sphere { 0, .017 } cylinder { 0, z*.075, .012 } cylinder { z*.058, z*.075, .034 } sphere { <0,0,.056>, .014 }
  translate <3.05+I*.52,I*.347+.02,3.08>
 } #end
 texture { CastIron }
}
#if (LampOn) light_source { <4.2,.9,2.3>, rgb <1,.78,.52>*.20 shadowless fade_distance .8 fade_power 2 } #end
object { StairRunner() rotate y*90 translate <3,0,3.8> }
union { // plaster on the steps, and bricks where it was
 #for (I,0,6) object { Debris(<3.02+I*.27,.18+I*.18,3.2>, <3.22+I*.27,.18+I*.18,4.4>, 9, .06, I) } #end
 object { Debris(<2.2,0,1.8>, <3,0,4.2>, 50, .08, 2) }
 union { object { LostPlaster(1.1, .85) translate <-3.75,1.0,0> } object { WallCrack(1.3, 1.9, 1) translate <-4.6,1,-.001> }
  object { WallRun(<-6.8,1.62,0>, <-1.6,1.62,0>, 1) } rotate y*180 translate z*1.65 } }
#declare LampColor = <1,.52,.18>; Shine(<5.2,-1.2,2.45>, 1.3, 1.2) // from the room below
#declare LampColor = <1,.74,.42>; Called("up") Gleam(<4.4,3.1,3.6>, <4.0,.8,4>, 1.7, 56)
HotspotShape("scene104Chasm", array[4] { <6.8,1.3,2.95>, <6.8,1.3,1.7>, <3.2,-.7,1.7>, <3.2,-.7,2.95> })
Hotspot("scene104Basket", object { BasketRope })
HotspotShape("scene104to106", array[4] { <3.0,0,4.4>, <5.7,3.6,4.4>, <5.7,3.2,3.1>, <3.0,0,3.1> })
