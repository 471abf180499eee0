/* bake
scene252
scene252_sponge   on scene252  Sponge=1
scene252_sign_*   on scene252  Sign=1
*/
// Screen 252: the sink, and a sponge on its rim.
#include "surgery_near.inc"
View(SinkTop+<.50,.66,-1.22>, SinkTop+<.16,.22,.1>, 64)
Neglect(.65, .5) LightPool(SinkTop+<.2,.15,0>, .75, <1.25,1.02,.85>, <.4,.56,.8>) AirGlow(SinkLampAt-z*.12, .3, <.4,.25,.1>)
// The sign's words, a little smaller, so that they stand clear of its frame
#declare SignWords = box { <.026,.025,-1>, <.394,.115,1> }
#declare WashSign = union { object { Drawing("wash_hands.svg", .42, .14) clipped_by { object { SignWords inverse } } }
 object {
  Drawing("wash_hands.svg", .42, .14) clipped_by { object { SignWords } } translate -<.21,.07,0> scale <.86,.86,1>
  translate <.21,.07,-.0002>
 } translate WashSignAt-z*.002
 }
Surgery()
// The plughole, and a drop that never leaves the tap.
union {
 torus { .028,.005 texture { Polished } }
 cylinder { -y*.01, y*.002, .026 pigment { rgb .01 } }
 #for (I,0,2) cylinder { <-.026,.003,0>, <.026,.003,0>, .002 rotate y*I*60 texture { Polished } } #end
 translate SinkTop+<0,-.167,.075>
}
sphere { 0, .007 scale <1,1.6,1> translate SinkTop+<0,.1315,-.024> texture { Polished } }
#declare LampColor = <.6,.85,1>; Gleam(SinkTop+<-.3,1.1,-1>, SinkTop+<.1,0,-.1>, 1, 35)
Hotspot("scene252Sink", union { object { SurgerySink } object { SurgeryTaps } translate SinkTop })
HotspotGrown("scene252Sponge", object { SpongeThing }, .015)
Hotspot("scene252Towel", object { HungCloth(.26, .46, 1) translate SinkTop+<-.50,.36,.28> })
Hotspot("scene252Gown", object { SurgeonsGown rotate -y*90 translate <-2.1,1.78,4.3> })
