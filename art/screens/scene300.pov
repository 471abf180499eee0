/* bake
scene300
scene300_geigercounter  on scene300  Counter=3
*/
// Screen 300: out on the grating. A desk in its niche (322); the walkway leads on past containers (302).
#declare FineBars = 10.4;
#include "walkway.inc"
View(<.42,1.60,.35>, <-.78,.92,5>, 68)
#declare LampPower = 2.6;
Walkway() Photos()
TorchLight(<-1.3,.35,4.7>, .95)
// The lamp's shade lets light on to the wall too, and up to the boats
#if (LampOn) light_source { LampAt+<.02,.30,-.17>, rgb <1,.62,.29>*.95 fade_distance .75 fade_power 2 Wide(x*.10, y*.06, 3, 3) } #end
// Someone gave the niche a skirt of paint, as high as the desk
#declare Skirt = OldWall(<.050,.066,.044>)
box { <-3.0,0,1.2>, <-2.9984,.735,6> texture { Skirt rotate y*90 } }
box { <-3.0,0,5.9984>, <-1.0,.735,6> texture { Skirt } }
union { box { <-3.0,.735,1.2>, <-2.9982,.757,6> } box { <-3.0,.735,5.9982>, <-1.0,.757,6> } Matt(<.016,.018,.015>) }
// Soles brought rust in from the grating
#for (I,0,4) object { Blot(.42+.10*mod(I,3), <.040,.028,.020>, .62, I+2) translate <-1.22-.36*mod(I*2,5),.0084+I*.0003,2.05+.62*I> } #end
// The pipes come out of one wall and go into the other
#for (I,0,2)
 #local R = .014+.009*I;
 union {
  cylinder { <-3.0,0,0>, <-2.94,0,0>, R } cylinder { <-3.0,0,0>, <-2.982,0,0>, R+.024 }
  FinePaint(Chosen(array[3] {<.26,.05,.035>,<.30,.30,.27>,<.10,.16,.09>}, I)) translate <0,2.25+I*.085,6.0-R-.02>
 }
#end
union {
 Block(<-1.135,2.19,5.986>, <-1.004,2.50,6.0>, .004)
 #for (I,0,3) sphere { <-1.120+.100*mod(I,2),2.205+.28*int(I/2),5.986>, .007 } #end
 texture { WalkSteel }
}
// A faded sheet by his coat: the sea
union {
 object { Picture(72, .66, .66) }
 box { <.010,.010,-.0006>, <.650,.650,-.0004> pigment { bozo turbulence 1 octaves 5 scale .3 color_map { [.2 rgbt <.30,.27,.20,.72>] [.8 rgbt <.20,.17,.12,.45>] } } no_shadow #if (Far) no_image #end }
 rotate <0,-90,0> translate <-2.996,1.42,5.08>
}
#if (LampOn) // from the showers behind, on the post beside us
 light_source { <.2,2.0,.1>, rgb <.95,.88,.70>*.65 shadowless spotlight point_at <-1.12,1.1,1.64> radius 12 falloff 26 fade_distance 1.5 fade_power 2 }
#end
ShaftAir() AirGlow(LampAt+y*.3, .45, Warm*.2) Neglect(.6, 1)
LightPool(LampAt, 1.3, <1.6,1.32,.98>, <.78,.90,1.08>)
Hotspot("scene300to322", union { object { FieldDesk } box { <0,.7,.79>, <1.7,1.40,.80> } transform DeskAt }) // with what hangs over it
HotspotShape("scene300to302", array[4] { <-.85,0,3.6>, <.9,0,3.6>, <1.0,2.0,7>, <-.85,2.0,7> })
HotspotGrown("scene300Coat", object { MajorsCoat transform CoatAtPeg }, .005)
HotspotGrown("scene300Boats", object { MajorsFleet translate <-2.92,1.62,5.78> }, .01)
HotspotGrown("scene300Chair", object { AnyChair(WalkOlive, 0) rotate z*90 rotate y*-62 translate <-1.5,.02,3.6> }, 0)
