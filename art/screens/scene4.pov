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
scene4_lights1            on scene4_lightson   lamp near   *.7
scene4_lights2            on scene4_lightson   lamp middle *.7
scene4_lights3            on scene4_lightson   lamp far    *.7
*/
// Screen 4: in the tunnel's mouth. Left the electrical box (5), right the cabinet (6), ahead the way on (7).
#include "tunnel_near.inc"
#include "clothes.inc"
#declare Crests = .25;
#if (!Bare) #include "tunnel_mouth.inc" #end
#include "cabinet_near.inc"
#if (!Bare) #include "thick_ice.inc"
// Old snow: grey, trodden, with the ground's dust in it; beyond its rim it lies in the hollows
#declare DustAt = function(x,y,z) { (z<3.2)*(y<.7)*(1.05-(y-Depth(x,z))/.075+1.3*(f_noise3d(x*9,1,z*9)-.5)+.9*(f_noise3d(x*40,y*40,z*40)-.5)+.6*(f_noise3d(x*150,y*150,z*150)-.5)) }
#declare Clean = function(x,z) { .34+2.8*(Depth(x,z)+.02)+1.1*(f_noise3d(x*3,2,z*2)-.5)+.8*(f_noise3d(x*13,2,z*11)-.5)+.6*(f_noise3d(x*60,2,z*60)-.5)+.5*(f_noise3d(x*210,2,z*210)-.5) }
#declare GreySnow = texture {
 pigment { cells scale .0026 pigment_map { [.9994 function { min(.99,max(0,Clean(x,z))) } color_map { [0 rgb <.085,.080,.074>] [.16 rgb <.120,.134,.152>] [.40 rgb <.168,.205,.260>] [.99 rgb <.210,.267,.358>] } scale 1/.0026] [.9994 rgb <.42,.53,.70>] } } // few grains glint
 normal { average normal_map { [1 granite .26 scale .07] [1 bumps .30 scale .010] } } finish { diffuse .9 } }
#macro Frosted(T) texture { function { min(.99,max(0,max(DustAt(x,y,z),Chill(x,y,z)))) } texture_map { [.38 T] [.80 pigment { rgb <.215,.27,.35> } normal { granite .5 scale .03 } finish { diffuse .9 }] } } #end
#declare TunnelRock = RocksOf("tunnel.cave", Frosted(texture { slope { -y } texture_map { [.12 TroddenFloor] [.26 MineRock] } }))
// Soft drifts; and somebody went through them to the cabinet
#declare Print = function(x,z,a,b) { 1-Swell((sqrt(pow((x-a)/.060,2)+pow((z-b)/.155,2))-.55)/.75) }
#declare WentBy = function(x,z) { max(max(Print(x,z,.93,.02), Print(x,z,1.15,.40)), max(Print(x,z,.98,.80), Print(x,z,1.20,1.18))) }
#declare SoftSnow = function(x,z) { SnowLies(x,z)+.030*(f_noise3d(x*2.2+z,4,z*4.5)-.5)+.014*(f_noise3d(x*5+z*2,4,z*12)-.5)-.042*WentBy(x,z) }
#declare BlownIn = height_field { function 700, 760 { min(1,max(0,(SoftSnow(x*3.8-1.9,3.4-4.2*y)+.1)/.8)) } smooth
 scale <3.8,.8,4.2> translate <-1.9,-.1,-.8> texture { GreySnow } }
#declare Gravel = union { #local S = seed(9); // looks out where the snow is thin
 #for (I,0,420) #local P = <-1.5+3.1*rand(S),2,-.2+2.9*rand(S)>; #local Size = .010+.045*pow(rand(S),4); #local H = Depth(P.x,P.z);
  #if (abs(P.x)>.55 & H>-.07 & H<.055) object { Chunk(mod(I,8)) scale Size*<1,.7,1> rotate y*360*rand(S) translate P*<1,0,1>+y*max(trace(BlownIn, P, -y).y,trace(TunnelRock, P, -y).y) } #end #end
 pigment { granite scale .2 color_map { [.2 rgb <.085,.077,.068>] [.8 rgb <.19,.17,.145>] } } finish { diffuse .9 } }
#declare Clumps = union { object { Rime } object { Gravel } // and a few lumps that the spade threw aside
 #local S = seed(12);
 #for (I,0,28) #local P = <-1.62+.62*rand(S),2,1.20+.74*rand(S)>; #local Size = .016+.085*pow(rand(S),3);
  object { Clods[int(rand(S)*4.99)] scale Size*<1.1,.8,1> rotate y*360*rand(S) translate P*<1,0,1>+y*(max(trace(BlownIn, P, -y).y,trace(TunnelRock, P, -y).y)+Size*.08) } #end
 texture { GreySnow } }
#end
View(<.22,1.5,-1.6>, <-.1,1.2,6>, 74)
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
// The drum behind the crate rusts, and its lid is frozen
#declare DrumSkin = cylinder { 0, y*.6225, .2112
 pigment { function { min(.99,max(0,.55*f_noise3d(x*9,y*8,z*9)+.35*f_noise3d(x*34,y*30,z*34)+.55*exp(-(.623-y)/.012)*f_noise3d(x*60,1,z*60))) }
  color_map { [.46 rgb <.055,.095,.105>] [.50 rgb <.035,.020,.014>] [.62 rgb <.15,.062,.026>] [.68 rgb <.38,.47,.60>] } } normal { granite .1 scale .05 } finish { diffuse .8 specular .2 roughness .04 }
 translate <1.98,-1.15,0> transform BoxAt }
// Turned to whoever comes in, or one would see but its end
#include "oily_wrench.inc"
#declare WrenchThing = object { OilyWrench rotate x*48 rotate y*62 scale 1.12 translate <1.06,-.485,.10> }
#declare HungHelmet = union { object { HungHelmet FinePaint(<.19,.108,.026>) } } // as dull as from near by
// The frame's post is near: frost split it, and rime grew on its weather side
#declare Checks = function(u,y) { max((1-abs(f_noise3d(u*24,y*.8,3)-.5)*34)*min(1,max(0,f_noise3d(u*9,y*1.3,7)*4-1.4)), .55-abs(f_noise3d(u*75,y*1.6,5)-.5)*9)+.5*(f_noise3d(u*260,y*5,1)-.5) }
#declare Split = union {
 box { <1.462,0,.3080>, <1.618,2.67,.3085> texture { pigment { function { min(.99,max(0,Checks(x,y))) } color_map { [.1 rgbt <.012,.010,.009,1>] [.8 rgbt <.012,.010,.009,.12>] } } finish { diffuse .8 } }
  texture { pigment { function { min(.99,max(0,.22+.45*abs(x-1.54)/.08-.25*y+.9*(f_noise3d(x*14,y*5,2)-.5)+.8*(f_noise3d(x*60,y*40,2)-.5)+.7*(f_noise3d(x*210,y*180,2)-.5))) }
   color_map { [.35 rgbt <.16,.165,.17,1>] [.95 rgbt <.16,.165,.17,.35>] } } finish { diffuse .9 } } }
 box { <1.4480,0,.322>, <1.4485,2.67,.478> pigment { function { min(.99,max(0,Checks(z,y))) } color_map { [.1 rgbt <.012,.010,.009,1>] [.8 rgbt <.012,.010,.009,.12>] } } finish { diffuse .8 } }
 translate x*Way(.4).x no_shadow no_radiosity #if (Far) no_image #end }
#if (Bare) SparkShower(.45)
#else
 Tunnel() TunnelMouth() object { DugWith } object { RockBolts } object { DrumSkin } object { Split }
 union { // the ground is hollow before the crate, and was filled up
  #local S = seed(6);
  #for (I,0,34) #local Size = .05+.10*rand(S)*rand(S);
   object { Chunk(mod(I,8)) scale Size rotate <40*rand(S),360*rand(S),0> translate <-1.14+.34*rand(S),-.045+.05*rand(S),1.98+.34*rand(S)> } #end
  pigment { granite scale .2 color_map { [.2 rgb <.11,.098,.080>] [.8 rgb <.24,.21,.17>] } } normal { granite .3 scale .1 } finish { diffuse .9 } }
#end
box { <-4,-2,-2.9>, <5,5,-2.89> pigment { rgb <1,.90,.77> filter 1 } no_image no_reflection no_radiosity } // the dusk comes through it: snow's shadows are grey, not blue
#if (LampOn & !Current) // what is left of the dusk, so far in: it draws the rails and the frames, no more
 light_source { <.3,1.9,9>, rgb <.10,.19,.34>*.9 fade_distance 3 fade_power 2 shadowless } light_source { <0,1.7,16>, rgb <.09,.17,.32>*.9 fade_distance 3 fade_power 2 shadowless }
#end
#if (LampOn & Current) // the fork: warm on its left, cold on its right, and a lamp between
 light_source { <-1.2,2.3,25>, rgb LampGlow*3.2 fade_distance 2.5 fade_power 2 shadowless }
 light_source { <-4.2,1.7,32.2>, rgb <1,.50,.18>*3 fade_distance 1.6 fade_power 2 shadowless }
 light_source { <1.9,1.7,31.8>, rgb <.42,.72,1>*2.4 fade_distance 1.6 fade_power 2 shadowless }
#end
Halo(<-1,1.5,26>, 3, <.075,.046,.022>*Current)
#if (Far & Lid=0) object { IceBlock transform CabinetAt } #end // or its picture would let the thawed cabinet shine through
Neglect(.25, 1) AirGlow(LanternAt, .5, Flame*.3)
Called("near")   RoadLamp(0, 1.6)
Called("middle") RoadLamp(1, 3.6)
Called("far")    RoadLamp(2, 3.6)
Called("far")    RoadLamp(3, 4)
Hotspot("scene4_sparkanim__sheet", sphere { GapAt-y*.1, .5 })
HotspotArea("scene4Darkness", <-1.5,0,6>, <1.5,2.9,6.1>)
HotspotGrown("scene4to5", union { object { Fusebox } object { TornWire } object { ToolCrate } transform BoxAt }, .005)
HotspotGrown("scene4to6", object { Cabinet transform CabinetAt }, .01)
HotspotArea("scene4to7", <-.8,0,5>, <1.1,2.6,9.1>)
