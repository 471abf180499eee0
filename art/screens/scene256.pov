/* bake
scene256                  Key=0
scene256_text_*           on scene256  Written=1
scene256_window_sprayed   on scene256  Glazing=1
scene256_window_clean     on scene256  Glazing=2
scene256_key              on scene256  Key=1
scene256_battery          on scene256  Batteries=1
scene256_light1           on scene256  lamp desk *.35
scene256_light2           on scene256  lamp glass *.35
scene256_light3           on scene256  lamp tapes *.35
*/
// Screen 256: the observation room as one enters it: the desk (257) on the left, chairs at the glass, tapes (258) on the right.
#declare ObsNear = 1;
#include "surgery_near.inc"
#include "whiteboard_near.inc"
#include "observation_chairs.inc"
View(<.40,1.44,-1.35>, <-.06,.82,3>, 61)
Neglect(.4, 1) LightPool(<0,1,2.8>, 2.4, <1.4,1.4,1.45>, <.9,1,1.3>) AirGlow(ObsPane+<.85,.65,-.1>, .9, <.06,.11,.08>) AirGlow(TapeLampAt, .2, Warm*.3)
ObservationRoom()
Hotspot("scene256Chairs", object { ObsChairs })
HotspotGrown("scene256Slippers", object { ObsTheirSlippers }, .02)
HotspotGrown("scene256to257", union { object { ObsDesk } object { ObsBooks } object { WhiteboardFrame transform ObsBoardAt } }, 0)
HotspotGrown("scene256to258", union { object { TapeShelf } object { HungTapes } }, 0)
