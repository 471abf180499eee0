/* bake
scene135              hole Doorway=1
scene135_doorleft     on scene135  sprite 1 450x1080 Leaf=1..1
scene135_doorright    on scene135  sprite 1 450x1080 Leaf=2..2
scene135_daylight     on scene135  Open=1 lamp cavern unlit
scene135_passing_sheet  on scene135  lamp shaft sprite 20 512x320 Passing=0..1
scene135_floornum0    on scene135  Floor=0
scene135_floornum1    on scene135  Floor=1
scene135_floornum2    on scene135  Floor=2
scene135_num_sheet    on scene135  sprite 3 102x128 Shown=0..2
scene135_arrow_sheet  on scene135  sprite 12 102x122 Arrow=0..1
scene135_keycardreader  on scene135  Reader=1
scene135_keycard      on scene135  Card=1
scene135_light1       on scene135  lamp tube *.5
*/
// Screen 135: in the lift's car, before its doors. Left a cart, right the panel (90).
#ifndef (Doorway) #declare Doorway = 0; #end // marks what is seen through it
#ifndef (Leaf)    #declare Leaf = 0;    #end // of the doors: 1 the left one alone, 2 the right one, as they are lit here
#ifndef (Open)    #declare Open = 0;    #end // the car is down, and its doors stand open: scene135_hall.pov is what one sees there
#include "kit.inc"
#include "lift_car.inc"
#include "soft.inc"
View(<.05,1.25,.1>, <.05,1.25,3.6>, 72) // straight on, so that the doors can slide as pictures
Neglect(.7, 1) LightPool(<-.15,1.25,DoorsZ-.4>, 1.9, <1.18,1.12,1.04>, <.56,.66,.84>) AirBeam(<.45,2.36,2.75>, <.45,1.2,2.75>, 60, <.03,.045,.05>)
#if (LampOn) light_source { <-.45,1.55,.35>, rgb <1,.78,.55>*.34 shadowless fade_distance .9 fade_power 2 } #end // or the cart would be one dark block

// A quilt that saves furniture and walls from each other, and what made the ride shorter for the small ones
#declare Padded = function(x,y) { abs(sin((x+y)*pi/.150)*sin((x-y)*pi/.150)) } // 0 along its seams, metres along and down
#declare Stuffed = function(x) { x*x*1.08/(x*x+.08) } // flat on top, round down into a seam, wide enough for the net
#macro Quilt(Z0, Z1, Kind) // hangs on the right wall by its upper hem
 #local L = Z1-Z0; #local N = 176; #local M = int(L*138); #local P = array[N+1][M+1];
 #for (J,0,N)
  #for (I,0,M)
   #local V = J/N; #local U = I/M; #local Hem = min(1,min(min(U,1-U)*L,min(V,1-V)*1.28)/.05);
   #local P[J][I] = <1.405-.030*V-.026*sin(U*11+Kind+.8*V)*(.25+.75*V)-.010*sin(U*27+V*3)*V-.006*Hem*Stuffed(Padded(U*L,V*1.28)),
    1.98-1.28*V-.030*abs(sin(U*pi*4))*(1-V)+.012*sin(U*9+Kind)*V, Z0+L*U>;
  #end
 #end
 object {
  Net(P, N, M)
  texture {
   uv_mapping
   pigment {
    function { min(.999,.55*pow(Padded(x*L,y*1.28),.30)+.40*f_noise3d(x*L*7,y*9,Kind)*(min(min(x,1-x)*L,min(y,1-y)*1.28)>.035)) }
    color_map { [.10 rgb <.050,.034,.020>] [.28 rgb <.075,.062,.040>] [.55 rgb <.105,.094,.064>] [.85 rgb <.150,.135,.092>] }
   }
   finish { diffuse .92 }
  }
  no_shadow // on itself it would have the net's steps
 }
 box { <1.445,.72,Z0>, <1.447,1.95,Z1> no_image no_reflection }
 #for (I,0,4) // eyelets on hooks
  union { torus { .015,.004 rotate z*90 translate <1.392,1.955,0> }
   Tubing(array[4] { <1.47,1.985,0>, <1.40,1.985,0>, <1.375,1.965,0>, <1.385,1.95,0> }, .004) texture { Brass } translate z*(Z0+.02+(L-.04)*I/4) }
 #end
#end
// Rubbed(LONG, WIDE, KIND): bare, pale wood along an edge that runs from the origin along x; it lies below, facing -z
#macro Rubbed(L, W, Kind)
 box {
  <0,-W,-.0006>, <L,0,0>
  pigment {
   function { min(.99,max(0,-y/W*.55+1.1*f_noise3d(x*8,Kind*5,1)-.42+.4*f_noise3d(x*70,y*260,Kind))) }
   color_map { [.28 rgbt <.44,.32,.20,.05>] [.42 rgbt <.36,.25,.15,.35>] [.55 rgbt <.30,.20,.12,1>] }
  }
  finish { diffuse .9 } no_shadow
 }
#end
// Years of hands, ropes and other crates went over the edges of the cart's load
#declare RubbedCrates = union {
 union { // the upper one, .90 x .36 x .58
  object { Rubbed(.908, .020, 1) translate <-.004,.364,-.0042> }
  object { Rubbed(.908, .11, 2) rotate x*90 translate <-.004,.3642,-.004> }
  object { Rubbed(.588, .05, 3) rotate x*90 rotate -y*90 translate <.904,.3644,-.004> }
  object { Rubbed(.588, .020, 8) rotate -y*90 translate <.9042,.364,-.004> }
  #for (I,0,1) object { Rubbed(.36, .024, 4+I) rotate z*90 scale <1-2*I,1,1> translate <.90*I,0,-.0162> } #end
  #for (I,1,2) object { Rubbed(.77, .022, 6+I) translate <.065,.12*I-.002,-.0002> } #end
  object { Label(25, .105, .105) rotate z*-4 translate <.68,.128,-.0012> }
  rotate y*2 translate <.05,.68,.06>
 }
 union { // the lower one, .94 x .42 x .66
  object { Rubbed(.948, .020, 11) translate <-.004,.424,-.0042> }
  object { Rubbed(.42, .024, 12) rotate z*90 scale <-1,1,1> translate <.94,0,-.0162> }
  #for (I,1,2) object { Rubbed(.81, .022, 13+I) translate <.065,.14*I-.002,-.0002> } #end
  translate <.03,.26,.03>
 }
 transform CartAt
}
#macro PaleLine(L, C) box { <0,-.0035,-.0003>, <L,.0035,0> Matt(C) no_shadow no_radiosity #if (Far) no_image #end } #end
#declare PanelSeen = union { // its words are too small to be read from here: a line for each
 object { PanelFields }
 PanelRim(PanelScreen-<.101,.057,.008>, PanelScreen+<.101,.057,0>, .002)
 #for (I,0,1) object { PaleLine(.060-.010*I, <.26,.28,.24>) translate <.094+.005*I,.148-.173*I,-.0029> } #end
 #for (I,0,2) object { PaleLine(.075+.010*mod(I,2), <.34,.34,.29>) translate ButtonAt[I]+<.038,0,-.0027> } #end
 #for (I,0,1) object { PaleLine(.036+.040*I, <.10,.38,.29>) translate PanelScreen+<-.082,.033-.050*I,-.0022> } #end
 transform PanelAt
}
#declare Furnished = union {
 object { PanelSeen }
 object { RubbedCrates }
 Quilt(.6, 2.11, 1) Quilt(2.10, 3.30, 4) object { AnyChair(<.2,.1,.05>, 2) translate <1.02,0,3.0> }
 object { TapedPicture(51, .20, .20, -6) translate <1.14,.86,DoorsZ-.043> } object { TapedPicture(46, .17, .14, 5) translate <1.34,1.02,DoorsZ-.043> } }
#if (Leaf)
 union { LiftCar() object { Furnished } CarLight(1) no_image } #if (Leaf=1) object { LeftLeaf } #else object { RightLeaf } #end
#else
 LiftCar() object { Furnished } CarLight(1)
 #if (Open) #declare LampColor = <.38,.64,1>; Called("cavern") Shine(<-.4,3.0,DoorsZ+2.6>, 1.6, 2)
 #else Shaft() object { LeftLeaf } object { RightLeaf } #end
#end
#if (Doorway)
 box {
  <-WayHalf,0,DoorsZ-.001>, <WayHalf,WayHigh,DoorsZ>
  pigment { rgb <.40,0,0> } // unlike the doors, and too faint to glow onto their frame
  finish { emission 1 diffuse 0 } no_shadow no_reflection no_radiosity
 }
#end
#macro InDoorway(Name, X0, X1) HotspotArea(Name, <X0,0,DoorsZ>, <X1,WayHigh,DoorsZ+.001>) #end
InDoorway("scene135_doorleft", -WayHalf, 0) InDoorway("scene135_doorright", 0, WayHalf)
WriteBox("scene135_passing_sheet", 0, 0, 1, 1)
HotspotArea("scene135_num_sheet", BoardAt+<-.115,-.065,-.01>, BoardAt+<-.010,.065,-.009>)
HotspotArea("scene135_arrow_sheet", BoardAt+<.015,-.065,-.01>, BoardAt+<.120,.065,-.009>)
#declare SwallowAt = <.69,1.62,1.9>;
HotspotArea("scene135_swallow", SwallowAt-<.25,.19,0>, SwallowAt+<.25,.56,.001>)
HotspotGrown("scene135to90", object { LiftPanel() transform PanelAt }, .012)
InDoorway("scene135to145", -WayHalf, WayHalf)
Hotspot("scene135Cart", object { Cart transform CartAt })
HotspotGrown("scene135Sign", CapacitySign, .005)
HotspotArea("scene135Swallow", SwallowAt-<.16,.06,0>, SwallowAt+<.18,.17,.001>)
HotspotGrown("scene135KeycardReader", object { ReaderThing transform CartAt }, .015)
