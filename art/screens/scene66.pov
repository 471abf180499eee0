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
Neglect(.3, .3) LightPool(<3.00-.15*Near,.55,4.00-.02*Near>, .70-.15*Near, <1.12+.03*Near,.90+.15*Near,.66+.26*Near>, <.27,.35,.52>+<.08,.10,.13>*Near) AirGlow(LittleLampAt+y*.2, .34, <.42,.17,.045>)
#if (Near) #declare LidBack = object { LidBack no_shadow } #end // its rim lays no stripe over the words
#declare Feast = #if (Near) sphere { -y*9, .1 } #else union { // of all that hangs there, what is seen from here: it sags from its tape
 #for (I,1,3)
  union {
   box { <-.13,-.10,0>, <.13,.10,.0008> Matt(Chosen(array[3] {<.60,.57,.47>,<.56,.48,.28>,<.34,.44,.46>}, I)) }
   object { #if (I=2) Picture(37, .22, .165) #else Drawing(Chosen(array[4] {"","puppet_boat.svg","","puppet_swallow.svg"}, I), .22, .165) no_shadow #end translate <-.11,-.085,-.0015> }
   rotate <-6,0,8*sin(I*2.3+1)> translate <Chosen(array[4] {0,2.47,2.80,3.13}, I),Chosen(array[4] {0,.84,.90,.83}, I)-.09,4.386>
  }
 #end } #end
WaitingRoom()
#declare LampColor = <1,.74,.45>;
#if (Near) Gleam(Placed(<.16,1.1,.10>, LidBackAt), Placed(<0,0,0>, LidBackAt), .75, 40) // from above
#else
 Gleam(<3.35,1.0,4.05>, <2.8,.5,3.95>, .22, 52)
 #if (LampOn) // the little lamp: a warm pool on the cloth; low along the wall, where boats and blocks throw long shadows; and on the wall behind it
  light_source {
   LittleLampAt+y*.25, rgb <1,.52,.20>*.40 spotlight point_at LittleLampAt radius 48 falloff 78
   Wide(x*.07, z*.07, 4, 4) fade_distance .34 fade_power 2
  }
  light_source {
   LittleLampAt+<-.05,.15,-.10>, rgb <1,.44,.10>*2.5 spotlight point_at <2.75,.56,4.38> radius 14 falloff 30
   Wide(z*.03, y*.03, 3, 3) fade_distance .5 fade_power 2
  }
  light_source { LittleLampAt+<-.06,.24,-.06>, rgb <1,.24,.0>*5.5 shadowless fade_distance .14 fade_power 2 }
 #end
#end
#if (Near) Hotspot("scene66Foreground", object { LidBack transform LidBackAt })
#else Hotspot("scene66BoxLidBack", object { LidBack transform LidBackAt })
 HotspotGrown("scene66BoxLid", union { object { JigsawTray } object { JigsawLid() transform JigsawAt } }, .01) #end
WriteBox("scene66Background", 0, 0, 1, 1)
