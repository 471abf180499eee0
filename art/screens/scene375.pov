/* bake
scene375
*/
// Screen 375: her bed on the floor. No way leads here.
#include "console_post.inc"
#include "house_slipper.inc"
View(<-.86,1.24,2.52>, <-2.02,.17,4.58>, 62)
// From so near one sees the blanket's lining: it begins where the blanket is turned over, and ends in a hem
#declare Across = function(x,y) { x*(1.06+.09*sin(y*8.58+1)) }
#declare TurnedBy = function(x,y) { y*(1.34+.07*sin(x*10.56))-.98+.22*Across(x,y)-.03*sin(Across(x,y)*11) }
#declare LinedBlanket = pigment {
 average
 pigment_map {
  [2 function { min(.999,max(0,.434+TurnedBy(x,y))) } pigment_map {
   [.5 gradient y color_map {
    [.09 rgb PostBlanket] [.09 rgb <.50,.44,.31>] [.13 rgb <.50,.44,.31>] [.13 rgb PostBlanket] [.16 rgb PostBlanket]
    [.16 rgb <.50,.44,.31>] [.175 rgb <.50,.44,.31>] [.175 rgb PostBlanket]
   }]
   [.5 gradient y color_map { [.962 rgb <.30,.19,.10>] [.962 rgb PostBlanket*.55] [.966 rgb PostBlanket*.55] [.966 rgb PostBlanket] }]
  }]
  [1 granite scale .05 color_map { [0 rgb PostBlanket*.5] [1 rgb PostBlanket*1.4] }]
 }
}
#declare PostBed = union { object { PostBed }
 object { PostThrown pigment { LinedBlanket } translate <-PostHalf+.06,0,3.30>+.004*vnormalize(EyeAt-<-PostHalf+.6,0,4>) }
}
#declare PostMugs = union { object { PostMugs clipped_by { plane { -z, -4.27 } } }
 object { HouseSlipper(<.30,.20,.11>, .26) rotate y*108 translate <-1.50,0,4.05> }
 object { HouseSlipper(<.30,.20,.11>, .26) rotate y*82 translate <-1.45,0,4.17> }
}
PostHall() PostLamps()
