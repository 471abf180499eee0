/* bake
scene269
scene269_key1_unturned  on scene269  Key1=1
scene269_key1_turned    on scene269  Key1=2
scene269_page1    on scene269  Pages=1
scene269_page2    on scene269  Pages=2
scene269_page3    on scene269  Pages=3
scene269_names_*  on scene269_page1  Places=1
*/
// Screen 269: a map by somebody who walked in: the way, the rings, and then only circles. Each sheet lies over the one before.
#declare PencilZ = -.040; // farther back, or the picture's edge would cut it
#include "telephones_near.inc"
#include "soft.inc"
#ifndef (Pages)  #declare Pages = 0;  #end
#ifndef (Places) #declare Places = 0; #end // the first sheet names the sections
View(<.51,1.42,BackZ-.60>, <.615,1.368,BackZ-.04>, 56)
// Planed wood, whose grain runs on
#declare NearWood = function(x,y,z) { f_noise3d(x*.9,y*62+2.2*f_noise3d(x*1.1,y*3,4),z*40) }
#macro GrainedBoard(C, Kind) // along x
 texture {
  pigment {
   average
   pigment_map {
    [1.2 function { min(.999,NearWood(x+Kind*3.1,y+Kind*.37,z)*.72+.28*f_noise3d(x*1.6,y*330,z*90+Kind)) }
     color_map { [.25 rgb C*.52] [.45 rgb C*.92] [.62 rgb C*1.06] [.85 rgb C*1.32] }]
    [.7 bozo turbulence .3 scale <.45,.05,.05> translate Kind*2.7 color_map { [.1 rgb C*.62] [.9 rgb C*1.3] }]
   }
  }
  normal { bumps .02 scale <.6,.002,.002> } finish { diffuse .8 specular .22 roughness .04 }
 }
#end
#undef BoardTexture
#macro BoardTexture(Size)
 #local Plank = GrainedBoard(<.22,.14,.08>*WoodTint*(.78+.42*Rnd()), int(Rnd()*40))
 #if (Size.y>=Size.x & Size.y>=Size.z) texture { Plank rotate z*90 } #else texture { Plank } #end
#end
union { // nails
 #for (I,0,5) #for (J,0,3) sphere { <.14+.19*I+.15*mod(J,2),1.232+.298*int(J/2)+.003*sin(I*5+J),BackZ+.0005>, .0036 } #end #end
 texture { CastIron }
}
PadCorner() object { MapBoard transform MapBoardAt }
#declare LampColor = <.95,.9,.8>; Gleam(<.3,1.6,BackZ-.4>, <.6,1.39,BackZ>, .8, 26)

#macro CurledSheet(File, N, Lift) // hangs from the clip; its lower corners curl
 #local P = array[21][29];
 #for (J,0,20) #for (I,0,28) #local U = I/28; #local V = J/20;
  #local P[J][I] = <.29*(U-.5), .198*(V-1), -Lift-(1-V)*(.004+.016*pow(abs(2*U-1),5)*(1-V)+.0018*abs(sin(U*2*pi)))>; #end #end
 object {
  Net(P, 20, 28) uv_mapping
  pigment { image_map { png concat(File,".png") interpolate 2 } }
  finish { diffuse .8 } rotate z*(1.1*mod(N,3)-1.8) translate <0,.238,-.013> transform MapBoardAt
 }
#end
#if (Pages>0) CurledSheet("cabin_sheet1.svg", 1, 0) #end
#if (Pages>1) CurledSheet("cabin_sheet2.svg", 2, .001) #end
#if (Pages>2) CurledSheet("cabin_sheet3.svg", 3, .002) #end
#if (Places) object { CurledSheet("cabin_sheet_names.svg", 1, .0002) no_shadow no_radiosity #if (Far) no_image #end } #end

WriteBox("scene269PageBack", 0, 0, .40625, 1)
WriteBox("scene269PageForward", .40625, 0, 1, 1)
