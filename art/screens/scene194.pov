/* bake
folder scenes/scene194_assets
scene194_off              Empty=1
scene194_on               Empty=1 Shining=1
scene194_tray_empty       on scene194_off  Empty=0 Tray=1
scene194_tray_blue        on scene194_off  Empty=0 Tray=1 Film=1
scene194_tray_green       on scene194_off  Empty=0 Tray=1 Film=2
scene194_tray_yellow      on scene194_off  Empty=0 Tray=1 Film=3
scene194_curtain_blue     on scene194_on  Film=1
scene194_curtain_green    on scene194_on  Film=2
scene194_curtain_yellow   on scene194_on  Film=3
scene194_suctioncups      on scene194_off  Cups=1
*/
// Close-up 194: the tray for the slides, and the window beyond it. The eye looks straight ahead, so that the slot's edge is level.
#declare Dusty = 0;
#include "projector.inc"
View(<.17,1.60,-.75>, <.17,1.49,.5>, 50)
ProjectionRoom()
#declare TrayUp = object { TrayThing(1) translate <0,BodyTop-.215+Rise,SlotZ> }
HotspotGrown("tray", TrayUp, .01)
Hotspot("raised", box { <-.10,BodyTop-.01+Rise,SlotZ>, <.10,BodyTop+.03+Rise,SlotZ+.001> })
Hotspot("lowered", box { <-.10,BodyTop-.01,SlotZ>, <.10,BodyTop+.03,SlotZ+.001> })
Hotspot("slot", box { <-.2,BodyTop+.014,SlotZ-.012>, <.2,BodyTop+.6,SlotZ-.0119> })
Hotspot("scene194to196", box { <PaneLow.x+.22,PaneLow.y+.1,GlassZ-.02>, PaneHigh })
Hotspot("suctioncups", object { Suctioned })
