/* bake
scene112             Credit=0
scene112_glowstick   on scene112  Stick=1
scene112_glowstickdropped  on scene112  Stick=3
scene112_dooropen    on scene112  Grate=2
scene112_walletopen  on scene112  Wallet=1
scene112_coin        on scene112_walletopen  Dollar=1
scene112_light1      on scene112  lamp table *.4
scene112_light2      on scene112  lamp store *.38
*/
// Screen 112: the far end of the left table, with a wallet (113), and the food store's door (114).
#include "mess_hall.inc"
#include "supper_walls.inc"
#include "wallet_table.inc"
#declare Folds = .12;
#include "aprons.inc"
// Years of wet cloths and elbows: the red is dull, rubbed through to pink in places, and chipped only here and there
#declare TableTop = texture {
 pigment {
  function { min(.999,max(0,.62*f_noise3d(x*3.1,0,z*2.3)+.30*f_noise3d(x*13,1,z*9)+.08*f_noise3d(x*90,2,z*30))) }
  color_map {
   [.34 rgb TableRed*.42] [.46 rgb TableRed*.56] [.56 rgb TableRed*.50] [.60 rgb TableRed*.40+<.030,.024,.017>] [.66 rgb TableRed*.34+<.062,.050,.036>]
  }
 }
 finish { diffuse .8 specular .14 roughness .05 reflection { .01, .09 fresnel off } }
}
texture { // where the cloth went
 pigment {
  wood turbulence .07 octaves 2 rotate x*90 scale <.55,1,.38> translate <-1.9,0,6.0>
  color_map { [.20 rgbt <.42,.20,.14,1>] [.36 rgbt <.42,.20,.14,.93>] [.44 rgbt <.42,.20,.14,1>] [.60 rgbt <.42,.20,.14,1>]
   [.78 rgbt <.42,.20,.14,.95>] [.82 rgbt <.42,.20,.14,1>] }
 }
 finish { diffuse .8 }
}
texture { // and where pots and plates were set down
 pigment {
  function { min(.999,max(0,.78*f_noise3d(x*19,0,z*19)+.22*f_noise3d(x*85,5,z*85))) }
  color_map { [.730 rgbt <.055,.026,.018,1>] [.738 rgbt <.055,.026,.018,0>] }
 }
 finish { diffuse .8 }
}
// Trodden dull, or the machines next door would lie as a pane of glass under the table
#undef FloorTiles
#macro FloorTiles(A, B, Size)
 texture {
  pigment {
   function { JointFun(x,z,0) }
   pigment_map {
    [.965 checker pigment { bozo turbulence 1 octaves 6 scale 4 color_map { [.3 rgb A] [.8 rgb A*.55] } }
     pigment { bozo turbulence 1 octaves 6 scale 4 color_map { [.3 rgb B] [.8 rgb B*.55] } } translate y*.5]
    [.975 rgb <.05,.047,.042>]
   } scale Size
  }
  finish { diffuse .82 reflection { .0, .012 fresnel off } }
 }
#end
View(<-2.72,1.42,4.75>, <-2.0,.84,8>, 66)
Neglect(.6, 1) LightPool(<-2.0,.9,8.2>, 2.6, <1.12,1.08,1.02>, <.76,.80,.98>) AirBeam(<-1.6,1.78,7.0>, <-1.6,.7,7.0>, 52, Warm*.10)
object { Scores(<-.40,-.75,0>, <.40,.85,0>, 60, .09, 4) rotate x*90 translate <-1.6,TableY+.0007,5.9> }
MessHall() SupperWalls() FedThroughTheGrate() FoodStore() VendingRoom() VendingGlow()
#if (!Plain & !Far) object { Steam(10) translate <-1.87,TableY+.06,6.766> } #end // the fullest bowl
HarbourPicture() RoundTheWallet()
#declare LampColor = <1,.70,.38>;
Called("table") MessLamp(-1.6, 7.0, 1.9) MessLamp(-1.6, 3.2, 0)
Called("store") CageLamp(<-2.87,2.42,FarZ-.02>, -z, 1.5)
Shine(<2.5,1.9,7.9>, .55, 1) // the wall beside the machines
#if (LampOn) // some light falls through the pane on the boards behind it
 #for (I,-1,1) light_source { <-2.875+I*.21,1.56,FarZ+.07>, rgb <1,.74,.46>*.34 shadowless fade_distance .12 fade_power 2 } #end
#end
#declare LampColor = <1,.62,.30>; Called("inside") Shine(<-2.9,1.5,12.2>, .8, 1)
HotspotGrown("scene112to113", object { OpenWallet transform WalletAt }, .02)
HotspotGrown("scene112to114", object { StoreDoor transform FoodDoorAt }, .01)
HotspotArea("scene112Mess", <-3.9,0,6>, <-2.2,.5,9>)
HotspotArea("scene112Machines", <-.8,0,FarZ>, <1.3,2.3,FarZ+.1>)
