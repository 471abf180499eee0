/* bake
scene373
*/
// Screen 373: the bulkhead before the bridge, and a sign that is lit as long as nobody wears the suit (374).
#include "last_corridor.inc"
#include "clothes.inc"
View(<.58,1.50,9.25>, <.62,1.46,13>, 55)
// The coat hangs a little turned, towards whoever comes in; over it lies what they took off last
#macro CoatCloth() texture { pigment { bozo turbulence .6 octaves 4 scale <.1,.25,.1> color_map { [.2 rgb <.46,.45,.41>] [.8 rgb <.60,.59,.54>] } } finish { diffuse .92 } } FoldShade(CoatShade, <-.30,-1.3,0>, <.30,0,0>, .008) #end
#declare LastLeft = union { object { HungCoat(1.10, 1) CoatCloth() rotate y*12 translate <2.02,1.94,LastZ-.085> }
 object { Block(<1.50,1.855,LastZ-.022>, <2.54,1.965,LastZ>, .006) Varnished(<.20,.10,.045>) }
 #for (I,0,2) union { cylinder { <0,-.02,0>, <0,.012,-.10>, .010 } sphere { <0,.012,-.10>, .016 } texture { Brass } translate <1.66+I*.36,1.91,LastZ-.02> } #end
 object { Block(<1.50,2.135,LastZ-.28>, <2.54,2.16,LastZ>, .006) Varnished(<.20,.10,.045>) } #for (S,0,1) object { Tubing(array[4] {<0,1.98,0>,<0,2.02,-.06>,<0,2.10,-.20>,<0,2.135,-.25>}, .009) texture { CastIron } translate <1.58+S*.88,0,LastZ> } #end
 object { SteelHelmet rotate y*24 FinePaint(<.085,.10,.055>) translate <1.72,2.181,LastZ-.15> } object { SteelHelmet rotate <4,-30,0> FinePaint(<.11,.115,.075>) translate <2.06,2.192,LastZ-.15> }
 #for (I,0,1) object { Block(<2.24,2.162+I*.055,LastZ-.25>, <2.50-I*.02,2.213+I*.055,LastZ-.04>, .022) Felted(Chosen(array[2] {<.20,.21,.18>,<.30,.10,.06>}, I)) } #end
 object { HungCoil(.11, BlackRubber) translate <2.38,1.905,LastZ-.05> } // a lifeline that nobody held
 #for (S,-1,1,2) object { LastShoe scale 1.15 rotate y*S*5 translate <2.02+S*.062,.015,LastZ-.32> } #end }
SuitRoom() LastSignWords()
#if (LampOn) light_source { <2.0,2.52,LastZ-.55>, rgb <1,.88,.66>*.34 shadowless fade_distance .7 fade_power 2 } #end // the lamp's cone ends softly
HotspotArea("scene373Door", <-.72,.1,12.9>, <.72,2.15,13>)
Hotspot("scene373to374", object { LastSign })
