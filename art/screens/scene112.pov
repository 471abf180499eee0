/* bake
scene112             Credit=0
scene112_glowstick   on scene112  Stick=1
scene112_glowstickdropped  on scene112  Stick=3
scene112_dooropen    on scene112  Grate=2
scene112_beam        on scene112_dooropen  Beam1=1
scene112_walletopen  on scene112  Wallet=1
scene112_coin        on scene112_walletopen  Dollar=1
scene112_light1      on scene112  lamp table *.4
scene112_light2      on scene112  lamp store *.38
*/
// Screen 112: the far end of the left table, with a wallet (113), and the food store's door (114).
#include "mess_hall.inc"
#include "supper_walls.inc"
View(<-2.72,1.42,4.75>, <-2.0,.84,8>, 66)
Neglect(.6, 1) LightPool(<-2.0,.9,8.2>, 2.6, <1.12,1.08,1.02>, <.76,.80,.98>) AirBeam(<-1.6,1.78,7.0>, <-1.6,.7,7.0>, 52, Warm*.10)
MessHall() SupperWalls() FoodStore() VendingRoom() VendingGlow()
#declare LampColor = <1,.70,.38>;
Called("table") MessLamp(-1.6, 7.0, 1.9) MessLamp(-1.6, 3.2, 0)
Called("store") CageLamp(<-2.87,2.42,FarZ-.02>, -z, 1.5)
Shine(<2.5,1.9,7.9>, .55, 1) // the wall beside the machines
#declare LampColor = <1,.62,.30>; Called("inside") Shine(<-2.9,1.5,12.2>, .8, 1)
HotspotGrown("scene112to113", object { OpenWallet transform WalletAt }, .02)
HotspotGrown("scene112to114", object { StoreDoor transform FoodDoorAt }, .01)
HotspotArea("scene112Mess", <-3.9,0,6>, <-2.2,.5,9>)
HotspotArea("scene112Machines", <-.8,0,FarZ>, <1.3,2.3,FarZ+.1>)
