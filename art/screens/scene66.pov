/* bake
scene66_closed
scene66_closed_*       on scene66_closed  Title=1
scene66_open           LidOff=1
scene66_open_*         on scene66_open  Note=1
scene66_jigsawpieces   on scene66_open  Pieces=1
scene66_closeup        LidOff=1 Near=1
scene66_closeup_*      on scene66_closeup  Note=1
*/
// Screen 66: the jigsaw box from above, and the back of its lid, on which somebody wrote.
#include "waiting_room.inc"
#ifndef (Near) #declare Near = 0; #end // the lid's back fills the view
#if (Near) #declare Eye = <0,.44,-.16>; View(Placed(Eye, LidBackAt), Placed(<0,0,.005>, LidBackAt), 56)
#else #declare Eye = <-.27,.58,-.58>; View(Placed(Eye, JigsawAt), Placed(<-.21,.02,.05>, JigsawAt), 73) #end
Neglect(.3, .3) LightPool(<3.02-.17*Near,.55,4-.02*Near>, .66-.11*Near, <1.10+.05*Near,1.02+.03*Near,.92>, <.35,.45,.65>) AirGlow(LittleLampAt+y*.2, .25, <.3,.14,.05>)
#if (Near) #declare LidBack = object { LidBack no_shadow } #end // its rim lays no stripe over the words
#declare Feast = sphere { -y*9, .1 } // only lower edges of what hangs there would be seen
WaitingRoom()
#declare LampColor = <1,.74,.45>;
#if (Near) Gleam(Placed(<.16,1.1,.10>, LidBackAt), Placed(<0,0,0>, LidBackAt), .75, 40) // from above
#else
 Gleam(<3.35,1.0,4.05>, <2.8,.5,3.95>, .55, 52)
 #if (LampOn) // under the little lamp's shade: a round, warm pool on cloth and wall, and shadows that lead away from it
  light_source {
   LittleLampAt+y*.25, rgb <1,.54,.22>*.70 spotlight point_at LittleLampAt radius 48 falloff 72
   Wide(x*.07, z*.07, 4, 4) fade_distance .34 fade_power 2
  }
  light_source { LittleLampAt+<0,.21,-.02>, rgb <1,.20,0>*.9 shadowless fade_distance .16 fade_power 2 }
 #end
#end
#if (Near) Hotspot("scene66Foreground", object { LidBack transform LidBackAt })
#else Hotspot("scene66BoxLidBack", object { LidBack transform LidBackAt })
 HotspotGrown("scene66BoxLid", union { object { JigsawTray } object { JigsawLid() transform JigsawAt } }, .01) #end
WriteBox("scene66Background", 0, 0, 1, 1)
