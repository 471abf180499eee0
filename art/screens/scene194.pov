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
#declare Dusty = 0; #declare Empty = 1; #declare SeatsLower = .17; // so that the stage's dark front stands between them and the footlights
#declare TrayFine = 150;
#include "projector_near.inc"
View(<.17,1.60,-.75>, <.17,1.49,.5>, 50) BoothMood(.4) Focus(.38, 12)
#macro Beam(From, To, R1, R2, C) #end // from behind one would only see its end, as a grey disc
#if (Far) // dirt would gather round whatever shines on the stage
#macro StageFar(N) box { <-12,-.2,-3>, <12,HallTop,-2.2> } #end
#end
// The footlights dazzle: their glow lies on the pane too, over the seats that stand before them
#for (I,4,7)
 #if (I!=6)
  #local Foot = Placed(<-2.8+I*.7,StageY+.10,StageEdge-.2>, InRoom);
  AirGlow(EyeAt+(Foot-EyeAt)*(GlassZ-.06-EyeAt.z)/(Foot.z-EyeAt.z), .13, <1,.56,.22>*.34)
 #end
#end
// Those on the stage and before it catch the footlights: the desk's front, the rims of the seats and their numbers
#declare OnStage = union { object { OnStage }
 union {
  box { <-.292,.075,.16>, <.292,1.015,.162>
   pigment { gradient y color_map { [0 rgb <.17,.058,.020>] [.5 rgb <.055,.019,.010>] [1 rgb <.022,.009,.007>] } scale 1.1 } finish { diffuse 0 emission Lit } }
  #for (S,-1,1,2) Block(<S*.25-.028,.10,.16>, <S*.25+.028,.98,.175>, .006) Block(<-.27,.53+S*.41-.035,.16>, <.27,.53+S*.41+.035,.175>, .006) #end
  pigment { gradient y color_map { [0 rgb <.34,.13,.045>] [.45 rgb <.12,.042,.018>] [1 rgb <.045,.016,.010>] } scale 1.1 }
  finish { diffuse 0 emission Lit } rotate y*12 translate <2.15,StageY,.1>
 }
 #for (J,0,1)
  #for (I,0,9)
   union {
    #for (K,0,1)
     union {
      box { <-.236+K*.018,.3,0>, <.236-K*.018,.972,.012+K*.01> }
      cylinder { 0, z*(.012+K*.01), 1 scale <.236-K*.018,.075-K*.018,1> translate y*.971 }
      pigment {
       gradient y
color_map { [.80 rgb <.05,.006,.005>] [.92 rgb <.15,.016,.011>*(1-K*.3)] [1 rgb <.46,.09,.045>*(1-K*.55)] } scale 1.05
      }
      finish { diffuse 0 emission Lit }
     }
    #end
    cylinder { z*.02, z*.026, .030 translate y*.90 pigment { rgb <.36,.20,.06> } finish { diffuse 0 emission Lit } }
    translate <-2.35+I*.6+.1*J,-SeatsLower,2.652+J*.98>
   }
  #end
 #end
}
// The plate sits on a strip of rubber, and lugs hold it to the frame. The pane is cracked from there
#macro Lug(P, Turn)
 union {
  union {
   Block(<-.032,-.012,-.017>, <0,.012,-.0115>, .002)
   Block(<-.005,-.012,-.036>, <0,.012,-.0115>, .002)
   Block(<-.005,-.012,-.036>, <.042,.012,-.0295>, .002)
   texture { Brass }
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
// the black curtain behind which one works here
union {
 #for (I,0,1) cylinder { <.024+I*.010,1,-.45+I*.006>, <.024+I*.010,2.2,-.45+I*.006>, .006 } #end
 Velvet(<.020,.008,.009>) no_shadow
}
#declare LampColor = <1,.70,.40>; Gleam(<1.15,1.3,.55>, <.95,1.55,GlassZ>, .9, 30) // on the wall, but not on the dusty pane
#declare TrayUp = object { TrayThing(Slide) translate <0,BodyTop-.195+Rise,SlotZ> }
#if (Raised) LooseTray(1, .0024) #end
HotspotGrown("tray", TrayUp, .01)
Hotspot("raised", box { <-.10,BodyTop+.005+Rise,SlotZ>, <.10,BodyTop+.055+Rise,SlotZ+.001> })
Hotspot("lowered", box { <-.10,BodyTop+.005,SlotZ>, <.10,BodyTop+.055,SlotZ+.001> })
Hotspot("slot", box { <-.2,BodyTop+.014,SlotZ-.012>, <.2,BodyTop+.6,SlotZ-.0119> })
Hotspot("scene194to196", box { <PaneLow.x+.36,PaneLow.y+.1,GlassZ-.02>, PaneHigh })
Hotspot("suctioncups", object { Suctioned })
