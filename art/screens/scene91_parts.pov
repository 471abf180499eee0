/* bake
folder scenes/scene91_assets
scene91_piece1          item 320x320
scene91_piece2          item 320x320
scene91_piece3          item 320x320
scene91_piece4          item 600x600
scene91_piece5          item 320x320
scene91_piece7          item 600x600
scene91_piece1_shadow   item 160x160
scene91_piece2_shadow   item 160x160
scene91_piece3_shadow   item 160x160
scene91_piece4_shadow   item 300x300
scene91_piece5_shadow   item 160x160
scene91_piece7_shadow   item 300x300
*/
// The loose pipes of the grid, and the shadows that they throw on it.
#include "grid_pipes.inc"
// Framed(PIECE, CELLS): with a margin that nobody sees, so that all pictures show as much
#declare Unseen = texture { pigment { rgbt 1 } finish { diffuse 0 } }
#macro Framed(Thing, Cells) union { object { Thing } box { <-.63,-.5*Cells-.13,0>, <Cells-.37,.5*Cells+.13,.01> no_shadow texture { Unseen } } } #end
// How near a point is to a stretch of pipe
#macro Near(A, B) #local AX = A.x; #local AY = A.y; #local DX = B.x-A.x; #local DY = B.y-A.y; #local LL = DX*DX+DY*DY;
 function(x,y) { sqrt(pow(x-AX-DX*min(1,max(0,((x-AX)*DX+(y-AY)*DY)/LL)),2)+pow(y-AY-DY*min(1,max(0,((x-AX)*DX+(y-AY)*DY)/LL)),2)) }
#end
#declare Up = Near(<0,0,0>, <0,.45,0>) #declare Down = Near(<0,0,0>, <0,-.45,0>)
#declare Rightward = Near(<0,0,0>, <.45,0,0>) #declare Leftward = Near(<0,0,0>, <-.45,0,0>) #declare FarRight = Near(<0,0,0>, <1.45,0,0>)
#declare Fading = function(d) { min(1,max(0,d/.15)) } // before the picture ends, or it would cut the shadow
#macro Shadow(Nearest, Cells) object { Framed(box { <-.62,-.5*Cells-.12,0>, <Cells-.38,.5*Cells+.12,.005> no_shadow
 pigment {
  function { (1-min(1,max(0,(Nearest(x-.07,y+.10)-.11)/.13)))*Fading(x+.60)*Fading(Cells-.40-x)*Fading(.5*Cells+.10-abs(y)) }
  color_map { [0 rgbt <0,0,0,1>] [1 rgbt <0,0,0,0>] }
 }
 finish { diffuse 0 }
 }
 , Cells
 ) } #end
#declare Item_scene91_piece1 = Framed(Piece1, 1) #declare Item_scene91_piece2 = Framed(Piece2, 1) #declare Item_scene91_piece3 = Framed(Piece3, 1)
#declare Item_scene91_piece4 = Framed(Piece4, 2) #declare Item_scene91_piece5 = Framed(Piece5, 1) #declare Item_scene91_piece7 = Framed(Piece7, 2)
#declare Bend1 = function(x,y) { min(Down(x,y),Leftward(x,y)) } #declare Bend2 = function(x,y) { min(Up(x,y),Leftward(x,y)) }
#declare Straight = function(x,y) { min(Up(x,y),Down(x,y)) } #declare Bend5 = function(x,y) { min(Up(x,y),Rightward(x,y)) }
#declare Branch = function(x,y) { min(Straight(x,y),FarRight(x,y)) } #declare LongBend = function(x,y) { min(Up(x,y),FarRight(x,y)) }
#declare Item_scene91_piece1_shadow = Shadow(Bend1, 1)
#declare Item_scene91_piece2_shadow = Shadow(Bend2, 1)
#declare Item_scene91_piece3_shadow = Shadow(Straight, 1)
#declare Item_scene91_piece4_shadow = Shadow(Branch, 2)
#declare Item_scene91_piece5_shadow = Shadow(Bend5, 1)
#declare Item_scene91_piece7_shadow = Shadow(LongBend, 2)
#declare Turn_scene91_piece1 = 0*x;
#declare Turn_scene91_piece2 = 0*x;
#declare Turn_scene91_piece3 = 0*x;
#declare Turn_scene91_piece4 = 0*x;
#declare Turn_scene91_piece5 = 0*x;
#declare Turn_scene91_piece7 = 0*x;
#declare Turn_scene91_piece1_shadow = 0*x;
#declare Turn_scene91_piece2_shadow = 0*x;
#declare Turn_scene91_piece3_shadow = 0*x;
#declare Turn_scene91_piece4_shadow = 0*x;
#declare Turn_scene91_piece5_shadow = 0*x;
#declare Turn_scene91_piece7_shadow = 0*x;
