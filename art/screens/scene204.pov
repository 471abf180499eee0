/* bake
folder scenes/scene204_assets
scene204
scene204_hose                  on scene204  Hose=1
scene204_flask_solo            on scene204  FlaskIn=2
scene204_flask_sugar           on scene204  FlaskIn=2 Mixed=5
scene204_flask_potassium       on scene204  FlaskIn=2 Mixed=4
scene204_flask_sugarpotassium  on scene204  FlaskIn=2 Mixed=3
scene204_flask_ethanol         on scene204  FlaskIn=2 Mixed=1
scene204_flask_red             on scene204  FlaskIn=2 Mixed=2
scene204_flask_acid            on scene204  FlaskIn=2 Mixed=6
scene204_blue_light            on scene204  lamp flame unlit
scene204_flame_anim_sheet      on scene204  lamp burner bare  sprite 20 120x270  Burning=0..0.95
scene204_boilanim__sheet       on scene204_flask_red  lamp boil bare  sprite 20 290x420  Boils=0..0.95
*/
// Close-up 204: the burner. Somebody lit it with matches, until the last one.
#ifndef (FlaskIn) #declare FlaskIn = 0; #end
#declare FlaskHere = (FlaskIn=2 & !Far); // it comes and goes, and so leaves neither dirt nor a shadow that the flame would show
#declare FlaskIn = 0;
#declare HoodPower = 0; #declare ShelfPower = 0; #declare PendantPower = 0; #declare LampPower = .6;
#include "chemistry.inc"
#include "spent_matches.inc"
View(Placed(<-.26,.42,-1.04>, BurnerAt), Placed(<-.12,.215,0>, BurnerAt), 61)
Neglect(.45, .3) LightPool(Placed(<-.10,.17,0>, BurnerAt), .38, <1.5,1.34,1.12>, <.40,.52,.68>) AirGlow(Placed(<0,.24,.05>, BurnerAt), .20, Warm*.10)

// Bubbles rise and burst at the surface
#macro BoilingNear(T)
 #local S = seed(41); union {
  #for (I,0,33) #local A = 2*pi*rand(S); #local R = .074*sqrt(rand(S)); #local U = mod(T+rand(S),1);
   sphere {
    <R*cos(A)*(1-.42*U),.012+.086*U,R*sin(A)*(1-.42*U)-.012>, .0025+.0065*U
    pigment { rgbt <1,1,1,.6> }
    finish { diffuse 0 emission <.55,.16,.06>*sin(pi*U) }
   }
   #end
  no_shadow }
#end

#if (Bare)
 #if (Boils>=0) object { BoilingNear(Boils) translate BurnerFlask transform BurnerAt }
  Plume(Placed(BurnerFlask+y*.19, BurnerAt), Placed(BurnerFlask+<.02,.31,0>, BurnerAt), .045, <.30,.28,.26>, Boils)
 #else object { BurnerFlame(Burning) transform BurnerAt } #end
#else
 ChemRoom()
 #if (FlaskHere) object { LabFlask(Mixed) translate BurnerFlask transform BurnerAt no_shadow no_radiosity } #end
 object { SpentMatches }
 #declare LampColor = <1,.74,.46>; Gleam(Placed(<-.55,.70,-.50>, BurnerAt), Placed(<-.12,.12,0>, BurnerAt), 2.6, 38)
#end
#macro AcrossBurner(Lo, Hi) box { Lo, Hi transform BurnerAt } #end
Hotspot("scene204_flame_anim_sheet", AcrossBurner(BurnerMouth+<-.022,-.004,0>, BurnerMouth+<.022,.095,.001>))
Hotspot("scene204_boilanim__sheet", AcrossBurner(BurnerFlask+<-.115,0,0>, BurnerFlask+<.115,.333,.001>))
// Each later one lies above the one before
Hotspot("onGasTap", AcrossBurner(<-.52,-.02,0>, <-.06,.20,.001>))
HotspotGrown("scene204Hourglass", object { Hourglass translate <.70,.92,-.42> transform BenchAt }, .003)
Hotspot("scene204Tubes", box { 0, <.148,.14,.05> translate <.95,.92,-.10> transform BenchAt })
Hotspot("onBurnerTap", AcrossBurner(<-.13,-.02,0>, <.15,.27,.001>))
Hotspot("onStandTap", AcrossBurner(<-.14,.23,0>, <.14,.56,.001>))
HotspotGrown("scene204Matches", AcrossBurner(<.17,0,-.20>, <.29,.03,-.03>), .008)
