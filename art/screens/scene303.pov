/* bake
scene303
scene303_geigercounter_2   on scene303  Counter=1
scene303_geigercounter_1   on scene303_geigercounter_2  Counter=3
*/
// Screen 303: the torn end. A counter hangs over the void and has not come to rest.
#include "walkway.inc"
View(<.10,1.24,9.86>, <.66,.53,11.2>, 60)
Walkway()
union { Tubing(array[4] {<.966,.235,TornEnd-.473>,<.968,.17,TornEnd-.468>,<.935,.08,TornEnd-.44>,<.90,.02,TornEnd-.41>}, .0155) // the bent rail comes down on the beam
 Block(<.865,.015,TornEnd-.46>, <.935,.032,TornEnd-.36>, .004) FinePaint(WasteYellow*.8) }
TorchLight(<.95,.65,11.05>, 1.1)
HotspotArea("scene303Destruction", <-.9,-1,11.6>, <1.2,.6,11.6>)
HotspotGrown("scene303GeigerCounter", box { <-.09,-.19,-.06>, <.12,StrapLong*.6,.06> rotate y*24 translate HookAt-y*StrapLong }, .01)
Hotspot("scene303Hook", sphere { HookAt, .01 })
