/* bake
scene173
scene173_sign_*      on scene173  Named=1
scene173_gate_open   on scene173  GateOpen=1
scene173_door_sheet  on scene173  sprite 7 220x460  Ajar=0..1
*/
// Screen 173: the door of the auditorium (186). Whoever went in had to sign.
#declare Stitches = 1;
#include "gate_hall_near.inc"
View(Placed(<.50,1.30,-4.05>,AuditoriumAt), Placed(<1.60,1.22,0>,AuditoriumAt), 63) Neglect(.75, 1.1)
LightPool(Placed(<1.45,1.1,-.2>,AuditoriumAt), 1.5, <1.18,1.08,.94>, <.40,.54,.66>)
AirGlow(Placed(<SlantW/2,.12,-.12>,AuditoriumAt), .35, <.16,.07,.02>)
#for (I,-2,2) #if (I) AirGlow(Placed(<SlantW/2+I*.2,.02,-.04>,AuditoriumAt), .12, <.16,.065,.018>/abs(I)) #end #end
GateHall() AtTheGate()
AtAuditorium()
WhiteTube(<0,HallTop-.06,8.1>, x, 0, 1.05)
#declare LampColor = <1,.80,.56>; Gleam(Placed(<.2,3.2,-1.9>,AuditoriumAt), Placed(<1.55,1.25,0>,AuditoriumAt), 1.25, 34)
Hotspot("scene173Door", box { <AudX,0,0>, <AudX+AudW,AudH,.01> transform AuditoriumAt })
Hotspot("scene173_door_sheet", box { <AudX,0,0>, <AudX+AudW/2+.01,AudH,.01> transform AuditoriumAt })
Hotspot("scene173Register", box { <-2.17,.7,9.58>, <-1.75,.9,9.94> })
