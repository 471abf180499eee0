/* bake
scene207_closed
scene207_sign_*   on scene207_closed  Warned=1
scene207_open     Cabinet=1
scene207_fumehood_open  on scene207_closed  Sash=1
scene207_ethanol  on scene207_open  Ethanol=1
*/
// Screen 207: the fire cabinet. Its lock is a field of lamps (225).
#include "chemistry.inc"
View(Placed(<.40,1.30,-2.35>, FireAt), Placed(<.46,1.12,-.4>, FireAt), 56)
ChemRoom()
Hotspot("scene207Base", union { object { FireBody transform FireAt } object { FireDoor transform FireAt } })
HotspotGrown("scene207to225", object { FireGrid transform FireAt }, .01)
HotspotGrown("scene207Ethanol", object { Item_ethanol scale 1.75 translate EthanolAt transform FireAt }, .01)
FireLamps()
