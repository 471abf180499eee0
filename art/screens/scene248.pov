/* bake
scene248
scene248_map_*           on scene248  MapNames=1
scene248_coin            on scene248  Coin2=1
*/
// Screen 248: the map of the second level, and a coin that somebody left on its frame.
#include "kit.inc"
#include "landing_near.inc"
#declare CoinThing = object { CoinThing no_shadow } // so near the wall its soft shadow would be loose grains
View(<-8.72,1.42,3.08>, <-10.4,1.51,2.70>, 66)
Neglect(.35, .6) LightPool(<-10.33,1.55,2.7>, .85, <1.1,1.05,.95>, <.66,.66,.58>) AirGlow(<-10.13,1.99,2.7>, .25, Warm*.25)
box { <-10.6,0,1>, <-10.38,2.6,4.2> texture { UpperWall rotate y*90 } } FloorMap()
union { object { RoundMap } object { Decal("upper_plan_near.svg", 1.16, .78) translate <.65,.46,-.0541> }
 #for (I,0,3)
  object {
   Block(<-.004,-.004,-.054>, <.066,.066,0>, .004)
   texture { CastIron } translate <mod(I,2)*1.238,int(I/2)*.858,0>
  }
  object { Screw(.009) translate <.031+mod(I,2)*1.238,.031+int(I/2)*.858,-.054> }
 #end
 #for (I,0,1) cylinder { 0, x*.07, .007 rotate y*I*14 translate <.2+I*.1,.007,-.07> Matt(<.6,.58,.5>) } #end
 object { WallCrack(.6, .7, 2) translate <-.15,.95,0> } transform MapAt }
#declare LampColor = <1,.82,.58>; Shine(<-9.98,1.95,2.7>, .9, .7) Shine(<-9.6,1.25,3>, .45, .6) NightFill(<-9.4,1.2,3.9>, 2, .6)
Hotspot("scene248Map", box { <0,0,-.05>, <1.3,.92,0> transform MapAt })
Hotspot("scene248Posters", box { <-.29,.20,0>, <-.06,.74,.001> transform MapAt })
Hotspot("scene248Drawings", box { <1.36,.20,0>, <1.57,.77,.001> transform MapAt })
HotspotGrown("scene248Coin", object { CoinThing transform MapAt }, .015)
