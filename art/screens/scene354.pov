/* bake
scene354
scene354_poster_cb          on scene354  ColorBlind=1
scene354_bin_open           on scene354  Bin=1
scene354_paper              on scene354_bin_open  BinHolds=1
scene354_map_home           on scene354  Sheet1=2
scene354_map_astray_astray  on scene354  Sheet2=1
scene354_map_astray_home    on scene354  Sheet2=2
scene354_map_home_astray    on scene354  Sheet1=2 Sheet2=1
scene354_map_home_home      on scene354  Sheet1=2 Sheet2=2
scene354_glass1             on scene354  Glazing=1
scene354_glass2_nothermos   on scene354  Glazing=2 Thermos=0
scene354_glass2_thermos     on scene354_glass2_nothermos  Thermos=1
scene354_ladle              on scene354  Ladle=1
scene354_light1             on scene354  lamp column1 *.42
scene354_light2             on scene354  lamp column2 *.42
*/
// Screen 354: the great laboratory as one enters it: the window to the Artifact ahead (362), the glass cabinet on the left (378).
#declare GlassEdges = 1;
#declare LabRipple = .001;
#declare LabRays = 2;
#include "great_lab_hall.inc"
View(<.30,1.58,.45>, <.10,1.55,15>, 66)
#declare LabShard = texture { pigment { rgb <.72,.90,.92> transmit .78 } finish { diffuse .32 specular .4 roughness .01 } } // or the tall lamps would turn it white
GreatLab() object { WrittenAfar } object { LabSky } object { LabPapered } object { LabTaken } object { BenchFinery } CabinetFinery() CabinetLamp(.65)
union { // the swivel chair turns its back to us: a shell of birch, screwed on
 object { Block(<-.178,.022,.026>, <.178,.298,.037>, .005) VarnishedUp(<.86,.58,.31>) }
 #for (I,0,3) sphere { <.14-.28*mod(I,2),.06+.20*int(I/2),.037>, .008 texture { TrackBrass } } #end
 rotate x*8 translate <0,.62,.21> rotate y*11 translate <.22,0,.22> rotate y*140 translate <1.12,0,4.15>
}
Called("column1") LabLight(-1, 5.7, .8)
Called("column2") LabLight(1, 5.7, .6)
HotspotArea("scene354Flasks1", <-2.35,.92,3.2>, <-1.55,1.16,5.0>)
HotspotArea("scene354Flasks2", <1.62,.92,2.7>, <2.42,1.22,5.3>)
Hotspot("scene354to362", union { object { LabWindowFrame } object { LabChairs } object { Gramophone transform GramophoneAt } })
Hotspot("scene354to362b", object { LabCorner })
HotspotGrown("scene354to378", object { CabinetBody transform CabinetAt }, .005)
HotspotArea("scene354Microscope", <2.05,.92,3.78>, <2.40,1.42,4.12>)
