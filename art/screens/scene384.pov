/* bake
scene384
*/
// Screen 384: a broken monitor. No way leads here.
#include "console_post.inc"
View(Placed(<-.36,1.13,-1.0>, PostScreensAt), Placed(<-.60,1.02,0>, PostScreensAt), 52)
// From so near it is a hole with teeth of glass round it, and nothing hangs down from the monitor above
#macro PostShards(Kind) #local S = seed(Kind*7+5); #local P = array[3];
 union {
  #for (I,0,16)
   #for (K,0,1)
    #local A = (I+K)*2*pi/17;
    #local P[K] = <cos(A),sin(A),0>*min(PostTubeW/2/max(.001,abs(cos(A))), PostTubeH/2/max(.001,abs(sin(A))))+z*.010;
   #end
   #local P[2] = (P[0]+(P[1]-P[0])*rand(S))*(.82-.42*rand(S)*rand(S))-z*.012; PostGlassPiece(P, 3, z*.008) #end }
#end
#declare PostScreens = union {
 object { PostRack }
 #for (I,0,5) union { PostMonitor(I) #if (I=3) clipped_by { plane { -y, -1.33 } } #end } #end
 object { PostSplinters } transform PostScreensAt
}
PostHall() PostLamps() PostLampGleam(3)
