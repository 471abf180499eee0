/* bake
folder scenes/scene142_assets
scene142  hole Lit=1
*/
// Close-up 142: the director's computer, straight on. The game draws what its glass shows.
#ifndef (Lit) #declare Lit = 0; #end
#include "kit.inc"
#include "director_computer.inc"
#declare Middle = (GlassLo+GlassHi)/2;
View(Middle-z*.78, Middle, 39.5)
object { DirectorComputer }
#declare Glass = box { GlassLo, GlassHi+z*.001 pigment { rgb .06*Lit } finish { diffuse 0 emission 1 } }
object { Glass }
object { RoomBehind(<1,.62,.35>, <1,.55,.2>, 2) translate <0,.37,.2> }
CloseUpLight(<1.15,.88,.60>, .6)
#declare LampColor = <.25,1,.65>; Shine(Middle-z*.1, .10, .15) // the tube's own light on its frame
Hotspot("glass", Glass)
