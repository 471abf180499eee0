/* bake
scene362
scene362_poster_cb          on scene362  ColorBlind=1
scene362_chemposter_*       on scene362  Written=1
scene362_bin_open           on scene362  Bin=1
scene362_paper              on scene362_bin_open  BinHolds=1
scene362_ladle              on scene362  Ladle=1
scene362_map_home           on scene362  Sheet1=2
scene362_map_astray_astray  on scene362  Sheet2=1
scene362_map_astray_home    on scene362  Sheet2=2
scene362_map_home_astray    on scene362  Sheet1=2 Sheet2=1
scene362_map_home_home      on scene362  Sheet1=2 Sheet2=2
scene362_light1             on scene362  lamp column *.42
scene362_light2             on scene362  lamp corner *.42
*/
// Screen 362: between the window (385) and the corner with the map (366).
#declare LabRipple = .001;
#declare LabRays = 2;
#include "great_lab_hall.inc"
View(<-1.0,1.58,3.6>, <2.75,1.45,12.4>, 60)
GreatLab() object { LabSky } object { LabPapered } object { LabTaken }
object { WrittenAfar }
object { MarkPatches pigment { rgb <.74,.735,.68> } finish { diffuse .85 } no_shadow translate -z*.035 transform NearPosterAt transform CornerAt }
// What the floor mirrors of the wall behind the table: without a shine of its own, which looked like paper there
box { <1.22,0,-.06>, <4.52,1.06,-.05> texture { LabBirchUp finish { diffuse .55 specular 0 reflection 0 } } no_image no_shadow no_radiosity transform CornerAt }
// The corner's lamp would burn out the poster's colours, which are a clue, and the sheets on the map: the eye sees them through a tint
#macro Tint(W, H, Z, C)
 box { <0,0,Z-.0001>, <W,H,Z> pigment { rgb C filter 1 } finish { diffuse 0 } no_shadow no_radiosity no_reflection #if (Far) no_image #end }
#end
object { Tint(PosterSize.x, PosterSize.y, -.052, <.76,.71,.61>) transform NearPosterAt transform CornerAt }
object { Tint(1, .625, -.012, <.60,.54,.43>) transform MapAt transform CornerAt }
#local Deeper = array[5] { <1,1,1>, <.45,.95,.55>, <.36,.52,1>, <1,.48,.42>, <1.2,1.32,.80> };
#for (I,0,5) #local M = PosterRows[I];
 cylinder {
  -z*.0001, 0, .0385 translate <PosterSize.x*(.175+.325*mod(I,3))+.101,PosterSize.y*(.70-.423*int(I/3)),-.0415>
  pigment { rgb Deeper[M.z] filter 1 } finish { diffuse 0 } no_shadow no_radiosity no_reflection #if (Far) no_image #end
  transform NearPosterAt transform CornerAt
 }
#end
Called("column") LabLight(1, 13.6, .5)
Called("corner") CornerLight(1.3)
Hotspot("scene362to385", object { LabWindowFrame })
HotspotGrown("scene362to366", object { LabCorner }, .01)
Hotspot("scene362Gramophone", object { Gramophone transform GramophoneAt })
