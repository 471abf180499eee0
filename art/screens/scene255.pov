/* bake
scene255          Pane0=2
scene255_key      on scene255  Key=1
scene255_text_*   on scene255  Written=1
*/
// Screen 255: the whiteboard in the observation room, through the glass. Its crosses open the filing cabinet of the reception.
#declare ObsNear = 1;
#include "surgery_near.inc"
#include "whiteboard_near.inc"
#include "observation_chairs.inc"
View(PaneAt+<.22,.62,.02>, PaneAt+<2.25,.34,1.28>, 54) // a nose against the glass
Neglect(.35, .6)
AirGlow(Placed(Placed(ObsLampAt+y*.24, ObsDeskAt), ObsFromSurgery), .15, Warm*.12)
LightPool(Placed(Placed(<.9,.4,0>, ObsBoardAt), ObsFromSurgery), .9, <1,.95,.88>, <.5,.68,1>)
Surgery()
HotspotGrown("scene255Key", object { ObsKeyThing transform ObsFromSurgery }, .015)
