/* bake
scene192                     Lid=1
scene192_lid_off             on scene192  Lid=0
scene192_projector_on        on scene192_lid_off  Shining=1 Lever=1
scene192_projection_blue     on scene192_projector_on  Slide=1
scene192_projection_green    on scene192_projector_on  Slide=2
scene192_projection_yellow   on scene192_projector_on  Slide=3
scene192_slide_open          on scene192  Tray=1
scene192_slide_blue          on scene192  Tray=1 Slide=1
scene192_slide_green         on scene192  Tray=1 Slide=2
scene192_slide_yellow        on scene192  Tray=1 Slide=3
scene192_suctioncups         on scene192  Cups=1
*/
// Screen 192: behind the machine: its back (193), the tray on its top (194) and the window (196).
#declare Empty = 1;
#include "projector_near.inc"
#declare ShelfLamp = object { ShelfLamp translate y*.4 } // cut by the upper edge it was half a disc without a shade: its light is enough
View(<.72,1.76,-1.75>, <.08,1.14,.6>, 60) BoothMood(.7) FootlightGlow()
ProjectionRoom() object { BoothFittings } LooseTray(Tray, .005)
// Straps hold the plate that mends the window to its frame; the old cracks run on from it
union {
 #for (I,0,1)
  object { Block(<.655,1.185+I*.135,GlassZ-.036>, <.748,1.213+I*.135,GlassZ-.011>, .003) }
  #for (K,0,1) object { Screw(.006) translate <.672+K*.058,1.199+I*.135,GlassZ-.036> } #end
  object { Block(<.425+I*.215,1.092,GlassZ-.036>, <.453+I*.215,1.180,GlassZ-.011>, .003) }
  #for (K,0,1) object { Screw(.006) translate <.439+I*.215,1.110+K*.055,GlassZ-.036> } #end
  #end
  texture { Zinc }
  }
object { PaneCracks }
WireField()
HotspotGrown("scene192to193", box { <-BodyW,.86,BackFace-.04>, <BodyW,BodyTop-.02,BackFace> }, .005)
HotspotGrown("scene192to194", box { <-.14,BodyTop,SlotZ-.05>, <.14,BodyTop+.24,SlotZ+.05> }, .015)
HotspotGrown("scene192to196", box { PaneLow-z*.02, PaneHigh }, .005)
