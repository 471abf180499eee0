/* bake
scene365_paper1
scene365_paper2  Turned=1
*/
// Screen 365: Mara's note on its stand, and the Artifact beyond. Straight on: ui/scene365.svg has the words, which the game lays on it.
#include "great_lab.inc"
#include "lab_inlays.inc"
#include "soft.inc"
#ifndef (Turned) #declare Turned = 0; #end
View(<-1.35,1.75,9.6>, <-1.58,1.80,10.6>, 53.13)
Focus(.3, 1.6)
// One metre before the eye, where the picture is 1 wide
#declare Before = transform { translate z matrix <EyeX.x,EyeX.y,EyeX.z, EyeY.x,EyeY.y,EyeY.z, EyeZ.x,EyeZ.y,EyeZ.z, EyeAt.x,EyeAt.y,EyeAt.z> }
#macro Page(Turn, Lift) // folded once, for a pocket; its corners curl
 #local P = array[25][21];
 #for (J,0,24) #for (I,0,20) #local U = I/10-1; #local V = J/12-1;
   #local P[J][I] = <U*.215,V*.255,-Lift*(pow(max(0,U*.6-V*.6-.3),3)*2.2+pow(max(0,V*.6-U*.6-.5),2)+.22*abs(V)+.15*Uneven(U*2,V*3,Turn)+.1)>; #end #end
 object { Net(P, 24, 20) pigment { bozo turbulence .8 scale .12 color_map { [.3 rgb <.70,.65,.52>] [1 rgb <.58,.50,.35>] } } rotate z*Turn }
#end
#declare Sketch = union { // the Artifact in ink, its ring in red chalk
 union {
  disc { z*.002, z, .036 pigment { rgb <.05,.055,.09> } }
  #for (I,0,35) torus { .002+I*.001, .00062 rotate x*90 translate <sin(I*2.1),cos(I*3.3),0>*.0005 } #end
  pigment { rgb <.012,.014,.03> }
 }
 union {
  #local S = seed(4);
  #for (I,0,89) cone { x*.040, .0008, x*(.047+.022*rand(S)*rand(S)), .0002 rotate z*(I*4+2*rand(S)) } #end
  pigment { rgb <.48,.14,.11> }
 } scale <1,1,.1> no_shadow
 }
union {
 object { Block(<-.275,-.32,.02>, <.275,.285,.04>, .008) Varnished(<.36,.22,.10>) }
 object { Block(<-.255,-.30,.017>, <.255,.267,.03>, .002) texture { LidLacquer scale .5 } }
 union { #for (S,-1,1,2) Block(<S*.255-.002,-.30,.014>, <S*.255+.002,.269,.03>, .001) #end Block(<-.255,.265,.014>, <.255,.269,.03>, .001)
  Block(<-.285,-.33,-.035>, <.285,-.277,.03>, .006) cylinder { <-.285,-.277,-.035>, <.285,-.277,-.035>, .005 } texture { TrackBrass } }
 #for (I,0,3) object { Screw(.005) translate <-.25+I*.5/3,-.292,-.035> } #end
 object { Page(select(Turned,0,-2.6,3), .004) translate <.004,-.016,.015> } object { Page(0, .016) translate <0,-.010,.006> }
 #if (!Turned) object { Sketch translate <-.01,-.155,-.005> } #end
 object { CupRing(.036, <.25,.13,.05>) rotate x*90 translate <.145-.29*Turned,-.19,-.012> }
 object { Pencil(<.40,.05,.03>) scale 1.3 translate <.02,-.273,-.03> }
 union { Block(<-.04,.226,-.012>, <.04,.252,.01>, .003) torus { .014,.003 rotate x*90 translate <0,.258,-.006> } texture { TrackBrass } }
 // its lamp, on a swan's neck
 union {
  object { Tubing(array[4] {<.265,.20,.03>,<.31,.27,0>,<.29,.33,-.04>,<.22,.31,-.06>}, .005) }
  cone { <.225,.315,-.06>, .012, <.185,.265,-.05>, .042 open }
  Block(<.251,.181,.008>, <.282,.209,.052>, .003) cylinder { <.284,.195,.03>, <.298,.195,.03>, .004 } cylinder { <.297,.195,.03>, <.303,.195,.03>, .011 } // clamped to the board
  texture { TrackBrass } no_shadow
 }
 sphere { <.192,.270,-.052>, .018 Glow(<2.4,1.8,1>) no_shadow no_radiosity }
 translate -x*.10 transform Before }
object { LabVault }
object { LabWindowFrame }
ArtifactCave(LabArtifact, LabArtifactR)
ArtifactBall(LabArtifact, LabArtifactR)
object { LabChairs }
LabColumn(-1, 13.6)
#if (LampOn) light_source { Placed(<.06,.28,-.30>, Before), rgb <1,.84,.60>*1.15 Wide(x*.05, y*.05, 3, 3) fade_distance .48 fade_power 2 }
 light_source { Placed(<-.6,-.2,-.8>, Before), rgb <.16,.19,.27> shadowless fade_distance 1.5 fade_power 2 }
 light_source { LabWindow-z*1.5, rgb ArtifactPearl*.8 shadowless fade_distance 2 fade_power 2 } #end
AirGlow(Placed(<.092,.27,-.06>, Before), .07, Warm*.2)
