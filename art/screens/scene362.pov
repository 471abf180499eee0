/* bake
scene362
scene362_poster_cb      on scene362  ColorBlind=1
scene362_bin_open       on scene362  Bin=1
scene362_paper          on scene362_bin_open  BinHolds=1
scene362_ladle          on scene362  Ladle=1
scene362_paper_placed   on scene362  MapSheets=2
scene362_light1         on scene362  lamp column *.42
scene362_light2         on scene362  lamp corner *.42
*/
// Screen 362: between the window (385) and the corner with the map (366).
#declare LabRipple = .001;
#include "great_lab_hall.inc"
View(<-1.0,1.58,3.6>, <2.75,1.45,12.4>, 60)
GreatLab() object { LabSky } object { LabPapered } object { LabTaken }
union { // what is written on the note and below the poster's marks, too small to be read from here
 #for (I,0,5) box { <-.115,.330-I*.034,-.0062>, <.10-.05*mod(I*I+I,3)*.5,.343-I*.034,-.0060> transform NoteStandAt } #end
 cylinder { <0,.088,-.0062>, <0,.088,-.0060>, .040 transform NoteStandAt }
 #for (I,0,5)
  box { <-.085,-.012,-.0022>, <.085,.012,-.0020> translate <.1785+.3315*mod(I,3),.372-.280*int(I/3),-.035> transform NearPosterAt transform CornerAt }
 #end
 pigment { rgb <.05,.06,.07> } finish { diffuse .7 } no_shadow
}
// The corner's lamp would burn out the poster's colours, which are a clue, and the sheets on the map: the eye sees them through a tint
#macro Tint(W, H, Z, C)
 box { <0,0,Z-.0001>, <W,H,Z> pigment { rgb C filter 1 } finish { diffuse 0 } no_shadow no_radiosity no_reflection #if (Far) no_image #end }
#end
object { Tint(PosterSize.x, PosterSize.y, -.052, .60) transform NearPosterAt transform CornerAt }
object { Tint(1, .625, -.012, <.60,.54,.43>) transform MapAt transform CornerAt }
#local Deeper = array[5] { <1,1,1>, <.45,.95,.55>, <.36,.52,1>, <1,.48,.42>, <1,.88,.50> };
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
