/* bake
scene91_assets/scene91
*/
// Close-up 91: the grid of pipes, on which the game lays the loose ones.
#include "boiler_room.inc"
#undef RustRun
#macro RustRun(W, H) // so near to the embers, rust has to be darker, or it glows
 box {
  <-1,-1,0>, <1,0,.0001>
  pigment {
   spherical turbulence <.35,.12,0> octaves 5
   color_map { [.1 rgbt <.030,.016,.010,1>] [.9 rgbt <.030,.016,.010,.35>] }
  } scale <W*.75,H,1> no_shadow
 }
#end
#include "water_panels_near.inc"
#declare Cell = <.245766,.240563,.243>;          // in pictures' heights
#declare GridAt = <.11043*1.6, 1-.02511, 0>;     // its upper left corner
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
Neglect(.6, .5) LightPool(<.75,.55,0>, .8, <1.15,1.1,1>, <.6,.6,.7>)
#declare Studs = union { // they hold the plates at their corners
 #for (I,1,4)
  #for (J,1,3)
   union {
    cylinder { -z*.004, z*.02, .064 texture { Iron } }
    object { Screw(.047) translate -z*.004 }
    translate <I,-J,.02>
   }
  #end
 #end
}
union { object { GridPlate } object { GridFinery } object { Studs } scale Cell translate GridAt }
object { BrickFace(1.1, .7) scale 1.6 translate <.8,.5,.07> }
BoilerGleam(<.8,.5,0>, 1.2)
WriteBox("grid", GridAt.x/1.6, 1-GridAt.y, GridAt.x/1.6+5*Cell.x/1.6, 1-GridAt.y+4*Cell.y)
