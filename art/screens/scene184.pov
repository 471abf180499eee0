/* bake
scene184
scene184_green_light  on scene184  Store=1
scene184_sign_*       on scene184  Named=1
scene184_light1       on scene184  lamp door *.5
scene184_light2       on scene184  lamp near *.5
*/
// Screen 184: the way to the chemicals (185). What somebody tried to save lies all over it.
#include "lab_corridor.inc"
View(<-.55,1.42,1.0>, <.15,.85,7>, 68)
LabMood(<0,.8,5.8>, 2.6)
AirBeam(<-.2,2.25,6.5>, <-.2,0,6.5>, 45, LampAmber*.14)
StoreHall()
Called("near") LabTube(<0,2.5,3.7>, z, 1.15) Called("door") AmberLamp(<-.2,2.25,6.5>, 2.2)
EyeLight(<1.17,1.95,StoreEnd-.32>, Store)
Hotspot("scene184Chemicals", object { Dropped })
Hotspot("scene184Shelves", object { Racks })
Hotspot("scene184to185", box { <-1.25,0,StoreEnd-.1>, <1.45,2.17,StoreEnd> })
HotspotArea("scene184Board", <-1.5,1.35,3.67>, <-1.47,2.11,4.83>)
