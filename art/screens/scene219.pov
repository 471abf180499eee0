/* bake
scene219
scene219_vanadium  on scene219  Powder=1
*/
// Screen 219: behind the disc lock: what should not be touched.
#include "chemical_store.inc"
#include "poison_near.inc"
View(<.10,1.45,.06>, <-.12,1.15,2>, 72)
Neglect(.8, .6) LightPool(<-.22,1.15,1.8>, .7, <1.25,1.15,1>, <.6,.75,.9>) AirGlow(<-.5,1.86,1.45>, .5, <.04,.10,.13>)
PoisonRoom()
PoisonLeak() SideReagents()
AirGlow(LeakAt+LandsAt*y, .16, <.28,.75,.10>*.22) AirGlow(LeakAt-y*.05, .14, <.28,.75,.10>*.22)
#if (LampOn) light_source { LeakAt-<0,.06,.06>, rgb <.35,1,.12>*1.4 shadowless fade_distance .08 fade_power 2 } #end
// a lamp burns in its cage
#if (LampOn) light_source { <-.36,.92,.72>, rgb <.23,.21,.13> shadowless fade_distance .25 fade_power 2 } #end // the floor gives some light back to the barrel
object { WarningPlate(5, .26) rotate -y*90 translate <-.9,1.45,1.42> }
object { PipeRun(array[3] {<-.84,0,1.64>,<-.84,2.1,1.64>,<-.84,2.1,0>}, .03) texture { OldCopper } }
#declare LampColor = <.36,.72,1>; Pendant(<-.5,1.86,1.45>, 0, 2, 0) sphere { <-.5,1.86,1.45>, .04 Glow(LampColor*2) no_shadow } Shine(<-.45,1.86,1.25>, 1.4, .6)
#declare LampColor = <1,.78,.50>; Gleam(<.22,1.55,.05>, Placed(PowderAt+y*.08, PoisonShelf1At), 1.5, 25) // through the open door
Hotspot("scene219Barrel", object { NamelessCanister })
Hotspot("scene219Shelf1", object { PoisonShelf1 transform PoisonShelf1At })
Hotspot("scene219Shelf2", object { PoisonShelf2 transform PoisonShelf2At })
HotspotGrown("scene219Vanadium", object { PowderThing }, .01)
