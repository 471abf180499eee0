/* bake
folder scenes/scene100_assets
scene100_dial1  item 128x128
scene100_dial2  item 128x128
scene100_dial3  item 128x128
scene100_dial4  item 128x128
scene100_dial5  item 128x128
scene100_dial6  item 128x128
scene100_dial7  item 128x128
scene100_dial8  item 128x128
scene100_dial9  item 128x128
scene100_dial10  item 128x128
*/
// The marks on the dumbwaiter's dials, and the same five again while they are pressed and shine.
#include "kit.inc"
#include "dumbwaiter.inc"
#macro UnderGlass(Mark, Lit) // the bezel's shadow, and the lamp in the glass
 union { PhaseFace(Mark, Lit)
  disc {
   0, z, .037
   pigment {
    cylindrical rotate x*90 scale .041 translate <-.003,-.004,0>
    color_map { [0 rgbt <.02,.012,0,.25>] [.3 rgbt <.1,.05,0,.85>] [.7 rgbt 1] }
   } no_shadow translate -z*.005
  }
  disc {
   0, z, .031, .0255
   pigment { spherical scale .024 translate <.017,.023,0> color_map { [0 rgbt 1] [1 rgbt <.8,.9,1,.55>] } }
   finish { diffuse 0 emission 1 } no_shadow translate -z*.006
  }
  }
#end
#declare Item_scene100_dial1 = UnderGlass(1, 0)  #declare Turn_scene100_dial1 = 0*x;
#declare Item_scene100_dial2 = UnderGlass(2, 0)  #declare Turn_scene100_dial2 = 0*x;
#declare Item_scene100_dial3 = UnderGlass(3, 0)  #declare Turn_scene100_dial3 = 0*x;
#declare Item_scene100_dial4 = UnderGlass(4, 0)  #declare Turn_scene100_dial4 = 0*x;
#declare Item_scene100_dial5 = UnderGlass(5, 0)  #declare Turn_scene100_dial5 = 0*x;
#declare Item_scene100_dial6 = UnderGlass(1, 1)  #declare Turn_scene100_dial6 = 0*x;
#declare Item_scene100_dial7 = UnderGlass(2, 1)  #declare Turn_scene100_dial7 = 0*x;
#declare Item_scene100_dial8 = UnderGlass(3, 1)  #declare Turn_scene100_dial8 = 0*x;
#declare Item_scene100_dial9 = UnderGlass(4, 1)  #declare Turn_scene100_dial9 = 0*x;
#declare Item_scene100_dial10 = UnderGlass(5, 1)  #declare Turn_scene100_dial10 = 0*x;
