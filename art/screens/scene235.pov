/* bake
scene235
scene235_unscrewed   on scene235  Lid=1
scene235_incomplete  on scene235  Lid=2
scene235_complete    on scene235  Lid=2 Solved=1
scene235_text_*      on scene235  Named=1
*/
// Screen 235: the laser box (210). How its mirrors stand is not seen from here.
#ifndef (Named) #declare Named = 0; #end
#include "engineering.inc"
View(Placed(<-.10,.62,-1.0>, LaserAt), Placed(<.02,.10,.02>, LaserAt), 52)
EngineeringRoom()
union { object { DangerPlate } #if (Named) object { Drawing("laser_danger.svg", .24, .08) translate <-.12,-.04,-.0045> } #end translate <-.08,.078,-.276> transform LaserAt }
Hotspot("scene235to210", union { object { LaserBody } object { LaserLid translate y*.15 } transform LaserAt })
