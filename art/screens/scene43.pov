/* bake
scene43
scene43_nozzle   on scene43  Nozzle=1
*/
// Screen 43: the open drawer. A rune is painted on its bottom, a nozzle lies over it.
#declare Drawer = 1;
#include "cabin.inc"
View(Placed(<.31,.74,-.02>,DrawerAt), Placed(<.31,0,.225>,DrawerAt), 50)
Cabin()
#if (!Far) light_source { Placed(<.3,1.2,-.3>,DrawerAt), rgb <1,.78,.5>*.5 shadowless } #end
HotspotGrown("scene43Nozzle", union { object { NozzleThing } object { DrawerRune scale .098 rotate x*90 translate <.30,.0215,.275> transform DrawerAt } }, .02)
