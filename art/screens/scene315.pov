/* bake
folder scenes/scene315_assets
scene315
*/
// Screen 315: the lid of the blueprint bin, with the track in which a knob runs. The game lays discs and knob on it.
#include "kit.inc"
#include "gate_track.inc"
#include "lab_inlays.inc"
View(<0,0,-5>, 0, 2*degrees(atan2(.5,5)))
Neglect(.4, .25) LightPool(<-.05,.03,0>, .45, <1.12,1.06,.98>, <.5,.55,.68>)
object { GateTrack } object { LidInlay }
TrackRails()
object { Engraving(17, .13, .09) translate <.040,-.137,-.001> }
object { Fingered(.07) translate TrackNodes[1]+<.01,-.02,-.0006> }
union { #for (S,-1,1,2) Block(<S*.505-.018,-.4,-.016>, <S*.505+.018,.4,0>, .007) #end VarnishedUp(<.36,.22,.10>) }
#for (I,0,3)
 union {
  Block(<0,0,-.018>, <.07,.014,0>, .003)
  Block(<0,0,-.018>, <.014,.07,0>, .003)
  texture { TrackBrass } translate -<.49,.315,0>
  Mirrored(I)
 }
#end
object { Scores(<-.45,-.3,-.0008>, <.45,.3,-.0008>, 50, .035, 5) } object { CupRing(.045, <.20,.22,.18>) rotate x*90 translate <-.33,-.17,-.0009> }
object { PinnedPaper(.105, .13, 0) rotate z*-7 translate <.335,.075,-.001> }
#if (LampOn) light_source { <-.36,.48,-.34>, rgb <1,.86,.64>*2.3 Wide(x*.08, y*.08, 4, 4) fade_distance .6 fade_power 2 } #end
#if (LampOn) light_source { <1.0,-.35,-.45>, rgb <.80,.74,1>*.5 shadowless } #end
