/* bake
scene248
scene248_map_*           on scene248  MapNames=1
scene248_coin            on scene248  Coin2=1
*/
// Screen 248: the map of the second level, and a coin that somebody left on its frame.
#include "kit.inc"
#include "landing.inc"
View(<-8.85,1.36,2.76>, <-10.4,1.345,2.70>, 66)
box { <-10.6,0,1>, <-10.38,2.6,4.2> texture { UpperWall rotate y*90 } } FloorMap()
#declare LampColor = <1,.80,.55>; Shine(<-9.3,1.9,2.45>, .95, .9)
Hotspot("scene248Map", object { MapFrame transform MapAt })
HotspotGrown("scene248Coin", object { CoinThing transform MapAt }, .015)
