/* bake
scene6_ice      Current=1
scene6_closed   Current=1 Lid=1
scene6_open     Current=1 Lid=2
scene6_pipe     on scene6_open  Pipe=1
scene6_grease   on scene6_open  Grease=1
scene6_blowtorchanim_sheet  on scene6_ice  lamp torch bare  sprite 40 407x242 Time=0..1
*/
// Screen 6: before the cabinet in the tunnel.
#include "tunnel_near.inc"
View(<-.45,1.3,3.05>, <1.6,.93,3.05>, 62)
// The ice has round corners, and none of it hangs beside the cabinet
#declare IceBlock = object {
 IceBlock
 clipped_by {
  union { superellipsoid { <.34,.34> scale <.685,.53,2> translate <.55,.42,0> } box { <-.07,-1,-1>, <1.15,0,1> } }
 }
}
#declare Beside = union { // boards hold the rock back; somebody dug here, and gave up
 object { Lagging(1.05, 9, 4) scale <-1,1,1> translate <-.20,-.55,.20> } object { Lagging(1.3, 9, 9) translate <1.30,-.55,.20> }
 union { #declare WoodTint = Timber*.9; Board(<-.56,-.55,.06>, <-.42,2.2,.19>) Board(<1.58,-.55,.06>, <1.72,2.2,.19>) }
 union {
  #for (I,0,1)
   cylinder { <.22+I*.12,.78,.26>, <.22+I*.12,2.3,.26>, .024 }
   object { Clamp(.024) rotate z*90 translate <.22+I*.12,1.02,.26> }
  #end
  texture { Steel }
 }
 object { Icicles(.30, 13, 3) translate <.14,1.40,.22> }
 object { Icicles(1.0, 16, 8) translate <1.2,1.16,.17> }
 object { Icicles(.9, 12, 6) translate <-1.05,1.14,.17> }
 union { // a shovel
  cylinder { y*.25, y*1.1, .017 texture { Wood rotate z*90 } } cylinder { <-.06,1.1,0>, <.06,1.1,0>, .016 texture { Wood } }
  object { Block(<-.13,0,-.006>, <.13,.34,.006>, .005) texture { FineSteel } } rotate <12,-16,-9> translate <1.38,-.66,-.06> }
 object { HungCoil(.14, texture { Sackcloth }) translate <-.49,.86,.06> } }
#declare Ahead = Placed(<.55,.45,-.15>, CabinetAt);
#if (Bare) Torch(Ahead+<-.35,-.15,-.32>, Ahead, Time) #else Tunnel() object { Beside transform CabinetAt } #end
#if (Far & Lid=0) object { IceBlock transform CabinetAt } #end // or the mist behind the ice would show the cabinet's outline
RoadLamp(0, 1.7)
#declare LampColor = <.35,.6,1>; Shine(<.2,1.3,1.3>, 1.1, 1.6) // from the mouth
Neglect(.45, .6) LightPool(Placed(<.55,.4,-.1>, CabinetAt), .95, <1.15,1.1,1.05>, <.80,.86,1>)
Hotspot("scene6_blowtorchanim_sheet", sphere { Ahead+<-.1,-.05,-.1>, .27 })
Hotspot("scene6Cabinet", object { Cabinet transform CabinetAt })
HotspotGrown("scene6Pipe", object { CabinetPipe transform CabinetAt }, .008)
HotspotGrown("scene6Grease", object { CabinetGrease transform CabinetAt }, .008)
