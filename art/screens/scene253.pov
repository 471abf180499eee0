/* bake
scene253
scene253_pincers  on scene253  Pincers=1
*/
// Screen 253: what lies on the tray since the last operation.
#include "surgery.inc"
View(Placed(<-.05,1.52,-.52>, TrolleyAt), Placed(<0,TrayTop+.02,.03>, TrolleyAt), 50)
Surgery()
// A cloth lines the tray, so that steel makes no noise on it.
object { Block(<-.234,.895,-.129>, <.234,.9005,.129>, .002) texture { GreenCloth normal { average normal_map { [2 wrinkles .9 scale .09] [1 quilted .5 scale .003] } } } transform TrolleyAt }
Hotspot("scene253Tray", object { Trolley transform TrolleyAt })
HotspotGrown("scene253Pincers", object { PincersThing }, .02)
