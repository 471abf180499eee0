/* bake
folder scenes/scene46_assets
scene46_background
scene46_base        on scene46_background  Plate=1
*/
// Screen 46: the mechanism under the hatch. The game lays the wheels between housing and plate.
#include "kit.inc"
#include "mechanism.inc"
#ifndef (Plate) #declare Plate = 0; #end
View(<.5,-.3125,-2.836>, <.5,-.3125,0>, 20)
object { MechanismBack }
#if (Plate) object { MechanismPlate no_shadow } #end
#declare LampColor = <1,.9,.74>;
Shine(<-.5,.7,-1.4>, 2.2, 1)
#macro Piece(Name, At, Size) // may reach out of the picture
 #write (Boxes, Name, " ", str(At.x-Size/2,0,5), " ", str((-At.y-Size/2)*1.6,0,5), " ", str(At.x+Size/2,0,5), " ", str((-At.y+Size/2)*1.6,0,5), "\n")
#end
#for (I,0,2) Piece(concat("scene46_gear",str(I+1,0,0)), WheelAt[I], WheelPicture[I]) #end
#for (I,0,1) Piece(concat("scene46_handle",str(I+1,0,0)), WheelAt[I], CrankPicture[I]) #end
Piece("scene46_itemgear", WheelAt[3], WheelPicture[3])
#declare Round = array[16];
#for (I,0,15) #declare Round[I] = WheelAt[3]+.11*<cos(I*pi/8),sin(I*pi/8),0>; #end
HotspotShape("gear4_button", Round)
