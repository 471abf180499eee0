/* bake
scene283
scene283_sign_*   on scene283  Named=1
*/
// Screen 283: past the gate. Ahead the soldiers' store (304), on the left the barrels (284).
#include "waste.inc"
#include "soft.inc"
#include "waste_near.inc"
View(<1.05,1.30,6.75>, <-1.50,1.00,12.4>, 66)
WasteHall() WasteBarrels() HotMess()
// The open barrel is empty down to its pressed bottom, but for what dried on the lower side
union {
 cylinder { y*.30, y*.316, .2645 } #for (I,0,2) torus { .235-I*.075,.008 translate y*.317 } #end
 #for (I,0,1) torus { .266,.009 translate y*(.47+I*.19) } #end
 pigment { bozo turbulence .8 scale .09 color_map { [.3 rgb <.013,.012,.010>] [.8 rgb <.013,.006,.003>] } } finish { diffuse .8 specular .12 roughness .05 }
 transform OpenBarrelAt
}
sphere { 0, 1 scale <.11,.014,.25> rotate -y*26 translate <-1.05+.62*.438,.031,11.35-.62*.899> pigment { rgb <.008,.006,.003> } finish { specular .25 roughness .03 } }
TorchLight(<-1.3,.9,11.2>, 1.4)
NightFill(<-2.6,2.0,10.2>, 1.0, 2) NightFill(<.9,1.3,9.4>, 1.5, 1.4)
Hotspot("scene283to304", object { Block(<0,0,-.05>, <1.1,2.5,.05>, .01) transform StoreDoorAt })
HotspotArea("scene283to284", <-4.5,-.2,10.9>, <-1.75,1.75,11>)
Hotspot("scene283Barrel", object { WasteDrum transform OpenBarrelAt })
