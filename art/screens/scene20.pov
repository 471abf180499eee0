/* bake
scene20            Rim=0
scene20_open       on scene20  TruckOpen=1
scene20_rim        on scene20  Rim=1
scene20_screws     on scene20  Rim=1 Screws=1
*/
// Screen 20: behind the truck. The back door (36) with its lock (45), and the wheel without a tyre (21).
#include "platform.inc"
#include "platform_near.inc"
#include "platform_dusk.inc"
View(Placed(<2.66,1.55,-2.75>,TruckAt), Placed(<.42,1.3,.75>,TruckAt), 66)
PlatformEnd() object { TrainLight }
Neglect(.7, .9) LightPool(Placed(<.4,1.4,.2>,TruckAt), 2.3, <1.15,1.08,1>, <.72,.82,1>) AirGlow(Placed(WorkLampAt,TruckAt), .35, <1,.6,.28>*.3)
Hotspot("scene20to36", object { box { DoorLo, DoorHi } transform TruckAt })
HotspotArea("scene20to22", WayAt-x*.9, WayAt+<.9,2.7,.01>)
HotspotGrown("scene20to45", object { LockPlate transform LockAt transform DoorAt transform TruckAt }, .008)
HotspotGrown("scene20to21", object { TruckRim transform TruckAt }, .015)
