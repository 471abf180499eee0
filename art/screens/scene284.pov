/* bake
scene284
*/
// Screen 284: the barrels. The counter may be held to the nearest (286).
#include "waste.inc"
#include "soft.inc"
#include "waste_near.inc"
#include "waste_dusk.inc"
View(<-.95,1.25,8.35>, <-2.05,.58,10.2>, 66)
#declare WasteFloor = texture { // dry and trodden, stained by what stood there
 pigment {
  average pigment_map {
   [1 bozo turbulence .8 octaves 5 scale .7 color_map { [.2 rgb <.055,.057,.058>] [.8 rgb <.112,.110,.103>] }]
   [.6 granite scale .12 color_map { [.1 rgb <.050,.050,.048>] [.9 rgb <.120,.117,.108>] }]
  }
 }
 normal { granite .08 scale .3 } finish { diffuse .85 specular .05 roughness .08 }
}
#declare Hoist = sphere { 0, .0001 } // it hangs above the picture, all but its hook
WasteHall() WasteBarrels()
HotMess()
#declare TorchBeam = 34; #declare TorchSide = .45;
TorchLight(<-2.0,.62,9.7>, 1.25)
#if (LampOn) // through the vent
 light_source {
  <-2.35,1.85,12.2>, rgb <.44,.40,.52>*.7 spotlight point_at <-1.6,0,9.6> radius 9 falloff 45 fade_distance 2.7 fade_power 2
  Wide(x*.27, y*.27, 3, 3)
 }
#end
NightFill(<-1.9,1.9,11>, .9, 1.8) Neglect(.8, .8) Focus(.5, 5)
WriteBox("scene284Barrels", 0, .05, 1, .72) // all the others: one may hold the counter to them
HotspotGrown("scene284to286", object { WasteDrum transform HotBarrelAt }, .01)
HotspotGrown("scene284Cable", object { CoiledCable(.26, 0) translate <-3.05,0,10.25> }, .01)
