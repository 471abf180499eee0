/* bake
scene201
scene201_hose               on scene201  Hose=1
scene201_slide              on scene201  Slide=1
scene201_flask_solo            on scene201  FlaskIn=2 Mixed=0
scene201_flask_ethanol         on scene201  FlaskIn=2 Mixed=1
scene201_flask_red             on scene201  FlaskIn=2 Mixed=2
scene201_flask_sugarpotassium  on scene201  FlaskIn=2 Mixed=3
scene201_flask_potassium       on scene201  FlaskIn=2 Mixed=4
scene201_flask_sugar           on scene201  FlaskIn=2 Mixed=5
scene201_blue_light         on scene201  lamp flame unlit *.9
scene201_flameanim__sheet   on scene201  lamp dance bare  sprite 16 70x190  Burning=0..1
scene201_boilanim__sheet    on scene201  lamp dance bare  sprite 16 150x330  Boils=0..1
scene201_light1             on scene201  lamp desk *.6
*/
// Screen 201: the bench with the burner (204), a note (202) and photographs (206).
#include "chemistry.inc"
View(Placed(<1.80,1.56,-2.25>, BenchAt), Placed(<1.74,1.24,0>, BenchAt), 64)
#if (Bare) #if (Burning>=0) object { BurnerFlame(Burning) transform BurnerAt } #end #if (Boils>=0) object { Boiling(Boils) translate BurnerFlask transform BurnerAt } #end
#else ChemRoom() #end
Hotspot("scene201Cupboards", object { LabBenchThing transform BenchAt })
Hotspot("scene201to202", union { object { NotePad } object { ModelThing } object { SlideThing } })
HotspotGrown("scene201to204", union { object { BurnerStand transform BurnerAt } object { LabFlask(0) translate BurnerFlask transform BurnerAt } }, .01)
Hotspot("scene201to206", object { CorkBoard })
Hotspot("scene201_flameanim__sheet", box { BurnerMouth-<.022,.005,0>, BurnerMouth+<.022,.11,.001> transform BurnerAt })
Hotspot("scene201_boilanim__sheet", box { BurnerFlask-<.1,0,0>, BurnerFlask+<.1,.44,.001> transform BurnerAt })
