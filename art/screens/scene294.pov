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
View(<-.27,1.96,2.42>, <-.50,.92,3.33>, 71)
// Of the suits one sees only how they end: legs with a band that shines and a cuff; their boots stand below
#macro HungLeg(Kind)
 #local N = 40; #local M = 28; #local P = array[N+1][M+1];
 #for (J,0,N)
  #local T = J/N;
  #for (I,0,M)
   #local A = mod(I,M)*2*pi/M;
   #local R = .088-.014*T+.0045*sin(T*19+Kind+1.5*sin(A))*(1+T)+.004*sin(A*3+T*5+Kind)-.016*pow(T,24);
   #local P[J][I] = <R*cos(A), 1.25-.80*T, R*.72*sin(A)>;
  #end
 #end
 union {
  object {
   Net(P, N, M)
   texture {
    pigment {
     bozo turbulence .6 octaves 4 scale <.08,.2,.08>
     color_map { [.2 rgb <.40,.26,.03>] [.8 rgb <.58,.40,.05>] }
    }
    finish { diffuse .85 specular .4 roughness .03 }
   }
  }
  cylinder { y*.60, y*.645, .087 open scale <1,1,.76> pigment { rgb <.60,.62,.60> } finish { diffuse .9 specular .6 roughness .02 } } }
#end
#for (I,0,1)
 #for (S,-1,1,2)
  object { HungLeg(I*3+S) rotate z*S*1.5 translate <-2.17+I*.60+S*.098,0,4.86> }
  object {
   ArmyBoot scale <1.1,1,1.05> rotate y*(S*7+I*5)
   texture { BlackRubber } translate <-2.17+I*.60+S*.085,0,4.74>
  }
 #end
#end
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
