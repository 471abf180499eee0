/* bake
scene109_doorclosed
scene109_dooropen        on scene109_doorclosed  StoreOpen=1
scene109_light1          on scene109_doorclosed  lamp orange *.4
scene109_light2          on scene109_doorclosed  lamp mess *.4
scene109_light3          on scene109_doorclosed  lamp map *.4
*/
// Screen 109: the storage room's door (98); ahead the junction (110).
#include "kit.inc"
#include "landing_near.inc"
#include "clothes.inc"
#include "soft.inc"
#include "garments.inc"
#include "hung_coats.inc"
View(<-1.9,1.5,2.55>, <-7,1.12,2.95>, 76)
Neglect(.7, 1) LightPool(<-5.6,1.2,2.8>, 2.6, <1.1,1.05,1>, <.55,.68,.9>)
// Seen along the wall, coats are flat: here a real one hangs on the rail, and one that turned on its hook
#declare CoatRail = union {
 object { CoatRail clipped_by { box { <1.6,0,-1>, <2.9,1.716,-.026> inverse } } }
 union {
  object { OpenCoat(Felted(<.085,.10,.115>), <.030,.026,.022>) }
  object { Hanger }
  rotate y*35 translate <1.90,1.72,-.10>
 }
 union {
  object { OpenCoat(Felted(<.30,.095,.05>), <.10,.035,.02>) scale <.9,.80,.9> }
  object { Hanger }
  rotate y*30 translate <2.50,1.72,-.10>
 }
}
WestHall() union { MessHallBehind() clipped_by { plane { x, -7 } } } WestLights() // its near end lies where the storage room is seen
#declare MessSignAt = transform { scale <2.6,1,1> translate -x*2.275 transform MessSignAt } // its word can't be read from here: the bowl fills the sign
WestHallNear()
#declare LampColor = <1,.84,.62>; Pendant(<-4.85,2.12,2.6>, <.42,.14,.03>, 0, 1.7) AirBeam(<-4.85,2.12,2.6>, <-4.85,0,2.6>, 45, LampColor*.1)
NightFill(<-1.6,1.3,3>, 3, 1.6) // from the chasm
HotspotArea("scene109to110", <-7.6,0,1.5>, <-7.5,2.45,3.9>)
Hotspot("scene109to98", union { object { DoorCase(.9, 2.05, .14) } box { 0, <.9,2.05,.05> } transform StoreDoorAt })
Hotspot("scene109Table", object { RollTable translate <-3.55,0,3.44> })
HotspotArea("scene109Coats", <-5.55,.65,1.6>, <-4.35,1.78,1.605>)
HotspotArea("scene109Board", <-3.85,1.32,3.89>, <-2.75,2.02,3.895>)
HotspotGrown("scene109Slipper", box { <-5.37,0,2.70>, <-5.03,.14,3.0> }, .01)
