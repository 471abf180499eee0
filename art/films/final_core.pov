// Before the bomb, as on the game's last screens. Part: 0 the cave, 1 what hangs in it, 2 the gallery, 3 the bomb without the knob of its
// lever, 4 that knob, 5 the bomb's seconds, 6 the cave before anything broke in it. Near: 0 from the gallery's begin, 1 from where the two at the bomb are seen, 2 at its front, 3 close to its clock.
#declare Lid = 0;
#include "core.inc"
#ifndef (Part) #declare Part = 0; #end
#ifndef (Near) #declare Near = 0; #end
#ifndef (Second) #declare Second = 52; #end
#ifndef (Plugged) #declare Plugged = 0; #end // the red wire ends in the frame of the clock, not before its glass
#switch (Near)
 #case (0) View(<0,1.7,0>, CoreBall, 61.93) #break
 #case (1) View(<0,1.25,3.75>, <0,1.22,6.5>, 61.93) #break
 #case (2) View(<0,.70,4.9>, <0,.70,6.5>, 61.93) #break
 #case (3) View(<-.31,.99,5.85>, <-.31,.99,6.5>, 61.93) #break
#end
#switch (Part)
 #case (0) CoreCave() object { CoreCradle } object { CoreAir } #break
 #case (1) ArtifactBall(CoreBall, CoreRadius) #break
 #case (2) object { CoreGallery } #break
 #case (3) object {
  CoreBomb clipped_by {
   box { <.16,.45,0>, <.30,.64,CoreFront-.026> inverse }
   #if (Plugged)
    box { <-.174,-.061,-.2>, <.1749,.061,-.02002> inverse transform CoreClockAt }
   #end
  }
 }
  object { Drawing("bomb_wires.svg", .52, .325) translate <-.575,.15,CoreFront-.004> }
  light_source { <-.30,.98,CoreFront-.3>, rgb <1,.07,.03>*.35 fade_distance .2 fade_power 2 } #break
 #case (4)
 cone { <.23,.53,CoreFront>, .014, <.23,.55,CoreFront-.11>, .018 texture { Polished } }
 sphere { <.23,.553,CoreFront-.135>, .043 Plastic(<.5,.02,.014>) }
 #break
 #case (5)
 text {
  ttf "cyrvetic.ttf", str(Second,-2,0), .002, 0 scale <.150,.150,1> translate <-.083,-.052,-.023>
  pigment { rgb <1,.06,.03> }
  finish { diffuse 0 emission 1.8 } transform CoreClockAt
 }
 #break
 #case (6) ArtifactCave(CoreBall, CoreRadius) #break
#end
#if (Part<5) light_source { CoreBall-z*5, rgb ArtifactPearl*2.2 fade_distance 12 fade_power 1 }
 #if (Near>1)
  light_source { <-1.2,2.0,3.6>, rgb <.80,.74,.72>*.5 area_light x*.4, y*.4, 5, 5 adaptive 1 jitter }
  light_source { <1.4,.5,4.4>, rgb <1,.72,.5>*.22 }
 #else
  light_source { <-1.6,2.9,2.6>, rgb <.62,.70,.85>*.4 fade_distance 2.4 fade_power 2 }
 #end
 #end
