/* bake
scene389
scene389_fire                        on scene389  lamp fire
scene389_fireanim__sheet            on scene389  lamp flames bare  sprite 36 605x528  Time=0..0.97222
scene389_fireextinguisheranim__sheet on scene389  lamp foam bare  sprite 20 400x320  Foam=0..1
*/
// Screen 389: the fire. Behind it the corridor goes on in the dark (358).
#ifndef (Foam) #declare Foam = -1; #end
#include "burning_ring_near.inc"
View(RingPlace(<.25,1.40,12.6>), RingPlace(<-.05,1.25,17.2>), 66)
LightPool(RingPlace(<0,.9,BlazeS-.3>), 2.6, <1.15,1.10,1.05>, <.30,.27,.30>) // its light does not reach far
#if (Bare) #if (Foam<0) BlazeOnCoals() FloorMirror() #else FoamCloud(Foam) #end
#else BurningRing(12, 28) object { BlazeCoals Ember(.95) no_radiosity } BurntTrim(12, 24) BurntTunnel() SmokeLayer(12, 18) BurningLightAt(BlazeS+.1, 2.8) DimLight(.07)
 Called("fire") // what stands close to it; and the vault behind the flames, black with soot
 #if (LampOn)
  #for (S,-1,1,2) light_source { RingPlace(<S,1.5,BlazeS+.4>), rgb <1,.34,.07>*3.4 fade_distance 1 fade_power 3.4 Wide(x*.8, y*.8, 4, 4) } #end
  light_source { RingPlace(<0,2.5,BlazeS+1.9>), rgb <1,.34,.07>*5 fade_distance 1 fade_power 4 }
 #end
 LampDone()
 // an emergency lamp: there the way goes on
 #if (LampOn) light_source { RingPlace(<-.5,1.9,22.5>), rgb <.28,.55,.90>*2.0 fade_distance 2.4 fade_power 5 } #end
 union { object { Block(<-.24,-.01,0>, <.24,.47,.05>, .01) Matt(.04) } object { Label(23, .46, .46) finish { emission 1.2*LampOn } translate <-.23,0,-.004> }
  cylinder { <0,.46,.025>, <0,1.2,.025>, .012 Matt(.04) } translate <-.75,2.0,0> transform { RingAt(21.4) } }
 #end
WriteBox("scene389_fireanim__sheet", .18, .04, .81, .92)
HotspotArea("scene389_fireextinguisheranim__sheet", RingPlace(<-2.2,-.4,BlazeS-1.2>), RingPlace(<3.2,2.8,BlazeS-1.2>))
HotspotArea("scene389to358", RingPlace(<-1.9,.2,BlazeS>), RingPlace(<1.9,2.7,BlazeS>))
