/* bake
scene345
scene345_key   on scene345  Key=1
*/
// Screen 345: the shelf over the abyss, and a key between its books.
#ifndef (Lamp) #declare Lamp = .65; #end
#include "torn_library.inc"
// Bound(W, H, D, C, LABEL, GILT): a book from near by. Its boards stand out over the pages; label and gilt lie flat on the round spine
#macro Bound(W, H, D, C, Label, Gilt)
 #local Sheen = finish { diffuse .72 specular .14 roughness .07 }
 #local Plain = pigment { bozo scale <.004,.02,.004> color_map { [0 rgb C*.78] [1 rgb C*1.08] } }
 #local Gold = pigment { rgb <.44,.28,.08> }
 #local Bare = pigment { rgb Label }
 #local Writing = pigment { // too small to read
  function { select(abs(x/W-.5)-.33, select(f_noise3d(x*650,floor(y*90),W*999)-.36, 0, 1), 0) }
  color_map { [.5 rgb Label] [.5 rgb (Label.x>.2)*<.07,.04,.025>+(Label.x<.2)*<.50,.33,.10>] } }
 union {
  intersection {
   cylinder { 0, y*H, 1 scale <W/2,1,.010> translate <W/2,0,.010> } box { <0,-1,-.001>, <W,1,.0101> }
   pigment {
    gradient y pigment_map {
     [.035 Plain] [.035 Gold] [.043 Gold] [.043 Plain]
     #if (Gilt) [.200 Plain] [.200 Gold] [.212 Gold] [.212 Plain] [.222 Plain] [.222 Gold] [.227 Gold] [.227 Plain] #end
     [.560 Plain] [.560 Gold] [.566 Gold] [.566 Bare]
     [.600 Bare] [.600 Writing] [.618 Writing] [.618 Bare] [.645 Bare] [.645 Writing] [.677 Writing] [.677 Bare]
     [.714 Bare] [.714 Gold] [.720 Gold] [.720 Plain]
     #if (Gilt) [.780 Plain] [.780 Gold] [.792 Gold] [.792 Plain] [.802 Plain] [.802 Gold] [.807 Gold] [.807 Plain] #end
     [.957 Plain] [.957 Gold] [.965 Gold] [.965 Plain]
    }
    scale <1,H,1>
   }
   finish { Sheen }
  }
  #for (I,0,1) object { Block(<I*(W-.0028),0,.0095>, <I*(W-.0028)+.0028,H,D>, .0008) pigment { Plain } finish { Sheen } } #end
  box { <.0027,.004,.006>, <W-.0027,H-.005,D-.005> pigment { bozo scale <.0012,.3,.3> color_map { [.2 rgb <.30,.24,.15>] [.7 rgb <.50,.43,.30>] } } }
 }
#end
#macro LibraryBooks(Long, Kind) // the place's own row, book for book
 #local S = seed(Kind*5+2); #local X = 0;
 union { #while (X<Long-.05) #local W = .022+.036*rand(S); #local H = .19+.09*rand(S); #local D = .16+.04*rand(S); #local Lean = select(rand(S)-.9, 0, 0, 7);
   #if (rand(S)<.94)
    #local Z = .01*rand(S); #local C = Chosen(LibraryLeather,int(rand(S)*7)); #local C = (C+Chosen(LibraryLeather,int(rand(S)*7)))/2;
    object { Bound(W-.002, H, D-Z, C, <.02,.015,.012>+(mod(int(H*900),3)=0)*<.36,.29,.17>, (rand(S)<.5)) translate z*Z rotate -z*Lean translate x*X }
   #end
   #local X = X+W+.012*(Lean>0); #end }
#end
// from near by one would see the upper shelf's books a second time beside the key
#declare LibraryLeaning = union { LibraryCase(1.35, 2.15, 0)
 object { Block(<.034,.004,.010>, <1.316,.170,.275>, .004) Varnished(LibraryOak*.85) }
 object { LibraryBooks(.52, 12) translate <.045,LibraryShelfY,.06> } object { LibraryBooks(.22, 8) translate <1.06,LibraryShelfY,.06> }
 #for (I,0,2)
  object { Bound(.035, .24, .17, Chosen(LibraryLeather,I*2), <.02,.015,.012>, (I=1)) rotate z*90 rotate y*(I*7-8) translate <.32,LibraryShelfY-.422+I*.036,.05> }
 #end
 object { LibraryBooks(.62, 5) translate <.50,LibraryShelfY-.422,.05> } transform LibraryLeaningAt }
View(Placed(<1.18,1.36,-1.40>,LibraryLeaningAt), Placed(<.50,1.02,.1>,LibraryLeaningAt), 62)
Neglect(.5, .4) LightPool(Placed(<.78,1.05,.12>,LibraryLeaningAt), .55, <1.3,1.15,.95>, <.28,.36,.58>) Focus(.3, 2.6)
LibraryRoom() LibraryLamps()
#if (LampOn) light_source { Placed(<-1.0,.2,-.5>,LibraryLeaningAt), rgb <.25,.55,1>*1.3 shadowless fade_distance .9 fade_power 2 } #end
Hotspot("scene345Books", object { LibraryLeaning })
HotspotGrown("scene345Key", object { LibraryKey }, .02)
