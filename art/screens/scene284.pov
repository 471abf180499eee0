/* bake
scene284
*/
// Screen 284: the barrels. The counter may be held to the nearest (286).
#include "waste.inc"
#include "soft.inc"
#include "waste_near.inc"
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
WasteHall() WasteBarrels()
HotMess()
#declare TorchBeam = 34; #declare TorchSide = .45;
TorchLight(<-2.0,.62,9.7>, 1.25)
ColdGleam(<-2.35,1.85,12.2>, <-1.6,0,9.6>, .8, 45) // through the vent
AirBeam(<-2.35,1.8,12.35>, <-1.8,0,10.3>, 20, <.08,.2,.4>)
NightFill(<-1.9,1.9,11>, .9, 1.8) Neglect(.8, .8) Focus(.5, 5)
HotspotGrown("scene284to286", object { WasteDrum transform HotBarrelAt }, .01)
HotspotGrown("scene284Cable", object { CoiledCable(.26, 0) translate <-3.05,0,10.25> }, .01)
