/* bake
kit_stuffs   Shown=1
kit_packing  Shown=2
kit_rooms    Shown=3
kit_walls    Shown=4
kit_lamps    Shown=5
kit_closeup  Shown=6
kit_broken   Shown=7
kit_hung     Shown=8
*/
// The kit to look at: tools/bake --quick kit draws art/.work/kit_*.png. Numbers are KINDs, from the left.
#include "kit.inc"
#include "soft.inc"
#include "cloth.inc"
#include "clothes.inc"
#macro Named(What, X, Y, Z) text { internal 2 What .01, 0 scale .075 translate <X,Y,Z> pigment { rgb .9 } finish { diffuse 0 emission .9 } no_shadow } #end
#declare Paints = array[6] {<.12,.20,.20>, <.30,.26,.16>, <.20,.08,.04>, <.30,.17,.08>, <.20,.22,.22>, <.25,.05,.04>};
#macro Stage()
 plane { -z, -.7 pigment { rgb .16 } }
 plane { y, 0 pigment { rgb .16 } }
 light_source { <-2,3.6,-4>, rgb 1 Wide(x*.4, y*.4, 4, 4) }
 light_source { <3,1,-4>, rgb <.2,.25,.35> shadowless }
#end

#switch (Shown)
#case (1) View(<0,1.3,-3.5>, <0,1.2,0>, 60) Stage()
 #macro Sample(I) object { Block(0, <.4,.32,.1>, .02) translate <(mod(I,8)-4)*.5+.05,2.1-int(I/8)*.5,0> #end
 #local Names = array[32] {
  "FinePaint","FineRust","FineSteel","Chrome","Zinc","Enamelled","Lead","TreadPlate",
   "OldWall","RunBricks","SquareTiles","Dado","Felted","Velvet","Hide","Sackcloth",
   "Cork","Moss","Varnished","Bakelite","Slate","Soot","Damp","RustRuns",
   "Lino","Terrazzo","FloorTiles","Scratches","Dust","","",""
 }
 Sample(0)
 FinePaint(Paints[0])
 }
 Sample(1)
 texture { FineRust }
 }
 Sample(2)
 texture { FineSteel }
 }
 Sample(3)
 texture { Chrome }
 }
 Sample(4)
 texture { Zinc }
 }
 Sample(5)
 Enamelled(<.6,.58,.5>)
 }
 Sample(6)
 texture { Lead }
 }
 Sample(7)
 texture { TreadPlate rotate x*90 }
 }
 Sample(8)
 OldWall(Paints[1])
 }
 Sample(9)
 RunBricks(<.34,.13,.08>)
 }
 Sample(10)
 SquareTiles(<.12,.3,.3>, .1)
 }
 Sample(11)
 Dado(texture { Slate }, texture { Cork }, 1.76)
 }
 Sample(12)
 Felted(<.06,.16,.08>)
 }
 Sample(13)
 Velvet(<.25,.02,.02>)
 }
 Sample(14)
 Hide(<.2,.1,.05>)
 }
 Sample(15)
 texture { Sackcloth }
 }
 Sample(16)
 texture { Cork }
 }
 Sample(17)
 texture { Moss }
 }
 Sample(18)
 Varnished(<.20,.055,.025>)
 }
 Sample(19)
 Bakelite(<.05,.02,.015>)
 }
 Sample(20)
 texture { Slate }
 }
 Sample(21)
 FinePaint(<.5,.3,.05>)
 texture { Soot }
 }
 Sample(22)
 OldWall(<.4,.4,.3>)
 Damp(.2)
 }
 Sample(23)
 FinePaint(<.5,.5,.45>)
 texture { RustRuns }
 }
 #macro OnFloor(T) texture { T rotate x*90 } #end
 #local L = Lino(<.12,.22,.16>)
 Sample(24)
 OnFloor(L)
 }
 #local L = Terrazzo(<.3,.28,.25>)
 Sample(25)
 OnFloor(L)
 }
 #local L = FloorTiles(<.5,.48,.4>, <.08,.1,.1>, .1)
 Sample(26)
 OnFloor(L)
 }
 Sample(27)
 FinePaint(<.1,.2,.3>)
 texture { Scratches }
 }
 Sample(28)
 FinePaint(Paints[5])
 texture { Dust }
 }
 #for (I,0,28) Named(Names[I], (mod(I,8)-4)*.5+.05, 2.01-int(I/8)*.5, 0) #end
#break
#case (2) View(<0,1.35,-3.1>, <0,.95,0>, 62) Stage()
 #for (I,0,5)
  object { AnyCarton(.36+.06*mod(I,3), .28, .3, I) rotate y*(10-4*I) translate <-1.7+I*.58,0,-.3> }
  object { AnyCrate(.44, .32, .34, I) rotate y*(10-4*I) translate <-1.7+I*.58,.45,.1> }
 #end
 #for (I,0,17)
  object { AnyTin(I) translate <-1.6+I*.19,.95,0> }
  object { AnyBottle(I) translate <-1.6+I*.19,1.325,0> }
  object { AnyJar(I) translate <-1.6+I*.19,1.7,0> }
 #end
 #for (I,0,2) box { <-1.8,.93+I*.375,-.1>, <1.9,.95+I*.375,.2> pigment { rgb .2 } } #end box { <-1.8,.43,-.05>, <1.9,.45,.5> pigment { rgb .2 } }
 Named("AnyJar", -1.75, 1.95, 0)
 Named("AnyBottle", -1.75, 1.62, -.1)
 Named("AnyTin", -1.75, 1.25, -.1)
 Named("AnyCrate", -1.75, .87, -.1)
 Named("AnyCarton", -1.75, .37, -.35)
#break
#case (3) View(<0,2.3,-6.4>, <0,1.5,0>, 62) Stage()
 #for (I,0,5) object { AnyDoor(.85, 1.9, Paints[I], I, 0) translate <-3.5+I*1.05,1.75,.6> } #end
 object { AnyDoubleDoor(1.5, 1.9, <.10,.18,.26>, 1, .12) translate <2.75,1.75,.6> }
 Named("AnyDoor                                  AnyDoubleDoor", -3.5, 3.8, .5)
 #for (I,0,4) object { AnyLocker(.34, 1.5, Paints[I], I, .3*(I=2)) translate <-3.6+I*.36,0,.1> } #end Named("AnyLocker", -3.6, 1.55, 0)
 #for (I,0,3)
  object {
   AnyCupboard(.7, 1.5, .4, Chosen(array[4] {<.2,.24,.22>,<.5,.5,.44>,<.2,.08,.04>,<.25,.27,.2>}, I), I, .3)
   translate <-1.6+I*.8,0,.1>
  }
 #end
 Named("AnyCupboard", -1.6, 1.55, 0)
 #for (I,0,2) object { AnyShelf(.65, 1.5, .35, 4, I) translate <1.7+I*.75,0,.1> } #end Named("AnyShelf", 1.7, 1.55, 0)
 #for (I,0,3) object { AnyTable(.9, .74, .5, I) translate <-3.2+I*1.1,0,-1.6> } #end Named("AnyTable", -3.2, .8, -1.6)
 #for (I,0,4) object { AnyChair(Paints[5], I) rotate y*20 translate <1.1+I*.5,0,-1.7> } #end Named("AnyChair", 1.1, 1, -1.7)
#break
#case (4) View(<0,1.9,-3.5>, <0,1.0,0>, 66) Stage()
 #for (I,0,7) object { SwitchBox(.26, .36, Paints[mod(I,2)*4], I) translate <-2.2+I*.33,1.65,.7> } #end Named("SwitchBox", -2.2, 2.05, .6)
 object { NoticeBoard(.9, .55, 6, 1) translate <.85,1.6,.7> }
 #for (I,0,1) object { HungPicture(29+I*56, .26, .2, I) translate <1.85,1.6+I*.3,.7> } #end
 object { ClipBoard(1) translate <.5,1.65,.7> }
 Named("ClipBoard NoticeBoard HungPicture", .5, 2.25, .6)
 WallRun(<-2.4,1.35,.7>, <-.9,1.35,.7>, 0) WallRun(<-.8,1.35,.7>, <.7,1.35,.7>, 1) WallRun(<.8,1.35,.7>, <2.4,1.35,.7>, 2) Named("WallRun", -2.4, 1.55, .6)
 #for (I,0,2)
  object { Socket(I) translate <-2.3+I*.13,.9,.7> }
  union {
   cylinder { -x*.45, x*.45, .045 FinePaint(<.2,.05,.03>) }
   BigValve(.045, I, 20)
   object { Clamp(.045) translate x*.4 } translate <-1.2+I*1.1,.95,.55>
  }
 #end
 Named("Socket  BigValve", -2.3, 1.05, .6)
 CableOn(<-2.2,0,-.2>, <-.2,0,-.9>, .012, 0)
 object { CoiledCable(.18, 1) translate <-1.3,0,-1.0> }
 object { FloorDrain(.6, .25) translate <-.8,0,-1.3> }
 object { PuddleOf(.4, 2) translate <.4,0,-1.1> }
 Papers(<-.6,0,-.5>, <.6,0,.3>, 12, 1)
 Debris(<.8,0,-.9>, <2.4,0,.6>, 90, .16, 0)
 #for (I,0,3) object { Heap(.26, .2, I) translate <1.0+mod(I,2)*.8,0,-.6+int(I/2)*.8> } #end
 Named("CoiledCable  FloorDrain   PuddleOf   Debris  Heap", -1.6, .02, -1.45)
#break
#case (5) View(<0,1.4,-3.6>, <0,1.15,0>, 62)
 plane { -z, -.7 OldWall(<.2,.24,.22>) } plane { y, 0 Lino(<.15,.16,.13>) } object { Block(<-2.2,.68,-.7>, <.9,.72,.3>, .01) Varnished(<.2,.09,.04>) }
 #declare LampColor = Warm;
 #for (I,0,2)
  Pendant(<-1.8+I*.6,1.9,0>, Chosen(array[3] {<.06,.16,.12>,<.05,.25,.10>,<.1,.1,.1>}, I), I, .5)
  object { TableLamp(I, .35) translate <-1.6+I*.8,.72,-.3> }
 #end
 GlobeLamp(<.2,1.85,0>, .12, .5)
 CageLamp(<1.2,1,.69>, -z, .4)
 SpotLamp(<1.6,1.2,-.6>, <.9,.1,.4>, .8, 18)
 #declare LampColor = Cold; #for (I,0,3) OldTube(<1.4,2.2-I*.25,0>, 1.1, x, I, .3*(I<2)) #end
 Named("Pendant                      GlobeLamp            OldTube", -1.9, 1.6, 0) Named("TableLamp                        CageLamp   SpotLamp", -1.7, .62, -.75)
#break
#case (6) View(<0,0,-1>, 0, 60)
 object { RoomBehind(<.2,.32,.30>, <1,.8,.5>, 1) }
 object { BackPlate(.72, .5, <.10,.17,.16>, 0) }
 object { Recess(.3, .2, .02, <.12,.2,.2>) translate <0,.05,0> }
 #for (I,-2,2) object { SquareButton(.04, <.6,.5,.3>, 0, 0) translate <I*.055,.05,-.002> } #end
 object { Fingered(.05) translate <0,-.13,-.0008> }
 object { Knob(.03, 30) translate <0,-.13,0> }
 CloseUpLight(Warm, 1)
#break
#case (7) View(<0,1.5,-4.2>, <0,1.02,0>, 62) Stage()
 #local Floor = WornLino(<.15,.175,.15>) #local Wall = Dado(OldWall(<.11,.14,.115>), OldWall(<.22,.28,.23>), 1.1)
 BrokenSlab(1.9, .25, array[4] {
  .3,.7,.4,.8
 }, 1, transform { scale <1,1,-1> translate <-2.4,.35,.2> }, Floor, CastConcrete)
 FallenPiece(1.2, .16, 1, 3, transform { rotate <-28,20,10> translate <.4,.45,-.7> }, Floor, CastConcrete)
 BrokenSlab(1.9, .2, array[4] {
  1.1,.5,.6,1.0
 }, 4, transform { matrix <1,0,0, 0,0,-1, 0,-1,0, -2.4,2.1,.65> }, Wall, Wall)
 Crag(1.1, 1.3, .3, 1, transform { translate <-.2,1.0,.6> }, Rock)
 object { CutRoom(<.36,.25,.15>, 0, 1) scale .42 translate <1.1,1.0,-.42> }
 #local Mound = object { Heap(.5, .35, 0) translate <1.8,0,-.9> } object { Mound } object { Strewn(Mound, <1.3,0,-1.4>, <2.3,.3,-.4>, 90, .12, 0) }
 Named("BrokenSlab", -2.2, 2.2, 0)
 Named("Crag", -.1, 2.4, 0)
 Named("CutRoom", 1.2, 2.2, 0)
 Named("FallenPiece", -.2, .98, -.7)
 Named("Strewn on a Heap", 1.2, .48, -.9)
#break
#case (8) View(<.6,1.25,-3.5>, <.6,1.15,0>, 66) Stage()
 #local Stuff = array[4] {<.42,.38,.29>, <.14,.20,.22>, <.40,.07,.04>, <.10,.17,.16>};
 #for (I,0,5) object { HungCloth(.24+.03*I, .42+.08*I, I) translate <-1.5+I*.36,2.15,.69> CoarseLinen(Stuff[mod(I,4)]) } #end Named("HungCloth", -1.4, 2.25, .6)
 #for (I,0,1) object { HungCoat(1.05, I) CoatStuff(Stuff[I*3]) translate <.85+I*.6,2.15,.69> } #end Named("HungCoat", .9, 2.25, .6)
 #for (I,0,1) object { RubberGlove(I) translate <-1.45+I*.26,1.05,.69> Latex(<.45,.30,.03>) } #end Named("RubberGlove", -1.5, 1.36, .6)
 object { HungCoil(.11, Jute) translate <-.8,1.3,.69> } Named("HungCoil", -.9, 1.36, .6)
 #for (I,0,1) object { ClipBoard(32+I*8) translate <-.5+I*.3,.98,.69> } #end Named("ClipBoard", -.45, 1.36, .6)
 object { HungHelmet translate <.32,1.28,.69> Enamelled(<.07,.09,.05>) } Named("HungHelmet", .15, 1.36, .6)
 #for (I,0,3) object { FullSack(I) translate <-1.3+I*.55,.25,.2> } #end #for (I,0,1) object { Suit(<.45,.30,.03>, 1-I*.5) translate <2.15+I*.62,2.05,.69> } #end
 Named("FullSack", -1.4, .88, -.1)

#end
