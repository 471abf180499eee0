/* bake
scene314        twin
scene314_dial1  twin on scene314  Needle=-1
scene314_dial2  twin on scene314  Needle=1
*/
// Screen 314: the counter before the crate.
#ifndef (Needle) #declare Needle = 0; #end
#declare CrateBare = 1;
#include "watch_room.inc"
#declare AirBlue = AirBlue*.12; // the dial's colours must be true
View(<2.40,.74,6.32>, <2.46,.40,5.45>, 50)
WatchWallBetween() WatchBack()
#declare TorchDust = 0;
TorchLight(<2.46,.38,5.5>, .9)
object { GeigerCounter(2.15*abs(Needle), Needle) scale 1.6 rotate x*20 rotate y*176 translate EyeAt+EyeZ*.62-EyeY*.155-EyeX*.09 }
