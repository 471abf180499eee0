/* bake
scene374
*/
// Screen 374: the sign over the bulkhead.
#include "last_corridor.inc"
View(<0,2.24,11.05>, <0,2.24,12.9>, 63) // straight on: the game lays the words on it
Neglect(.7, .5) LightPool(<0,2.25,LastZ>, .75, <1.22,1.10,.98>, <.36,.38,.52>)
#for (S,-1,1,2) AirGlow(<S*.85,2.39,LastZ-.18>, .3, Red*.2) #end
SuitRoom() LastSignWords()
#for (S,-1,1,2) object { Streak(.14, .55, RustStain) translate <S*.85,2.36,LastZ> } #end
#declare LampColor = <.55,.78,1>; Gleam(<-1.3,1.5,12.45>, <-.2,2.2,LastZ>, .5, 38)
// the red lamps rake the steel, and the cables above
#if (LampOn) #for (S,-1,1,2)
 light_source { <S*.84,2.34,LastZ-.29>, rgb <1,.07,.022>*3.4 spotlight point_at <S*.18,1.93,LastZ-.12> radius 14 falloff 34 fade_distance
 .45 fade_power 2 Wide(x*.13, y*.13, 4, 4) }
 light_source { <S*.78,2.56,LastZ-.46>, rgb <1,.07,.022>*.8 spotlight point_at <S*.28,2.80,LastZ-.08> radius 5 falloff 50 fade_distance
 .45 fade_power 2 Wide(x*.10, y*.10, 4, 4) } #end #end
Hotspot("scene374Hazmat", object { LastSign })
