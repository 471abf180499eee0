/* bake
scene258
scene258_battery   on scene258  Batteries=1
*/
// Screen 258: what he said, on tape. The boxes are empty; batteries lie beside the recorder.
#include "observation.inc"
View(<.62,1.36,2.22>, <1.60,.95,2.70>, 62)
ObservationRoom()
HotspotGrown("scene258Boxes", object { ObsBoxes }, .01)
HotspotGrown("scene258Battery", object { ObsBatteries }, .02)
HotspotGrown("scene258Recorder", object { TapeRecorder rotate y*9 translate <.16,ObsTapeTop,.10> transform TapesAt }, .005)
