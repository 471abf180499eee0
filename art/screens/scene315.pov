/* bake
folder scenes/scene315_assets
scene315
*/
// Screen 315: the lid of the blueprint bin, with the track in which a knob runs. The game lays discs and knob on it.
#include "kit.inc"
#include "gate_track.inc"
#include "lab_inlays.inc"
View(<0,0,-5>, 0, 2*degrees(atan2(.5,5)))
object { GateTrack } object { LidInlay }
#for (I,0,10) #local A = TrackNodes[val(substr(TrackEdges,I*2+1,1))]; #local B = TrackNodes[val(substr(TrackEdges,I*2+2,1))]; // the screws that hold the track
 #for (K,0,3) object { Screw(.0045) translate A+(B-A)*(.27+.46*int(K/2))+vcross(vnormalize(B-A),z)*(mod(K,2)-.5)*.042-z*.003 } #end #end
object { Engraving(17, .13, .09) translate <.040,-.137,-.001> }
object { Fingered(.07) translate TrackNodes[1]+<.01,-.02,-.0006> }
#if (LampOn) light_source { <-.30,.55,-.60>, rgb <1,.92,.80>*1.35 Wide(x*.15, y*.15, 4, 4) fade_distance .8 fade_power 2 } #end
#if (LampOn) light_source { <1.4,-.2,-1.2>, rgb <1,.78,.76>*.22 shadowless } #end
