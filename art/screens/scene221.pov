/* bake
scene221
scene221_redlight            on scene221  Pilot=1
scene221_greenlight          on scene221  Pilot=2
scene221_networkcard_broken  on scene221  Card=1
scene221_networkcard_fixed   on scene221  Card=2
scene221_lighterfluid        on scene221  Fluid=1
scene221_text_*              on scene221  Named=1
scene221_light1              on scene221  lamp desk
scene221_light2              on scene221  lamp aisle
scene221_light3              on scene221  lamp bank
*/
// Screen 221: the server room as one enters: the desk (222), the aisle (226), the bank with the network (223).
#include "network_near.inc"
#include "servers_far.inc"
#include "fallen_tape.inc"
View(<.50,1.50,-2.45>, <.02,1.20,2.2>, 66)
Neglect(.45, 1) LightPool(<.4,1,2.2>, 2.6, <1.35,1.3,1.25>, <1,1,1>) AirGlow(<-1.53,1.42,2.02>, .5, <1,.62,.3>*.3) AirGlow(<-.14,2.12,8.8>, .7, <1,.55,.22>*.45)
RoomItself() WorkDesk() Bank() object { SlotFittings } Aisle()
// The floor is too dull to mirror what is so far away: it sees a plain wall of felt instead
union { BehindAisle() FarWall() no_reflection }
box { <-3.1,0,8.94>, <3.1,2.42,8.95> Felted(<.085,.10,.105>) no_image no_shadow no_radiosity }
DeskLight(3.3) SlotLight()
Called("aisle") ColdLight(<0,2.2,5.6>, 2.6)
Called("bank") ColdLight(<1.5,2.4,.7>, 1.9)
union { FarLamp(2.2) no_reflection }
// on what the desk's lamp has at its back: its own shade, and her cardigan
#if (LampOn) light_source { <-1.30,1.62,.45>, rgb <.55,.50,.46> shadowless fade_distance .7 fade_power 2 } #end
#if (LampOn) light_source { <-1.44,ShelfOnDesk+.52,1.76>, rgb <1,.72,.60>*2.2 shadowless fade_distance .12 fade_power 2 } #end // and on the lamp's red shade
// The tubes were never mended
OldTube(<-1.75,2.62,1.5>, 1.3, x, 2, 0) OldTube(<1.95,2.62,1.6>, 1.3, x, 3, 0)
// A reel fell, and rolled as far as its tape let it
object { Reel(.092) scale 1.15 rotate x*78 rotate y*20 translate <.60,.045,1.22> }
object { FallenTape }
object { PinnedAtDesk }
// What she tore from the wall she burnt in the bin
union { object { Blot(.34, <.008,.008,.010>, .9, 3) translate y*.002 } object { Bucket() scale 1.25 } cylinder { y*.24, y*.25, .165 texture { Dark } }
 #local S = seed(6);
 #for (I,0,15)
  object {
   Sheetlet(.13, .10) translate <-.065,-.05,0> rotate <60+60*rand(S),0,0> rotate <0,360*rand(S),40*rand(S)-20>
   translate <.10*(rand(S)*2-1),.27+.05*rand(S),.10*(rand(S)*2-1)>
  #if (mod(I,3))
   texture {
    pigment { bozo turbulence 1 scale .06 color_map { [.45 rgb .008] [.6 rgb <.10,.045,.015>] [.8 rgb <.38,.32,.22>] } }
    finish { diffuse .85 }
   }
  #end
  } #end
 translate <-.86,0,1.62> }
Hotspot("scene221to222", box { <-3.0,.7,1.9>, <-1.0,1.85,2.3> })
Hotspot("scene221to223", box { <.72,.3,2.15>, <2.88,2.15,2.2> })
HotspotArea("scene221to226", <-.62,0,2.4>, <.62,2.2,2.45>)
HotspotGrown("scene221Reel", object { Reel(.092) scale 1.15 rotate x*78 rotate y*20 translate <.60,.045,1.22> }, .012)
HotspotArea("scene221Cup", <-2.68,DeskY-.01,1.78>, <-2.43,DeskY+.27,1.86>)
