/* bake
scene219
scene219_vanadium  on scene219  Powder=1
*/
// Screen 219: behind the disc lock: what should not be touched.
#include "chemical_store.inc"

// From near, there is more on the shelves
#declare Stopped = 1;
#macro Reagent(Kind) // a wide jar with a ground stopper, or a tin with a warning
 #local R = .045+.008*mod(Kind,3); #local H = .13+.035*mod(Kind*2,3);
 union {
  NeedLabels()
  #if (mod(Kind,4)=3)
   object { Drum(R, H, .004) texture { Zinc } }
   torus { R-.003,.004 translate y*H texture { FineRust } }
   Wrapped(15, R, .02, H-.02)
  #else
  #local Stuff = Glassy(Chosen(array[5] {
   <.10,.035,.008>, <.015,.05,.16>, <.07,.025,.008>, <.02,.10,.06>, <.16,.02,.02>
  }, Kind));
  union {
   Drum(R, H, .014)
   cylinder { 0, y*(H+.022), R*.55 }
   torus { R*.55,.004 translate y*(H+.022) }
   #if (Stopped) sphere { 0, .02 scale <1.2,1,.5> translate y*(H+.042) } #end
   texture { Stuff }
  }
   cylinder { y*.03, y*(H-.03), R*1.003 open clipped_by { plane { z, -R*.15 } } Paper(<.42,.38,.27>) }
   Wrapped(Chosen(array[3] {5,14,24}, Kind), R, .032, H-.032)
   #end }
#end
#declare PoisonShelf1 = union { object { AnyShelf(1.30, 1.95, .40, 5, 0) }
 #for (J,1,3) #local Y = ShelfY(1.95,5,J);
  #for (I,0,7)
   #local At = <.12+I*.148,Y,.17+.09*mod(I*2+J,3)/2+.04>;
   #if ((J=1 & I=5) | (J=3 & I=1)) // somebody took it: its ring is left in the dust
    object { CupRing(.046, <.27,.25,.17>) translate At+<.004,.0012,-.06> }
   #else #if (J!=2 | I<3 | I>4)
    #declare Stopped = (J!=3 | I!=5); // one stands open, and leaks
    #if (!Stopped) union { sphere { 0, .02 scale <1.2,1,.5> translate y*.030 } cone { 0, .014, y*.022, .019 } rotate z*98 rotate y*-35
     translate <At.x-.062,Y+.019,.075> Glassy(<.015,.05,.16>) } #end
    object {
     #if (mod(I+J,3)) Reagent(I*3+J*7) #else AnyBottle(3+5*I) #end rotate y*(mod(I*5+J,4)*14-21+Chosen(array[5] {0,52,-8,-64,15}, I*3+J))
     translate At+<.012*sin(I*5+J*3),0,.022*sin(I*3+J*4)>
    }
   #end #end
  #end
  #if (J=1) // and one fell over
   object { Reagent(9) rotate y*160 rotate -x*90 rotate -y*58 translate <.812,Y+.046,.235> }
  #end
  #for (I,0,2)
   object { RustRun(.05, .034) translate <.25+I*.37+J*.05,Y,-.001> }
   object { Blot(.10, <.12,.07,.02>, .7, I+J) translate <.25+I*.37+J*.05,Y+.001,.09> }
  #end
  box { <.04,Y-.024,-.0006>, <1.26,Y-.006,0> Hazard(.03) } #end
 object { Sprinkled(.06, 120, .002, 2) translate PowderAt+<.11,.001,-.02> texture { Vanadium } } }
#declare NamelessCanister = union {
 union { // its edges are knocked bare
  torus { .1405,.0024 translate y*.4392 } torus { .1692,.0026 translate y*.4108 }
  #for (I,0,2) torus { .1695,.0060 translate y*(.0410+I*.175) } #end
  pigment { bozo turbulence .5 octaves 4 scale <.045,.02,.045> color_map { [.46 rgb <.52,.37,.05>] [.50 rgb <.10,.055,.025>] [.54 rgb <.42,.41,.37>] } }
  finish { diffuse .75 specular .5 roughness .03 }
 }
 object { Drum(.17, .44, .03) } #for (I,0,2) torus { .168,.007 translate y*(.04+I*.175) } #end
 object { Drum(.06, .05, .01) translate y*.44 texture { Zinc } } torus { .07,.011 rotate x*90 translate y*.47 texture { Chrome } }
 FinePaint(<.42,.29,.03>) texture { RustRuns scale .35 } translate <-.56,.62,1.18> }
View(<.10,1.45,.06>, <-.12,1.15,2>, 72)
Neglect(.8, .6) LightPool(<-.22,1.15,1.8>, .7, <1.25,1.15,1>, <.6,.75,.9>) AirGlow(<-.5,1.86,1.45>, .5, <.04,.10,.13>)
PoisonRoom()
// One of them leaks, and what it let go of still hangs in the air
#declare LeakAt = Placed(<.90,ShelfY(1.95,5,3),-.004>, PoisonShelf1At);
#declare LandsAt = ShelfY(1.95,5,2)-ShelfY(1.95,5,3);
#macro OnGlass(R, Turn, Y) (<-.034,Y,.280>+vrotate(-z*R, -y*Turn)) #end // of the bottle that leaks
#macro Ooze(N, P, R) sphere_sweep { cubic_spline N+2, 2*P[0]-P[1], R[0] #for (I,0,N-1) , P[I], R[I] #end , 2*P[N-1]-P[N-2], R[N-1] tolerance .0005 } #end
#macro DownGlass(Turn, Low, R) // out of the neck, over the shoulder and down
 #local Way = array[7] {<.0270,.157>,<.0300,.149>,<.0285,.138>,<.0400,.131>,<.0455,.118>,<.0455,.090>,<.0460,.060>};
 #local Thick = array[7] {.8,1,.9,1.15,1,.75,1.2}; #local P = array[7]; #local W = array[7];
 #for (I,0,6) #local P[I] = OnGlass(Way[I].x, Turn, select(I-5,Way[I].y,(.118+Low)/2,Low)); #local W[I] = R*Thick[I]; #end
 Ooze(7, P, W)
#end
union {
 union {
  DownGlass(20, .006, .0080) DownGlass(-17, .078, .0058) DownGlass(50, .098, .0052)
  // over the shelf's edge
  Ooze(5, array[5] {<-.012,.003,.10>,<-.008,.002,.004>,<-.008,-.014,-.004>,<-.007,-.034,-.004>,<-.008,-.056,-.002>}, array[5] {.006,.0078,.0070,.0052,.0092})
  #for (I,0,2) sphere { 0, .0068-.0006*I scale <1,1.35,1> translate <-.008,-.090-.032*I-.009*I*I,-.002> } #end
  // it gathers below, and goes on from there
  sphere { 0, 1 scale <.056,.010,.040> translate <-.006,LandsAt,.046> }
  sphere { 0, 1 scale <.036,.008,.026> translate <-.050,LandsAt,.058> }
  sphere { 0, 1 scale <.030,.008,.024> translate <.036,LandsAt,.034> }
  Ooze(4, array[4] {<.018,LandsAt+.002,.020>,<.018,LandsAt-.003,-.003>,<.017,LandsAt-.026,-.004>,<.018,LandsAt-.050,-.002>}, array[4] {.007,.0075,.0048,.0080})
  pigment { rgb <.13,.40,.03> } finish { diffuse .7 emission .36*LampOn specular 1.2 roughness .006 }
 }
 union { // it shines where the lamp finds it
 #local Wet = array[4]; #for (I,0,3) #local Wet[I] = OnGlass(.0525-.0006*I, 15, .112-.024*I); #end
  Ooze(4, Wet, array[4] {.0019,.0024,.0018,.0008})
  sphere { 0, .0022 scale <1,1.5,1> translate <-.0105,-.052,-.0105> }
  #for (I,0,2) sphere { 0, .0018 translate <-.0100,-.087-.032*I-.009*I*I,-.0075> } #end
  sphere { 0, 1 scale <.022,.0012,.0045> translate <-.020,LandsAt+.0092,.042> }
  sphere { 0, 1 scale <.005,.0012,.0035> translate <.012,LandsAt+.0090,.040> }
  pigment { rgb <.62,.95,.40> } finish { diffuse .5 emission .5*LampOn }
 }
 no_shadow translate LeakAt }
AirGlow(LeakAt+LandsAt*y, .16, <.28,.75,.10>*.22) AirGlow(LeakAt-y*.05, .14, <.28,.75,.10>*.22)
#if (LampOn) light_source { LeakAt-<0,.06,.06>, rgb <.35,1,.12>*1.4 shadowless fade_distance .08 fade_power 2 } #end
// the side shelf is as full, and a lamp burns in its cage
#for (J,1,2)
 #for (I,0,4) object { Reagent(I*3+J*5+int(I/2)) scale .95 rotate y*(-34+mod(I*5+J,3)*9)
  translate <.13+I*.155,ShelfY(1.95,4,J),.085+.02*mod(I+J,2)> transform PoisonShelf2At } #end
#end
#if (LampOn) light_source { <-.36,.92,.72>, rgb <.23,.21,.13> shadowless fade_distance .25 fade_power 2 } #end // the floor gives some light back to the barrel
object { WarningPlate(5, .26) rotate -y*90 translate <-.9,1.45,1.42> }
object { PipeRun(array[3] {<-.84,0,1.64>,<-.84,2.1,1.64>,<-.84,2.1,0>}, .03) texture { OldCopper } }
#declare LampColor = <.36,.72,1>; Pendant(<-.5,1.86,1.45>, 0, 2, 0) sphere { <-.5,1.86,1.45>, .04 Glow(LampColor*2) no_shadow } Shine(<-.45,1.86,1.25>, 1.4, .6)
#declare LampColor = <1,.78,.50>; Gleam(<.22,1.55,.05>, Placed(PowderAt+y*.08, PoisonShelf1At), 1.5, 25) // through the open door
Hotspot("scene219Barrel", object { NamelessCanister })
Hotspot("scene219Shelf1", object { PoisonShelf1 transform PoisonShelf1At })
Hotspot("scene219Shelf2", object { PoisonShelf2 transform PoisonShelf2At })
HotspotGrown("scene219Vanadium", object { PowderThing }, .01)
