/* bake
scene114             Grate=2
scene114_woodenbeam  on scene114  Beam1=1
scene114_anim_sheet  on scene114_woodenbeam  sprite 3 731x600  Grate=0..1
*/
// Screen 114: the food store's door, barred from inside. Somebody nearly had its grating off.
#include "mess_hall.inc"
#include "supper_walls.inc"
#include "barred_door.inc"
#include "aprons.inc"
View(<-2.72,1.16,8.45>, <-2.72,.96,FarZ>, 60)
Neglect(.6, .7) LightPool(<-2.85,.85,FarZ>, .95, <1.18,1.12,1.04>, <.80,.84,1.0>)
MessHall() SupperWalls() FedThroughTheGrate() FoodStore()
// The boards behind the pane, from so near: year rings, a split, and rust that ran from old nails
#macro OldFace(Lo, Hi, Turn, At, Kind)
 union {
  box { <Lo.x,Lo.y+.003,-.0012>, <Hi.x,Hi.y-.003,0> FiguredWood(<.26,.165,.095>, Kind) }
  #for (I,0,2)
   #local P = <.29+I*(.13+.05*I),(Lo.y+Hi.y)/2+.034-.05*mod(I,2),-.0012>;
   object { RustRun(.007, .040) translate P-.0004*z }
   sphere { 0, .0072 scale <1,1,.45> texture { FineRust } translate P }
  #end
  mesh {
   #for (I,0,2)
    #local P = <.12+I*.13,(Lo.y+Hi.y)/2+.006*sin(I*2+Kind),-.0016>;
    triangle { P, P+<.10,-.0022,0>, P+<.21,.004*sin(I+Kind),0> }
   #end
   Matt(<.020,.013,.009>) no_shadow
  }
  rotate z*Turn translate At transform FoodDoorAt
 }
#end
OldFace(<-.34,-.075,0>, <1.28,.075,0>, 3, <0,1.60,.215>, 1)
OldFace(<-.30,-.07,0>, <1.25,.07,0>, -5, <0,1.43,.252>, 2)
object { Drawing("menu_slate_near.svg", .50, .633) translate <-2.12,1.02,FarZ-.0132> }
#declare LampColor = <1,.72,.42>; Called("store") Shine(<-3.75,1.75,8.7>, 2.1, 1.3)
#declare LampColor = <1,.62,.30>; Called("inside") Shine(<-2.55,1.75,12.6>, 2.5, 1.1)
Hotspot("scene114_anim_sheet", box { <-3.40,.06,FarZ>, <-1.55,1.56,FarZ+.001> })
HotspotArea("scene114Door", <-3.35,0,FarZ>, <-2.4,DoorH,FarZ+.01>)
HotspotArea("scene114to115", <-3.25,.42,FarZ>, <-2.5,1.12,FarZ+.01>)
