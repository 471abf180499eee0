/* bake
scene129_toolboxclosed
scene129_toolboxopen          Toolbox=1 Dial=1
scene129_dialturned           on scene129_toolboxclosed  Dial=1
scene129_scissors             on scene129_toolboxopen  Scissors=1
scene129_toolboxanim_sheet    on scene129_toolboxclosed  sprite 13 200x200  Quarter=1 Dial=0..1
*/
// Screen 129: Anselm's toolbox. Its lock is a slot that takes a quarter.
#include "kit.inc"
#include "storage.inc"
#include "toolbox_near.inc"
#macro ByBox(P) Placed(P, BoxAt) #end
View(ByBox(<.56,.66,-.72>), ByBox(<.25,.205,.10>), 56)
Neglect(.5, .3) LightPool(ByBox(<.26,.12,0>), .5, <1.1,1.04,.95>, <.55,.62,.75>) Focus(.45, 1.5)

// --- On the bench, round it ---
#declare OilCan = union {
 lathe { linear_spline 6, <0,0>, <.05,0>, <.052,.01>, <.046,.05>, <.012,.08>, <0,.08> FinePaint(<.38,.04,.025>) }
 cone { y*.075, .011, <.035,.21,0>, .002 texture { Brass } }
 torus { .05,.003 translate y*.004 texture { Brass } }
}
#declare PencilPot = union {
 object { AnyTin(0) }
 #for (I,0,4)
  object {
   Pencil(Chosen(array[3] {<.4,.05,.03>,<.05,.15,.1>,<.4,.3,.1>}, I)) rotate z*78 rotate y*I*70 translate y*.04
  }
 #end
}
#declare Spectacles = union {
 #for (S,-1,1,2)
  torus { .021,.0014 rotate x*70 translate <S*.028,.021,0> }
  cylinder { <S*.049,.024,0>, <S*.03,.002,.11>, .0012 }
 #end
 cylinder { <-.008,.028,0>, <.008,.028,0>, .0012 }
 texture { Brass }
}
#declare OnBench = union {
 object { OilCan translate <-.09,0,.06> }
 object { PencilPot translate <.66,0,.30> }
 object { AnyJar(4) translate <-.20,0,.25> }
 object { AnyTin(5) translate <-.30,0,.08> }
 object { Picture(55, .26, .2) rotate x*90 rotate y*14 translate <-.14,.002,-.22> }
 object { Pencil(<.45,.06,.03>) rotate y*30 translate <.10,.003,-.09> }
 object { Spectacles rotate -y*20 translate <-.02,.002,-.15> }
 object { Sprinkled(.1, 90, .0025, 2) texture { Brass } translate <.45,.001,-.12> }
 object { Blot(.08, <.02,.012,.005>, .7, 2) translate <-.07,.001,.02> }
 object { CupRing(.04, <.03,.015,.005>) translate <.3,.001,-.14> }
 }

#for (I,0,2) object { PinnedPaper(.15, .17, Chosen(array[3] {1,3,8}, I)) rotate y*90 translate <-2.935,1.1+.02*sin(I*4),6.75-I*.27> } #end
Storage() union { object { BoxFinery } object { OnBench } transform BoxAt }
#declare LampColor = <1,.80,.55>; Gleam(ByBox(<-.35,.85,-.65>), ByBox(<.26,.08,0>), 1.4, 55)
#declare LampColor = <.72,.68,.74>; Shine(ByBox(<1.3,.7,-.1>), .8, 1)
Hotspot("scene129_toolboxanim_sheet", object { CoinDial translate DialAt transform BoxAt })
Hotspot("scene129ToolBox", object { ToolBox transform BoxAt })
HotspotGrown("scene129Screw", object { CoinDial translate DialAt transform BoxAt }, .02)
HotspotGrown("scene129Scissors", object { ScissorsThing transform BoxAt }, .02)
