/* bake
scene126
scene126_fuseboxopen  on scene126  BoxOpen=1
*/
// Screen 126: the dark hallway. A slab hangs on a table, books and a jack; beneath it one gets to the end (127).
#include "kit.inc"
#include "items/electric.inc"
#include "dark_hall.inc"
#include "wear.inc"
View(<.12,1.30,.75>, <-.02,1.17,5>, 72)
DarkHall()
union { #declare WoodTint = <1.6,1.4,1.1>; // a wedge and a plank between jack and slab
 prism { linear_spline -.09, .09, 4, <-.15,0>, <.13,0>, <-.15,.143>, <-.15,0> rotate -x*90 BoardTexture(<.3,.1,.2>) translate <.58,1.33,3.34> }
 object { Board(<-.36,0,-.12>, <.34,.062,.12>) rotate -z*27 translate <.58,1.396,3.34> } }
object { Chunk(3) scale <.3,.3,.5> rotate <15,25,-35> ConcreteOf(.55) translate <.99,1.33,3.6> }
union { object { LostPlaster(1.3, .95) translate <3.1,2.15,0> } object { WallCrack(1.3, 1.5, 0) translate <2.9,1.05,-.006> } object { Blots(2.2, 2.4, 0) translate <2.2,1.1,0> }
 #for (I,0,1) object { Film("handprint.svg", .12, .15) rotate -z*(20+I*15) translate <3.0+I*.45,.85-I*.12,-.001> } #end WallRun(<1,1.75,0>, <2.6,1.75,0>, 1) rotate -y*90 translate -x*1.05 }
union { object { LostPlaster(1.2, 1.1) translate <-3.15,1.6,0> } object { WallCrack(1, 1.3, 1) translate <-2.6,.7,0> } object { WallCrack(1, 1, 2) translate <-2.6,2.1,0> } object { Blots(2, 2.4, 3) translate <-2.3,1.2,0> } rotate y*90 translate x*1.05 }
object { Film("footprints.svg", .6, 2.4) rotate x*90 translate <-.45,.001,4.2> }
StickLight(<-.12,1.02,2.6>, .95, <.3,2.0,1.2>)
#declare LampColor = <1,.50,.20>; Shine(<.2,1.9,7.0>, .9, .9) // they also reach the end, over the broken ceiling
HotspotShape("scene126Rubble", array[6] { <-1.0,2.5,2.4>, <1.0,2.5,2.4>, <1.0,0,2.9>, <.1,0,2.9>, <.1,1.5,2.9>, <-1.0,2.1,2.7> })
HotspotShape("scene126to127", array[5] { <-1.05,2.1,2.7>, <.1,1.5,2.9>, <.1,0,2.9>, <-.1,0,1.9>, <-1.05,0,1.9> })
Hotspot("scene126Jack", object { Jacked translate <.16,0,3.0> })
