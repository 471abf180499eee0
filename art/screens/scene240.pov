/* bake
scene240
scene240_filingcabinet_open  on scene240  Files=1
scene240_films                on scene240_filingcabinet_open  Films=1
scene240_flashlight          on scene240  OnDesk=1
scene240_light1              on scene240  lamp desk *.6
*/
// Screen 240: the front desk, and the filing cabinet (268, 241).
#include "ward.inc"
#include "files_near.inc"
View(<-1.10,1.50,1.35>, <-1.80,1.165,3.8>, 57)
Neglect(.65, .7) LightPool(Placed(<.1,.9,.3>, DeskAt), 1, <1.45,1.2,1>, <.55,.72,.95>) AirGlow(Placed(<.2,1.085,.42>, DeskAt), .25, Warm*.22)
Ward(1)
object { FileFinery translate FileDrawerAt-z*.44*Files transform FileAt }
object { DeskWork }
#declare LampColor = <1,.72,.42>; Gleam(<-1.5,1.9,2.6>, <-2.1,1.1,3.6>, 1.2, 36)
Hotspot("scene240to268", object { FileCabinet(1) transform FileAt })
HotspotGrown("scene240Drawer", union { object { FilmsThing } object { NoteThing } }, .008) // open: what sticks out of it
Hotspot("scene240Files", object { PatientFiles })
HotspotGrown("scene240Flashlight", object { TorchThing }, .015)
Hotspot("scene240Flowers", object { FlowersThing })
HotspotGrown("scene240Stethoscope", object { Stethoscope rotate y*8 translate <.85,.753,.09> transform DeskAt }, .01)
HotspotGrown("scene240Bell", box { <.21,.752,.11>, <.31,.82,.21> transform DeskAt }, .015)
HotspotArea("scene240Drawers", Placed(<-.40,0,0>, FileAt), Placed(<.60,.94,0>, FileAt)) // all but the locked one
HotspotArea("scene240DeskDrawer", Placed(<.02,.55,0>, DeskAt), Placed(<.43,.70,0>, DeskAt))
HotspotArea("scene240Form", Placed(<.50,.754,.22>, DeskAt), Placed(<.82,.756,.44>, DeskAt))
