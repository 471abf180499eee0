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
union { // what the notice says is for a nearer eye (296)
 #local S = seed(5);
 #for (L,0,4)
  #local X = .034;
  #for (W,0,8)
   #local Many = 2+int(5*rand(S)); #local Y = .352-L*.031;
   #if (X+Many*.0068<select(L-4,.308,.17))
    #for (K,0,Many-1)
     #local Up = .0045+.0045*(rand(S)>.75);
     cylinder { <X+K*.0068,Y,0>, <X+K*.0068+.0034,Y+Up,0>, .0015 } cylinder { <X+K*.0068+.0034,Y+Up,0>, <X+K*.0068+.0068,Y,0>, .0015 }
    #end
   #end
   #local X = X+Many*.0068+.012;
  #end
 #end
 pigment { rgb <.05,.045,.04> } translate -z*.0052 rotate z*-1.6 transform NoticeAt no_shadow
}
union {
 Tubing(array[9] {<.045,.175,0>,<.052,.115,0>,<.085,.112,0>,<.092,.145,0>,<.102,.115,0>,<.118,.145,0>,<.132,.115,0>,<.165,.180,0>,<.170,.112,0>}, .0020)
 cylinder { <.04,.094,0>, <.185,.108,0>, .0016 }
 pigment { rgb <.02,.035,.12> } translate -z*.0052 rotate z*-1.6 transform NoticeAt no_shadow
}
#declare TorchBeam = 35;
TorchLight(<-.1,1.0,3.9>, 1.25)
NightFill(<2.5,1.9,7>, 2.6, 2.2) NightFill(<-1.4,2,3.4>, .6, 1.8)
Neglect(.6, 1) LightPool(<-.5,.9,3.6>, 1.5, <1.3,1.15,.95>, <.8,.95,1.2>)
Hotspot("scene293to294", object { LeadBin transform LeadBinAt })
HotspotArea("scene293to297", <1.45,0,5>, <2.45,2.12,5.05>)
HotspotArea("scene293to296", <.50,1.3,4.9>, <1.34,1.98,4.95>)
HotspotArea("scene293Suits", <-2.4,.15,4.8>, <-.95,1.95,4.82>)
