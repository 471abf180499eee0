/* bake
scene388
scene388_open  Open=1
scene388_fe    on scene388_open  Held=1
scene388_fire       on scene388       lamp fire
scene388_fire_open  on scene388_open  lamp fire
*/
// Screen 388: the box. Its front is a lattice full of bars (295); in it hangs an extinguisher.
#declare BoxSheen = .10;
#include "burning_ring_near.inc"
#include "burnt_slabs_near.inc"
#include "pipe_marks.inc"
View(Placed(<.36,.08,-1.98>,BoxAt), Placed(<-.02,.13,0>,BoxAt), 64)
// From near by the hoops are straps of steel, bolted to the wall; higher up they hold the lamps, which are out
#macro DeadHoop(S, Fallen)
 union {
  union {
   #for (T,-31,13,2) box { <RingW-.045,-.04,0>, <RingW+.05,.04,.22> rotate z*T } #end
   #for (T,15,89,2) #for (I,0,1) box { <RingW-.050,-.04,I*.175>, <RingW+.05,.04,.045+I*.175> rotate z*T } #end #end
   FinePaint(<.13,.145,.15>) texture { Soot }
  }
  union {
   #for (T,15,89,2) box { <RingW-.028,-.04,.04>, <RingW+.05,.04,.18> rotate z*T } #end
   pigment { rgb <.16,.155,.14> } finish { specular .3 } texture { Soot }
  }
  object { Block(<RingW-.058,-.03,-.006>, <RingW+.05,.03,.226>, .006) FinePaint(<.10,.11,.115>) rotate z*13.5 }
  #for (T,-27,13,8) #for (I,0,1)
   union { cylinder { 0, -x*.004, .021 } prism { linear_spline 0, .014, 7 #for (K,0,6) , <.014*cos(K*pi/3),.014*sin(K*pi/3)> #end
    rotate z*90 } texture { FineSteel } translate <RingW-.045,0,.045+I*.13> rotate z*T }
  #end #end
  translate y*RingMid transform { RingAt(S-.055) }
 }
#end
BurningRing(9, 13.5) object { SlabWall }
BoxFromAfar()
#if (!Open) object { LatticeGrime scale LidScale translate -<BoxW/2,BoxH/2,.053> transform BoxAt } #end
object { LatticeGrime translate -<.8,.5,BackZ-.0148> scale <.215,.326,1> translate <0,BoxH/2+.165,-.019> transform BoxAt } // and over the sign
// The fire rakes along the wall from the left, the tear shines from the right, and the box has lamps of its own
Called("fire")
#if (LampOn)
 light_source { Placed(<-3.2,-.60,-.70>,BoxAt), rgb <1,.53,.24>*4.3 fade_distance 2 fade_power 2 Wide(y*.35, z*.25, 4, 4) }
 light_source { Placed(<-2.4,-1.1,-1.9>,BoxAt), rgb <1,.36,.12>*.5 shadowless fade_distance 1.2 fade_power 2 }
 box { // mirrored in the bell
  <-4.2,-1.6,-3.2>, <-2.9,1.2,-3.19>
  pigment { gradient y turbulence .25 octaves 3 color_map { [0 rgb <1,.62,.25>] [1 rgb 0] } scale 2.8 translate -y*1.6 }
  finish { diffuse 0 emission 5 } no_image no_shadow no_radiosity transform BoxAt
 }
#end
union { #local S = seed(23); // sparks drift past
 #for (I,1,26)
  #local At = <-1.30+.62*pow(rand(S),1.5),-.75+1.7*rand(S),-.05-.6*rand(S)>; #local Hot = .35+.65*rand(S);
  #local Way = vnormalize(<.5+rand(S),.4+rand(S),.3*rand(S)>)*(.0015+.007*pow(rand(S),3));
  cylinder { At-Way, At+Way, .0009+.0011*rand(S) pigment { rgb <2.6,.75*Hot,.10*Hot>*Hot*LampOn } finish { diffuse 0 emission 1 } }
 #end
 no_shadow no_radiosity #if (Far) no_image #end transform BoxAt }
LampDone()
#if (LampOn)
 light_source { Placed(<2.4,1.1,-2.6>,BoxAt), rgb <.66,.74,.98>*.75 fade_distance 2.6 fade_power 2 Wide(x*.4, y*.4, 4, 4) }
 light_source { EyeAt+y*.6, rgb .022 shadowless }
 light_source { Placed(<-.05,.75,-1.5>,BoxAt), rgb <1,.88,.70>*(2.9-2.1*Open) spotlight point_at Placed(<.40-.34*Open,-.02,0>,BoxAt) radius 3 falloff 9+15*Open }
 #if (!Open) // over the lattice
  light_source { Placed(<.14,.30,-.16>,BoxAt), rgb <1,.90,.74>*2.4 spotlight point_at Placed(<.14,-.30,-.04>,BoxAt) radius 45 falloff 80 shadowless fade_distance .3 fade_power 2 }
 #end
#end
Neglect(.6, .5) LightPool(Placed(<.14,-.14,0>,BoxAt), .90, <1.14,1.12,1.12>, <.42,.43,.48>)
Hotspot("scene388to295", object { FireBoxThing })
HotspotGrown("scene388FireExtinguisher", object { ExtinguisherThing transform BoxAt }, .02)
ShowLattice()
