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
Neglect(.35, .6) LightPool(<-10.33,1.55,2.7>, .85, <1.1,1.05,.95>, <.45,.55,.7>) AirGlow(<-10.13,1.99,2.7>, .25, Warm*.25)
box { <-10.6,0,1>, <-10.38,2.6,4.2> texture { UpperWall rotate y*90 } } FloorMap()
union { object { Decal("upper_plan_near.svg", 1.16, .78) translate <.65,.46,-.0541> }
 cylinder { <.37,.982,-.245>, <.93,.982,-.245>, .016 pigment { rgb 1 } finish { emission <2,1.6,1> } no_shadow } // the tube in its lamp
 #for (I,0,3)
  object {
   Block(<-.004,-.004,-.054>, <.066,.066,0>, .004)
   texture { CastIron } translate <mod(I,2)*1.238,int(I/2)*.858,0>
  }
  object { Screw(.009) translate <.031+mod(I,2)*1.238,.031+int(I/2)*.858,-.054> }
 #end
 #for (I,0,1) cylinder { 0, x*.07, .007 rotate y*I*14 translate <.2+I*.1,.007,-.07> Matt(<.6,.58,.5>) } #end
 object { PinnedPaper(.19, .22, 64) translate <-.28,.5,0> }
 object { PinnedPaper(.17, .22, 3) translate <-.24,.22,0> }
 union { Drawing("landing_balloon.svg", .17, .20) sphere { <.085,.19,-.003>, .006 Plastic(<.05,.14,.3>) } rotate -z*2 translate <1.37,.56,-.004> }
 union { object { ClipBoard(6) } object { Drawing("landing_leak.svg", .21, .27) translate <.01,.01,-.0060> } scale .8 rotate -z*3 translate <1.37,.22,-.005> }
 object { WallCrack(.6, .7, 2) translate <-.15,.95,0> } transform MapAt }
#declare LampColor = <1,.82,.58>; Shine(<-9.98,1.95,2.7>, .9, .7) Shine(<-9.6,1.25,3>, .45, .6) NightFill(<-9.4,1.2,3.9>, 2, 1.2)
Hotspot("scene248Map", object { MapFrame transform MapAt })
HotspotGrown("scene248Coin", object { CoinThing transform MapAt }, .015)
