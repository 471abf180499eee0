/* bake
folder scenes/scene105_assets
scene105_fuse1_off     item 360x360
scene105_fuse2_off     item 360x360
scene105_fuse_shadow   item 180x180
scene105_lighton_3     item 120x120
*/
// The lift's fuses as they stand on its board, their shadow, and the light of one of their lamps.
#include "items/electric.inc"
#macro Framed(Thing, S) union { object { Thing } box { <-S,-S,.0>, <S,S,.001> no_shadow pigment { rgbt 1 } finish { diffuse 0 } } } #end
#macro RoundShade(R)
 texture {
  pigment {
   function { min(.999,max(0,(x/R+1)/2)) }
   color_map { [0 rgbt <0,0,0,.22>] [.12 rgbt <0,0,0,.62>] [.26 rgbt <1,.96,.88,1>] [.31 rgbt <1,.96,.88,.62>] [.36 rgbt <1,.96,.88,1>]
    [.58 rgbt <0,0,0,1>] [.82 rgbt <0,0,0,.66>] [1 rgbt <0,0,0,.14>] }
  }
  finish { diffuse .9 }
 }
#end
#macro Standing(Cap)
 union {
  object { Item_fuse }
  #for (S,-1,1,2) cylinder { y*(.031+S*.0232-.0045), y*(.031+S*.0232+.0045), .01235 texture { Cap } } #end
  // lit from before, it would look flat: its sides turn away from the light, and a window shines on it
  #for (S,-1,1,2) cylinder { y*(.031+S*.0150), y*(.031+S*.0309), .0127 open no_shadow RoundShade(.0127) } #end
  translate -y*.031
 }
#end
#declare Item_scene105_fuse1_off = Framed(Standing(texture { Gold }), .031) // plain, as the one that is found
#declare Item_scene105_fuse2_off = Framed(Standing(texture { pigment { rgb <.05,.16,.17> } finish { specular .5 roughness .02 } }), .031)
#declare Item_scene105_fuse_shadow = Framed(box { <-.031,-.031,-.001>, <.031,.031,0> no_shadow
 pigment {
  function { min(1,max(0,(.0150-abs(x))/.006))*min(1,max(0,(.031-abs(y))/.006)) }
  color_map { [0 rgbt <0,0,0,1>] [1 rgbt <0,0,0,0>] }
 }
 finish { diffuse 0 }
 }
 , .031
 )
#declare Item_scene105_lighton_3
 = Framed(union { sphere { 0,
 .0040 pigment { aoi color_map { [.50 rgb <.52,.17,.02>] [.66 rgb <.86,.42,.08>] [.84 rgb <1,.70,.25>] [.97 rgb <1.15,1.0,.72>] } }
 finish { diffuse .1 emission .95 } no_shadow }
 cylinder {
  z*.0005, z*.0006, .0095 no_shadow
  pigment {
   spherical scale .0095
   color_map { [0 rgbt <1,.5,.12,1>] [.5 rgbt <1,.55,.15,.72>] [1 rgbt <1,.75,.35,.15>] }
  }
  finish { diffuse 0 emission 1.2 }
 }
 }
 , .0096
 )
#declare Turn_scene105_fuse1_off = 0*x;
#declare Turn_scene105_fuse2_off = 0*x;
#declare Turn_scene105_fuse_shadow = 0*x;
#declare Turn_scene105_lighton_3 = 0*x;
