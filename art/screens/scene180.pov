/* bake
scene180
scene180_greenlight   on scene180  Servers=1
scene180_panelgreen   on scene180  Panel=1
scene180_sign_*       on scene180  Named=1
scene180_light        on scene180  lamp far *.5
scene180_door_sheet   on scene180_greenlight  sprite 9 420x600 Ajar=0..1
*/
// Screen 180: before the servers. The panel of dials (220) hangs on the left of the door.
#include "lab_corridor.inc"
View(<-1.15,1.42,8.2>, <.22,1.25,HallEnd>, 64)
LabMood(<0,1.4,11.6>, 1.7)
AirGlow(<0,2.35,11.5>, .7, <.03,.12,.25>)
MainHall()
Called("far") LabTube(<0,2.5,10.2>, x, 1.3)
#declare LampColor = LampAmber; Shine(<-2.6,1.9,9.6>, 1.8, 1.2)
EyeLight(<1.07,1.95,HallEnd-.32>, Servers)
Hotspot("scene180Door", box { <-.64,0,HallEnd-.02>, <.66,2.16,HallEnd> })
Hotspot("scene180_door_sheet", box { <-.55,0,HallEnd>, <.57,2.08,HallEnd+.05> })
#for (I,0,11) #local P = PanelDial(I)+<-.55,0,HallEnd>; Hotspot(concat("dial",str(I+1,0,0)), box { P-<.038,.038,0>, P+<.038,.038,.001> }) #end
HotspotGrown("scene180to220", box { PanelAt-<.27,.21,.05>, PanelAt+<.27,.21,0> translate <-.55,0,HallEnd> }, .01)
