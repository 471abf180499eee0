/* bake
scene136
scene136_base_*         on scene136  Motto=1
scene136_ziptie         on scene136  Ties=1
scene136_drawer         on scene136  Drawer=1
scene136_coin           on scene136  Coin3=1
scene136_keyboard       on scene136  Keyboard=1
scene136_keycardreader  on scene136  Reader=1
scene136_light1         on scene136  lamp desk     *.5
scene136_light2         on scene136  lamp village  *.5
*/
// Screen 136: the director's office. On the left what was promised (137), ahead his desk (138).
#include "director.inc"
View(<-.32,1.5,.45>, <-.12,1.10,5>, 70)
DirectorOffice()
HotspotGrown("scene136to137", union { object { VillageThing } object { Thanks } object { Pamphlets } }, .01)
HotspotGrown("scene136to138", union { object { ComputerThing } object { SmashedComputer transform SmashedAt } object { DeskBody transform DeskAt } }, .01)
Hotspot("scene136Background", object { MottoThing })
Hotspot("scene136Shredder", object { Shredder })
