/* bake
scene77
scene77_scraper         on scene77  Scraper=1
scene77_puzzledial      on scene77  Dial=1
scene77_extensioncable  on scene77  Lit=1
scene77_light1          on scene77  lamp screens
*/
// Screen 77: before the far wall. Left the clocks (78), right the belt's console (40).
#include "security_room.inc"
View(<-.10,1.45,-.42>, <-.10,1.45,2.4>, 74)
SecurityRoom() SecurityLamps()
HotspotGrown("scene77Scraper", object { ScraperThing }, .015)
HotspotArea("scene77to78", <ClocksLeft-.08,1.25,2.3>, <ClocksLeft+ClockStep*4+.14,2.15,2.35>)
HotspotArea("scene77to40", <.42,.80,1.9>, <1.78,1.46,2.0>)
ClockPlaces() ScreenPlace()
HotspotGrown("scene77Phone", object { Phone }, .01)
