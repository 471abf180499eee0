/* bake
scene141                Reader=1
scene141_orangelight    on scene141  lamp pilot bare  Pilot=0
scene141_greenlight     on scene141  lamp pilot bare  Pilot=1
scene141_keycard_sheet  on scene141  sprite 15 300x330  Card=0..1
*/
// Screen 141: the card reader. A card goes in from above.
#include "director_near.inc"
View(Placed(<-.10,.175,-.39>, ReaderAt), Placed(<.008,.078,-.03>, ReaderAt), 54)

#declare ReaderWear = union { // from the middle of its foot
 union {
  #for (S,-1,1,2)
   Block(<-.040,.095+S*.0238-.0012,-.0215>, <.040,.095+S*.0238+.0012,-.018>, .0006)
   Block(<S*.039-.0012,.071,-.0215>, <S*.039+.0012,.119,-.018>, .0006)
  #end
  Block(<-.0505,.0565,-.0368>, <.0505,.0588,-.0312>, .0007)
  #for (I,0,1) torus { .0056,.0009 rotate x*90 translate <.024+I*.015,.0385,-.0365> } #end
  texture { Brass }
  }
 union { // a moulded surround, and a tube that still has its faint lines
  #for (S,-1,1,2)
   Block(<-.0468,.0950+S*.0258-.0030,-.0210>, <.0468,.0950+S*.0258+.0030,-.010>, .0012)
   Block(<S*.0425-.0043,.0665,-.0210>, <S*.0425+.0043,.1235,-.010>, .0012)
  #end
  Bakelite(<.022,.026,.025>)
 }
 box {
  <-.038,.072,-.0205>, <.038,.118,-.0195>
  pigment {
   function { exp(-pow(x/.034,2)-pow((y-.095)/.020,2))*(.92+.08*sin(y*2*pi/.0021)) }
   color_map { [0 rgb <.004,.014,.013>] [1 rgb <.022,.105,.080>] }
  }
  finish { diffuse .6 emission .45 specular .5 roughness .01 } no_shadow
 }
 #for (I,0,1) object { Screw(.0022) translate <-.0455,.033+I*.019,-.036> } object { Screw(.0022) translate <(I-.5)*.092,.015,-.034> } #end
 #for (I,0,5) object { Block(<-.038+I*.004,.033,-.0363>, <-.0365+I*.004,.051,-.035>, .0004) texture { Dark } } #end
 union { // the maker's plate, on pins small enough to leave its name alone
  object { Block(<-.0125,-.0072,-.0012>, <.0125,.0072,0>, .0005) texture { FineSteel } }
  object { Label(18, .0225, .0128) translate <-.01125,-.0064,-.0014> }
  #for (I,0,3) sphere { <(mod(I,2)-.5)*.0228,(int(I/2)-.5)*.0122,-.0012>, .0007 texture { Chrome } } #end
  translate <0,.0165,-.034>
 }
 object { Scores(<-.04,.061,-.0182>, <.04,.069,-.0182>, 22, .010, 3) } object { Scores(<-.012,.048,-.0364>, <.046,.054,-.0364>, 12, .006, 5) } }

// Its two lamps are nothing but light, and so lie rightly on the reader with the card as without it
#if (Bare) #local C = Chosen(array[2] {<1,.42,.03>,<.1,1,.25>}, Pilot); #local P = <.039-.015*Pilot,.0385,-.0685>;
 union {
  sphere {
   P, .0053
   pigment { aoi color_map { [.5 rgb C*.5] [.9 rgb C*1.4] [1 rgb C*1.6+.4] } }
   finish { diffuse 0 emission 1 }
  }
  object { Puff(.013, C*.3) translate P-z*.006 } transform ReaderAt
 }
#else
 Neglect(.35, .12) Focus(.2, .62)
 DirectorOffice() object { DeskEnd } object { ReaderWear translate -z*.032 transform ReaderAt }
 #declare LampColor = <1,.80,.54>; Gleam(Placed(<.30,.42,-.36>, ReaderAt), Placed(<.02,.05,0>, ReaderAt), 1.9, 34)
 #if (LampOn) light_source { Placed(<-.2,.25,-.05>, ReaderAt), rgb <.25,.9,.7>*.9 shadowless fade_distance .22 fade_power 2 } #end // the monitor
#end
Hotspot("scene141_keycard_sheet", box { <-.060,.030,-.0615>, <.060,.19,-.060> transform ReaderAt })
Hotspot("scene141KeycardReader", object { ReaderThing })
HotspotGrown("scene141KeycardSlot", box { <-.05,.028,-.07>, <.05,.105,-.05> transform ReaderAt }, .01)
