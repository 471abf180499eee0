/* bake
scene82            CabinGone=1
scene82_dw         on scene82            CabinGone=0
scene82_dw_open    on scene82            Lid=1
scene82_desk_open  on scene82            DeskOpen=1
scene82_bag        on scene82_desk_open  Bag=1
scene82_light1     on scene82  lamp desk *.6
scene82_light2     on scene82  lamp tube
scene82_light3     on scene82  lamp hall
*/
// Screen 82: through the broken wall. Left the teacher's desk (318), behind it the rest of the office (84).
#include "office_hatch.inc"
#include "round_the_note.inc"
View(<.52,1.48,-.22>, <.18,1.12,4>, 72)
Neglect(.6, 1) LightPool(<-.4,.9,2.8>, 1.3, <1.3,1.15,.92>, <.62,.74,.85>)
AirGlow(WorkLampAt, .5, <1,.62,.25>*.3)
#macro OfficeLamps() FrontLamps() object { WorkLamp } object { RoundPanel } #end
Office() object { RoundPoster } RoundDeskLock() object { RoundTheNote }
object { Drawing("ring_note_far.svg", .34, .238) rotate x*90 translate y*.0015 no_shadow transform NoteAt }
object { TiedTag(.04, 5) translate <.28,.47,2.90> } // on the card index
// on the cabinet's side: its pressed frame, and a drawing that stayed
union { #for (S,0,1) Block(<1.91,.20+S*1.12,2.634>, <2.41,.212+S*1.12,2.645>, .003) Block(<1.91+S*.488,.20,2.634>, <1.922+S*.488,1.332,2.645>, .003) #end FinePaint(<.21,.235,.195>) }
object { TapedPicture(32, .20, .16, 6) translate <2.06,.98,2.638> }
#declare LampColor = <1,.64,.28>; Shine(WorkLampAt+<0,0,-.25>, 2.0, .5)
#declare LampColor = <1,.72,.38>; Called("desk") Gleam(LampSpot+<-.1,1.1,-.75>, <-.55,.7,2.7>, 1.6, 52)
Hotspot("scene82to318", union { object { DeskBody transform DeskAt } object { Computer } box { LampSpot-<.1,0,.1>, LampSpot+<.1,.5,.1> } })
HotspotArea("scene82to84", <.22,.1,3.45>, <2.4,2.5,3.46>)
Hotspot("scene82Index", object { CardIndex translate <.17,0,2.93> })
Hotspot("scene82Globe", object { Globe rotate y*40 translate <2.15,1.40,3.0> })
DeskDialPlaces()
