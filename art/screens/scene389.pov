/* bake
scene389
scene389_fire                        on scene389  lamp fire *.90
scene389_fireanim__sheet            on scene389  lamp flames bare  sprite 20 738x510  Time=0..0.95
scene389_fireextinguisheranim__sheet on scene389  lamp foam bare  sprite 20 400x320  Foam=0..1
*/
// Screen 389: the fire. Behind it the corridor goes on in the dark (358).
#ifndef (Foam) #declare Foam = -1; #end
#include "burning_ring_near.inc"
// From so near each flame has its own streaks: bright cores, and dark tears where cold air gets in; at its sides one sees through it
#declare LickStreak = function(x,y,go,k,f) { f_noise3d(x*f+k, cos(2*pi*(y-go))*.8+k, sin(2*pi*(y-go))*.8) }
#declare LickTear = function(x,y,go,k) { min(1,abs(LickStreak(LickBend(x,y,go,k)*(1+.3*y),y,go,k,7)-.5)*7) }
#macro Licks(At, W, H, Kind)
 #local Z = FlameWay; #local X = vcross(y,Z); #local T = Time; #local K = Kind*3.7;
 polygon { 5, <-1,0>, <1,0>, <1,1>, <-1,1>, <-1,0>
  pigment {
   function { min(.999,max(0,LickHeat(x,y,T,K)*(.22+.78*LickTear(x,y,T,K))*(.25+1.35*LickStreak(LickBend(x,y,T,K),y,T,K+5,15)))) }
   color_map {
    [0 rgbt <1.0,.05,.003,1>] [.06 rgbt <.80,.05,.003,.72>] [.16 rgbt <.95,.10,.005,.34>] [.30 rgbt <1.2,.20,.010,.12>]
    [.48 rgbt <1.5,.38,.025,.03>] [.70 rgbt <1.9,.75,.10,0>] [.92 rgbt <2.3,1.4,.50,0>]
   }
  }
  finish { diffuse 0 emission 1 } no_shadow no_radiosity matrix <X.x*W/2,0,X.z*W/2, 0,H,0, Z.x,0,Z.z, At.x,At.y,At.z> }
#end
View(RingPlace(<.25,1.40,12.6>), RingPlace(<-.05,1.25,17.2>), 66)
#if (Bare) #if (Foam<0) BlazeOnCoals() #else FoamCloud(Foam) #end
#else BurningRing(12, 28) object { BlazeCoals Ember(.80) } BurntTrim(12, 24) BurningLightAt(BlazeS+.1, 3.2) DimLight(.03)
 Called("fire") // what stands close to it; and the vault behind the flames, black with soot
 #if (LampOn)
  #for (S,-1,1,2) light_source { RingPlace(<S,1.5,BlazeS+.4>), rgb <1,.34,.07>*24 fade_distance 1 fade_power 3.6 Wide(x*.8, y*.8, 4, 4) } #end
  light_source { RingPlace(<0,2.5,BlazeS+1.9>), rgb <1,.34,.07>*16 fade_distance 1 fade_power 5 }
 #end
 LampDone()
 // an emergency lamp: there the way goes on
 #if (LampOn) light_source { RingPlace(<-.5,1.9,22.5>), rgb <.28,.55,.90>*.7 fade_distance 2.4 fade_power 5 } #end
 #end
WriteBox("scene389_fireanim__sheet", .13, .08, .90, .93)
HotspotArea("scene389_fireextinguisheranim__sheet", RingPlace(<-2.2,-.4,BlazeS-1.2>), RingPlace(<3.2,2.8,BlazeS-1.2>))
HotspotArea("scene389to358", RingPlace(<-1.9,.2,BlazeS>), RingPlace(<1.9,2.7,BlazeS>))
