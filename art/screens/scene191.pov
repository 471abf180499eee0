/* bake
scene191
scene191_networkcard  on scene191  Card=1
scene191_image1       Held=1
scene191_image2       Held=2
scene191_image3       Held=3
scene191_light1       on scene191  lamp bench *.4
*/
// Screen 191: the bench: three photographs and a network card. Held before the eye, a photograph hides nearly all else.
#ifndef (Held) #declare Held = 0; #end
#include "projector.inc"
#include "network_card_near.inc"
#declare EyeFrom = BenchAt+<.56,BenchY+.44,-.24>; #declare EyeTo = BenchAt+<.62,BenchY,.28>;
View(EyeFrom, EyeTo, 60) Neglect(.25, .3)
LightPool(EyeTo, .3, <1.55,1.4,1.2>, <.7,.8,1>)
ProjectionRoom()
#if (Card) object { CardParts scale 1.15 translate -y*.045 rotate x*90 rotate -y*24 translate BenchAt+<.60,BenchY+.008,.135> } #end
// The splicer: a film lies on its pins, under a clamp with a hinge, a blade and a knob
union {
 #for (S,-1,1,2)
  object { Block(<.004,.017,.035+S*.0215-.0018>, <.156,.0215,.035+S*.0215+.0018>, .0008) texture { FineSteel } }
  #for (I,0,14) sphere { <.010+I*.0098,.0187,.035+S*.0150>, .0014 texture { Chrome } } #end
 #end
 box { <.002,.0184,.0165>, <.158,.0188,.0535> pigment { rgb <.05,.025,.015> } finish { specular .6 roughness .02 } }
 #for (I,0,4) box { <.007+I*.030,.0188,.0235>, <.031+I*.030,.0190,.0465> pigment { rgb <.30,.155,.06>*(.6+.2*mod(I*2,3)) } finish { diffuse .8 specular .5 roughness .02 } } #end
 object { Block(<.0585,.0385,.0035>, <.1015,.0425,.0665>, .0012) texture { Brass } }
 #for (I,0,3) object { Screw(.0036) rotate x*90 translate <.064+.032*mod(I,2),.0425,.010+.050*int(I/2)> } #end
 cylinder { <.055,.036,.068>, <.105,.036,.068>, .0042 texture { FineSteel } }
 #for (I,0,2) cylinder { <.060+I*.016,.036,.068>, <.068+I*.016,.036,.068>, .0052 texture { Brass } } #end
 object { Block(<.1025,.019,.006>, <.1040,.036,.064>, .0005) texture { Chrome } }
 cylinder { <.080,.040,.035>, <.088,.0456,.035>, .0085 texture { FineSteel } }
 sphere { <.133,.0771,.035>, .0105 Bakelite(<.07,.032,.018>) }
 #for (I,0,3) object { Screw(.0040) rotate x*90 translate <.008+.144*mod(I,2),.018,.0055+.059*int(I/2)> } #end
 rotate y*14 translate BenchAt+<.89,BenchY,.36>
}
#if (Held)
 #if (LampOn) light_source { EyeFrom+y*.1, rgb <1,.74,.48>*.62 shadowless } #end
 object {
  Photo(Held) matrix <EyeX.x,EyeX.y,EyeX.z, EyeY.x,EyeY.y,EyeY.z, EyeZ.x,EyeZ.y,EyeZ.z, 0,0,0> scale 1.53
  translate EyeFrom+vnormalize(EyeTo-EyeFrom)*.255
 }
#end
#for (N,1,3) HotspotGrown(concat("scene191Image",str(N,0,0)), object { Photo(N) transform PhotoAt[N] }, 0) #end
HotspotGrown("scene191NetworkCard", object { CardThing }, .01)
WriteBox("scene191Foreground", .16, .08, .84, .92)
WriteBox("scene191Background", 0, 0, 1, 1)
