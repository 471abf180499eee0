// Yusra's post. Part 0: the console, its great glass showing what it measures, 1 the edge of its desk.
#include "console_hall.inc"
#ifndef (Part) #declare Part = 0; #end
#if (Part) View(<0,1.02,-1.1>, <0,.98,0>, 61.93) #else View(<.03,1.76,-1.96>, <.03,1.66,0>, 61.93) #end
#if (Part=0)
 ConsoleMachine(1)
 box { ConsoleGlassLo[0]-z*.001, ConsoleGlassHi[0]-z*.001 // a net of lines
  texture {
   pigment {
    average
    pigment_map {
     [1 gradient x scale .956/12 translate x*.478 color_map {
      [.965 rgb <.002,.010,.014>] [.97 rgb PostCyan*.22]
     } ] [1 gradient y scale .685/8 translate -y*.255 color_map { [.955 rgb <.002,.010,.014>] [.96 rgb PostCyan*.22] }]
    }
   }
   finish { diffuse .1 emission 1.5 }
  } translate ConsoleMiddle
  }
 object { PostWall(6.5) translate <-3.1,0,.55> }
 light_source { <0,1.42,-.35>, rgb PostCyan*.42 fade_distance .6 fade_power 2 area_light x*.8, y*.4, 3, 2 adaptive 0 }
 light_source { <-.4,2.9,-.5>, rgb PostCyan*.30 fade_distance 1 fade_power 2 }
 light_source { <1.9,2.3,-1.2>, rgb ArtifactPearl*.22 fade_distance 1.5 fade_power 2 }
 light_source { <-2,3,-3>, rgb <.03,.035,.045> shadowless }
#else
 object {
  Block(<-3,.80,-.45>, <-.12,.87,.5>, .016)
  texture {
   pigment { rgb <.09,.10,.105> }
   normal { bumps .05 scale .02 }
   finish { diffuse .8 specular .6 roughness .02 }
  }
 }
 object { Block(<-3,.70,-.42>, <-.16,.80,.5>, .01) Painted(<.10,.12,.125>) }
 #for (J,0,2)
  #for (I,0,11)
   object {
    Block(<-.02,0,-.018>, <.02,.018,.018>, .004)
    #if (Rnd()<.16) Glow(PostCyan*1.1) #else Plastic(<.10,.12,.125>) #end translate <-1.02+I*.05,.87,.10+J*.05>
   }
  #end
 #end
 light_source { <-.9,1.5,-.3>, rgb PostCyan*.8 fade_distance .6 fade_power 2 area_light x*.4, y*.4, 3, 3 adaptive 0 }
 light_source { <2,1.6,1.4>, rgb <1,.76,.73>*1.1 fade_distance 1.6 fade_power 2 }
#end
