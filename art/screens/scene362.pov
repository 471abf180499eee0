/* bake
scene362
scene362_poster_cb      on scene362  ColorBlind=1
scene362_bin_open       on scene362  Bin=1
scene362_paper          on scene362_bin_open  BinHolds=1
scene362_ladle          on scene362  Ladle=1
scene362_paper_placed   on scene362  MapSheets=2
scene362_light1         on scene362  lamp column *.42
scene362_light2         on scene362  lamp corner *.42
*/
// Screen 362: between the window (385) and the corner with the map (366).
#include "great_lab_hall.inc"
View(<-1.0,1.58,3.6>, <2.75,1.45,12.4>, 60)
GreatLab() object { LabSky } object { LabPapered } object { LabTaken }
Called("column") LabLight(1, 13.6, .5)
Called("corner") CornerLight(1.3)
Hotspot("scene362to385", object { LabWindowFrame })
HotspotGrown("scene362to366", object { LabCorner }, .01)
Hotspot("scene362Gramophone", object { Gramophone transform GramophoneAt })
