/* bake
scene203         Written=0
scene203_text_*  on scene203  Written=1
*/
// Screen 203: the model on the bench, left half of a secret.
#declare HoodPower = 0; #declare ShelfPower = 0; #declare PendantPower = 0; #declare LampPower = .6;
#declare LampZ = -.215;
#include "handled_atoms.inc"
#include "chemistry.inc"
View(Placed(<.20,.30,-.82>, ModelAt), Placed(<0,.165,0>, ModelAt), 48)
ChemMood(Placed(<0,.17,0>, ModelAt), .33, .3) Focus(.5, .98)
ChemRoom()
// One light, as from the lamp's shade; the window of the door leaves a cold edge
#declare LampColor = <1,.74,.44>; Gleam(Placed(<-.40,.42,-.36>, ModelAt), Placed(<.02,.13,0>, ModelAt), 1.9, 44)
#if (LampOn) light_source { Placed(<.7,.45,.05>, ModelAt), rgb Cold*.22 shadowless } #end
union { // what was spilt here, and only half wiped away
 object { Blot(.085, <.022,.012,.008>, .85, 4) translate <-.17,0,-.09> } object { Blot(.055, <.30,.26,.19>, .6, 7) translate <.135,.0002,-.085> }
 object { CupRing(.036, <.030,.015,.009>) translate <-.165,.0004,-.10> } object { CupRing(.036, <.030,.015,.009>) translate <-.13,.0006,-.125> }
 object { Sprinkled(.050, 420, .0009, 5) Matt(<.50,.45,.35>) translate <.130,.0004,-.085> }
 object { Scores(<-.35,-.30,0>, <.25,-.05,0>, 18, .04, 9) rotate x*90 translate y*.0005 }
 transform ModelAt
}
union { // the gas pipe's clamps are turned, and screwed
 #for (I,0,5)
  #for (K,0,1) torus { .0172,.0030 rotate z*90 translate <.203+I*.57+K*.029,1.13,-.04> } #end
  sphere { <.2175+I*.57,1.13,-.0575>, .0042 }
 #end
 texture { Brass } transform BenchAt
}
Hotspot("scene203Molecule", object { ModelThing })
