/* bake
scene114             Grate=2
scene114_woodenbeam  on scene114  Beam1=1
scene114_anim_sheet  on scene114_woodenbeam  sprite 3 731x600  Grate=0..1
*/
// Screen 114: the food store's door, barred from inside. Somebody nearly had its grating off.
#include "mess_hall.inc"
#include "supper_walls.inc"
#include "barred_door.inc"
// From so near the cook's aprons have a bib, strings and a hem
#undef HungCloth
#macro HungCloth(W, H, Kind) union {
 #local N = 40; #local M = 56; #local P = array[N+1][M+1];
 #for (J,0,N)
  #local T = J/N; #local Skirt = min(1,max(0,(T-.30)/.16)); #local Half = W*(.23+.05*T+.24*Skirt*Skirt*(3-2*Skirt));
  #for (I,0,M)
   #local U = I/M*2-1; #local Deep = (.12+.88*min(1,T*1.5));
  #local P[J][I] = <Half*U*(1-.05*sin(T*7+Kind))+.016*Uneven(U*3,T*4,Kind),
   -.10-(H-.10)*T-.045*(1-T)*(1-T)*(1-U*U)+.018*T*Uneven(U*5,3,Kind),
   -.030-.020*Deep-.030*Deep*sin(U*(5.5+Kind*.35)+Kind+2.4*Uneven(U*1.6,T*1.7,Kind*3))-.030*Deep*Uneven(U*6,T*2.2,Kind)-.014*Skirt*(1-T)*sin(U*24)>;
  #end #end
 Net(P, N, M)
 #for (S,-1,1,2)
  object { Tubing(array[4] {<S*W*.21,-.11,-.045>,<S*W*.12,-.05,-.05>,<S*.020,.004,-.055>,<0,.012,-.055>}, .0045) }
  #local Y = -.10-(H-.10)*.40;
  object {
   Tubing(array[4] {
    <S*W*.44,Y,-.05>, <S*W*.53,Y-.05,-.055>, <S*W*.50,Y-.20,-.05>, <S*W*(.53+.02*Kind/7),Y-.31,-.045>
   }, .0045)
  }
 #end
 }
#end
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
