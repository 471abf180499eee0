/* bake
folder scenes/scene329_assets
scene329
*/
// Screen 329: the lock of the suit locker. The game pushes the marks through its windows.
#include "last_corridor.inc"
View(<0,0,-3.2>, 0, 2*degrees(atan2(.5,3.2)))
RoomBehind(<.22,.16,.04>, 0, 5)
object { Block(<-.49,-.4,.02>, <.49,.4,.06>, .006) FinePaint(LastYellow) texture { Scratches } } // the locker's door
#for (S,-1,1,2) #for (I,-3,3) sphere { <S*.468,I*.09,.022>, .008 FinePaint(LastYellow*.7) } #end #end
object { Engraving(20, .085, .085) translate <.398,-.16,.02> } object { Block(<-.445,-.055,.016>, <-.347,.095,.021>, .003) Enamelled(<.03,.035,.04>) }
object { LastLock() }
object { Fingered(.05) translate <.39,.02,.018> } object { SuitFigure(.11) translate <-.396,.02,.0145> }
CloseUpLight(<1,.92,.76>, .95)
#for (N,1,4)
 HotspotFlat(concat("window",str(N,0,0)), LastWindow(N)-<LastWindowHalf,LastWindowHalf,0>, LastWindow(N)+<LastWindowHalf,LastWindowHalf,0>)
 #for (Way,0,3) Hotspot(concat("button_",str(N*4-3+Way,0,0)), box { <-.045,-.024,-.01>, <.045,.028,0> transform { LastArrowAt(Way) } translate LastWindow(N) }) #end
#end
