/* bake
scene353
scene353_text_*   on scene353  Words=1
scene353_remote   on scene353  Remote=1
*/
// Screen 353: where Mara sat and watched: her note (352), and a remote control.
#include "cracked_room.inc"
View(<.74,1.52,-2.75>, <.70,1.05,0>, 56)
// From near by her cup is hollow, and her glasses lie beside it.
#declare CrackCup = union { union { ChippedMug(<.13,.25,.32>) scale 1.05 rotate y*18 translate CrackStoolAt+<-.13,.870,.08> }
 union { WireSpectacles() rotate y*-24 scale 1.5 translate CrackStoolAt+<.12,.871,.04> } object { CupRing(.042, <.10,.05,.02>) translate CrackStoolAt+<-.05,.8705,-.03> } }
// Its edges are courses of broken bricks
#macro CrackEdge(Y, Way) #local I = 0; #while (CrackEdges[I+1][0]<Y) #local I = I+1; #end
 (CrackEdges[I][Way]+(CrackEdges[I+1][Way]-CrackEdges[I][Way])*(Y-CrackEdges[I][0])/(CrackEdges[I+1][0]-CrackEdges[I][0])) #end
#declare CrackBricks = union { #local S = seed(12);
 #for (J,0,39) #for (Way,1,2) #local Into = 3-Way*2; #local X = CrackEdge(J*.075+.037, Way); #for (K,0,2) #local End = X+Into*(.004+.050*rand(S)*rand(S));
   object { Block(<min(X-Into*.08,End),J*.075+.005,.106+K*.104>, <max(X-Into*.08,End),J*.075+.069,.204+K*.104>, .007) rotate 0 pigment { granite scale .09 translate J+K color_map { [.2 rgb <.20,.080,.045>*(.7+.6*rand(S))] [.8 rgb <.36,.165,.10>] } } normal { granite .35 scale .05 } } #end #end #end }
CrackRoom() CrackLamps() object { CrackBricks }
Neglect(.6, .7) LightPool(<.42,1.45,0>, 1.05, <1.06,1.0,.98>, <.60,.60,.66>)
Hotspot("anomaly", object { ArtifactBox(CrackBallAt, CrackBallR) })
HotspotGrown("scene353to352", object { CrackNote }, .006)
HotspotGrown("scene353Remote", object { CrackRemote }, .02)
Hotspot("scene353Plaster", object { CrackPatches })
