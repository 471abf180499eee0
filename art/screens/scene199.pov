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
#ifndef (Turn) #declare Turn = 0; #end
#ifndef (Time) #declare Time = 0; #end
View(Placed(<.87,1.37,-1.45>, HoodAt), Placed(<.87,1.165,-.35>, HoodAt), 62)

#declare FanBlades = union { #for (I,0,2) object { Block(<-.018,.012,-.002>, <.030,.088,.002>, .0015) rotate y*28 rotate z*I*120 } #end
 object { Drum(.020, .014, .004) rotate -x*90 } texture { Zinc } rotate -z*Turn translate HoodFan-z*.012 }

#declare EatenGlove = union { // flat on its back; a drop went through its palm
 difference {
  blob { threshold .5 sphere { <0,.010,0>, .075, 1 scale <1,.35,1.15> } cylinder { <0,.008,-.03>, <0,.008,-.15>, .055, .9 scale <1,.5,1> }
   #for (I,0,3) cylinder { <-.036+I*.024,.008,.035>, <-.050+I*.034,.008+.004*mod(I,2),.105+.014*(1.5-abs(I-1.5))>, .021, 1.1 } #end cylinder { <.035,.008,-.01>, <.085,.012,.035>, .022, 1.1 } }
  union { cylinder { <.005,-.1,.0>, <.005,.1,.0>, .019 } cylinder { <.024,-.1,.012>, <.024,.1,.012>, .011 } cylinder { <-.006,-.1,-.011>, <-.006,.1,-.011>, .007 } } }
 Rubber(<.10,.17,.14>) }
#declare GloveAt = transform { rotate y*-62 translate <.88,HoodFloor,-.55> };
#declare AcidStain = cylinder { 0, y*.0008, .09 texture { pigment { spherical turbulence .35 scale .09 color_map { [0 rgbt 1] [.25 rgbt <.42,.36,.20,.55>] [.5 rgbt <.30,.27,.17,.4>] [1 rgbt <.08,.07,.05,.3>] } } } no_shadow }

// Bubbles in the flask, and fumes that the fan draws away
#macro AcidReaction(T)
 #local S = seed(12); union {
  #for (I,0,27) #local A = 2*pi*rand(S); #local R = .066*sqrt(rand(S)); #local U = mod(T+rand(S),1);
   sphere { HoodFlask+<R*cos(A)*(1-.45*U),.012+.098*U,R*sin(A)*(1-.45*U)-.012>, .004+.008*U pigment { rgbt <1,1,1,.5> } finish { diffuse 0 emission <.32,.42,.06>*sin(pi*U) } } #end
  #for (I,0,11) #local U = mod(T+I/12,1); #local P = HoodFlask+<0,.245,0>+(HoodFan-HoodFlask-<0,.245,0>)*<U*U,pow(U,.7),U*U>+<.018*sin(I*2.4),.012*sin(I*3.1),0>*U;
   object { Puff(.022+.075*U, <.55,.40,.07>*sin(pi*min(1,U+.12))*.8) translate P } #end
  no_shadow transform HoodAt }
#end

#if (Bare) Called("reaction") AcidReaction(Time) LampDone() #else
 FumeHood(Sash) #if (FlaskIn=1) object { LabFlask(Mixed) translate HoodFlask transform HoodAt } #end
 union { object { FanBlades } object { EatenGlove transform GloveAt } object { AcidStain translate <.90,HoodFloor,-.55> } transform HoodAt }
 #declare LampColor = <.80,1,.94>; Shine(Placed(<.68,1.88,-.50>, HoodAt), 1.5, .45)
 #declare LampColor = <1,.72,.42>; Shine(Placed(<1.9,1.7,-1.9>, HoodAt), .45, 1)
#end
Hotspot("scene199_fan_sheet", box { Placed(HoodFan-<.10,.10,0>, HoodAt), Placed(HoodFan+<.10,.10,.001>, HoodAt) })
Hotspot("scene199_vanadiumanim__sheet", box { Placed(HoodFlask+<-.12,0,0>, HoodAt), Placed(HoodFlask+<.42,.54,.001>, HoodAt) })
HotspotGrown("onStandTap", box { Placed(HoodFlask+<-.11,-.15,0>, HoodAt), Placed(HoodFlask+<.11,.28,.001>, HoodAt) }, .01)
HotspotGrown("onBinTap", object { HoodBin transform HoodAt }, .01)
HotspotGrown("scene199Glove", object { EatenGlove transform GloveAt transform HoodAt }, .005)
