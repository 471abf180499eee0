/* bake
scene257
scene257_window_sprayed   on scene257  Glazing=1
scene257_window_clean     on scene257  Glazing=2
scene257_key              on scene257  Key=1
scene257_text_*           on scene257  Written=1
*/
// Screen 257: the desk of those who watched: a protocol (321), a key, and a whiteboard that they held to be read through the glass.
#declare ObsNear = 1;
#include "surgery_near.inc"
#include "whiteboard_near.inc"
#include "observation_chairs.inc"
View(<.30,1.52,1.16>, <-1.55,1.15,2.44>, 62)
Neglect(.35, .6) LightPool(Placed(<.8,1.05,.4>, ObsDeskAt), 1.1, <1.2,1.22,1.3>, <.7,.95,1.4>) AirGlow(Placed(ObsLampAt+y*.24, ObsDeskAt), .15, Warm*.12)
ObservationRoom()
HotspotGrown("scene257Desk", union { object { ObsDesk } object { ObsBooks } }, 0)
HotspotGrown("scene257WhiteBoard", object { WhiteboardFrame transform ObsBoardAt }, 0)
HotspotGrown("scene257Key", object { ObsKeyThing }, .015)
HotspotGrown("scene257to321", object { ObsPage }, .01)
