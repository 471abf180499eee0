/* bake
folder scenes/scene199_assets
scene199
scene199_flask_solo            on scene199  FlaskIn=1
scene199_flask_sugar           on scene199  FlaskIn=1 Mixed=5
scene199_flask_potassium       on scene199  FlaskIn=1 Mixed=4
scene199_flask_sugarpotassium  on scene199  FlaskIn=1 Mixed=3
scene199_flask_ethanol         on scene199  FlaskIn=1 Mixed=1
scene199_flask_red             on scene199  FlaskIn=1 Mixed=2
scene199_flask_acid            on scene199  FlaskIn=1 Mixed=6
scene199_fan_sheet             on scene199  sprite 15 200x200  Turn=0..112
scene199_vanadiumanim__sheet   on scene199_flask_acid  lamp reaction bare  sprite 20 300x300  Time=0..0.95
*/
// Close-up 199: in the fume hood, whose fan still turns. Somebody's glove was not good enough.
#declare Sash = 1;
#if (Far) #declare FlaskIn = 0; #end // it is taken away again, and so leaves no dirt
#include "chemistry.inc"
#include "fume_hood.inc"
#ifndef (Time) #declare Time = 0; #end
// The hood's two bottles from so near: blown, with round shoulders and a rim
#undef AnyBottle
#macro AnyBottle(Kind)
 #local Large = (Kind=3); #local R = (Large ? .055 : .030); #local H = (Large ? .132 : .076); #local Neck = R*.38;
 union { NeedLabels()
  union {
   lathe {
    bezier_spline 20, <0,0>, <R*.3,0>, <R*.6,0>, <R*.92,0>, <R*.92,0>, <R*.97,0>, <R,R*.03>, <R,R*.08>, <R,R*.08>, <R,H*.4>, <R,H*.7>, <R,H>,
     <R,H>, <R,H+R*.36>, <R*.82,H+R*.58>, <R*.60,H+R*.68>, <R*.60,H+R*.68>, <R*.45,H+R*.75>, <Neck,H+R*.82>, <Neck,H+R*1.25>
   }
   torus { Neck,R*.075 translate y*(H+R*1.20) }
   StockGlass(<.09,.028,.006>, H+R*1.3, .55)
  }
  Wrapped(13, R, (Large ? .035 : .015), (Large ? .12 : .07))
  #if (Large) cone { y*(H+R*1.1), Neck*.80, y*(H+R*1.42), Neck*.92 Glassy(<.2,.22,.2>) } sphere { y*(H+R*1.68), .019 Glassy(<.2,.22,.2>) }
  #else object { Drum(.017, .022, .002) Bakelite(<.02,.018,.018>) translate y*.100 } #end
 }
#end
View(Placed(<.87,1.37,-1.45>, HoodAt), Placed(<.87,1.165,-.35>, HoodAt), 62)
Neglect(.6, .4) LightPool(Placed(<.78,1.1,-.4>, HoodAt), .45, <1.3,1.2,1.05>, <.42,.58,.66>)

// Bubbles in the flask, and fumes that the fan draws away
#macro AcidReaction(T)
 #local S = seed(12); union {
  #for (I,0,27) #local A = 2*pi*rand(S); #local R = .066*sqrt(rand(S)); #local U = mod(T+rand(S),1);
   sphere {
    HoodFlask+<R*cos(A)*(1-.45*U),.012+.098*U,R*sin(A)*(1-.45*U)-.012>, .004+.008*U
    pigment { rgbt <1,1,1,.5> }
    finish { diffuse 0 emission <.32,.42,.06>*sin(pi*U) }
   }
   #end
  #for (I,0,11)
   #local U = mod(T+I/12,1);
   #local P = HoodFlask+<0,.245,0>+(HoodFan-HoodFlask-<0,.245,0>)*<U*U,pow(U,.7),U*U>+<.018*sin(I*2.4),.012*sin(I*3.1),0>*U;
   object { Puff(.022+.075*U, <.55,.40,.07>*sin(pi*min(1,U+.12))*.8) translate P } #end
  no_shadow transform HoodAt }
#end

#if (Bare) Called("reaction") AcidReaction(Time) LampDone() #else
 FumeHood(Sash) #if (FlaskIn=1) object { LabFlask(Mixed) translate HoodFlask transform HoodAt } #end
 object { HoodInside }
 #declare LampColor = <.80,1,.94>; Shine(Placed(<.68,1.88,-.50>, HoodAt), 2, .45)
 #declare LampColor = <1,.72,.42>; Gleam(Placed(<1.15,1.50,-1.15>, HoodAt), Placed(<.76,.98,-.45>, HoodAt), 1.5, 31)
#end
Hotspot("scene199_fan_sheet", box { Placed(HoodFan-<.10,.10,0>, HoodAt), Placed(HoodFan+<.10,.10,.001>, HoodAt) })
Hotspot("scene199_vanadiumanim__sheet", box { Placed(HoodFlask+<-.12,0,0>, HoodAt), Placed(HoodFlask+<.42,.54,.001>, HoodAt) })
HotspotGrown("onStandTap", box { Placed(HoodFlask+<-.076,-.15,0>, HoodAt), Placed(HoodFlask+<.11,.28,.001>, HoodAt) }, .01) // spares the red valve
Hotspot("scene199Valves", box { Placed(<.272,1.17,-.09>, HoodAt), Placed(<.466,1.30,-.089>, HoodAt) })
HotspotGrown("onBinTap", object { HoodBin transform HoodAt }, .01)
HotspotGrown("scene199Glove", object { EatenGlove transform GloveAt transform HoodAt }, .005)
