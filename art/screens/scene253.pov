/* bake
scene253
scene253_pincers  on scene253  Pincers=1
*/
// Screen 253: what lies on the tray since the last operation.
#include "surgery_near.inc"
View(Placed(<-.17,1.33,-.46>, TrolleyAt), Placed(<0,TrayTop+.02,.06>, TrolleyAt), 56)
Neglect(.5, .25) Focus(.3, 1.05) LightPool(Placed(<0,TrayTop,0>, TrolleyAt), .4, <.8,.74,.7>, <.45,.58,.8>)
#declare LampColor = Warm;
// Seen from here: dull gloves with dried blood, and slender tweezers with grips
#macro DullGlove(K) object { RubberGlove(0) scale <1,1,.6>
 texture { pigment { function { .55*f_noise3d(x*34+K*7,y*22,K)+.22*f_noise3d(x*130,y*130,K)+1.5*max(0,y-.09) } color_map { [.2 rgb <.055,.115,.165>] [.53 rgb <.085,.165,.225>] [.58 rgb <.13,.07,.07>] [.66 rgb <.115,.015,.010>] } }
  normal { average normal_map { [1 wrinkles .45 scale .02] [1 bumps .3 scale .004] } } finish { diffuse .8 specular .14 roughness .07 } } translate -y*.11 transform Lying } #end
#declare OnTray = union { object { Tools } object { Bandages rotate y*25 translate <.075,TrayTop-.003,.095> }
 object { DullGlove(0) scale .8 rotate y*2 translate <.105,TrayTop-.003,-.04> } object { DullGlove(1) scale .8 rotate y*172 translate <.19,TrayTop-.002,.03> }
 object { Block(<-.034,0,-.085>, <.040,.003,.090>, .001) rotate y*14 translate <-.004,TrayTop-.001,-.005> Cloth(<.30,.36,.36>) } }
#declare TrolleyThing = union { object { Trolley } object { OnTray } transform TrolleyAt }
#declare PincersThing = union { object { Item_pincers scale <1,1,.5> texture { SurgicalSteel } }
 #for (S,-1,1,2) #for (I,0,7) box { <S*.0108-.0028,.052+I*.0032,-.0031>, <S*.0108+.0028,.0533+I*.0032,0> texture { Dark } } #end #end
 scale 1.15 rotate x*90 rotate y*14 translate <-.012,TrayTop+.006,-.070> transform TrolleyAt }
Surgery()
#declare LampColor = <1,.80,.60>; Gleam(Placed(<.55,1.25,.05>, TrolleyAt), Placed(<0,TrayTop,0>, TrolleyAt), 1.2, 34)
// A cloth lines the tray, so that steel makes no noise on it.
object { Block(<-.234,.895,-.129>, <.234,.9005,.129>, .002) texture { GreenCloth normal { average normal_map { [2 wrinkles .9 scale .09] [1 quilted .5 scale .003] } } } transform TrolleyAt }
Hotspot("scene253Tray", object { Trolley transform TrolleyAt })
HotspotGrown("scene253Pincers", object { PincersThing }, .02)
