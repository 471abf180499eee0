/* bake
scene115
scene115_plank1  on scene115  Beam1=1
scene115_plank2  on scene115  Beam2=1
scene115_light1  on scene115  lamp bulb *.4
*/
// Screen 115: in the food store, looking back at its barred door.
#declare Grate = 2;
#include "kit.inc"
#include "old_planks.inc" // from so near one sees the saw's marks and the knots
#declare PlankTones = array[6] { <1.75,1.66,1.55>, <1.30,1.34,1.40>, <2.10,1.92,1.70>, <1.10,1.05,1.02>, <1.70,1.48,1.26>, <1.55,1.55,1.55> };
#include "mess_hall.inc"
#include "barred_door.inc"
// The braces were knocked in with a hammer: their edges are chipped and splintered
#undef OldBrace
#macro OldBrace(E)
 #local L = vlength(E[1]-E[0]); #local Way = (E[1]-E[0])/L; #local Across = vnormalize(vcross(Way,z)); #local Out = vcross(Across,Way);
 #local N = 160; #local M = 28; #local P = array[N+1][M+1]; #local Kind = E[0].x*9;
 #for (J,0,N)
  #local T = L*min(1,max(0,(J-1)/(N-2)));
  #for (I,0,M)
   #local K = int(mod(I,M)/7); #local A = (K+min(1,max(0,(mod(I,7)-1)/4)))*pi/2; #local Beside = .006*((mod(I,7)=6)-(mod(I,7)=0)); // each corner is an arc between two points of its sides
   #local R = .0025+min(.011, .12*max(0,f_noise3d(T*6,K*3.3+Kind,1)-.63)+.05*max(0,f_noise3d(T*45,K*3.3,Kind)-.62));
   #local C = <(.07-R)*select(mod(K,3)-.5,1,-1),0,(.04-R)*select(K-1.5,1,-1)>;
   #local P[J][I] = (J>0 & J<N)*(C+R*<cos(A),0,sin(A)>+Beside*<-sin(A),0,cos(A)>)+y*(T+.016*(J<2 | J>N-2)*(f_noise3d(C.x*60,C.z*60,Kind+J/N)-.5));
  #end
 #end
 #declare WoodTint = <.58,.55,.52>;
 union {
  object { Net(P, N, M) BoardTexture(y) }
  #for (S,0,1) #for (I,0,2) sphere { <(I-1)*.042,S*L+(1-2*S)*(.07+.035*mod(I,2)),0>, .009 scale <1,1,.5> translate z*.041 texture { FineRust } } #end #end
  #for (I,0,2) object { Blots(.13, .55, I) rotate y*180 translate <0,.35+I*.5,.0404> } #end
  matrix <Across.x,Across.y,Across.z, Way.x,Way.y,Way.z, Out.x,Out.y,Out.z, E[0].x,E[0].y,E[0].z> }
#end
#declare Beam1Thing = OldBrace(Beam1Ends); #declare Beam2Thing = OldBrace(Beam2Ends);
#declare WoodTint = <.62,.58,.54>; // the boards of mess_hall.inc, greyer: the bulb is near them
#declare Barricade = union {
 NailedBoard(<-.34,-.075,0>, <1.28,.075,.035>, 3, <0,1.60,.215>)
 NailedBoard(<-.30,-.07,0>, <1.25,.07,.035>, -5, <0,1.43,.252>)
 NailedBoard(<-.25,-.07,0>, <1.3,.07,.035>, 2, <0,1.20,.215>)
 transform FoodDoorAt }
#undef Wide // what hangs before the shelf throws shadows like soot unless more points shine
#macro Wide(A, B, N, M)
 #if (!Glance)
  area_light A, B, 9, 9 adaptive 2
  #if (!Plain) jitter #end circular orient
 #end
#end
View(<-1.72,1.52,14.1>, <-2.85,.92,11.2>, 74)
#declare BulbAt = <-2.30,1.80,12.05>; // clear of the braids, which would break its light into grains
Neglect(.6, .9) LightPool(BulbAt+<.05,-.45,-.45>, 1.35, <1.26,1.15,1.0>, <.52,.61,.82>) AirGlow(CandleAt+y*.12, .16, <.20,.10,.03>) AirGlow(BulbAt, .30, <.20,.12,.05>)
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
// Flour ran out of a sack, over the slabs
#declare Flour = <.50,.475,.42>;
#macro Spilt(R, H, Kind) // a heap that runs out in tongues
 #local N = 24; #local M = 72; #local P = array[N+1][M+1];
 #for (J,0,N) #for (I,0,M)
  #local T = J/N; #local A = mod(I,M)*2*pi/M; #local Out = R*T*(.62+.75*f_noise3d(cos(A)*1.7+Kind,sin(A)*1.7,T)+.22*f_noise3d(cos(A)*7,sin(A)*7,Kind));
  #local P[J][I] = <Out*cos(A),H*exp(-pow(T*2.1,1.5))+.008*(1-T)*f_noise3d(Out*cos(A)*60,Kind,Out*sin(A)*60)+.0025-.005*T,Out*sin(A)>;
 #end #end
 object { Net(P, N, M) no_shadow
  uv_mapping pigment { function { min(.99,max(0,y+.75*(f_noise3d(x*75,y*22,Kind)-.5)+.55*(f_noise3d(x*260,y*70,Kind)-.5))) } color_map { [.50 rgb Flour] [.72 rgbt <Flour.x,Flour.y,Flour.z,.25>] [.92 rgbt <Flour.x,Flour.y,Flour.z,1>] } }
  normal { granite .12 scale .03 } finish { diffuse .95 } }
#end
object { Spilt(.34, .085, 2) translate <-2.38,0,11.62> } object { Spilt(.16, .020, 5) translate <-2.30,0,11.98> }
object { Blot(.34, Flour, .8, 2) translate <-2.36,.0012,11.70> }
object { Sprinkled(.50, 260, .006, 8) translate <-2.36,.001,11.68> Matt(Flour) }
// The hall's lamps shine in through the hole, over the floor
#if (LampOn) light_source { <-2.72,1.75,9.35>, rgb <1,.64,.30>*2.2 fade_distance 1.5 fade_power 2 Wide(x*.12, y*.12, 4, 4) } #end
Called("bulb") Bulb(BulbAt, 1.3)
#if (LampOn) light_source { CandleAt+y*.16, rgb <1,.62,.25>*.36 fade_distance .5 fade_power 2 Wide(x*.05, z*.05, 5, 5) } #end
Hotspot("scene115Shelves", object { StoreShelf transform StoreShelfAt })
Hotspot("scene115Boxes", union { object { CrateStack } object { NearCrate } })
#macro BeamShape(Name, E) #local A = vnormalize(vcross(E[1]-E[0],EyeZ))*.12; HotspotShape(Name, array[4] { E[0]-A, E[0]+A, E[1]+A, E[1]-A }) #end
BeamShape("scene115Plank1", Beam1Ends) BeamShape("scene115Plank2", Beam2Ends)
Hotspot("scene115Boards", object { Barricade })
Hotspot("scene115Bed", box { <-3.95,0,11.65>, <-2.45,.42,12.3> })
