/* bake
scene351
scene351_remote   on scene351  Remote=1
scene351_light1   on scene351  lamp room
*/
// Screen 351: light in a crack, and for the first time what it comes from. Nearer: 353.
#include "cracked_room.inc"
View(<-.12,1.50,-4.7>, <.10,1.30,0>, 62)
CrackRoom() CrackLamps()
// Straight on, the first ledge alone would be a flat edge: from here one sees how the rock broke off, in steps and facets
#declare CrackBreak = mesh {
 #local N = 84; #local S = seed(2); #local P = array[4][N+1]; #local Step = 0;
 #for (I,0,N-1)
  #if (mod(I,3)=0) #local Step = rand(S); #end
  #local A = (I+.8*rand(S))*2*pi/N; #local R = .52+.04*sin(A*5+1)*sin(A*2)+.085*Step+.03*rand(S);
  #local Way = array[4] { <R,1.55>, <R+.008+.065*rand(S),1.36+.08*rand(S)>, <R+.24,1.32+.03*sin(A*7)>, <R+.9,1.27> }; // from the brink outwards
  #for (J,0,3) #local P[J][I] = <.30+Way[J].x*cos(A),1.58+Way[J].x*sin(A)*1.22,Way[J].y>; #end
 #end
 #for (J,0,3) #local P[J][N] = P[J][0]; #end
 #for (J,0,2) #for (I,0,N-1) triangle { P[J][I], P[J][I+1], P[J+1][I] } triangle { P[J][I+1], P[J+1][I+1], P[J+1][I] } #end #end
}
light_group {
 object {
  CrackBreak no_shadow
  pigment { bozo turbulence .7 octaves 5 scale .3 color_map { [0 rgb <.10,.088,.105>] [.6 rgb <.22,.195,.21>] [1 rgb <.08,.075,.095>] } }
  finish { diffuse .9 }
 }
 #if (ArtifactShown)
  light_source { <.30,1.60,1.9>, rgb ArtifactPearl*2 fade_distance .6 fade_power 2 shadowless }
  light_source { <1.3,3.0,0>, rgb <.55,.48,.56>*.36 fade_distance 1.6 fade_power 2 shadowless }
 #end
 global_lights off
}
object { Drawing("ring_note_far.svg", .46, .36) no_shadow translate -z*.0172 transform CrackNoteAt }
object { Drawing("swallow.svg", .28, .175) translate <.01,.06,-.007> rotate -z*13 translate <-2.2,2.1,-.02> } // in the frame over the lamp
Hotspot("anomaly", object { ArtifactBox(CrackBallAt, CrackBallR) })
HotspotArea("scene351to353", <.66,.55,-.6>, <1.75,1.75,-.59>)
HotspotGrown("scene351Bucket", object { CrackBucket }, .01)
HotspotArea("scene351Ladder", <-1.50,.98,-.3>, <-.98,2.24,-.3>) // as far as the armchair
Hotspot("scene351Collapse", object { CrackShape(.06, -.01, .01) })
