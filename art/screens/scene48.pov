/* bake
scene48
scene48_dooropen   on scene48  Secured=0
scene48_door_*     on scene48  Named=1
scene48_light1     on scene48  lamp near
scene48_light2     on scene48  lamp far
*/
// Screen 48: behind the sliding door. Ahead the security door (49).
#include "kit.inc"
#include "corridor.inc"
#include "cloth.inc"
View(<-.42,1.5,.2>, <.14,1.62,9.5>, 70)
Neglect(.4, 1) LightPool(<0,1.5,9>, 4.0, <1.12,1.04,.92>, <.62,.74,.86>)
#declare Overcoat = sphere { -y*9, .01 } // from here one sees sleeves and collars
#for (I,0,1)
 object {
  HungCoat(1.02-.16*I, 1) CoatStuff(Chosen(array[2] {<.24,.16,.075>,<.10,.15,.19>}, I)) scale <1,1,1.3> rotate -y*90
  translate <-1.74,1.75,4.58+.76*I>
 }
#end
union { Corridor() } SecurityPost() Reception()
box { <-3,-1,-.4>, <3,5,-.3> texture { HallPlaster } } // behind the eye
HallLamps("near", "far", .85)
#declare LampColor = ScannerEye/3; Shine(ScannerAt+<0,.08,-.28>, .9, .1)
HotspotArea("scene48to49", <-1.5,0,9.3>, <1.8,2.6,9.4>)
HotspotArea("scene48Passage", <1.78,0,PassageZ.x>, <1.8,2.35,PassageZ.y>)
Hotspot("scene48Luggage", object { LeftTrolley })
HotspotArea("scene48Coats", <-1.78,.65,4.4>, <-1.70,1.72,5.6>)
