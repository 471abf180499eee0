// The bulkhead before the bridge, as one stands at it. Open: how far its leaf has swung out, from 0 to 1.
#include "last_corridor.inc"
#ifndef (Open) #declare Open = 0; #end
View(<0,1.36,-3.0>, <0,1.22,0>, 61.93)
#declare DoorW = 1.16; #declare DoorH = 2.05;
#declare DoorLeaf = union { BridgeLeaf(17-220*min(1,Open*5)) }
union {
 BridgeFrame()
 object { DoorLeaf translate <-DoorW,0,.08> rotate -y*108*Open translate <DoorW,0,-.08> }
 translate -x*DoorW/2 }
difference { box { <-6,0,0>, <6,5,.2> } box { <-.56,.12,-1>, <.56,DoorH-.02,1> } texture { LastWall } }
union { box { <-6,1.29,-.012>, <-.74,1.35,0> } box { <.74,1.29,-.012>, <6,1.35,0> } FinePaint(LastYellow) }
box { <-6,-.1,-6>, <6,0,.2> FloorTiles(<.16,.17,.165>, <.10,.108,.11>, .40) } box { <-.80,0,-1.25>, <.80,.002,-.95> Hazard(.16) }
object { LastSign translate -z*LastZ }
#declare LampColor = <.80,.92,1>; SpotLamp(<.45,2.78,-2.2>, <.15,1.2,0>, .95, 40)
#if (Open>0) light_source { <0,1.6,1.6>, rgb <1,.79,.76>*1.1*Open fade_distance 1.6 fade_power 2 } #end
light_source { <-3,2,-6>, rgb <.03,.035,.042> shadowless }
