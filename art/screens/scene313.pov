/* bake
scene313_covered
scene313_uncovered  on scene313_covered  CrateBare=1
*/
// Screen 313: the crate in the corner, below its cover or bare (314).
#include "watch_room.inc"
#include "card_table_near.inc"
#include "watch_room_near.inc"
// The sacks' necks are seen from near by here: cloth that was gathered, and droops behind its string
#macro GatheredSack(Kind)
 #local N = 14; #local M = 180; #local P = array[N+1][M+1]; #local Aside = .056*Uneven(Kind*3,1,2);
 #for (J,0,N)
  #local T = J/N;
  #for (I,0,M)
   #local A = mod(I,M)*2*pi/M; #local R = .038+.075*pow(T,.8);
   #local R = R*(1+(.10+.26*T)*sin(A*9+Kind+1.2*sin(A*2))+.09*T*sin(A*17+Kind));
   #local P[J][I] = <Aside+R*cos(A)*1.2-.10*T*T, .468+.115*T+.012*T*sin(A*3+Kind)-.035*T*T*T, R*sin(A)*.85>;
  #end
 #end
 union {
  object { FullSack(Kind) clipped_by { plane { y, .488 } } }
  object { Net(P, N, M) texture { Jute } }
  #for (I,0,M-1) cylinder { P[N][I], P[N][I+1], .0028 pigment { rgb <.30,.23,.13> } } #end
 }
#end
#declare Sandbags = union {
 #for (J,0,4)
  #for (I,0,1-(J=4))
   object {
    GatheredSack(mod(I+J,3)*2) translate -y*.27 scale <.42,1,.80> rotate z*90
    rotate y*(90+180*mod(I+J,2)+mod(I*7+J*5,4)*5-8) translate <.02*mod(J,2),.085+J*.145,I*.46+.10*mod(J,2)+.15*(J=4)>
   }
  #end
 #end
}
View(<1.74,1.36,6.90>, <2.23,.36,5.35>, 63)
WatchWallBetween() WatchBack() WatchCorner() #if (CrateBare) object { CrateFinery transform CrateAt } #end
#declare TorchBeam = 42; #declare TorchDust = 0;
TorchLight(<2.45,.35,5.4>, 1.2)
// Through the opening: the front room, where something blue still glimmers
object { AnyCrate(.55, .34, .40, 2) rotate y*8 translate <1.0,0,3.55> }
ColdGleam(<-.6,2.2,3.2>, <1.2,0,3.7>, 1.7, 42)
// Whoever kept watch here let his coffee grow cold, and burnt match after match
object { SoftPillow scale <.8,.9,.9> Ticking(<.22,.20,.15>, <.06,.08,.09>) rotate y*64 translate <2.62,.002,5.98> }
union { TinCup(<.50,.48,.40>) cylinder { 0, y*.06, .038 Glassy(<.02,.008,.003>) } rotate y*120 scale 1.1 translate <2.72,0,5.66> }
#local S = seed(8); #for (I,0,8) object { SpentMatch scale 1.4 rotate y*360*rand(S) translate <2.30+.26*rand(S),.001+.0004*I,5.93+.10*rand(S)> } #end
Neglect(.4, .6) LightPool(LitStubAt, .70, <1.75,1.28,.78>, <.80,.87,1.0>)
// round each flame
AirGlow(<2.092,.083,5.77>, .10, <.5,.24,.06>) AirGlow(<2.503,.094,5.74>, .10, <.5,.24,.06>)
Hotspot("scene313to314", object { CrateThing transform CrateAt })
HotspotArea("scene313Candles", <1.70,0,5.55>, <2.64,.10,5.86>)
