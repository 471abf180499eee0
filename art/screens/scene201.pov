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
#declare HoodPower = 0; #declare ShelfPower = 0; #declare PendantPower = .9;
#include "chemistry.inc"
#include "spent_matches.inc"
View(Placed(<2.15,1.52,-2.1>, BenchAt), Placed(<1.72,1.33,0>, BenchAt), 64)
ChemMood(Placed(<1.7,1.15,-.3>, BenchAt), 1, .6)
#if (Bare)
 #if (Burning>=0) object { BurnerFlame(Burning) transform BurnerAt } #end
 #if (Boils>=0) object { Boiling(Boils) translate BurnerFlask transform BurnerAt } #end
#else ChemRoom() object { SpentMatches } object { Pencil(<.04,.14,.08>) rotate -y*68 translate <2.02,.92,-.59> transform BenchAt }
 #declare LampColor = <1,.76,.48>; Gleam(Placed(<.9,2.3,-1.1>, BenchAt), Placed(<1.3,1.25,-.1>, BenchAt), 1.5, 42) #end
Hotspot("scene201Cupboards", box { <0,0,-.75>, <BenchW,.88,-.69> transform BenchAt })
Hotspot("scene201to202", union { object { NotePad } object { ModelThing } object { SlideThing } })
HotspotGrown("scene201to204", union { object { BurnerStand transform BurnerAt } object { LabFlask(0) translate BurnerFlask transform BurnerAt } }, .01)
Hotspot("scene201to206", object { CorkBoard })
Hotspot("scene201_flameanim__sheet", box { BurnerMouth-<.022,.005,0>, BurnerMouth+<.022,.11,.001> transform BurnerAt })
Hotspot("scene201_boilanim__sheet", box { BurnerFlask-<.1,0,0>, BurnerFlask+<.1,.44,.001> transform BurnerAt })
