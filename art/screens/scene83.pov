/* bake
scene83_closed
scene83_open  DeskOpen=1
scene83_bag   on scene83_open  Bag=1
*/
// Screen 83: the desk's cupboard and its lock (60).
#include "office.inc"
View(<-.22,.52,1.30>, <-.22,.52,2.5>, 56)
LightPool(<-.22,.42,2.45>, .5, <1.08,1,.9>, <.42,.54,.68>)
Neglect(.35, .3)
Office()
RoundDeskLock()
#if (DeskOpen) // what the children gave her, where nobody else would see it
 object { Picture(36, .19, .14) rotate -z*4 translate <1.30,.40,.597> transform DeskAt }
#end
object { TiedTag(.04, 5) translate <.28,.47,2.90> }
#declare LampColor = <.48,.62,1>; Gleam(<-.62,.66,1.62>, <-.2,.42,2.5>, 1.2, 34) // a warm one would make the blue suitcase grey
#declare LampColor = <.45,.75,1>; Shine(<.75,.8,2.0>, .45, .7)
Hotspot("scene83Door", object { DeskDoor transform DeskDoorAt })
HotspotGrown("scene83Bag", object { BagThing }, .01)
HotspotGrown("scene83to60", box { <-.64,-.465,0>, <.64,.465,.01> transform LockOnDoor }, .01)
DeskDialPlaces()
