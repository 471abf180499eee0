/* bake
scene387
scene387_open              on scene387  Open=1
scene387_fe                on scene387  Open=1 Held=1
scene387_fire              on scene387  lamp fire
scene387_fireanim__sheet   on scene387  lamp flames bare  sprite 36 480x612  Time=0..0.97222
*/
// Screen 387: the fire closes the way (389); on the wall before it hangs a box (388).
#include "pipe_marks.inc"
#include "burning_ring_near.inc"
#declare FireBoxThing = object { FireBoxThing no_reflection } // its open lid, mirrored in the wet floor, looked like blood
View(RingPlace(<-.4,1.5,5.8>), RingPlace(<-.30,1.02,11.8>), 70)
LightPool(Placed(<.55,.3,-.35>,RingAt(9.6)), 1.0, <2.0,1.85,1.7>, <1,1,1>) // the bicycle
#if (Bare) BlazeOnCoals() WallHides(5, 17) FloorMirror()
#else BurningRing(5, 21) BoxFromAfar() object { BlazeCoals Ember(1) no_radiosity } BurntTrim(5, 21) RingLeavings() SmokeLayer(10, 18) PearlLight(1.1) BurningLight(5.2) DimLight(.03)
 // the bell's wire, in the bell's shadow
 cylinder { <.50,BoxH/2+.05,.10>, <.67,BoxH/2+.05,.10>, .0145 pigment { rgb <.20,.17,.14> } finish { diffuse .8 emission .22*(strcmp(Alone,"")=0) } no_shadow transform BoxAt }
 // the bend's inner wall has its band too
 object { RingSheet(5, 17, 188, 207, .014) texture { BurntPaint } }
 object { RingSheet(5, 17, 182, 183, .012) Matt(<.46,.25,.045>) }
 #if (LampOn) light_source { RingPlace(<-.6,1.7,6.9>), rgb ArtifactPearl*<.9,.95,1.25>*.75 shadowless fade_distance 1.1 fade_power 2 } #end #end
WriteBox("scene387_fireanim__sheet", .22, .27, .48, .80)
HotspotArea("scene387to389", RingPlace(<-1.9,0,BlazeS>), RingPlace(<1.7,2.5,BlazeS>))
HotspotGrown("scene387to388", object { FireBoxThing }, .008)
Hotspot("scene387Bicycle", object { RingBicycle })
#declare CornerAt = CornerAt-z*.07; // the blocks lie as high as the lattice's rim, which from aside would else stand before them
ShowLattice()
