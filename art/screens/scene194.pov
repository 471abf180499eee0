/* bake
folder scenes/scene194_assets
scene194_off
scene194_on               Shining=1
scene194_tray_empty       on scene194_off  Raised=1
scene194_tray_blue        on scene194_off  Raised=1 Slide=1
scene194_tray_green       on scene194_off  Raised=1 Slide=2
scene194_tray_yellow      on scene194_off  Raised=1 Slide=3
scene194_curtain_blue     on scene194_on  Slide=1
scene194_curtain_green    on scene194_on  Slide=2
scene194_curtain_yellow   on scene194_on  Slide=3
scene194_suctioncups      on scene194_off  Cups=1
*/
// Close-up 194: the tray for the slides, and the window beyond it. The eye looks straight ahead, so that the slot's edge is level.
#ifndef (Raised) #declare Raised = 0; #end // the tray, which the game moves by itself
#declare Dusty = 0; #declare Empty = 1;
#include "projector_near.inc"
View(<.17,1.60,-.75>, <.17,1.49,.5>, 50) BoothMood(.4)
ProjectionRoom() object { BoothFittings }
#declare LampColor = <1,.70,.40>; Gleam(<1.15,1.3,.55>, <.95,1.55,GlassZ>, .9, 30) // on the wall, but not on the dusty pane
#declare TrayUp = object { TrayThing(Slide) translate <0,BodyTop-.195+Rise,SlotZ> }
#if (Raised) LooseTray(1, .0024) #end
HotspotGrown("tray", TrayUp, .01)
Hotspot("raised", box { <-.10,BodyTop+.005+Rise,SlotZ>, <.10,BodyTop+.055+Rise,SlotZ+.001> })
Hotspot("lowered", box { <-.10,BodyTop+.005,SlotZ>, <.10,BodyTop+.055,SlotZ+.001> })
Hotspot("slot", box { <-.2,BodyTop+.014,SlotZ-.012>, <.2,BodyTop+.6,SlotZ-.0119> })
Hotspot("scene194to196", box { <PaneLow.x+.36,PaneLow.y+.1,GlassZ-.02>, PaneHigh })
Hotspot("suctioncups", object { Suctioned })
