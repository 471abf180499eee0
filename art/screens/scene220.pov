/* bake
folder scenes/scene220_assets
scene220
scene220_lightgreen  on scene220  Servers=1
scene220_dial_sheet  on scene220  sprite 6 200x200  Shown=1..6
*/
// Screen 220: the panel beside the door of the servers. Each of its dials shows one of three balls; a press brings the next. The left
// half is the model that stands in the laboratory, the right half the one among the chemicals.
#include "lab_corridor.inc"
#ifndef (Shown) #declare Shown = 0; #end // the first dial's ball; 3 more while it is pressed
View(<0,0,-7>, <0,0,0>, 8.2) // from afar, so that all dials look alike
RoomBehind(<.30,.42,.46>, <.8,.95,1>, 2)
BackPlate(.90, .60, <.075,.10,.115>, 4)
#for (I,0,11)
 #local At = <(mod(I,4)-1.5)*.142+select(mod(I,4)-1.5,-.016,.016),.098-.145*int(I/4),0>;
 #local On = (I=0)*Shown; #local Sunk = (On>3.5)*.014; #local N = int(On+.5)-3*(On>3.5);
 union { object { Block(<-.062,-.062,-.030>, <.062,.062,0>, .010) FinePaint(<.36,.38,.36>) }
  union { torus { .049,.006 rotate x*90 texture { Chrome } } cylinder { -z*.001, z*.02, .048 Enamelled(<.26,.33,.35>) } translate -z*.030 }
  #if (N>0) object { Atom(N) scale .088 translate -z*.045 } #end translate At+z*Sunk }
 Hotspot(concat("dial",str(I+1,0,0)), box { At-<.068,.068,.03>, At+<.068,.068,-.03> })
 #if (I=0) Hotspot("scene220_dial_sheet", box { At-<.068,.068,.03>, At+<.068,.068,-.03> }) #end
#end
object { Block(<-.004,-.26,-.012>, <.004,.185,0>, .002) texture { Chrome } }
object { FlaskBadge(.062) translate <-.158,.222,-.001> texture { LabWhite } } object { BarrelBadge(.062) translate <.158,.222,-.001> texture { LabWhite } }
object { DoorEye(Servers) scale .26 translate <0,.230,0> }
#declare LampColor = <.9,.96,1>; Shine(<-1.2,1.7,-2.8>, 1.15, 3) #declare LampColor = Warm; Shine(<1.9,-.5,-2.6>, .3, 3)
