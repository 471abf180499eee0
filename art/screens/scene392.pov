/* bake
scene392
scene392_text_*           on scene392  Words=1
scene392_puzzle_unsolved  on scene392  Lid=0
scene392_puzzle_solved    on scene392  Lid=0 Wired=1
scene392_time             on scene392  Clock=1
scene392_spark            on scene392  lamp spark unlit  Flash=1
*/
// Screen 392: the front of the bomb: its clock, a hatch (316), buttons, and the lever that begins it.
#declare Ashes = 0;
#include "core_near.inc"
View(<.06,.98,4.78>, <.02,.61,6.5>, 54)
Neglect(.7, .4) Haze(<.105,.070,.088>, 26) AirGlow(<0,2.6,16>, 3.4, <1,.70,.74>*2) // the abyss is no wall
 LightPool(<0,.62,CoreFront>, .75, <1.05,1,.95>, <.6,.62,.8>)
CoreNear()
#declare LampColor = <1,.74,.42>; Gleam(<.85,1.05,CoreFront-.42>, <0,.55,CoreFront>, 1.15, 50) // the lantern's light rakes it
#if (LampOn) light_source { <-1.3,1.3,CoreFront-.3>, rgb <.5,.62,1>*.8 shadowless fade_distance .9 fade_power 2 } #end
HotspotArea("scene392to316", CoreHatchLow, CoreHatchHigh)
HotspotArea("scene392Activate", <.11,.08,CoreFront>, <.35,.77,CoreFront>)
HotspotArea("scene392Console", <.37,.12,CoreFront>, <.60,.70,CoreFront>)
Hotspot("scene392Time", object { CoreClock transform CoreClockAt })
ShowWires()
