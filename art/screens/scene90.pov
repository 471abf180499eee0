/* bake
folder scenes/scene90_assets
scene90
scene90_labels_*             on scene90  Named=1
scene90_floor0_button        on scene90  Shining=0
scene90_floor1_button        on scene90  Shining=1
scene90_floor2_button        on scene90  Shining=2
scene90_floor0_button_over   on scene90  Held=0
scene90_floor1_button_over   on scene90  Held=1
scene90_floor2_button_over   on scene90  Held=2
scene90_keycard_sheet        on scene90  sprite 21 190x304 Card=.001..1
*/
// Screen 90: the panel of the lift. The game writes on its screen.
#include "kit.inc"
#include "lift_car.inc"
#undef Drawing // the words are paint, without depth
#macro Drawing(File, W, H) object { Decal(File, W, H) translate <W/2,H/2,0> } #end
View(<0,-.03,-1>, <0,-.03,0>, 2*degrees(atan2(.33,1))) // so that neither buttons nor the open bag cover what is used
Neglect(.35, .25) LightPool(<-.02,.03,0>, .3, <1.1,1.08,1.05>, <.5,.55,.65>)
// it fills the wall between the doors' frame and the corner
box { <-1,-1,.028>, <1,1,.04> NearPaint(CarSteel*.92) } box { <.275,-1,-1>, <.4,1,.04> NearPaint(CarSteel*.8) }
object { Block(<-1,-1,-.009>, <-.268,1,.04>, .009) texture { Zinc } }
object { LiftPanel() }

// --- What shows from near ---
object { PanelFields }
// ivory caps
#for (N,0,2)
 #if (Shining!=N)
  union {
   disc { 0, z, .018 Matt(<.62,.57,.44>) }
   object { Letters(str(N,0,0), .022, .0002) translate -z*.0004 Matt(<.01,.01,.01>) }
 translate ButtonAt[N]+z*(.009*(Held=N)-.0171) } #end #end
PanelRim(PanelScreen-<.101,.057,.008>, PanelScreen+<.101,.057,0>, .002)
union { // the reader: a hood, rails for the card, a lamp that waits
 object { Block(<-.056,.004,-.022>, <.056,.032,.014>, .006) Bakelite(<.025,.025,.028>) } box { <-.046,.006,-.0224>, <.046,.012,0> Hazard(.008) }
 #for (S,-1,1,2)
  object { Block(<S*.048-.005,-.095,0>, <S*.048+.005,.006,.016>, .003) texture { Brass } }
  object { Screw(.003) translate <S*.048,-.086,0> }
  object { Screw(.003) translate <S*.046,.022,-.022> }
 #end
 object { PilotLamp(.0045, <1,.45,.08>, 1) translate <0,.022,-.022> }
 object { Scores(<-.035,-.085,.0105>, <.035,-.015,.0105>, 30, .025, 2) } translate CardSlotAt
 }
object { EdgeWear(.515, .34, 0) translate -z*.0002 }
#declare LampColor = <.85,.95,1>; Gleam(<-.35,.45,-.5>, <0,.01,0>, 2.3, 42)
#if (LampOn) light_source { <.5,-.15,-.3>, rgb <.5,.26,.08> shadowless fade_distance .5 fade_power 2 } #end
HotspotArea("screen", PanelScreen-<.094,.050,0>, PanelScreen+<.094,.050,.001>)
HotspotArea("scene90TapKeycardSlot", CardSlotAt-<.060,.092,0>, CardSlotAt+<.060,.032,.001>)
HotspotArea("scene90_keycard_sheet", CardSlotAt-<.045,.142,0>, CardSlotAt+<.045,.002,.001>)
#for (N,0,2) HotspotArea(concat("button",str(N,0,0),"_over"), ButtonAt[N]-<.036,.032,0>, ButtonAt[N]+<.036,.032,.001>) #end
