// The hall of the train, from behind its two buffers. Burning: how many burn, 0 to 3. Part 1: the buffers alone.
// Coming: 1 when the lamps of a train light its tunnel.
#include "train_room.inc"
#ifndef (Burning) #declare Burning = 0; #end
#ifndef (Part) #declare Part = 0; #end
#ifndef (Coming) #declare Coming = 0; #end
View(<-2.35,.95,8.1>, <-2.95,-.35,0>, 61.93)
#declare Mouth = union { cylinder { <PitX,1.1,-20>, <PitX,1.1,-3.9>, 1.95 } box { <PitX-1.95,PitY-.1,-20>, <PitX+1.95,1.1,-3.9> } }
#if (Part=0)
 difference { object { Hall } object { Mouth texture { Dark } } } object { Ribs } object { Edge } object { WaitingPlace } object { Luggage } object { Wiring }
 difference {
  cylinder { <PitX,1.1,-4.05>, <PitX,1.1,-3.86>, 2.2 }
  cylinder { <PitX,1.1,-5>, <PitX,1.1,-3>, 1.95 }
  box { <-9,-9,-9>, <9,1.1,9> }
  Painted(<.30,.20,.05>)
 }
 object { Drawing("chalk_train.svg", 3.2, 1.6) no_shadow rotate x*90 rotate y*168 translate <1.6,.0015,2.6> }
 object { Track(-70, 6.35) translate <PitX,PitY-.02,0> }
 #if (Coming)
  difference {
   box { <PitX-3,PitY-1,-70>, <PitX+3,4,-5> }
   cylinder { <PitX,1.1,-71>, <PitX,1.1,-4>, 1.95 }
   box { <PitX-1.95,PitY-.1,-71>, <PitX+1.95,1.1,-4> }
   texture { BareWall }
  }
  #for (I,0,3)
   light_source { <PitX,PitY+1.6,-9-I*13>, rgb <1,.80,.52>*.22 fade_distance 4 fade_power 2 }
  #end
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
