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
#include "cloth.inc"
#ifndef (Turn) #declare Turn = 0; #end
#ifndef (Time) #declare Time = 0; #end
View(Placed(<.87,1.37,-1.45>, HoodAt), Placed(<.87,1.165,-.35>, HoodAt), 62)
Neglect(.6, .4) LightPool(Placed(<.78,1.1,-.4>, HoodAt), .45, <1.3,1.2,1.05>, <.42,.58,.66>)

#macro RingStand(H) // from near by one sees past its gauze how the ring is held
 union {
  object { Block(<-.11,0,-.10>, <.11,.016,.24>, .005) FinePaint(<.06,.075,.08>) }
  cylinder { <0,.01,.205>, <0,H+.34,.205>, .0065 texture { Chrome } }
  sphere { <0,H+.34,.205>, .0065 texture { Chrome } }
  object { Drum(.014, .010, .003) translate <0,.015,.205> texture { Brass } }
  union { torus { .088,.005 } cylinder { <0,0,.088>, <0,0,.235>, .0055 } translate y*(H-.010) texture { Iron } }
  union {
   object { Block(<-.016,-.018,-.016>, <.016,.018,.018>, .004) }
   cylinder { 0, x*.042, .0045 }
   cylinder { <.040,-.013,0>, <.040,.013,0>, .0035 } translate <0,H-.010,.205>
   texture { Brass }
  }
  object {
   Block(<-.095,H-.005,-.095>, <.095,H-.001,.095>, .001)
   texture {
    pigment { function { JointFun(x,z,0) } color_map { [.5 rgb <.20,.19,.17>] [.6 rgb <.42,.41,.38>] } scale .012 }
    finish { diffuse .8 specular .3 }
   }
  }
  cylinder { y*(H-.001), y*(H-.0002), .05 Matt(<.50,.47,.41>) }
  }
#end
#declare HoodBin = union { // here its label can be read
 union {
  cone { 0, .075, y*.19, .095 FinePaint(<.055,.07,.07>) }
  torus { .076,.004 translate y*.004 texture { BlackRubber } }
  object { Drum(.10, .02, .005) translate y*.185 FinePaint(<.52,.34,.03>) }
  torus { .03,.006 scale <1,1,.6> rotate x*90 translate y*.215 texture { Chrome } } translate <1.13,HoodFloor,-.42>
 }
 cone {
  0, .0756, y*.19, .0956 open clipped_by { box { <-.046,.040,-1>, <.046,.138,0> } }
  pigment {
   image_map { png concat("acid_bin.svg",".png") interpolate 2 once } scale <.092,.098,1> translate <-.046,.040,0>
  }
  finish { diffuse .85 specular .1 } rotate y*14 translate <1.13,HoodFloor,-.42>
 }
 }
#declare FanBlades = union { // broad at the end, and twisted
 #local P = array[25][9];
 #for (J,0,24) #for (K,0,8) #local T = 1-pow(1-J/24,1.6); #local A = radians(52-30*T); #local S = K/4-1;
  #local W = (.012+.019*sin(T*1.9))*sqrt(max(.02,1-pow(max(0,T-.62)/.39,2)));
  #local P[J][K] = <S*W*cos(A)+.008*T*T, .014+.076*T-.004*S*S*T, S*W*sin(A)*.62-.004*(1-S*S)>; #end #end
 #for (I,0,2) object { Net(P, 24, 8) rotate z*I*120 } #end
 object { Drum(.020, .014, .004) rotate -x*90 } texture { Zinc } rotate -z*Turn translate HoodFan-z*.012 }

#declare EatenGlove = union { // limp; a drop went through its palm
 object {
  RubberGlove(0) scale <1.15,1.15,.7> transform Lying
  Latex(<.045,.13,.095>) finish { diffuse .8 specular .14 roughness .06 } // old, and dull
  clipped_by {
   cylinder { <0,-1,.108>, <0,1,.108>, .016 inverse }
   cylinder { <.015,-1,.12>, <.015,1,.12>, .010 inverse }
  }
 }
 object { Blot(.04, <.03,.02,.005>, .9, 2) translate <.004,.0125,.11> clipped_by { cylinder { <0,-1,.108>, <0,1,.108>, .016 inverse } } } translate -z*.12 }
#declare GloveAt = transform { rotate y*-52 translate <.92,HoodFloor+.001,-.58> };
#declare AcidStain = union { object { Blot(.15, <.26,.24,.13>, .6, 1) } object { Blot(.08, <.015,.012,.006>, .9, 5) translate y*.0002 } translate y*.0004 }
#declare HoodFittings = union {
 object { Blot(.045, <.05,.03,.015>, .8, 3) translate HoodFlask+y*.0009 }
 // water and gas come along the back; what the fan drew has browned the tiles on its way
 union {
  cylinder { <.08,1.27,-.045>, <1.42,1.27,-.045>, .010 }
  #for (I,0,1)
   #local P = <.30+I*.14,1.27,-.045>;
   sphere { P, .018 }
   cylinder { P, P-y*.07, .007 }
   cylinder { P, P-z*.04, .006 }
  #end
  texture { OldCopper }
 }
 #for (I,0,1)
  union {
   torus { .022,.004 }
   cylinder { -x*.022, x*.022, .003 }
   cylinder { -z*.022, z*.022, .003 } rotate x*90 rotate z*(20+I*30) translate <.30+I*.14,1.27,-.085>
   FinePaint(Chosen(array[2] {<.04,.12,.30>,<.30,.05,.03>}, I))
  }
  object { Clamp(.011) translate <.92+I*.40,1.27,-.045> }
 #end
 object { Blot(.26, <.16,.11,.025>, .5, 2) scale <1.5,1,.75> rotate -x*90 rotate z*32 translate <.95,1.42,-.0208> }
 object { TubeRack(5, Amber) rotate y*8 translate <.82,HoodFloor,-.15> }
 object { Beaker(.04, .11, .5, Verdigris) translate <.44,HoodFloor,-.46> }
 object { Mortar translate <.50,HoodFloor,-.68> }
 union { WallShelf(.42, .1) object { StockRow(4, .115, 1) scale .8 translate <.06,0,-.055> } translate <.12,1.40,-.02> }
 object { Gauge(.045, 50) translate <.86,1.35,-.06> }
 cylinder { <.86,1.27,-.045>, <.86,1.32,-.045>, .006 texture { Brass } }
 union {
  object { PinnedPaper(.15, .2, 0) translate <.08,1.25,0> }
  object { WarningPlate(22, .11) translate <.36,1.3,0> } rotate y*90 translate <HoodW-.081,0,-.05>
 }
 object { Blot(.10, <.20,.20,.17>, .4, 6) translate <.42,HoodFloor+.0004,-.52> } object { CupRing(.055, <.25,.23,.16>) translate <1.27,HoodFloor+.0004,-.56> } }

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
 union {
  object { FanBlades }
  object { HoodFittings }
  object { EatenGlove transform GloveAt }
  object { AcidStain translate <.92,HoodFloor,-.59> } transform HoodAt
 }
 #declare LampColor = <.80,1,.94>; Shine(Placed(<.68,1.88,-.50>, HoodAt), 2, .45)
 #declare LampColor = <1,.72,.42>; Gleam(Placed(<1.15,1.50,-1.15>, HoodAt), Placed(<.76,.98,-.45>, HoodAt), 1.5, 31)
#end
Hotspot("scene199_fan_sheet", box { Placed(HoodFan-<.10,.10,0>, HoodAt), Placed(HoodFan+<.10,.10,.001>, HoodAt) })
Hotspot("scene199_vanadiumanim__sheet", box { Placed(HoodFlask+<-.12,0,0>, HoodAt), Placed(HoodFlask+<.42,.54,.001>, HoodAt) })
HotspotGrown("onStandTap", box { Placed(HoodFlask+<-.11,-.15,0>, HoodAt), Placed(HoodFlask+<.11,.28,.001>, HoodAt) }, .01)
HotspotGrown("onBinTap", object { HoodBin transform HoodAt }, .01)
HotspotGrown("scene199Glove", object { EatenGlove transform GloveAt transform HoodAt }, .005)
