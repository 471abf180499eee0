/* bake
scene282
scene282_sign_*   on scene282  Named=1
*/
// Screen 282: the waste hall. On the right the door of laboratory 8 (293), ahead through the gate of lead (283).
#include "waste.inc"
#include "waste_dusk.inc"
View(<-.85,1.30,-.55>, <.42,1.12,4.2>, 68)
// Underfoot it is dry concrete by now, but for where it never dries
#declare DryFloor = texture {
 pigment {
  average pigment_map {
   [1 bozo turbulence .8 octaves 5 scale .7 color_map { [.2 rgb <.140,.142,.139>] [.8 rgb <.260,.254,.238>] }]
   [.6 granite scale .12 color_map { [.1 rgb <.115,.115,.111>] [.9 rgb <.285,.279,.256>] }]
  }
 }
 normal { granite .10 scale .3 } finish { diffuse .85 specular .05 roughness .08 }
}
#declare DampFloor = texture {
 bozo turbulence .45 octaves 3 scale <1.3,1,1.9> translate <.35,0,.9>
 texture_map {
  [.52 DryFloor]
  [.58 pigment { bozo scale .5 color_map { [0 rgb <.030,.032,.032>] [1 rgb <.042,.043,.041>] } }
   normal { bumps .03 scale .18 } finish { diffuse .85 specular .12 roughness .06 }]
 }
}
#declare WasteFloor = texture { // dry, too, beside the barrel, or shreds of the far door would lie there
 function { exp(-pow((x+.25)/.42,2)-pow((z-4.42)/.55,2)) }
 texture_map { [.25 DampFloor] [.42 DryFloor] }
}
box { // the barrel's shadow where it lies on the floor
 <-.12,0,-.40>, <1.0,.0001,.40>
 pigment {
  function { exp(-pow(z/.17,2))/((1+exp((x-.89)/.018))*(1+exp(-(x+.01)/.018))) }
  color_map { [0 rgb 0 transmit 1] [.8 rgb 0 transmit .10] }
 }
 finish { diffuse 0 } no_shadow #if (Far) no_image #end rotate y*62 translate <-.92,.004,4.9>
}
WasteHall() WasteDropped() object { LeaningPallet }
#declare TorchBeam = 31;
TorchLight(<.10,.72,4.5>, 1.2)
NightFill(<-.3,2.0,9>, 2.0, 2.2) NightFill(<-.4,1.7,1.8>, .9, 1.6)
Neglect(.6, 1) LightPool(<-.25,.45,4.6>, 1.7, <1.22,1.06,.86>, <.62,.78,1.0>)
Hotspot("scene282to293", object { Block(<0,0,-.05>, <1.1,2.5,.05>, .01) transform LabDoorAt })
HotspotArea("scene282to283", <-.86,.05,6>, <.86,2.15,6.1>)
HotspotGrown("scene282Boot", object { WasteBoot transform BootAt }, .01)
Hotspot("scene282Barrel", object { WasteBarrel(3, 1) rotate z*-90 rotate y*62 translate <-.92,.29,4.9> })
Hotspot("scene282Truck", object { HandTruck transform TruckAt })
