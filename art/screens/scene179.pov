/* bake
scene179
scene179_greenlight   on scene179  Servers=1
scene179_sign_*       on scene179  Named=1
scene179_light_blink  on scene179  lamp blink
scene179_light1       on scene179  lamp far *.5
*/
// Screen 179: the end of the hall. Ahead the servers (180), on the left the way to the second laboratory (181).
#include "lab_corridor.inc"
View(<1.15,1.55,5.2>, <-.35,1.2,HallEnd>, 70)
MainHall()
Called("far") LabTube(<.4,2.7,10.2>, x, 0, .95) BlinkingTube(<-4.2,2.5,9.6>, x, .9)
object { Papers(<-.7,0,7.4>, <.7,0,10.6>, 5, 6) } // somebody left the servers in a hurry
#declare LampColor = Cold; Shine(<.3,2.4,6.0>, .45, 1.2)
EyeLight(<1.07,1.95,HallEnd-.32>, Servers)
Hotspot("scene179Crates", object { GasRacks })
Hotspot("scene179to180", box { <-1.1,0,HallEnd-.1>, <1.4,2.15,HallEnd> })
#for (I,0,11) #local P = PanelDial(I)+<-.55,0,HallEnd>; Hotspot(concat("dial",str(I+1,0,0)), box { P-<.038,.038,0>, P+<.038,.038,.001> }) #end
HotspotArea("scene179to181", <-2.1,0,8.5>, <-2,2.4,10.7>)
