/* bake
folder scenes/scene315_assets
scene315
*/
// Screen 315: the lid of the blueprint bin, with the track in which a knob runs. The game lays discs and knob on it.
#include "kit.inc"
#include "gate_track.inc"
View(<0,0,-5>, 0, 2*degrees(atan2(.5,5)))
object { GateTrack }
object { Engraving(17, .13, .09) translate <.040,-.137,-.001> }
object { Fingered(.07) translate TrackNodes[1]+<.01,-.02,-.0006> }
#if (LampOn) light_source { <-.7,1.0,-1.3>, rgb <1,.95,.88>*.95 Wide(x*.25, y*.25, 4, 4) } #end
#if (LampOn) light_source { <1.4,-.2,-1.2>, rgb <1,.78,.76>*.22 shadowless } #end
