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
union { // the hook that holds the flags, and the wear round the door
 union {
  object { Drum(.022, .005, .002) rotate -x*90 }
  cylinder { 0, -z*.025, .005 }
  torus { .014,.004 rotate x*90 rotate y*40 translate -z*.034 }
  texture { CastIron } translate <-.55,.98,0>
 }
 union { sphere { 0, .013 } Tubing(array[4] {<0,0,0>,<.008,-.04,0>,<-.004,-.09,.005>,<.006,-.13,.01>}, .005) texture { Sackcloth } translate <-.55,.975,-.045> }
 object { WallCrack(.8, .9, 0) translate <-.45,1.6,0> } object { Blots(.8, .9, 1) translate <-.4,1.1,0> } object { WallCrack(.5, .7, 1) translate <1.2,1.6,0> }
 object { EdgeWear(.86, 2.0, 2) translate <.45,1.02,-.003> }
 object { TapedPicture(83, .2, .2, -6) translate <1.22,1.36,0> } object { TapedPicture(21, .2, .2, 4) translate <-.34,1.42,0> }
 object { LostPlaster(.6, .5) translate <-.62,1.95,0> }
 transform StairsDoorAt }
Hotspot("scene68Door", box { <0,0,-.02>, <.9,2.05,.05> transform StairsDoorAt })
HotspotGrown("scene68Sign", object { StairsSignThing translate <.30,1.52,-.012> transform StairsDoorAt }, .01)
HotspotGrown("scene68to35", object { StairsLock() transform LockOnDoor }, .015)
