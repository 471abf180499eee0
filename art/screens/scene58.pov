/* bake
scene58
scene58_open    on scene58  Works=1
scene58_door_*  on scene58  Named=2
scene58_locker4 on scene58  Unlocked=4
scene58_locker8 on scene58  Unlocked=8
scene58_light1  on scene58  lamp middle
scene58_light2  on scene58  lamp far
*/
// Screen 58: the corridor's end: lockers on the left (61), the kitchenette on the right (69), maintenance ahead (59, 79).
#declare AtDoor = 2;
#include "works_corridor.inc"
#include "locker_marks.inc"
View(<.05,1.5,8.9>, <0,1.3,15.6>, 75)
Neglect(.55, 1) LightPool(<0,1.3,15.2>, 2.6, <1.1,1.03,.92>, <.66,.70,.80>)
#declare Words = Named; #declare Named = 0;
WorksCorridor() StreetLamps()
#if (Words=2 & !Works) object { Drawing("maintenance.svg", .76, .171) translate <.12,1.625,-.0405> no_reflection transform WorksDoorAt } #end // not in the tiles, mirrored
// what a small hand swept aside, to draw in the rest
object { Heaped(.25, .17, .10, 4) texture { LooseCement } translate <.24,0,12.34> }
union { // the children's lockers, as far as one sees them through the arch
 object { Block(<-4.22,1.43,13.70>, <-1.50,1.47,14.1>, .006) texture { CastIron } }
 box { <-4.4,1.50,14.0994>, <-1.5,1.65,14.11> SquareTiles(<.376,.232,.028>, .15) }
 #for (I,2,4) #for (J,0,1) #local P = <-4.2+I*.47,.12+J*.66,13.72>;
  object { Block(P+<.08,.05,-.006>, P+<.32,.59,.01>, .004) FinePaint(<.50,.31,.037>) }
  #for (K,0,3) box { P+<.11,.08+K*.026,-.0066>, P+<.29,.093+K*.026,0> texture { Dark } } #end
  object { LockerMark(select(J-.5, 4, 1), .17) pigment { rgb <.02,.035,.06>+J*<.02,.065,.13> } translate P+<.20,.42,-.0075> }
 #end #end
}
#ifndef (Unlocked) #declare Unlocked = 0; #end // the locker that stands open: 4 above, 8 below
#if (Unlocked) // dark inside, but for its mark
 #local P = <-2.79,.12+.66*(Unlocked=4),13.72>;
 object {
  Block(P+<.02,.02,-.0255>, P+<.42,.62,-.005>, .002)
  pigment { gradient y color_map { [0 rgb <.13,.11,.065>] [.45 rgb .012] } scale .64 translate P } finish { diffuse .8 }
 }
 object { LockerMark(select(Unlocked-5, 3, 1), .17) pigment { rgb <.62,.54,.33> } translate P+<.20,.42,-.026> }
#end
Hotspot("scene58to59", box { <-.55,0,15.5>, <.55,2.15,15.6> })
HotspotGrown("scene58Keypad", box { <.72,1.14,15.49>, <.94,1.48,15.6> }, .03)
Hotspot("scene58to61", box { <-1.35,0,11.1>, <-1.25,2.2,12.3> })
Hotspot("scene58to69", box { <1.25,0,12.4>, <1.35,2.2,13.6> })
HotspotGrown("scene58Castle", object { MortarCastle scale 1.15 rotate y*-20 translate <-.72,0,13.05> }, .015)
HotspotArea("scene58Window", <1.27,1.25,10.70>, <1.30,2.08,11.37>)
Hotspot("scene58Apron", object { StokersApron translate <-.80,1.78,15.585> })
