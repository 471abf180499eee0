/* bake
scene68
scene68_lock2     on scene68  Stage=2
scene68_lock3     on scene68  Stage=3
*/
// Screen 68: before the stairwell's door, which a strange padlock holds (35).
#include "stairs.inc"
#include "wear.inc"
View(<-.62,1.42,2.62>, <1.2,1.20,3.20>, 64)
Hallway() FarRooms() HallLights()
union { // the hook that holds the flags, and the wear round the door
 union { object { Drum(.022, .005, .002) rotate -x*90 } cylinder { 0, -z*.025, .005 } torus { .014,.004 rotate x*90 rotate y*40 translate -z*.034 } texture { CastIron } translate <-.55,.98,0> }
 union { sphere { 0, .013 } Tubing(array[4] {<0,0,0>,<.008,-.04,0>,<-.004,-.09,.005>,<.006,-.13,.01>}, .005) texture { Sackcloth } translate <-.55,.975,-.045> }
 object { WallCrack(.8, .9, 0) translate <-.45,1.6,0> } object { Blots(.8, .9, 1) translate <-.4,1.1,0> } object { WallCrack(.5, .7, 1) translate <1.2,1.6,0> }
 transform StairsDoorAt }
Hotspot("scene68Door", box { <0,0,-.02>, <.9,2.05,.05> transform StairsDoorAt })
HotspotGrown("scene68Sign", object { StairsSignThing translate <.30,1.52,-.012> transform StairsDoorAt }, .01)
HotspotGrown("scene68to35", object { StairsLock() transform LockOnDoor }, .015)
