/* bake
scene207_closed
scene207_sign_*   on scene207_closed  Warned=1
scene207_open     Cabinet=1
scene207_fumehood_open  on scene207_closed  Sash=1
scene207_ethanol  on scene207_open  Ethanol=1
*/
// Screen 207: the fire cabinet. Its lock is a field of lamps (225).
#declare CabinetPower = 1.3; #declare LampPower = 0; #declare ShelfPower = 0; #declare PendantPower = .6;
#include "chemistry.inc"
View(Placed(<-.12,1.36,-2.45>, FireAt), Placed(<.42,1.20,-.4>, FireAt), 62)
ChemMood(Placed(<.48,1.25,-.5>, FireAt), 1, .6)
ChemRoom()
// What the bucket of sand hangs on
union { object { Block(<-.325,1.135,-.008>, <-.275,1.225,0>, .003) } #for (I,0,1) object { Screw(.006) translate <-.3,1.212-I*.064,-.008> } #end
 object { Tubing(array[5] {<-.3,1.185,0>,<-.3,1.165,-.045>,<-.3,1.139,-.074>,<-.3,1.150,-.105>,<-.3,1.178,-.112>}, .0065) } texture { Iron } transform FireAt }
Hotspot("scene207Base", union { object { FireBody transform FireAt } object { FireDoor transform FireAt } })
HotspotGrown("scene207to225", object { FireGrid transform FireAt }, .01)
HotspotGrown("scene207List", object { ClipBoard(1) rotate z*3 translate <-.38,1.33,-.01> transform FireAt }, .005)
Hotspot("scene207Sand", cone { <-.3,.72,-.17>, .12, <-.3,1.06,-.17>, .16 transform FireAt })
Hotspot("scene207Bottles", box { <.04,.12,-.45>, <FireW-.04,1.02,-.1> transform FireAt })
HotspotGrown("scene207Ethanol", object { Item_ethanol scale 1.75 translate EthanolAt transform FireAt }, .01)
FireLamps()
