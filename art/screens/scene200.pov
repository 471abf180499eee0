/* bake
folder scenes/scene200_assets
scene200
scene200_dial  on scene200  Cap=1
*/
// Screen 200: the oscilloscope. The game draws the curve between its eight levels, and moves the four sliders.
#ifndef (Cap) #declare Cap = 0; #end // the first slider's, at its first stop
#include "engineering.inc"
#declare Below = -ScopeH/2-.003; // the bench
View(<0,-.008,-2.2>, <0,-.008,0>, 17.4)
Neglect(.35, .2) Focus(1, 2.35) AirGlow(<-.345,.149,.17>, .1, Warm*.35)
object { ScopeFace } #if (Cap) object { SliderCap translate <TrackLeft,TrackY(1),0> no_shadow no_radiosity } #end
union { // the tube glows of itself
 box { -ScreenHalf, ScreenHalf+z*.0001 pigment { spherical scale .16 color_map { [0 rgbt <0,.3,.26,1>] [1 rgbt <.02,.36,.32,.90>] } } }
 finish { diffuse 0 emission 1 } translate ScreenMiddle-z*.003 no_shadow no_radiosity }
object { Scores(<.04,-.15,-.0007>, <.24,-.1,-.0007>, 14, .02, 5) }
#for (I,0,1) object { // the probes' leads come round its side
  Tubing(array[5] {<.25,-.09-I*.025,.05>,<.282,-.098-I*.025,.045>,<.312-I*.010,-.150,.02>,<.345,Below+.004,-.02-I*.03>,<.45,Below+.004,-.04-I*.03>}, .0032)
  Plastic(<.36,.03,.02>*(1-I)+.015)
 } #end
// the bench, its lamp on the left, the child's drawing on the right
object { Block(<-1,Below-.07,-.12>, <1,Below,.5>, .008) texture { Slate } }
box { <-1,-1,.45>, <1,1,.5> FinePaint(<.07,.085,.095>) }
union { object { ClipBoard(80) } object { Drawing("bench_house.svg", .21, .27) translate <.01,.01,-.0060> } rotate <14,0,-3> translate <.245,Below,.3> }
#declare LampColor = <1,.70,.38>; object { TableLamp(0, 1.6) scale .9 rotate -y*20 translate <-.385,Below,.3> }
#declare LampColor = <1,.78,.50>;
Gleam(<-.50,.50,-.50>, <0,.02,0>, 1.9, 36)
Wash(<.55,-.05,-.25>, <.25,.42,.8>, .4)
Wash(<.33,.1,.1>, <.9,.7,.45>, .2)
Wash(ScreenMiddle-z*.05, <.1,.6,.5>, .1)
HotspotFlat("screen", ScreenMiddle-ScreenHalf-z*.002, ScreenMiddle+ScreenHalf-z*.002)
#for (N,1,4) HotspotArea(concat("track",str(N,0,0)), <TrackLeft,TrackY(N)-.017,-.022>, <TrackLeft+5*TrackStep,TrackY(N)+.017,-.022>) #end
