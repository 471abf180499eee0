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
// The boat lies whole on the table
#declare MajorsLitter = union {
 object { MajorsLitter clipped_by { box { <.81,DeskTop-.01,.06>, <1.0,DeskTop+.1,.21> inverse } } }
 object { PaperBoat(<.56,.52,.42>) scale .58 rotate x*45 rotate y*-14 translate <.926,DeskTop+.003,.118> }
}
MajorsNiche() Photos()
difference { // worn wood, and the chalk that his sleeve carried about
 box { <-.9,-.35,-.0002>, <.47,.43,-.0001> }
 PhotoCuts()
 texture {
  pigment {
   function { min(.999,.50*f_noise3d(x*4,y*90+2*f_noise3d(x*3,y*9,1),1)+.30*f_noise3d(x*7,y*9,2)+.24*f_noise3d(x*40,y*60,3)) }
   color_map { [.28 rgbt <.010,.005,.003,.45>] [.46 rgbt <.015,.008,.004,.88>] [.58 rgbt <.30,.17,.08,1>] [.78 rgbt <.36,.22,.11,.75>] }
  }
  finish { diffuse .85 }
 }
 texture {
  pigment {
   function {
    min(.999,(.9*exp(-pow((sqrt(x*x+y*y)-.255)/.035,2))+.8*exp(-pow((sqrt(x*x+y*y)-.125)/.03,2))+1.1*exp(-(pow((x-.25)/.05,2)+pow((y+.14)/.05,2))))
     *max(0,2.2*f_noise3d(x*13+y*9,y*5-x*4,4)-1.0)*(.35+.9*f_noise3d(x*240,y*420,5)))
   }
   color_map { [.05 rgbt <.50,.52,.46,1>] [1 rgbt <.52,.54,.48,.60>] }
  }
  finish { diffuse .9 }
 }
 no_shadow transform PhotoOnDesk transform DeskAt
 #if (Far) no_image #end
}
#macro CurledCorner(K, L, High) // of a photograph: its paper has dried, and rises
 #local P = array[7][7]; #local C = <select(mod(K,2)-.5,-1,1)*PhotoW/2,PhotoH/2,-.0009>; #local S = select(mod(K,2)-.5,1,-1);
 #for (J,0,6) #for (I,0,6) #local T = J/6; #local P[J][I] = C+<S*L*(1-T)*I/6,-L*(1-T)*(1-I/6)-.0001*(T=1)*I,-High*T*T>; #end #end
 object { Net(P, 6, 6) pigment { rgb <.50,.46,.37> } finish { diffuse .9 } PhotoAt(K) }
#end
#for (K,1,4) object { PhotoShadow(K) translate <.002,.0002,-.002> } CurledCorner(K, .026+.005*mod(K,3), .020) #end
#if (Held) HeldPhoto(Held) #end
#declare TorchSide = .05; #declare TorchBeam = select(Held,29,29,52); #declare TorchDust = 0;
#declare Lit = Placed(PhotosAt+z*.01, DeskAt); #if (Held) #declare Lit = EyeAt+EyeZ*.27+EyeY*.03; #end
TorchLight(Lit, select(Held,1.25,1.25,1.1))
#declare LampColor = <1,.62,.30>; Gleam(Placed(<.62,DeskTop+.36,.80>, DeskAt), Placed(PhotosAt, DeskAt), .62, 36) // from his lamp
WriteBox("scene301Background", 0, 0, 1, 1) WriteBox("scene301Foreground", .2, .06, .8, .94)
#if (!Held) #for (K,1,4) Hotspot(concat("scene301Photo",str(K,0,0)), box { <-PhotoW/2,-PhotoH/2,-.001>, <PhotoW/2,PhotoH/2,0> PhotoAt(K) }) #end #end
