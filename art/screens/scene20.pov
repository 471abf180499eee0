/* bake
scene20            Rim=0
scene20_open       on scene20  TruckOpen=1
scene20_rim        on scene20  Rim=1
scene20_screws     on scene20  Rim=1 Screws=1
*/
// Screen 20: behind the truck. The back door (36) with its lock (45), and the wheel without a tyre (21).
#include "truck_yard.inc"
View(<3.0,1.55,-2.75>, <.42,1.3,.75>, 66)
Yard()
Tube(<2.6,3.5,-1.6>, 1.2, z, 2.2)
#declare LampColor = Cold; Tube(Placed(<0,2.5,1.8>,GateAt), 1, x, 2)
HotspotArea("scene20to36", DoorLo, DoorHi)
HotspotGrown("scene20to45", object { LockPlate transform LockAt transform DoorAt }, .008)
HotspotGrown("scene20to21", object { TruckRim }, .015)
