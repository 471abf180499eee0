/* bake
scene115
scene115_plank1  on scene115  Beam1=1
scene115_plank2  on scene115  Beam2=1
scene115_light1  on scene115  lamp bulb *.4
*/
// Screen 115: in the food store, looking back at its barred door.
#declare Grate = 2;
#include "mess_hall.inc"
View(<-1.72,1.52,14.1>, <-2.85,.92,11.2>, 74)
Neglect(.6, .9) LightPool(SoupAt+y*.3, 1.7, <1.18,1.12,1.04>, <.66,.72,.95>) AirGlow(CandleAt+y*.12, .16, <.20,.10,.03>)
// OldBrace(ENDS): what bars the door: a board of many years, split at its ends, with the nails of its former places
#macro OldBrace(E) #local L = vlength(E[1]-E[0]); #local Way = (E[1]-E[0])/L; #local Across = vnormalize(vcross(Way,z)); #local Out = vcross(Across,Way); #declare WoodTint = <1.02,.86,.70>;
 union { Board(<-.085,0,-.04>, <.085,L,.04>)
  #for (S,0,1) #for (I,0,2) sphere { <(I-1)*.05,S*L+(1-2*S)*(.07+.035*mod(I,2)),S*0>, .009 scale <1,1,.5> translate z*.041 texture { FineRust } } #end
   mesh { #for (I,0,2) #local P = <(I-1)*.046+.012,S*L,.0406>; triangle { P-x*.0045, P+x*.0045, P+<.012*(I-1),(1-2*S)*(.30+.17*mod(I*2,3)),0> } #end Matt(<.025,.016,.010>) no_shadow } #end
  #for (I,0,3) object { Blots(.15, .55, I) rotate y*180 translate <0,.35+I*.5,.0404> } #end
  matrix <Across.x,Across.y,Across.z, Way.x,Way.y,Way.z, Out.x,Out.y,Out.z, E[0].x,E[0].y,E[0].z> }
#end
#declare Beam1Thing = OldBrace(Beam1Ends); #declare Beam2Thing = OldBrace(Beam2Ends);
// Cleats on the wall hold their heads
#declare WoodTint = <.62,.54,.47>;
Board(<-4.20,1.90,11.0>, <-3.72,2.0,11.27>) Board(<-1.66,2.165,11.0>, <-1.18,2.265,11.20>)
#for (I,0,1) sphere { <-4.08+I*.24,1.95,11.27>, .012 texture { FineRust } } sphere { <-1.54+I*.24,2.215,11.20>, .012 texture { FineRust } } #end
FoodStore() Larder() object { StoreDoor transform FoodDoorAt }
union { box { <-4.6,0,FarZ+.01>, <-3.35,2.7,FarZ+.19> } box { <-2.4,0,FarZ+.01>, <-.9,2.7,FarZ+.19> } box { <-3.4,DoorH,FarZ+.01>, <-2.3,2.7,FarZ+.19> } texture { StoreStone } }
box { <-4.4,-.1,6>, <-.5,0,FarZ> FloorTiles(<.27,.17,.09>, <.10,.055,.035>, .4) } box { <-4.6,0,5>, <-4.4,2.7,FarZ> texture { MessWall rotate y*90 } } box { <-4.6,0,4.9>, <-.5,2.7,5> texture { MessWall } }
object { Bench rotate z*97 rotate y*-21 translate <-3.45,.16,7.0> } #declare LampColor = <1,.66,.34>; Shine(<-3.3,2.2,8.4>, 1.5, 1) // the hall, through the hole
Called("bulb") Bulb(<-3.02,1.86,12.5>, 1.35)
#declare LampColor = <1,.62,.25>; Shine(CandleAt+y*.16, .36, .5)
Hotspot("scene115Shelves", object { StoreShelf transform StoreShelfAt })
Hotspot("scene115Boxes", union { object { CrateStack } object { NearCrate } })
#macro BeamShape(Name, E) #local A = vnormalize(vcross(E[1]-E[0],EyeZ))*.12; HotspotShape(Name, array[4] { E[0]-A, E[0]+A, E[1]+A, E[1]-A }) #end
BeamShape("scene115Plank1", Beam1Ends) BeamShape("scene115Plank2", Beam2Ends)
Hotspot("scene115Bed", box { <-3.95,0,11.65>, <-2.45,.42,12.3> })
