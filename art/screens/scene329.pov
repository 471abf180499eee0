/* bake
folder scenes/scene329_assets
scene329
*/
// Screen 329: the lock of the suit locker. The game pushes the marks through its windows.
#include "last_corridor.inc"
View(<0,0,-3.2>, 0, 2*degrees(atan2(.5,3.2)))
RoomBehind(<.22,.16,.04>, 0, 5)
object { BackPlate(.96, .62, LastYellow, 4) translate z*.02 } object { LastLock() }
object { Fingered(.05) translate <.36,-.02,.018> } object { SuitFigure(.11) translate <-.405,.02,.0185> }
CloseUpLight(<1,.92,.76>, .95)
#for (N,1,4)
 HotspotFlat(concat("window",str(N,0,0)), LastWindow(N)-<LastWindowHalf,LastWindowHalf,0>, LastWindow(N)+<LastWindowHalf,LastWindowHalf,0>)
 #for (Way,0,3) Hotspot(concat("button_",str(N*4-3+Way,0,0)), box { <-.045,-.024,-.01>, <.045,.028,0> transform { LastArrowAt(Way) } translate LastWindow(N) }) #end
#end
