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
#include "soft.inc"
#if (Held) #declare Held0 = PhotoPlace[Held-1]; View(Placed(Held0-z*.42, CorkAt), Placed(Held0, CorkAt), 64)
#else View(Placed(<.88,.30,-1.38>, CorkAt), Placed(<.56,.33,0>, CorkAt), 60) #end
ChemMood(Placed(<.55,.38,0>, CorkAt), .6, .4)
ChemRoom()
// From near by they are prints from the microscope, which curled as they dried; each lies on what is seen of it from afar
#macro Print(I, File)
 #local P = array[25][25];
 #for (J,0,24) #for (K,0,24)
  #local U = K/24; #local V = J/24; #local Edge = select(mod(I,2)-.5,1-U,U);
  #local P[J][K] = <(U-.5)*1.13,(V-.5)*1.13,-.020-.050*pow(1-V,2.5)*(.25+Edge*Edge)-.024*pow(abs(2*U-1),3)*(1-V)>;
 #end #end
 object {
  Net(P, 24, 24)
  texture { uv_mapping pigment { image_map { png concat(File,".png") interpolate 2 once } } finish { diffuse .85 specular .22 roughness .03 } }
  scale PhotoSize translate -y*PhotoSize/2 rotate <2.5,I-1.5,0>
  translate <0,PhotoSize/2,-.002> rotate z*(I*5-8+3*mod(I,2)) translate PhotoPlace[I] transform CorkAt
 }
#end
Print(0, "cells_star.svg") Print(1, "cells_branched.svg") Print(2, "cells_round.svg") Print(3, "cells_long.svg")
#declare LampColor = <1,.84,.62>; Gleam(Placed(<-.05,1.0,-.62>, CorkAt), Placed(<.56,.36,0>, CorkAt), 1.3, 44)
#if (!Held) WriteBox("scene206Background", 0, 0, 1, 1) WriteBox("scene206Foreground", .22, .06, .78, .94)
 #for (I,1,4) Hotspot(concat("scene206TapImage",str(I,0,0)), object { Photo[I-1] }) #end #end
