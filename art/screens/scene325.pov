/* bake
folder scenes/scene325_assets
scene325
scene325_alarm  on scene325  lamp alarm unlit *1.2  Alarm=1
*/
// Close-up 325: the shutdown console, straight on. The game draws what its four glasses show, and wakes its lamps.
#ifndef (Alarm) #declare Alarm = 0; #end
#include "kit.inc"
#include "console.inc"
View(ConsoleMiddle-z*2.228, ConsoleMiddle, 39.5)
object { ConsoleMachine(0) }
object { RoomBehind(<.14,.42,.55>, <.25,.75,1>, 5) scale 1.7 translate <0,1.3,.2> }
CloseUpLight(<.60,.92,1.10>, 1.15)
#declare LampColor = ConsoleCyan; Shine(ConsoleMiddle+<0,-.16,-.36>, .35, .30) // what the glass throws on its own desk
#declare LampColor = Warm; Shine(ConsoleMiddle+<.50,-.12,-.42>, .28, .16) // somebody's cup
#declare LampColor = <1,.60,.26>; Shine(ConsoleMiddle+<-.85,-.08,-.42>, 1.6, .40) // the lamp by her bed
#if (Alarm) #declare LampColor = <1.6,.10,.04>; #for (S,-1,1,2) Called("alarm") Shine(ConsoleMiddle+<S*.562,.40,-.30>, 1.2, .45) #end #end
#for (I,0,3) HotspotFlat(concat("glass",str(I+1,0,0)), ConsoleGlassLo[I]+ConsoleMiddle, ConsoleGlassHi[I]*<1,1,0>+ConsoleGlassLo[I]*z+ConsoleMiddle) #end
HotspotFlat("lamps", ConsoleLampAt(0)-<.011,.0065,.002>+ConsoleMiddle, ConsoleLampAt(ConsoleLamps-1)+<.011,.0065,-.002>+ConsoleMiddle)
