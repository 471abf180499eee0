/* bake
scene198
scene198_fumehood_sheet    on scene198  sprite 12 420x320  Sash=0..1
scene198_fumehood_open     on scene198  Sash=1
scene198_firecabinet_open  on scene198  Cabinet=1
scene198_sign_*            on scene198  Warned=1
scene198_ethanol           on scene198_firecabinet_open  Ethanol=1
scene198_shelf             on scene198  FlaskIn=3
scene198_flask_solo            on scene198_fumehood_open  FlaskIn=1 Mixed=0
scene198_flask_ethanol         on scene198_fumehood_open  FlaskIn=1 Mixed=1
scene198_flask_red             on scene198_fumehood_open  FlaskIn=1 Mixed=2
scene198_flask_sugarpotassium  on scene198_fumehood_open  FlaskIn=1 Mixed=3
scene198_flask_potassium       on scene198_fumehood_open  FlaskIn=1 Mixed=4
scene198_flask_sugar           on scene198_fumehood_open  FlaskIn=1 Mixed=5
scene198_flask_acid            on scene198_fumehood_open  FlaskIn=1 Mixed=6
scene198_light1            on scene198  lamp hood *.6
*/
// Screen 198: the fume hood (199), the fire cabinet (207) and the shelves at whose end the balance stands (208).
#declare CabinetPower = .8; #declare LampPower = 0; #declare TubesAfar = 1;
#include "chemistry.inc"
#include "fume_hood.inc"
View(<-.38,1.46,1.55>, <-1.17,1.08,5>, 72)
ChemMood(<-1.1,1.3,4.2>, 1.9, 1) AirGlow(Placed(CabinetBulb, FireAt), .4, Warm*.10)
ChemRoom() object { HoodInside }
Hotspot("scene198to199", object { HoodBody transform HoodAt })
Hotspot("scene198_fumehood_sheet", box { <.02,.90,-.84>, <HoodW-.02,1.66,-.77> transform HoodAt })
Hotspot("scene198to207", object { FireBody transform FireAt })
Hotspot("scene198to208", union { object { ScalesBench transform ScalesAt } object { ChemShelf1 transform ScalesAt } object { ChemShelf2 transform ScalesAt } })
FireLamps()
