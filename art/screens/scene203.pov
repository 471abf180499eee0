/* bake
scene203         Written=0
scene203_text_*  on scene203  Written=1
*/
// Screen 203: the model on the bench, left half of a secret.
#declare HoodPower = 0; #declare ShelfPower = 0; #declare PendantPower = 0; #declare LampPower = .6;
#declare LampZ = -.215;
#include "chemistry.inc"
View(Placed(<.20,.30,-.82>, ModelAt), Placed(<0,.165,0>, ModelAt), 48)
ChemMood(Placed(<0,.17,0>, ModelAt), .33, .3) Focus(.5, .98)
ChemRoom()
#declare LampColor = <1,.8,.55>; Gleam(Placed(<-.45,.55,-.5>, ModelAt), Placed(<0,.15,0>, ModelAt), 1.2, 30)
#declare LampColor = Cold; Gleam(Placed(<.6,.4,-.15>, ModelAt), Placed(<0,.2,0>, ModelAt), .8, 30)
union { // the gas pipe's clamps are turned, and screwed
 #for (I,0,5)
  #for (K,0,1) torus { .0172,.0030 rotate z*90 translate <.203+I*.57+K*.029,1.13,-.04> } #end
  sphere { <.2175+I*.57,1.13,-.0575>, .0042 }
 #end
 texture { Brass } transform BenchAt
}
Hotspot("scene203Molecule", object { ModelThing })
