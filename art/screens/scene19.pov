/* bake
scene19_closed
scene19_open     LidOpen=1  Badge=1
*/
// Screen 19: the sliding door's controller. Its lock takes the triangular key; beneath lies the keypad (30).
#declare Domed = 1;
#include "kit.inc"
#include "handwriting.inc"
#include "controller.inc"
View(<.46,.16,-1.32>, <-.08,.05,0>, 62)
object { Controller }
union { // on its lid: chipped edges, and what a key did that missed in the dark
 object { CornerWear(.66, .45, 2) translate <.34,0,-.022> } object { CornerWear(.56, .35, 3) translate <.34,0,-.030> }
 object { Fingered(.085) translate <.56,-.01,-.0312> } object { Scores(<.47,-.09,-.0316>, <.63,.09,-.0316>, 46, .05, 3) }
 object { RustRun(.02, .13) translate <.575,-.035,-.032> }
 #for (I,0,7) sphere { <.026+mod(I,4)*.209,-.21+int(I/4)*.42,-.022>, .007 texture { Steel } } #end
 union { object { PinnedPaper(.2, .27, 0) translate <-.3,-.13,0> } object { PinnedPaper(.17, .2, 69) translate <-.53,-.05,0> } // inside it
  object { EdgeWear(.66, .45, 1) translate -x*.34 } rotate y*180 }
 #if (LidOpen) no_shadow #end rotate y*128*LidOpen translate <-.34,0,-.128> }
// As on the platform: the pier with its painted foot, the pipe, the gate's frame
box { <-3,-3,0>, <3,3,.1> texture { Concrete } } box { <-3,-3,-.001>, <3,-.2,0> OldWall(<.05,.14,.14>) } box { <-3,-.2,-.001>, <3,-.16,0> texture { Yellow } }
union { cylinder { <0,.256,-.08>, <0,2,-.08>, .03 } #for (I,0,1) cylinder { <0,.256+I*.2,-.08>, <0,.29+I*.2,-.08>, .04 } #end texture { Steel } }
union { object { Block(<-1.6,-2,-.22>, <-.40,2,.05>, .03) FinePaint(<.13,.135,.13>) } object { Block(<-1.6,-2,-.235>, <-.72,2,-.2>, .006) Hazard(.17) }
 #for (I,0,3) sphere { <-.56,-1.15+I*.55,-.22>, .032 texture { Steel } } #end object { TapedPicture(62, .21, .28, 3) translate <-.575,.20,-.222> } }
union { // the pillar
 object { Block(<.38,-3,-.25>, <.70,3,.1>, .012) texture { Concrete } }
 object { WallCrack(.18, .5, 1) translate <.47,.42,-.2506> }
}
object { Streak(.75, .5, RustStain) translate -y*.25 }
ByController()
#declare LampColor = <1,.76,.45>; Gleam(<.3,.52,-.5>, <.08,-.08,-.13>, 1.5, 62) Shine(<.25,.39,-.14>, .5, .12)
#declare LampColor = <.35,.62,1>; Shine(<1.4,-.2,-.7>, .9, 1)
Neglect(.5, .4) AirGlow(<.25,.39,-.06>, .16, Warm*.4) LightPool(<.1,.05,-.15>, .55, <1.15,1.1,1>, <.55,.66,.85>)
HotspotGrown("scene19to30", object { Controller }, .01)
HotspotArea("scene19Drawing", <-.685,.055,-.225>, <-.465,.345,-.222>)
HotspotGrown("scene19List", object { ClipBoard(1) scale .7 rotate z*-4 translate <.405,-.1,-.253> }, .004)
WriteBox("scene19Letter", 0, .42, .28, .71)
