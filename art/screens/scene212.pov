/* bake
scene212
*/
// Screen 212: the model on the desk, right half of a secret.
#include "chemical_store.inc"
View(Placed(<.10,.33,-.82>, ModelAt), Placed(<0,.175,0>, ModelAt), 46)
JarRoom()
Hotspot("scene212Molecule", object { ModelThing })
