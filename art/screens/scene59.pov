/* bake
scene59
scene59_door_*  on scene59  Named=2
*/
// Screen 59: the door of maintenance and its keypad (103).
#include "works_corridor.inc"
View(<.90,1.36,13.25>, <.05,1.12,15.6>, 74)
Neglect(.5, .7) LightPool(<.35,1.4,15.5>, 1.2, <1.1,1.04,.95>, <.65,.74,.86>) AirGlow(<.70,1.92,15.38>, .4, Warm*.25)
WorksCorridor()
Lantern(<.70,1.92,15.38>, 1.5)
union { // on the left wall: the boiler's pipes, with a gauge, and the stoker's shovel
 #for (I,0,1) object { PipeRun(array[3] {<-1.6,2.1+I*.14,-.09>,<-.42+I*.2,2.1+I*.14,-.09>,<-.42+I*.2,0,-.09>}, .038-I*.01) texture { OldCopper } } #end
 #for (I,0,2) object { Flange(.038) rotate z*90 translate <-.42,.4+I*.7,-.09> texture { OldCopper } } #end
 object { Gauge(.085, 50) translate <-.42,1.55,-.16> } object { Wheel(.09) FinePaint(<.4,.04,.03>) translate <-.42,.9,-.18> }
 rotate -y*90 translate <-1.3,0,15.5> }
object { Bucket() translate <.86,0,15.3> } object { Heap(.13, .10, 2) translate <.86,.22,15.3> }
object { TapedPicture(25, .17, .22, -4) translate <1.11,1.42,15.6> } object { TiedTag(.06, 6) scale 1.4 translate <1.02,1.1,15.6> }
object { EdgeWear(.96, 2.05, 1) translate <0,1.05,15.597> }
light_source { <0,.06,15.35>, rgb <1,.30,.05>*1.5 fade_distance .4 fade_power 2 shadowless }
#declare LampColor = <.50,.72,1>; Shine(<1.1,1.9,12.6>, .55, 2)
#declare LampColor = <1,.76,.44>; Gleam(<.55,2.6,14.5>, <-.15,1.2,15.6>, 1.5, 42)
Hotspot("scene59Door", box { <-.5,0,15.5>, <.5,2.1,15.6> })
HotspotGrown("scene59to103", box { <.72,1.14,15.49>, <.94,1.48,15.6> }, .01)
