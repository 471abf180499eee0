/* bake
scene92_assets/scene92
*/
// Close-up 92: three valves like clocks. The game lays the hand wheels on them; the brass plate above is seen closer on 93.
#include "kit.inc"
#include "water_panels.inc"
#declare Size = .208;                            // a cell, in pictures' heights
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
object { ValvePlate scale Size translate <.8,.53,0> }
object { Behind }
PanelLight()
Hotspot("scene92to93", object { HomePlate scale Size translate <.8,.53+1.38*Size,0> })
#for (I,1,3) Hotspot(concat("valve",str(I,0,0)), object { HourRing scale Size translate <.8+(I-2)*2.1*Size,.53,0> }) #end
