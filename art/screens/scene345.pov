/* bake
scene345
scene345_key   on scene345  Key=1
*/
// Screen 345: the shelf over the abyss, and a key between its books.
#ifndef (Lamp) #declare Lamp = .65; #end
#include "torn_library.inc"
View(Placed(<1.18,1.36,-1.40>,LibraryLeaningAt), Placed(<.50,1.02,.1>,LibraryLeaningAt), 62)
Neglect(.5, .4) LightPool(Placed(<.78,1.05,.12>,LibraryLeaningAt), .55, <1.3,1.15,.95>, <.28,.36,.58>)
LibraryRoom() LibraryLamps()
// Books slide off towards the abyss, and their pages stay in the air
#macro PrintedPage(W, H, K) // old paper, brown only at its edges
 union {
  box {
   0, <W,H,.0004>
   pigment {
    function { min(.99,max(0,1-min(min(x,W-x),min(y,H-y))/.022+.35*(f_noise3d(x*55+K*9,y*55,K)-.5))) }
    color_map { [.2 rgb <.62,.56,.42>] [1 rgb <.44,.33,.19>] }
   }
  }
  #for (I,0,int(H/.007)-6) box { <.018,H-.022-I*.007,-.0004>, <W-.018-(mod(I+K,7)=3)*W*.35,H-.0202-I*.007,0> pigment { rgb <.24,.19,.14> } } #end
  finish { diffuse .85 } no_shadow
 }
#end
#macro FlyingBook(Turn, At, K)
 union {
  #for (S,-1,1,2)
   union {
    object { Block(<0,-.11,0>, <.15,.11,.005>, .002) Hide(Chosen(LibraryLeather,K)) }
    box { <0,-.105,-.012>, <.145,.105,0> Matt(<.6,.53,.38>) }
   #for (I,1,2) object { PrintedPage(.14, .21, I+K) translate <0,-.105,-.013> rotate y*(I*19-19) } #end rotate y*24
   scale <S,1,1>
   } #end rotate Turn translate At transform LibraryLeaningAt }
#end
FlyingBook(<20,-35,25>, <-.50,1.16,.18>, 1) FlyingBook(<50,-10,-30>, <-.66,.70,.35>, 2)
#for (I,0,4)
 object {
  PrintedPage(.13, .19, I) rotate <30*sin(I*2),-30+40*cos(I*3),I*50> translate <-.25-.16*I,1.0+.42*sin(I*2.3+2),.3+.15*I>
  transform LibraryLeaningAt
 }
#end
#if (LampOn) light_source { Placed(<-1.0,.2,-.5>,LibraryLeaningAt), rgb <.25,.55,1>*1.3 shadowless fade_distance .9 fade_power 2 } #end
Hotspot("scene345Books", object { LibraryLeaning })
HotspotGrown("scene345Key", object { LibraryKey }, .02)
