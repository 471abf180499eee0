/* bake
scene385
scene385_text_*   on scene385  Note=1
*/
// Screen 385: before the window. The Artifact, seen whole, and a note (365) for whoever stands here.
#include "great_lab_hall.inc"
View(<.10,1.60,8.35>, <.02,1.95,15>, 64)
Neglect(.35, 1) LightPool(LabWindow+z*2.6, 4.6, <1.10,1.04,1.03>, <.42,.48,.60>)
GreatLab() object { LabSky } object { LabPapered } object { LabTaken }
#ifdef (Note) object { Drawing("artifact_note.svg", .30, .40) no_shadow translate <-.15,.012,-.006> transform NoteStandAt } #end
LabLight(-1, 10.2, .3)
#macro RayBrass(K)
 texture {
  pigment { bozo turbulence 1 octaves 4 scale .4 color_map { [.2 rgb <.36,.24,.085>*K] [.8 rgb <.68,.49,.21>*K] } }
  finish { diffuse .7 specular .7*K roughness .05 }
 }
#end
#declare BrassRays = union { // ridges that stand out of the wall: the half that looks up is bright, and below lies a shadow
 #for (I,0,31)
  #local A = 4.56+I*11.25; #local Up = cos(radians(A));
  union {
   #for (S,-1,1,2)
    union {
     triangle { <LabWindowR+.28,0,-.034>, <6,0,-.070>, <6,S*.062,0> }
     triangle { <LabWindowR+.28,0,-.034>, <LabWindowR+.28,S*.026,0>, <6,S*.062,0> }
     RayBrass(.62+.50*S*Up)
    }
   #end
   #if (abs(Up)>.2)
    triangle {
     <LabWindowR+.28,0,.001>, <6,0,.001>, <6,-.155*select(Up,-1,1),.001>
     pigment { rgb <.006,.010,.012> transmit .45 } finish { diffuse .5 }
     #if (Far) no_image #end
    }
   #end
   rotate z*A
  }
 #end
 torus { LabWindowR+.33, .034 rotate x*90 RayBrass(1) }
 no_shadow translate LabWindow-z*.042
}
object { BrassRays }
#for (S,-1,1,2) // the chairs' backs are creased, and worn where one took hold of them
 object {
  Block(<-.243,.062,.070>, <.243,.698,.0832>, .010)
  texture {
   pigment {
    function { min(.999,max(0,.62*f_noise3d(x*6+S*5,y*5,2)+.26*f_noise3d(x*24,y*24,S)+.12*f_noise3d(x*80,y*80,1)+.22*exp(-min(.243-abs(x),.698-y)/.035))) }
    color_map { [.30 rgb <.070,.018,.012>] [.60 rgb <.105,.027,.017>] [.72 rgb <.130,.038,.023>] [.86 rgb <.24,.105,.060>] }
   }
   normal { average normal_map { [1 bumps .35 scale <.16,.07,.1>] [1 crackle .30 scale .016] } }
   finish { diffuse .8 specular .35 roughness .05 }
  }
  rotate x*9 translate <0,.36,.28> LabChairAt(S) no_shadow
 }
#end
#if (LampOn)
 light_source { <-.86,1.55,11.5>, rgb <1,.76,.44>*1.9 spotlight point_at <.2,.80,12.2> radius 22 falloff 40 fade_distance .9 fade_power 2 }
 light_source {
  NoteLightAt, rgb <1,.76,.44>*1.7 spotlight point_at
  Placed(<0,.15,0>,NoteStandAt) radius 40 falloff 75 fade_distance .5 fade_power 2
 }
 // the hole's light rakes the wall from the window's rim...
 #for (I,0,7)
  light_source {
   LabWindow+<2.15*cos((I+.5)*pi/4),2.15*sin((I+.5)*pi/4),-.55>, rgb ArtifactPearl*.55 shadowless fade_distance .7 fade_power 2
  }
 #end
 // ... draws a pale edge round the chairs, and lies on the floor between them
 #for (S,-1,1,2)
  light_source { <S*.60+.25,2.55,13.0>, rgb ArtifactPearl*16 spotlight point_at <S*.76+.25,1.15,12.2> radius 15 falloff 27 fade_distance .8 fade_power 2 }
 #end
 light_source { LabWindow+<.2,.2,1.7>, rgb ArtifactPearl*34 spotlight point_at <.22,0,12.8> radius 3 falloff 9 fade_distance 2 fade_power 2 }
#end
sphere { <.004,.585,-.152>, .026 pigment { rgb 1 } finish { emission <2.2,1.7,1>*ArtifactShown } no_shadow transform NoteStandAt }
AirGlow(NoteLightAt, .16, <1,.66,.30>*.35)
Hotspot("anomaly", ArtifactBox(LabArtifact, LabArtifactR))
HotspotShape("scene385Artifact", array[4] { LabWindow+<-1.4,1.4,0>, LabWindow+<1.4,1.4,0>, LabWindow+<1.4,-1.4,0>, LabWindow+<-1.4,-1.4,0> })
HotspotGrown("scene385to365", object { NoteStand transform NoteStandAt }, .02)
