/* bake
scene355            Hammer=0
scene355_lid_open   on scene355  Lid=1
scene355_hammer     on scene355  Hammer=1
scene355_light1     on scene355  lamp vat
*/
// Screen 355: the cold cellar, from the foot of the ladder. In the middle the vat (357), on the bench on the left a hammer.
#include "cold_cellar.inc"
View(<.02,1.50,-.35>, <-.06,.98,3.2>, 62)
box { // the bench's lower board: under frost, varnish no longer shines
 <-.4703,.2197,-.2203>, <.4703,.2503,.2203>
 texture { pigment { bozo turbulence .4 octaves 4 scale <.6,.014,.02> color_map { [.2 rgb <.055,.035,.022>] [.8 rgb <.14,.09,.055>] } } finish { diffuse .8 } }
 texture { pigment { granite scale .3 color_map { [.2 rgbt <.5,.65,.78,1>] [.8 rgbt <.5,.65,.78,.6>] } } finish { diffuse .8 } }
 translate BenchAt
}
ColdCellar() ColdFog() ColdLamps()
LightPool(VatAt+y*.8, 1.5, <1.12,1.08,1.04>, <.76,.83,.98>) Haze(<.03,.06,.10>, 20)
Hotspot("scene355Remark", union { object { Tanks } object { ColdPipes } })
HotspotGrown("scene355Snowman", object { SnowmanThing }, 0)
HotspotGrown("scene355Hammer", object { HammerThing }, .02)
HotspotGrown("scene355to357", union { object { Vat } VatLid(0) translate VatAt }, .01)
Hotspot("scene355Sledge", object { Sledge rotate z*-5 translate <2.32,.10,4.92> })
Hotspot("scene355Valve", object { IceLump })
