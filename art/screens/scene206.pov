/* bake
scene206
scene206_image1  Held=1
scene206_image2  Held=2
scene206_image3  Held=3
scene206_image4  Held=4
*/
// Screen 206: four photographs from the microscope, each of which can be held near.
#ifndef (Held) #declare Held = 0; #end
#declare HoodPower = 0; #declare ShelfPower = 0; #declare PendantPower = 0;
#include "chemistry.inc"
#if (Held) #declare Held0 = PhotoPlace[Held-1]; View(Placed(Held0-z*.42, CorkAt), Placed(Held0, CorkAt), 64)
#else View(Placed(<.88,.30,-1.38>, CorkAt), Placed(<.56,.33,0>, CorkAt), 60) #end
ChemMood(Placed(<.55,.38,0>, CorkAt), .6, .4)
ChemRoom()
#declare LampColor = <1,.84,.62>; Gleam(Placed(<-.05,1.0,-.62>, CorkAt), Placed(<.56,.36,0>, CorkAt), 1.3, 44)
#if (!Held) WriteBox("scene206Background", 0, 0, 1, 1) WriteBox("scene206Foreground", .22, .06, .78, .94)
 #for (I,1,4) Hotspot(concat("scene206TapImage",str(I,0,0)), object { Photo[I-1] }) #end #end
