/* bake
scene19_closed
scene19_open     LidOpen=1
*/
// Screen 19: the sliding door's controller. Its lock takes the triangular key; beneath lies the keypad (30).
#include "kit.inc"
#include "controller.inc"
View(<.46,.16,-1.32>, <-.08,.05,0>, 62)
object { Controller }
union { // on its lid: chipped edges, and what a key did that missed in the dark
 object { CornerWear(.66, .45, 2) translate <.34,0,-.022> } object { CornerWear(.56, .35, 3) translate <.34,0,-.030> }
 object { Fingered(.085) translate <.56,-.01,-.0312> } object { Scores(<.47,-.09,-.0316>, <.63,.09,-.0316>, 46, .05, 3) }
 object { RustRun(.02, .13) translate <.575,-.035,-.032> }
 object { Label(21, .09, .09) rotate z*3 translate <.08,.06,-.0312> }
 #for (I,0,4)
  object { Block(<.25,.04+I*.024,-.038>, <.44,.053+I*.024,-.02>, .005) FinePaint(<.42,.29,.06>) }
  box { <.256,.035+I*.024,-.0315>, <.434,.042+I*.024,-.02> texture { Dark } }
 #end
 #for (I,0,7) sphere { <.026+mod(I,4)*.209,-.21+int(I/4)*.42,-.022>, .007 texture { Steel } } #end
 union { object { PinnedPaper(.2, .27, 0) translate <-.3,-.13,0> } object { PinnedPaper(.17, .2, 69) translate <-.53,-.05,0> } // inside it
  object { EdgeWear(.66, .45, 1) translate -x*.34 } rotate y*180 }
 #if (LidOpen) no_shadow #end rotate y*128*LidOpen translate <-.34,0,-.128> }
// As on the platform: the pier with its painted foot, the pipe, the gate's frame
box { <-3,-3,0>, <3,3,.1> texture { Concrete } } box { <-3,-3,-.001>, <3,-.2,0> OldWall(<.05,.14,.14>) } box { <-3,-.2,-.001>, <3,-.16,0> texture { Yellow } }
union { cylinder { <0,.256,-.08>, <0,2,-.08>, .03 } #for (I,0,1) cylinder { <0,.256+I*.2,-.08>, <0,.29+I*.2,-.08>, .04 } #end texture { Steel } }
union { object { Block(<-1.6,-2,-.22>, <-.44,2,.05>, .03) FinePaint(<.13,.135,.13>) } object { Block(<-1.6,-2,-.235>, <-.60,2,-.2>, .006) Hazard(.17) }
 #for (I,0,5) sphere { <-.52,-.62+I*.275,-.22>, .028 texture { Steel } } #end }
object { Streak(.75, .5, RustStain) translate -y*.25 } object { WallCrack(.4, .7, 1) translate <.55,.3,0> }
#for (I,0,1)
 object {
  Tubing(array[4] {<.14+I*.09,-.25,-.07>, <.13+I*.09,-.34,-.07>, <-.1,-.42-I*.04,-.03>, <-.46,-.39-I*.06,-.03>}, .013)
  texture { BlackRubber }
 }
#end
object { ClipBoard(1) scale .7 rotate z*-4 translate <.41,-.1,-.002> }
object { ChippedMug(<.42,.44,.40>) translate <-.2,.255,-.075> } // the porter's, and his pencil
object { Pencil(<.05,.15,.1>) rotate y*25 translate <-.12,.255,-.1> }
union { CageLamp(<0,0,0>, -z, 0) sphere { 0, .08 scale <1,1,1.3> translate -z*.07 Glow(<1.6,1.2,.65>) no_shadow } scale .55 translate <.25,.39,0> }
#declare LampColor = <1,.76,.45>; Gleam(<.3,.52,-.5>, <.08,-.08,-.13>, 1.5, 62) Shine(<.25,.39,-.14>, .5, .12)
#declare LampColor = <.35,.62,1>; Shine(<1.4,-.2,-.7>, .9, 1)
Neglect(.5, .4) AirGlow(<.25,.39,-.06>, .16, Warm*.4) LightPool(<.1,.05,-.15>, .55, <1.15,1.1,1>, <.55,.66,.85>)
HotspotGrown("scene19to30", object { Controller }, .01)
