/* bake
scene301
scene301_photo1  Held=1
scene301_photo2  Held=2
scene301_photo3  Held=3
scene301_photo4  Held=4
*/
// Screen 301: the four photographs; each can be held near.
#ifndef (Held) #declare Held = 0; #end
#declare PhotosSeen = 1;
#include "walkway.inc"
#declare EyeFrom = Placed(PhotosAt+<0,.76,-.21>, DeskAt);
View(EyeFrom, Placed(PhotosAt-z*.05, DeskAt), 56)
MajorsNiche() Photos()
#if (Held) HeldPhoto(Held) #end
#declare TorchSide = .05; #declare TorchBeam = select(Held,42,42,52); #declare TorchDust = 0;
#declare Lit = Placed(PhotosAt+z*.10, DeskAt); #if (Held) #declare Lit = EyeAt+EyeZ*.27+EyeY*.03; #end
TorchLight(Lit, 1.1)
WriteBox("scene301Background", 0, 0, 1, 1) WriteBox("scene301Foreground", .2, .06, .8, .94)
#if (!Held) #for (K,1,4) Hotspot(concat("scene301Photo",str(K,0,0)), box { <-PhotoW/2,-PhotoH/2,-.001>, <PhotoW/2,PhotoH/2,0> PhotoAt(K) }) #end #end
