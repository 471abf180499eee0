/* bake
scene212
*/
// Screen 212: the model on the desk, right half of a secret.
#include "chemical_store.inc"
View(Placed(<.14,.30,-.82>, ModelAt), Placed(<0,.17,0>, ModelAt), 48)
StoreMood(Placed(<0,.17,0>, ModelAt), .4, .3) AirGlow(Placed(<.63,.92,.52>, DeskAt), .3, <.08,.045,.01>) Focus(.5, 1)
#if (Far) // of the open jar only foot, lid and sparks are solid, or the wall behind its glass would stand in the desk's light
 #declare OpenJar = union {
  object { Drum(.0765, .021, .005) } object { Drum(.079, .024, .005) translate <.172,0,-.035> }
  #for (I,0,15) sphere { <.032*sin(I*2.4)*(1+I*.06),.03+.029*I,.03*cos(I*1.9)>, .005 } #end
  translate <.63,DeskTop,.52> transform DeskAt
 }
#end
JarRoom()
// The balls were drilled for their rods, and went through many hands
#declare BallsHandled = union {
 #local Balls = array[6] {2,1,3,3,2,1};
 #for (I,0,5)
  #local P = <(mod(I,2)-.5)*1.12,3.3-1.12*int(I/2),0>; #local R = AtomRadius[Balls[I]]; #local Deep = sqrt(R*R-.0081);
  union {
   #if (mod(I,2)=0) torus { .086,.013 rotate z*90 translate x*Deep } #else torus { .086,.013 rotate z*90 translate -x*Deep } #end
   #if (I<4) torus { .086,.013 translate -y*Deep } #end #if (I>1) torus { .086,.013 translate y*Deep } #end
   pigment { rgb AtomColor[Balls[I]]*.22 } finish { diffuse .8 } translate P
  }
  sphere { // fine scratches, and dull where fingers held it
   0, R*1.004
   texture { pigment { rgb AtomColor[Balls[I]] } finish { diffuse .8 specular .8 roughness .012 reflection { .01, select(Balls[I]-3,.12,.035) fresnel off } } }
   texture {
    pigment {
     bozo turbulence .12 octaves 3 scale <.55,.011,.55> rotate <I*40,I*25,24+I*53>
     color_map { [.80 rgbt <.55,.50,.42,1>] [.86 rgbt <.55,.50,.42,.66>] }
    }
    finish { diffuse .7 }
   }
   texture {
    pigment {
     bozo turbulence .7 octaves 4 scale .34 translate I*3
     color_map { [.60 rgbt <.30,.25,.19,1>] [.85 rgbt <.30,.25,.19,select(Balls[I]-3,.80,.97)>] }
    }
    finish { diffuse .7 }
   }
   translate P
  }
 #end
 no_shadow scale .082 transform ModelAt
}
object { BallsHandled }
merge { // thick glass is dark towards its edge, and doesn't dissolve in the light behind it
 object { Drum(.0443, .1283, .008) }
 sphere { 0, .0432 scale <1,.6,1> translate y*.122 }
 pigment { aoi color_map { [.29 rgbt <.008,.022,.070,1>] [.37 rgbt <.008,.022,.070,0>] [.63 rgbt <.008,.022,.070,0>] [.71 rgbt <.008,.022,.070,1>] } }
 finish { diffuse .6 } no_shadow translate <.16,DeskTop,.59> transform DeskAt
}
union { // the flower stands in a holder
 object { Drum(.015, .005, .002) } cone { y*.005, .008, y*.019, .005 }
 texture { Brass } no_shadow translate <.004,.018,0> scale .8 translate <.12,DeskTop,.30> transform DeskAt
}
#declare DeskVarnish = Varnished(<.20,.095,.04>);
box { // worn by sleeves: it mirrors no hard edges
 <-.012,DeskTop,-.012>, <1.512,DeskTop+.0009,.732>
 texture { DeskVarnish finish { diffuse .75 specular .40 roughness .03 reflection { .002, .02 fresnel off } } } transform DeskAt
}
union { // the flower's jar: a turned lid, dull from many hands
 object { Drum(.0652, .0275, .007) } torus { .0655,.0022 translate y*.004 }
 pigment { rgb <.48,.33,.13> } finish { diffuse .75 specular .30 roughness .06 } no_shadow
 translate y*.2315 scale .8 translate <.12,DeskTop,.30> transform DeskAt
}
// its far side is dim with age, or one would see a corner of the bright wall through it
#declare JarMiddle = Placed(<.12,DeskTop,.30>, DeskAt); #declare Beyond = vnormalize((JarMiddle-EyeAt)*<1,0,1>);
cylinder {
 JarMiddle+y*.016, JarMiddle+y*.186, .046 open
 pigment { gradient y color_map { [0 rgb <.075,.034,.005>] [1 rgb <.150,.078,.013>] } scale .19 translate y*JarMiddle.y }
 finish { diffuse .3 emission .55*(strcmp(Alone,"")=0) }
 clipped_by { plane { -Beyond, -vdot(JarMiddle,Beyond) } } no_shadow no_radiosity #if (Far) no_image #end
}
#declare LampColor = <1,.76,.46>; Gleam(Placed(<.5,.55,-.45>, ModelAt), Placed(<0,.12,0>, ModelAt), 1.5, 34)
Hotspot("scene212Molecule", object { ModelThing })
