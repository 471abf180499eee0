/* bake
scene350
*/
// Screen 350: the great laboratory's door (354), and a light below it that no lamp makes.
#include "pipe_control.inc"
View(<4.62,1.35,.35>, <5.76,.99,4.06>, 54)
ControlRoom() ControlLamps()
Hotspot("scene350to354", box { <0,0,-.02>, <ControlGreatW,ControlGreatH,0> transform ControlGreatAt })
