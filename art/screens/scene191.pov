/* bake
scene191
scene191_networkcard  on scene191  Card=1
scene191_image1       Held=1
scene191_image2       Held=2
scene191_image3       Held=3
scene191_light1       on scene191  lamp bench *.4
*/
// Screen 191: the bench: three photographs and a network card. Held before the eye, a photograph hides nearly all else.
#ifndef (Held) #declare Held = 0; #end
#include "projector.inc"
#declare EyeFrom = BenchAt+<.56,BenchY+.44,-.24>; #declare EyeTo = BenchAt+<.62,BenchY,.28>;
View(EyeFrom, EyeTo, 60) Neglect(.25, .3)
LightPool(EyeTo, .3, <1.55,1.4,1.2>, <.7,.8,1>)
ProjectionRoom()
#if (Held)
 #if (LampOn) light_source { EyeFrom+y*.1, rgb <1,.74,.48>*.62 shadowless } #end
 object {
  Photo(Held) matrix <EyeX.x,EyeX.y,EyeX.z, EyeY.x,EyeY.y,EyeY.z, EyeZ.x,EyeZ.y,EyeZ.z, 0,0,0> scale 1.53
  translate EyeFrom+vnormalize(EyeTo-EyeFrom)*.255
 }
#end
#for (N,1,3) HotspotGrown(concat("scene191Image",str(N,0,0)), object { Photo(N) transform PhotoAt[N] }, 0) #end
HotspotGrown("scene191NetworkCard", object { CardThing }, .01)
WriteBox("scene191Foreground", .16, .08, .84, .92)
WriteBox("scene191Background", 0, 0, 1, 1)
