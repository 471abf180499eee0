// The hall of the train, from behind its two buffers. Burning: how many lamps burn, 0 to 3.
// Time: seconds until the train touches the buffers. From -16 on it comes, from beyond the bend of its tunnel.
#ifndef (Time) #declare Time = -99; #end
#include "final_station.inc"
#include "final_engine.inc"
#ifndef (Burning) #declare Burning = 0; #end
View(<-2.35,.95,8.1>, <-2.95,.06,0>, 61.93)
object { Station } object { Buffers }
#for (I,0,2)
 #if (I<Burning)
  light_source { <-1.6,3.9,-2.4+I*3.1>, rgb <1,.78,.50>*.8 fade_distance 2.4 fade_power 2 #if (I<Burning-1) shadowless #end }
 #end
 union {
  cylinder { <-.65,0,0>, <.65,0,0>, .03 pigment { rgb .5 } finish { emission (I<Burning)*<1.5,1.2,.8> } }
  object { Block(<-.72,.03,-.05>, <.72,.10,.05>, .01) texture { CastIron } } no_shadow translate <-1.6,4.0,-2.4+I*3.1>
 }
#end
Signal((Time>-15))
// While the others sleep, small ones burn: beside the mouth, and before the line turns. The last that wakes relieves them
#macro NightLamp(P, Off, Bright) // on its wall, and its light a little off that
 union {
  sphere { 0, .07 scale <1,1.4,.9> pigment { rgb .3 } finish { emission (Burning<3)*<.9,1.5,1.14> } }
  torus { .085, .012 scale <.9,1,1.2> texture { CastIron } } torus { .10, .014 scale <.8,1,1> translate y*.09 texture { CastIron } }
  no_shadow translate P
 }
 #if (Burning<3) light_source { P+Off, rgb <.50,1,.72>*Bright fade_distance 1.2 fade_power 2 } #end
#end
NightLamp(<PitX+2.45,1.98,-3.88>, z*.34, .55)
NightLamp(<PitX-1.60,1.75,-14.5>, x*.45, 4)
light_source { <-2.4,2.6,7.4>, rgb <.10,.14,.20>*.7 fade_distance 4 fade_power 2 shadowless }
light_source { <PitX-.2,.2,5.0>, rgb <1,.07,.03>*.12 fade_distance .8 fade_power 2 shadowless }

#if (Time>-20)
 #declare Glowing = function(x,y,z) { .11*exp(-(x*x+y*y)/.7) }
 #declare Turn = LineTurn(Front-5); #declare At = LineAt(Front-5)+vrotate(z*5, y*Turn); // its middle follows the line
 object { Train no_shadow rotate y*Turn translate At }
 #declare Lit = pow(min(1, (Time+15.5)/3.5), 1.7);
 light_source {
  At+vrotate(<0,.02,.3>, y*Turn), rgb <1,.76,.44>*17*Lit
  spotlight point_at At+vrotate(<0,-.35,4>, y*Turn) radius 18 falloff 62 tightness 2 fade_distance 3 fade_power 2
 }
 LampBeams(At, Turn, Lit)
 // the air of the tunnel glows before them; until they are round the bend, at its outer wall
 #declare Seen = min(1, max(0, (Front+38)/8)); #declare Misty = LineAt(-31)*(1-Seen)+(At+z*1.2)*Seen-x*.9*(1-Seen)+y*.2;
 Veil(Misty, vnormalize(vcross(y,EyeAt-Misty)), <3,3>, <3,3>, <1.5,1.05,.60>*Lit, Glowing)
#end
