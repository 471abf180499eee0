/* bake
scene321
scene321_text_*   on scene321  Written=1
*/
// Screen 321: the protocol on the desk. Each line is a day, and a breath.
#include "observation.inc"
View(Placed(<.01,-.06,-.50>, ObsPageAt), Placed(<.004,.040,0>, ObsPageAt), 41)
ObservationRoom()
