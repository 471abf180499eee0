/* bake
scene8
scene8_lights1   on scene8  lamp near  *.8
scene8_lights2   on scene8  lamp left  *.8
scene8_lights3   on scene8  lamp right *.8
scene8_lights4   on scene8  lamp far   *.8
*/
// Screen 8: the fork. Left, in warm light, to the machine (9); right, in cold light, to the platform (13).
#declare Current = 1;
#include "tunnel_near.inc"
#include "clothes.inc"
View(<-1.2,1.6,23.4>, <-1.2,1.42,31>, 80)
#declare Signpost = object { Signpost no_shadow } // its arms would print hard bars on the rock behind
Tunnel()
#declare DebrisBed = sphere { 0, 1 scale <.27,.100,.21> translate <-1.2,-.015,27.9> }
union { // the signpost was dug in, and wedged with stones
 object { DebrisBed texture { MineFloor } }
 object { Debris(<-1.37,-1.5,27.74>, <-1.03,-1.5,27.86>, 26, .15, 3) } object { Debris(<-1.46,-1.5,27.66>, <-.94,-1.5,28.04>, 40, .09, 3) }
}
AtTheFork()
object { Papers(<-2.1,.05,26.9>, <-1.3,.05,27.8>, 3, 3) }
// Stones; SEEN takes places in the picture, from left and top
#macro Seen(U, V) trace(TunnelRock, EyeAt, <(2*U-1)*.839,-.0237+(1-2*V)*.5244,1>) #end
#macro Fallen(N, Left, Right, Top, Low, Least, Most, Kind)
 #local S = seed(Kind);
 #for (I,1,N) #local Size = Least+(Most-Least)*pow(rand(S),2);
  object { Chunk(mod(I,8)) scale Size rotate <40*rand(S)-20,360*rand(S),40*rand(S)-20> translate Seen(Left+(Right-Left)*rand(S), Top+(Low-Top)*rand(S))+y*Size*.10 }
 #end
#end
union {
 Fallen(80, .82, 1.02, .84, 1.00, .05, .20, 3) Fallen(40, .75, .86, .86, .96, .03, .09, 5) // what came down from the right wall
 Fallen(9, .212, .252, .790, .875, .07, .17, 2) Fallen(110, .11, .33, .72, .99, .010, .040, 4) Fallen(130, .47, .76, .77, .99, .010, .040, 6) // trodden into the ground
 Fallen(34, .180, .212, .585, .625, .10, .38, 7) Fallen(30, .335, .362, .545, .625, .12, .42, 8) // and at the mouth of the left way
 pigment { average pigment_map { [1 granite scale .3 color_map { [.2 rgb <.14,.118,.094>] [.8 rgb <.215,.182,.146>] }]
  [1 crackle solid turbulence .15 scale <.08,.03,.07> rotate z*21 color_map { [0 rgb <.10,.084,.067>] [1 rgb <.255,.216,.173>] }] } }
 normal { granite .3 scale .1 } finish { diffuse .9 }
}
union { // props that were never set up lean on the wall
 #declare WoodTint = Timber*.50;
 #for (I,0,1) #local Foot = trace(TunnelRock, <-2.62-.10*I,1.2,26.42-.34*I>, -y); #local Wall = trace(TunnelRock, Foot+y*1.15, -x);
  union { Weathered(<-.075,-.03,-.075>, <.075,1.36-.14*I,.075>, 4+5*I) rotate y*(24-41*I) rotate z*degrees(atan2(Foot.x-Wall.x-.09,1.15)) translate Foot }
 #end }
Neglect(.4, 1.3) LightPool(<-1.2,1.4,27.8>, 2.3, <1.9,1.7,1.45>, <1.25,1.25,1.3>)
AirGlow(<-5.4,1.7,34.4>, 1.5, <1,.5,.18>*.22) AirGlow(<3.3,1.7,35>, 1.5, <.35,.62,1>*.20)
#if (LampOn) // the floor gives some light back, or ledges are black holes from below
 light_source { <-2.55,.35,25.2>, rgb <.40,.29,.19>*1.1 shadowless fade_distance 1.4 fade_power 2 }
 light_source { <.1,.12,25.4>, rgb <.40,.29,.19>*.8 shadowless fade_distance 1.4 fade_power 2 }
 light_source { <-2.3,.30,28.9>, rgb <.36,.22,.11>*.9 shadowless fade_distance 1 fade_power 2 }
 light_source { <-.4,.15,29.0>, rgb <.18,.27,.38> shadowless fade_distance 1.2 fade_power 2 }
 light_source { <-4.1,1.3,31.6>, rgb <1,.50,.18>*.9 shadowless fade_distance 1.8 fade_power 2 } // and so do the left way's walls
#end
Called("near")  Tube(<-1.2,2.75,25.6>, 1.2, x, .6)
#declare LampColor = <1,.50,.18>;
Called("left")  Tube(<-5.9,2.3,35>, 1.4, vnormalize(<-3.2,0,8>), 3.8)
Shine(<-10.5,2.2,42.2>, 7, 2) // round the bend
Halo(<-6.1,1.9,35.5>, 2.6, <.07,.033,.012>) Halo(<-8.3,1.3,40.4>, 2.0, <.15,.080,.033>)
#declare LampColor = <.42,.72,1>;
Called("right") Tube(<1.7,2.5,30>, 1.4, vnormalize(<3.2,0,8>), .7)
Called("far")   Tube(<6.3,2.4,41>, 1.4, vnormalize(<3.2,0,8>), 4)
Halo(<5.0,1.7,39>, 2.8, <.012,.03,.055>)
HotspotArea("scene8to9", <-6.0,0,32.9>, <-3.4,2.6,33>)
HotspotArea("scene8to13", <1.0,0,32.9>, <3.7,2.6,33>)
HotspotShape("scene8Signpost", array[8] {
 <-1.94,1.92,27.9>, <-.46,1.92,27.9>, <-.46,1.56,27.9>, <-1.08,1.56,27.9>, <-1.08,0,27.9>, <-1.32,0,27.9>, <-1.32,1.56,27.9>, <-1.94,1.56,27.9>
})
Hotspot("scene8Luggage", union {
 object { Suitcase(.66, .44, .17, <.16,.07,.03>) rotate y*24 translate <-2.95,0,28.5> }
 object { Suitcase(.5, .34, .17, <.05,.09,.10>) rotate y*-12 translate <-2.62,0,28.15> }
})
