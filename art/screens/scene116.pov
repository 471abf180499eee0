/* bake
scene116
scene116_dooropen          on scene116  Kitchen=1
scene116_glowstick         on scene116  Stick=1
scene116_glowstickdropped  on scene116  Stick=3
scene116_screen0           on scene116  Credit=0
scene116_screen1           on scene116  Credit=1
scene116_screen2           on scene116  Credit=2
scene116_screen3           on scene116  Credit=3
scene116_coin              on scene116  Quarter=1
scene116_sign_*            on scene116  KitchenWord=1 SlotWords=1 ReturnWords=1
scene116_light1            on scene116  lamp snacks *.4
scene116_light2            on scene116  lamp drinks *.4
*/
// Screen 116: the machines' room as one enters from the mess hall. Left the kitchen (120), ahead the machines (124).
#include "vending_room.inc"
View(<.05,1.42,10.45>, <.72,1.20,13.5>, 66)
Neglect(.6, 1) LightPool(<1.0,1.1,13.5>, 1.7, <1.12,1.10,1.08>, <.60,.62,.80>)
VendingRoom() VendingLights()
HotspotArea("scene116to120", <-.76,0,14.2>, <.19,2.1,14.25>)
Hotspot("scene116to124", union { object { SnackMachine transform SnackAt } object { DrinksMachine transform DrinksAt } })
