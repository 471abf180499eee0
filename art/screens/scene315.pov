/* bake
folder scenes/scene315_assets
scene315
*/
// Screen 315: the lid of the blueprint bin, with the track in which a knob runs. The game lays discs and knob on it.
#include "kit.inc"
#include "gate_track.inc"
#include "lab_inlays.inc"
View(<0,0,-5>, 0, 2*degrees(atan2(.5,5)))
Neglect(.4, .25) LightPool(<-.05,.03,0>, .45, <1.12,1.06,.98>, <.5,.55,.68>)
object { GateTrack } object { LidInlay }
#for (I,0,10) #local A = TrackNodes[val(substr(TrackEdges,I*2+1,1))]; #local B = TrackNodes[val(substr(TrackEdges,I*2+2,1))]; // the screws that hold the track
 #for (K,0,3) object { Screw(.0045) translate A+(B-A)*(.27+.46*int(K/2))+vcross(vnormalize(B-A),z)*(mod(K,2)-.5)*.042-z*.003 } #end #end
object { Engraving(17, .13, .09) translate <.040,-.137,-.001> }
object { Fingered(.07) translate TrackNodes[1]+<.01,-.02,-.0006> }
// Rails stand up on both sides of the slot, and a bead runs round the lid
union {
 #local Ends = concat(TrackEdges,"50");
 #for (I,0,11)
  #local A = TrackNodes[val(substr(Ends,I*2+1,1))]; #local B = TrackNodes[val(substr(Ends,I*2+2,1))+10*(I=11)];
  #local D = vnormalize(B-A);
  #for (S,-1,1,2) #for (K,0,1) cylinder { A+D*.042, B-D*(.042+.012*(I=11)), .0032 translate vcross(D,z)*S*(.0145+.014*K)-z*.005 } #end #end #end
 #for (N,1,10) #if (N!=6 & N!=9) torus { .044+.008*(N=10), .0035 rotate x*90 translate TrackNodes[N]-z*.005 } #end #end texture { TrackBrass } }
// Where the track turns a corner without a disc, its rails go round it
union {
 #macro CornerOf(W, L, Lift) union { cylinder { -z*Lift, 0, W } box { <0,-W,-Lift>, <L,W,0> } box { <-W,-L,-Lift>, <W,0,0> } } #end
 object { CornerOf(.0300, .043, .0034) }
 object { CornerOf(.0115, .055, .0037) pigment { TrackSlot } finish { diffuse .4 } }
 union {
  #for (K,0,1) #local R = .0145+.014*K;
   torus { R,.0032 rotate x*90 clipped_by { box { <-1,0,-1>, <0,1,1> } } }
   cylinder { y*R, <.043,R,0>, .0032 } cylinder { -x*R, <-R,-.043,0>, .0032 }
   cylinder { <R,-R,0>, <.043,-R,0>, .0032 } cylinder { <R,-R,0>, <R,-.043,0>, .0032 } sphere { <R,-R,0>, .0032 }
  #end
  translate -z*.005
 }
 translate TrackNodes[6] texture { TrackBrass } // one piece with the bars that it joins
}
// The padlock has a keyhole, a seam and its rivets
union {
 union { cylinder { -z*.0092, 0, .0062 } Block(<-.0024,-.0155,-.0092>, <.0024,0,0>, .001) translate -y*.008 texture { Dark } }
 torus { .0098,.0014 rotate x*90 scale <1,1.25,1> translate <0,-.0115,-.0082> texture { TrackBrass } }
 box { <-.0335,.0015,-.0084>, <.0335,.0027,-.0070> texture { Dark } }
 #for (I,0,3) sphere { <-.027+.054*mod(I,2),-.027+.0235*int(I/2),-.008>, .0026 texture { TrackBrass } } #end
 translate TrackNodes[10]+y*.10
}
union { #for (S,-1,1,2) Block(<S*.505-.018,-.4,-.016>, <S*.505+.018,.4,0>, .007) #end VarnishedUp(<.36,.22,.10>) }
#for (I,0,3)
 union {
  Block(<0,0,-.018>, <.07,.014,0>, .003)
  Block(<0,0,-.018>, <.014,.07,0>, .003)
  texture { TrackBrass } translate -<.49,.315,0>
  Mirrored(I)
 }
#end
object { Scores(<-.45,-.3,-.0008>, <.45,.3,-.0008>, 50, .035, 5) } object { CupRing(.045, <.20,.22,.18>) rotate x*90 translate <-.33,-.17,-.0009> }
object { PinnedPaper(.105, .13, 0) rotate z*-7 translate <.335,.075,-.001> }
#if (LampOn) light_source { <-.36,.48,-.34>, rgb <1,.86,.64>*2.3 Wide(x*.08, y*.08, 4, 4) fade_distance .6 fade_power 2 } #end
#if (LampOn) light_source { <1.0,-.35,-.45>, rgb <.80,.74,1>*.5 shadowless } #end
