/* bake
scene76
scene76_scraper         on scene76  Scraper=1
scene76_puzzledial      on scene76  Dial=1
scene76_bag             on scene76  Rucksack=1
scene76_extensioncable  on scene76  Lit=1
scene76_light1          on scene76  lamp clocks
scene76_light2          on scene76  lamp screens
scene76_light3          on scene76  lamp console
*/
// Screen 76: the security room as one enters. A bag hangs on the coat stand; ahead clocks and console (77).
#include "kit.inc"
#include "security_room.inc"
#include "security_near.inc"
View(<-.24,1.42,-1.75>, <-.24,1.42,2.4>, 70)
Neglect(.45, 1) LightPool(<-.2,1.35,2.2>, 2.3, <1.42,1.34,1.22>, <.95,1.0,1.02>) AirBeam(<.70,1.88,.72>, <.70,.9,.9>, 42, <.34,.24,.10>*.35)
SecurityNear() SecurityLamps()
Hotspot("scene76Notes", object { Notes })
Hotspot("scene76Bag", object { RucksackThing })
HotspotArea("scene76to77", <-2.0,.1,2.3>, <1.8,2.3,2.35>)
ClockPlaces() ScreenPlace()
