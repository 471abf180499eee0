/* bake
scene253
scene253_pincers  on scene253  Pincers=1
*/
// Screen 253: what lies on the tray since the last operation.
#include "surgery.inc"
View(Placed(<-.05,1.52,-.52>, TrolleyAt), Placed(<0,TrayTop+.02,.03>, TrolleyAt), 50)
Surgery()
Hotspot("scene253Tray", object { Trolley transform TrolleyAt })
HotspotGrown("scene253Pincers", object { PincersThing }, .02)
