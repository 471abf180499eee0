/* bake
scene211
scene211_slide   on scene211  Slide=1
scene211_page2   on scene211  OpenPage=1
scene211_page3   on scene211  OpenPage=2
scene211_light1  on scene211  lamp desk *.5
*/
// Screen 211: the desk: a model of balls (212), a calculator (195), a report (320), and a jar that was opened last.
#include "chemical_store.inc"
View(Placed(<.60,1.42,-.62>, DeskAt), Placed(<.73,.90,.32>, DeskAt), 66)
StoreMood(Placed(<.75,.8,.25>, DeskAt), .65, .4) AirGlow(Placed(<.63,.92,.52>, DeskAt), .2, <.3,.16,.03>)
JarRoom()
#declare LampColor = <1,.76,.46>; Gleam(Placed(<1.0,1.5,0>, DeskAt), Placed(<.55,.75,.25>, DeskAt), 1, 42)
HotspotGrown("scene211Jar", object { OpenJar }, 0)
HotspotGrown("scene211Slide", object { SlideThing }, .02)
HotspotGrown("scene211to212", object { ModelThing }, .01)
HotspotGrown("scene211to195", object { CalculatorThing }, .01)
HotspotGrown("scene211to320", object { ReportThing }, .005)
