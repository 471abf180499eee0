/* bake
scene238
scene238_hose    on scene238  Hose=1
scene238_slider  on scene238  Caps=1
scene238_light1  on scene238  lamp tube *.5
*/
// Screen 238: the oscilloscope (200), on which the game draws wave and sliders, on a bench where somebody kept a rubber hose.
#ifndef (Caps) #declare Caps = 0; #end
#include "engineering.inc"
#macro Probe(C, Way) // its lead follows WAY, from the oscilloscope's side
 #local N = dimension_size(Way,1)-1; #local D = vnormalize(Way[N]-Way[N-1]);
 union {
  object { Tubing(Way, .0032) }
  cylinder { Way[N], Way[N]+D*.075, .0065 }
  cylinder { Way[N]+D*.07, Way[N]+D*.075, .010 }
  cone { Way[N]+D*.075, .003, Way[N]+D*.115, .0006 texture { Chrome } }
  Plastic(C)
 }
#end
#declare Measuring = union {
 Probe(<.36,.03,.02>, array[6] {<1.17,.09,-.42>,<1.23,.05,-.45>,<1.27,.006,-.54>,<1.20,.005,-.68>,<1.08,.005,-.63>,<1.0,.009,-.655>})
 Probe(<.02,.02,.022>, array[6] {<1.17,.06,-.40>,<1.26,.02,-.40>,<1.36,.005,-.52>,<1.28,.005,-.72>,<1.12,.005,-.745>,<1.02,.009,-.725>})
 union {
  object { Block(<-.075,.004,-.045>, <.075,.007,.045>, .001) Plastic(<.16,.09,.03>) }
  #for (I,0,4) cylinder { <-.06+I*.014,.01,-.03>, <-.06+I*.014,.01,-.008>, .0035 Plastic(<.30,.22,.12>) } #end
  #for (I,0,1) object { Drum(.011, .035, .002) translate <-.045+I*.03,.007,.022> texture { Zinc } } #end
  torus { .017,.007 translate <.042,.014,0> texture { OldCopper } } rotate y*12 translate <.82,0,-.69>
  }
 object { Blot(.08, <.01,.008,.006>, .7, 2) translate <.95,.0004,-.60> }
 object { CupRing(.04, <.22,.20,.16>) translate <1.40,.0004,-.33> }
 object { Scores(<.3,-.78,0>, <1.5,-.5,0>, 14, .03, 3) rotate x*90 translate y*.0005 }
 object { LampSocket }
 object { SolderingMat } // wire on its reels; tea that went cold
 union {
  cylinder { <.87,.40,-.07>, <1.88,.40,-.07>, .006 texture { Chrome } }
  #for (I,0,9)
   #local C = Chosen(array[5] {<.42,.17,.05>,<.36,.33,.26>,<.42,.17,.05>,<.035,.04,.045>,<.34,.05,.03>}, I*3+int(I/4));
   #local X = .92+I*.098;
   union {
    #for (S,0,1) cylinder { x*S*.062, x*(S*.062+.004), .040 Plastic(<.04,.042,.045>) } #end
    #for (K,0,9) torus { .024+.009*mod(I*3,4)/3,.0032 rotate z*90 translate x*(.007+K*.0055) } #end
    object {
     Tubing(array[4] {
      <.03,-.01,-.030>, <.034,-.04,-.034>, <.03+.01*mod(I,3),-.07-.02*mod(I,4),-.030>, <.045,-.09-.025*mod(I,4),-.036>
     }, .0022)
    }
    Plastic(C) translate <X,.40,-.07>
    } #end
  #for (I,0,1) object { Block(<.87+I*1.0,.385,-.08>, <.88+I*1.0,.50,-.06>, .002) texture { Zinc } } #end }
 object { ChippedMug(<.40,.10,.04>) rotate y*-35 translate <1.50,0,-.42> }
 translate y*BenchY transform ScopeBenchAt }
View(Placed(<.84,1.50,-1.62>, ScopeBenchAt), Placed(<.86,.98,-.30>, ScopeBenchAt), 54)
Neglect(.55, .4) LightPool(Placed(<.7,.9,-.45>, ScopeBenchAt), .6, <1.2,1.02,.8>, <.50,.60,.80>) AirGlow(ScopeBulb, .2, Warm*.35)
EngineeringRoom() object { Measuring }
#declare LampColor = <1,.76,.48>; Gleam(Placed(<.45,1.75,-1.15>, ScopeBenchAt), Placed(<.85,.85,-.48>, ScopeBenchAt), 1.35, 42)
HotspotGrown("scene238to200", object { ScopeFace transform ScopeAt }, .02)
ScopeScreen()
#for (N,1,4) Hotspot(concat("track",str(N,0,0)), box { <TrackLeft,TrackY(N)-.017,-.022>, <TrackLeft+5*TrackStep,TrackY(N)+.017,-.021> transform ScopeAt }) #end
HotspotGrown("scene238Hose", object { HoseThing }, .02)
Hotspot("scene238Drawing", object { ChildsDrawing })
