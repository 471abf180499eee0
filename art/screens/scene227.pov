/* bake
scene227
scene227_fan_sheet  on scene227  sprite 5 264x148  Fan2=0..72
scene227_quad1  on scene227  lamp quad1 unlit
scene227_quad2  on scene227  lamp quad2 unlit
scene227_quad3  on scene227  lamp quad3 unlit
scene227_quad4  on scene227  lamp quad4 unlit
scene227_quad5  on scene227  lamp quad5 unlit
scene227_quad6  on scene227  lamp quad6 unlit
scene227_quad7  on scene227  lamp quad7 unlit
scene227_quad8  on scene227  lamp quad8 unlit
*/
// Screen 227: a rack on which eight lights come on in turn, as one would press the keys of a calculator: the clue to screen 195.
#include "servers.inc"
#include "servers_far.inc"
View(<1.02,1.36,5.45>, <1.14,1.13,8>, 58)
Neglect(.4, .7) AirGlow(<-.14,2.1,8.7>, .8, <1,.55,.22>*.35)
RoomItself() BehindAisle() FarWall()
// its display is dark glass that only the lamp shines on: a mirror there would show scraps of the racks behind the eye
object { Block(<.10,1.59,-.0305>, <.90,1.83,0>, .006) pigment { rgb <.008,.012,.018> } finish { diffuse .8 specular .30 roughness .006 } translate PatternAt }
FarLamp(1.2)
ColdLight(<.9,2.4,6.4>, 1.2)
Hotspot("scene227_fan_sheet", FanOf(.80, Cooler2At))
Hotspot("scene227Quads", box { PatternAt+<.10,.70,-.05>, PatternAt+<.90,1.83,0> })
