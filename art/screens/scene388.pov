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
View(Placed(<.36,.08,-1.98>,BoxAt), Placed(<-.02,.13,0>,BoxAt), 64)
BurningRing(9, 13.5) object { OuterSlabs } object { OuterSteel } object { OuterHoops }
object { RingSheet(9, 12, -31, 51, .0070) Matt(.006) } // or one saw the boards behind through a joint
BoxFromAfar()
#if (!Open) object { LatticeGrime scale LidScale translate -<BoxW/2,BoxH/2,.053> transform BoxAt } #end
// The fire rakes along the wall from the left, the tear shines from the right, and over the box hangs its lamp
Called("fire")
#if (LampOn)
 light_source { Placed(<-3.2,-.60,-.70>,BoxAt), rgb <1,.31,.065>*6 fade_distance 2 fade_power 2 Wide(y*.35, z*.25, 4, 4) }
 light_source { Placed(<-2.4,-1.1,-1.9>,BoxAt), rgb <1,.36,.12>*.9 shadowless fade_distance 1.2 fade_power 2 }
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
 light_source { Placed(<2.4,1.1,-2.6>,BoxAt), rgb <.66,.76,.98>*.55 fade_distance 2.6 fade_power 2 Wide(x*.4, y*.4, 4, 4) }
 light_source { EyeAt+y*.6, rgb .022 shadowless }
 light_source { Placed(BoxLampAt-<0,.03,.10>,BoxAt), rgb BoxLampColor*(1.75-.35*Open) fade_distance .85 fade_power 2 Wide(x*.06, z*.06, 4, 4) }
#end
Neglect(.6, .5) AirBeam(Placed(BoxLampAt,BoxAt), Placed(BoxLampAt-y,BoxAt), 62, <.050,.046,.040>)
LightPool(Placed(<.06,.05,0>,BoxAt), .88, <1.10,1.10,1.10>, <.30,.30,.34>)
Hotspot("scene388to295", object { FireBoxThing })
HotspotGrown("scene388FireExtinguisher", object { ExtinguisherThing transform BoxAt }, .02)
ShowLattice()
