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
Neglect(.45, .3) LightPool(BoxPoint(<.7,.5,0>), .36, <1,.97,.92>, <.46,.42,.35>)
#declare ColourBoxThing = union { object { ColourCase }
 union { object { ColourLid } object { LidPainting } translate -y*LidHigh.y rotate x*148*BoxOpen translate y*LidHigh.y }
 #if (BoxOpen) object { BreadBoxInside } #end transform BoxAt }
Kitchenette() object { TileBorder } object { BreadBoard }
#declare LampColor = <1,.8,.5>; Gleam(BoxPoint(<-.1,1.3,-2>), BoxPoint(<.8,.4,.2>), .55, 30) Shine(BoxPoint(<3,.9,-1.4>), .26, .8)
Hotspot("scene71Container", object { ColourCase transform BoxAt })
Hotspot("scene71to89", object { LidPlate transform BoxAt })
HotspotGrown("scene71FaucetHandle", object { BoxHandleThing }, .015)
LidPlaces("scene71", BoxAt)
