/* bake
scene321
scene321_text_*   on scene321  Written=1
*/
// Screen 321: the protocol on the desk. Each line is a day, and a breath.
#include "surgery_near.inc"
View(Placed(<-.01,-.17,-.46>, ObsPageAt), Placed(<.004,.030,0>, ObsPageAt), 56)
Neglect(.25, .2)
ObsInside() object { DeskClutter } ObsDeskLamp(.2)
#declare LampColor = <1,.80,.52>; Gleam(Placed(<.42,.10,-.27>, ObsPageAt), Placed(<-.04,.02,0>, ObsPageAt), 1.7, 40)
#declare LampColor = <.40,.62,1>; Shine(Placed(<-.45,-.2,-.25>, ObsPageAt), .9, .45)
