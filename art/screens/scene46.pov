/* bake
folder scenes/scene46_assets
scene46_background
scene46_base        on scene46_background  Plate=1
*/
// Screen 46: the mechanism under the hatch. The game lays the wheels between housing and plate.
#include "kit.inc"
#include "mechanism.inc"
#include "wear.inc"
#ifndef (Plate) #declare Plate = 0; #end
View(<.5,-.3125,-2.836>, <.5,-.3125,0>, 20)
// Behind the wheels: the loose gear's axle in its bearing, and the works that it drove
#declare Greasy = texture { pigment { bozo turbulence .8 octaves 5 scale .05 color_map { [.3 rgb <.075,.062,.045>] [.8 rgb <.018,.014,.010>] } } normal { bumps .15 scale .006 } finish { specular .12 roughness .015 } }
box { <-.2,-.8,.05>, <1.2,.2,.06> texture { Greasy } }
#for (I,0,3) union { #for (K,0,2) object { Block(<-.012,0,.038>, <.012,.2,.06>, .004) rotate z*120*K } #end texture { Greasy } rotate z*(25+I*40) translate WheelAt[I] } #end
union { object { Drum(.056, .016, .004) texture { Brass } } object { Drum(.034, .026, .004) texture { CastIron } } object { Drum(.019, .05, .003) texture { FineSteel } } box { <-.004,0,.012>, <.004,.046,.025> texture { FineSteel } }
 #for (K,0,5) cylinder { x*.045, <.045,.021,0>, .0055 rotate y*(K*60+15) texture { CastIron } } #end torus { .098,.003 scale <1,.4,1> texture { FineSteel } }
 object { Blots(.15, .15, 0) rotate x*90 translate y*.016 clipped_by { cylinder { -y, y, .052 } } } rotate -x*90 translate WheelAt[3]+z*.045 }
// Black where the plate will lie, so that all of the plate differs from it; this also casts the plate's shadow
#declare Openings = union { #for (I,0,3) cylinder { WheelAt[I]-z, WheelAt[I]+z, WheelR[I]+.008 } #end }
polygon { 5, <-.1,-.7>, <1.1,-.7>, <1.1,.1>, <-.1,.1>, <-.1,-.7> pigment { rgb 0 } translate z*.0005 clipped_by { object { Openings inverse } } }
#if (Plate) union { object { MechanismPlate }
 union { object { EdgeWear(1, .625, 0) translate <.5,-.3125,0> } #for (I,0,1) object { Blots(.5, .5, I) translate WheelAt[I]-z*I*.0005 } #end object { Streak(.2, .17, RustStain) translate <.64,-.47,.0015> }
  #for (I,0,3) torus { WheelR[I]+.009, .0028 rotate x*90 translate WheelAt[I]+z*.002 texture { FineSteel } } #end translate -z*.012 clipped_by { object { Openings inverse } } }
 #for (I,0,4) #for (S,0,1) sphere { 0, .007 scale <1,1,.6> translate <.035+.93*S,-.1275-I*.0925,-.012> texture { Iron } } #end #end
 object { Engraving(17, .085, .085) translate <.875,-.50,-.012> } no_shadow } #end
#declare LampColor = <1,.9,.74>;
Shine(<-.2,.5,-1.0>, 1.5, 1)
#macro Piece(Name, At, Size) // may reach out of the picture
 #write (Boxes, Name, " ", str(At.x-Size/2,0,5), " ", str((-At.y-Size/2)*1.6,0,5), " ", str(At.x+Size/2,0,5), " ", str((-At.y+Size/2)*1.6,0,5), "\n")
#end
#for (I,0,2) Piece(concat("scene46_gear",str(I+1,0,0)), WheelAt[I], WheelPicture[I]) #end
#for (I,0,1) Piece(concat("scene46_handle",str(I+1,0,0)), WheelAt[I], CrankPicture[I]) #end
Piece("scene46_itemgear", WheelAt[3], WheelPicture[3])
#declare Round = array[16];
#for (I,0,15) #declare Round[I] = WheelAt[3]+.11*<cos(I*pi/8),sin(I*pi/8),0>; #end
HotspotShape("gear4_button", Round)
