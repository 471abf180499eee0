/* bake
scene179
scene179_greenlight   on scene179  Servers=1
scene179_panelgreen   on scene179  Panel=1
scene179_sign_*       on scene179  Named=1
scene179_light_blink  on scene179  lamp blink
scene179_light1       on scene179  lamp far *.5
*/
// Screen 179: the end of the hall. Ahead the servers (180), on the left the way to the second laboratory (181).
#include "lab_corridor.inc"
View(<.75,1.48,5.5>, <-.25,1.18,HallEnd>, 68)
LabMood(<0,1.2,11>, 2.6)
AirGlow(<0,2.45,10.2>, 1.1, TubeWhite*.12)
MainHall()
Called("far") LabTube(<0,2.5,10.2>, x, 1.6) Called("blink") LabTube(<-.2,2.5,7.2>, z, .6)
#declare LampColor = LampAmber; Shine(<-3.5,2,9.3>, 1.9, 1.2)
EyeLight(<1.07,1.95,HallEnd-.32>, Servers)
Hotspot("scene179Crates", object { GasRacks })
Hotspot("scene179to180", box { <-1.4,0,HallEnd-.1>, <1.4,2.15,HallEnd> })
#for (I,0,11) #local P = PanelDial(I)+<-.55,0,HallEnd>; Hotspot(concat("dial",str(I+1,0,0)), box { P-<.038,.038,0>, P+<.038,.038,.001> }) #end
HotspotArea("scene179to181", <-2.1,0,8.5>, <-2,2.4,10.7>)
