/* bake
scene343
scene343_key        on scene343  Key=1
scene343_text_*     on scene343  Words=1
scene343_light_on   on scene343  lamp reading unlit  Lamp=1
scene343_light1     on scene343  lamp door *.7
*/
// Screen 343: half a library. The leaning shelf (345), the pipe's label (344), and the abyss.
#include "bound_books_near.inc"
View(<-.35,1.62,-4.1>, <-.12,1.16,2>, 60)
// Round the leaning shelf's foot the boards broke: along their grain, in long splinters that hardly rise
#declare LibrarySplinters = union { #local S = seed(8);
 #for (I,0,41)
  #local At = Placed(<.90*(I+rand(S))/42,0,0>, LibraryLeaningAt); #local L = .04+.12*pow(rand(S),2); #local W = .010+.022*rand(S);
  prism {
   linear_spline 0, .008, 6, <0,0>, <W,0>, <W*.9,L*.6>, <W*(.2+.6*rand(S)),L>, <W*.1,L*.7>, <0,0>
   Varnished(<.20,.125,.07>*(.8+.7*rand(S)))
   rotate x*(-4-14*rand(S)) rotate y*(10*rand(S)-5) translate <At.x,-.007,At.z-L*.9-.01>
  }
 #end }
LibraryRoom() LibraryLamps()
// A globe whose seas were worn pale by the fingers that travelled there; below it the books that were to be read next
union {
 sphere {
  0, .21
  pigment {
   bozo turbulence .55 octaves 5 scale .17
   color_map { [.50 rgb <.10,.20,.24>] [.52 rgb <.30,.25,.13>] [.56 rgb <.24,.22,.10>] [.8 rgb <.34,.26,.14>] }
  }
  finish { diffuse .85 specular .4 roughness .02 } rotate <0,40,23>
 }
 #for (I,-1,1) torus { .2105*cos(I*.6),.0012 translate y*.2105*sin(I*.6) texture { Brass } rotate z*23 } #end
 torus { .232,.008 rotate x*90 rotate y*24 texture { Brass } }
 difference { cylinder { -y*.012, y*.012, .31 } cylinder { -y, y, .242 } Varnished(LibraryOak*1.2) }
 #for (I,0,3)
  object {
   Tubing(array[4] {<.285,0,0>,<.25,-.25,0>,<.14,-.50,0>,<.25,-.84,0>}, .017)
   VarnishedUp(LibraryOak*1.2) rotate y*(I*90+20)
  }
 #end
 cylinder { -y*.56, -y*.53, .19 Varnished(LibraryOak*1.2) }
 #for (I,0,3) object { Block(<-.12,0,-.085>, <.12,.034,.085>, .005) Hide(Chosen(LibraryLeather,I*3+1)) rotate y*(I*23-30) translate -y*(.53-I*.035) } #end
 translate <1.16,.84,-1.36> }
Neglect(.5, 1) Haze(<.010,.022,.055>, 30) AirGlow(<-1.35,1.45,7.0>, .45, <.42,.25,.09>)
HotspotArea("scene343Chasm", <-1.5,-.9,2.5>, <.9,2.2,2.51>)
HotspotGrown("scene343to345", object { LibraryLeaning }, -.004)
HotspotGrown("scene343to344", object { LibraryLabel }, .012)
Hotspot("scene343Chair", object { LibraryReader })
HotspotArea("scene343Pages1", <.27,0,-.38>, <1.20,.01,.30>)
HotspotArea("scene343Pages2", <-.62,0,-.32>, <-.34,.01,.06>)
HotspotGrown("scene343Globe", sphere { <1.16,.84,-1.36>, .232 }, .01)
