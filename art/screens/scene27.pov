/* bake
scene27
scene27_dooropen  on scene27  DoorOpen=1
scene27_lugwrench on scene27  LugWrench=1
scene27_pipe      on scene27  Pipe2=1 Screws=1
scene27_light1    on scene27  lamp pump *.6
scene27_light2    on scene27  lamp door *.6
scene27_light3    on scene27  lamp far  *.6
*/
// Screen 27: the small room behind the side door. Left the way down to the water (28), right the side room's door (32).
#include "flooded_rooms.inc"
#include "cloth.inc"
#include "draped_coat.inc"
#declare StillWater = MurkyWater;
View(<.35,1.45,-.1>, <-.12,1.08,4.2>, 72)
FloodedRooms()
#declare Pump = union { // a petrol engine and its snail, in a cradle of tubes
 #for (S,-1,1,2)
  object {
   PipeRun(array[6] {<0,.02,0>, <.42,.02,0>, <.42,.6,0>, <-.3,.6,0>, <-.3,.02,0>, <0,.02,0>}, .015) translate z*S*.21
   FinePaint(<.04,.045,.05>)
  }
 #end
 object { Block(<-.3,.02,-.22>, <.42,.07,.22>, .01) texture { CastIron } }
 union { torus { .115,.07 rotate z*90 } cylinder { -x*.2, x*.1, .055 } object { Flange(.06) translate -x*.17 } cylinder { z*.1, <0,.3,.1>, .045 }
  object { Gauge(.055, -110) translate <0,.26,-.1> }
  cylinder { <0,.1,-.08>, <0,.22,-.08>, .009 texture { Brass } }
  FinePaint(<.07,.19,.27>) translate <-.14,.27,0>
  }
 union { Block(<.03,.07,-.14>, <.36,.25,.14>, .03) #for (I,0,6) Block(<.05,.255+I*.024,-.13>, <.32,.265+I*.024,.13>, .004) #end texture { FineSteel } }
 box { <.09,.2,-.09>, <.28,.45,.09> texture { Dark } }
 union { object { Drum(.095, .04, .012) FinePaint(<.05,.05,.055>) } object { Drum(.03, .055, .006) texture { Brass } } rotate -x*90 translate <.2,.19,-.14> }
 object { Block(<0,.44,-.17>, <.38,.6,.17>, .04) FinePaint(<.50,.30,.04>) } object { Drum(.035, .03, .006) texture { Chrome } translate <.12,.6,0> }
 object { Engraving(18, .1, .09) translate <.2,.52,-.17> } }
object { Pump rotate y*-14 translate <.3,0,3.2> }
object { Bucket() translate <-.42,0,3.72> }
union { // sacks that were to hold the water back
 #for (I,0,2) object { CementSack(I) rotate y*(7-6*I) translate <-1.42+I*.6,0,4.05> } #end
 object { CementSack(3) rotate y*12 translate <-1.62,.12,4> } object { CementSack(4) rotate y*70 translate <-1.75,0,3.45> } }
union { // the left wall: mains with their valves
 #for (I,0,1)
  union {
   cylinder { 0, y*2.7, .06 }
   object { Flange(.06) rotate z*90 translate y*2 }
   object { BigValve(.06, 5+I, 25*I) rotate z*90 translate y*(1.3-.35*I) }
  FinePaint(<.10,.17,.21>) translate <2.95+I*.55,0,-.14> } #end
 object { WallRun(<0,2.25,0>, <4.2,2.25,0>, 1) } object { Streak(1.2, 1.4, DampStain) translate <3.6,2.7,0> } rotate -y*90 translate -x*2.1 }
union { // the far wall
 object { WallRun(<-2.1,2.45,0>, <2.1,2.45,0>, 0) } object { SwitchBox(.3, .4, <.2,.24,.22>, 1) translate <.38,1.38,0> }
 object { ClipBoard(1) rotate z*3 translate <.42,.92,0> } object { Label(21, .2, .2) translate <-.9,2.1,-.045> } translate z*4.195 }
union { // the right wall: the pumpmen's oilskins over their bench
 Board(<.2,1.78,-.025>, <1.6,1.88,0>)
 #for (I,0,1) object { DrapedCoat(<.42-.3*I,.27-.1*I,.05+.1*I>, I) translate <.5+I*.55,1.84,-.03> } #end
 #for (I,0,2) union { // on hooks; the last one is free
  object { Block(<-.016,-.045,-.006>, <.016,.040,.002>, .003) } cylinder { <0,.010,0>, <0,.020,-.085>, .0065 }
   cylinder { <0,.020,-.085>, <0,.050,-.105>, .0065 } sphere { <0,.053,-.107>, .012 }
  #if (I<2) torus { .020,.0032 rotate x*90 scale <1,2.1,1> translate <0,-.022,-.062> Hide(<.06,.035,.02>) } #end
  texture { Brass } translate <.5+I*.55,1.845,-.026> } #end
 Boards(<.35,.42,-.4>, <1.9,.46,-.03>, .12, z) #for (I,0,1) Board(<.45+I*1.3,0,-.37>, <.5+I*1.3,.42,-.06>) #end
 object { CoiledCable(.14, 0) translate <.7,.46,-.22> } rotate y*90 translate <2.1,0,4.1> }
#if (DoorOpen) SideRoom() #declare LampColor = Warm; Shine(<2.0,2.1,5.3>, 2.4, 1.2) #end // ajar: it hides what lies there
Called("pump") #declare LampColor = <1,.72,.42>; Pendant(<.25,2.12,2.7>, <.08,.17,.14>, 0, 1.9)
Called("far")  #declare LampColor = <.45,1,.86>; Tube(<-1.0,2.6,6.2>, 1.2, z, .4)
#declare LampColor = Warm;
Called("door") CageLamp(<1.31,2.26,4.15>, -z, .35)
UprightTube() PierLamp(1.5) ShelfLamp(0)
#if (LampOn) light_source { <0,1.4,.5>, rgb <.04,.09,.11> shadowless } #end
Neglect(.55, 1) AirGlow(<.25,2.08,2.7>, .5, Warm*.18) TubeGlow()
HotspotArea("scene27to28", <-1.75,0,4.2>, <.15,2.15,4.25>)
Hotspot("scene27to32", object { SideDoor transform DoorAt })
Hotspot("scene27Pump", object { Pump rotate y*-14 translate <.3,0,3.2> })
HotspotArea("scene27SwitchBox", <.38,1.38,4.1>, <.68,1.78,4.195>)
HotspotArea("scene27List", <.42,.92,4.18>, <.66,1.25,4.19>)
HotspotArea("scene27Valves", <-2.1,.8,2.75>, <-1.75,1.65,3.75>)
HotspotArea("scene27Raincoats", <1.88,.75,2.75>, <2.1,1.86,3.9>)
HotspotArea("scene27Coil", <1.72,.46,3.24>, <2.04,.58,3.56>)
