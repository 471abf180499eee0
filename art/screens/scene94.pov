/* bake
folder scenes/scene94_assets
scene94
scene94_locker1_open  on scene94  Unlocked=1
scene94_locker2_open  on scene94  Unlocked=2
scene94_locker3_open  on scene94  Unlocked=3
scene94_locker4_open  on scene94  Unlocked=4
scene94_locker5_open  on scene94  Unlocked=5
scene94_locker6_open  on scene94  Unlocked=6
scene94_locker7_open  on scene94  Unlocked=7
scene94_locker8_open  on scene94  Unlocked=8
scene94_bag           on scene94_locker8_open  Bagged=1
*/
// Screen 94: the eight lockers from near.
#include "lockers.inc"
View(<-1.18,.66,-.4>, <-1.18,.66,4>, 33)
LockerRoom() HallLamps()
#for (N,1,8) #local P = LockerPlace(N)+<-2.1,0,3.96>;
 Hotspot(concat("locker_",str(N,0,0),"_closed"), box { P+<.02,.02,0>, P+<LockerW-.02,LockerH-.02,.01> })
 Hotspot(concat("locker_",str(N,0,0),"_open"), box { P+<.01+.41*(mod(N-1,4)<2),.02,-.42>, P+<.04+.41*(mod(N-1,4)<2),LockerH-.02,0> }) #end
