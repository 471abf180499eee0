/* bake
scene299        twin
scene299_dial1  twin on scene299  Needle=-1
scene299_dial2  twin on scene299  Needle=1
*/
// Screen 299: the counter on the rim of the bin of suits; it ticks for a mask.
#include "waste_lab.inc"
#include "waste_near.inc"
#include "waste_bin_near.inc"
#declare SuitLid = 1;
#declare CounterAt = transform { scale 1.12 rotate y*-8 translate <1.17,.95,9.39> }
#declare MaskAt = transform { scale 1.1 rotate <14,26,-9> translate <.965,1.105,.22> transform SuitBinAt }
View(<1.20,1.235,8.72>, <1.285,1.065,9.5>, 52)

ShowerRoom() HazmatBin() object { MaskFinery transform MaskAt }
union { GeigerCounter(3*abs(Needle), Needle) object { GeigerFinery } transform CounterAt }
#declare RimPaint = FinePaint(WasteYellow*.45)
union { object { Block(<.3,.86,-.018>, <1.3,.9495,.04>, .008) texture { RimPaint scale .22 } }
 #for (I,0,9) sphere { <.35+I*.1,.922,-.017>, .007 texture { Chrome } } #end transform SuitBinAt }
#declare LampColor = TorchWhite; Gleam(<.86,1.56,8.85>, <1.30,1.05,9.5>, 1.55, 30)
ColdGleam(<2.3,1.5,9.6>, <1.3,1.15,9.9>, 1.0, 45) // from the walkway's door
NightFill(EyeAt, .9, 1)
Neglect(.5, .3) Focus(.2, 1.15)
Hotspot("scene299Mask", object { WasteMask transform MaskAt })
