/* bake
scene166
scene166_door_open  on scene166  Section3=1
scene166_text_*     on scene166  Words=4
*/
// Screen 166: the door of section 3, and the dark behind it (272).
#include "bulkhead.inc"
View(Placed(<-2.2,1.7,-10.8>,Section3At), Placed(<.5,3.0,0>,Section3At), 66) Neglect(.8, 1.6)
LightPool(Placed(<1.4,2.4,-1>,Section3At), 4.6, <1.25,1.16,1>, <.40,.52,.80>)
AirGlow(Placed(<3.45,4.1,-1.75>,Section3At), .9, Warm*.30)
TheBulkhead()
union { // where the lorries turned, the ground is tarred
 object {
  Block(<-8.9,-.6,-13>, <14,.015,.3>, .01)
  texture {
   pigment { average pigment_map {
    [1.6 bozo turbulence .7 octaves 5 scale <1.6,1,1.1> color_map { [.2 rgb <.020,.022,.025>] [.8 rgb <.062,.061,.058>] }]
    [1 granite scale .11 color_map { [.1 rgb <.016,.018,.020>] [.5 rgb <.046,.047,.047>] [.9 rgb <.10,.097,.090>] }] } }
   normal { granite .10 scale .10 } finish { diffuse .85 specular .15 roughness .05 }
  }
  texture { // their tyres left the door in a bow
   pigment {
    function { min(.99, exp(-pow((abs(x+.075*(z+3.2)*(z+3.2)-.4)-.85)/.15,4))*(.35+.9*f_noise3d(x*3,1,z*2.2))*(.86+.14*sin(z*52+x*30))) }
    color_map { [.15 rgbt <.008,.008,.009,1>] [.8 rgbt <.008,.008,.009,.25>] }
   }
   finish { diffuse .8 }
  }
 }
 object { Debris(<-4,.015,-8.5>, <6,.015,-3.35>, 70, .10, 0) }
 transform Section3At
}
#declare LampColor = <.62,.74,1>; Shine(Placed(<-1.5,1.9,-8.6>,Section3At), .9, 2.2) // or the step and the road before it are black
#if (Has(Words,4)) // the glass letters light their board and the ledge over it, and fade towards its ends
 union {
  box {
   <-3.13,5.47,-.1635>, <3.13,7.08,-.163>
   pigment {
    function { min(.99,exp(-pow(x/2.55,6)-pow((y-6.28)/.62,4))) }
    color_map { [0 rgbt <.30,.75,.64,1>] [1 rgbt <.30,.75,.64,.88>] }
   }
  }
  box {
   <-3.1,7.118,-.93>, <3.1,7.122,-.17>
   pigment {
    function { min(.99,exp(-pow(x/2.5,4))*(1+(z+.17)/.76)) }
    color_map { [0 rgbt <.30,.75,.64,1>] [1 rgbt <.30,.75,.64,.84>] }
   }
  }
  finish { diffuse 0 emission .8*LampOn } no_shadow no_radiosity no_reflection #if (Far) no_image #end transform Section3At
 }
#end
HotspotArea("scene166Door", Placed(<-2.2,0,.3>,Section3At), Placed(<2.2,4.4,.31>,Section3At))
