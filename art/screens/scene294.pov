/* bake
scene294_closed
scene294_button1  on scene294_closed  Seat=1
scene294_button2  on scene294_closed  Seat=2
scene294_button3  on scene294_closed  Seat=3
scene294_button4  on scene294_closed  Seat=4
scene294_open     BinLid=1
scene294_jack     on scene294_open  Jack=1
*/
// Screen 294: over the radiation bin; on its lid the lock (285), in it a jack.
#include "waste_lab.inc"
#include "waste_lock_near.inc"
#include "garments.inc"
View(<-.27,1.96,2.42>, <-.50,.92,3.33>, 71)
LabSuits()
LabRoom() object { RoundBin transform LeadBinAt }
#declare Lit = Seat; #declare Seat = 0; // a lens instead of the flat button
RadiationBin() union { object { LidFinery } #if (Lit) Lens(Lit) #end transform LeadLidAt }
#declare TorchSide = -.2; #declare TorchBeam = 40;
TorchLight(<-.50,.85,3.2>, 1.25)
ColdGleam(<1.9,1.6,4.3>, <-.5,.4,3.9>, 1.1, 45) // through the arch
NightFill(<-.1,1.0,4.3>, 1.0, 1.6) Neglect(.5, .7)
#if (LampOn) // the torch's edge, on the wall behind
 light_source { <.1,2.0,2.3>, rgb <1,.88,.68>*.65 shadowless spotlight point_at <-.15,.95,5> radius 16 falloff 44 fade_distance 2.2 fade_power 2 }
#end
#if (LampOn) // before the bin the ring on the floor comes out from under its lid
 light_source { <-.5,.42,2.35>, rgb <1,.88,.66>*.9 shadowless fade_distance .55 fade_power 2 }
#end
Hotspot("scene294to285", object { WasteLid transform LeadLidAt })
HotspotGrown("scene294Jack", object { JackThing }, .02)
Hotspot("scene294Trash", cylinder { y*.5, y*.88, .30 transform LeadBinAt })
WasteDots(transform { LeadLidAt })
