/* bake
folder scenes/scene329_assets
scene329
*/
// Screen 329: the lock of the suit locker. The game pushes the marks through its windows.
#include "last_corridor.inc"
#include "suit_lock_near.inc"
View(<0,0,-3.2>, 0, 2*degrees(atan2(.5,3.2)))
Neglect(.35, .25) LightPool(<-.08,.05,0>, .42, <1.15,1.1,1>, <.42,.45,.58>)
object { Block(<-.56,-.4,.02>, <.56,.4,.06>, .006) FinePaint(LastYellow) texture { Scratches } } // the locker's door
#for (S,-1,1,2) #for (I,0,3) sphere { <S*.557,-.31+I*.193,.021>, .011 FinePaint(LastYellow*.7) } #end #end
object { Block(<-.445,-.035,.016>, <-.355,.105,.021>, .003) Enamelled(<.03,.035,.04>) } object { SuitFigure(.11) translate <-.40,.035,.0145> }
object { CornerWear(.086, .136, 2) translate <-.40,.035,.0140> } object { Scores(<-.436,-.025,.0136>, <-.364,.095,.0136>, 9, .02, 4) }
#for (I,0,3) object { Screw(.0045) translate <-.40+.076*(mod(I,2)-.5),.035+.126*(int(I/2)-.5),.0155> } #end
#for (N,1,4) difference { // from near by the windows' frames have no grain
 object { Block(-<.0826,.0826,.0176>, <.0826,.0826,0>, .004) }
 box { -<LastWindowHalf,LastWindowHalf,1>, <LastWindowHalf,LastWindowHalf,1> } texture { Zinc } translate LastWindow(N) } #end
object { LastLock() } object { Blots(1.1, .7, 1) translate z*.0195 }
object { SuitLockTrim }
object { Scores(<-.3,-.27,-.0123>, <.3,.27,-.0123>, 36, .04, 3) clipped_by { union { box { <-.07,-1,-1>, <.07,1,1> } box { <-1,-.05,-1>, <1,.045,1> } } } }
object { Engraving(20, .10, .10) translate <.4286,-.135,.0195> }
object { SuitScratched translate z*.0195 }
// The lamp over the locker rakes it from the left; from the right comes the red of the sign's lamps
#declare LampColor = <1,.88,.66>; Gleam(<-.55,.60,-.55>, <-.05,.02,0>, 1.75, 46)
#if (LampOn)
 light_source { <.75,.25,-.22>, rgb <1,.12,.05>*1.3 fade_distance .4 fade_power 2 Wide(x*.06, y*.06, 3, 3) }
 light_source { <.3,-.6,-.9>, rgb <.10,.15,.21> shadowless }
#end
#for (N,1,4)
 HotspotFlat(concat("window",str(N,0,0)), LastWindow(N)-<LastWindowHalf,LastWindowHalf,0>, LastWindow(N)+<LastWindowHalf,LastWindowHalf,0>)
 #for (Way,0,3)
  Hotspot(concat("button_",str(N*4-3+Way,0,0)), box {
   <-.045,-.024,-.01>, <.045,.028,0> transform { LastArrowAt(Way) } translate LastWindow(N)
  })
 #end
#end
