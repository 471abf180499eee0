/* bake
scene284
*/
// Screen 284: the barrels. The counter may be held to the nearest (286).
#include "waste.inc"
#include "waste_near.inc"
#include "soft.inc"
View(<-.95,1.25,8.35>, <-2.05,.58,10.2>, 66)
WasteHall() WasteBarrels()
union { // it has leaked; somebody began to mop, and gave up
 object { HotLid translate y*.863 } object { Spill(.30, 2) scale <1.5,1,1> translate <.42,.002,-.05> } object { Spill(.08, 5) translate <-.35,.002,-.35> }
 object { Bucket() texture { Zinc } scale 1.1 translate <.78,0,.38> }
 union { cylinder { 0, y*1.25, .014 Varnished(<.3,.17,.07>) } #for (I,0,23) cone { y*.1, .012, <.1+.03*mod(I,3),.01,0>, .009 rotate y*I*47 Cloth(<.2,.18,.12>) } #end rotate z*27 translate <.72,0,.13> }
 object { CementSack(4) scale .8 rotate y*30 translate <-.78,0,.05> }
 transform HotBarrelAt }
#declare TorchBeam = 34; #declare TorchSide = .45;
TorchLight(<-2.0,.62,9.7>, 1.25)
ColdGleam(<-2.35,1.85,12.2>, <-1.6,0,9.6>, .8, 45) // through the vent
AirBeam(<-2.35,1.8,12.35>, <-1.8,0,10.3>, 20, <.08,.2,.4>)
NightFill(<-1.9,1.9,11>, .9, 1.8) Neglect(.8, .8) Focus(.5, 5)
HotspotGrown("scene284to286", object { WasteDrum transform HotBarrelAt }, .01)
HotspotGrown("scene284Cable", object { CoiledCable(.26, 0) translate <-3.05,0,10.25> }, .01)
