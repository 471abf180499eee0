/* bake
scene7
scene7_lights1   on scene7  lamp near *.8
scene7_lights2   on scene7  lamp far  *.8
*/
// Screen 7: the lit passage; it bends towards the fork (8).
#declare Current = 1;
#include "tunnel_near.inc"
#include "clothes.inc"
#include "fork_near.inc"
#include "passage_near.inc"
// Beside the boards the lamp grazes the ground: trodden earth would look like scales there
#declare LooseFloor = texture { MineFloor normal { average normal_map { [1.2 granite .9 scale .10] [1 bumps .9 scale .016] [.8 wrinkles .8 scale .05] } } }
#declare PassageFloor = texture { function { min(.999,max(0,(-.25-x)/.5)*min(1,max(0,(15.6-z)/1.2))) } texture_map { [0 TroddenFloor] [1 LooseFloor] } }
#declare TunnelRock = RocksOf("tunnel.cave", texture { slope { -y } texture_map { [.04 PassageFloor] [.11 MineRock scale <1.5,1.05,1.5>] } })
#declare DebrisBed = TunnelRock;
View(<-.1,1.4,10.6>, <-.3,.75,20>, 74)
// The cart was pushed off the track, out of the way: it stands beside it, on gravel that slopes up to the wall
#declare CartWas = transform { rotate -z*4 rotate y*24 translate <.82,-.02,14.7> } // where passers-by see it
#declare CartStands = transform { rotate z*6.5 rotate -y*14 translate <1.08,.15,14.2> }
#macro Smooth(Q) #local T = min(1,max(0,Q)); (T*T*(3-2*T)) #end
#declare CartWheel = union {
 lathe { linear_spline 9, <.145,-.020>, <.153,-.028>, <.172,-.028>, <.180,-.021>, <.180,.021>, <.172,.028>, <.153,.028>, <.145,.020>, <.145,-.020> rotate z*90 }
 #for (I,0,5) cone { y*.03, .016, y*.150, .011 rotate x*(I*60+12) } #end
 cylinder { -x*.045, x*.045, .040 } cylinder { -x*.060, x*.060, .018 }
 texture { pigment { granite scale .12 color_map { [.2 rgb <.10,.085,.075>] [.5 rgb <.15,.115,.095>] [.8 rgb <.20,.135,.095>] } } normal { granite .15 scale .05 } finish { diffuse .8 specular .5 roughness .03 } } }
#declare Trolley = union { // higher than in passing, where its wheels are but small
 union { object { Trolley clipped_by { difference { plane { -y, -.221 } box { <-.3,.72,.36>, <.7,2,1> } } } } // of its sack only shreds would show
  object { CartFittings } translate y*.155 }
 #for (Z,-1,1,2) #for (X,-1,1,2) object { CartWheel translate <X*.485,.18,Z*.50> } object { Block(<X*.41-.02,.15,Z*.50-.04>, <X*.41+.02,.38,Z*.50+.04>, .006) texture { CastIron } } #end
  cylinder { <-.48,.18,Z*.50>, <.48,.18,Z*.50>, .017 texture { CastIron } } #end
 transform CartStands transform { CartWas inverse } }
#declare UnderCart = function(x,z) { min(.97,.78*exp(-pow(max(0,abs(x)-.40)/.15,2)-pow(max(0,abs(z)-.58)/.15,2))+.9*exp(-pow((abs(x)-.485)/.05,2)-pow((abs(z)-.50)/.09,2))) }
#local N = 60; #local P = array[N+1][N+1];
#for (J,0,N) #for (I,0,N) #local X = 1.95*I/N-.85; #local Z = 2.6*J/N-1.3; #local Q = Placed(<X,0,Z>, CartStands);
 #local Level = Smooth(min(min((X+.85)/.28,(1.1-X)/.45),(1.3-abs(Z))/.55));
 #local P[J][I] = <X,Level*(.010+.03*(f_noise3d(X*6,Z*6,2)-.5)+.02*(f_noise3d(X*19,Z*19,2)-.5))+(1-Level)*min(.3,trace(TunnelRock, Q+y*1.1, -y).y-Q.y-.07),Z>; #end #end // not up the wall
#declare CartBed = object { Net(P, N, N) texture { function { UnderCart(x,z) } texture_map { [0 LooseFloor] [1 pigment { rgb .004 } finish { diffuse .8 }] } } transform CartStands }
#declare Signpost = union { object { Signpost } // the light of the left way makes its trunk and its left arm brown, as from near by
 union {
  prism { linear_spline .024, .025, 6, <0,-.112>, <.60,-.112>, <.735,0>, <.60,.112>, <0,.112>, <0,-.112> rotate -x*90 scale <-1,1,1> rotate -y*9 translate <-.03,1.78,-.07> }
  box { <-.055,0,-.056>, <.055,2.05,-.055> }
  pigment { rgb <1,.60,.32> filter 1 } finish { diffuse 0 } no_shadow no_radiosity #if (Far) no_image #end } }
Tunnel() AtTheFork() LeftAtTheFork() object { CartBed }
object { Strewn(CartBed, <.75,0,12.8>, <1.9,.3,13.4>, 60, .06, 0) }
object { AirDuct }
union { // the duct turns into the rock where the way bends
 #local End = Way(-1+16*1.35)+<-.66,1.08,0>;
 #local Aside = vnormalize(<-1,-.12,.10>); #local Wall = trace(TunnelRock, End, Aside);
 sphere { End, .15 } cylinder { End, Wall+Aside*.4, .15 } cylinder { End+Aside*.16, End+Aside*.22, .172 } cylinder { Wall-Aside*.10, Wall+Aside*.3, .215 }
 FinePaint(<.13,.18,.19>)
}
object { Debris(<-1.5,-1.5,11.6>, <1.1,-1.5,17>, 380, .075, 0) }
union { BurstLagging() rotate -y*93 translate <-1.2,0,11.6> }
union { // what fell from the cart, and what was set down for a moment
 object { Suitcase(.55, .38, .17, <.05,.09,.16>) rotate y*35 translate <-1.1,0,14.3> }
 object { Suitcase(.36, .25, .17, <.28,.17,.05>) rotate y*-20 translate <-1.05,0,13.85> }
}
// stones before the right wall, and gravel over the rails' ends; SEEN takes places in the picture, from left and top
#macro Seen(U, V) trace(TunnelRock, EyeAt, <-.0212,-.069,.9974>+(2*U-1)*.7536*<.9998,0,.0213>+(1-2*V)*.471*<-.0015,.9976,.069>) #end
union {
 #local S = seed(9);
 #for (I,0,79)
  #local Size = .07+.15*pow(rand(S),2); #local Row = int(I/40);
  object { BrokenStones[mod(I,8)] scale Size rotate <0,360*rand(S),30*rand(S)-15> translate Seen(.905+.12*rand(S),
   .795+.01*rand(S))+y*(Row*.10+Size*.2)+Row*<.06,0,.05> }
 #end
 pigment { granite scale .08 color_map { [.2 rgb <.07,.062,.052>] [.8 rgb <.20,.175,.14>] } } normal { granite .3 scale .1 } finish { diffuse .9 }
}
union { // gravel beside the boards
 #local S = seed(33);
 #for (I,0,259) #local Size = .012+.040*pow(rand(S),3);
  object { BrokenStones[mod(I,8)] scale Size rotate <40*rand(S)-20,360*rand(S),40*rand(S)-20> translate Seen(.16+.22*rand(S), .80+.20*rand(S))+y*Size*.12 } #end
 pigment { granite scale .2 color_map { [.2 rgb <.11,.098,.080>] [.8 rgb <.24,.21,.17>] } } normal { granite .3 scale .1 } finish { diffuse .9 }
}
union { // the right wall stands in what came down from it
 #local S = seed(21);
 #for (I,0,149) #local Up = rand(S); #local Size = .07+.21*pow(rand(S),2)*(1.3-Up);
  object { BrokenStones[mod(I,8)] scale Size rotate <40*rand(S)-20,360*rand(S),40*rand(S)-20> translate Seen(.655+.37*rand(S), .755-.055*Up)+y*(Size*.12+.10*Up*rand(S)) } #end
 pigment { granite scale .2 color_map { [.2 rgb <.07,.062,.052>] [.8 rgb <.20,.175,.14>] } } normal { granite .3 scale .1 } finish { diffuse .9 }
}
#local Ends = trace(TunnelRock, <-1.38,1.2,20.35>, -y); // where they would bend, the wall came down on them
#local N = 40; #local M = 40; #local P = array[N+1][M+1];
#for (J,0,N) #for (I,0,M) #local X = -1.7+2.9*I/M; #local Z = -1.6+3*J/N;
 #local P[J][I] = Ends+<X,.60*exp(-pow((X+1.15)/1.35,2)-pow((Z+.15)/.95,2))*(.55+.9*f_noise3d(X*2.1,Z*2.1,3))+.05*f_noise3d(X*9,Z*9,1)-.075,Z>; #end #end
#local Fallen = object { Net(P, N, M) texture { TroddenFloor } } object { Fallen }
object { Strewn(Fallen, Ends-<1.5,0,1.3>, Ends+<.8,.3,1>, 150, .16, 0) }
union { #local S = seed(4); #for (I,0,21) #local Size = .16+.30*pow(rand(S),2);
  object { BrokenStones[mod(I,8)] scale Size rotate <40*rand(S),360*rand(S),40*rand(S)-20>
   translate trace(Fallen, Ends+<-1.5+2.0*pow(rand(S),1.3),3,-.95+1.5*rand(S)>, -y)+y*Size*.12 } #end
 pigment { granite scale .2 color_map { [.2 rgb <.08,.072,.060>] [.8 rgb <.21,.185,.15>] } } normal { granite .3 scale .1 } finish { diffuse .9 }
}
object { HungCoil(.2, texture { Sackcloth }) rotate -y*93 translate <-1.28,1.7,13.2> }
#declare WayOut = transform { scale .9 rotate y*7 translate <-1.20,1.65,14.4> } // hangs across the way, for who goes in: turn round
union { object { Drawing("way_out.svg", .30, .30) translate <-.15,-.31,-.004> } object { Block(<-.152,-.312,-.003>, <.152,-.008,.004>, .002) }
 #for (S,-1,1,2) torus { .012,.0022 rotate z*90 translate <S*.11,0,0> } torus { .012,.0022 rotate x*90 translate <S*.11,.020,0> } torus { .012,.0022 rotate z*90 translate <S*.11,.040,0> } #end
 cylinder { <-.30,.056,0>, <.16,.056,0>, .008 } cylinder { <-.28,.24,0>, <.10,.056,0>, .005 } texture { CastIron } transform WayOut }
#if (LampOn) light_source { <.3,1.5,8>, rgb <.14,.30,.62> fade_distance 4 fade_power 2 shadowless } #end // the dusk, from behind
#if (LampOn) light_source { <.5,2.0,9.4>, rgb LampGlow*1.1 fade_distance 2.5 fade_power 2 shadowless } #end // the lamp that hangs behind us
// the floor gives some back, or ledges are black from below
#if (LampOn) light_source { <.75,.12,12.6>, rgb LampGlow*.5 shadowless fade_distance 1.4 fade_power 2 } #end
Called("near") RoadLamp(2, 3.6)
Called("far")  RoadLamp(3, 4)
#declare LampColor = Cold; Tube(<-1.2,2.75,25.6>, 1.2, x, 3.4) // at the fork, which glows warm on its left and cold on its right
Halo(<-4,1.5,31>, 2.2, <.06,.028,.010>) Halo(<1.6,1.5,31>, 2.2, <.012,.03,.055>)
#if (LampOn)
 light_source { <-4.2,1.7,32.2>, rgb <1,.50,.18>*9 fade_distance 1.6 fade_power 2 shadowless }
 light_source { <1.9,1.7,31.8>, rgb <.42,.72,1>*5 fade_distance 1.6 fade_power 2 shadowless }
#end
Neglect(.4, 1) LightPool(<.5,.6,14.4>, 2, <1.10,.98,.86>, <.48,.70,1>)
AirGlow(Way(14.2)+y*.82, .55, LampGlow*.2) AirGlow(<-3.4,1.7,30.5>, 1.5, <1,.5,.18>*.30) AirGlow(<1.2,1.7,30.5>, 1.5, <.35,.62,1>*.25)
HotspotArea("scene7to8", <-2.2,0,18>, <.4,2.6,18.1>)
Hotspot("scene7Cart", object { Trolley transform CartWas })
Hotspot("scene7Rope", object { HungCoil(.2, texture { Sackcloth }) rotate -y*93 translate <-1.28,1.7,13.2> })
Hotspot("scene7ExitSign", box { <-.15,-.31,-.004>, <.15,-.01,.004> transform WayOut })
Hotspot("scene7Cases", union { box { <-.28,0,-.09>, <.28,.42,.09> rotate y*35 translate <-1.1,0,14.3> } box { <-.18,0,-.09>, <.18,.28,.09> rotate y*-20 translate <-1.05,0,13.85> } })
