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
#declare Dusty = 0; #declare Empty = 1; #declare SeatsLower = .08; // so that the stage's front stands between them and the footlights
#declare TrayFine = 150;
#include "projector_near.inc"
View(<.17,1.60,-.75>, <.17,1.49,.5>, 50) BoothMood(.4) Focus(.38, 12)
#macro Beam(From, To, R1, R2, C) #end // from behind one would only see its end, as a grey disc
#if (Far) // dirt would gather round whatever shines on the stage
#macro StageFar(N) box { <-12,-.2,-3>, <12,HallTop,-2.2> } #end
#end
FootlightGlow()
// The plate sits on a strip of rubber, and lugs hold it to the frame. The pane is cracked from there
#macro Lug(P, Turn)
 union {
  union {
   Block(<-.032,-.012,-.017>, <0,.012,-.0115>, .002)
   Block(<-.005,-.012,-.036>, <0,.012,-.0115>, .002)
   Block(<-.005,-.012,-.036>, <.042,.012,-.0295>, .002)
   texture { Zinc }
  }
  object { Screw(.0065) translate <-.019,0,-.017> }
  object { Screw(.0075) translate <.025,0,-.036> }
  rotate z*Turn translate P+z*GlassZ
 }
#end
#declare PanePatch = union { object { PanePatch }
 object { Block(<.383,1.135,GlassZ-.007>, <.70,1.407,GlassZ>, .002) texture { BlackRubber } }
 Lug(<.70,1.215,0>, 0) Lug(<.70,1.335,0>, 0) Lug(<.47,1.14,0>, -90) Lug(<.62,1.14,0>, -90)
 object { PaneCracks }
}
ProjectionRoom() object { BoothFittings }
// The wall is thick: boards line the opening, and their far edges catch the light of the stage
#macro Lining(Lo, Hi, Inward)
 union {
  object { Block(Lo, Hi, .002) pigment { gradient z color_map { [0 rgb <.085,.045,.022>] [1 rgb <.15,.08,.038>] }
   scale .17 translate z*(GlassZ+.01) } finish { diffuse .55 emission Lit*.32 } }
  object { Block(<Lo.x,Lo.y,GlassZ+.178>+Inward*.007, <Hi.x,Hi.y,GlassZ+.200>+Inward*.007, .003) pigment { rgb <.30,.16,.07> }
   finish { diffuse .5 emission Lit*.45 } }
  no_shadow no_radiosity
 }
#end
Lining(<PaneLow.x-.004,PaneLow.y,GlassZ+.006>, <PaneLow.x+.006,PaneHigh.y,GlassZ+.199>, x)
Lining(<PaneHigh.x-.006,PaneLow.y,GlassZ+.006>, <PaneHigh.x+.004,PaneHigh.y,GlassZ+.199>, -x)
Lining(<PaneLow.x,PaneHigh.y-.006,GlassZ+.006>, <PaneHigh.x,PaneHigh.y+.004,GlassZ+.199>, -y)
#declare LampColor = <1,.70,.40>; Gleam(<1.15,1.3,.55>, <.95,1.55,GlassZ>, .9, 30) // on the wall, but not on the dusty pane
#declare TrayUp = object { TrayThing(Slide) translate <0,BodyTop-.195+Rise,SlotZ> }
#if (Raised) LooseTray(1, .0024) #end
HotspotGrown("tray", TrayUp, .01)
Hotspot("raised", box { <-.10,BodyTop+.005+Rise,SlotZ>, <.10,BodyTop+.055+Rise,SlotZ+.001> })
Hotspot("lowered", box { <-.10,BodyTop+.005,SlotZ>, <.10,BodyTop+.055,SlotZ+.001> })
Hotspot("slot", box { <-.2,BodyTop+.014,SlotZ-.012>, <.2,BodyTop+.6,SlotZ-.0119> })
Hotspot("scene194to196", box { <PaneLow.x+.36,PaneLow.y+.1,GlassZ-.02>, PaneHigh })
Hotspot("suctioncups", object { Suctioned })
