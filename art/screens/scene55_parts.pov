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
// Anselm engraved a field on each, and they have slid over one another for years
#declare Field = function(x,y) { max(max(abs(x),abs(y))-.405, .085-sqrt(pow(abs(x)-.405,2)+pow(abs(y)-.405,2))) }
#declare Worn = texture { TileMetal }
#declare TileMetal =
 texture { Worn }
 texture {
  pigment {
   bozo turbulence .9 octaves 6 lambda 2.3 scale .42
   color_map { [.5 rgbt <.10,.075,.04,1>] [.72 rgbt <.10,.075,.04,.62>] [.9 rgbt <.13,.07,.03,.35>] }
  }
  finish { diffuse .8 }
 }
 texture {
  pigment {
   function { max(0,1-abs(Field(x,y))/.0085)*.5+.5*(Field(x-.009,y+.009)<.004)*(Field(x-.009,y+.009)>-.004)*(abs(Field(x,y))>.0085) }
   color_map { [0 rgbt <.03,.025,.02,1>] [.3 rgbt <.03,.025,.02,.1>] [.499 rgbt <.03,.025,.02,.1>] [.5 rgbt <.62,.58,.46,.35>] [1 rgbt <.62,.58,.46,.35>] }
  }
  finish { diffuse .8 }
 }
 texture { // scratches, most of them along the ways
  pigment {
   bozo scale <.30,.0045,.30> rotate z*3 warp { turbulence .05 octaves 2 }
   color_map { [.78 rgbt <.50,.48,.40,1>] [.88 rgbt <.50,.48,.40,.45>] }
  }
  finish { diffuse .7 }
 }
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
