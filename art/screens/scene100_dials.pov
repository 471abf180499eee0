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
#declare Item_scene100_dial1 = object { PhaseFace(1, 0) }  #declare Turn_scene100_dial1 = 0*x;
#declare Item_scene100_dial2 = object { PhaseFace(2, 0) }  #declare Turn_scene100_dial2 = 0*x;
#declare Item_scene100_dial3 = object { PhaseFace(3, 0) }  #declare Turn_scene100_dial3 = 0*x;
#declare Item_scene100_dial4 = object { PhaseFace(4, 0) }  #declare Turn_scene100_dial4 = 0*x;
#declare Item_scene100_dial5 = object { PhaseFace(5, 0) }  #declare Turn_scene100_dial5 = 0*x;
#declare Item_scene100_dial6 = object { PhaseFace(1, 1) }  #declare Turn_scene100_dial6 = 0*x;
#declare Item_scene100_dial7 = object { PhaseFace(2, 1) }  #declare Turn_scene100_dial7 = 0*x;
#declare Item_scene100_dial8 = object { PhaseFace(3, 1) }  #declare Turn_scene100_dial8 = 0*x;
#declare Item_scene100_dial9 = object { PhaseFace(4, 1) }  #declare Turn_scene100_dial9 = 0*x;
#declare Item_scene100_dial10 = object { PhaseFace(5, 1) }  #declare Turn_scene100_dial10 = 0*x;
