/* bake
scene57
scene57_open    on scene57  Supplies=1 Hammer=1
scene57_door_*  on scene57  Named=1
scene57_light1  on scene57  lamp middle
*/
// Screen 57: before the supply room. Its lock wants a key.
#include "works_corridor.inc"
View(<-.92,1.42,2.75>, <1.3,1.14,4.12>, 66)
Neglect(.6, .8) LightPool(<1.2,1.3,4.1>, 1.3, <1.1,1.04,.95>, <.65,.75,.88>)
WorksCorridor()
union { // round the door, in its own measures
 Called("middle") Lantern(<1.18,1.86,-.23>, 1.9)
 object { ClipBoard(1) rotate z*4 translate <1.06,1.22,-.012> } object { TapedPicture(2, .2, .2, -6) translate <1.52,1.42,-.01> }
 object { LetterBox(<.04,.11,.09>) translate <-.52,1.28,-.01> }
 #for (I,0,2) object { CementBag(I) rotate y*(8*sin(I*4)) translate <-.52,I*.125,-.32> } #end
 object { Bucket() translate <-.42,.385,-.3> } object { PowderHeap(.3, .05, 1) translate <-.05,0,-.4> }
 object { WallCrack(.7, .9, 1) translate <1.6,2.0,-.01> } object { LostPlaster(.5, .4) translate <-.95,1.85,-.01> }
 transform SupplyDoorAt }
#declare LampColor = <.50,.72,1>; Shine(<-.5,2.2,6.4>, .75, 1.8)
#if (LampOn) light_source { <-.9,1.6,2.4>, rgb <.22,.17,.11> shadowless } #end
#if (Supplies) SupplyLamp(1.8) #end
Hotspot("scene57Door", box { <1.2,0,3.6>, <1.4,2.06,4.5> })
