/* bake
scene267  Coloured=1  twin
*/
// Screen 267: six pipes out of the ceiling, six into the floor. The projector's wires (230) want to lie like them.
#include "cellar_fittings.inc"
#include "pipe_wall_near.inc"
#declare Middle = PipeX+2.5*PipeStep;
View(<Middle,1.16,.22>, <Middle,1.16,3.2>, 69)
PipeCellar() CellarFittings()
WardLight() ArchLamp() #declare LampColor = <1,.93,.80>; Shine(<Middle-.9,1.5,.5>, .85, 1.6)
Neglect(.5, .8) LightPool(<Middle,1.25,CellarZ>, 1.5, <1.14,1.10,1.02>, <.58,.74,.80>) AirBeam(<Middle-.3,3.4,3.2>, <Middle+.1,0,2.7>, 17, <.45,1.0,.72>)
Hotspot("scene267Pipes", PipesArea)
