/* bake
scene203
*/
// Screen 203: the model on the bench, left half of a secret.
#include "chemistry.inc"
View(Placed(<.10,.33,-.82>, ModelAt), Placed(<0,.175,0>, ModelAt), 46)
ChemRoom()
Hotspot("scene203Molecule", object { ModelThing })
