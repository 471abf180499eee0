// The hall of the train, from behind its two buffers. Burning: how many burn, 0 to 3. Part 1: the buffers alone.
// Coming: 1 when the lamps of a train light its tunnel.
#include "final_station.inc"
#ifndef (Burning) #declare Burning = 0; #end
#ifndef (Part) #declare Part = 0; #end
#ifndef (Coming) #declare Coming = 0; #end
View(<-2.35,.95,8.1>, <-2.95,-.35,0>, 61.93)
#if (Part=0)
 object { Station } object { WaitingPlace } object { Wiring }
 #if (Coming) // far away in the tunnel
  light_source { <PitX,.3,-58>, rgb <1,.78,.46>*7 spotlight point_at <PitX,-.2,0> radius 8 falloff 50 fade_distance 25 fade_power 1 }
 #end
 #for (I,0,2)
  #if (I<Burning)
   light_source {
    <-1.6,3.9,-2.4+I*3.1>, rgb <1,.78,.50>*.95 fade_distance 2.4 fade_power 2 area_light x*.8, z*.2, 3, 1 adaptive 0
   }
  #end
  union {
   cylinder { <-.65,0,0>, <.65,0,0>, .03 pigment { rgb .5 } finish { emission (I<Burning)*<1.5,1.2,.8> } }
   object { Block(<-.72,.03,-.05>, <.72,.10,.05>, .01) texture { CastIron } } no_shadow translate <-1.6,4.0,-2.4+I*3.1>
  }
  #end
#end
object { Buffers }
light_source { <-2.4,2.6,7.4>, rgb <.10,.14,.20>*.7 fade_distance 4 fade_power 2 }
#if (Part) light_source { <-1.6,3.9,.7>, rgb <1,.78,.50>*.8 fade_distance 2.4 fade_power 2 } #end
light_source { <PitX-.2,.2,5.0>, rgb <1,.07,.03>*.12 fade_distance .8 fade_power 2 }
