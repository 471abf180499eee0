/* bake
scene67
scene67_dooropen     on scene67  Open=1
scene67_lightblink   on scene67_dooropen  lamp lost
scene67_light1       on scene67_dooropen  lamp below *.3
scene67_light2       on scene67_dooropen  lamp door *.4
*/
// Screen 67: the hallway that ends in the air. On its right the door of the stairwell (68, or 104 once it is open).
#include "stairs.inc"
View(<-.62,1.42,.15>, <.20,1.02,4.6>, 76)
Neglect(.7, 2.2) LightPool(<.3,.9,3.6>, 1.35, <1,.92,.78>, <.42,.55,.66>)
AirGlow(<.2,2.2,2.75>, .5, Warm*.25) AirBeam(<.3,-3,7.5>, <0,3,7.5>, 35, GlowBelow*.16)
Hallway() FarRooms() HallLights() RoundStairsDoor()
#if (Open) Stairwell() object { StairsSignThing translate <.30,1.52,-.012> rotate -y*86 transform StairsDoorAt } #end
union { // what the children dropped, and what came down after them
 #local S = seed(23); #local Sheets = array[12] {34,41,4,48,55,69,49,76,42,35,62,70};
 #for (I,0,11) // no two alike
  object {
   Picture(Sheets[I], .21, .297) translate <-.105,-.15,0> rotate x*90 rotate y*(rand(S)-.5)*150
   translate <-.72+.47*mod(I,4)+.24*(rand(S)-.5),.0014+I*.00012,1.95+.52*int(I/4)+.30*(rand(S)-.5)>
  }
 #end
 object { Debris(<-1.1,0,1.6>, <1.1,0,3.3>, 70, .06, 1) }
 union {
  sphere {
   0, .1
   pigment { radial frequency 3 color_map { [.5 rgb <.5,.06,.04>] [.5 rgb <.55,.5,.38>] } }
   finish { specular .4 }
  } rotate z*50 translate <-.62,.1,2.55>
 }
 object { WallCrack(2.4, 2.2, 1) rotate x*90 translate <0,.001,3.1> }
 union { object { LostPlaster(.9, .7) translate <3.55,1.85,0> } object { WallCrack(1.2, 1.4, 0) translate <3.0,1.75,-.001> } rotate -y*90 translate -x*1.2 }
 union {
  object { LostPlaster(.7, .55) translate <-1.75,1.95,0> }
  object { TapedPicture(83, .2, .2, -6) translate <-2.28,1.36,0> }
  object { TapedPicture(21, .2, .2, 4) translate <-3.84,1.42,0> } rotate y*90 translate x*1.2
 }
 }
// Where it broke: the ceiling's core beyond its plaster, and the left wall's
#declare BreakDepth = .30;
BrokenSlab(3, .3, array[6] {.80,1.22,1.80,1.75,1.60,1.2}, 12, transform { scale <1,-1,1> translate <-1.5,2.762,BreakZ-.4> }, RawConcrete, RawConcrete)
#declare BreakDepth = .42;
BrickEnd(-1, array[6] {.50,1.27,.56,1.45,.66,1.08}, 21)
#declare BreakDepth = .22;
lathe { linear_spline 5, <0,.02>, <.062,.02>, <.058,-.012>, <.022,-.034>, <0,-.034> Bakelite(<.045,.035,.028>) no_shadow translate <.312,2.45,4.42> } // the torn lamp's rose
Called("door") // the globe's glass is the brightest thing here
sphere {
 0, .1012
 pigment { gradient y color_map { [0 rgb 1] [1 rgb <.92,.74,.50>] } scale .21 translate -y*.105 }
 finish { diffuse .2 emission LampOn*<1.30,1.10,.80> } no_shadow translate <.20,2.20,2.75>
}
LampDone()
#if (!Open) union { object { LockStaple } object { LockKeeper } transform LockOnDoor } #end
#declare LampColor = <1,.74,.40>; Called("door") Gleam(<.2,2.05,2.75>, <.1,0,3.1>, .7, 50)
#declare LampColor = GlowBelow*<.6,.9,1.1>; Called("below") Shine(<.2,-.6,7.4>, 2.4, 1.8)
Hotspot("scene67to68", union { object { DoorCase(.9, 2.05, .14) } box { 0, <.9,2.05,.1> } transform StairsDoorAt })
HotspotArea("scene67Collapse", <-1.2,-.2,BreakZ>, <1.2,2.5,BreakZ+.1>)
HotspotArea("scene67Board", <-1.2,1.2,1.72>, <-1.17,1.86,2.92>)
