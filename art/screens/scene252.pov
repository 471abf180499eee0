/* bake
scene252
scene252_sponge   on scene252  Sponge=1
scene252_sign_*   on scene252  Sign=1
*/
// Screen 252: the sink, and a sponge on its rim.
#include "surgery.inc"
View(SinkTop+<.34,.80,-1.22>, SinkTop+<.14,.0,0>, 62)
Surgery()
Hotspot("scene252Sink", union { object { SurgerySink } object { SurgeryTaps } translate SinkTop })
HotspotGrown("scene252Sponge", object { SpongeThing }, .015)
