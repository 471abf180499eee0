/* bake
scene291
*/
// Screen 291: the game that nobody ended.
#include "barracks.inc"
#declare Middle = Placed(<0,.02,0>, GameAt);
View(Middle+<.06,.44,-.47>, Middle+<.01,-.035,.0>, 62)
SleepingRoom()
#declare TorchSide = -.30; #declare TorchDust = 8;
TorchLight(Middle, 1.7)
Hotspot("scene291ChessBoard", object { box { <-.185,-.02,-.185>, <.185,.05,.185> } transform GameAt })
