/* bake
scene374
*/
// Screen 374: the sign over the bulkhead.
#include "last_corridor.inc"
#include "soft.inc"
View(<0,2.24,11.05>, <0,2.24,12.9>, 63) // straight on: the game lays the words on it
Neglect(.7, .5) LightPool(<0,2.25,LastZ>, .75, <1.22,1.10,.98>, <.36,.38,.52>)
#for (S,-1,1,2) AirGlow(<S*.85,2.39,LastZ-.18>, .3, Red*.2) #end
SuitRoom() LastSignWords()
// Between the sign and the ceiling: the bulkhead's cables, in clamps
union { #for (K,0,4) #for (I,0,4) object { Hanging(<-1.95+K*.78,2.80-I*.022,LastZ-.10-.03*mod(I,2)>, <-1.17+K*.78,2.80-I*.022,LastZ-.10-.03*mod(I,2)>, .010+.007*mod(I*3+K,4), .0095) } #end #end texture { BlackRubber } }
#for (K,1,4) object { Block(<-1.965+K*.78,2.695,LastZ-.155>, <-1.935+K*.78,2.825,LastZ>, .005) texture { Zinc } } #end
union { // the door's rim, its rivets, and a lip that keeps the drip off its seal
 #for (I,0,10) sphere { <-.66+I*.132,2.15,LastZ-.078>, .012 } #end #for (S,-1,1,2) #for (J,1,5) sphere { <S*.69,2.15-J*.132,LastZ-.078>, .012 } #end #end
 object { Block(<-.62,2.025,LastZ-.165>, <.62,2.065,LastZ-.06>, .006) } object { Block(<-.46,1.865,LastZ-.165>, <.46,1.90,LastZ-.11>, .006) } texture { FineSteel } }
object { Engraving(18, .13, .13) translate <0,1.70,LastZ-.151> } object { EdgeWear(.86, 1.6, 0) translate <0,1.075,LastZ-.151> }
#for (I,0,3) object { RustRun(.022, .16+.05*mod(I*2,3)) translate <-.34+I*.21,1.865,LastZ-.152> } #end
#for (S,-1,1,2) object { Streak(.34, .9, RustStain) translate <S*.87,2.33,LastZ> } #end
object { WallCrack(.5, .9, 1) translate <-1.18,2.2,LastZ> } object { WallCrack(.4, .7, 2) translate <1.0,2.0,LastZ> }
#declare LampColor = <.55,.78,1>; Gleam(<-1.3,1.5,12.45>, <-.2,2.2,LastZ>, .5, 38)
#if (LampOn) light_source { <0,2.2,LastZ-.42>, rgb <1,.62,.18>*.8 shadowless fade_distance .35 fade_power 2 } #end
Hotspot("scene374Hazmat", object { LastSign })
