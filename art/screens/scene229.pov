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
object { RoomBehind(<.35,.62,1>, 0, 3) translate <0,.37,.2> }
// A little warmth from the lamp on the wall, and the cold of the racks
#declare LampColor = <.82,.84,.86>; Gleam(Middle+<.30,.42,-.55>, Middle+<.12,.10,0>, .80, 48)
CloseUpLight(<.50,.78,1.15>, .40)
// From so near the photograph has faces
object { Drawing("burnt_photo_near.svg", .088, .0587) translate <0,-.0587,-.0004> rotate z*-4 translate <-.080,.5445,-.2262> }
#declare LampColor = <.30,.72,1.2>; Shine(Middle-z*.1, .10, .15) // the tube's own light on its frame
Hotspot("glass", Glass)
Hotspot("scene229Photo", box { <-.085,.484,-.227>, <.012,.550,-.2262> })
