/* bake
folder scenes/scene46_assets
scene46_background
scene46_base        on scene46_background  Plate=1
*/
// Screen 46: the mechanism under the hatch. The game lays the wheels between housing and plate.
#include "kit.inc"
#include "mechanism.inc"
#ifndef (Plate) #declare Plate = 0; #end
#macro Shade(W, H) triangle { <-W,H,0>, <W,H,0>, 0 pigment { rgbt <0,0,0,.68> } } #end // under what lies on the plate, which casts none
View(<.5,-.3125,-2.836>, <.5,-.3125,0>, 20)
// Behind the wheels: the loose gear's axle in its bearing, and the works that it drove
#declare Greasy = texture {
 pigment { bozo turbulence .8 octaves 5 scale .05 color_map { [.3 rgb <.075,.062,.045>] [.8 rgb <.018,.014,.010>] } }
 normal { bumps .15 scale .006 }
 finish { specular .12 roughness .015 }
}
box { <-.2,-.8,.05>, <1.2,.2,.06> texture { Greasy } }
#for (I,0,3)
 union {
  #for (K,0,2) object { Block(<-.012,0,.038>, <.012,.2,.06>, .004) rotate z*120*K } #end
  texture { Greasy } rotate z*(25+I*40) translate WheelAt[I]
 }
#end
union {
 object { Drum(.056, .016, .004) texture { Brass } }
 object { Drum(.034, .026, .004) texture { CastIron } }
 object { Drum(.019, .05, .003) texture { FineSteel } }
 box { <-.004,0,.012>, <.004,.046,.025> texture { FineSteel } }
 #for (K,0,5) cylinder { x*.045, <.045,.021,0>, .0055 rotate y*(K*60+15) texture { CastIron } } #end torus { .098,.003 scale <1,.4,1> texture { FineSteel } }
 object { Blots(.15, .15, 0) rotate x*90 translate y*.016 clipped_by { cylinder { -y, y, .052 } } } rotate -x*90 translate WheelAt[3]+z*.045 }
// Black where the plate will lie, so that all of the plate differs from it; this also casts the plate's shadow
#declare Openings = union { #for (I,0,3) cylinder { WheelAt[I]-z, WheelAt[I]+z, WheelR[I]+.008 } #end }
polygon { 5, <-.1,-.7>, <1.1,-.7>, <1.1,.1>, <-.1,.1>, <-.1,-.7> pigment { rgb 0 } translate z*.0005 clipped_by { object { Openings inverse } } }
#if (Plate) union { object { MechanismPlate }
 union {
  object { EdgeWear(1, .625, 0) translate <.5,-.3125,0> }
  #for (I,0,1) object { Blots(.5, .5, I) translate WheelAt[I]-z*I*.0005 } #end
  object { Streak(.2, .17, RustStain) translate <.64,-.47,.0015> }
  #for (I,0,3) torus { WheelR[I]+.009, .0028 rotate x*90 translate WheelAt[I]+z*.002 texture { FineSteel } } #end
  translate -z*.012 clipped_by { object { Openings inverse } }
  }
 #for (I,0,4) #for (S,0,1) sphere { 0, .007 scale <1,1,.6> translate <.035+.93*S,-.1275-I*.0925,-.012> texture { Iron } } #end #end
 #for (I,0,2) union {
   object { Pointer(.012*MarkSize[I], .036*MarkSize[I]) translate y*(WheelR[I]+.025) rotate -z*MarkAt[I] translate -z*.0148 }
   #for (K,1,3) object { Shade(.012*MarkSize[I]+K*.0011, .036*MarkSize[I]+K*.0016) translate y*(WheelR[I]+.025-K*.001) rotate -z*MarkAt[I] translate <.0028,-.0035,-.0138+K*.0001> } #end
   translate WheelAt[I]
  } #end
 union { // the locksmith's plate lies on another of brass
  object { Drawing("maker.svg", .10, .05) translate <.145,-.115,-.0178> }
  object { Block(<.146,-.114,-.0176>, <.244,-.066,-.012>, .0015) texture { RubbedBrass } }
  #for (I,0,3) sphere { 0, .0024 scale <1,1,.7> translate <.195+(mod(I,2)*2-1)*.041,-.090+(int(I/2)*2-1)*.016,-.0182> texture { FineSteel } } #end
  #for (K,1,3) box { <.147-K*.001,-.117-K*.0012,-.0126+K*.0001>, <.246+K*.0012,-.07,-.0125+K*.0001> pigment { rgbt <0,0,0,.68> } } #end }
 no_shadow } #end
// What stands on the plate is there without it too, or its shadows would hide the wheels
union {
 union { #for (I,0,3) torus { WheelR[I]+.016, .0065 rotate x*90 translate WheelAt[I] } #end texture { RubbedBrass }
  clipped_by { union { #for (I,0,3) cylinder { WheelAt[I]-z, WheelAt[I]+z, WheelR[I]+.0094 } #end inverse } } }
 union { // the oiler and its lines
  PipeRun(array[4] {<.48,-.54,-.012>, <.48,-.565,-.012>, <.297,-.565,-.012>, <.297,-.535,-.012>}, .0045)
  PipeRun(array[4] {<.49,-.54,-.012>, <.49,-.555,-.012>, <.66,-.555,-.012>, <.66,-.508,-.012>}, .0045)
  PipeRun(array[3] {<.66,-.555,-.012>, <.9,-.555,-.012>, <.9,-.25,-.012>}, .0045) texture { OldCopper } }
 union { object { Drum(.026, .012, .003) } object { Drum(.026, .01, .003) translate y*.052 } sphere { y*.066, .009 }
  cylinder { 0, y*.055, .021 pigment { gradient y color_map { [.6 rgb <.5,.2,.01>] [.62 rgb <.06,.06,.04>] } scale .06 } finish { specular 1 roughness .005 } }
  texture { RubbedBrass } translate <.485,-.542,-.026> }
 object { Gauge(.046, -50) translate <.9,-.205,-.03> }
 object { Engraving(17, .07, .07) translate <.832,-.503,0> }
 union { // the frame that the hatch slides in
  #for (S,0,1) Block(<-.03+S*1.005,-.7,-.035>, <.025+S*1.005,.1,0>, .006) #end Block(<-.1,-.7,-.04>, <1.1,-.598,0>, .006)
  #for (I,0,10) sphere { <.05+I*.09,-.612,-.04>, .007 texture { Iron } } #end FinePaint(<.36,.23,.04>) }
 translate -z*.012 }
union { CageLamp(<0,0,0>, -z, 0) sphere { 0, .08 scale <1,1,1.3> translate -z*.07 Glow(<1.6,1.2,.65>) no_shadow } scale .36 translate <.085,-.19,-.012> }
#declare LampColor = <1,.72,.40>; Gleam(<-.05,.05,-.5>, <.45,-.32,0>, 1.3, 55) Shine(<.085,-.19,-.1>, .5, .08)
#declare LampColor = <.55,.72,1>; Shine(<1.2,-.2,-.5>, .6, .6)
LightPool(<.45,-.3,0>, .5, <1.15,1.1,1>, <.6,.68,.78>) AirGlow(<.085,-.19,-.05>, .09, Warm*.4)
#macro Piece(Name, At, Size) // may reach out of the picture
 #write (Boxes, Name, " ", str(At.x-Size/2,0,5), " ", str((-At.y-Size/2)*1.6,0,5), " ", str(At.x+Size/2,0,5), " ", str((-At.y+Size/2)*1.6,0,5), "\n")
#end
#for (I,0,2) Piece(concat("scene46_gear",str(I+1,0,0)), WheelAt[I], WheelPicture[I]) #end
#for (I,0,1) Piece(concat("scene46_handle",str(I+1,0,0)), WheelAt[I], CrankPicture[I]) #end
Piece("scene46_itemgear", WheelAt[3], WheelPicture[3])
#declare Round = array[16];
#for (I,0,15) #declare Round[I] = WheelAt[3]+.11*<cos(I*pi/8),sin(I*pi/8),0>; #end
HotspotShape("gear4_button", Round)
