/* bake
scene141                Reader=1
scene141_orangelight    on scene141  lamp pilot bare  Pilot=0
scene141_greenlight     on scene141  lamp pilot bare  Pilot=1
scene141_keycard_sheet  on scene141  sprite 15 300x330  Card=0..1
*/
// Screen 141: the card reader. A card goes in from above.
#include "director_near.inc"
View(Placed(<-.10,.175,-.39>, ReaderAt), Placed(<.008,.078,-.03>, ReaderAt), 54)

// Its front is brushed lengthways. Behind it stands the computer's side, which breathes through slots
#declare Brushed = box { <-.0499,.0282,-.03612>, <.0499,.0564,-.036>
 pigment { bozo scale <.09,.0011,1> color_map { [.2 rgb <.195,.212,.222>] [.8 rgb <.245,.265,.275>] } }
 finish { specular .5 roughness .03 }
 translate -z*.032 transform ReaderAt }
#declare CaseSide = union {
 #for (I,0,13) box { <.2490,.040,0>, <.2503,.094,.0055> translate z*(.010+I*.0125) } #end
 box { <.2490,.1120,-.212>, <.2503,.1138,.192> }
 pigment { rgb <.030,.026,.018> } transform ComputerAt }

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
 DirectorOffice() object { DeskEnd } object { Brushed } object { CaseSide }
 #declare LampColor = <1,.80,.54>; Gleam(Placed(<.30,.42,-.36>, ReaderAt), Placed(<.02,.05,0>, ReaderAt), 1.9, 34)
 #if (LampOn) light_source { Placed(<-.2,.25,-.05>, ReaderAt), rgb <.25,.9,.7>*.9 shadowless fade_distance .22 fade_power 2 } #end // the monitor
#end
Hotspot("scene141_keycard_sheet", box { <-.060,.030,-.0615>, <.060,.19,-.060> transform ReaderAt })
Hotspot("scene141KeycardReader", object { ReaderThing })
HotspotGrown("scene141KeycardSlot", box { <-.05,.028,-.07>, <.05,.105,-.05> transform ReaderAt }, .01)
