/* bake
scene388
scene388_open  Open=1
scene388_fe    on scene388_open  Held=1
scene388_fire       on scene388       lamp fire
scene388_fire_open  on scene388_open  lamp fire
*/
// Screen 388: the box. Its front is a lattice full of bars (295); in it hangs an extinguisher.
#include "burning_ring_near.inc"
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
BurningRing(5, 21) BurntTrim(8, 14) PearlLight(1.0) BurningLight(5.2) DimLight(.05)
union {
 FireLidFinery(0)
 #if (Open) LidInside() #end
 BoxFittings()
 transform BoxAt }
#declare LampColor = ArtifactPearl*<.75,.95,1.25>; Gleam(Placed(<1.5,.7,-1.3>,BoxAt), Placed(<.1,.05,0>,BoxAt), 1.1, 30) // from the tear
Neglect(1, .6) LightPool(Placed(<-.9,0,0>,BoxAt), 1.5, <1.15,1.05,1>, <.55,.54,.64>)
#if (LampOn) light_source { Placed(<1.9,.5,-1.5>,BoxAt), rgb <1,.60,.36>*.55 shadowless fade_distance 1 fade_power 2 } #end // what the floor gives back
#if (LampOn & !Open) light_source { Placed(<.30,-.02,-.26>,BoxAt), rgb <1,.80,.60>*.45 shadowless fade_distance .25 fade_power 4 } #end // what it is all about
Hotspot("scene388to295", object { FireBoxThing })
HotspotGrown("scene388FireExtinguisher", object { ExtinguisherThing transform BoxAt }, .02)
ShowLattice()
