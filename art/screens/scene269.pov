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
PadCorner()
object { MapBoard clipped_by { box { <-.1447,-1,-1>, <.1447,1,1> } } transform MapBoardAt } // from so near, the strips at its edges would stand out
#declare LampColor = <.95,.9,.8>; Gleam(<.30,1.72,BackZ-.30>, <.6,1.39,BackZ>, .40, 26)

#declare Crumpled = function(x,y,k) { abs(f_noise3d(x*9,y*9,k)-.5)+.5*abs(f_noise3d(x*24+5,y*24,k)-.5) } // sharp valleys between soft humps
// What years, damp and thumbs did to paper: it takes away from the colour below
#macro AgedPaper(Dark, Kind)
 texture {
  pigment {
   function {
    min(.999,max(0,.30+.75*(f_noise3d(x*3+Kind,y*2.4,1)-.5)+.45*(f_noise3d(x*11,y*8+Kind,2)-.5)+.30*(f_noise3d(x*60,y*44,3)-.5)
     +.50*exp(-min(min(x,1-x)*1.45,min(y,1-y))/.05)+.34*exp(-abs(x-.5)/.0022)+.34*exp(-abs(y-.5)/.0032)+.22*exp(-abs(x-.5)/.02)+.2*exp(-abs(y-.5)/.03)))
   }
   color_map { [.10 rgb <.92,.94,1> filter 1] [.45 rgb <1-.32*Dark,1-.36*Dark,1-.36*Dark> filter 1] [1 rgb <1-.66*Dark,1-.76*Dark,1-.84*Dark> filter 1] }
  }
  finish { diffuse 0 }
 }
#end
#macro CurledSheet(File, N, Lift) // hangs from the clip; it was folded twice, and its lower corners curl
 #local P = array[51][71]; #local Turn = 1.1*mod(N,3)-1.8;
 #for (J,0,50) #for (I,0,70) #local U = I/70; #local V = J/50; #local At = vrotate(<U-.5,.683*(V-1),0>, z*Turn); // all crumple alike, or one would pierce the next
  #local P[J][I] = <.29*(U-.5), .198*(V-1), -Lift-(1-V)*(.004+.016*pow(abs(2*U-1),5)*(1-V)+.0018*abs(sin(U*2*pi)))
   -(.0022*(1-min(1,abs(U-.5)/.30))+.0016*(1-min(1,abs(V-.5)/.22))+.0075*Crumpled(At.x*1.5,At.y*1.464,1))*min(1,(1-V)*6)>; #end #end
 object {
  Net(P, 50, 70) uv_mapping
  texture { pigment { image_map { png concat(File,".png") interpolate 2 } } finish { diffuse .56 } }
  #if (strcmp(File,"cabin_sheet_names.svg")) AgedPaper(.75, N) #end rotate z*Turn translate <0,.238,-.0145> transform MapBoardAt
 }
#end
// An older sheet, below the others
#local P = array[41][41];
#for (J,0,40) #for (I,0,40) #local U = I/40; #local V = J/40;
 #local P[J][I] = <.268*(U-.5), .236*(V-1)+.006*(1-V)*(f_noise3d(U*7,1,1)+.5*f_noise3d(U*31,1,2)), -(1-V)*(1-V)*(.007*pow(abs(2*U-1),4)+.0050*Crumpled(U*1.4,V,7))>; #end #end
object { Net(P, 40, 40) uv_mapping #if (Plain) Matt(<.1,0,.2>) #else texture { pigment { rgb <.50,.40,.25> } finish { diffuse .55 } } AgedPaper(1, 6) #end // or the baker could not tell it from the others
 rotate z*1.6 translate <.002,.236,-.0123> transform MapBoardAt }
#if (Pages>0) CurledSheet("cabin_sheet1.svg", 1, 0) #end
#if (Pages>1) CurledSheet("cabin_sheet2.svg", 2, .0025) #end
#if (Pages>2) CurledSheet("cabin_sheet3.svg", 3, .005) #end
#if (Places) object { CurledSheet("cabin_sheet_names.svg", 1, .0002) no_shadow no_radiosity #if (Far) no_image #end } #end

WriteBox("scene269PageBack", 0, 0, .40625, 1)
WriteBox("scene269PageForward", .40625, 0, 1, 1)
