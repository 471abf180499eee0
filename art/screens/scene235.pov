/* bake
scene235
scene235_unscrewed   on scene235  Lid=1
scene235_incomplete  on scene235  Lid=2
scene235_complete    on scene235  Lid=2 Solved=1
scene235_text_*      on scene235  Named=1
*/
// Screen 235: the laser box (210). How its mirrors stand is not seen from here.
#ifndef (Named) #declare Named = 0; #end
#include "laser_box_near.inc"
View(Placed(<-.16,.66,-1.08>, LaserAt), Placed(<.02,.11,.0>, LaserAt), 54)
EngineeringRoom() object { LaserFeed }
#if (Named) object { Drawing("laser_danger.svg", .24, .08) translate <-.20,.038,-.2805> transform LaserAt } #end
#declare LampColor = <.62,.80,1>; Gleam(Placed(<-.75,.75,-.35>, LaserAt), Placed(<-.1,.1,-.1>, LaserAt), 1.3, 40)
Hotspot("scene235to210", union { object { LaserBody } object { LaserLid translate y*.15 } transform LaserAt })
