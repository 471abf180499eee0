/* bake
folder scenes/scene290_assets
scene290_chip1  item 340x340
scene290_chip2  item 340x340
scene290_chip3  item 340x340
scene290_chip4  item 340x340
scene290_chip5  item 340x340
scene290_chip6  item 340x340
scene290_chip7  item 340x340
scene290_chip8  item 340x340
scene290_chip_shadow  item 170x170
*/
// The chips of screen 290, each in the middle of a frame .2125 wide.
#include "kit.inc"
#include "circuit_chips.inc"
#macro InChipFrame(Thing)
 union {
  object { Thing }
  box { <-.10625,-.10625,.001>, <.10625,.10625,.0011> pigment { rgbt 1 } finish { diffuse 0 } no_shadow }
 }
#end
#declare Item_scene290_chip1 = InChipFrame(CircuitChip(1)) #declare Turn_scene290_chip1 = 0*x;
#declare Item_scene290_chip2 = InChipFrame(CircuitChip(2)) #declare Turn_scene290_chip2 = 0*x;
#declare Item_scene290_chip3 = InChipFrame(CircuitChip(3)) #declare Turn_scene290_chip3 = 0*x;
#declare Item_scene290_chip4 = InChipFrame(CircuitChip(4)) #declare Turn_scene290_chip4 = 0*x;
#declare Item_scene290_chip5 = InChipFrame(CircuitChip(5)) #declare Turn_scene290_chip5 = 0*x;
#declare Item_scene290_chip6 = InChipFrame(CircuitChip(6)) #declare Turn_scene290_chip6 = 0*x;
#declare Item_scene290_chip7 = InChipFrame(CircuitChip(7)) #declare Turn_scene290_chip7 = 0*x;
#declare Item_scene290_chip8 = InChipFrame(CircuitChip(8)) #declare Turn_scene290_chip8 = 0*x;
#declare Item_scene290_chip_shadow = InChipFrame(union {
 #for (I,0,5)
  object { Block(<-.057-I*.0025,-.088-I*.0025,I*.0001>, <.057+I*.0025,.088+I*.0025,I*.0001+.00005>, .00001) }
 #end
 pigment { rgbt <0,0,0,.76> }
 finish { diffuse 0 } no_shadow
})
#declare Turn_scene290_chip_shadow = 0*x;
