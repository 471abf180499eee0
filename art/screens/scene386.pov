/* bake
scene386
scene386_text_*              on scene386  Words=1
scene386_open                on scene386  Open=1
scene386_fe                  on scene386  Open=1 Held=1
scene386_fire                on scene386  lamp fire
scene386_anomalyanim__sheet  on scene386  lamp torn bare  sprite 36 380x420  Time=0..0.97222
scene386_fireanim__sheet     on scene386  lamp flames bare  sprite 36 108x224  Blaze=1 Time=0..0.97222
*/
// Screen 386, the first after the calamity. In the torn wall stands a light (390); round the bend something burns (387).
#ifndef (Words) #declare Words = 0; #end // stand on the sign
#ifndef (Blaze) #declare Blaze = 0; #end // only the fire round the bend
#include "pipe_marks.inc"
#include "burning_ring_near.inc"
#include "burnt_slabs_near.inc"
// Soot lies on the floor in drifts, most along the wall, and fills its cracks
#declare DryFloor = texture { DryFloor } texture {
 pigment { function { min(.999,max(0,.20+1.9*(f_noise3d(x*1.5,4,z*1.5)-.5)+1.1*(f_noise3d(x*5,4,z*5)-.5)+.6*(f_noise3d(x*21,4,z*21)-.5)+.4*(f_noise3d(x*80,4,z*80)-.5)
   +.75*exp(-max(0,10.80-sqrt(pow(x+9,2)+z*z))/.20)+max(0,1-CrackWeb(x,0,z)*55)*min(1,max(0,8*(f_noise3d(x*1.7,1,z*1.7)-.46))))) }
  color_map { [0 rgbt <.012,.010,.009,1>] [.5 rgbt <.012,.010,.009,.38>] [1 rgbt <.010,.008,.007,.10>] } }
 finish { diffuse .8 } }
#include "torn_wall.inc"
View(RingPlace(<1.35,1.45,2.0>), RingPlace(<-1.15,1.40,6.0>), 80)
// --- The outer wall is of the slabs that 387 shows. Here they go on over the vault, and from one the skin burst ---
#declare FarBurst = function(x,y,z) { BurstGap(x,y,z) }
#undef BurstGap
#declare BurstGap = function(x,y,z) { max(FarBurst(x,y,z),SpallSpot(AlongWall(x,z)-6.78,y-1.40+.25*(AlongWall(x,z)-6.78),.40,.22)
 +1.1*(f_noise3d(x*5,y*5,z*5)-.5)+.5*(f_noise3d(x*14,y*14,z*14)-.5)+.2*(f_noise3d(x*45,y*45,z*45)-.5)) }
#declare UpVault = function(y) { min(1,max(0,(y-2.0)/.8)) } // up there no water ran
#declare VaultSoot = function(x,y,z) { .09+(1-UpVault(y))*OuterSoot(x,min(y,1.75+.05*y),z)
 +UpVault(y)*(.08+.85*WallSoot(x,y,z)+.5*(f_noise3d(x*3.1,y*2.3,z*3.1)-.5)+.4*(f_noise3d(x*11,y*9,z*11)-.5)+.3*(f_noise3d(x*60,y*60,z*60)-.5)) }
#declare VaultPaint = Banded(SootyConcrete(VaultSoot, 0), OuterGreen, OuterYellow)
#macro VaultSlabs() union { #local R = seed(23);
 object { RingSheet(4.5, 15, -31, 51, .0035) Matt(.006) }
 #for (J,-3,11) #for (I,select(J-8,3,4),select(J-5,9,6)) #local Near = (I=4 & J>-1 & J<2);
  BentSlab(I*1.5+.020, I*1.5+1.510, 2*J/11+.0020, 2*J/11+.1798, select(-Near,.029,select(J-4,.026,.014))+.008*rand(R), select(-Near,110,70), select(-Near,34,14)) #end #end
 texture { pigment_pattern { function { min(.999,max(0,BurstGap(x,y,z)+.5)) } } texture_map { [.5 VaultPaint] [.5 GrittyConcrete] [.56 GrittyConcrete] [.80 SootyDeep] } } } #end
#declare BurstSteel = union {
 BurstRod(6.40, .17, 7.14, .12, .020, 0) BurstRod(6.62, .02, 6.60, .27, .015, 0) BurstRod(6.90, .25, 6.93, .04, .015, .08)
 texture { MatSteel } }
#declare NearHoops = union { #for (S,5.4,8.6,3.2) RingStrap(S-.057, S+.167, -32, 14, .060) RingStrap(S-.063, S+.173, 11.5, 15.5, .072)
  #for (T,-28,10,5.5) #for (I,0,1) #local P = S-.025+.16*I; cone { OnRing(P,T,.056), .016, OnRing(P,T,.071), .012 } #end #end #end
 texture { HoopPaint finish { diffuse .85 specular 0 } } }
#declare WallCrumbs = union { #local S = seed(26); // what came off it lies at its foot
 #for (I,0,259) #local Out = pow(rand(S),2.2); #local Big = .008+.075*pow(rand(S),6);
  object { BrokenStones[mod(I,8)] rotate <360*rand(S),360*rand(S),0> scale Big*<1.3,.8,1> translate RingPlace(<1.76-.95*Out,.018+Big*.3,5.2+3.6*rand(S)>) } #end
 texture { BrokenCore } }
#macro SlabWall() VaultSlabs() object { BurstSteel } object { OuterSteel } object { OuterHoops } object { NearHoops } object { WallCrumbs }
 #for (I,6,15) #local S = I*.93; #local R = seed(I+4); #local W = .34+.26*rand(R);
  #if (abs(S-10.8)>1.4) WornSwallow(S, 17+7*sin(S*.9)+7*(mod(int(S*3.1),3)-1), W, 25*rand(R)-8) #end #end
#end
// The rip's light would glow blue on their paint: what falls on the wall passes this first, unseen behind the hole
#declare RipFrom = <-5.25,2.55,1.35>;
#declare RipVeil = object { RingSheet(3, 12, -32, 40, 0) translate -RipFrom scale .3 translate RipFrom
 pigment { rgbf <.34,.29,.12,1> } finish { diffuse 0 } no_image no_reflection no_radiosity }
// --- Above the tear one sees by its light how the vault is made: the slabs' edges are worn pale, and a pipe has come off ---
#declare JointBy = function(u) { abs(2*(u-floor(u))-1) }
#declare CrownSoot = function(x,y,z) {
 .42+.7*BentSoot(x,y,z)+1.1*(f_noise3d(x*2.4,y*2.4,z*2.4)-.5)+1.0*exp((SpallRound(x,y,z)-2.29)/.09)*(.2+1.4*f_noise3d(x*3,y*3,z*3))
 -(.2+.9*f_noise3d(x*9,y*9,z*9))*max(pow(JointBy((AlongWall(x,z)-1.6)/1.3),50),pow(JointBy((SpallRound(x,y,z)-1.75)/.18),12)) }
#declare CrownConcrete = SootyConcrete(CrownSoot, .05)
#macro CrownSlabs() union { #local R = seed(8);
 #for (J,0,2) #for (I,0,2) BentSlab(1.6+I*1.3+.014, 1.6+I*1.3+1.286, 1.75+J*.18+.004, 1.75+J*.18+.176, .012+.030*rand(R), 70, 20) #end #end
 texture { pigment_pattern { function { min(.999,max(0,2.765-SpallRound(x,y,z)+.11*(BlockStep(x*5,y*5,z*5)-.5)+.03*(f_noise3d(x*22,y*22,z*22)-.5))) } }
  texture_map { [.5 TornPart] [.5 CrownConcrete] } } no_shadow } #end // the lowest have broken edges
#declare CrownPipe = union {
 #local Way = array[9][2] { {1.8,.10}, {2.4,.10}, {3.0,.105}, {3.5,.10}, {3.95,.10}, {4.3,.13}, {4.55,.19}, {4.70,.28}, {4.78,.37} }; #local P = array[9];
 #for (I,0,8) #local P[I] = OnRing(Way[I][0], 121+.1*I, Way[I][1]); #end object { Cable(P, .028) }
 object { Cable(array[2] { P[8]*1.04-P[7]*.04, P[8]*.75+P[7]*.25 }, .037) } // its socket
 #for (I,0,2) RingStrap(2.3+I*.75, 2.34+I*.75, 117.5, 124.5, .035) cylinder { OnRing(2.32+I*.75,121,0), OnRing(2.32+I*.75,121,.14), .012 } #end
 pigment { bozo turbulence 1 scale .1 color_map { [.3 rgb <.034,.031,.030>] [.7 rgb <.018,.012,.009>] } } finish { diffuse .8 specular .15 roughness .06 } }
#macro Crown() light_group { union { CrownSlabs() object { CrownPipe } }
 #if (LampOn) light_source { TearPoint(.3,1.10,.30), rgb RipViolet*2.8 fade_distance .8 fade_power 2 } #end global_lights on } #end

AirGlow(TearPoint(.1,.2,.25), 1.0, <.020,.014,.040>)
#if (Bare) #if (Blaze) FarBlaze() #else TearGlow() #end
#else
BurningRing(-2, 21) BoxFromAfar()
TearWreck()
SlabWall() Crown() object { RipVeil }
RipLight(25) TearHalo(.18)
TearFireLight(1.5)
BurningLightAt(13.4, 3.0)
BurntTrim(15, 21)
#declare RingBicycle = object { RingBicycle no_shadow } // the low fire would throw it far along the wall, where it looked like a hole
RingLeavings()
DimLight(.07)
BurntSign(Words)
#end
#declare TearSheet = object { RingSheet(3.0, 5.6, 135, 205, 0) }
Hotspot("scene386_anomalyanim__sheet", object { RingSheet(2.2, 6.3, 105, 205, 0) })
WriteBox("scene386_fireanim__sheet", .447, .42, .503, .607)
Hotspot("scene386to390", object { TearSheet })
HotspotArea("scene386to387", RingPlace(<-2.1,0,9>), RingPlace(<1.9,2.9,9.1>))
ShowLattice()
Hotspot("scene386Bicycle", object { RingBicycle })
