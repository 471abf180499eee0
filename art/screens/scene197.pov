/* bake
scene197
scene197_sign_*           on scene197  Warned=1
scene197_fumehood_open    on scene197  Sash=1
scene197_firecabinet_open on scene197  Cabinet=1
scene197_hose             on scene197  Hose=1
scene197_flame            on scene197  Burning=.3
scene197_flask            on scene197  FlaskIn=3
scene197_tray             on scene197  Lump=7
scene197_scale            on scene197  Lump=7 OnPan=1
scene197_flask1_solo            on scene197_fumehood_open  FlaskIn=1 Mixed=0
scene197_flask1_ethanol         on scene197_fumehood_open  FlaskIn=1 Mixed=1
scene197_flask1_red             on scene197_fumehood_open  FlaskIn=1 Mixed=2
scene197_flask1_sugarpotassium  on scene197_fumehood_open  FlaskIn=1 Mixed=3
scene197_flask1_potassium       on scene197_fumehood_open  FlaskIn=1 Mixed=4
scene197_flask1_sugar           on scene197_fumehood_open  FlaskIn=1 Mixed=5
scene197_flask1_acid            on scene197_fumehood_open  FlaskIn=1 Mixed=6
scene197_flask2_solo            on scene197  FlaskIn=2 Mixed=0
scene197_flask2_ethanol         on scene197  FlaskIn=2 Mixed=1
scene197_flask2_red             on scene197  FlaskIn=2 Mixed=2
scene197_flask2_sugarpotassium  on scene197  FlaskIn=2 Mixed=3
scene197_flask2_potassium       on scene197  FlaskIn=2 Mixed=4
scene197_flask2_sugar           on scene197  FlaskIn=2 Mixed=5
scene197_light1           on scene197  lamp hood *.6
scene197_light2           on scene197  lamp desk *.6
*/
// Screen 197: the chemistry laboratory, as one enters. Ahead the fume hood and the balance (198), on the right the burner (201).
#declare CabinetPower = .7;
#include "chemistry.inc"
#include "fume_hood.inc"
View(<-1.35,1.32,.12>, <.50,1.06,5>, 74)
ChemMood(<.5,1,3.6>, 2.6, 1) AirGlow(<.45,2.05,3.15>, .7, Warm*.16)
ChemRoom() object { HoodInside } object { Still }
#if (!Cabinet & !Warned) object { Pictogram(7, .125, <.34,.04,.015>) translate <.48,1.602,-FireD-.0395> transform FireAt } #end
Hotspot("scene197to198", union {
 object { HoodBody transform HoodAt }
 object { ScalesBench transform ScalesAt }
 object { ChemShelf1 transform ScalesAt }
 object { ChemShelf2 transform ScalesAt }
})
Hotspot("scene197to201", union { object { LabBenchThing transform BenchAt } object { CorkBoard } })
Hotspot("scene197Knitting", object { Stool })
FireLamps()
Hotspot("scene197Cabinet", object { FireBody transform FireAt })
