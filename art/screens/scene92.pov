/* bake
scene92_assets/scene92
*/
// Close-up 92: three valves like clocks. The game lays the hand wheels on them; the brass plate above is seen closer on 93.
#include "boiler_room.inc"
#include "water_panels_near.inc"
#declare Size = .192;                            // a cell, in pictures' heights
View(<.8,.52,-2.6>, <.8,.52,0>, 2*degrees(atan2(.8,2.6)))
Neglect(.5, .4) LightPool(<.75,.6,0>, .75, <1.1,1.05,1>, <.5,.5,.6>)
union { ValvesFromNear() scale Size translate <.8,.53,0> }
BoilerGleam(<.8,.53,0>, 1)
Hotspot("scene92to93", object { HomePlate scale Size translate <.8,.53+1.38*Size,0> })
#for (I,1,3) Hotspot(concat("valve",str(I,0,0)), object { HourRing scale Size translate <.8+(I-2)*2.1*Size,.53,0> }) #end
Hotspot("scene92Mitten", object { DryMitten scale Size translate <.8,.53,0> })
