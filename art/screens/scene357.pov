/* bake
scene357                   Lid=-1
scene357_hammer            on scene357  Hammer=1
scene357_lid_open          on scene357  Lid=1
scene357_lid_anim_sheet    on scene357  sprite 9 500x476  Lid=0..1
scene357_ladle_anim_sheet  on scene357_lid_open  sprite 14 270x384  Ladle=0..1
*/
// Screen 357: the vat of liquid nitrogen, and a ladle that dips into it.
#include "cold_cellar.inc"
View(VatAt+<-.12,1.75,-2.05>, VatAt+<.03,.95,0>, 64)
ColdCellar() ColdLamps()
LightPool(VatAt+y*.9, .8, <.80,.82,.86>, <.78,.86,.98>)
HotspotArea("scene357_lid_anim_sheet", VatAt+<-.46,VatH-.12,-.05>, VatAt+<.46,VatH+.80,-.04>)
HotspotArea("scene357_ladle_anim_sheet", VatAt+<-.22,VatH-.2,-.03>, VatAt+<.40,VatH+.75,-.02>)
HotspotGrown("scene357LN", object { VatLid(0) translate VatAt }, .02)
HotspotArea("scene357LNBarrel", VatAt+<-.26,.58,-VatR-.02>, VatAt+<.26,.87,-VatR-.01>)
HotspotGrown("scene357Hammer", object { HammerThing }, .02)
HotspotGrown("scene357Snowman", object { SnowmanThing }, 0)
HotspotArea("scene357Sledge", <2.25,.12,4.92>, <2.60,1.05,4.92>) // as far as the snowman hides it
