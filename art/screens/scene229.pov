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
object { LabComputer }
#declare Glass = box { GlassLo, GlassHi+z*.001 pigment { rgb .06*Lit } finish { diffuse 0 emission 1 } }
object { Glass }
object { RoomBehind(<.35,.62,1>, <.35,.75,1.1>, 3) translate <0,.37,.2> }
CloseUpLight(<.66,.88,1.12>, .55)
#declare LampColor = <.30,.72,1.2>; Shine(Middle-z*.1, .10, .15) // the tube's own light on its frame
Hotspot("glass", Glass)
Hotspot("scene229Photo", box { <-.085,.484,-.227>, <.012,.550,-.2262> })
