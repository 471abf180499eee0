/* bake
scene331
scene331_echoanim__sheet    on scene331  lamp echo bare  sprite 24 256x280  Echo=0..1
scene331_echoanim2__sheet   on scene331  lamp echo bare  sprite 24 220x298  Echo=0..1 Who=2
scene331_light1             on scene331  lamp hoop3
scene331_light2             on scene331  lamp oil
*/
// Screen 331: out of the hall behind the great door, the corridor bends away (332). A child waves.
#ifndef (Who) #declare Who = 1; #end // is seen: the child, or 2 its mother
#include "ring_hall.inc"
#include "ring_artist.inc"
#include "bicycle.inc"
View(<.35,1.5,-3.0>, <-.35,1.42,5>, 66)
Neglect(.75, .9) LightPool(OilLampAt+<.2,.7,0>, 1.9, <1.30,1.12,.90>, <.55,.66,.82>) AirGlow(OilLampAt+y*.25, .30, <.6,.30,.09>)
#if (Bare) EchoLight(<1.6,2.4,1.5>) RingEcho(Echo, Who)
 #if (strcmp(Alone,"echo")=0) light_source { <-.9,1.9,-2>, rgb <1.2,1.1,1>*.9 shadowless } #end // they don't fade into the dark beyond the lamp
#else
 RingHallFrom0(18.1) RingHoops(1, 5) RingMouth() object { ArtistsPlace }
 // beside the lantern a gloss would hide the wall's colours
 #macro Dulled(From, To, In, Paint) object { RingSheet(0, 4.45, From, To, In) texture { Paint finish { diffuse .78 specular 0 reflection 0 } } no_shadow } #end
 #local Petrol = FinePaint(RingPetrol) #local Rail = FinePaint(<.035,.075,.105>)
 Dulled(-27, -8, .018, Petrol) Dulled(-8, -4, .034, Rail) Dulled(-32, -27, .062, Rail)
 union { RingRod(0, 4.45, -27, .055, .012) FinePaint(<.035,.075,.105>) no_shadow } // the first hoop ends behind the skirting
 object { RingSheet(0, 18.1, 206, 209, .014) FinePaint(RingPetrol) no_shadow } // no white wall shines through above the skirting
 // for errands round the ring; it still stands where it was leant
 object { Bicycle(<.04,.19,.21>) rotate y*-86 rotate z*13 translate <-1.42,0,0> transform { RingAt(.9) } }
 #if (LampOn) light_source { <-.25,1.9,-1.3>, rgb <.62,.74,.86>*.45 shadowless fade_distance .9 fade_power 2 } #end // from the hall behind
 // the lamp on the floor shines on the wall beside it and on the drawing, and throws the bicycle's shadow on the other wall
 #declare LampColor = <1,.62,.28>; Called("oil") Shine(OilLampAt+<-.10,.42,-.05>, 2.1, .9) Called("oil")
 #if (LampOn)
  light_source {
   OilLampAt+<-.12,.50,-.10>, rgb LampColor*7.5 spotlight point_at RingPlace(<-1.6,.75,.7>) radius 9 falloff 26 fade_distance .9 fade_power 2
   Wide(x*.05, y*.05, 3, 3)
  }
 #end
 LampDone() #declare LampColor = Warm;
#end
HotspotFlat("scene331_echoanim__sheet", <-1.15,-.05,1.0>, <.45,1.70,1.0>)
HotspotFlat("scene331_echoanim2__sheet", <-.80,-.05,1.35>, <.60,1.85,1.35>)
HotspotGrown("scene331Lamp", object { OilLampThing }, .015)
HotspotGrown("scene331Drawing", object { ChildsDrawing }, .015)
HotspotGrown("scene331Bicycle", object { Bicycle(<.04,.19,.21>) rotate y*-86 rotate z*13 translate <-1.42,0,0> transform { RingAt(.9) } }, 0)
HotspotArea("scene331to332", Placed(<-1.9,.1,0>,RingAt(6)), Placed(<1.7,3,.1>,RingAt(6)))
