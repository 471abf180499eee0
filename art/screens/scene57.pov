/* bake
scene57
scene57_open    on scene57  Supplies=1 Hammer=1
scene57_door_*  on scene57  Named=1
scene57_light1  on scene57  lamp middle
*/
// Screen 57: before the supply room. Its lock wants a key.
#declare AtDoor = 1;
#include "works_corridor.inc"
#include "dark_fingers.inc"
View(<-.92,1.42,2.75>, <1.3,1.14,4.12>, 66)
Neglect(.6, .8) LightPool(<1.2,1.3,4.1>, 1.3, <1.1,1.04,.95>, <.65,.75,.88>)
#declare Chrome = texture { Chrome normal { bumps 0 } } // its waves are wider than a bicycle's tubes
WorksCorridor()
union { // what carries the bicycle's basket: stays from the hub, and a rack over the wheel
 union {
  #for (S,-1,1,2)
   object { Tubing(array[4] {<.53,.33,S*.058>,<.545,.55,S*.062>,<.60,.70,S*.075>,<.60,.728,S*.075>}, .0065) }
   cylinder { <.42,.728,S*.075>, <.64,.728,S*.075>, .0065 }
  #end
  #for (I,0,3) cylinder { <.43+I*.068,.728,-.085>, <.43+I*.068,.728,.085>, .0055 } #end cylinder { <.355,.77,0>, <.43,.728,0>, .012 } texture { Chrome } }
 cone { <0,.750,0>, .100, <0,.965,0>, .139 open scale <1,1,1.35> translate x*.535 Matt(<.045,.027,.014>) } // lined: no lamp twinkles through the willow
 rotate y*-90 rotate -z*11 translate <1.02,0,2.44> }
#declare LampColor = <.50,.72,1>; Shine(<-.5,2.2,6.4>, .75, 1.8)
#if (LampOn) light_source { <-.9,1.6,2.4>, rgb <.22,.17,.11> shadowless } #end
#if (Supplies) SupplyLamp(1.8) #end
Hotspot("scene57Door", box { <1.2,0,3.6>, <1.4,2.06,4.5> })
Hotspot("scene57Stencil", box { <1.40,1.32,-.02>, <1.62,1.53,0> transform SupplyDoorAt })
Hotspot("scene57LetterBox", box { <-.54,1.27,-.12>, <-.26,1.62,0> transform SupplyDoorAt })
