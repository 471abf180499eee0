/* bake
scene335
scene335_sign_*   on scene335  Words=1
scene335_light1   on scene335  lamp bulkhead
*/
// Screen 335: the second bulkhead, and before it a sign (356) and a pair of shoes.
#include "ring_hall.inc"
View(Placed(<-.35,1.5,-1.2>,BulkheadWayAt), Placed(<.10,1.30,BulkheadZ>,BulkheadWayAt), 60)
object { Underfoot } BulkheadWay() BulkheadWayLamps()
union {
 #declare RingBow = 0;
 // the dead hoop is boarded up, from floor to floor
 difference { object { RingOval(4.64, 4.87, .02) } object { RingOval(4, 6, -.056) } FinePaint(<.16,.19,.20>) no_shadow }
 #for (I,0,1) object { RingSheet(0, BulkheadZ, -29+I*235, -26+I*235, .014) FinePaint(RingPetrol) no_shadow } #end // no white wall shines through above the skirting
 #for (S,-1,1,2) // where the pipes go into the door's frame
  #for (I,0,1)
   #local T = radians(90+S*(28+4.5*I)); #local R = .088-.036*I;
   union {
    cylinder { -z*.03, z*.01, R } cylinder { -z*.07, z*.01, R*.70 }
    #for (K,0,5) sphere { <R*.84*cos(K*pi/3),R*.84*sin(K*pi/3),-.03>, R*.11 } #end
    #if (I) texture { OldCopper } #else FinePaint(<.16,.21,.23>) #end
    translate <(RingW-.10+.02*I)*cos(T),RingMid+(RingH-.10+.02*I)*sin(T),BulkheadZ>
   }
  #end
 #end
 transform BulkheadWayAt
}
Hotspot("scene335BulkheadDoor", object { SecondDoor translate z*BulkheadZ transform BulkheadWayAt })
HotspotGrown("scene335Shoes", object { Shoes transform BulkheadWayAt }, .012)
HotspotGrown("scene335to356", object { StandSign transform BulkheadWayAt }, .01)
