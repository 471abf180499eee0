/* bake
scene172  Chained=0 Padlocked=0
scene172_chains_locked    on scene172  Chained=1
scene172_padlock_intact   on scene172_chains_locked  Padlocked=1
scene172_padlock_eaten    on scene172_chains_locked  Padlocked=2
scene172_acidanim__sheet  on scene172_padlock_intact  lamp acid bare  sprite 16 200x300  Time=0..0.9375
*/
// Screen 172: what holds the gate. Acid does not think much of brass.
#include "gate_hall_near.inc"
#ifndef (Time) #declare Time = 0; #end
View(ChainAt+<.26,-.07,-.66>, ChainAt+<.0,-.105,-.03>, 52)
#declare Brass = texture {
 pigment {
  bozo turbulence .8 octaves 6 scale .03
  color_map { [.25 rgb <.42,.28,.08>] [.6 rgb <.28,.17,.05>] [.85 rgb <.09,.09,.045>] }
 }
 normal { dents .2 scale .008 } finish { diffuse .55 specular .9 roughness .02 reflection .06 metallic } }
#declare LockFace = union { // rivets, a cover for the keyhole, and the marks of keys that did not fit
 #for (I,0,3) sphere { <(mod(I,2)-.5)*.06,-.085-.045*int(I/2),-.0165>, .0032 texture { Polished } } #end
 union {
  cylinder { -z*.0205, -z*.017, .0045 }
  cylinder { <0,-.017,-.020>, <0,-.017,-.0185>, .0095 }
  box { <-.004,-.014,-.02>, <.004,0,-.0185> } rotate -z*62 translate y*-.091
  texture { Polished }
 }
 object { Scores(<-.028,-.134,-.0172>, <.028,-.09,-.0172>, 30, .014, 4) } translate ChainAt+<0,-.092,-.066> }
// Rust where the chain lay, without an edge: it is seen once the chain has slid down
#declare ChainRust = box {
 <-.021,0,0>, <.021,.50,.0002>
 pigment {
  function { min(.99,sin(pi*min(1,max(0,y/.5)))*(.35+.95*f_noise3d(x*90,y*26,4))) }
  color_map { [.38 rgbt <.26,.12,.05,1>] [.95 rgbt <.20,.085,.035,.35>] }
 }
 finish { diffuse .8 } no_shadow no_radiosity #if (Far) no_image #end }
// On both posts; and a letter that was pushed through it
#declare OnPosts = union { #for (S,-1,1,2) object { ChainRust translate <.63+S*.035,.66,10.0735> } #end
 object { Label(24, .10, .135) rotate z*9 translate <.40,.80,10.083> } cylinder { <.425,.93,10.082>, <.496,.99,10.086>, .001 Matt(<.4,.3,.18>) } }
#if (Bare) Fizz(Time) #else
 Neglect(.5, .2) Focus(.3, 1.3)
 GateHall() AtTheGate() object { OnPosts } #if (Padlocked=1) object { LockFace } #end
 WhiteTube(<0,HallTop-.06,8.1>, x, 0, .55) #declare LampColor = <1,.74,.44>; Gleam(ChainAt+<-.35,.35,-.5>, ChainAt-y*.12, 1.9, 30)
 #if (LampOn) light_source { ChainAt+<.42,.10,-.34>, rgb <.62,.80,.66>*.40 shadowless fade_distance .35 fade_power 2 } #end // on the links that turn away
#end
Hotspot("scene172Padlock", box { ChainAt-<.11,.25,.06>, ChainAt+<.11,.10,-.06> })
Hotspot("scene172_acidanim__sheet", box { ChainAt+<-.13,-.315,-.066>, ChainAt+<.13,.075,-.065> })
