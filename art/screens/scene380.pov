/* bake
scene380
scene380_console_*  on scene380  Words=1
*/
// Screen 380: before the console (325), beside it the window to the Artifact (381).
#include "console_post.inc"
View(<-.22,1.48,2.85>, <-.13,1.20,6>, 74)
// from here one can read the recorder's paper: its curve goes on from fold to fold
#declare PostPrintout = union {
 #local P = array[8] { <.86,-.36>, <.56,-.42>, <.27,-.38>, <.02,-.52>, <.10,-.80>, <.01,-1.08>, <.07,-1.37>, <.005,-1.66> };
 #for (I,0,6)
  #local D = P[I+1]-P[I];
  box {
   0, <1,1,.001> pigment { image_map { png concat("console_roll.svg",".png") interpolate 2 } scale <7,1,1> translate -x*I }
   matrix <0,D.x,D.y, .22,0,0, 0,-D.y,D.x, .50,P[I].x,P[I].y>
  }
 #end
 object { Block(<.47,.83,-.37>, <.75,.90,-.03>, .008) texture { PostPanel } } transform PostConsoleAt
}
PostHall() PostLamps()
Hotspot("scene380to325", object { ConsoleMachine(0) transform PostConsoleAt })
HotspotFlat("scene380to381", PostPaneLo, PostPaneHi)
Hotspot("scene380Telephone", object { PostPhoneBox })
Hotspot("anomaly", object { ArtifactBox(PostThing, PostThingR) })
