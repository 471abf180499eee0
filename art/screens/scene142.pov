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
object { DirectorComputer clipped_by { object { CrackEnd inverse } } }
Neglect(.5, .15)
object { PinnedPaper(.05, .07, 0) rotate z*7 translate <-.243,.30,-.2265> } object { Label(27, .056, .056) rotate -z*8 translate <.193,.335,-.2265> }
#declare Glass = box { GlassLo, GlassHi+z*.001 pigment { rgb .06*Lit } finish { diffuse 0 emission 1 } }
object { Glass }
object { RoomBehind(<.62,.16,.07>, <1,.55,.2>, 2) translate <0,.37,.2> }
light_source { <-.55,.65,-.6>, rgb <1.15,.85,.52>*1.7 fade_distance .5 fade_power 2 Wide(x*.1, y*.1, 4, 4) } light_source { <.9,0,-.8>, rgb <.06,.11,.15> shadowless }
#declare LampColor = <.25,1,.65>; Shine(Middle-z*.1, .10, .15) // the tube's own light on its frame
Hotspot("glass", Glass)
