/* bake
scene261
scene261_door_open  on scene261  CellarOpen=1
scene261_sign_*     on scene261  Named=1
scene261_light1     on scene261  lamp deep
*/
// Screen 261: down to the basement's door (262).
#include "stair_fittings.inc"
#undef PuddleOf
#macro PuddleOf(R, Kind) // from above one sees the floor through it
 mesh {
  #for (I,0,47)
   #local A = array[2];
   #for (K,0,1)
    #local W = (I+K)*pi/24;
    #local A[K] = R*(.62+.2*sin(W*2+Kind)+.12*sin(W*3+Kind*2.3)+.06*sin(W*5+Kind*4))*<cos(W),0,sin(W)*.7>+y*.0012;
   #end
   triangle { y*.0012, A[0], A[1] }
  #end
  pigment { bozo turbulence .6 scale .3 color_map { [.2 rgbf <.30,.36,.34,.85>] [.8 rgbf <.42,.47,.42,.9>] } }
  normal { bumps .05 scale .07 }
  finish { diffuse .12 specular 1 roughness .002 reflection { .10, .85 fresnel off } } no_shadow
  #if (Far) no_image #end
  }
#end
View(<1.20,Half+.62,6.15>, <1.02,Deep+1.32,DoorZ>, 58)
Neglect(.8, 1) LightPool(<1.3,Deep+1.2,DoorZ>, 1.3, <1.8,1.45,1.25>, <.7,.95,1.45>) AirGlow(<1.61,Deep+1.8,DoorZ-.14>, .35, <.45,.27,.1>)
CellarStairs() StairFittings()
DeepTube() KeypadLamp()
HotspotArea("scene261to262", <DownX0,Deep,DoorZ-.3>, <DownX1,Deep+2.3,DoorZ-.29>)
