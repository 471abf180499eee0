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
#include "security_room.inc"
View(<-.24,1.42,-1.75>, <-.24,1.42,2.4>, 70)
SecurityRoom() SecurityLamps()
Hotspot("scene76Notes", object { Notes })
Hotspot("scene76Bag", object { RucksackThing })
HotspotArea("scene76to77", <-2.0,.1,2.3>, <1.8,2.3,2.35>)
ClockPlaces() ScreenPlace()
