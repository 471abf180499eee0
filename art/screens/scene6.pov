/* bake
scene6_ice      Current=1
scene6_closed   Current=1 Lid=1
scene6_open     Current=1 Lid=2
scene6_pipe     on scene6_open  Pipe=1
scene6_grease   on scene6_open  Grease=1
scene6_blowtorchanim_sheet  on scene6_ice  lamp torch bare  sprite 40 407x242 Time=0..1
*/
// Screen 6: before the cabinet in the tunnel.
#include "tunnel_near.inc"
#include "cabinet_near.inc"
#declare Crests = .25; #declare SnowLit = <.86,.70,.54>; // grey, as from further off
#if (!Bare) #include "blown_snow.inc" #include "thick_ice.inc"
// From so near the rock has broad faces, weathered and pitted
#declare BroadRock = texture {
 pigment { average pigment_map {
  [1 bozo turbulence .5 octaves 4 scale <1.1,.6,1.1> rotate z*15 color_map { [.25 rgb <.070,.066,.063>] [.5 rgb <.118,.105,.091>] [.75 rgb <.160,.137,.112>] }]
  [1 granite scale .50 color_map { [.15 rgb <.040,.037,.034>] [.5 rgb <.112,.100,.087>] [.85 rgb <.21,.185,.156>] }]
  [1 granite scale .045 color_map { [.15 rgb <.045,.041,.037>] [.5 rgb <.115,.103,.089>] [.85 rgb <.20,.178,.150>] }] } }
 normal { average normal_map { [2 function { .25+.5*MineChips(x/.42,y/.28,z/.42) } .9 accuracy .003] [1.6 granite 1.1 scale .55] [1.2 granite .8 scale .13] } } finish { diffuse .9 specular .05 roughness .06 } }
 texture { pigment { uv_mapping gradient x color_map { [0 rgb .42 filter 1] [.36 rgb .85 filter 1] [.5 rgb .99 filter 1] [.66 rgb 1.08 filter 1] [.85 rgb <1.35,1.31,1.25> filter 1] } } finish { diffuse 0 } }
 texture { pigment { bozo turbulence .12 octaves 3 scale <.42,6,.42> color_map { [.56 rgb 1 filter 1] [.80 rgb <.62,.59,.56> filter 1] } } finish { diffuse 0 } } // where water seeps down
 texture { pigment { gradient y scale 9 translate -y*2 color_map { [.35 rgb 1 filter 1] [.55 rgb .56 filter 1] [.9 rgb .45 filter 1] } } finish { diffuse 0 } }
#declare TunnelRock = RocksOf("tunnel.cave", texture { function { min(.99,max(0,Chill(x,y,z))) } texture_map {
 [.38 slope { -y } texture_map { [.12 MineFloor] [.26 BroadRock] }] [.85 pigment { rgb <.25,.30,.37> } normal { granite .5 scale .03 } finish { diffuse .9 }] } })
#end
View(<-.45,1.3,3.05>, <1.6,.93,3.05>, 62)
#declare Ahead = Placed(<.55,.45,-.15>, CabinetAt);
#if (Bare) Torch(Ahead+<-.35,-.15,-.32>, Ahead, Time)
#else
// What was hacked off lies in a heap, and the shovel stands in it
#declare Spoil = union { #local N = 80; #local P = array[N+1][N+1]; #local S = seed(31);
 #for (J,0,N) #for (I,0,N) #local X = 1.25+1.0*J/N; #local Z = 3.70+1.1*I/N;
  #local P[J][I] = <X, .27*exp(-pow((X-1.86)/.26,2)-pow((Z-4.20)/.40,2))+.10*(f_noise3d(X*5,1,Z*5)-.5)+.05*(f_noise3d(X*16,1,Z*16)-.5)+.025*(f_noise3d(X*50,1,Z*50)-.5)-.02, Z>; #end #end
 object { Net(P, N, N) ColdSnow(.62) }
 #for (I,0,90) #local X = 1.40+.50*rand(S); #local Z = 3.82+.85*rand(S); #local Size = .018+.085*pow(rand(S),3);
  object { Chunk(mod(I,8)) scale Size rotate 360*<rand(S),rand(S),rand(S)> translate <X,max(P[int((X-1.25)*N)][int((Z-3.7)/1.1*N)].y,trace(TunnelRock, <X,.9,Z>, -y).y)+Size*.2,Z> } #end
 pigment { bozo turbulence .5 scale .05 color_map { [.3 rgbt <.14,.30,.53,.50>] [.6 rgbt <.31,.47,.73,.12>] } } normal { bumps .1 scale .03 }
 finish { diffuse .8 specular .9 roughness .006 reflection { .04, 1 fresnel } emission <.004,.012,.022>*IceGlow } interior { ior 1.31 } }
 Tunnel() object { DugWith } object { Spoil }
#end
#macro Seen(U, V) trace(TunnelRock, EyeAt, <.984,-.1776,0>+(1-2*U)*.6009*z+(1-2*V)*.3755*<.1776,.984,0>) #end // places in the picture, from left and top
// Nothing white lies on the ledges: they are kept from the mouth's light, and the lowest from half of the lamp's, as is the shovel, or it were brass
#macro Keep(From, To, R) sphere { From+(To-From)*.55, R no_image no_reflection no_radiosity } #end
#for (I,0,2) Keep(<.2,1.3,1.3>, Seen(.90+.045*I, .58+.115*I), .13) #end Keep(<0,2.14,2.55>, Seen(.995,.81), .16)
#if (Lid<2) object { Keep(<0,2.14,2.55>, Seen(.120,.815), .085) pigment { rgbt <0,0,0,.42> } } #end
#if (Far & Lid=0) object { IceBlock transform CabinetAt } #end // or the mist behind the ice would show the cabinet's outline
#macro MirrorSees(Size, C, Turn, P) // a soft light
 box { <-.5,-.5,0>, <.5,.5,.001> pigment { function { (1-4*x*x)*(1-4*y*y) } color_map { [0 rgb 0] [1 rgb 1] } } finish { diffuse 0 emission C*IceGlow } scale <Size.x,Size.y,1> rotate y*Turn translate P no_image no_shadow no_radiosity }
#end
#if (!Bare & !Far) // ice and iron mirror what is bright: the tunnel's mouth, and the lamps further in
 MirrorSees(<.9,2.4,0>, <9,16,24>*select(Lid-1, .08, 1), 0, <.4,1.4,.4>)
 MirrorSees(<.6+.9*(Lid=0),2,0>, <12,7,3.6>*select(Lid-1, .10, 1), 0, <.5,1.4,5.6>)
 #if (Lid=0) MirrorSees(<1.9,1.7,0>, <1.7,2.6,3.1>, 90, <-.7,1.65,4.15>) // the ice's face, what is behind the player, and no rails
  MirrorSees(<.34,1.5,0>, <24,34,44>, 0, <.55,1.5,5.5>) MirrorSees(<.34,1.5,0>, <11,15,19>, 0, <.45,1.5,.5>) // wet edges
  box { <-.75,-1,-3>, <-.74,3,9> pigment { rgb 0 } no_image no_shadow no_radiosity } #end
#end
RoadLamp(0, 1.7)
#if (LampOn) light_source { <-.2,2.1,2.9>, rgb LampGlow*1.1 spotlight point_at <1.42,.96,2.68> radius 1 falloff 9 } #end // leads to the handle
#declare LampColor = <.35,.6,1>; Shine(<.2,1.3,1.3>, 1.1, 1.6) // from the mouth
Neglect(.25, .6) LightPool(Placed(<.74,.42,-.1>, CabinetAt), .85, <1.16,1.11,1.03>, <.50,.58,.76>)
Hotspot("scene6_blowtorchanim_sheet", sphere { Ahead+<-.1,-.05,-.1>, .27 })
Hotspot("scene6Cabinet", object { Cabinet transform CabinetAt })
HotspotGrown("scene6Pipe", object { CabinetPipe transform CabinetAt }, .008)
HotspotGrown("scene6Grease", object { CabinetGrease transform CabinetAt }, .008)
Hotspot("scene6Shovel", object { DugWith })
