/* bake
scene68
scene68_lock2     on scene68  Stage=2
scene68_lock3     on scene68  Stage=3
*/
// Screen 68: before the stairwell's door, which a strange padlock holds (35).
#include "stairs.inc"
View(<-.42,1.42,1.50>, <1.05,1.20,3.42>, 64)
Neglect(.7, .7) LightPool(<1.2,1.15,2.95>, 1.1, <1.15,1.06,.92>, <.62,.78,.85>)
Hallway() FarRooms() HallLights()
union { object { LockStaple } object { LockKeeper } transform LockOnDoor }
#declare LampColor = <1,.76,.44>; Gleam(<.55,2.3,2.2>, <1.2,1.1,2.9>, 1.3, 30)
#declare LampColor = GlowBelow*<.6,.9,1.1>; Shine(<.3,-.3,5.6>, 2.2, 1.2)
RoundStairsDoor()
union { object { TapedPicture(83, .2, .2, -6) translate <1.22,1.36,0> } object { TapedPicture(21, .2, .2, 4) translate <-.34,1.42,0> } transform StairsDoorAt }
Hotspot("scene68Door", box { <0,0,-.02>, <.9,2.05,.05> transform StairsDoorAt })
HotspotGrown("scene68Sign", object { StairsSignThing translate <.30,1.52,-.012> transform StairsDoorAt }, .01)
HotspotGrown("scene68to35", object { StairsLock() transform LockOnDoor }, .015)
