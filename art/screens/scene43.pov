/* bake
scene43
scene43_nozzle   on scene43  Nozzle=1
*/
// Screen 43: the open drawer. A rune is painted on its bottom, a nozzle lies over it.
#declare Drawer = 1;
#include "cabin.inc"
#include "drawer_near.inc"
View(Placed(<.31,.74,-.02>,DrawerAt), Placed(<.31,0,.225>,DrawerAt), 50)
LightPool(Placed(<.31,0,.26>,DrawerAt), .24, <1,.97,.92>, <.30,.36,.48>)
Cabin()
#declare LampColor = <1,.80,.52>; Gleam(Placed(<.62,.50,.02>,DrawerAt), Placed(<.29,0,.25>,DrawerAt), 1.5, 42)
#if (!Far) light_source { Placed(<-.3,.9,-.3>,DrawerAt), rgb <.08,.15,.24> shadowless } #end
#if (Nozzle) union { // what flame and fingers left on the torch: soot at its mouth, dirt in the grooves of its collar, dull and scratched brass between
 cylinder { <-.0652,.135,0>, <-.1252,.135,0>, .01615 open
  pigment { function { min(.99,max(0,(-x-.078)/.046+.55*(f_noise3d(x*70,y*90,z*90)-.5))) }
   color_map { [.10 rgbt <.03,.022,.016,1>] [.55 rgbt <.03,.022,.016,.52>] [1 rgbt <.012,.010,.009,.10>] } } }
 cylinder { y*.0008, y*.0292, .01915 open
  pigment { radial frequency 24 color_map { [0 rgbt <.05,.03,.012,.12>] [.30 rgbt <.05,.03,.012,1>] [.70 rgbt <.05,.03,.012,1>] [1 rgbt <.05,.03,.012,.12>] } } }
 cylinder { y*.05, y*.10, .00612 open } torus { .035,.00612 rotate x*90 translate <-.035,.1,0> clipped_by { box { <-.035,.1,-1>, <1,1,1> } } }
 pigment { bozo turbulence 1.2 octaves 5 scale .013 color_map { [.35 rgbt <.09,.05,.018,1>] [.62 rgbt <.09,.05,.018,.45>] [.80 rgbt <.05,.045,.022,.25>] } }
 finish { diffuse .8 } no_shadow rotate x*90 rotate y*38 translate <.30,.043,.20> transform DrawerAt #if (Far) no_image #end
} #end
Hotspot("scene43Matches", box { <.045,.01,.110>, <.112,.03,.168> transform DrawerAt })
HotspotGrown("scene43Nozzle", union { object { NozzleThing } object { DrawerRune scale .098 rotate x*90 translate <.30,.0215,.275> transform DrawerAt } }, .02)
Hotspot("scene43Photographs", box { <.05,.02,.24>, <.185,.03,.41> transform DrawerAt })
Hotspot("scene43Pencils", box { <.03,.02,.18>, <.18,.03,.235> transform DrawerAt })
Hotspot("scene43Diary", box { <.46,.02,.23>, <.59,.04,.40> transform DrawerAt })
