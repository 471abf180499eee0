/* bake
folder scenes/scene55_assets
scene55_piece1  item 320x320
scene55_piece2  item 320x320
scene55_piece3  item 320x320
scene55_piece4  item 320x320
scene55_piece5  item 320x320
scene55_piece6  item 320x320
scene55_piece7  item 320x320
scene55_piece8  item 320x320
scene55_piece9  item 320x320
scene55_dial    item 160x160
*/
// What moves on the key box's lid.
#include "key_box.inc"
#declare Item_scene55_piece1 = LooseTile("es")
#declare Item_scene55_piece2 = LooseTile("ns")
#declare Item_scene55_piece3 = LooseTile("nw")
#declare Item_scene55_piece4 = LooseTile("w")
#declare Item_scene55_piece5 = LooseTile("es")
#declare Item_scene55_piece6 = LooseTile("w")
#declare Item_scene55_piece7 = LooseTile("e")
#declare Item_scene55_piece8 = LooseTile("")
#declare Item_scene55_piece9 = LooseTile("n")
#declare Item_scene55_dial = TrackDial
#declare Turn_scene55_piece1 = 0*x; #declare Turn_scene55_piece2 = 0*x; #declare Turn_scene55_piece3 = 0*x;
#declare Turn_scene55_piece4 = 0*x; #declare Turn_scene55_piece5 = 0*x; #declare Turn_scene55_piece6 = 0*x;
#declare Turn_scene55_piece7 = 0*x; #declare Turn_scene55_piece8 = 0*x; #declare Turn_scene55_piece9 = 0*x;
#declare Turn_scene55_dial = 0*x;
