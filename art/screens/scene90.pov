/* bake
folder scenes/scene90_assets
scene90
scene90_labels_*             on scene90  Named=1
scene90_floor0_button        on scene90  Shining=0
scene90_floor1_button        on scene90  Shining=1
scene90_floor2_button        on scene90  Shining=2
scene90_floor0_button_over   on scene90  Held=0
scene90_floor1_button_over   on scene90  Held=1
scene90_floor2_button_over   on scene90  Held=2
scene90_keycard_sheet        on scene90  sprite 21 190x304 Card=.001..1
*/
// Screen 90: the panel of the lift. The game writes on its screen.
#include "kit.inc"
#include "lift_car.inc"
View(<0,-.03,-1>, <0,-.03,0>, 2*degrees(atan2(.33,1))) // so that neither buttons nor the open bag cover what is used
box { <-1,-1,.028>, <1,1,.04> FinePaint(CarSteel*.8) } #for (I,0,1) object { Block(<.285-I*.64,-1,-.002>, <.355-I*.64,1,.03>, .012) FinePaint(CarSteel*.85) } #end // the wall, and its ribs
object { LiftPanel() }
CloseUpLight(<.95,1,1>, .8)
HotspotArea("screen", PanelScreen-<.094,.050,0>, PanelScreen+<.094,.050,.001>)
HotspotArea("scene90TapKeycardSlot", CardSlotAt-<.060,.092,0>, CardSlotAt+<.060,.032,.001>)
HotspotArea("scene90_keycard_sheet", CardSlotAt-<.045,.142,0>, CardSlotAt+<.045,.002,.001>)
#for (N,0,2) HotspotArea(concat("button",str(N,0,0),"_over"), ButtonAt[N]-<.036,.032,0>, ButtonAt[N]+<.036,.032,.001>) #end
