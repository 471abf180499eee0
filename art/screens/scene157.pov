/* bake
scene157
*/
// Screen 157: bay 2.
#include "bays_near.inc"
#include "soft.inc"
#include "cloth.inc"
#include "garments.inc"
#include "slumped_coat.inc"
#declare Tarmac = texture { SplitTarmac }
View(BayAt[2]+<.55,1.6,-.85>, BayAt[2]+<1.75,.22,2.35>, 62)
Neglect(.7, 1) LightPool(BayAt[2]+<1.5,.3,2.9>, 1.9, <1.22,1.14,1.04>, <.58,.72,1.0>)
AirBeam(NeckLampAt(2)-y*.05, NeckLampAt(2)-y*1.1, 42, <.16,.10,.045>)
Bays() BayPool(2)
#declare LampColor = <.42,.66,1>; Shine(BayAt[2]+<4.3,2.3,1.0>, 1.5, 1.8) // the cavern's cold light finds the barrel and the rock
#declare WorkCloth = texture {
 pigment { bozo turbulence .6 octaves 4 scale <.1,.25,.1> color_map { [.2 rgb <.25,.095,.035>] [.8 rgb <.35,.14,.05>] } }
 normal { quilted .10 scale .0035 }
 finish { diffuse .9 }
}
// The mechanic meant to be back: his overall is on its nail, his jobs are pinned up, and his flask stands on the crate that he sat on
union {
 union {
  cylinder { <.95,1.34,4.86>, <.95,1.35,4.98>, .008 texture { CastIron } }
  object { SlumpedCoat(texture { WorkCloth }, <.035,.025,.020>) translate <.95,1.345,4.985> }
 }
 #for (I,0,2) object { PinnedPaper(.17, .22, Chosen(array[3] {3,67,5}, I)) translate <1.32+I*.19,.88+.05*mod(I,2),4.965> } #end
 object { AnyCrate(.52,.36,.40,2) rotate y*9 translate <1.24,0,4.28> } object { Supper translate <1.36,.362,4.46> }
 // cables along the wall, and what ran down it
 object { WallRun(<-.5,.62,4.97>, <4.6,.62,4.97>, 1) }
 object { Streak(.5, 1.1, RustStain) translate <2.95,1.2,4.98> } object { Streak(.7, 1.2, DampStain) translate <.1,1.2,4.98> }
 translate BayAt[2] }
