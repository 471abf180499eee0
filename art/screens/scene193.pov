/* bake
scene193                Lid=1
scene193_lid_off        on scene193  Lid=0
scene193_switch2_off    on scene193  Lever=1
scene193_switch2_on     on scene193  Lever=1 Shining=1
*/
// Screen 193: the back of the machine: a switch, and a lid with the wires behind it (230).
#include "projector.inc"
View(<.02,1.19,-1.42>, <-.01,1.115,BackFace>, 46)
ProjectionRoom()
WireField()
HotspotGrown("scene193to230", object { LidThing }, .005)
HotspotGrown("scene193Switch", union { object { SwitchPlate } object { SwitchLever(0) } object { SwitchLever(1) } }, .01)
