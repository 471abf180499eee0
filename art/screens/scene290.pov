/* bake
folder scenes/scene290_assets
scene290
*/
// Screen 290: the generator's board in its slot. The game lays the chips on it, and the light of its traces (circuit_board.svg).
#include "kit.inc"
View(<0,0,-8>, 0, 2*degrees(atan2(.5,8)))
#declare SocketX = array[4] { .20345, .4023, .6015, .8 }; #declare SocketY = array[2] { .261, .711 };
object { Drawing("circuit_board.svg", 1, .625) translate <-.5,-.3125,0> }
#for (I,0,7) union { // an empty socket: a frame with a dark floor
 box { <-.050,-.080,-.0006>, <.050,.080,0> pigment { rgb <.010,.014,.012> } }
 difference { object { Block(<-.0575,-.0885,-.007>, <.0575,.0885,0>, .0025) } box { <-.048,-.078,-1>, <.048,.078,1> } Plastic(<.045,.05,.048>) }
 translate <SocketX[mod(I,4)]-.5,(.5-SocketY[int(I/4)])*.625,0> } #end
#for (I,0,1) object { Block(<-.51,-.325+I*.626,-.016>, <.51,-.301+I*.626,.01>, .003) texture { Brass } } object { Block(<-.51+I*.996,-.33,-.016>, <-.486+I*.996,.33,.01>, .003) texture { Brass } } #end
#if (LampOn) light_source { <-.45,.65,-1.3>, rgb <1,.88,.68>*1.05 Wide(x*.1, y*.1, 4, 4) } light_source { <.8,-.3,-1>, rgb <.10,.14,.18> shadowless } #end
HotspotArea("scene290Chips", <SocketX[0]-.57,-.225,0>, <SocketX[3]-.43,.24,.001>)
