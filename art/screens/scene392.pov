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
Neglect(.7, .4) LightPool(<0,.62,CoreFront>, .75, <1.05,1,.95>, <.6,.62,.8>)
CoreNear()
#declare LampColor = <1,.74,.42>; Gleam(<.85,1.05,CoreFront-.42>, <0,.55,CoreFront>, 1.15, 50) // the lantern's light rakes it
#if (LampOn) light_source { <-1.3,1.3,CoreFront-.3>, rgb <.5,.62,1>*.8 shadowless fade_distance .9 fade_power 2 } #end
// The clock's panel, whose lamps are out, and the box from which the red wire comes
union {
 box {
  <-.173,-.060,-.0215>, <.173,.060,-.0205>
  texture {
   pigment {
    function { abs(sin(x*pi/.0098)*sin(y*pi/.0098)) }
    color_map { [.45 rgb <.012,.005,.005>] [.62 rgb <.085,.016,.012>] }
   }
   finish { specular .7 roughness .01 }
  }
  texture {
   pigment {
    gradient <.8,.5,0> scale .5 translate -x*.13
    color_map { [.30 rgbt <.5,.6,.7,1>] [.31 rgbt <.5,.6,.7,.90>] [.48 rgbt <.5,.6,.7,.96>] [.49 rgbt <.5,.6,.7,1>] }
   }
  }
  }
 object { Block(<.132,-.048,-.078>, <.212,.048,-.02>, .008) FinePaint(<.30,.20,.03>) }
 #for (S,-1,1,2) object { Screw(.007) translate <.172,S*.034,-.078> } #end transform CoreClockAt
 }
cylinder { <-.150,1.045,CoreFront-.045>, <-.088,1.078,CoreFront-.078>, .019 texture { BlackRubber } }
HotspotArea("scene392to316", CoreHatchLow, CoreHatchHigh)
HotspotArea("scene392Activate", <.11,.08,CoreFront>, <.35,.77,CoreFront>)
HotspotArea("scene392Console", <.37,.12,CoreFront>, <.60,.70,CoreFront>)
Hotspot("scene392Time", object { CoreClock transform CoreClockAt })
ShowWires()
