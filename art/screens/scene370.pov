/* bake
scene370                twin
scene370_chemposter_*   on scene370  Written=1
*/
// Screen 370: the chemists' poster: what six chemicals have in common with the buttons of the pipe shut-off.
#include "great_lab_near.inc"
View(Placed(<3.27,1.67,-1.32>, CornerAt), Placed(<3.27,1.655,0>, CornerAt), 60)
GreatLab() CornerFinery()
CornerLight(.68) CandleLight(.5)
