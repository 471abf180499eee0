/* bake
scene185
scene185_green_light  on scene185  Store=1
scene185_sign_*       on scene185_green_light  Named=1
scene185_light1       on scene185  lamp door *.5
scene185_door_sheet   on scene185_green_light  sprite 9 640x640 Ajar=0..1
*/
// Screen 185: before the chemicals; both wings of the door open together.
#declare Close = 1;
#include "lab_corridor.inc"
View(<.10,1.50,StoreEnd-3.6>, <.10,1.30,StoreEnd>, 58)
StoreHall()
#declare LampColor = <1,.68,.32>; Called("door") Shine(<-.3,2.4,5.9>, 1.2, 1.1)
#declare LampColor = <.72,.88,1>; Shine(<.9,2.4,4.4>, .45, 1)
EyeLight(<1.17,1.95,StoreEnd-.32>, Store)
Hotspot("scene185Door1", box { <-1.24,0,StoreEnd-.02>, <-.20,2.16,StoreEnd> })
Hotspot("scene185Door2", box { <-.20,0,StoreEnd-.02>, <.84,2.16,StoreEnd> })
Hotspot("scene185_door_sheet", box { <-1.15,0,StoreEnd>, <.75,2.08,StoreEnd+.05> })
