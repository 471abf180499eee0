/* bake
folder scenes/scene285_assets
scene285
scene285_button1 on scene285  Seat=1
scene285_button2 on scene285  Seat=2
scene285_button3 on scene285  Seat=3
scene285_button4 on scene285  Seat=4
*/
// Screen 285: the lock on the lid of the radiation bin, seen from above.
#include "waste_lab.inc"
#include "waste_lock_near.inc"
View(<.05,-.33,-.76>, <0,-.02,0>, 56)
object { WasteLid } object { WasteLidWear }
#if (Seat) Lens(Seat) #end
object { LidFinery }
union { LabRoom() union { object { LeadBin } object { RoundBin } transform LeadBinAt } transform { LeadLidAt inverse } }
#declare LampColor = TorchWhite; Gleam(<-.55,.10,-.55>, <-.03,.0,0>, 1.35, 38)
ColdGleam(<.9,.45,-.35>, <.2,0,.1>, 1.3, 55)
NightFill(<0,.3,.3>, 3, 1.2) NightFill(EyeAt, .8, 1)
Focus(.2, 1.25) Neglect(.45, .3)
#for (I,1,4) WasteButtonSpot(I) #end
WasteDots(transform { scale 1 })
