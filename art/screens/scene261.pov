/* bake
scene261
scene261_door_open  on scene261  CellarOpen=1
scene261_sign_*     on scene261  Named=1
scene261_light1     on scene261  lamp deep
*/
// Screen 261: down to the basement's door (262).
#include "stair_fittings.inc"
View(<1.20,Half+.62,6.15>, <1.02,Deep+1.32,DoorZ>, 58)
Neglect(.8, 1) LightPool(<1.3,Deep+1.2,DoorZ>, 1.3, <1.8,1.45,1.25>, <.7,.95,1.45>) AirGlow(<1.61,Deep+1.8,DoorZ-.14>, .35, <.45,.27,.1>)
CellarStairs() StairFittings()
mesh { // drops fall into the puddle
 #for (I,0,47)
  #local A = array[2];
  #for (K,0,1) #local W = (I+K)*pi/24; #local A[K] = .6*.70*(.62+.2*sin(W*2+2)+.12*sin(W*3+4.6)+.06*sin(W*5+8))*<cos(W),0,sin(W)*.7>; #end
  triangle { 0, A[0], A[1] }
 #end
 pigment { rgb 0 transmit 1 } normal { ripples .5 frequency 12 translate <.12,0,-.05> } finish { diffuse 0 specular 1.6 roughness .012 reflection .16 } no_shadow #if (Far) no_image #end
 translate <.9,Deep+.0022,9.6>
}
DeepTube() KeypadLamp()
HotspotArea("scene261to262", <DownX0,Deep,DoorZ-.3>, <DownX1,Deep+2.3,DoorZ-.29>)
