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
#include "fork_near.inc"
View(<-1.2,1.6,23.4>, <-1.2,1.42,31>, 80)
// Hardly any light gets in under what stands on the ground
#macro Under(X, Z, Turn, W, D) // a footprint's middle, and half its size
 DimBeside((x-(X))*cos(radians(Turn))-(z-(Z))*sin(radians(Turn)), (x-(X))*sin(radians(Turn))+(z-(Z))*cos(radians(Turn)), W, D)
#end
#declare DimBeside = function(x,z,W,D) { exp(-sqrt(pow(max(0,abs(x)-W),2)+pow(max(0,abs(z)-D),2))/.085) }
#declare Sheets = array[3] { <-2.04,1,27.81>, <-1.99,1,27.26>, <-1.64,1,27.00> };
#declare DimAt = function(x,y,z) { select(y-.4,1,0)*min(.92,
 Under(-2.62,28.44,24,.33,.09)+Under(-2.36,28.29,-12,.25,.09)+Under(-1.77,27.98,40,.17,.12)+Under(-.36,29.25,0,.20,.20)+Under(.02,28.94,0,.09,.09)+Under(-1.62,28.99,8,.25,.17)) }
#declare Ground = object { ForkGround(DimAt) }
#declare TunnelRock = RocksOf("tunnel.cave", texture { slope { -y } texture_map { [.12 DampSkin] [.26 MineRock scale <1.5,1.05,1.5>] } })
#declare Signpost = union { // a peeled trunk, rounder than the boards in the tunnel: each side takes the light of its own way
 #declare WoodTint = <.66,.61,.57>;
 #local P = array[25][21];
 #for (J,0,24) #for (I,0,20) #local D = vrotate(x, -y*mod(I,20)*18);
  #local P[J][I] = D*(.060-.011*J/24)*(.93+.14*f_noise3d(D.x*1.5,J*.16,D.z*1.5))+<.012*sin(J*.21),J*.0854,.008*sin(J*.17+1)>; #end #end
 object { Net(P, 24, 20) BoardTexture(<.1,2,.1>)
  texture { pigment { gradient y turbulence .04 scale 3 color_map { [0 rgb <.30,.28,.26> filter 1] [.07 rgb <.48,.45,.42> filter 1] [.26 rgb 1 filter 1] } } finish { diffuse 0 } } } // and wet from below
 #for (S,-1,1,2) #declare WoodTint = <.60,.57,.54>;
  union {
   prism { linear_spline -.013, .013, 8, <.00,-.105>, <.30,-.110>, <.60,-.106>, <.728,-.006>, <.728,.006>, <.60,.110>, <.00,.106>, <.00,-.105> rotate -x*90 scale <S,1,1>
    BoardTexture(<.7,.2,.02>)
    texture { pigment { image_pattern { png concat("fork_arms_near.svg",".png") use_alpha interpolate 2 once } color_map { [0 rgb <.50,.45,.35>] [1 rgbt <.50,.45,.35,1>] }
     scale <1.34,.27,1> translate <-.67,-.132,0> } finish { diffuse .8 } } }
   #for (K,-1,1,2) sphere { <S*.05,K*.06,-.013>, .010 texture { CastIron } } #end
   rotate -y*S*20 translate <S*.03,1.74-.04*S,-.07> }
 #end }
Tunnel()
object { Ground } object { Pools }
#declare DebrisBed = sphere { 0, 1 scale <.27,.130,.21> translate <-1.2,.010,27.9> }
union { // the signpost was dug in, and wedged with stones
 object { DebrisBed texture { GroundSkin } }
 object { Debris(<-1.37,-1.5,27.74>, <-1.03,-1.5,27.86>, 26, .15, 3) } object { Debris(<-1.46,-1.5,27.66>, <-.94,-1.5,28.04>, 40, .09, 3) }
}
AtTheFork() LeftAtTheFork()
#for (K,0,2) // sheets that were damp: they lie as the ground does, and one corner of each dried and curled up
 #local N = 24; #local P = array[N+1][N+1]; #local Turn = 62+41*K;
 #for (J,0,N) #for (I,0,N) #local U = I/N; #local V = J/N; #local Q = vrotate(<.21*(U-.5),0,.297*(V-.5)>, y*Turn)+Sheets[K];
  #local P[J][I] = <Q.x,max(Swell(Q.x,Q.z)+.011,trace(TunnelRock, Q, -y).y+.006)+.004*sin(U*9+V*6+K)*V+.045*pow(max(0,U+V-1.25)/.75,2),Q.z>; #end #end
 #local Leaf = object { Net(P, N, N) } object { Leaf texture { uv_mapping PictureInk(Chosen(array[3] {37,69,24}, K)) finish { diffuse .50 } } }
 object { Leaf translate y*.0012 no_shadow texture { pigment { bozo turbulence .8 octaves 5 scale .10 translate K color_map { [.42 rgbt <.09,.065,.04,1>] [.55 rgbt <.09,.065,.04,.55>] [.60 rgbt <.09,.065,.04,.75>] [.9 rgbt <.06,.045,.03,.45>] } } finish { diffuse .6 } } }
#end
union { // props that were never set up lean on the wall
 #for (I,0,2) #local Foot = trace(TunnelRock, <-2.55-.04*I,1.2,26.35+.27*I>, -y); #local Wall = trace(TunnelRock, Foot+y*1.15, -x);
  object { PitProp(.082-.010*I, 1.50-.12*I, I) rotate y*130*I rotate z*degrees(atan2(Foot.x-Wall.x-.09,1.15)) translate Foot-y*.03 } #end }
union { // where a block broke out of the roof, boards keep the rest up, on a beam let into the rock
 #declare WoodTint = Timber*.42; #local Left = trace(TunnelRock, <-1.2,3.0,26.98>, -x); #local Right = trace(TunnelRock, <-1.2,3.0,26.98>, x);
 union { Weathered(<Left.x-.3,2.87,26.86>, <Right.x+.3,3.12,27.10>, 6) }
 #declare WoodTint = Timber*.24; #local S = seed(5); #for (I,0,13) Board(<-2.75+I*.235,3.12,25.9>, <-2.535+I*.235+.012*rand(S),3.15+.02*rand(S),27.12+.06*rand(S)>) #end
 no_shadow }
// Stones, half in the ground; SEEN takes places in the picture, from left and top
#macro Seen(U, V) trace(TunnelRock, EyeAt, <(2*U-1)*.839,-.0237+(1-2*V)*.5244,1>) #end
#macro Fallen(N, Left, Right, Top, Low, Least, Most, Kind)
 #local S = seed(Kind);
 #for (I,1,N) #local Size = Least+(Most-Least)*pow(rand(S),3);
  object { BrokenStones[mod(I,8)] scale Size*<1,.62+.3*rand(S),.8> rotate <50*rand(S)-25,360*rand(S),50*rand(S)-25> translate Seen(Left+(Right-Left)*rand(S), Top+(Low-Top)*rand(S))-y*Size*.04 }
 #end
#end
union {
 Fallen(60, .80, 1.02, .83, 1.00, .04, .29, 3) Fallen(40, .75, .86, .86, .96, .02, .10, 5) // what came down from the right wall
 Fallen(9, .212, .252, .790, .875, .07, .17, 2) Fallen(110, .11, .33, .72, .99, .010, .040, 4) Fallen(130, .47, .76, .77, .99, .010, .040, 6) // trodden into the ground
 Fallen(24, .180, .212, .585, .625, .10, .42, 7) Fallen(22, .335, .362, .545, .625, .12, .46, 8) // and at the mouth of the left way
 #local S = seed(12); #for (I,0,499) #local Size = .010+.055*pow(rand(S),5); #local Q = <-3+4.4*rand(S),1,26.2+4.3*rand(S)>; // and what lies about
  object { BrokenStones[mod(I,8)] scale Size rotate <50*rand(S)-25,360*rand(S),50*rand(S)-25> translate Q*<1,0,1>+y*(GroundAt(Q.x,Q.z)+Size*.12) } #end
 pigment { average pigment_map { // like the walls
  [1 bozo turbulence .5 octaves 4 scale .4 color_map { [.25 rgb <.070,.065,.061>] [.5 rgb <.118,.104,.089>] [.75 rgb <.160,.136,.110>] }]
  [1 granite scale .035 color_map { [.15 rgb <.045,.041,.037>] [.5 rgb <.115,.103,.089>] [.85 rgb <.24,.21,.178>] }] } }
 normal { average normal_map { [1 granite .5 scale .09] [.6 granite .5 scale .02] } } finish { diffuse .9 specular .14 roughness .05 }
}
// Both ways go on to a lamp on the next props. Firewood is piled up along the left one; who took the right one left a cart with luggage
#declare FarLamps = array[2] { <-6.55,2.02,37.6>, <4.35,2.02,38.0> };
#macro Standing(P) translate trace(TunnelRock, P+y*1.2, -y) #end
FrameAt(<-6.70,0,37.7>, -22) FrameAt(<4.45,0,38.1>, 22)
#for (K,0,1) union {
 sphere { 0, .055 scale <1,1.3,1> pigment { rgb .4 } finish { emission (strcmp(Alone,"")=0)*Chosen(array[2] {<5,2.8,1.1>,<2.6,3.8,5>}, K) } }
 union { cone { y*.07, .085, y*.14, .02 } cylinder { -y*.11, -y*.075, .075 } cylinder { y*.13, y*.70, .008 } #for (I,0,3) cylinder { <.066,-.09,0>, <.066,.09,0>, .006 rotate y*(I*90+30) } #end texture { CastIron } }
 no_shadow translate FarLamps[K] } #end
union { #local S = seed(9); #local High = array[8] {3,5,5,4,4,3,2,1}; // logs in each column
 #for (I,0,7) #for (J,0,High[I]-1) #local R = .060+.024*rand(S); #local P = <.158*I+.079*mod(J,2)+.012*rand(S),.068+.128*J+.012*rand(S),.12*rand(S)>; #local Grey = .35+.40*rand(S);
  cylinder { P, P+z*.55, R pigment { rgb <.058,.046,.037> } }
  cylinder { P-z*.002, P, R*.88 pigment { wood turbulence .1 scale .022 translate P color_map { [0 rgb <.30,.22,.145>*Grey] [1 rgb <.20,.14,.09>*Grey] } } } #end #end
 rotate -y*52 Standing(<-7.55,0,36.2>) }
object { Trolley rotate y*38 Standing(<4.2,0,35.6>) }
Neglect(.4, 1.3) LightPool(<-1.2,1.4,27.8>, 2.3, <1.65,1.6,1.5>, <.80,.83,.92>)
AirGlow(FarLamps[0], 1.2, <1,.5,.18>*.20) AirGlow(FarLamps[1], 1.2, <.35,.62,1>*.18)
#if (LampOn) // the floor gives some light back, or ledges are black holes from below
 light_source { <-2.55,.35,25.2>, rgb <.40,.29,.19>*.5 shadowless fade_distance 1.4 fade_power 2 }
 light_source { <.1,.12,25.4>, rgb <.40,.29,.19>*.4 shadowless fade_distance 1.4 fade_power 2 }
 #macro SideLight(P, C) light_source { P, rgb C spotlight point_at <-1.5,.35,27.9> radius 12 falloff 27 Wide(y*.6, z*.6, 5, 5) fade_distance 2 fade_power 2 } #end
 SideLight(<-4.5,2.6,27.1>, <1,.50,.19>*2.7) SideLight(<2.1,2.6,27.1>, <.34,.64,1>*2.8) // what was left here has a warm side, and a cold one
 light_source { <-4.1,1.3,31.6>, rgb <1,.50,.18>*.9 shadowless fade_distance 1.8 fade_power 2 } // and so do the left way's walls
#end
Called("near")  Tube(<-1.2,2.75,25.6>, 1.2, x, .26)
#declare LampColor = <1,.50,.18>;
Called("left")  Tube(<-5.9,2.3,35>, 1.4, vnormalize(<8,0,3.2>), 5)
Shine(<-10.5,2.2,42.2>, 9, 2) // round the bend
Halo(<-6.1,1.9,35.5>, 2.6, <.07,.033,.012>) Halo(<-8.3,1.3,40.4>, 2.0, <.15,.080,.033>)
#declare LampColor = <.42,.72,1>;
Called("right") Tube(<1.7,2.5,30>, 1.4, vnormalize(<8,0,-3.2>), .9)
Called("far")   Tube(<6.3,2.4,41>, 1.4, vnormalize(<8,0,-3.2>), 5.4)
Halo(<5.0,1.7,39>, 2.8, <.012,.03,.055>)
HotspotArea("scene8to9", <-6.0,0,32.9>, <-3.4,2.6,33>)
HotspotArea("scene8to13", <1.0,0,32.9>, <3.7,2.6,33>)
HotspotShape("scene8Signpost", array[8] {
 <-1.94,1.92,27.9>, <-.46,1.92,27.9>, <-.46,1.56,27.9>, <-1.08,1.56,27.9>, <-1.08,0,27.9>, <-1.32,0,27.9>, <-1.32,1.56,27.9>, <-1.94,1.56,27.9>
})
Hotspot("scene8Luggage", union {
 object { Suitcase(.66, .44, .17, <.16,.07,.03>) rotate y*24 translate <-2.95,0,28.5> }
 object { Suitcase(.5, .34, .17, <.05,.09,.10>) rotate y*-12 translate <-2.62,0,28.15> }
 object { Suitcase(.34, .24, .17, <.26,.04,.03>) rotate x*84 rotate y*40 translate <-1.98,.17,28.0> }
 box { <-1.95,0,28.3>, <-1.38,.62,28.5> } // the open one
})
HotspotGrown("scene8Helmet", box { <-1.36,2.0,27.9>, <-1.04,2.2,27.95> }, .005)
HotspotArea("scene8Bucket", <-.20,-.16,28.85>, <.20,.24,28.95>)
Hotspot("scene8Papers", union { #for (I,0,2) box { <-.13,0,-.13>, <.13,.03,.13> translate Sheets[I]*<1,0,1> } #end })
