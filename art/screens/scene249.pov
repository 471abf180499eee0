/* bake
scene249
scene249_projslide  on scene249  BedSlide=1
scene249_light1     on scene249  lamp bed *.5
*/
// Screen 249: Pavo's bed, as he left it: a report (271), a letter (250), and a cup that is still falling.
#include "ward.inc"
View(<1.72,1.62,10.22>, <3.55,.66,10.96>, 66)
Neglect(.6, .7) LightPool(<3.4,.8,10.7>, 1.1, <1.15,1.08,.98>, <.62,.76,.90>) AirGlow(Placed(y*.28, LampAt), .3, WardAmber*.10)
Ward(4)
#local Mound = object { Heap(.75, .75, 0) translate <4.1,0,12.5> } // broken tiles and concrete lie on what came down
Strewn(Mound, <3.4,0,11.8>, <4.6,1,13>, 210, .16, 3)
union {
 #local S = seed(11);
 #for (I,0,43)
  object { Chunk(mod(I,8)) scale (.035+.10*pow(rand(S),2))*<1,.7,1> rotate <20*rand(S),360*rand(S),0> translate <.62*(rand(S)-.5),.085,.62*(rand(S)-.5)> }
 #end
 rotate z*24 rotate y*-25 translate <3.68,.42,12.42>
 texture { Concrete }
}
HotspotArea("scene249Bed", <2.45,.35,10.63>, <4.45,.80,11.55>)
HotspotGrown("scene249Cup", object { FallingCup }, .01)
HotspotGrown("scene249Clipboard", object { ClipThing }, .01)
HotspotGrown("scene249to250", object { LetterThing }, .025)
