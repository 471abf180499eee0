/* bake
scene347
scene347_open    on scene347  LabOpen=1
scene347_light1  on scene347  lamp way *.5
scene347_light2  on scene347  lamp cabinet *.5
*/
// Screen 347: the door to the console hall (379), at the end of the white way.
#include "pipe_control.inc"
#include "dark_fingers.inc"
View(<.85,1.35,.25>, <-.15,1.14,4>, 64)
Neglect(.75, .8) LightPool(<-.25,1.0,3.8>, 1.25, <1.45,1.15,.8>, <.42,.46,.58>) AirGlow(<0,2.3,3.85>, .6, Warm*.2)
ControlRoom() ControlLamps()
#if (LabOpen) ControlBeyond() #end
HotspotArea("scene347to379", <-.70,0,4>, <.70,2.25,4.01>)
HotspotGrown("scene347Supper", object { ControlSupper }, .015)
