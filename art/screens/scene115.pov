/* bake
scene115
scene115_plank1  on scene115  Beam1=1
scene115_plank2  on scene115  Beam2=1
scene115_light1  on scene115  lamp bulb *.4
*/
// Screen 115: in the food store, looking back at its barred door.
#declare Grate = 2;
#include "mess_hall.inc"
#include "barred_door.inc"
#undef Wide // what hangs before the shelf throws shadows like soot unless more points shine
#macro Wide(A, B, N, M)
 #if (!Glance)
  area_light A, B, 9, 9 adaptive 2
  #if (!Plain) jitter #end circular orient
 #end
#end
View(<-1.72,1.52,14.1>, <-2.85,.92,11.2>, 74)
#declare BulbAt = <-2.30,1.80,12.05>; // clear of the braids, which would break its light into grains
Neglect(.6, .9) LightPool(SoupAt+y*.3, 1.5, <1.24,1.15,1.03>, <.60,.67,.88>) AirGlow(CandleAt+y*.12, .16, <.20,.10,.03>) AirGlow(BulbAt, .22, <.16,.10,.045>)
FoodStore() Larder() object { StoreDoor transform FoodDoorAt }
union {
 box { <-4.6,0,FarZ+.01>, <-3.35,2.7,FarZ+.19> }
 box { <-2.4,0,FarZ+.01>, <-.9,2.7,FarZ+.19> }
 box { <-3.4,DoorH,FarZ+.01>, <-2.3,2.7,FarZ+.19> }
 texture { StoreStone }
}
box { <-4.4,-.1,6>, <-.5,0,FarZ> FloorTiles(<.27,.17,.09>, <.10,.055,.035>, .4) }
box { <-4.6,0,5>, <-4.4,2.7,FarZ> texture { MessWall rotate y*90 } }
box { <-4.6,0,4.9>, <-.5,2.7,5> texture { MessWall } }
// the hall, through the hole
object { Bench rotate z*97 rotate y*-21 translate <-3.45,.16,7.0> }
#declare LampColor = <1,.66,.34>;
Shine(<-3.3,2.2,8.4>, 1.5, 1)
Called("bulb") Bulb(BulbAt, .85)
#if (LampOn) light_source { CandleAt+y*.16, rgb <1,.62,.25>*.36 fade_distance .5 fade_power 2 Wide(x*.05, z*.05, 5, 5) } #end
Hotspot("scene115Shelves", object { StoreShelf transform StoreShelfAt })
Hotspot("scene115Boxes", union { object { CrateStack } object { NearCrate } })
#macro BeamShape(Name, E) #local A = vnormalize(vcross(E[1]-E[0],EyeZ))*.12; HotspotShape(Name, array[4] { E[0]-A, E[0]+A, E[1]+A, E[1]-A }) #end
BeamShape("scene115Plank1", Beam1Ends) BeamShape("scene115Plank2", Beam2Ends)
Hotspot("scene115Boards", object { Barricade })
Hotspot("scene115Bed", box { <-3.95,0,11.65>, <-2.45,.42,12.3> })
