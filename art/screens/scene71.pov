/* bake
scene71_closed
scene71_open           BoxOpen=1
scene71_faucethandle   on scene71_open  InBox=1
*/
// Screen 71: before the colour box. Its discs and dials lie as the player left them.
#include "kitchenette.inc"
#include "colour_box_near.inc"
View(BoxPoint(<.84,.95,-3.05>), BoxPoint(<.84,.53,0>), 46)
Neglect(.45, .3) LightPool(BoxPoint(<.7,.5,0>), .36, <1,.97,.95>, <.3,.38,.58>)
#macro InBreadBox(Thing, P) object { Thing scale 1/BoxScale translate P } #end // of things that are measured in metres
#declare ColourBoxThing = union { object { ColourCase }
 union { object { ColourLid } object { LidPainting } translate -y*LidHigh.y rotate x*148*BoxOpen translate y*LidHigh.y }
 #if (BoxOpen) // rags, preserves, tins
  box { <.04,.06,.66>, <1.56,.97,.68> Gingham(<.30,.28,.22>, <.20,.06,.04>) } box { <.05,.06,.03>, <1.55,.15,.66> texture { BoxEnamel } }
  #for (I,0,4) object { Block(<0,0,0>, <.46,.055,.42>, .026) rotate y*8*sin(I*4) translate <.13,.15+I*.052,.14> Gingham(<.55,.53,.45>, Chosen(array[3] {<.10,.22,.3>,<.5,.48,.4>,<.1,.2,.1>}, I)) } #end
  object { Block(<.66,.15,.04>, <1.14,.17,.36>, .009) Cloth(<.05,.09,.13>) }
  InBreadBox(AnyJar(9), <.3,.42,.4>) InBreadBox(AnyBottle(1), <1.38,.15,.52>) InBreadBox(AnyTin(0), <1.36,.15,.2>)
 #end transform BoxAt }
Kitchenette()
union { // the last breakfast was made here
 InBreadBox(object { GlazedMug(<.08,.22,.3>) rotate -y*20 }, <1.80,.02,-.1>) InBreadBox(AnyJar(10), <1.86,.02,.4>) InBreadBox(AnyJar(4), <-.17,.02,.15>)
 object { Block(<0,.02,0>, <.7,.06,.3>, .015) Varnished(<.40,.24,.1>) rotate y*7 translate <-.2,0,-.48> }
 #for (I,0,1) superellipsoid { <.6,.15> scale <.12,.09,.017> pigment { function { pow(abs(x)/.12,3)+pow(abs(y)/.09,3) } color_map { [.72 rgb <.55,.43,.25>] [.8 rgb <.2,.08,.02>] } } normal { granite .5 scale .08 } rotate x*(90-I*12) rotate y*20*I translate <.02+I*.17,.078+I*.022,-.36> } #end
 object { Debris(<.3,.02,-.5>, <1.1,.02,-.1>, 50, .016, 1) } transform BoxAt }
#declare LampColor = <1,.8,.5>; Gleam(BoxPoint(<-.1,1.3,-2>), BoxPoint(<.8,.4,.2>), .55, 30) NightFill(BoxPoint(<3,.6,-1>), 2, .8)
Hotspot("scene71Container", object { ColourCase transform BoxAt })
Hotspot("scene71to89", object { LidPlate transform BoxAt })
HotspotGrown("scene71FaucetHandle", object { BoxHandleThing }, .015)
LidPlaces("scene71", BoxAt)
