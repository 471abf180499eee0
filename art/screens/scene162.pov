/* bake
folder scenes/scene162_assets
scene162
scene162_lightgreen  on scene162  Free=1
scene162_dial_sheet  on scene162  sprite 8 160x160  Shown=1..8
*/
// Screen 162: the panel of section 1. Each dial shows one to four stripes, as the bays do; a press brings the next.
// The dials stand as the bays lie: two above, three below, and above on the left there is none.
#include "kit.inc"
#include "bays.inc" // its figures, and stripes as they lie there
#ifndef (Shown) #declare Shown = 0; #end // the first dial's stripes; 4 more while it is pressed
#ifndef (Free)  #declare Free = 0;  #end // the door is unlocked
View(<0,0,-7>, <0,0,0>, 8.2) // from afar, so that all dials look alike
#declare DialAt = array[5] { <.01,.148,0>, <.245,.148,0>, <-.225,-.058,0>, <.01,-.058,0>, <.245,-.058,0> };
#declare BayYellow = texture { pigment { bozo turbulence 1 octaves 5 scale .03 color_map { [.6 rgb <.72,.46,.05>] [.8 rgb <.5,.31,.05>] } } finish { diffuse .9 emission .12 } }
box { <-1,-1,.045>, <1,1,.05> texture { Concrete scale .4 } } // the portal, and the cables as they leave to the right
#for (I,0,2) object { Tubing(array[4] {<.38,.10-I*.07,.02>,<.46,.11-I*.07,.01>,<.52,.15-I*.07,0>,<.8,.27-I*.06,-.01>}, .016) texture { BlackRubber } } #end
BackPlate(.82, .60, <.36,.225,.035>, 5)
object { Recess(.74, .42, .012, <.045,.055,.065>) translate y*.045 }
#for (I,0,4)
 #local On = (I=0)*Shown; #local Sunk = (On>4.5)*.014; #local N = int(On+.5)-4*(On>4.5);
 union {
  difference { cylinder { -z*.030, 0, .083 } cylinder { -z, z, .071 } texture { FineSteel } }
  union { object { Drum(.069, .040, .006) rotate x*90 translate z*.002 FinePaint(<.022,.025,.028>) }
   #if (N>0) union { #for (J,0,N-1) box { <-.12,-.75,-.003>, <.12,.75,0> translate x*(J-(N-1)/2)*.44 } #end scale <.060,.060,1> translate -z*.0385 texture { BayYellow } } #end translate z*Sunk }
  translate DialAt[I] }
 object { Figure(I+1) rotate -x*90 scale <.036,.036/1.42,1> translate DialAt[I]+<-.094,.066,-.002> texture { pigment { rgb <.62,.60,.53> } finish { diffuse .8 } } }
 Hotspot(concat("dial",str(I+1,0,0)), box { DialAt[I]-<.084,.084,.03>, DialAt[I]+<.084,.084,-.03> })
#end
Hotspot("scene162_dial_sheet", box { DialAt[0]-<.084,.084,.03>, DialAt[0]+<.084,.084,-.03> })
// where another dial would be: is the door free?
#for (S,0,1) union { torus { .034,.006 rotate x*90 texture { FineSteel } } sphere { 0, .032 scale <1,1,.6>
   #if (S=Free) #if (S) Glow(<.15,2.6,.7>) #else Glow(<2.8,.12,.05>) #end #else #if (S) Plastic(<.02,.10,.04>) #else Plastic(<.13,.015,.01>) #end #end }
  translate <-.27+S*.09,.148,-.008> } #end
#declare LampColor = <1,.86,.62>; Shine(<-1.2,1.7,-2.8>, 1.1, 3) #declare LampColor = Cold; Shine(<1.9,-.5,-2.6>, .25, 3)
#declare LampColor = (Free ? <.1,1,.4> : <1,.1,.04>); Shine(<-.225,.148,-.09>, .35, .05)
