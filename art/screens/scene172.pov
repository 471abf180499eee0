/* bake
scene172  Chained=0 Padlocked=0
scene172_chains_locked    on scene172  Chained=1
scene172_padlock_intact   on scene172_chains_locked  Padlocked=1
scene172_padlock_eaten    on scene172_chains_locked  Padlocked=2
scene172_acidanim__sheet  on scene172_padlock_intact  lamp acid bare  sprite 16 200x300  Time=0..0.9375
*/
// Screen 172: what holds the gate. Acid does not think much of brass.
#include "kit.inc"
#undef Fingered
#macro Fingered(R) sphere { z*.02, .001 } #end // the grime on the lock's case reaches beyond its edge
#include "handwriting.inc"
#include "gate_hall_near.inc"
#ifndef (Time) #declare Time = 0; #end
View(ChainAt+<.26,-.07,-.66>, ChainAt+<.0,-.105,-.03>, 52)
#declare Brass = texture {
 pigment {
  bozo turbulence .8 octaves 6 scale .03
  color_map { [.25 rgb <.42,.28,.08>] [.6 rgb <.28,.17,.05>] [.85 rgb <.09,.09,.045>] }
 }
 normal { dents .2 scale .008 } finish { diffuse .55 specular .9 roughness .02 reflection .06 metallic } }
// From so near one sees that the chain holds: twice round both posts, its ends come forward and the padlock's bow goes through both
#if (Chained)
 #macro Linked(P, Q, Turn)
  #local W = vnormalize(Q-P); object { ChainLink rotate x*Turn rotate z*degrees(asin(W.y)) rotate -y*degrees(atan2(W.z,W.x)) translate (P+Q)/2 }
 #end
 #macro Strand(Way, Hooked)
  #local T = 0; #local K = 0; #local P = Way(0);
  #while (T<1)
   #local Q = P; #while (T<1 & vlength(Q-P)<.0305) #local T = T+.001; #local Q = Way(T); #end
   #if (T<1) Linked(P, Q, 90*mod(K+1,2)+45-select(Hooked-.5,0,45-15*min(3,K))) #end #local P = Q; #local K = K+1;
  #end
 #end
 #declare BowMiddle = <0,-.114,-.066>; #declare ToRight = <.53,.848,0>; #declare ToLeft = <-.978,.208,0>;
 #declare RightEnd = spline {
  cubic_spline -.1, BowMiddle, 0, BowMiddle+ToRight*.0175, .16, BowMiddle+ToRight*.048, .36, <.052,-.040,-.064>, .52, <.076,-.012,-.042>,
   .66, <.090,.002,-.006>, .80, <.080,.008,.028>, 1, <.035,.014,.050>, 1.1, <0,.016,.052>
 }
 #declare LeftEnd = spline {
  cubic_spline -.1, BowMiddle, 0, BowMiddle+ToLeft*.0175, .2, BowMiddle+ToLeft*.048, .42, <-.078,-.094,-.050>,
   .60, <-.092,-.086,-.010>, .78, <-.082,-.078,.026>, 1, <-.035,-.072,.050>, 1.1, <0,-.068,.052>
 }
 #declare Turns = spline {
  cubic_spline
  #for (I,-1,49) #local A = (I/24-.25)*2*pi; I/48, <.088*cos(A),.0195-.0135*A/pi+.036*cos(A)+.004*sin(A),-.050*sin(A)> #end
 }
 #macro Chains(Locked) union { Strand(Turns, 0) Strand(RightEnd, 1) Strand(LeftEnd, 1) texture { ChainSteel } } #end
#end
#if (Bare) Fizz(Time) #else
 Neglect(.5, .2) Focus(.3, 1.3)
 GateHall() AtTheGate() object { OnPosts } object { NoteOnBar } object { DullCase } #if (Padlocked=1) object { LockFace } #end
 WhiteTube(<0,HallTop-.06,8.1>, x, 0, .55) #declare LampColor = <1,.74,.44>; Gleam(ChainAt+<-.35,.35,-.5>, ChainAt-y*.12, 1.9, 30)
 #if (LampOn) light_source { ChainAt+<.42,.10,-.34>, rgb <.62,.80,.66>*.40 shadowless fade_distance .35 fade_power 2 } #end // on the links that turn away
#end
Hotspot("scene172Padlock", box { ChainAt-<.11,.25,.06>, ChainAt+<.11,.10,-.06> })
Hotspot("scene172_acidanim__sheet", box { ChainAt+<-.13,-.315,-.066>, ChainAt+<.13,.075,-.065> })
HotspotGrown("scene172Letter", object { NoteOnBar }, .004)
