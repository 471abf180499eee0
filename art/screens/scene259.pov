/* bake
scene259
scene259_image_on  on scene259  Lamp=1
scene259_image_01  on scene259  Lamp=1 Slide=1
scene259_image_02  on scene259  Lamp=1 Slide=2
scene259_image_03  on scene259  Lamp=1 Slide=3
scene259_image_04  on scene259  Lamp=1 Slide=4
*/
// Screen 259: what the microscope shows.
#ifndef (Lamp)  #declare Lamp = 0;  #end // shines from below
#ifndef (Slide) #declare Slide = 0; #end
#include "engineering.inc"
#include "cells.inc"
View(<0,-.035,-2>, <0,-.035,0>, 40) // the open bag covers less of it
Neglect(.15, .3) Focus(1, 2.2)
#declare Lens = .335;
#declare Field = union { // lit by the microscope alone
 #if (Lamp)
  intersection {
   #if (Slide)
    object { CellField(Slide) scale .86 }
   #else
    box { <-.5,-.5,0>, <.5,.5,.002> pigment { rgb <.74,.73,.68> } }
   #end
   cylinder { -z*.2, z*.2, Lens }
  }
  cylinder {
   -z*.04, -z*.0399, Lens
   pigment { spherical scale Lens*1.08 color_map { [0 rgbt <0,0,0,.1>] [.35 rgbt <0,0,0,.75>] [.6 rgbt 1] } }
   finish { diffuse 0 } no_shadow
  }
  #end
 union {
  #for (S,-1,1,2)
   cylinder { x*S*Lens, x*S*.09, .0007 }
   #for (I,0,11)
    cylinder { <S*(.09+I*.02),-.005-.006*(mod(I,5)=0),0>, <S*(.09+I*.02),.005+.006*(mod(I,5)=0),0>, .0007 }
   #end
  #end
  translate -z*.03 pigment { rgb select(-Lamp,.02,.7) } no_shadow } }
light_group { object { Field } #if (LampOn) light_source { -z*2.4, rgb (.5+.5*Lamp) shadowless } #end }
#if (!Lamp) // unlit, one looks down its tube, from stop to stop, to where a specimen would lie; the glass mirrors the room, and its dust shows
 #for (I,0,5) #local R = Lens*(1-.155*I); #local P = <.0075,-.0055,0>*I*I*.5+z*(.09-.012*I);
  disc {
   0, z, R*1.02
   pigment {
    gradient x rotate z*-38 scale R*2.1 translate -x*R*.83+y*R*.65
    color_map { [0 rgb <.030,.075,.14>*(1-.13*I)] [.45 rgb <.010,.024,.055>] [1 rgb <.002,.004,.012>] }
   }
   finish { diffuse 0 emission 1 } translate P
  }
  #if (I) torus { R*1.02, .0026 rotate x*90 translate P texture { OldBrass finish { diffuse .5-.06*I } } } #end #end
 disc {
  0, z, Lens*.20
  pigment { spherical scale Lens*.2 color_map { [0 rgb <.010,.035,.045>] [1 rgb <.09,.26,.25>] } }
  finish { diffuse 0 emission 1 } translate <.094,-.069,.028>
 }
 #local S = seed(4);
 union {
  #for (I,1,70) sphere { vrotate(x*Lens*sqrt(rand(S)), z*360*rand(S)), .0006+.0016*pow(rand(S),3) } #end
  translate -z*.045
  Matt(.5) no_shadow
 }
 // MirroredIn(C, R, THICK, TURN, LONG, BARS, Z): a lamp's image, bent along the rim; bars cross it
 #macro MirroredIn(C, R, Thick, Turn, Long, Bars, Z)
  #local Image = function(x,y) {
   exp(-pow((sqrt(x*x+y*y)-R)/Thick,6))*exp(-pow(atan2(y,x)/Long,8))*(1-Bars*exp(-pow(sin(atan2(y,x)*pi*1.5/Long)/.12,2)))*(.55+.45*sqrt(x*x+y*y)/R)
  }
  // or dirt would gather round it
  disc {
   0, z, Lens
   pigment { function { min(.999,Image(x,y)) } color_map { [0 rgbt <C.x,C.y,C.z,1>] [1 rgbt <C.x,C.y,C.z,.25>] } }
   finish { diffuse 0 emission 1 } rotate z*Turn translate -z*Z no_shadow
   #if (Far) no_image #end
  }
  #end
 MirroredIn(<1.0,.78,.48>, .245, .042, 128, .42, 1, .046)
 MirroredIn(<.30,.52,.95>, .272, .020, -46, .62, 0, .047)
 #end
// The eyepiece: its cup, a milled ring, a scale for the eye's strength; and the head of the microscope behind it
union {
 difference { cylinder { -y*.05, y*.03, .43 } cylinder { -y, y, Lens } texture { Japanned } }
 torus { Lens+.008,.010 translate y*.04 }
 torus { .385,.022 translate y*.03 texture { Japanned } }
 torus { .435,.012 translate y*.03 } difference { cone { -y*.05, .53, y*.02, .50 } cylinder { -y, y, .43 } }
 #for (I,0,119) cone { <.53,-.05,0>, .011, <.50,.02,0>, .009 rotate y*I*3 } #end
 #for (I,0,71) box { <.452,.02,-.0012>, <.466+.016*(mod(I,6)=0),.0205,.0012> rotate y*I*5 texture { Dark } } #end
 // turned on a lathe
 texture {
  OldBrass
  pigment {
   radial sine_wave frequency 3 phase .2
   color_map { [0 rgb <.10,.05,.015>] [.7 rgb <.40,.23,.07>] [1 rgb <.85,.60,.24>] }
  }
  normal { wood .05 rotate x*90 scale .006 }
 } rotate -x*90
 }
object { Block(<-1.2,-.33,.12>, <1.2,.33,.3>, .03) texture { Japanned } }
#for (S,-1,1,2)
 #for (T,-1,1,2)
  object { Screw(.026) translate <S*.66,T*.23,.12> }
  cylinder { <-1.2,T*.3,.12>, <1.2,T*.3,.12>, .006 texture { OldBrass } }
 #end
#end
object { Engraving(17, .15, .15) translate <.67,0,.12> } object { Handwheel(.035) rotate y*90 scale 2.4 translate <-.68,0,.12> }
object { RoomBehind(<.30,.36,.42>, <1,.7,.4>, 3) }
#declare LampColor = <1,.78,.50>; Shine(<-.9,.8,-.8>, 2.4, 1) Wash(<1,-.5,-.5>, <.4,.7,1.3>, .8)
HotspotArea("scene259Lens", <-Lens,-Lens,0>, <Lens,Lens,0>)
HotspotArea("caption", <-.5,.355,0>, <.5,.405,0>)
