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
Neglect(.3, .3) LightPool(<-.03,0,0>, .55, <1.2,1.12,1>, <.5,.62,.8>)
// the corridor's wall, and the pipe that comes down it
box { <-1,-1,.06>, <1,1,.1> texture { LabWall translate -y*1.4 scale .62 } }
object { BackPlate(.72, .58, <.045,.075,.095>, 4) clipped_by { plane { y, .297 } } } // without its cable
cylinder { <0,.296,.02>, <0,1,.02>, .014 FinePaint(<.20,.21,.20>) } object { Block(<-.023,.294,-.002>, <.023,.304,.042>, .002) FinePaint(<.045,.075,.095>) }
object { CornerWear(.71, .57, 1) }
#for (I,0,11)
 #local At = <(mod(I,4)-1.5)*.142+select(mod(I,4)-1.5,-.016,.016),.098-.145*int(I/4),0>;
 #local On = (I=0)*Shown; #local Sunk = (On>3.5)*.014; #local N = int(On+.5)-3*(On>3.5);
 union { object { Block(<-.062,-.062,-.030>, <.062,.062,0>, .010) Plastic(<.34,.32,.25>) }
  #for (K,0,3)
   union { // the brass ring shades one of them, which must not look like a hole
    sphere { 0, .0046 scale <1,1,.5> pigment { rgb <.42,.42,.39> } finish { diffuse .6 emission .17 specular .5 roughness .03 } }
    box { <-.0040,-.0006,-.0026>, <.0040,.0006,-.0012> rotate z*(select(mod(I*5+K*3,11)-9,12,67,-31)+K*4) Matt(<.03,.03,.03>) }
    no_shadow translate <mod(K,2)*.096-.048,int(K/2)*.096-.048,-.03>
   }
  #end
  union { torus { .049,.006 rotate x*90 texture { Brass } } cylinder { -z*.001, z*.02, .048 Plastic(<.075,.17,.21>) } translate -z*.030 }
  #if (N>0) object { Atom(N) scale .088 translate -z*.045 } #end translate At+z*Sunk }
 object { Block(At+<-.069,-.069,-.005>, At+<.069,.069,0>, .003) texture { BlackRubber } }
 HotspotFlat(concat("dial",str(I+1,0,0)), At-<.068,.068,.03>, At+<.068,.068,-.03>)
 #if (I=0) Hotspot("scene220_dial_sheet", box { At-<.068,.068,.03>, At+<.068,.068,-.03> }) #end
#end
object { Block(<-.004,-.26,-.012>, <.004,.185,0>, .002) texture { Chrome } }
object { FlaskBadge(.062) translate <-.158,.222,-.001> texture { LabWhite } } object { BarrelBadge(.062) translate <.158,.222,-.001> texture { LabWhite } }
object { DoorEye(Servers) scale .26 translate <0,.230,0> }
#declare LampColor = <1,.80,.55>; Shine(<-2.2,1.9,-2.2>, 2.0, 3) #declare LampColor = Cold; Shine(<2.4,.3,-1.8>, .6, 3)
