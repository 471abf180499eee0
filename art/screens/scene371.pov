/* bake
scene371_closed
scene371_open           Bin=1
scene371_paper          on scene371_open  BinHolds=1
*/
// Screen 371: the bin of blueprints and the lock on its lid (315).
#declare GateSteel = texture { // from here one sees that it was turned
 pigment {
  average
  pigment_map {
   [3 radial frequency 4 sine_wave rotate y*20 color_map { [0 rgb <.11,.12,.13>] [.6 rgb <.25,.28,.31>] [1 rgb <.60,.65,.70>] }]
   [1 wood scale .004 color_map { [0 rgb .08] [1 rgb <.42,.45,.48>] } rotate x*90]
  }
  rotate x*90
 }
 finish { diffuse .7 specular .4 roughness .03 }
}
#include "great_lab_feast.inc"
View(Placed(<-.12,1.62,-1.85>, CornerAt), Placed(<.33,.82,-.28>, CornerAt), 62)
Neglect(.4, .5) LightPool(Placed(<.3,.85,-.35>, CornerAt), .8, <1.2,1.08,.9>, <.55,.62,.76>)
Feast()
BinLight(1)
union { // its rails, its maker's plate, and a note
 TrackRails()
 #for (I,1,8) cylinder { 0, -z*.0082, .058 translate GatePlaces[I] pigment { TrackSlot } finish { diffuse .4 } } #end // no rail shows in a disc's slot
 object { Engraving(17, .13, .09) translate <.040,-.137,-.001> }
 object { PinnedPaper(.105, .13, 0) rotate z*-7 translate <.335,.075,-.001> }
 scale .92 translate <.5,.325-BinLidL,-.0035> rotate x*109*Bin translate y*BinLidL transform BinLidAt transform NearBinAt
}
Hotspot("scene371to315", object { BinLid transform BinLidAt transform NearBinAt })
HotspotGrown("scene371Paper", object { BinSheet transform NearBinAt }, .01)
