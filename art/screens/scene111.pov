/* bake
scene111              Credit=0
scene111_glowstick    on scene111  Stick=1
scene111_glowstickdropped  on scene111  Stick=3
scene111_dooropen     on scene111  Kitchen=1
scene111_gratingopen  on scene111  Grate=2
scene111_walletopen   on scene111  Wallet=1
scene111_sign_*       on scene111  KitchenWord=1
scene111_light1       on scene111  lamp near *.4
scene111_light2       on scene111  lamp middle *.4
scene111_light3       on scene111  lamp snacks *.45
*/
// Screen 111: the mess hall as one enters. Left the food store (112, 114), right the vending machines (116).
#declare FarGrate = 1;
#include "mess_hall.inc"
#include "supper_walls.inc"
#include "wallet_table.inc"
#declare Folds = .35;
#include "aprons.inc"
#include "soft_steam.inc"
View(<-.3,1.42,.15>, <-.42,1.08,7>, 70)
Neglect(.6, 1)
LightPool(<-.2,1.0,5.2>, 4.2, <1.15,1.10,1.04>, <.84,.87,1.02>)
AirBeam(<-1.6,1.78,3.2>, <-1.6,.7,3.2>, 52, Warm*.16)
AirBeam(<1.05,1.78,4.9>, <1.05,.7,4.9>, 52, Warm*.14)
MessHall() SupperWalls() HarbourPicture() RoundTheWallet() FedThroughTheGrate() VendingRoom() VendingGlow()
#declare LampColor = <1,.70,.38>;
Called("near") MessLamp(-1.6, 3.2, 1.5) Called("middle") MessLamp(1.05, 4.9, 1.7) MessLamp(-1.6, 6.6, 0) Pendant(<1.05,1.78,8.3>, <.15,.033,.010>, 0, 0) MessLamp(1.05, 1.6, 0)
Called("store") CageLamp(<-2.87,2.42,FarZ-.02>, -z, 1.0) Shine(<1.2,2.35,7.4>, 1.1, 1.2) // on the tea
#if (Grate=2) FoodStore() #declare LampColor = <1,.62,.30>; Shine(<-2.9,1.5,12.2>, .8, 1) #else object { Barricade } #end
HotspotArea("scene111to112", <-4.2,0,9>, <-2.2,2.3,9.1>)
HotspotArea("scene111to116", <-.8,0,FarZ>, <1.3,2.3,FarZ+.1>)
HotspotGrown("scene111Rabbit", object { RagRabbit rotate y*12 translate <-.83,.45,2.86> }, .006)
#for (I,0,1)
 #local T = Tables[I]+y*TableY;
 HotspotShape(concat("scene111Tables", str(I+1,0,0)), array[4] { T+<-.8,0,.2>, T+<-.6,.35,TableLong>, T+<.6,.35,TableLong>, T+<.8,0,.2> })
#end
