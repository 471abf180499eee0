/* bake
scene152
scene152_area1          on scene152  Dirt=3
scene152_area2          on scene152  Dirt=28
scene152_text_*         on scene152  Words=4
scene152_bulkhead_open  on scene152  BulkheadUp=1
scene152_door_open      on scene152  Section3=1
scene152_light1          on scene152  lamp mast7
scene152_light2          on scene152  lamp bays
scene152_light3          on scene152  lamp section3
*/
// Screen 152: where the road ends. Left the parking bays (153), ahead the bulkhead (165).
#include "bulkhead.inc"
#declare Ripples = .006;
#include "cavern_near.inc"
// Near by it was laid anew, and is dry but for one wet patch. It lies where the lit windows are mirrored: elsewhere
// it would read as a hole or a shadow
#declare Wet = function(x,z) { 1.05-pow((x-.75)/2.3,2)-pow((z-121.9)/2.7,2)+.9*(f_noise3d(x*.7,3,z*.6)-.5)+.28*(f_noise3d(x*2.6,5,z*1.9)-.5)+.08*(f_noise3d(x*11,7,z*9)-.5) }
#declare WetRoad = texture {
 pigment { granite scale .18 color_map { [0 rgb <.018,.021,.026>] [1 rgb <.032,.036,.042>] } }
 normal { bumps .0022 scale <.5,1,1.5> } finish { diffuse .7 specular .5 roughness .012 reflection { .06, .75 falloff 2.2 } }
}
#declare NewRoad = texture { function { min(.99,max(0,.5*Wet(x,z))) } texture_map { [.12 DryRoad] [.26 DampRoad] [.36 DampRoad] [.42 WetRoad] } }
#declare Road = union { object { Road scale <-1,1,1> } object { Block(<-3.99,-.1,100>, <3.99,.0615,124.7>, .003) texture { NewRoad } }
 box { <-4,0,124.67>, <4,.0618,124.74> pigment { rgb .012 } finish { diffuse .7 } } } // the joint is sealed with tar
#include "bays_left.inc"
View(<.6,4.4,109>, <-4.4,3.4,133>, 64) Neglect(.7, 3)
LightPool(Placed(<0,1,5>,BaysAt), 17, <1.2,1.12,1>, <.62,.70,.88>)
AirGlow(<-3.55,7.8,127>, 1.8, RoadLight*.16) AirGlow(<-3.55,7.8,142>, 1.8, RoadLight*.14) AirGlow(Placed(<-1.2,1.8,-.6>,CabinAt), 2.4, Amber*.10)
CavernEnd() TheBays() union { BaysLeft() object { SpiltPaint } transform BaysAt }
CavernEndLamps()
RoadBlock()
// The lit windows as that water shows them: drawn out, without their frames
#for (I,0,1)
 box { <-1,-1,0>, <1,1,.001>
  pigment { function { min(.99,max(0,(1-x*x)*(1-y*y))) } color_map { [0 rgbt <1,.60,.24,1>] [.7 rgbt <1,.64,.28,.30>] } } finish { diffuse 0 emission .50*LampOn }
  scale <.85,1.25,1> translate <.69+I*1.63,17.3,171.3> no_image no_shadow no_radiosity }
#end
// A cart braked here, and swerved
#macro Skid(X)
 #local N = 40; #local P = array[N+1]; #for (I,0,N) #local T = I/N; #local P[I] = <X+.55*sin(T*3.4)-1.3*T*T,.0640,118+17*T>; #end
 mesh { #for (I,0,N-1) #local W = x*.095;
   triangle { P[I]-W, P[I]+W, P[I+1]+W } triangle { P[I]-W, P[I+1]+W, P[I+1]-W } #end
  pigment { bozo turbulence .4 octaves 4 scale <.07,1,1.6> color_map { [.25 rgbt <.008,.008,.009,.25>] [.75 rgbt <.010,.010,.011,.80>] } } finish { diffuse .7 specular .2 roughness .04 }
  no_shadow #if (Far) no_image #end }
#end
Skid(1.55) Skid(2.85)
// The block's lamp finds the stripes below it, and the gravel
#if (LampOn) light_source { <-5.75,1.15,119.35>, rgb <1,.52,.12>*1.9 shadowless fade_distance 1.1 fade_power 2 } #end
// So far away, the lamp beside section 3 needs a glow and a pool of its own to be seen
Called("section3") #if (LampOn) light_source { Placed(<3.45,3.6,-2.1>, Section3At), rgb <1,.74,.44>*5 shadowless fade_distance 2.2 fade_power 2 } #end LampDone()
sphere { Placed(<3.45,4.13,-1.75>, Section3At), .17 pigment { rgb .6 } finish { emission LampOn*<2.4,1.8,1.0> } no_shadow no_radiosity }
AirGlow(Placed(<3.45,4.1,-1.9>, Section3At), 1.5, <1,.74,.44>*.30)
HotspotArea("scene152to153", Placed(<-7,0,-1.5>,BaysAt), Placed(<7,3,13.5>,BaysAt)) // with the cart at the road's edge
HotspotArea("scene152to165", <-17,0,171>, <18,11,171.1>)
