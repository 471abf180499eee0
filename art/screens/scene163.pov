/* bake
scene163
scene163_doorsign_*     on scene163  Named=1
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
LightPool(<-.35,1.3,BackZ-.5>, 2.0, <1.18,1.12,1.04>, <.46,.60,.86>)
AirGlow(<-.25,1.98,2.35>, .2, Warm*.10)
TelephoneCabin() CabinLights()
Called("desk") #if (LampOn) light_source { <-.7,1.95,2.0>, rgb <1,.66,.34>*.55 shadowless fade_distance 1 fade_power 2 } #end LampDone() // from the desk to the upper rows
lathe { // its shade is spun from one sheet
 cubic_spline 8, <0,.150>, <.030,.138>, <.065,.122>, <.125,.092>, <.178,.046>, <.2095,-.021>, <.205,-.021>, <.15,.02>
 pigment { rgb <.065,.105,.065> } finish { diffuse .8 specular .5 roughness .03 } no_shadow no_radiosity translate <-.25,2.02,2.35>
}
 PadFinery() NightFill(<-.9,.55,1.5>, 1.6, 1.0)
HotspotArea("scene163to144", <-2.4,1.0,BackZ-.1>, <1.6,2.5,BackZ-.09>)
HotspotGrown("scene163ControlConsole", Console, .005)
HotspotGrown("scene163Broom", CabinBroom, .01)
