/* bake
scene173
scene173_sign_*      on scene173  Named=1
scene173_gate_open   on scene173  GateOpen=1
scene173_door_sheet  on scene173  sprite 7 260x500  Ajar=0..1
*/
// Screen 173: the door of the auditorium (186). Whoever went in had to sign.
#include "gate_hall.inc"
View(Placed(<1.0,1.36,-3.6>,AuditoriumAt), Placed(<1.5,1.42,0>,AuditoriumAt), 56)
GateHall()
LobbyTube()
Hotspot("scene173Door", box { <AudX,0,0>, <AudX+AudW,AudH,.01> transform AuditoriumAt })
Hotspot("scene173_door_sheet", box { <AudX,0,0>, <AudX+AudW/2+.01,AudH,.01> transform AuditoriumAt })
Hotspot("scene173Register", box { <-2.17,.7,9.58>, <-1.75,.9,9.94> })
