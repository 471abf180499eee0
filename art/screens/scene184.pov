/* bake
scene184
scene184_green_light  on scene184  Store=1
scene184_sign_*       on scene184  Named=1
scene184_light1       on scene184  lamp door *.5
scene184_light2       on scene184  lamp near *.5
*/
// Screen 184: the way to the chemicals (185). What somebody tried to save lies all over it.
#include "lab_corridor.inc"
View(<-.75,1.52,-.25>, <.10,1.0,6.5>, 70)
StoreHall()
Called("near") LabTube(<-.3,2.7,2.0>, z, 0, .55)
#declare LampColor = <1,.62,.24>; Called("door") Shine(<-.3,2.35,6.3>, 1.5, 1.1)
EyeLight(<1.17,1.95,StoreEnd-.32>, Store)
Hotspot("scene184Chemicals", object { Spilt })
Hotspot("scene184Shelves", object { Racks })
Hotspot("scene184to185", box { <-1.25,0,StoreEnd-.1>, <1.45,2.17,StoreEnd> })
