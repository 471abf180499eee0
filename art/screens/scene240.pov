/* bake
scene240
scene240_filingcabinet_open  on scene240  Files=1
scene240_flashlight          on scene240  OnDesk=1
scene240_light1              on scene240  lamp desk *.6
*/
// Screen 240: the front desk, and the filing cabinet (268, 241).
#include "ward.inc"
View(<-1.18,1.55,1.05>, <-2.02,1.06,4>, 56)
Ward(1)
Hotspot("scene240to268", object { FileCabinet(1) transform FileAt })
Hotspot("scene240Files", object { PatientFiles })
HotspotGrown("scene240Flashlight", object { TorchThing }, .015)
Hotspot("scene240Flowers", object { FlowersThing })
HotspotGrown("scene240Bell", box { <.21,.752,.11>, <.31,.82,.21> transform DeskAt }, .015)
