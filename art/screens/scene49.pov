/* bake
scene49
scene49_dooropen  on scene49  Secured=0
scene49_door_*    on scene49  Named=1
scene49_light1    on scene49  lamp near
scene49_light2    on scene49  lamp far
scene49_light3    on scene49  lamp passage
*/
// Screen 49: the hall's end. The security door (101, and 76 when it is open), on the right the way to the bags (51).
#include "kit.inc"
#include "corridor.inc"
View(<-.70,1.42,4.75>, <.44,1.27,9.5>, 74)
Neglect(.5, 1) LightPool(<.35,1.3,9.4>, 1.7, <1.18,1.06,.90>, <.42,.60,.78>) AirGlow(SconceAt, .4, Warm*.22) Focus(1.9, 40)
union { Corridor() } SecurityPost() Reception()
object { WallCrack(.55, 1.1, 1) translate <1.36,2.25,9.494> } object { Streak(.42, 1.5, DampStain) translate <2.08,2.3,8.341> } // the mountain presses on it
#if (LampOn) light_source { <-1.5,2.3,5.6>, rgb <.16,.42,.60>*1.1 shadowless fade_distance 1.2 fade_power 2 } #end
HallLamps("near", "far", .85)
#declare LampColor = <1,.56,.20>; Called("passage") Shine(<4.1,1.95,6.9>, .85, 1.2)
#declare LampColor = ScannerEye/3; Shine(ScannerAt+<0,.08,-.28>, .9, .1)
#declare LampColor = <1,.68,.34>; Shine(SconceAt+<0,-.10,-.22>, 1.5, .5)
HotspotArea("scene49Door", <-.8,0,9.4>, <1.25,2.4,9.45>)
HotspotArea("scene49to51", <1.78,0,PassageZ.x>, <1.8,2.35,PassageZ.y>)
Hotspot("scene49Present", object { Favours rotate y*-21 translate <1.12,0,8.98> })
