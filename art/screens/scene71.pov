/* bake
scene71_closed
scene71_open           BoxOpen=1
scene71_faucethandle   on scene71_open  InBox=1
*/
// Screen 71: before the colour box. Its discs and dials lie as the player left them.
#include "kitchenette_near.inc"
#include "plaster_near.inc"
#include "colour_box_near.inc"
View(BoxPoint(<.84,.95,-3.05>), BoxPoint(<.84,.53,0>), 46)
Neglect(.45, .3) LightPool(BoxPoint(<.7,.5,0>), .36, <1,.97,.95>, <.3,.38,.58>)
#declare ColourBoxThing = union { object { ColourCase }
 union { object { ColourLid } object { LidPainting } translate -y*LidHigh.y rotate x*148*BoxOpen translate y*LidHigh.y }
 #if (BoxOpen) object { BreadBoxInside } #end transform BoxAt }
Kitchenette() object { TileBorder }
union { // the last breakfast was made here
 InBreadBox(object { GlazedMug(<.08,.22,.3>) rotate -y*20 }, <1.80,.02,-.1>) InBreadBox(AnyJar(10), <1.86,.02,.4>) InBreadBox(AnyJar(4), <-.17,.02,.15>)
 union { // the bread board, with a batten across its end
  #macro Beech(C) pigment { bozo turbulence .08 scale <.5,.03,.022> color_map { [.2 rgb C*.80] [.8 rgb C*1.15] } } finish { diffuse .8 specular .15 roughness .05 } #end
  object { Block(<0,.02,0>, <.628,.058,.3>, .005) Beech(<.44,.27,.12>) }
  object { Block(<0,.02,-.07>, <.302,.060,0>, .006) Beech(<.33,.18,.075>) rotate -y*90 translate <.627,0,-.001> }
  rotate y*7 translate <-.2,0,-.48>
 }
 #for (I,0,1)
  superellipsoid {
   <.6,.15> scale <.12,.09,.017>
   pigment {
    function { pow(abs(x)/.12,3)+pow(abs(y)/.09,3) }
    color_map { [.72 rgb <.55,.43,.25>] [.8 rgb <.2,.08,.02>] }
   }
   normal { granite .5 scale .08 } rotate x*(90-I*12) rotate y*20*I translate <.02+I*.17,.078+I*.022,-.36>
  }
 #end
 object { Debris(<.3,.02,-.5>, <1.1,.02,-.1>, 50, .016, 1) } transform BoxAt }
#declare LampColor = <1,.8,.5>; Gleam(BoxPoint(<-.1,1.3,-2>), BoxPoint(<.8,.4,.2>), .55, 30) NightFill(BoxPoint(<3,.6,-1>), 2, .8)
Hotspot("scene71Container", object { ColourCase transform BoxAt })
Hotspot("scene71to89", object { LidPlate transform BoxAt })
HotspotGrown("scene71FaucetHandle", object { BoxHandleThing }, .015)
LidPlaces("scene71", BoxAt)
