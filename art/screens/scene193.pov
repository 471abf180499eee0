/* bake
scene193                Lid=1
scene193_lid_off        on scene193  Lid=0
scene193_switch2_off    on scene193_lid_off  Lever=1
scene193_switch2_on     on scene193_lid_off  Lever=1 Shining=1
*/
// Screen 193: the back of the machine: a switch, and a lid with the wires behind it (230).
#declare Dusty = 0; // a beam before what is blurred would keep it sharp
#declare Unshaded = 1;
#include "projector.inc"
View(<-.40,1.30,-1.38>, <.0,1.115,BackFace>, 54) BoothMood(.3) Focus(.3, 1.5)
ProjectionRoom()
#if (Lid) // its hinges are screwed on
 #for (I,0,3) object { Screw(.0042) translate <PanelX-.1535,PanelY-.126+.028*mod(I,2)+.23*int(I/2),BackFace-.043> } #end
#end
#declare PanelX = PanelX+.0105; // the game spreads its wires without perspective: from this side they would miss their plugs
WireField()
HotspotGrown("scene193to230", object { LidThing }, .005)
HotspotGrown("scene193Switch", union { object { SwitchPlate } object { SwitchLever(0) } object { SwitchLever(1) } }, .01)
