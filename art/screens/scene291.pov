/* bake
scene291
*/
// Screen 291: the game that nobody ended.
#declare ChessLamp = 0; // the torch outshines it here
#include "barracks.inc"
#declare Middle = Placed(<0,.02,0>, GameAt);
View(Middle+<.07,.38,-.52>, Middle+<.0,-.005,.0>, 62)
SleepingRoom()
#declare TorchSide = -.24; #declare TorchDust = 0;
TorchLight(Middle+z*.05, 2.3)
NightFill(Middle+<.7,.7,.9>, 1.7, 1.3)
Neglect(.3, .5) LightPool(Middle, .42, <1.25,1.15,1.0>, <1.9,1.9,2.0>) Focus(.3, 1.1)
Hotspot("scene291ChessBoard", object { box { <-.185,-.02,-.185>, <.185,.05,.185> } transform GameAt })
