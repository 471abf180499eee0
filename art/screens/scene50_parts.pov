/* bake
folder scenes/scene50_assets
scene50_piece1  item
scene50_piece1_shadow  item 128x128
scene50_piece2  item
scene50_piece2_shadow  item 128x128
scene50_piece4  item
scene50_piece4_shadow  item 128x128
scene50_piece5  item
scene50_piece5_shadow  item 128x128
scene50_piece6  item
scene50_piece6_shadow  item 128x128
scene50_piece8  item
scene50_piece8_shadow  item 128x128
scene50_piece9  item
scene50_piece9_shadow  item 128x128
scene50_piece10  item
scene50_piece10_shadow  item 128x128
scene50_piece12  item
scene50_piece12_shadow  item 128x128
scene50_piece13  item
scene50_piece13_shadow  item 128x128
scene50_piece14  item
scene50_piece14_shadow  item 128x128
scene50_piece15  item
scene50_piece15_shadow  item 128x128
scene50_piece16  item
scene50_piece16_shadow  item 128x128
scene50_piece17  item
scene50_piece17_shadow  item 128x128
scene50_piece19  item
scene50_piece19_shadow  item 128x128
scene50_piece20  item
scene50_piece20_shadow  item 128x128
scene50_piece21  item
scene50_piece21_shadow  item 128x128
scene50_piece22  item
scene50_piece22_shadow  item 128x128
scene50_piece23  item
scene50_piece23_shadow  item 128x128
scene50_piece24  item
scene50_piece24_shadow  item 128x128
scene50_piece25  item
scene50_piece25_shadow  item 128x128
scene50_piece27  item
scene50_piece27_shadow  item 128x128
scene50_piece29  item
scene50_piece29_shadow  item 128x128
scene50_piece30  item
scene50_piece30_shadow  item 128x128
*/
// The jigsaw's pieces and their shadows. Each stands in the middle of a frame that nobody sees, so that all are painted equally large.
#include "items/small.inc"
#include "jigsaw.inc"
#declare Cardboard = texture { pigment { granite scale .02 color_map { [0 rgb <.40,.32,.21>] [1 rgb <.66,.56,.40>] } } } // its cut edge
#declare PieceInk = texture { PieceInk normal { granite .06 scale .007 } }
texture { // the print is rubbed off here and there
 pigment { granite scale .05 color_map { [.74 rgbt <.62,.53,.38,1>] [.88 rgbt <.62,.53,.38,.35>] } }
 finish { diffuse .8 }
}
texture { pigment { rgbf <1,.93,.80,1> } finish { diffuse 0 } } // in the light of the table's lamp
#declare Frame = box { <-.075,-.075,0>, <.075,.075,.0001> pigment { rgbt 1 } finish { diffuse 0 } no_shadow }
#macro Loose(N) union { object { Piece(N) translate -CellAt(N) } object { Frame } } #end
#macro Shadow(N) // softer at its edge
 union {
  #for (I,0,3) object { PieceOutline(N) scale <.97+I*.03,.97+I*.03,.01> translate z*I*.001 } #end
  object { Frame translate z*.01 }
  pigment { rgbt <0,0,0,.6> }
  finish { diffuse 0 } no_shadow
 }
#end
#declare Item_scene50_piece1 = Loose(1)
#declare Item_scene50_piece1_shadow = Shadow(1)
#declare Turn_scene50_piece1 = 0*x;
#declare Turn_scene50_piece1_shadow = 0*x;
#declare Item_scene50_piece2 = Loose(2)
#declare Item_scene50_piece2_shadow = Shadow(2)
#declare Turn_scene50_piece2 = 0*x;
#declare Turn_scene50_piece2_shadow = 0*x;
#declare Item_scene50_piece4 = Loose(4)
#declare Item_scene50_piece4_shadow = Shadow(4)
#declare Turn_scene50_piece4 = 0*x;
#declare Turn_scene50_piece4_shadow = 0*x;
#declare Item_scene50_piece5 = Loose(5)
#declare Item_scene50_piece5_shadow = Shadow(5)
#declare Turn_scene50_piece5 = 0*x;
#declare Turn_scene50_piece5_shadow = 0*x;
#declare Item_scene50_piece6 = Loose(6)
#declare Item_scene50_piece6_shadow = Shadow(6)
#declare Turn_scene50_piece6 = 0*x;
#declare Turn_scene50_piece6_shadow = 0*x;
#declare Item_scene50_piece8 = Loose(8)
#declare Item_scene50_piece8_shadow = Shadow(8)
#declare Turn_scene50_piece8 = 0*x;
#declare Turn_scene50_piece8_shadow = 0*x;
#declare Item_scene50_piece9 = Loose(9)
#declare Item_scene50_piece9_shadow = Shadow(9)
#declare Turn_scene50_piece9 = 0*x;
#declare Turn_scene50_piece9_shadow = 0*x;
#declare Item_scene50_piece10 = Loose(10)
#declare Item_scene50_piece10_shadow = Shadow(10)
#declare Turn_scene50_piece10 = 0*x;
#declare Turn_scene50_piece10_shadow = 0*x;
#declare Item_scene50_piece12 = Loose(12)
#declare Item_scene50_piece12_shadow = Shadow(12)
#declare Turn_scene50_piece12 = 0*x;
#declare Turn_scene50_piece12_shadow = 0*x;
#declare Item_scene50_piece13 = Loose(13)
#declare Item_scene50_piece13_shadow = Shadow(13)
#declare Turn_scene50_piece13 = 0*x;
#declare Turn_scene50_piece13_shadow = 0*x;
#declare Item_scene50_piece14 = Loose(14)
#declare Item_scene50_piece14_shadow = Shadow(14)
#declare Turn_scene50_piece14 = 0*x;
#declare Turn_scene50_piece14_shadow = 0*x;
#declare Item_scene50_piece15 = Loose(15)
#declare Item_scene50_piece15_shadow = Shadow(15)
#declare Turn_scene50_piece15 = 0*x;
#declare Turn_scene50_piece15_shadow = 0*x;
#declare Item_scene50_piece16 = Loose(16)
#declare Item_scene50_piece16_shadow = Shadow(16)
#declare Turn_scene50_piece16 = 0*x;
#declare Turn_scene50_piece16_shadow = 0*x;
#declare Item_scene50_piece17 = Loose(17)
#declare Item_scene50_piece17_shadow = Shadow(17)
#declare Turn_scene50_piece17 = 0*x;
#declare Turn_scene50_piece17_shadow = 0*x;
#declare Item_scene50_piece19 = Loose(19)
#declare Item_scene50_piece19_shadow = Shadow(19)
#declare Turn_scene50_piece19 = 0*x;
#declare Turn_scene50_piece19_shadow = 0*x;
#declare Item_scene50_piece20 = Loose(20)
#declare Item_scene50_piece20_shadow = Shadow(20)
#declare Turn_scene50_piece20 = 0*x;
#declare Turn_scene50_piece20_shadow = 0*x;
#declare Item_scene50_piece21 = Loose(21)
#declare Item_scene50_piece21_shadow = Shadow(21)
#declare Turn_scene50_piece21 = 0*x;
#declare Turn_scene50_piece21_shadow = 0*x;
#declare Item_scene50_piece22 = Loose(22)
#declare Item_scene50_piece22_shadow = Shadow(22)
#declare Turn_scene50_piece22 = 0*x;
#declare Turn_scene50_piece22_shadow = 0*x;
#declare Item_scene50_piece23 = Loose(23)
#declare Item_scene50_piece23_shadow = Shadow(23)
#declare Turn_scene50_piece23 = 0*x;
#declare Turn_scene50_piece23_shadow = 0*x;
#declare Item_scene50_piece24 = Loose(24)
#declare Item_scene50_piece24_shadow = Shadow(24)
#declare Turn_scene50_piece24 = 0*x;
#declare Turn_scene50_piece24_shadow = 0*x;
#declare Item_scene50_piece25 = Loose(25)
#declare Item_scene50_piece25_shadow = Shadow(25)
#declare Turn_scene50_piece25 = 0*x;
#declare Turn_scene50_piece25_shadow = 0*x;
#declare Item_scene50_piece27 = Loose(27)
#declare Item_scene50_piece27_shadow = Shadow(27)
#declare Turn_scene50_piece27 = 0*x;
#declare Turn_scene50_piece27_shadow = 0*x;
#declare Item_scene50_piece29 = Loose(29)
#declare Item_scene50_piece29_shadow = Shadow(29)
#declare Turn_scene50_piece29 = 0*x;
#declare Turn_scene50_piece29_shadow = 0*x;
#declare Item_scene50_piece30 = Loose(30)
#declare Item_scene50_piece30_shadow = Shadow(30)
#declare Turn_scene50_piece30 = 0*x;
#declare Turn_scene50_piece30_shadow = 0*x;
