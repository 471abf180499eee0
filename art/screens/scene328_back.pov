/* bake
folder scenes/scene328_assets
scene328_back            Number=1
scene328_back_console_*  on scene328_back  Words=1
*/
// What the camera over the door of the console hall sees, through its old tube: the chair is not empty.
#declare BlanketLong = .36; // cut off by the monitor's edge it would be a shapeless lump
#include "console_post.inc"
#include "echo.inc"
#declare PostMugs = object { PostMugs clipped_by { plane { -z, -4.27 } } } // she has her slippers on
View(<1.75,2.62,.35>, <-1.12,.86,3.15>, 80)
#declare PostFloor = texture { PostFloor finish { diffuse .8 specular .3 roughness .03 reflection 0 } } // mirrored things would look like ghosts of the tube's
PostHall() PostLamps() Dusk(<.06,.065,.07>)
#macro EchoStuff(Top) // a grey cardigan, dark trousers and dark hair
 texture {
  pigment { gradient y color_map { [.375 rgb <.030,.034,.048>] [.385 rgb <.30,.27,.22>] [.735 rgb <.30,.27,.22>] [.745 rgb <.045,.03,.022>] } scale 1.5 }
  normal { average normal_map { [2 bumps .5 scale <.035,.14,.035>] [1 bumps .2 scale .004] } } // it hangs in folds
  finish { diffuse .85 }
 }
#end
EchoSits() #declare Hips = Hips-z*.03;
union { EchoPerson(0, 0) sphere { HeadAt+<0,.02,.105>, .060 EchoStuff(1.5) } transform PostChairAt } // her hair is tied up
Called("camera") #if (LampOn) light_source { <1.2,2.8,1.0>, rgb <.7,.95,1>*.8 spotlight point_at <-2.6,1.65,1.2> radius 12 falloff 32 } #end LampDone()
// Its lines and its colour
box {
 <-1,-1,0>, <1,1,.0001>
 pigment {
  gradient y
  color_map { [0 rgbf <.42,.95,1,1>*.96] [.5 rgbf <.42,.95,1,1>] [1 rgbf <.42,.95,1,1>*.84] } scale .0033
 }
 finish { diffuse 0 } no_shadow no_radiosity
 matrix <EyeX.x,EyeX.y,EyeX.z, EyeY.x,EyeY.y,EyeY.z, EyeZ.x,EyeZ.y,EyeZ.z, EyeAt.x+.3*EyeZ.x,EyeAt.y+.3*EyeZ.y,EyeAt.z+.3*EyeZ.z> }
