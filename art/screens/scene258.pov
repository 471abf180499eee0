/* bake
scene258
scene258_battery   on scene258  Batteries=1
*/
// Screen 258: what he said, on tape. The boxes are empty; batteries lie beside the recorder.
#include "surgery_near.inc"
View(<.80,1.30,2.22>, <1.62,.93,2.66>, 64)
Neglect(.45, .35) AirGlow(TapeLampAt, .18, Warm*.35)
ObservationRoom()
HotspotGrown("scene258Boxes", box { 0, <.24,.10,.20> rotate y*-7 translate <.60,ObsTapeTop,.20> transform TapesAt }, .01)
HotspotGrown("scene258MoreBoxes", box { 0, <.22,.06,.42> translate <.98,ObsTapeTop,.05> transform TapesAt }, .01)
HotspotGrown("scene258Battery", object { ObsBatteries }, .02)
HotspotGrown("scene258Recorder", object { TapeRecorder rotate y*9 translate <.16,ObsTapeTop,.10> transform TapesAt }, .005)
