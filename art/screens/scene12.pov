/* bake
folder scenes/scene12_assets
scene12
*/
// Screen 12: the machine's dials. The game lays needles and panes on them (scale_glass.svg).
#include "scale.inc"
View(<0,1.73,-1.55>, <0,1.73,.7>, 35)
object { Machine }
#declare LampColor = <1,.86,.64>;
Shine(<-.5,2.6,-.9>, 1.7, 1.2)
#declare LampColor = Cold;
Shine(<1.4,1.5,-1.6>, .25, 2)
#macro OnDial(Name, At, R) WriteBox(Name, SeenX(At-x*R), SeenY(At+y*R), SeenX(At+x*R), SeenY(At-y*R)) #end // exactly, since the needles turn about its middle
OnDial("scene12_glass_01", Dial[0], DialR)
OnDial("scene12_glass_02", Dial[1], DialR)
OnDial("scene12_dial", Dial[0], .97*DialR)
