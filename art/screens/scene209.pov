/* bake
scene209
scene209_slide    on scene209  Slide=1
scene209_sugar    on scene209  SugarBag=1
scene209_light1   on scene209  lamp desk *.5
*/
// Screen 209: as one enters: the desk (211), the shelf with the curtain beside it (213), and a wall of jars.
#include "chemical_store.inc"
View(<.62,1.50,-.30>, <-.12,1.10,4.4>, 74)
Neglect(.45, 1) LightPool(<-1.4,1,2.6>, 1.3, <1.9,1.45,1>, <.95,1.02,1.05>) AirGlow(<-.8,1.2,4.1>, 1.1, <.05,.09,.07>)
AirGlow(<-.05,.55,2.55>, .42, <1,.62,.16>*.22)
JarRoom()
// The flask that was dropped on a Tuesday: it has not reached the floor
#declare FallingFlask = union {
 union {
  JarGlass(<.98,.80,.42>, .070, .20)
  cylinder {
   y*.008, y*.195, .066
   pigment { gradient y color_map { [0 rgbt <1,.56,.18,.82>] [1 rgbt <1,.74,.34,.96>] } scale .2 }
   finish { diffuse 0 emission .30*LampOn }
  }
  #for (I,0,11) Spark(<.045*sin(I*2.3),.02+.014*I,.045*cos(I*1.7)>, .0046, 1) #end
  torus { .070,.0045 translate y*.2 pigment { rgb <.9,.7,.4> } finish { emission .2*LampOn specular .9 roughness .01 } } // its lip
  rotate z*76 rotate y*-46 translate <.12,.03,.06> }
 object { Drum(.074, .026, .005) rotate <38,0,-64> translate <-.23,.03,-.07> texture { Brass } }
 #local S = seed(3); #for (I,0,34) #local T = pow((I+.5)/35,.8); // what was in it had begun to spill
  Spark(<.02-.34*T,.05-.21*T+.25*T*T,-.08*(1-T)>+<rand(S)-.5,rand(S)-.5,rand(S)-.5>*.17*(.25+T), .0070-.0050*rand(S), 1-.45*T*rand(S))
  #end scale 1.3 translate <-.02,.52,2.55> no_shadow }
object { FallingFlask }
// its light below it
disc {
 0, y, .42
 pigment { cylindrical scale .42 color_map { [0 rgbt <1,.6,.2,1>] [1 rgbt <1,.6,.2,.72>] } }
 finish { diffuse .3 emission .5*LampOn } translate <-.05,.0015,2.55> no_shadow
 #if (Far) no_image #end
}
object { PinnedPaper(.30, .40, 60) rotate -y*90 translate <-1.998,1.75,3.55> }
object { HungPicture(46, .52, .40, 2) rotate -y*90 translate <-1.998,1.78,2.75> }
object { OldTube(<-.2,2.5,2.3>, 1.25, x, 2, 0) }
Hotspot("scene209Shelf1", object { JarWall transform JarWallAt })
HotspotGrown("scene209Flask", union { object { FallingFlask } sphere { <-.19,.26,2.46>, .10 } }, .01)
Hotspot("scene209to211", box { <0,0,0>, <1.5,1.30,.72> transform DeskAt })
Hotspot("scene209to213", union { box { <0,.2,-.3>, <1.6,1.9,0> transform SugarShelfAt } box { <0,0,0>, <CurtainW,CurtainH,.02> transform CurtainAt } })
