/* bake
scene211
scene211_slide   on scene211  Slide=1
scene211_light1  on scene211  lamp desk *.5
*/
// Screen 211: the desk: a model of balls (212), a calculator (195), a report (320), and a jar that was opened last.
#include "chemical_store.inc"
View(Placed(<.76,1.50,-.55>, DeskAt), Placed(<.74,.82,.30>, DeskAt), 64)
JarRoom()
HotspotGrown("scene211Jar", object { OpenJar }, 0)
HotspotGrown("scene211Slide", object { SlideThing }, .02)
HotspotGrown("scene211to212", object { ModelThing }, .01)
HotspotGrown("scene211to195", object { CalculatorThing }, .01)
HotspotGrown("scene211to320", object { ReportThing }, .005)
