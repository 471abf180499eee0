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
#include "kit.inc"
#include "telephones.inc"
View(<0,-.025,-.9>, <0,-.025,0>, 2*degrees(atan2(.275,.9)))
#declare WoodTint = <.80,.60,.42>; Boards(<-.7,-.6,.03>, <.7,.6,.06>, .19, x)
object { Tubing(array[4] {<-.02,.12,.02>,<-.01,.2,.02>,<-.02,.35,.02>,<-.01,.6,.02>}, .013) texture { CastIron } }
object { BulkheadPad }
CloseUpLight(<1,.84,.60>, .95)
#for (N,0,1) HotspotArea(concat("slot",str(N+1,0,0)), PadSlotAt[N]-<.054,.080,0>, PadSlotAt[N]+<.054,.058,.001>) #end
HotspotArea("button", PadButtonAt-<.048,.048,0>, PadButtonAt+<.048,.048,.001>)
