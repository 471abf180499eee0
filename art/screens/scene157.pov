/* bake
scene157
*/
// Screen 157: bay 2.
#include "bays_near.inc"
#include "soft.inc"
View(BayAt[2]+<.55,1.6,-.85>, BayAt[2]+<1.75,.22,2.35>, 62)
Neglect(.5, 1) LightPool(BayAt[2]+<1.5,.2,2.7>, 2.1, <1.12,1.06,1.0>, <.72,.84,1.05>)
Bays() BayPool(2)
#declare LampColor = <.42,.66,1>; Shine(BayAt[2]+<4.3,2.3,1.0>, 1.5, 1.8) // the cavern's cold light finds the barrel and the rock
// The mechanic meant to be back: his overall is on its nail, his jobs are pinned up, and his flask stands on the crate that he sat on
union {
 union { cylinder { <.95,1.34,4.86>, <.95,1.35,4.98>, .008 texture { CastIron } } object { HungCloth(.46, 1.02, 3) translate <.95,1.34,4.95> CoarseLinen(<.34,.13,.05>) } }
 #for (I,0,2) object { PinnedPaper(.17, .22, Chosen(array[3] {3,8,5}, I)) translate <1.32+I*.19,.88+.05*mod(I,2),4.965> } #end
 object { AnyCrate(.52,.36,.40,2) rotate y*9 translate <1.24,0,4.28> } object { Supper translate <1.36,.362,4.46> }
 translate BayAt[2] }
