/* bake
scene126
scene126_fuseboxopen  on scene126  BoxOpen=1
*/
// Screen 126: the dark hallway. A slab hangs on a table, books and a jack; beneath it one gets to the end (127).
#include "kit.inc"
#include "items/electric.inc"
#include "dark_hall.inc"
View(<-.22,1.10,.75>, <.10,1.08,5>, 76)
Neglect(.45, 1) AirBeam(<.3,3.3,5.0>, <-.5,0,5.3>, 20, FromRoof*.22)
DarkHall()
union { // the heap behind the table: lumps of the floor above
 #local S = seed(17);
 #for (Row,0,3)
  #for (I,0,8-Row)
   #local A = radians(178+(I+.5*mod(Row,2)+.5*rand(S))*100/(8-Row)); #local T = .98-.21*Row; #local R = .165+.06*rand(S);
   object { FloorLump(I*3+Row, R) rotate <70*(rand(S)-.6),360*rand(S),70*(rand(S)-.5)> translate <1+.8*T*cos(A),.5*(1.13-T)+.06,4.42+.8*T*sin(A)> }
  #end
 #end
}
StickLight(<-.45,.55,2.3>, 1.5) JunctionLight(<-.7,1.5,.2>, <.5,1.2,3.3>, 1.9, 23)
#include "fine_shadows.inc"
#if (LampOn) // night falls in through a wide hole, so the hanging slab's shadow has a soft edge
 light_source { <.3,3.3,5.0>, rgb FromRoof*2.2 spotlight point_at <-.6,.4,5.3> radius 8 falloff 42 fade_distance 3.05 fade_power 2 Wide(<.5,0,1.4>, y, 9, 1) }
#end
#declare LampColor = FromJunction; Shine(<-.3,1.8,7.4>, .6, .8) // it also reaches the end
NightFill(<0,2,1.5>, .6, 2)
HotspotShape("scene126Rubble", array[6] { <-1.0,2.5,2.4>, <1.0,2.5,2.4>, <1.0,0,2.9>, <.1,0,2.9>, <.1,1.5,2.9>, <-1.0,2.1,2.7> })
HotspotShape("scene126to127", array[5] { <-1.05,2.1,2.7>, <.1,1.5,2.9>, <.1,0,2.9>, <-.1,0,1.9>, <-1.05,0,1.9> })
Hotspot("scene126Jack", object { Jacked translate <.16,0,3.0> })
Hotspot("scene126Suitcase", object { Suitcase(.52, .38, .17, <.24,.09,.035>) rotate y*-52 translate <-.88,0,2.75> })
HotspotShape("scene126Props", array[6] { <.72,0,2.45>, <.79,1.15,2.45>, <.88,1.45,2.28>, <1.0,1.85,2.05>, <1.05,1.85,1.85>, <1.05,0,1.85> })
