/* bake
scene108
scene108_dooropen        on scene108  Office=1
scene108_elevatoropen    on scene108  Lift=1
scene108_plank1          on scene108  Plank1=1
scene108_fuseboxopen     on scene108  FuseBoxOpen=1
scene108_plank2          on scene108  Plank2=1
scene108_lightblink      on scene108_plank2  lamp stutter
scene108_light1          on scene108  lamp orange *.4
scene108_light2          on scene108  lamp far *.4
*/
// Screen 108: the second level. Left the hall to the storage room (109), ahead a chasm (130) and what lies beyond it.
#include "kit.inc"
#include "landing_near.inc"
#undef TornWall
#macro TornWall(X, From, To, Kind) // from the side one sees long, calm lines where it broke off with the floor
 #local S = seed(Kind); #local N = 12;
 prism {
  linear_sweep linear_spline 0, .25, N+4, <From,2.75>, <To,2.75>
  #for (I,N,0,-1) , <From+(To-From)*I/N,-.16+.14*rand(S)> #end
  , <From,2.75>
  matrix <0,0,1, 1,0,0, 0,1,0, select(X,X,X-.25),0,0> texture { TornSide }
 }
#end
#declare RawConcrete = texture { // from so far a rough grey: each pebble alone would glitter
 pigment { granite scale .18 color_map { [.1 rgb <.075,.072,.065>] [.5 rgb <.145,.138,.124>] [.9 rgb <.22,.21,.19>] } }
 normal { granite .4 scale .2 } finish { diffuse .9 }
}
View(<1.0,1.62,-1.45>, <-.38,.72,4.6>, 80)
Neglect(.65, 1) LightPool(<-.9,.8,3.4>, 2.8, <1.05,1,.95>, <.5,.62,.85>) AirBeam(<.3,3.7,6.6>, <.1,-1,7>, 24, <.05,.09,.1>)
ChasmCorridor() WestWalls() CorridorLights() CorridorNear() ChasmNear() LobbyNear()
object { Block(<-1.8,2.375,4.15>, <1.8,2.46,4.4>, .01) texture { UpperCeiling } } // the last beam is deeper: a sliver of the tube behind it would look like a hole
#declare LampColor = <1,.74,.42>; Pendant(<-.3,2.05,1.9>, <.42,.14,.03>, 0, 1.3) AirBeam(<-.3,2.05,1.9>, <-.3,0,1.9>, 40, LampColor*.1)
HotspotArea("scene108to109", <-1.85,0,1.5>, <-1.8,2.25,3.9>)
HotspotShape("scene108to130", array[5] { <-1.7,2.5,EndZ>, <1.8,2.5,EndZ>, <1.8,.4,TornZ>, <1.8,-.8,TornZ>, <-1.7,-.3,ChasmZ.x> })
HotspotArea("scene108Suitcases", <1.4,0,-1>, <1.75,.6,2.3>)
Hotspot("scene108Trolley", object { LuggageCart translate <-1.7,0,.2> })
Hotspot("scene108Case", object { Suitcase(.55, .4, .16, <.06,.12,.14>) rotate x*90 rotate y*35 translate <.45,.17,1.55> })
HotspotArea("scene108Board", <1.78,1.4,.8>, <1.8,2.0,1.7>)
