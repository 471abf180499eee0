/* bake
folder scenes/scene161_assets
scene161
scene161_signdoor_*     on scene161  Named=1
scene161_button_pressed on scene161  Pushed=1
scene161_button_on      on scene161  Pushed=2
scene161_key1_unturned  on scene161  Key1=1
scene161_key1_turned    on scene161  Key1=2
scene161_key2_unturned  on scene161  Key2=1
scene161_key2_turned    on scene161  Key2=2
*/
// Screen 161: the pad that opens the bulkhead, when two keys are turned as one.
#if (Far) #declare Named = 0; #end // depths are shared by all languages: from so near, the first one's words would show in the others
#include "telephones_near.inc"
View(<.93,1.40,BackZ-.76>, <1.115,1.372,BackZ-.03>, 58) Neglect(.3, .3)
LightPool(Placed(<-.03,0,0>,PadAt), .34, <1.12,1.06,.98>, <.46,.54,.72>)
PadCorner() object { MapBoard transform MapBoardAt }
#declare LampColor = <1,.84,.62>; Gleam(<.95,1.85,BackZ-.75>, <1.14,1.38,BackZ>, .45, 28)
#for (N,0,1) Hotspot(concat("slot",str(N+1,0,0)), box { PadSlotAt[N]-<.054,.080,0>, PadSlotAt[N]+<.054,.058,.001> transform PadAt }) #end
Hotspot("button", box { PadButtonAt-<.048,.048,0>, PadButtonAt+<.048,.048,.001> transform PadAt })
