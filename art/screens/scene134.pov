/* bake
scene134
scene134_fuseboxopen     on scene134  FuseBoxOpen=1
scene134_live            on scene134_fuseboxopen  Live=1
scene134_buttonlight     on scene134  CallLit=1
scene134_button_pressed  on scene134  CallHeld=1
scene134_light1          on scene134  lamp panel *.5
*/
// Screen 134: the call button, and the fuse box (105).
#include "kit.inc"
#include "landing_near.inc"
View(<1.33,1.235,EndZ-1.02>, <1.33,1.235,EndZ>, 60) // no wider: the notices on the right wall would show before the open lid
Neglect(.55, .3) LightPool(<1.44,1.39,EndZ-.1>, .44, <1.05,1.05,1.05>, <.22,.4,.8>)
ChasmCorridor() CorridorLights() LobbyNear() #if (Live) object { LiveGauge transform BoardInBox } #end
#declare LampColor = <1,.62,.30>; Called("panel") Shine(<.9,1.95,EndZ-.75>, .4, .8)
Hotspot("fuses", object { BoardArea transform BoardInBox })
HotspotGrown("scene134TapButton", object { CallPlate transform CallAt }, .005)
HotspotGrown("scene134to105", object { box { <0,0,-.13>, <.55,.3625,0> } transform FuseBoxAt }, .01)
