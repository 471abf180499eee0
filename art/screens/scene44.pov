/* bake
scene44
scene44_rim        on scene44  Rim=1 Screws=1
scene44_dooropen   on scene44  TruckOpen=1
scene44_train_*    on scene44  Sign=1
scene44_light      on scene44  lamp gate *.6
*/
// Screen 44: the end of the platform. Left the truck (20), right the gate to the train (22).
#include "truck_yard.inc"
View(<3.6,1.62,-4.9>, <1.95,1.42,2>, 70)
Yard()
#declare LampColor = Warm; Tube(<2.6,3.5,-1.6>, 1.2, z, 2.4)
Called("gate") #declare LampColor = Cold; Tube(Placed(<0,2.5,1.8>,GateAt), 1, x, 3)
HotspotGrown("scene44to20", object { Truck }, 0)
HotspotArea("scene44to22", Placed(<-.9,0,0>,GateAt), Placed(<.9,2.9,.1>,GateAt))
