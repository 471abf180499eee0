/* bake
scene61
scene61_locker1_open  on scene61  Unlocked=1
scene61_locker2_open  on scene61  Unlocked=2
scene61_locker3_open  on scene61  Unlocked=3
scene61_locker4_open  on scene61  Unlocked=4
scene61_locker5_open  on scene61  Unlocked=5
scene61_locker6_open  on scene61  Unlocked=6
scene61_locker7_open  on scene61  Unlocked=7
scene61_locker8_open  on scene61  Unlocked=8
scene61_bag           on scene61_locker8_open  Bagged=1
scene61_wallbroken    on scene61  Smashed=1
scene61_wallsafe      on scene61  SafeOpen=1
scene61_sign_*        on scene61  Named=1
scene61_light1        on scene61  lamp lockers
scene61_light2        on scene61  lamp bulb
*/
// Screen 61: the lockers (94) and the walled hall (62).
#include "walled_hall.inc"
#include "lockers_near.inc"
View(<-.95,1.45,-.3>, <-.38,1.1,4.4>, 66)
Neglect(.45, 1) LightPool(<-1.1,1.2,4>, 2.2, <1.50,1.38,1.16>, <.88,.93,1.04>) AirGlow(<.95,2.12,7>, .4, Warm*.15)
LockerRoom() MasonsLeavings() FromSupper() Bench() HallLamps() object { LeftOnTop } LeftByChildren()
#if (LampOn) light_source { <-1.1,.24,1.7>, rgb <1,.72,.42>*.22 shadowless fade_distance .7 fade_power 2 } #end // from the floor, under the bench
// the threshold
box { <-2.9,0,-1.5>, <2,.0006,4.4> texture { TroddenTiles } }
object { TileRow }
object { Block(<-.02,0,4.36>, <2,.012,4.46>, .004) texture { FineSteel } }
object { Drawing("chalk_train.svg", 1.5, .75) no_shadow rotate x*90 rotate -y*14 translate <.25,.0015,2.75> }
box { <-1.67,1.87,4.373>, <-.69,2.12,4.375> Matt(<.012,.022,.045>) } // the sign's face, without the tube's glare
Called("lockers")
union { // what lights the wall over the sign: a globe of milk glass on a bracket
 sphere { 0, .072 pigment { rgb <.55,.53,.48> } finish { emission LampOn*<1.35,1.08,.68> diffuse .3 specular .5 roughness .01 } }
 union {
  lathe { linear_spline 5, <0,-.098>, <.034,-.096>, <.046,-.078>, <.048,-.056>, <.030,-.050> }
  Tubing(array[4] {-y*.09,<0,-.125,.02>,<0,-.125,.09>,<0,-.10,.145>}, .009)
  cylinder { <0,-.10,.136>, <0,-.10,.15>, .038 }
  texture { Brass }
 }
 no_shadow translate <-1.18,2.41,4.25>
}
LampDone()
// low pegs, two smocks
union {
 #declare WoodTint = <1.3,1.1,.9>;
 Board(<0,-.04,-.02>, <1.2,.04,0>)
 #for (I,0,4) cylinder { <.12+I*.24,0,0>, <.12+I*.24,.02,-.07>, .009 texture { Brass } } #end
 #for (I,0,1)
  object {
   HungCloth(.34, .6, 2+I*3)
   CoarseLinen(Chosen(array[2] {<.34,.08,.05>,<.08,.17,.24>}, I)) translate x*(.36+I*.48)
  }
 #end rotate y*90 translate <2,1.25,4.35>
 }
HotspotArea("scene61to62", <.05,0,4.6>, <1.95,2.3,4.61>)
Hotspot("scene61to94", box { <-2.12,.14,3.95>, <-.24,1.48,4.0> })
