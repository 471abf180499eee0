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
View(<-.85,1.42,StoreEnd-3.7>, <.15,1.22,StoreEnd>, 64)
LabMood(<.1,1.4,StoreEnd>, 1.6)
AirBeam(<-.2,2.25,6.5>, <-.2,0,6.5>, 45, LampAmber*.1)
StoreHall()
Called("door") AmberLamp(<-.2,2.25,6.5>, 1.7) LabTube(<0,2.5,4.6>, z, 1.0)
EyeLight(<1.17,1.95,StoreEnd-.32>, Store)
Hotspot("scene185Door1", box { <-1.24,0,StoreEnd-.02>, <-.20,2.16,StoreEnd> })
Hotspot("scene185Door2", box { <-.20,0,StoreEnd-.02>, <.84,2.16,StoreEnd> })
Hotspot("scene185_door_sheet", box { <-1.15,0,StoreEnd>, <.75,2.08,StoreEnd+.05> })
HotspotArea("scene185Suits", <1.24,.12,6.0>, <1.5,1.82,7.2>)
HotspotArea("scene185Canisters", <-1.46,0,6.43>, <-1.23,1.14,6.97>)
HotspotArea("scene185Bottles", <1.0,.42,7.1>, <1.42,.80,7.3>)
