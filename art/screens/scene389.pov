/* bake
scene389
scene389_fire                        on scene389  lamp fire *.62
scene389_fireanim__sheet            on scene389  lamp flames bare  sprite 20 640x400  Time=0..0.95
scene389_fireextinguisheranim__sheet on scene389  lamp foam bare  sprite 20 400x320  Foam=0..1
*/
// Screen 389: the fire. Behind it the corridor goes on in the dark (358).
#ifndef (Foam) #declare Foam = -1; #end
#include "burning_ring_near.inc"
#declare HangingCables = object { HangingCables translate y*.9 } // so near they looked like poles
#declare BurntWhite = texture { pigment_pattern { function { min(.999,max(0,y*.22+.12+2.2*BurntNoise(x*1.6,y*.5,z*1.6))) } } // soot has licked up the walls
 texture_map { [.15 BurntWhite] [.82 pigment { rgb .007 } normal { granite .4 scale .15 }] } }
View(RingPlace(<.25,1.40,12.6>), RingPlace(<-.05,1.25,17.2>), 66)
#if (Bare) #if (Foam<0) BlazeOnCoals() #else FoamCloud(Foam) #end
#else BurningRing(12, 28) object { BlazeCoals Coal(.75) } BurningLightAt(BlazeS+.1, 3.2) DimLight(.03) #end
HotspotArea("scene389_fireanim__sheet", RingPlace(<-2.1,-.2,BlazeS>), RingPlace(<2.1,3.0,BlazeS>))
HotspotArea("scene389_fireextinguisheranim__sheet", RingPlace(<-2.2,-.4,BlazeS-1.2>), RingPlace(<3.2,2.8,BlazeS-1.2>))
HotspotArea("scene389to358", RingPlace(<-1.9,.2,BlazeS>), RingPlace(<1.9,2.7,BlazeS>))
