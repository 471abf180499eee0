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
#declare BlazeSoot = function(x,z) { 1.0*exp(-(pow(x-BlazeX,2)+pow(z-BlazeZ,2))/7) } // darkest where the flames stand before it
// soot has licked up the walls
#declare BurntWhite = texture {
 pigment {
  function { min(.999,max(0,.16+y*.20+BlazeSoot(x,z)+.8*BurntNoise(x*.5,y*.3,z*.5)+.36*(f_noise3d(x*6,y*.6,z*6)-.5))) }
  color_map { [0 rgb <.34,.315,.28>] [.3 rgb <.23,.20,.17>] [.6 rgb <.085,.068,.055>] [1 rgb .012] }
  }
  normal { granite .12 scale .2 }
  finish { diffuse .9 specular .08 roughness .08 }
  }
#undef BurntHeat // of the band of colour, which would be all char here
#declare BurntHeat = function(x,y,z) { .06+1.5*BlazeSoot(x,z)+1.1*BurntNoise(x,y,z) }
#macro DeadHoop(S, Fallen) object { RingSheet(S-.05, S+.16, -32, 212, .05) Matt(<.02,.02,.021>) } #end // all steel: a pale one would shine through the flames
View(RingPlace(<.25,1.40,12.6>), RingPlace(<-.05,1.25,17.2>), 66)
#if (Bare) #if (Foam<0) BlazeOnCoals() #else FoamCloud(Foam) #end
#else BurningRing(12, 28) object { BlazeCoals Ember(.80) } BurntTrim(12, 24) BurningLightAt(BlazeS+.1, 3.2) DimLight(.03)
 // an emergency lamp: there the way goes on
 #if (LampOn) light_source { RingPlace(<-.5,1.9,22.5>), rgb <.28,.55,.90>*1.5 fade_distance 1.6 fade_power 2 } #end
 #end
HotspotArea("scene389_fireanim__sheet", RingPlace(<-2.1,-.2,BlazeS>), RingPlace(<2.1,3.0,BlazeS>))
HotspotArea("scene389_fireextinguisheranim__sheet", RingPlace(<-2.2,-.4,BlazeS-1.2>), RingPlace(<3.2,2.8,BlazeS-1.2>))
HotspotArea("scene389to358", RingPlace(<-1.9,.2,BlazeS>), RingPlace(<1.9,2.7,BlazeS>))
