/* bake
scene239
scene239_sign_*             on scene239  Written=1
scene239_filingcabinetopen  on scene239  Files=1
scene239_door_open          on scene239  Watched=1
scene239_window_sprayed     on scene239_door_open  Glazing=1
scene239_window_clean       on scene239_door_open  Glazing=2
scene239_flashlight         on scene239  OnDesk=1
scene239_film1              on scene239  Film=1
scene239_film2              on scene239  Film=2
scene239_film3              on scene239  Film=3
scene239_film4              on scene239  Film=4
scene239_light1             on scene239  lamp desk *.6
scene239_light2             on scene239  lamp hall *.5
*/
// Screen 239: the reception, as one enters: the front desk (240), and the hall (242) with the ward behind it.
#include "ward.inc"
View(<1.40,1.50,.50>, <-.62,1.12,6>, 70)
Neglect(.6, 1)
LightPool(Placed(<.3,.9,.3>, DeskAt), 1.3, <1.5,1.24,1>, <1.0,1.08,1.06>)
AirGlow(Placed(<.2,1.06,.4>, DeskAt), .35, Warm*.16)
AirGlow(<1.36,1.72,12.4>, .8, XrayBlue*.05)
Ward(7) object { DeskWork }
object { PinnedPaper(.19, .215, 63) translate <1.814,1.782,4.378> } // over a photograph that also lies on the floor
#if (!Written) object { Pictogram(3, .14, <.72,.80,.74>) finish { emission .25 } translate <.92,2.47,8.957> } #end
HotspotArea("scene239to240", <-2.75,0,3.05>, <-.50,1.85,4.3>)
HotspotArea("scene239to242", <-.42,0,4.45>, <1.64,2.28,4.5>)
HotspotArea("doorway", <-2.06,0,8.95>, <-1.04,2.08,9>)
HotspotArea("lightbox", Placed(<-.5,-.24,0>, XrayAt), Placed(<.5,.24,.001>, XrayAt))
HotspotArea("scene239Board", <1.78,1.42,4.4>, <2.36,2.14,4.4>)
