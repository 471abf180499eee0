/* bake
scene193                Lid=1
scene193_lid_off        on scene193  Lid=0
scene193_switch2_off    on scene193_lid_off  Lever=1
scene193_switch2_on     on scene193_lid_off  Lever=1 Shining=1
*/
// Screen 193: the back of the machine: a switch, and a lid with the wires behind it (230).
#declare Dusty = 0; // a beam before what is blurred would keep it sharp
#declare Unshaded = 1;
#include "projector.inc"
View(<-.40,1.30,-1.38>, <.0,1.115,BackFace>, 54) BoothMood(.3) Focus(.3, 1.5)
// From so near the film has pictures and holes
#macro NearFilm(Points, Half)
 #local N = dimension_size(Points,1)-1; #local Way = spline { natural_spline #for (I,0,N) I, Points[I] #end }
 #local M = N*40; #local Run = array[M+1]; #local Run[0] = 0; #for (I,1,M) #local Run[I] = Run[I-1]+vlength(Way(I/40)-Way((I-1)/40)); #end
 #macro Across(I) vnormalize(vcross(z, Way(min(N,I/40+.02))-Way(max(0,I/40-.02)))) #end
 mesh2 {
  vertex_vectors { 2*(M+1) #for (I,0,M) #local P = Way(I/40)+Across(I)*.0022; , P-z*Half, P+z*Half #end }
  normal_vectors { 2*(M+1) #for (I,0,M) , Across(I), Across(I) #end }
  uv_vectors { 2*(M+1) #for (I,0,M) , <Run[I],0>, <Run[I],1> #end }
  face_indices { 2*M #for (I,0,M-1) , <2*I,2*I+1,2*I+2>, <2*I+1,2*I+3,2*I+2> #end }
  pigment {
   uv_mapping function {
    select(abs(abs(y-.5)-.43)-.030, select(mod(x,.0062)-.0034, 1, 0), 0) + select(abs(y-.5)-.345, select(mod(x,.0248)-.0215, .35+.3*f_noise3d(x*90,y*4,2), 0), 0)
   }
   color_map { [0 rgb <.045,.018,.010>] [.3 rgb <.10,.042,.016>] [.7 rgb <.36,.17,.06>] [1 rgb <.34,.31,.26>] }
  }
  finish { diffuse .75 specular .6 roughness .02 } no_shadow
 }
#end
object {
 NearFilm(array[6] {<.42,1.62,0>,<.39,1.42,0>,<.34,1.282,0>,<.10,1.308,0>,<0,1.2,0>,<-.10,1.03,0>}, .0178) rotate y*90 translate -x*(BodyW+.05)
}
ProjectionRoom()
#if (Lid) // its hinges are screwed on
 #for (I,0,3) object { Screw(.0042) translate <PanelX-.1535,PanelY-.126+.028*mod(I,2)+.23*int(I/2),BackFace-.043> } #end
#end
#declare PanelX = PanelX+.0105; // the game spreads its wires without perspective: from this side they would miss their plugs
WireField()
HotspotGrown("scene193to230", object { LidThing }, .005)
HotspotGrown("scene193Switch", union { object { SwitchPlate } object { SwitchLever(0) } object { SwitchLever(1) } }, .01)
