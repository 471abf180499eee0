/* bake
scene59
scene59_door_*  on scene59  Named=2
*/
// Screen 59: the door of maintenance and its keypad (103).
#declare AtDoor = 2;
#include "works_corridor.inc"
#include "dark_fingers.inc"
View(<.90,1.36,13.25>, <.05,1.12,15.6>, 74)
Neglect(.5, .7) LightPool(<.35,1.4,15.5>, 1.2, <1.1,1.04,.95>, <.65,.74,.86>) AirGlow(<.70,1.92,15.38>, .4, Warm*.25)
WorksCorridor()
object { Block(<.376,.846,15.584>, <.440,1.214,15.6>, .004) texture { Brass } } // behind its handle, over the band
#for (I,0,1) object { Screw(.0055) translate <.408,.866+I*.328,15.584> } #end
object { CornerWear(.96, 2.05, 1) translate <0,1.05,15.597> }
#if (LampOn) light_source { <0,.06,15.35>, rgb <1,.30,.05>*1.5 fade_distance .4 fade_power 2 shadowless } #end
#declare LampColor = <.50,.72,1>; Shine(<1.1,1.9,12.6>, .55, 2)
#declare LampColor = <1,.76,.44>; Gleam(<.55,2.6,14.5>, <-.15,1.2,15.6>, 1.5, 42)
Hotspot("scene59Door", box { <-.5,0,15.5>, <.5,2.1,15.6> })
HotspotGrown("scene59to103", box { <.72,1.14,15.49>, <.94,1.48,15.6> }, .01)
HotspotArea("scene59Valve", <-1.22,.79,14.95>, <-1.08,1.01,15.21>)
Hotspot("scene59Apron", object { StokersApron translate <-.80,1.78,15.585> })
