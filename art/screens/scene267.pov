/* bake
scene267  Coloured=1  twin
*/
// Screen 267: six pipes out of the ceiling, six into the floor. The projector's wires (230) want to lie like them.
#include "cellar_fittings.inc"
#declare Middle = PipeX+2.5*PipeStep;
View(<Middle,1.16,.22>, <Middle,1.16,3.2>, 69)
PipeCellar() CellarFittings()
WardLight() ArchLamp() #declare LampColor = <1,.93,.80>; Shine(<Middle-.9,1.5,.5>, .85, 1.6)
Hotspot("scene267Pipes", PipesArea)
