/* bake
scene166
scene166_door_open  on scene166  Section3=1
scene166_text_*     on scene166  Words=4
*/
// Screen 166: the door of section 3, and the dark behind it (272).
#include "bulkhead.inc"
View(Placed(<-2.2,1.7,-10.8>,Section3At), Placed(<.5,3.0,0>,Section3At), 66) Neglect(.8, 1.6)
LightPool(Placed(<1.4,2.4,-1>,Section3At), 4.6, <1.25,1.16,1>, <.40,.52,.80>)
AirGlow(Placed(<3.45,4.1,-1.75>,Section3At), .9, Warm*.30)
TheBulkhead()
#declare LampColor = <.62,.74,1>; Shine(Placed(<-1.5,1.9,-8.6>,Section3At), .9, 2.2) // or the step and the road before it are black
HotspotArea("scene166Door", Placed(<-2.2,0,.3>,Section3At), Placed(<2.2,4.4,.31>,Section3At))
