/* bake
scene4_lightsoff
scene4_lightsoff_wrench   on scene4_lightsoff  Wrench=1
scene4_spark              on scene4_lightsoff  lamp spark unlit
scene4_sparkanim__sheet   on scene4_lightsoff  lamp arcs bare  sprite 27 236x253 Time=0..1
scene4_lightson           Current=1 Lid=1
scene4_jumpercables       on scene4_lightson   Jumper=1
scene4_lightson_wrench    on scene4_lightson   Wrench=1
scene4_ice                on scene4_lightson   Lid=0
scene4_cabinet_open       on scene4_lightson   Lid=2
scene4_pipe               on scene4_cabinet_open  Pipe=1
scene4_grease             on scene4_cabinet_open  Grease=1
scene4_lights1            on scene4_lightson   lamp near   *.7
scene4_lights2            on scene4_lightson   lamp middle *.7
scene4_lights3            on scene4_lightson   lamp far    *.7
*/
// Screen 4: in the tunnel's mouth. Left the electrical box (5), right the cabinet (6), ahead the way on (7).
#include "tunnel_near.inc"
#include "clothes.inc"
#declare TunnelRock = RocksOf("tunnel.cave", texture { slope { -y } texture_map { [.12 TroddenFloor] [.26 MineRock] } })
#declare IceToRock = 1;
#include "iced_cabinet.inc"
View(<.22,1.5,-1.6>, <-.1,1.2,6>, 74)
// Snow lies before the mouth, heaped against the ledge; it thins out over the earth, and the wind carried its last grains further
#declare Swell = function(Q) { min(1,max(0,Q))*min(1,max(0,Q))*(3-2*min(1,max(0,Q))) }
#declare Heaped = function(x,z) { (.56*Swell((x-.92)/.55)+.22*Swell((x-1.35)/.6))*Swell((2.40-z)/.65)*Swell(z+.5) }
#declare AtPost = function(x,z) { .17*exp(-16*pow(x-1.43,2)-22*pow(z-.30,2))*(.7+.6*f_noise3d(x*9,2,z*9)) } // the wind piled it up round the post's foot
#declare Depth = function(x,z) { sqrt(pow(Drifted(x,z),2)+pow(Heaped(x,z),2))-.085+AtPost(x,z)
 +.075*(f_noise3d(x*2.1,3,z*1.5)-.5)+.050*(f_noise3d(x*5.5,1,z*4)-.5)+.014*(f_noise3d(x*17,4,z*13)-.5)-.08*max(0,1-pow(x/.8,4)) }
#declare BlownIn = height_field {
 function 800, 1040 { min(1,max(0,Depth(x*4-2,4.4-5.2*y))+.045*Swell((Depth(x*4-2,4.4-5.2*y)+.14)/.14)) } smooth
 scale <4,1,5.2> translate <-2,.012-.042*Far,-.8> no_shadow
 pigment { function { min(.99,max(0,.42+2.3*Depth(x,z)+1.1*(f_noise3d(x*6,2,z*5)-.5)+.55*(f_noise3d(x*17,5,z*15)-.5)+.45*(f_noise3d(x*58,5,z*49)-.5)+.30*(f_noise3d(x*150,5,z*130)-.5))) }
  color_map { [.42 rgbt <.33,.42,.58,1-Far>] [.50 rgbt <.35,.44,.60,.25*(1-Far)>] [.62 rgb <.38,.47,.63>] } }
 normal { average normal_map { [1 granite .24 scale .25] [.6 bumps .3 scale .012] } } finish { Frosty specular .1 }
}
#declare Powder = union { }
// Iron plates on long bolts hold the loose rock over the cabinet
#macro RockBolt(P, N, Turn)
 #local X = vnormalize(vcross(y,-N)); #local Y = vcross(-N,X);
 union { Block(<-.062,-.062,-.010>, <.062,.062,.06>, .006) cone { -z*.010, .036, -z*.026, .022 }
  prism { linear_spline .02, .046, 7, #for (I,0,6) <.017*cos(I*pi/3),.017*sin(I*pi/3)> #end rotate -x*90 }
  cylinder { 0, -z*.064, .0085 } Matt(<.105,.125,.14>) rotate z*Turn matrix <X.x,X.y,X.z, Y.x,Y.y,Y.z, -N.x,-N.y,-N.z, P.x+.010*N.x,P.y+.010*N.y,P.z+.010*N.z> }
#end
#declare RockBolts = union { #for (I,0,2)
 #local N = y; #local Up = <1,Chosen(array[3] { .86,1.28,.46 }, I),0>;
 #local P = trace(TunnelRock, <.1,1.35,Chosen(array[3] { 1.55,2.30,2.03 }, I)>, Up, N);
 RockBolt(P, vnormalize(N*select(vdot(N,Up),1,-1)), 20-34*I) #end }
// Turned to whoever comes in, or one would see but its end
#declare WrenchThing = object { PipeWrench rotate x*48 rotate y*62 scale 1.12 translate <1.06,-.485,.10> }
#if (Bare) SparkShower(.45)
#else
 Tunnel() TunnelMouth() object { DugWith } object { RockBolts }
 union { // the ground is hollow before the crate, and was filled up
  #local S = seed(6);
  #for (I,0,34) #local Size = .05+.10*rand(S)*rand(S);
   object { Chunk(mod(I,8)) scale Size rotate <40*rand(S),360*rand(S),0> translate <-1.14+.34*rand(S),-.045+.05*rand(S),1.98+.34*rand(S)> } #end
  pigment { granite scale .2 color_map { [.2 rgb <.11,.098,.080>] [.8 rgb <.24,.21,.17>] } } normal { granite .3 scale .1 } finish { diffuse .9 } }
#end
#if (LampOn & !Current) // what is left of the dusk, so far in: it draws the rails and the frames, no more
 light_source { <.3,1.9,9>, rgb <.10,.19,.34>*.9 fade_distance 3 fade_power 2 shadowless } light_source { <0,1.7,16>, rgb <.09,.17,.32>*.9 fade_distance 3 fade_power 2 shadowless }
#end
#if (LampOn & Current) // the fork: warm on its left, cold on its right, and a lamp between
 light_source { <-1.2,2.3,25>, rgb LampGlow*3.2 fade_distance 2.5 fade_power 2 shadowless }
 light_source { <-4.2,1.7,32.2>, rgb <1,.50,.18>*3 fade_distance 1.6 fade_power 2 shadowless }
 light_source { <1.9,1.7,31.8>, rgb <.42,.72,1>*2.4 fade_distance 1.6 fade_power 2 shadowless }
#end
Halo(<-1,1.5,26>, 3, <.075,.046,.022>*Current)
Neglect(.25, 1) AirGlow(LanternAt, .5, Flame*.3)
Called("near")   RoadLamp(0, 1.6)
Called("middle") RoadLamp(1, 3.6)
Called("far")    RoadLamp(2, 3.6)
Called("far")    RoadLamp(3, 4)
Hotspot("scene4_sparkanim__sheet", sphere { GapAt-y*.1, .5 })
HotspotArea("scene4Darkness", <-1.5,0,6>, <1.5,2.9,6.1>)
HotspotGrown("scene4to5", union { object { Fusebox } object { TornWire } object { ToolCrate } transform BoxAt }, .005)
HotspotGrown("scene4to6", object { Cabinet transform CabinetAt }, .01)
HotspotArea("scene4to7", <-1.1,0,9>, <1.1,2.6,9.1>)
