/* bake
folder scenes/scene229_assets
scene229  hole Lit=1
*/
// Close-up 229: the laboratories' computer, straight on. The game draws what its glass shows.
#ifndef (Lit) #declare Lit = 0; #end
#include "kit.inc"
#include "lab_computer.inc"
#declare Middle = (GlassLo+GlassHi)/2;
View(Middle-z*.78, Middle, 39.5)
Neglect(.5, .2)
object { LabComputer }
#declare Glass = box { GlassLo, GlassHi+z*.001 pigment { rgb .06*Lit } finish { diffuse 0 emission 1 } }
object { Glass no_reflection } // or the handles would be transparent where they mirror it
object { RoomBehind(<.35,.62,1>, <.35,.75,1.1>, 3) translate <0,.37,.2> }
// Warm from the lamp on the wall, cold from the racks
#declare LampColor = <1,.60,.28>; Gleam(Middle+<.30,.42,-.55>, Middle+<.12,.10,0>, .95, 48)
CloseUpLight(<.50,.78,1.15>, .40)
// Worn where hands pulled it out of its rack; tape that held more photographs
object { Tape(.044, .013) rotate z*-38 translate <.188,.556,-.2263> } object { Tape(.036, .013) rotate z*24 translate <.196,.510,-.2263> }
union {
 object { EdgeWear(.058, .30, 1) translate <-.222,.375,-.2256> }
 object { EdgeWear(.058, .30, 2) translate <.222,.375,-.2256> }
 object { EdgeWear(.50, .052, 3) translate <0,.546,-.2256> }
 object { EdgeWear(.50, .07, 1) translate <0,.190,-.2256> }
}
// Its handles are bound with tape against the cold, and from so near the photograph has faces
#for (S,-1,1,2)
 union {
  #for (I,0,12) torus { .0066, .0027 scale <1,1.7,1> rotate <4,0,S*5> translate y*(.330+I*.0075) } #end
  cylinder { y*.328, y*.422, .0086 }
  pigment { bozo scale .006 color_map { [0 rgb <.035,.032,.030>] [1 rgb <.085,.075,.065>] } } normal { granite .15 scale .003 }
  finish { diffuse .8 specular .08 roughness .08 } translate <S*.224,0,-.262>
 }
#end
object { Drawing("burnt_photo_near.svg", .088, .0587) translate <0,-.0587,-.0004> rotate z*-4 translate <-.080,.5445,-.2262> }
object { Sticker(6, .013) translate <-.226,.197,-.2262> }
#declare LampColor = <.30,.72,1.2>; Shine(Middle-z*.1, .10, .15) // the tube's own light on its frame
Hotspot("glass", Glass)
Hotspot("scene229Photo", box { <-.085,.484,-.227>, <.012,.550,-.2262> })
