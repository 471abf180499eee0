/* bake
scene392
scene392_text_*           on scene392  Words=1
scene392_puzzle_unsolved  on scene392  Lid=0
scene392_puzzle_solved    on scene392  Lid=0 Wired=1
scene392_time             on scene392  Clock=1
scene392_spark            on scene392  lamp spark unlit  Flash=1
*/
// Screen 392: the front of the bomb: its clock, a hatch (316), buttons, and the lever that begins it.
#declare Ashes = 0;
#include "core_near.inc"
View(<.06,.98,4.78>, <.02,.61,6.5>, 54)
Neglect(.8, .4) LightPool(<.34,.56,CoreFront>, .62, <1.18,1.04,.90>, <.42,.45,.62>)
CoreNear()
// The lantern shines from the right, and the hole behind draws a white edge round all that stands before it
#declare LampColor = <1,.66,.32>; Gleam(<1.25,1.02,CoreFront-.50>, <.30,.48,CoreFront>, 2.3, 46)
#macro WhiteEdge(P, To, Power, Angle)
 light_source {
  P+z*CoreFront, rgb <1,.88,.87>*Power spotlight point_at To+z*CoreFront radius Angle*.6 falloff Angle
  Wide(x*.25, y*.25, 3, 3) fade_distance .6 fade_power 2
 }
#end
#if (LampOn)
 light_source { <-1.3,1.3,CoreFront-.3>, rgb <.5,.62,1>*.35 shadowless fade_distance .9 fade_power 2 }
 #for (S,-1,1,2) // on the floor and the luggage, on the tank's ends, on the box
  WhiteEdge(<S*1.7,1.5,1.5>, <S*.70,.4,0>, 9, 40)
  WhiteEdge(<S*2.1,1.5,.75>, <S,1.1,.5>, 20, 24)
  WhiteEdge(<S*1.5,.95,.14>, <S*.62,.46,.06>, 5.5, 36)
 #end
#end
// Its paint is gone from the edges, down to bright steel
#macro Worn(Lo, Hi, R, Wide)
 #local P = (Lo+Hi)/2; #local H = (Hi-Lo)/2; #local X = P.x; #local Y = P.y; #local Z = P.z; #local A = H.x; #local B = H.y; #local C = H.z;
 #local Edge = function(a,b,c) { max(min(a,b),min(max(a,b),c)) } // of a place's distances from three sides
 object {
  Block(Lo-.0003, Hi+.0003, R)
  pigment {
   function {
    .55*f_noise3d(x*9,y*9,z*9)+.27*f_noise3d(x*31,y*31,z*31)+.18*f_noise3d(x*95,y*95,z*95)
     +.36*exp(-max(0,Edge(A-abs(x-X),B-abs(y-Y),C-abs(z-Z)))/Wide)
   }
   color_map { [.745 rgbt <.06,.04,.03,1>] [.755 rgbt <.075,.045,.03,0>] [.785 rgb <.13,.075,.045>] [.80 rgb <.40,.40,.39>] }
  }
  finish { diffuse .7 specular .6 roughness .03 } no_shadow no_radiosity
  #if (Far) no_image #end
 }
#end
Worn(<-.62,.06,CoreFront>, <.62,.86,CoreFront+.9>, .03, .022)
Worn(<.13,.12,CoreFront-.025>, <.33,.66,CoreFront+.02>, .01, .009)
Worn(<.39,.14,CoreFront-.02>, <.57,.66,CoreFront>, .008, .006)
#declare CradleIron = texture { CradleIron pigment { bozo turbulence 1 scale .5 color_map { [.2 rgb .06] [.8 rgb <.12,.085,.07>] } } }
object { // the lowest piece of the broken hoop
 CradleArc(9.5, -66, -18, .26) rotate <-10,4,0> translate CoreBall+<-2.2,.2,-8>
}
#if (LampOn) light_source { CoreBall+<-1,-3,-11>, rgb <1,.86,.84>*5 shadowless fade_distance 4 fade_power 2 } #end
#if (!Plain) // the hole's light, drawn out into the dark
 disc {
  0, z, 22
  pigment {
   function { min(.999,max(0,sqrt(x*x+y*y)/22+.10*(f_noise3d(atan2(y,x)*9,1,3)-.5)+.07*(f_noise3d(x*.6,y*.6,1)-.5))) }
   color_map { [.41 rgb <2.3,1.75,1.25>] [.46 rgb <1.20,.80,.60>] [.53 rgb <.34,.20,.17>] [.64 rgb <.035,.022,.024>] }
  }
  finish { diffuse 0 emission ArtifactShown } no_shadow no_radiosity ArtifactFacing(CoreBall+z*2)
 }
#end
union { // the lever's arm, from its hinge in the slot
 cone { <.23,.335,CoreFront-.004>, .013, <.23,.525,CoreFront-.115>, .010 texture { FineSteel } }
 cylinder { <.207,.335,CoreFront-.008>, <.253,.335,CoreFront-.008>, .017 texture { CastIron } }
 cone { <.23,.497,CoreFront-.098>, .019, <.23,.528,CoreFront-.117>, .024 texture { Brass } }
 // its ball, where hands have rubbed it
 sphere {
  <.23,.553,CoreFront-.135>, .0436
  texture {
   pigment { bozo turbulence .8 octaves 5 scale .03 color_map { [.25 rgb <.20,.010,.007>] [.60 rgb <.44,.018,.012>] } }
   normal { bumps .06 scale .006 }
   finish { diffuse .8 specular .5 roughness .03 }
  }
 }
}
HotspotArea("scene392to316", CoreHatchLow, CoreHatchHigh)
HotspotArea("scene392Activate", <.11,.08,CoreFront>, <.35,.77,CoreFront>)
HotspotArea("scene392Console", <.37,.12,CoreFront>, <.60,.70,CoreFront>)
Hotspot("scene392Time", object { CoreClock transform CoreClockAt })
ShowWires()
