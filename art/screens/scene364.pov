/* bake
scene364
scene364_hazmatopen_suit   on scene364  SuitLocker=1
scene364_hazmatopen_empty  on scene364  SuitLocker=2
*/
// Screen 364: the suit room: a locker in which somebody seems to stand (367), the way to the bridge (373), a label (372).
#include "last_corridor.inc"
View(<0,1.50,8.2>, <0,1.30,13>, 68)
SuitRoom() object { LastStrips } LastSignWords()
#if (LampOn) // or the tiles in front only mirror what is behind them
 #for (S,-1,1,2) light_source { <S*.85,.90,11.0>, rgb <.90,.88,.80>*.85 shadowless fade_distance .7 fade_power 2 } #end
#end
HotspotArea("scene364to367", <-2.12,.1,12.45>, <-1.14,2.12,12.5>)
HotspotArea("scene364to373", <-.72,.1,12.9>, <.72,2.62,13>)
HotspotGrown("scene364to372", box { <-.18,-.23,0>, <.18,.23,.008> transform LastLabelAt2 }, .015)
Hotspot("scene364Coat", object { LastCoat })
LastWindows()
