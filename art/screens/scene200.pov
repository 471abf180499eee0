/* bake
folder scenes/scene200_assets
scene200
scene200_dial  on scene200  Cap=1
*/
// Screen 200: the oscilloscope. The game draws the curve between its eight levels, and moves the four sliders.
#ifndef (Cap) #declare Cap = 0; #end // the first slider's, at its first stop
#include "engineering.inc"
View(<0,-.008,-2.2>, <0,-.008,0>, 15.4)
RoomBehind(<.30,.36,.42>, <1,.7,.4>, 3)
object { ScopeFace } #if (Cap) object { SliderCap translate <TrackLeft,TrackY(1),0> no_shadow no_radiosity } #end
#declare LampColor = <1,.86,.66>; Shine(<-.7,.9,-1.3>, 1.25, 1.5) #declare LampColor = Cold; Shine(<.8,-.3,-1.2>, .35, 1.2)
HotspotArea("screen", ScreenMiddle-ScreenHalf-z*.002, ScreenMiddle+ScreenHalf-z*.002)
#for (N,1,4) HotspotArea(concat("track",str(N,0,0)), <TrackLeft,TrackY(N)-.017,-.022>, <TrackLeft+5*TrackStep,TrackY(N)+.017,-.022>) #end
