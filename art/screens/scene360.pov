/* bake
scene360
scene360_lighton  on scene360  lamp tube
*/
// Screen 360: aprons and gloves of lead, and a label (361).
#include "last_corridor.inc"
View(<1.40,1.48,2.30>, <2.08,1.16,4.6>, 76)
LastCorridor() LastTube(1.2)
Hotspot("scene360Gloves", box { <1.42,.50,3.9>, <2.97,.68,4.57> })
HotspotGrown("scene360to361", box { <-.18,-.23,0>, <.18,.23,.008> transform LastLabelAt1 }, .015)
Hotspot("scene360Coats", box { <2.85,.95,2.6>, <3.1,1.98,4.0> })
