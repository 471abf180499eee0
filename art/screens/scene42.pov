/* bake
scene42
scene42_drawer   on scene42         Drawer=1
scene42_nozzle   on scene42_drawer  Nozzle=1
*/
// Screen 42: at the desk. A letter lies on it (317), below is the drawer (43).
#include "cabin.inc"
#include "cabin_things.inc"
View(<1.12,1.46,.28>, <1.42,.85,1.50>, 66) // past the wardrobe's doors, open or not
Neglect(.3, .5) LightPool(<1.38,.8,1.5>, .75, <1.3,1.2,1.05>, <.40,.50,.68>)
AirBeam(Placed(<1.02,1.19,.42>,DeskAt), Placed(<1.0,.7,.40>,DeskAt), 42, <1,.65,.28>*.3)
Cabin()
object { LeftOnDesk }
#declare LampColor = <1,.80,.50>; Gleam(Placed(<.95,1.10,.36>,DeskAt), Placed(<.55,.77,.26>,DeskAt), 2.6, 66)
Hotspot("scene42to43", union { object { DrawerThing } object { DrawerBox translate <.30,.585,-.34> transform DeskAt } })
HotspotGrown("scene42to317", object { LetterThing }, .008)
HotspotGrown("scene42Books", box { <.33,0,.44>, <.57,.10,.62> translate y*.7761 transform DeskAt }, .005)
