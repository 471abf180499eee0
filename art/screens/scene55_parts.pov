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
#declare NewMetal = texture { TileMetal }
// WornTile(SIDES, N): each has its own stains, scratches, chips along the edges, and a place where fingers pushed it
#macro WornTile(Sides, N)
 #declare TileMetal =
 texture { NewMetal }
 texture {
  pigment {
   bozo turbulence .9 octaves 6 lambda 2.3 scale .42 translate N*<3.71,1.93,0>
   color_map { [.46 rgbt <.10,.075,.04,1>] [.68 rgbt <.10,.075,.04,.55>] [.9 rgbt <.13,.07,.03,.25>] }
  }
  finish { diffuse .8 }
 }
 texture { // grease
  pigment {
   spherical turbulence .25 octaves 3 scale <.15,.20,1> rotate z*N*53 translate .27*<cos(N*2.4),sin(N*2.4),0>
   color_map { [0 rgbt <.05,.042,.03,1>] [.5 rgbt <.05,.042,.03,.58>] [1 rgbt <.05,.042,.03,.45>] }
  }
  finish { diffuse .8 specular .5 roughness .03 }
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
   bozo scale <.30,.0045,.30> rotate z*(3+90*mod(N,2)) translate N*<.37,.83,0> warp { turbulence .05 octaves 2 }
   color_map { [.73 rgbt <.52,.50,.42,1>] [.84 rgbt <.52,.50,.42,.2>] }
  }
  finish { diffuse .7 }
 }
 texture { // chips: bright where the metal broke, rust in their middle
  pigment {
   function { min(.99,max(0,f_noise3d(x*8+N*5.3,y*8+N*2.7,N)+.30*f_noise3d(x*31,y*31,N)-3.4*max(0,.462-max(abs(x),abs(y))))) }
   color_map { [.82 rgbt <.44,.41,.33,1>] [.835 rgbt <.44,.41,.33,.3>] [.85 rgbt <.40,.37,.30,.3>] [.875 rgbt <.105,.055,.032,.1>] [1 rgbt <.06,.032,.02,.05>] }
  }
  finish { diffuse .8 }
 }
 LooseTile(Sides)
#end
#declare Item_scene55_piece1 = WornTile("es", 1)
#declare Item_scene55_piece2 = WornTile("ns", 2)
#declare Item_scene55_piece3 = WornTile("nw", 3)
#declare Item_scene55_piece4 = WornTile("w", 4)
#declare Item_scene55_piece5 = WornTile("es", 5)
#declare Item_scene55_piece6 = WornTile("w", 6)
#declare Item_scene55_piece7 = WornTile("e", 7)
#declare Item_scene55_piece8 = WornTile("", 8)
#declare Item_scene55_piece9 = WornTile("n", 9)
#declare Item_scene55_dial = TrackDial
#declare Turn_scene55_piece1 = 0*x; #declare Turn_scene55_piece2 = 0*x; #declare Turn_scene55_piece3 = 0*x;
#declare Turn_scene55_piece4 = 0*x; #declare Turn_scene55_piece5 = 0*x; #declare Turn_scene55_piece6 = 0*x;
#declare Turn_scene55_piece7 = 0*x; #declare Turn_scene55_piece8 = 0*x; #declare Turn_scene55_piece9 = 0*x;
#declare Turn_scene55_dial = 0*x;
