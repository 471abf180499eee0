/* bake
scene56
scene56_dooropen  on scene56  Supplies=1
scene56_worksopen on scene56  Works=1
scene56_door_*    on scene56  Named=1
scene56_light1    on scene56  lamp near
scene56_light2    on scene56  lamp middle
scene56_light3    on scene56  lamp far
*/
// Screen 56: the corridor's beginning. The supply room's door (57, 81) on the right, the corridor ahead (97).
#declare AtDoor = 1;
#include "works_corridor.inc"
View(<-.82,1.5,.35>, <.46,1.28,5.6>, 72)
Neglect(.55, 1) LightPool(<1.2,1.3,4.1>, 2.2, <1.1,1.03,.92>, <.72,.74,.82>) AirGlow(<1.08,1.86,3.32>, .45, Warm*.2)
WorksCorridor() StreetLamps()
#if (!Works) object { Pictogram(1, .16, <.62,.57,.45>) translate <.5,1.71,-.0405> transform WorksDoorAt } #end // its word can't be read from here
#if (Supplies) SupplyLamp(1.6) #end
Hotspot("scene56to57", box { <1.15,0,3.6>, <1.4,2.06,4.5> })
HotspotArea("scene56to97", <-1.2,.2,9>, <1.0,2.4,9.1>)
Hotspot("scene56Bicycle", box { <.8,0,1.55>, <1.25,1.05,3.3> })
HotspotArea("scene56Board", <-1.3,1.27,1.59>, <-1.27,1.91,2.51>)
HotspotArea("scene56DoorLeaf", <.42,0,4.4>, <1.3,2.05,4.5>) // open
