/* bake
scene81
scene81_sledgehammer  on scene81  Hammer=1
scene81_light1        on scene81  lamp cage
*/
// Screen 81: the supply room, and the wall of cement that was not enough for all the halls.
#include "works_corridor.inc"
View(<1.75,1.42,3.10>, <4.4,1.02,4.2>, 78)
Neglect(.7, .8) LightPool(<4.0,.6,3.8>, 1.1, <1.15,1.02,.85>, <.5,.6,.75>)
AirGlow(<3.42,1.88,3.72>, .24, Warm*.55)
SupplyRoom()
#declare LampColor = <1,.80,.52>; Called("cage") Pendant(<3.42,1.90,3.72>, <.40,.14,.03>, 0, 1.7)
lathe { // its shade is white inside, and bright
 linear_spline 4, <.032,.103>, <.052,.100>, <.163,.038>, <.198,-.0195>
 pigment { rgb <.75,.62,.42> } finish { diffuse .6 emission Burns(1)*<.95,.58,.24> } no_shadow translate <3.42,1.90,3.72>
}
LampDone()
union { // on the back wall: the masons' plan, their rope and a cable for the lamp
 object { TapedPicture(49, .42, .42, -4) translate <-4.35,1.80,0> } object { TapedPicture(25, .2, .26, 6) translate <-3.92,1.70,0> }
 object { HungCoil(.16, Sackcloth) translate <-2.72,1.85,0> } object { WallRun(<-5.7,2.25,0>, <-2.4,2.25,0>, 1) }
 rotate y*90 translate x*4.9 }
// the burst sack's sand thins out over the floor
object { Blot(.62, <.36,.35,.325>, .9, 3) #if (Far) no_image #end scale <1,1,.78> translate <4.0,.0045,4.52> }
object { Debris(<3.50,.002,4.16>, <4.22,.002,4.88>, 220, .014, 2) }
#declare LampColor = <.42,.66,1>; Shine(<2.5,2.1,4.6>, .36, 1.6) // from the corridor
#declare LampColor = <1,.70,.38>;
Called("cage")
#if (LampOn) light_source { <3.6,2.0,3.72>, rgb LampColor*.25 fade_distance .9 fade_power 2 shadowless } #end
LampDone()
Hotspot("scene81Shelf1", box { <4.1,0,2.6>, <4.5,1.45,5.6> })
Hotspot("scene81Shelf2", box { <2.2,0,5.2>, <4.1,2.0,5.7> })
HotspotGrown("scene81Sledgehammer", object { SledgehammerThing }, .008)
