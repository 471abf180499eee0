/* bake
scene239
scene239_filingcabinetopen  on scene239  Files=1
scene239_door_open          on scene239  Watched=1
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
Ward(7)
HotspotArea("scene239to240", <-2.75,0,3.05>, <-.50,1.85,4.3>)
HotspotArea("scene239to242", <-.42,0,4.45>, <1.64,2.28,4.5>)
HotspotArea("lightbox", Placed(<-.5,-.24,0>, XrayAt), Placed(<.5,.24,.001>, XrayAt))
