/* bake
scene252
scene252_sponge   on scene252  Sponge=1
scene252_sign_*   on scene252  Sign=1
*/
// Screen 252: the sink, and a sponge on its rim.
#include "surgery.inc"
View(SinkTop+<.30,.72,-1.20>, SinkTop+<.20,.13,0>, 60)
Surgery()
// The plughole, and a drop that never leaves the tap.
union { torus { .028,.005 texture { Polished } } cylinder { -y*.01, y*.002, .026 pigment { rgb .01 } } #for (I,0,2) cylinder { <-.026,.003,0>, <.026,.003,0>, .002 rotate y*I*60 texture { Polished } } #end translate SinkTop+<0,-.167,.075> }
sphere { 0, .007 scale <1,1.6,1> translate SinkTop+<0,.203,.018> texture { Polished } }
#declare LampColor = <1,.88,.62>; SpotLamp(SinkTop+<.75,1.45,-.85>, SinkTop+<.12,0,0>, .62, 27)
Hotspot("scene252Sink", union { object { SurgerySink } object { SurgeryTaps } translate SinkTop })
HotspotGrown("scene252Sponge", object { SpongeThing }, .015)
