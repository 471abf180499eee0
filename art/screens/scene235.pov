/* bake
scene235
scene235_unscrewed   on scene235  Lid=1
scene235_incomplete  on scene235  Lid=2
scene235_complete    on scene235  Lid=2 Solved=1
scene235_text_*      on scene235  Named=1
*/
// Screen 235: the laser box (210). How its mirrors stand is not seen from here.
#include "laser_box_near.inc"
View(Placed(<-.50,.60,-1.0>, LaserAt), Placed(<.01,.16,.0>, LaserAt), 56)
Neglect(.5, .4) LightPool(Placed(<0,.1,0>, LaserAt), .48, <1.15,1.05,.92>, <.55,.62,.82>) Focus(.3, 1.7)
EngineeringThings() object { LaserFeed } object { LeftAtBox } LaserWarning()
#declare LampColor = <1,.76,.48>; Gleam(Placed(<.10,1.15,-.70>, LaserAt), Placed(<.05,.12,.05>, LaserAt), 2.3, 44)
#declare LampColor = <.45,.68,1>; Gleam(Placed(<-.95,.55,-.25>, LaserAt), Placed(<-.1,.1,-.1>, LaserAt), 1.1, 45)
Wash(<-1,BeamY,BeamZ>, <.7,.04,.02>, .22)
Hotspot("scene235to210", union { object { LaserBody } object { LaserLid translate y*.15 } transform LaserAt })
