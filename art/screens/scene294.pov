/* bake
scene294_closed
scene294_button1  on scene294_closed  Seat=1
scene294_button2  on scene294_closed  Seat=2
scene294_button3  on scene294_closed  Seat=3
scene294_button4  on scene294_closed  Seat=4
scene294_open     BinLid=1
scene294_jack     on scene294_open  Jack=1
*/
// Screen 294: over the radiation bin; on its lid the lock (285), in it a jack.
#include "waste_lab.inc"
View(<-.50,1.78,2.52>, <-.50,.86,3.30>, 62)
LabRoom() RadiationBin()
#declare TorchSide = .2; #declare TorchBeam = 40;
TorchLight(<-.50,.85,3.2>, 1.2)
NightFill(<-.1,1.0,4.3>, 1.3, 1.6)
Hotspot("scene294to285", object { WasteLid transform LeadLidAt })
HotspotGrown("scene294Jack", object { JackThing }, .02)
Hotspot("scene294Trash", cylinder { y*.5, y*.88, .30 transform LeadBinAt })
WasteDots(transform { LeadLidAt })
