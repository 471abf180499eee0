/* bake
scene143
scene143_fuse  on scene143  SpareFuse=1
*/
// Screen 143: the dead fuse box from near. One of its fuses is whole.
#declare BoxOpen = 1;
#include "kit.inc"
#include "items/electric.inc"
#include "dark_hall.inc"
#declare Middle = Placed(<.31,.34,-.1>, DeadBoxAt);
View(Middle+<.10,.07,-1.0>, Middle, 58)
DarkHall()
#declare Shattered = union { // what is left of a blown fuse's glass, black from within
 #local S = seed(4); #local Y = array[13]; #for (I,0,12) #local Y[I] = .004+.026*rand(S); #end
 mesh { #for (I,0,11) #local A = vrotate(x*.024, y*I*30); #local B = vrotate(x*.024, y*(I+1)*30); #local Gap = (I>1 & I<4);
  #for (E,-1,1,2) triangle { A+y*E*.037, B+y*E*.037, A+y*E*Y[I]*Gap } triangle { B+y*E*.037, B+y*E*Y[I+1]*Gap, A+y*E*Y[I]*Gap } #end #end Glassy(<.085,.075,.06>) } translate -z*.066 }
union { object { Shattered rotate z*-14 translate HolderAt[0]-y*.05 } object { Shattered rotate z*5 translate HolderAt[1] } object { Shattered rotate z*-58 translate HolderAt[3]+<.01,-.10,0> }
 // the last one was thrown out of its claws and hangs in its own wire
 object { Tubing(array[6] {<.535,.47,-.115>,<.55,.41,-.125>,<.562,.345,-.125>,<.556,.325,-.147>,<.55,.295,-.125>,<.53,.26,-.07>}, .004) texture { OldCopper } }
 object { Tubing(array[5] {<.484,.325,-.12>,<.468,.30,-.14>,<.462,.272,-.147>,<.47,.24,-.12>,<.50,.14,-.08>}, .004) texture { OldCopper } }
 #for (I,0,3) #for (S,-1,1,2) object { Screw(.007) translate vrotate(<0,S*.102,-.035>, z*Chosen(array[4] {-14,5,0,-4}, I))+HolderAt[I]-y*.05*(I=0) } #end object { Screw(.007) translate <HolderAt[I].x+.03,.612,-.10> } #end
 transform DeadBoxAt }
StickLight(Middle+<.42,.34,-.62>, .8, Middle+<-.5,.5,-1.4>)
Hotspot("scene143FuseArray", object { box { <0,0,-.2>, <.62,.7,0> } transform DeadBoxAt })
HotspotGrown("scene143Fuse", object { SpareFuseThing transform DeadBoxAt }, .02)
