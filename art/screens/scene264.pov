/* bake
scene264
scene264_pipes_colored  on scene264  Coloured=1  twin
scene264_light1         on scene264  lamp ward
*/
// Screen 264: the pipe cellar. On the left the coloured pipes (267), ahead the way to the fans (265).
#include "cellar_fittings.inc"
View(<-1.30,1.46,.16>, <-2.30,1.22,3.5>, 69)
PipeCellar() CellarFittings()
WardLight() ArchLamp()
Hotspot("scene264to267", PipesArea)
HotspotArea("scene264to265", <ArchX0,0,CellarZ>, <ArchX1,2.05,CellarZ+.01>)
