/* bake
scene293
scene293_lid_open   on scene293  BinLid=1
*/
// Screen 293: laboratory 8. A bin of lead (294), a notice (296), and on the right the way to the showers (297).
#include "waste_lab.inc"
#include "garments.inc"
#undef Oilskin
#macro Oilskin(C) // rubbed dull; dirt stays where it folds
 texture {
  pigment { bozo turbulence .7 octaves 5 scale <.10,.40,.10> color_map { [.15 rgb C*.62] [.5 rgb C*.92] [.85 rgb C*1.06] } }
  normal { average normal_map { [1 wrinkles .22 scale <.05,.10,.05>] [.6 bumps .10 scale .006] } }
  finish { diffuse .88 specular .07 roughness .12 }
 }
 texture {
  pigment { gradient y turbulence .12 scale 1.7 translate -y*1.7 color_map { [.05 rgbt <.04,.03,.02,.30>] [.34 rgbt <.05,.04,.02,1>] [1 rgbt 1] } }
  finish { diffuse .8 }
 }
#end
#include "waste_lock_near.inc"
#include "waste_notice_near.inc"
View(<.72,1.42,.12>, <-.02,.90,5>, 68)
LabRoom() LabSuits() RadiationBin() Notice() NoticePinned() ShowerRoom() object { LidFinery transform LeadLidAt }
#if (!BinLid) union { #for (I,1,4) Lens(I) #end transform LeadLidAt } #end // grey: their colours are the player's
 object { RoundBin transform LeadBinAt }
union { // what the notice says is for a nearer eye (296): from here its letters are strokes, as long as its words
 #local Words = array[4][4] { {5,4,3,4}, {5,2,3,4}, {2,5,2,5}, {7,4,2,2} };
 #for (L,0,3)
  #local X = .036;
  #for (W,0,3)
   #for (K,1,Words[L][W])
    #local P = <X,.345-L*.033,0>; #local Up = .0115+.006*(mod(K*5+W*3+L,7)<2);
    cylinder { P, P+y*Up, .0013 } #if (mod(K+W+L,3)) cylinder { P+<0,.0115,0>, P+<.0072,.0115,0>, .0011 } cylinder { P+<.0072,.0115,0>, P+x*.0072, .0013 } #end
    #if (mod(K*2+W+L,3)) cylinder { P, P+x*.0072, .0011 } #end
    #local X = X+.0125;
   #end
   #local X = X+.0125;
  #end
 #end
 pigment { rgb <.04,.036,.03> } translate -z*.0052 rotate z*-1.6 transform NoticeAt no_shadow
}
union { // Lind
 Tubing(array[3] {<.050,.172,0>,<.047,.112,0>,<.082,.114,0>}, .0022) cylinder { <.094,.140,0>, <.093,.113,0>, .0022 } sphere { <.096,.155,0>, .0026 }
 Tubing(array[5] {<.108,.112,0>,<.110,.140,0>,<.122,.142,0>,<.127,.130,0>,<.126,.112,0>}, .0022)
 Tubing(array[5] {<.158,.136,0>,<.143,.138,0>,<.139,.122,0>,<.146,.112,0>,<.158,.118,0>}, .0022) cylinder { <.162,.178,0>, <.158,.112,0>, .0022 }
 cylinder { <.04,.094,0>, <.185,.108,0>, .0016 }
 pigment { rgb <.02,.035,.12> } translate -z*.0052 rotate z*-1.6 transform NoticeAt no_shadow
}
box { // the cork as bright as near by
 <.535,1.38,4.9772>, <1.305,1.92,4.979>
 pigment { granite scale .03 color_map { [.2 rgb <.31,.185,.09>] [.8 rgb <.50,.335,.185>] } } finish { diffuse .9 }
}
#declare TorchBeam = 35;
TorchLight(<-.1,1.0,3.9>, 1.25)
NightFill(<2.5,1.9,7>, 2.6, 2.2) NightFill(<-1.4,2,3.4>, .6, 1.8)
Neglect(.6, 1) LightPool(<-.5,.9,3.6>, 1.5, <1.3,1.15,.95>, <.8,.95,1.2>)
Hotspot("scene293to294", object { LeadBin transform LeadBinAt })
HotspotArea("scene293to297", <1.45,0,5>, <2.45,2.12,5.05>)
HotspotArea("scene293to296", <.50,1.3,4.9>, <1.34,1.98,4.95>)
HotspotArea("scene293Suits", <-2.4,.15,4.8>, <-.95,1.95,4.82>)
