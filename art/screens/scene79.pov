/* bake
scene79
scene79_extensioncable  on scene79  Cable=1
scene79_sign_*          on scene79  Sign=1
scene79_light1          on scene79  lamp embers *.5
scene79_light2          on scene79  lamp bulb *.5
scene79_light3          on scene79  lamp passage *.5
*/
// Screen 79: the boiler as one enters. On the right the passage to the water panels (80).
#include "boiler_room.inc"
#include "soft.inc"
View(<.25,1.36,-1.45>, <.22,1.42,3>, 68)
Neglect(.35, 1)
LightPool(<-.4,1.2,3>, 2.4, <1.06,1.02,.95>, <.86,.88,.94>)
AirGlow(<1.95,2.25,4.45>, .45, Warm*.14)
AirGlow(<-.55,.72,2.85>, .5, <1,.42,.10>*.30)
BoilerRoom()
#declare LampColor = <.28,.50,.78>; Shine(<-2.30,2.75,1.75>, .75, 1.0) // from a shaft: it draws the organ's edge
union { // on the passage's right wall: the stokers' aprons, cables, and plaster that the steam brought down
 #for (I,0,1)
  union {
   object { HungCloth(.44, 1.0-.12*I, 3+I) CoarseLinen(Chosen(array[2] {<.20,.085,.04>,<.08,.115,.13>}, I)) }
   cylinder { <0,.005,-.045>, <0,0,.01>, .006 texture { Brass } } translate <-4.05-I*.60,1.88,-.005>
  }
 #end
 object { LostPlaster(1.0, .8) translate <-5.3,2.2,0> }
 object { WallCrack(1.2, 1.4, 1) translate <-4.3,2.6,0> }
 object { SwitchBox(.3, .42, <.10,.13,.11>, 3) translate <-3.55,1.25,-.08> }
 object { Conduit(array[2] {<-3.40,1.67,-.02>,<-3.40,3.4,-.02>}) }
 rotate y*90 translate x*2.75 }
Hotspot("scene79Barrels", intersection { object { Organ } plane { -y, -.15 } }) // without its foot, which stands in coal
HotspotGrown("scene79ExtensionCable", object { CableThing }, .01)
HotspotArea("scene79to80", <1.15,.1,3.4>, <2.7,2.4,3.5>)
HotspotShape("scene79Pipes", array[7] {<1.3,2.6,6>, <1.2,3.2,1.5>, <2.7,3.3,1.4>, <2.7,0,1.4>, <2.1,0,1.4>, <1.85,2.0,1.4>, <2.0,2.45,4>})
