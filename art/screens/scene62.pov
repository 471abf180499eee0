/* bake
scene62
scene62_wall_smashed  on scene62  Smashed=1
scene62_wallsafe_open on scene62  SafeOpen=1
scene62_light1        on scene62  lamp bulb
*/
// Screen 62: the hall that somebody walled up. Left the weaker wall (82), right the safe (63).
#include "walled_hall.inc"
View(<1.02,1.5,3.5>, <.92,.98,8.9>, 76)
Neglect(.5, 1) LightPool(<1,1.1,7.2>, 1.7, <1.30,1.17,.96>, <.50,.56,.70>) AirGlow(<.95,2.12,7>, .5, Warm*.22)
#if (!Smashed) // some bricks have fallen out already: through the chink one sees the office
 #declare Smashed = 1; #declare HoleR = .18; #declare HoleY = 1.28;
#end
LockerRoom() MasonsLeavings() FromSupper() HallLamps()
#if (LampOn) light_source { <.9,1.7,4.2>, rgb <1,.82,.52>*.34 shadowless fade_distance 1.2 fade_power 2 } #end // from the lockers
#if (LampOn) light_source { <.62,1.45,4.75>, rgb <1,.82,.52>*.30 shadowless fade_distance .7 fade_power 2 } #end
// So near, one sees that the old doorway's joints are full: nobody struck the mortar off
union {
 #local S = seed(21); #local H = .082; #local L = .245;
 #macro Stays(X, Y) (!Smashed | pow((X-HoleX)/HoleR/1.3,2)+pow((Y-HoleY)/HoleR/1.9,2)>1.35) #end // clear of the hole
 #for (R,1,25) #for (I,0,5)
  #local X = .75+I*L-mod(R,2)*L*.5; #local A = max(X,.752); #local B = min(X+L,1.948);
  #if (B-A>.03 & Stays((A+B)/2, R*H))
   sphere_sweep {
    linear_spline 9
    #for (K,0,8) <A+(B-A)*K/8,R*H+.0024*(rand(S)-.5),-.0105-.0065*rand(S)>, .0066+.0022*rand(S) #if (K<8) , #end #end
   }
  #end
  #if (X>.77 & X<1.93 & Stays(X, (R+.5)*H))
   sphere_sweep { linear_spline 5 #for (K,0,4) <X+.002*(rand(S)-.5),(R+K/4)*H,-.0105-.0055*rand(S)>, .0070+.0020*rand(S) #if (K<4) , #end #end }
  #end
 #end #end
 RunMortar() transform OfficeWallAt
}
Hotspot("scene62Blockade", box { <0,0,8.85>, <2,2.6,8.9> })
Hotspot("scene62Coat", object { GoodJacket rotate y*90 translate <1.98,1.97,5.32> })
HotspotArea("scene62Supper", <.02,0,5.0>, <.42,1.08,5.38>)
HotspotShape("scene62to82", array[5] { <0,2.2,5.6>, <0,2.2,6.85>, <0,0,6.85>, <0,.5,6.2>, <0,.7,5.6> })
Hotspot("scene62to63", box { <1.9,.8,6.98>, <2.0,1.45,7.72> })
