/* bake
scene186
scene186_sign_*        on scene186  Named=1
scene186_woodenbeams   on scene186  Barred=1
scene186_door_open     on scene186  Open=1
scene186_projector_on  on scene186  Running=1
scene186_light1        on scene186  lamp heap *.35
scene186_light2        on scene186  lamp door *.22
scene186_light3        on scene186  lamp foot *.35
*/
// Screen 186: what the speaker saw: seats, the projection room's door (176) and a heap before the main doors (187).
#include "auditorium_near.inc"
#include "auditorium_door.inc"
View(<.12,1.78,-1.0>, <-.42,1.05,BackZ>, 66) Neglect(.5, 1)
Auditorium() object { Stage } object { MachineSeen } object { WornPlanks }
// Before the projection room's far wall: from here its foam shows as small dull pyramids, lit from above
#declare Foam = function(x,y) { select(abs(y)-abs(x), .50+.3*x, select(y,.22,1)) }
box {
 <WindowLow.x-1.17,WindowLow.y-.57,BackZ+1.68>, <WindowHigh.x+.62,WindowHigh.y+.49,BackZ+1.69>
 pigment {
  function { (.20+.79*exp(-pow((x-.78)/.62,2)-pow((y-2.30)/.46,2)))*Foam(x/.062-floor(x/.062)-.5, y/.062-floor(y/.062)-.5) }
  color_map { [0 rgb <.005,.007,.009>] [1 rgb <.062,.070,.074>] }
 }
 finish { diffuse 0 emission LampOn } no_shadow no_radiosity
}
#declare LampColor = <1,.80,.55>; Gleam(<.6,3.6,5.2>, <2.3,1.3,BackZ>, 1.5, 30)
#if (!Named) object { Pictogram(5, .145, <.62,.58,.48>) translate <.53,ProjDoorH+.24,-.022> transform ProjDoorAt } #end
// The footlights' hoods are shells, as the hall sees them from behind: a wavy edge, and flutes within
#macro InShell(Lit)
 difference {
  union { #for (K,0,8) #local A = radians(-18+K*27); cylinder { -z*.002, z*.008, .031 translate <cos(A),sin(A),0>*.101 } #end }
  cylinder { -z, z, .109 }
  FinePaint(<.085,.070,.050>)
 }
 difference { sphere { 0, .1036 } sphere { 0, .1030 } plane { z, -.004 } plane { y, -.06 }
  pigment { function { abs(sin((atan2(y+.075,x)+.05)*4.5)) } color_map { [.05 rgb <.20,.13,.06>] [.40 rgb <.50,.38,.22>] [1 rgb <.62,.48,.29>] } }
  finish { emission Lit*<1.0,.50,.17> diffuse .5 specular .5 } }
#end
union { #for (I,1,6) union { InShell((I!=2)) no_shadow translate <-2.8+I*.7,StageY+.035,StageEdge-.11> } #end }
// The one that was torn out stands on its foot among the seats. Light comes through its vents
union {
 sphere {
  0, .1153
  pigment {
   function { select(abs(sqrt(x*x+y*y)-.060)-.020, select(abs(sin(atan2(y,x)*4))-.36,.9,0), 0) }
   color_map { [.5 rgbt 1] [.5 rgb <.60,.30,.10>] }
  }
  finish { diffuse .2 emission <1,.50,.17>*LampOn }
  clipped_by { plane { -z, -.05 } } rotate <-25,158,0> translate y*.11
 }
 union { object { Drum(.085, .026, .006) } cone { y*.02, .05, y*.10, .03 } FinePaint(<.085,.070,.050>) }
 #if (!Far) disc { y*.007, y, 1 pigment { spherical color_map { [0 rgbt <0,0,0,1>] [.6 rgbt <0,0,0,.3>] } } scale <.24,1,.20> translate <.03,0,-.06> } #end
 no_shadow translate <-1.55,0,4.55>
}
// From so near it is polished steel with a basket of wire. Its hotspot keeps the plain one's shape
#declare Basket = function { .5+.5*min(1,max(0,max(sin(x*620+y*620),sin(x*620-y*620))*3-2)) }
union {
 union {
  object { Drum(.13, .03, .01) }
  cylinder { 0, y*.98, .011 }
  cylinder { y*.70, y*.76, .0135 }
  sphere { y*.98, .02 }
  cylinder { y*.98, <.02,1.05,.04>, .018 }
  pigment { slope vnormalize(<1,.14,-.10>) color_map { [.08 rgb <.10,.075,.055>] [.22 rgb <.020,.018,.018>] [.56 rgb <.030,.027,.027>] [.66 rgb <.42,.32,.23>]
   [.74 rgb <.50,.38,.27>] [.80 rgb <.07,.05,.04>] [.90 rgb <.09,.06,.04>] [.96 rgb <.62,.42,.25>] } }
  finish { emission .7*LampOn diffuse .4 specular .4 roughness .03 }
 }
 sphere { <.022,1.06,.045>, .031
  pigment { slope vnormalize(<1,.7,-.5>) pigment_map {
   [.35 function { Basket(x,y,z) } color_map { [.5 rgb .004] [1 rgb <.060,.046,.036>] }]
   [.90 function { Basket(x,y,z) } color_map { [.5 rgb .020] [1 rgb <.62,.46,.32>] }] } }
  finish { emission .7*LampOn diffuse .4 }
 }
 torus { .0305, .0032 rotate x*12 rotate z*-14 translate <.022,1.06,.045>
  pigment { slope vnormalize(<1,.5,-.3>) color_map { [.4 rgb <.05,.04,.035>] [.75 rgb <.45,.34,.24>] } } finish { emission .7*LampOn diffuse .4 } }
 translate <.26,StageY,.35>
}
#declare Gathered = array[13][201]; // the curtain's edge, in narrow folds
#for (J,0,12) #for (I,0,200) #local T = I/200; #local Down = J/12;
 #declare Gathered[J][I] = <-1.96+.80*T, HallTop-(HallTop-StageY-.015)*Down, 1.0+.012*sin(T*84+1.6*sin(T*9)+.5*sin(Down*3+T*5))>; #end #end
object { Net(Gathered, 12, 200)
 pigment { gradient z color_map { [.1 rgb <.210,.015,.012>] [.55 rgb <.125,.009,.008>] [.95 rgb <.034,.004,.004>] } scale .025 translate z*.9875 }
 finish { diffuse .9 } }
union { #for (I,0,199) cylinder { Gathered[12][I]+<0,.06,-.002>, Gathered[12][I+1]+<0,.06,-.002>, .004 } #end Matt(<.035,.003,.003>) } // its hem
#declare LampColor = <1,.60,.28>;
Called("foot")
#if (LampOn)
 light_source { <0,StageY+.16,StageEdge-.25>, rgb LampColor*.75 fade_distance 1.1 fade_power 2 shadowless }
#end
LampDone()
Hotspot("scene186Microphone", object { Microphone translate <.26,StageY,.35> })
HotspotGrown("scene186to176", union { object { ProjDoor transform ProjDoorAt } object { DoorSteps } }, .01)
HotspotGrown("scene186Footlight", sphere { <-1.55,.11,4.55>, .115 }, .01)
HotspotGrown("scene186to187", union { object { PileOfSeats } object { MainDoors } }, .005)
