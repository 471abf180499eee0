/* bake
scene164
scene164_map_*  on scene164  Named=4
*/
// Screen 164: the map of the town, under glass. People stuck their own notices round it.
#include "works_corridor.inc"
View(<.04,1.50,7.95>, <-1.3,1.53,8.43>, 70)
Neglect(.3, .5) AirGlow(<-1.08,2.0,8.4>, .4, Warm*.1)
WorksCorridor()
union { // in the map's own measures
 cylinder { <.37,.985,-.245>, <.93,.985,-.245>, .02 Glow(<3,2.2,1.1>) no_shadow }
 #for (I,0,3) object { Block(<-.035,-.035,-.064>, <.035,.035,0>, .004) texture { Brass } translate <.03+mod(I,2)*1.24,.03+int(I/2)*.86,0> }
  object { Screw(.01) translate <.03+mod(I,2)*1.24,.03+int(I/2)*.86,-.064> } #end
 object { TapedPicture(27, .19, .19, -7) translate <1.45,.72,0> } object { TapedPicture(31, .17, .22, 5) translate <1.48,.44,0> }
 object { TapedPicture(29, .16, .16, -4) translate <1.72,.62,0> } object { TapedPicture(24, .13, .18, 6) translate <-.11,.55,0> }
 object { Block(<-.03,-.025,-.13>, <1.33,0,0>, .006) FiguredWood(<.2,.085,.035>, 1) }
 object { WornCrayon(<.5,.05,.03>, .06) rotate y*20 translate <.42,0,-.095> } object { ChippedMug(<.5,.45,.34>) translate <1.22,0,-.095> }
 rotate -y*90 translate <-1.3,1.05,7.75> }
#declare LampColor = <1,.80,.52>; Gleam(<-.66,2.04,8.4>, <-1.3,1.40,8.42>, 1.05, 62)
#declare LampColor = <.5,.72,1>; Shine(<.2,1.9,6.6>, .4, 1.6)
Hotspot("scene164Map", box { <-1.36,1.05,7.75>, <-1.3,1.97,9.05> })
