/* bake
scene352
scene352_text_*   on scene352  Words=1
*/
// Screen 352: Mara's note, in the light from the crack.
#include "cracked_room.inc"
#include "soft.inc"
View(Placed(<.19,.17,-.68>,CrackNoteAt), Placed(<.215,.175,0>,CrackNoteAt), 55)
LightPool(Placed(<.20,.20,0>,CrackNoteAt), .42, <1.03,1.01,.98>, <.74,.78,.86>)
// From near, a crack is a fine dark line in a shallow groove whose edges crumbled
#declare CrackVeins = union {
 object { CrackVeinNet(0, .40) pigment { bozo turbulence .7 octaves 4 scale .009 color_map { [.40 rgbt <.25,.20,.15,.35>] [.62 rgbt <.30,.25,.19,1>] } }
  finish { diffuse .8 } translate -z*.0010 }
 object { CrackVeinNet(0, .13) pigment { rgb <.045,.036,.032> } finish { diffuse .8 } translate -z*.0012 }
 clipped_by { object { CrackShape(.045, -1, 1) inverse } } no_shadow
}
// Her note, as it was carried about: folded once each way, its edges worn, one corner up. Its words lie flat before it
#local P = array[73][93];
#for (J,0,72)
 #for (I,0,92)
  #local X = .46*I/92; #local Y = .36*J/72; #local Edge = min(min(X,.46-X),min(Y,.36-Y)); #local Up = max(0,.062-X-Y);
  #local Worn = (Edge<.001)*(.0022*f_noise3d(X*55,Y*55,1)+.0016*f_noise3d(X*190,Y*190,1)+.005*pow(f_noise3d(X*24,Y*24,6),4));
  #local P[J][I] = <X+(X<.001)*Worn-(X>.459)*Worn+Up*.22, Y+(Y<.001)*Worn-(Y>.359)*Worn+Up*.22,
   -.0152+.0045*max(0,1-abs(Y-.184)/.035)+.0038*max(0,1-abs(X-.236)/.030)+.0035*f_noise3d(X*7,Y*7,3)-9*Up*Up>;
 #end
#end
#declare Lying = plane { <-1,-1,0>, -.0448 } // all but that corner
#declare CrackNote = union {
 object {
  Net(P, 72, 92)
  pigment { bozo turbulence .7 octaves 4 scale .2 color_map { [.3 rgb <.90,.855,.74>] [.9 rgb <.76,.70,.57>] } }
  finish { diffuse .95 }
 }
 box { // her cup stood on it, and was not quite dry
  <-.065,-.075,0>, <.065,.065,.0001>
  pigment {
   function {
    min(.99,max(0,
     exp(-pow((sqrt(x*x+y*y)-.0435-.0006*sin(3*atan2(y,x)))/(.0007+.0042*pow(f_noise3d(x*26,y*26,5),2)),2))*min(1,max(0,5*f_noise3d(x*23,y*23,7)-1.85))
     +.55*exp(-pow((x-.016-.0006*sin(y*260))/.0009,2))*select(-.0405-y,0,1)*select(y+.056,0,1)
     +.80*exp(-pow((x-.0163)*(x-.0163)+(y+.0565)*(y+.0565)*.5,1)/.000004)
     +.30*select(sqrt(x*x+y*y)-.0425,1,0)*max(0,f_noise3d(x*14,y*14,2)-.5)))
   }
   color_map { [0 rgbt <.46,.28,.12,1>] [.35 rgbt <.46,.28,.12,.72>] [1 rgbt <.40,.23,.09,.30>] }
  }
  finish { diffuse .9 } no_shadow #if (Far) no_image #end translate <.075,.068,-.0157> clipped_by { Lying }
 }
 object { Drawing(#if (Words) "ring_note.svg" #else "ring_note_bare.svg" #end, .46, .36) translate -z*.0160 no_shadow #if (Far) no_image #end clipped_by { Lying } }
 sphere { <.23,.348,-.018>, .008 Plastic(<.10,.20,.34>) }
 transform CrackNoteAt
}
object { CrackWall } object { CrackNote } object { CrackPatches } object { CrackVeins }
#declare LampColor = ArtifactPearl*<1,.95,.8>;
Shine(<.72,1.62,-.42>, 1.25, .5)
#declare LampColor = <.65,.80,1>;
Shine(<1.8,1.2,-1.1>, .35, 1)
#declare LampColor = Warm;
