/* bake
scene258
scene258_battery   on scene258  Batteries=1
*/
// Screen 258: what he said, on tape. The boxes are empty; batteries lie beside the recorder.
#include "observation.inc"
View(<.52,1.44,1.95>, <1.54,.89,2.74>, 58)
ObservationRoom()
HotspotGrown("scene258Boxes", object { ObsBoxes }, .01)
HotspotGrown("scene258Battery", object { ObsBatteries }, .02)
HotspotGrown("scene258Recorder", object { TapeRecorder rotate y*9 translate <.16,ObsTapeTop,.10> transform TapesAt }, .005)
