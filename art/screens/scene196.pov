/* bake
scene196_base
scene196_slide1   Film=1
scene196_slide2   Film=2
scene196_slide3   Film=3
*/
// Screen 196: through the window: the stage, and what the machine throws on its screen.
#declare Shining = 1;
#include "projector.inc"
View(<.68,2.00,BackZ-.3>, <.68,1.86,0>, 42)
StageFar(Film)
object { Microphone translate <-1.0,StageY,.3> } object { Lectern rotate y*12 translate <2.35,StageY,.1> }
box { <-HallSide,-.2,-2>, <HallSide+1,0,BackZ> Felted(<.075,.03,.028>) }
#declare LampColor = SlideColors[Film]; #if (LampOn) light_source { <.68,2.6,-1.9>, rgb LampColor*1.1 fade_distance 2.2 fade_power 2 Wide(x*2, y*1, 5, 3) } #end LampDone()
HotspotGrown("scene196Clue", box { ScreenAt-<ScreenW/2,ScreenW*.35,0>, ScreenAt+<ScreenW/2,ScreenW*.35,.01> }, 0)
