/* bake
scene264
scene264_pipes_colored  on scene264  Coloured=1  twin
scene264_light1         on scene264  lamp ward
*/
// Screen 264: the pipe cellar. On the left the coloured pipes (267), ahead the way to the fans (265).
#include "cellar_fittings.inc"
#include "pipe_wall_near.inc"
View(<-1.30,1.46,.16>, <-2.30,1.22,3.5>, 69)
PipeCellar() CellarFittings()
WardLight() ArchLamp()
Neglect(.6, .9)
LightPool(<-2.7,1.1,3.4>, 2.0, <1.16,1.10,1.0>, <.66,.80,.84>)
AirBeam(<-3.5,3.4,3.2>, <-3.1,0,2.7>, 18, <.45,1.0,.72>)
Hotspot("scene264to267", PipesArea)
HotspotArea("scene264to265", <ArchX0,0,CellarZ>, <ArchX1,2.05,CellarZ+.01>)
