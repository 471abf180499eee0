/* bake
scene212
*/
// Screen 212: the model on the desk, right half of a secret.
#include "chemical_store.inc"
View(Placed(<.14,.30,-.82>, ModelAt), Placed(<0,.17,0>, ModelAt), 48)
StoreMood(Placed(<0,.17,0>, ModelAt), .4, .3) AirGlow(Placed(<.63,.92,.52>, DeskAt), .2, <.3,.16,.03>) Focus(.5, 1)
JarRoom()
#declare LampColor = <1,.76,.46>; Gleam(Placed(<.5,.55,-.45>, ModelAt), Placed(<0,.12,0>, ModelAt), 1.5, 34)
Hotspot("scene212Molecule", object { ModelThing })
