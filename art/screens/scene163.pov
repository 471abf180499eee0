/* bake
scene163
scene163_pages2         on scene163  OpenSheet=2
scene163_pages3         on scene163  OpenSheet=3
scene163_key1_unturned  on scene163  Key1=1
scene163_key1_turned    on scene163  Key1=2
scene163_key2_unturned  on scene163  Key2=1
scene163_key2_turned    on scene163  Key2=2
scene163_button         on scene163  Pushed=2
scene163_broom          on scene163  Broom=1
scene163_light1         on scene163  lamp desk *.4
*/
// Screen 163: the telephonists' cabin from its door. Ahead the wall of telephones (144), left a broom.
#include "telephones_near.inc"
View(<1.25,1.62,.12>, <-.42,1.30,BackZ>, 72) Neglect(.6, .9)
LightPool(<-.2,1.2,BackZ-.5>, 1.7, <1.18,1.12,1.04>, <.42,.58,.88>)
AirGlow(<-.25,1.98,2.35>, .3, Warm*.22)
TelephoneCabin() CabinLights() PadFinery() NightFill(<-.9,.55,1.5>, 1.6, 1.0)
object { Pictogram(14, .066, <.03,.035,.04>) translate <.055,.078,-.0042> transform PadAt }
HotspotArea("scene163to144", <-2.4,1.0,BackZ-.1>, <1.6,2.5,BackZ-.09>)
HotspotGrown("scene163ControlConsole", Console, .005)
HotspotGrown("scene163Broom", CabinBroom, .01)
