/* bake
scene370                twin
scene370_chemposter_*   on scene370  Written=1
*/
// Screen 370: the chemists' poster: what six chemicals have in common with the buttons of the pipe shut-off.
#include "great_lab_feast.inc"
View(Placed(<3.02,1.70,-1.40>, CornerAt), Placed(<3.33,1.69,0>, CornerAt), 62)
Neglect(.2, .5) LightPool(Placed(<3.25,1.75,0>, CornerAt), .75, <.9,.95,1.05>, <.5,.56,.68>)
Feast()
