/* bake
scene157
*/
// Screen 157: bay 2.
#include "bays_near.inc"
#include "soft.inc"
#include "cloth.inc"
#declare Tarmac = texture { SplitTarmac }
View(BayAt[2]+<.55,1.6,-.85>, BayAt[2]+<1.75,.22,2.35>, 62)
Neglect(.7, 1) LightPool(BayAt[2]+<1.5,.3,2.9>, 1.9, <1.22,1.14,1.04>, <.58,.72,1.0>)
AirBeam(NeckLampAt(2)-y*.05, NeckLampAt(2)-y*1.1, 42, <.16,.10,.045>)
Bays() BayPool(2)
#declare LampColor = <.42,.66,1>; Shine(BayAt[2]+<4.3,2.3,1.0>, 1.5, 1.8) // the cavern's cold light finds the barrel
#if (LampOn) // and falls down the rock, over its ledges
 light_source { <5.7,4.8,12.4>, rgb LampColor*2.2 spotlight point_at <6.7,.6,12.3> radius 18 falloff 46 shadowless fade_distance 2.5 fade_power 2 }
#end
// The mechanic meant to be back: his coat is on its nail, his jobs are pinned up, and his flask stands on the crate that he sat on
union {
 union {
  cylinder { <.95,1.34,4.86>, <.95,1.35,4.98>, .008 texture { CastIron } }
  object { HungCoat(1.04, 0) CoatStuff(<.31,.15,.065>) translate <.95,1.375,4.975> }
  torus { .011,.0025 rotate <90,0,0> scale <1,1.5,1> translate <.95,1.330,4.935> Matt(<.05,.03,.02>) } // by its loop
 }
 #for (I,0,2) object { PinnedPaper(.17, .22, Chosen(array[3] {3,67,5}, I)) translate <1.32+I*.19,.88+.05*mod(I,2),4.965> } #end
 object { AnyCrate(.52,.36,.40,2) rotate y*9 translate <1.24,0,4.28> } object { Supper translate <1.36,.362,4.46> }
 // cables along the wall, and what ran down it
 object { WallRun(<-.5,.62,4.97>, <4.6,.62,4.97>, 1) }
 object { Streak(.5, 1.1, RustStain) translate <2.95,1.2,4.98> } object { Streak(.7, 1.2, DampStain) translate <.1,1.2,4.98> }
 translate BayAt[2] }
