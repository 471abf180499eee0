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
// Seen aslant the lenses have a lamp behind them: brightest along their middle, with the torch's gleam on the glass
#macro LitLens(Seat)
 object {
  #if (Seat=4) sphere { 0, WasteLockR*.37 scale <1,1,.42> translate -z*.0068 }
  #else
   #local P = array[49][21]; #for (I,0,48) #for (J,0,20) #local P[I][J] = LensPoint(I-24,J-10); #end #end
   object { Net(P, 48, 20) rotate -z*(Seat*120-180) }
  #end
  pigment { slope { -z } color_map { [.55 rgb .10] [.85 rgb .50] [1 rgb 1] } } normal { wood .22 sine_wave scale .0075 }
  finish { diffuse .5 emission .85*(strcmp(Alone,"")=0) specular .9 roughness .004 } no_shadow no_reflection no_radiosity }
#end
#if (BinLid) // else the sign on its front would reach into it
 #declare LeadBin = object { LeadBin clipped_by { cylinder { y*.201, y*1.2, .2995 inverse } } }
#end
RadiationBin() union { object { LidFinery } #if (Lit) LitLens(Lit) #end transform LeadLidAt }
// The floor never dried: where water stands it mirrors the wall; mud was carried in from the showers
box {
 <-2.55,.0012,2>, <2.55,.0014,4.95>
 texture {
  bozo turbulence .35 octaves 3 scale <.50,1,.36> translate x*.3
  texture_map {
   [.48 pigment { rgbt 1 } finish { diffuse 0 }]
   [.56 pigment { rgbt <.01,.012,.012,.62> } normal { bumps .004 scale .3 } finish { diffuse .3 specular 1 roughness .004 reflection { .10, .7 falloff 2 } }]
  }
 }
 no_shadow no_radiosity #if (Far) no_image #end
}
#for (I,0,5)
 object { Blot(.26+.06*mod(I,3), <.035,.027,.016>, .7, I+2) translate <-2.0+.28*I,.0006+I*.00005,4.45-.22*mod(I,2)> #if (Far) no_image #end }
#end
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
