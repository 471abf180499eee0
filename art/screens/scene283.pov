/* bake
scene283
scene283_sign_*   on scene283  Named=1
*/
// Screen 283: past the gate. Ahead the soldiers' store (304), on the left the barrels (284).
#include "waste.inc"
#include "soft.inc"
#include "waste_near.inc"
View(<1.05,1.30,6.75>, <-1.50,1.00,12.4>, 66)
WasteHall() WasteBarrels() HotMess()
TorchLight(<-1.3,.9,11.2>, 1.4)
NightFill(<-2.6,2.0,10.2>, 1.0, 2) NightFill(<.9,1.3,9.4>, 1.5, 1.4)
Hotspot("scene283to304", object { Block(<0,0,-.05>, <1.1,2.5,.05>, .01) transform StoreDoorAt })
HotspotArea("scene283to284", <-4.5,-.2,10.9>, <-1.75,1.75,11>)
Hotspot("scene283Barrel", object { WasteDrum transform OpenBarrelAt })
