/* bake
scene282
scene282_sign_*   on scene282  Named=1
*/
// Screen 282: the waste hall. On the right the door of laboratory 8 (293), ahead through the gate of lead (283).
#include "waste.inc"
View(<-.85,1.30,-.55>, <.42,1.12,4.2>, 68)
WasteHall() WasteDropped()
#if (!Named) object { Pictogram(15, .2, <.01,.008,.005>) translate <.55,2.331,-.052> transform StoreDoorAt } #end
#declare TorchBeam = 35;
TorchLight(<.7,1.0,3.7>, 1.3)
NightFill(<-.3,2.0,9>, 2.4, 2.2) NightFill(<-.4,1.7,1.8>, 1.3, 1.6)
Hotspot("scene282to293", object { Block(<0,0,-.05>, <1.1,2.5,.05>, .01) transform LabDoorAt })
HotspotArea("scene282to283", <-.86,.05,6>, <.86,2.15,6.1>)
HotspotGrown("scene282Boot", object { WasteBoot transform BootAt }, .01)
Hotspot("scene282Barrel", object { WasteBarrel(3, 1) rotate z*-90 rotate y*62 translate <-.92,.29,4.9> })
Hotspot("scene282Truck", object { HandTruck transform TruckAt })
