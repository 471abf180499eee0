/* bake
scene51
scene51_bag1_1  on scene51  BagOn1=1
scene51_bag1_2  on scene51  BagOn1=2
scene51_bag1_4  on scene51  BagOn1=4
scene51_bag1_5  on scene51  BagOn1=5
scene51_bag1_6  on scene51  BagOn1=6
scene51_bag2_1  on scene51  BagOn2=1
scene51_bag2_2  on scene51  BagOn2=2
scene51_bag2_4  on scene51  BagOn2=4
scene51_bag2_5  on scene51  BagOn2=5
scene51_bag2_6  on scene51  BagOn2=6
scene51_bag3_1  on scene51  BagOn3=1
scene51_bag3_2  on scene51  BagOn3=2
scene51_bag3_4  on scene51  BagOn3=4
scene51_bag3_5  on scene51  BagOn3=5
scene51_bag3_6  on scene51  BagOn3=6
scene51_jigsawpieces_1  on scene51  Jigsaw=1
scene51_jigsawpieces_2  on scene51  Jigsaw=2
scene51_sign_*  on scene51  Scan=1
scene51_light1  on scene51  lamp belt  *.5
scene51_light2  on scene51  lamp table  *.5
*/
// Screen 51: as one enters. Left the search table (102), ahead the belt (52) and the guards' window.
#include "bag_hall.inc"
#include "luggage.inc"
#include "waiting_bags.inc"
#include "soft.inc"
#include "bicycle.inc"
#include "street.inc"
#macro Sole(Side) // of a shoe, .28 long, as thin as paint
 prism {
  cubic_spline 0, .0008, 17, <-.035,-.09>, <-.024,-.128>, <0,-.14>, <.026,-.125>, <.036,-.085>, <.029,-.03>, <.040,.03>,
   <.047,.085>, <.030,.130>, <.002,.142>, <-.028,.120>, <-.040,.07>, <-.030,.01>, <-.028,-.04>, <-.035,-.09>,
   <-.024,-.128>, <0,-.14> scale <Side,1,1> rotate y*Side*9 translate x*Side*.075
 }
#end
#declare PaintedSoles = union { #for (I,0,1) #for (S,-1,1,2) object { Sole(S) scale <1.25-.4*I,1,1.25-.4*I> translate <.62+I*.42,0,3.60> } #end #end
 pigment {
  bozo turbulence .8 octaves 5 scale .07
  color_map { [.32 rgb <.085,.064,.045>] [.40 rgb <.25,.175,.045>] [.8 rgb <.34,.235,.05>] }
 }
 finish { diffuse .8 specular .25 roughness .03 reflection .05 }
 }
View(<1.2,1.42,.3>, <-1.45,.95,5.8>, 76)
Neglect(.6, 1) LightPool(<0,1.1,5.6>, 2.6, <1.14,1.04,.90>, <.92,.90,.92>)
BagHall() BeltFinery() BeltLights() ScannerThings() BeltEndPosters() object { WaitingBags }
// what a child left on the table
object { ChippedMug(<.09,.20,.26>) scale .85 rotate -y*60 translate <.435,0,.075> scale TableScale translate TableAt }
object { LeftDrawing() transform TableTurn }
object { Streak(1.1, .27, <.34,.20,.045>) translate <.69,1.56,6.5652> } // down the sign
Called("table") Pendant(TableAt+y*1.1, <.10,.17,.13>, 0, 2.2)
// from the ceiling
lathe { linear_spline 5, <.006,-.055>, <.014,-.045>, <.050,-.012>, <.050,0>, <0,0> FinePaint(<.10,.17,.13>) no_shadow translate <TableAt.x,2.95,TableAt.z> }
#declare LampColor = <1,.66,.30>; Shine(<-.9,2.6,3.4>, .62, 2.6)
#declare LampColor = <1,.74,.42>; GlobeLamp(<3.42,2.38,9.2>, .13, 1.2) GlobeLamp(<3.1,2.38,15.35>, .13, 1.6)
// straight ahead lies the works' street, with its flags and the cart that lost a bag
object { Bunting(<1.8,2.44,10.65>, <4.4,2.50,11.75>, .17, 13, 1) } object { HandCart() rotate -y*18 translate <3.53,0,16.3> }
object { SearchCubicle() no_shadow translate <-4,0,3.75> } union { SearchedCase() CaseFittings() rotate y*28 translate <-.78,0,2.55> }
HotspotGrown("scene51to102", union { object { SearchTable } object { HallChair rotate y*72 translate <-1.35,0,3.2> } }, .01)
HotspotArea("scene51to52", <-.4,0,5.3>, <3.4,2.3,6.6>)
Hotspot("scene51Window", box { <-1.5,1.2,4.96>, <-.6,2.08,5.02> })
Hotspot("scene51Case", object { SearchedCase() rotate y*28 translate <-.78,0,2.55> })
HotspotArea("scene51Belt", <-3.55,.55,5.4>, <-1.7,2.2,6.2>)
