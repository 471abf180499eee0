/* bake
scene178
scene178_greenlight1  on scene178  Lab1=1
scene178_sign_*       on scene178_greenlight1  Named=1
scene178_light1       on scene178  lamp near *.5
scene178_door_sheet   on scene178_greenlight1  sprite 9 420x600 Ajar=0..1
*/
// Screen 178: before the first laboratory.
#include "lab_corridor.inc"
View(<1.45,1.45,1.95>, <-2,1.13,3.56>, 67)
LabMood(<-2,1.4,3.7>, 1.6)
AirGlow(<-1.9,1.8,5.2>, .9, LampAmber*.12)
#undef Wide
#macro Wide(A, B, N, M) // the shower is thin and near its wall: with few points its shadow would be all grain
 #if (!Glance) area_light A, B, 17, #if (M>1) 17 circular orient #else 1 #end adaptive 2 #if (!Plain) jitter #end #end
#end
// its arm is swung aside, or it would point at the eye
#declare SafetyShower = object { SafetyShower translate z*.06 rotate y*28 translate -z*.06 }
// so near, the sign on the wet floor bears a clear sheet
#declare WetSign = union { object { WetSign }
 #for (S,-1,1,2) object { Drawing("wet_floor.svg", .25, .25) no_shadow translate <-.125,.275,-.0130> rotate x*15 translate -z*.17 rotate y*(90+90*S) } #end }
MainHall()
Called("near") LabTube(<-.7,2.5,2.7>, z, 1.35) WindowLight(1.3)
EyeLight(<-1.68,1.95,3.98>, Lab1)
Hotspot("scene178Door", box { <-2.05,0,2.3>, <-1.95,2.16,3.58> })
Hotspot("scene178_door_sheet", box { <-2.05,0,2.4>, <-2,2.08,3.48> })
