// The car on the road at dusk, from behind.
#include "kit.inc"
#include "car.inc"
View(<0,5,0>, <0,.75,35>, 11.42)
#declare CarLit = 1; object { Car(<.20,.04,.03>, 0, 1) translate z*35 }
light_source { <-300,170,-120>, rgb <.10,.15,.27> parallel point_at 0 }
light_source { <0,400,0>, rgb <.035,.05,.085> shadowless }
