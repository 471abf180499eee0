/* bake
scene259
scene259_image_on  on scene259  Lamp=1
scene259_image_01  on scene259  Lamp=1 Slide=1
scene259_image_02  on scene259  Lamp=1 Slide=2
scene259_image_03  on scene259  Lamp=1 Slide=3
scene259_image_04  on scene259  Lamp=1 Slide=4
*/
// Screen 259: what the microscope shows.
#ifndef (Lamp)  #declare Lamp = 0;  #end // shines from below
#ifndef (Slide) #declare Slide = 0; #end
#include "kit.inc"
#include "cells.inc"
View(<0,-.035,-2>, <0,-.035,0>, 40) // the open bag covers less of it
#declare Lens = .335;
intersection { #if (Slide) object { CellField(Slide) scale .86 } #else box { <-.5,-.5,0>, <.5,.5,.002> pigment { rgb #if (Lamp) <.74,.73,.68> #else <.02,.025,.03> #end } } #end cylinder { -z*.2, z*.2, Lens } }
difference { box { <-1,-1,-.05>, <1,1,-.045> } cylinder { -z, z, Lens } pigment { rgb .004 } finish { diffuse .4 } }
union { torus { Lens,.012 } torus { Lens+.018,.004 } rotate x*90 translate -z*.05 texture { Brass } finish { diffuse .3 } }
cylinder { -z*.04, -z*.0399, Lens pigment { spherical scale Lens*1.08 color_map { [0 rgbt <0,0,0,.1>] [.35 rgbt <0,0,0,.75>] [.6 rgbt 1] } } finish { diffuse 0 } no_shadow }
union { cylinder { <-Lens,0,-.03>, <-.09,0,-.03>, .0007 } cylinder { <.09,0,-.03>, <Lens,0,-.03>, .0007 } pigment { rgb .02 } no_shadow }
#declare LampColor = 1; Shine(<0,0,-2.4>, .12+.85*Lamp, 6)
HotspotArea("scene259Lens", <-Lens,-Lens,0>, <Lens,Lens,0>)
HotspotArea("caption", <-.5,.355,0>, <.5,.405,0>)
