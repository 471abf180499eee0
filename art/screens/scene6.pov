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
#include "iced_cabinet.inc"
#include "thick_ice.inc"
#include "blown_snow.inc"
#declare TunnelRock = RocksOf("tunnel.cave", Frosted(TunnelStone))
View(<-.45,1.3,3.05>, <1.6,.93,3.05>, 62)
#declare Ahead = Placed(<.55,.45,-.15>, CabinetAt);
#if (Bare) Torch(Ahead+<-.35,-.15,-.32>, Ahead, Time) #else Tunnel() object { DugWith } #end
#macro Seen(U, V) trace(TunnelRock, EyeAt, <.984,-.1776,0>+(1-2*U)*.6009*z+(1-2*V)*.3755*<.1776,.984,0>) #end // places in the picture, from left and top
// Nothing white lies on the ledges: they are kept from the mouth's light, and the lowest from half of the lamp's
#macro Keep(From, To, R) sphere { From+(To-From)*.55, R no_image no_reflection no_radiosity } #end
#for (I,0,2) Keep(<.2,1.3,1.3>, Seen(.90+.045*I, .58+.115*I), .13) #end Keep(<0,2.14,2.55>, Seen(.995,.81), .16)
#if (Far & Lid=0) object { IceBlock transform CabinetAt } #end // or the mist behind the ice would show the cabinet's outline
RoadLamp(0, 1.7)
#declare LampColor = <.35,.6,1>; Shine(<.2,1.3,1.3>, 1.1, 1.6) // from the mouth
Neglect(.45, .6) LightPool(Placed(<.55,.4,-.1>, CabinetAt), .95, <1.15,1.1,1.05>, <.80,.86,1>)
Hotspot("scene6_blowtorchanim_sheet", sphere { Ahead+<-.1,-.05,-.1>, .27 })
Hotspot("scene6Cabinet", object { Cabinet transform CabinetAt })
HotspotGrown("scene6Pipe", object { CabinetPipe transform CabinetAt }, .008)
HotspotGrown("scene6Grease", object { CabinetGrease transform CabinetAt }, .008)
Hotspot("scene6Shovel", object { DugWith })
