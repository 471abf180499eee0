/* bake
scene230_assets/scene230
*/
// Close-up 230: behind the projector's lid: two rows of sockets, between which the game draws the wires. The panel's width is 1.
#include "kit.inc"
View(<0,0,-1.374>, <0,0,0>, 40)
#macro At(U, V) <U-.5, (.5-V)/1.6, 0> #end
RoomBehind(<.30,.36,.42>, <.9,.95,1>, 4)
object { BackPlate(.93, .605, <.075,.080,.086>, 0) }
object { Recess(.84, .52, .012, <.06,.064,.07>) }
#for (J,0,1)
 object { Block(At(.105,0)*x+y*(.238-J*.487-.030), At(.891,0)*x+y*(.238-J*.487+.030)-z*.014, .004) Bakelite(<.10,.045,.025>) }
 #for (I,0,5) union { torus { .015,.004 rotate x*90 } cylinder { -z*.001, z*.001, .013 texture { Dark } } texture { Brass } translate At(.171+.1308*I,0)*x+y*(.238-J*.487)-z*.0155 } #end
#end
#for (I,0,3) object { Screw(.007) translate At(.118+.764*mod(I,2),0)*x+y*((int(I/2)-.5)*.487-.0055)-z*.015 } #end
CloseUpLight(<1,.90,.76>, .95)
