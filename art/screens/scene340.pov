/* bake
scene340
scene340_lidopen              on scene340  Lid=1
scene340_hatchopen            on scene340  Open=1
scene340_text_*               on scene340  Words=1
scene340_smoke1_anim_sheet    on scene340  lamp propane *1.2 bare  sprite 20 250x204  Steam=0..0.95
scene340_smoke2_anim_sheet    on scene340  lamp chlorine *1.2 bare  sprite 20 250x204  Steam=1..1.95
scene340_light1               on scene340  lamp hatch
scene340_light2               on scene340  lamp propane
scene340_light3               on scene340  lamp chlorine
*/
// Screen 340: the hatch (337) between two corridors full of steam: propane's (338) on the left, chlorine's (341) on the right.
// What stands before the steam is there in its pictures too, unlit.
#include "steam.inc"
// damp, but no mirror: it would show the mouths once more
#declare SteamTiles = texture { SteamTiles finish { diffuse .80 specular .30 roughness .06 reflection { 0 } } }
// the line bends where the bag of pegs hangs from it
#declare WashingCord = union {
 #local Bend = Placed(<.76,-.001,0>, WashingAt);
 cylinder { Placed(<.62,0,0>, WashingAt), Bend, .005 } cylinder { Bend, <.75,3.05,-.85>, .005 } sphere { Bend, .007 }
 union {
  torus { .015,.003 rotate <90,70,0> translate -y*.012 texture { Zinc } }
  #for (S,-1,1,2) cylinder { -y*.026, <S*.030,-.072,0>, .0022 Cloth(<.45,.42,.34>) } #end
  lathe { // gathered at its neck
   cubic_spline 10, <.05,-.05>, <.034,-.064>, <.022,-.080>, <.036,-.100>, <.050,-.130>, <.056,-.165>, <.052,-.196>, <.030,-.208>, <0,-.210>, <-.02,-.210>
   pigment { gradient y color_map { [.30 rgb <.40,.37,.29>] [.30 rgb <.07,.20,.28>] [.42 rgb <.07,.20,.28>] [.42 rgb <.40,.37,.29>] } scale .2 }
   normal { radial .5 sine_wave frequency 15 } finish { diffuse .9 } scale <1,1,.5>
  }
  torus { .0225,.0035 scale <1,1,.5> translate -y*.080 Cloth(<.42,.13,.06>) }
  #for (I,0,2) object { Block(<-.007,-.05,-.006>, <.007,.03,.006>, .002) Matt(<.36,.22,.10>) rotate z*(16-16*I) translate <-.016+.016*I,-.062+.008*mod(I,2),0> } #end
  transform { rotate y*-12 translate Bend }
 }
 texture { BlackRubber }
}
View(<.10,1.98,-5.4>, <-.30,.62,0>, 54)
#if (Bare) SteamPlumeIn(select(Steam-1,-1,1), 1.3, mod(Steam,1)) object { SteamWall } object { WashingThing } object { WashingCord }
 #else SteamRoom() SteamLamps() #end
#macro WaySpots(Side, Smoke, Way)
 HotspotArea(Smoke, Placed(<-1.9,-.3,2>,SteamWayAt(Side)), Placed(<1.9,2.8,2.01>,SteamWayAt(Side)))
 HotspotArea(Way, Placed(<-1.15,.05,0>,SteamWayAt(Side)), Placed(<1.15,2.4,.01>,SteamWayAt(Side)))
#end
WaySpots(-1, "scene340_smoke1_anim_sheet", "scene340to338")
WaySpots(1, "scene340_smoke2_anim_sheet", "scene340to341")
HotspotGrown("scene340to337", union { object { HatchHole } object { MittensThing } }, .02)
HotspotGrown("scene340Valve", object { SteamValve }, .01)
Hotspot("scene340Gauge", object { SteamGauge })
Hotspot("scene340Washing", object { WashingThing })
