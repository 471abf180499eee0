/* bake
scene144
scene144_doorsign_*     on scene144  Named=1
scene144_pages2         on scene144  OpenSheet=2
scene144_pages3         on scene144  OpenSheet=3
scene144_key1_unturned  on scene144  Key1=1
scene144_key1_turned    on scene144  Key1=2
scene144_key2_unturned  on scene144  Key2=1
scene144_key2_turned    on scene144  Key2=2
scene144_button         on scene144  Pushed=2
*/
// Screen 144: before the wall of telephones. Right the pad of the bulkhead (161), beside it a map (269).
#include "telephones_near.inc"
View(<.9,1.52,1.5>, <.38,1.36,BackZ>, 68) Neglect(.55, .7)
LightPool(<.35,1.3,BackZ-.2>, 1.0, <1,1.05,1.1>, <.4,.6,.95>)
TelephoneCabin() CabinLights() PadFinery()
#if (LampOn) // a little for the telephones that no lamp reaches
 light_source {
  <-1.0,2.25,2.2>, rgb <.52,.62,.80>*.85 spotlight point_at <-1.15,2.15,BackZ> radius 16 falloff 40 shadowless fade_distance 1 fade_power 2
 }
#end
HotspotArea("scene144Telephone", <-1.2,1.1,BackZ-.1>, <.40,2.5,BackZ-.09>)
HotspotGrown("scene144Console", Console, .005)
HotspotGrown("scene144to161", object { BulkheadPad transform PadAt }, .015)
HotspotGrown("scene144to269", object { MapBoard transform MapBoardAt }, .012)
