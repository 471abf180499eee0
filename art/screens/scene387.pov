/* bake
scene387
scene387_open              on scene387  Open=1
scene387_fe                on scene387  Open=1 Held=1
scene387_fire              on scene387  lamp fire
scene387_fireanim__sheet   on scene387  lamp flames bare  sprite 36 480x612  Time=0..0.97222
*/
// Screen 387: the fire closes the way (389); on the wall before it hangs a box (388).
#include "pipe_marks.inc"
#include "burning_ring_near.inc"
#include "burnt_slabs_near.inc"
#declare FireBoxThing = object { FireBoxThing no_reflection } // its open lid, mirrored in the wet floor, looked like blood
// --- The bend's inner wall stands near on the left: slabs with broken edges and open joints, as long as the panels beyond ---
// From one the skin burst, and from one across the way. BurstGap is 0 at the holes' edges, and more within
#declare BurstGap = function(x,y,z) {
 max(SpallSpot(AlongWall(x,z)-8.02,y-1.66-.25*(AlongWall(x,z)-8),.30,.17),SpallSpot(AlongWall(x,z)-12.42,y-1.72+.3*(AlongWall(x,z)-12.4),.30,.17))+1.1*(f_noise3d(x*5,y*5,z*5)-.5)+.5*(f_noise3d(x*14,y*14,z*14)-.5)+.2*(f_noise3d(x*45,y*45,z*45)-.5) }
#macro Spaced(I, N, L) // the Ith of N+9 places along L: close at its ends, where edges break
 #local K = min(I,N+8-I); #local Off = select(K-4, Chosen(array[4] {0,.003,.009,.024}, min(3,K)), .05+(L-.1)*(K-4)/N);
 (select(I-N/2-4,Off,L-Off)) #end
#macro BentSlab(S0, S1, T0, T1, In, N, M) // T in radians
 #local Long = S1-S0; #local High = (T1-T0)*RingH; #local P = array[M+9][N+9];
 #local Along = array[N+9]; #for (I,0,N+8) #local Along[I] = Spaced(I,N,Long); #end
 #for (J,0,M+8) #local V = Spaced(J,M,High); #for (I,0,N+8)
  #local U = Along[I]; #local Edge = min(U,Long-U,V,High-V);
  #local Q = OnWall(S0+U, T0+V/RingH, 0); #local Gap = BurstGap(Q.x,Q.y,Q.z);
  #local Chip = max(0,f_noise3d(Q.x*14,Q.y*14,Q.z*14)-.52)*.10*max(0,1-Edge/.045);
  #local Deep = (Gap>0)*(.028*min(1,Gap/.03)+.03*min(1,max(0,Gap-.12)/.05)+.05*abs(f_noise3d(Q.x*22,Q.y*22,Q.z*22)-.5));
  #local P[J][I] = OnWall(S0+U, T0+V/RingH, max(.010,In-.016*(Edge<.002)-.003*(Edge<.008)-Chip-Deep)); #end #end
 Net(P, M+8, N+8)
#end
// Cast concrete: pits of air, cracks, and here and there water that ran from a joint
#declare CrackWeb = function { pattern { crackle turbulence .35 octaves 4 scale .62 } }
#declare BentSoot = function(x,y,z) {
 .10+.62*WallSoot(x,y,z)+.75*max(0,y-1.8)*f_noise3d(x*1.9,y*.8,z*1.9)+.75*(f_noise3d(x*3.1,y*2.3,z*3.1)-.5)+.50*(f_noise3d(x*11,y*9,z*11)-.5)+.34*(f_noise3d(x*60,y*60,z*60)-.5)+.24*(f_noise3d(x*190,y*190,z*190)-.5)
 +1.5*StainRan(x,y,z)*max(0,min(1,5*(f_noise3d(AlongWall(x,z)*2.6,y*.7,4)-.54)))+2.2*max(0,f_noise3d(x*75,y*75,z*75)-.74)
 +.55*max(0,1-CrackWeb(x,y,z)*70)*min(1,max(0,9*(f_noise3d(x*1.7,y*1.7,z*1.7)-.50)))
}
#macro SootyConcrete(Soot, Shine) texture {
 pigment { function { min(.999,max(0,Soot(x,y,z))) } color_map { [0 rgb <.35,.335,.31>] [.25 rgb <.190,.182,.166>] [.5 rgb <.080,.074,.066>] [.75 rgb <.026,.023,.020>] [1 rgb <.008,.007,.006>] } }
 normal { average normal_map { [1 granite .20 scale .10] [1 bumps .22 scale .008] [1 bumps .10 scale .16] } }
 finish { diffuse .88 specular Shine roughness .05 } } #end
#macro GreenPaint(Soot, Peels, Shine) SootyConcrete(Soot, Shine*.4) texture {
 pigment { function { ChipGrain(x*.5,y*.5,z*.5)+.12*(f_noise3d(x*70,y*70,z*70)-.5)+.22*Soot(x,y,z)+Peels }
  color_map { [.30 rgb <.035,.125,.150>] [.62 rgb <.016,.062,.075>] [.625 rgb <.007,.025,.03>] [.635 rgbt <0,0,0,1>] [1 rgbt <0,0,0,1>] } }
 normal { granite .06 scale .1 } finish { diffuse .85 specular Shine roughness .04 } } #end
#declare BentConcrete = SootyConcrete(BentSoot, .06)
#declare BentGreen = GreenPaint(BentSoot, -.15, .16)
#macro Banded(Plain, Green, Yellow) texture { pigment_pattern { function { min(.999,max(0,y/2)) } } texture_map { // the band of colour goes on here
 [.062 Plain] [.062 Green] [.40 Green] [.40 Plain] [.494 Plain] [.494 Yellow] [.5125 Yellow] [.5125 Plain] } } #end
#declare BentPaint = Banded(BentConcrete, BentGreen, YellowSlab)
#declare BentSlabs = union { #local R = seed(12);
 #for (J,8,19) #local T0 = (2*J+.115*(J>17))/11; #local T1 = select(J-19, (2*J+2+.115*(J>16))/11, radians(212));
  #for (I,4,7) #local Near = (I=5 & J>13 & J<18); BentSlab(max(6.9,I*1.5+.017), I*1.5+1.513, T0+.001, T1-.001, .042+.008*rand(R), select(Near-1,18,110), select(Near-1,4,30)) #end #end
 texture { pigment_pattern { function { min(.999,max(0,BurstGap(x,y,z)+.5)) } } texture_map { [.5 BentPaint] [.5 GrittyConcrete] } } }
// The outer wall is of the same slabs, as far as the fire. Its swallows have flaked with the concrete
#declare OuterSoot = function(x,y,z) {
 BentSoot(x,y,z)-.14+.65*max(0,y-1.80+1.1*(f_noise3d(x*1.5,y*.6,z*1.5)-.5))+.40*max(0,1-y/.30)+.55*(f_noise3d(x*2.2+7,y*1.3,z*2.2)-.5)
 +.55*(f_noise3d(floor(AlongWall(x,z)/1.5)*3.7,floor(SpallRound(x,y,z)*5.5)*2.3,.5)-.5) // each was cast for itself
 +1.35*StainRan(x,y,z)*min(1,max(0,6*(f_noise3d(AlongWall(x,z)*1.9,y*.5,7)-.46)))
}
#declare OuterConcrete = SootyConcrete(OuterSoot, 0)
#declare SootVeil = texture { pigment { function { min(.999,max(0,OuterSoot(x,y,z))) } color_map { [.10 rgbt <.030,.022,.016,.50>] [.75 rgbt <.010,.008,.006,.10>] } } finish { diffuse .8 } }
#declare OuterGreen = GreenPaint(OuterSoot, -.05, 0) texture { SootVeil }
#declare OuterYellow = texture { YellowSlab } texture { SootVeil }
#declare OuterPaint = Banded(OuterConcrete, OuterGreen, OuterYellow)
#declare OuterSlabs = union { #local R = seed(23);
 object { RingSheet(6, 15, -31, 51, .0035) Matt(.006) } // the joints are deep
 #for (J,-3,4) #for (I,4,9) BentSlab(I*1.5+.020, I*1.5+1.510, 2*J/11+.0020, 2*J/11+.1798, select(J-4,.026,.014)+.008*rand(R), select(-(I=8),90,64), select(-(I=8),24,10)) #end #end
 texture { pigment_pattern { function { min(.999,max(0,BurstGap(x,y,z)+.5)) } } texture_map { [.5 OuterPaint] [.5 GrittyConcrete] } } }
#macro WornSwallow(S, T, W, Turn) box { 0, <1,1,.001>
 pigment { function { min(.999,max(0,.27+.8*(f_noise3d(x*5+S,y*4,2)-.5)+.6*(f_noise3d(x*19+S,y*13,5)-.5)+.3*(f_noise3d(x*60,y*40,S)-.5))) }
  pigment_map { [.47 image_map { png concat("swallow.svg",".png") interpolate 2 once }] [.5 rgbt <0,0,0,1>] } }
 finish { diffuse .75 } no_shadow scale <W,W*.63,1> translate -W*<.5,.3,0>-z*.010 rotate z*Turn OnBurntWall(S, T) } #end
#macro OuterWall() object { OuterSlabs } object { OuterSteel } object { OuterHoops }
 #for (I,7,15) #local S = I*.93; #local R = seed(I+4); #local W = .34+.26*rand(R); // where they fly for the neighbours too
  #if (abs(S-10.8)>1.4) WornSwallow(S, 17+7*sin(S*.9)+7*(mod(int(S*3.1),3)-1), W, 25*rand(R)-8) #end #end
#end
#macro BurstRod(S0, T0, S1, T1, In, Sprung) #local P = array[6];
 #for (I,0,5) #local P[I] = OnWall(S0+(S1-S0)*I/5, T0+(T1-T0)*I/5, In+.002*sin(I*2+S0*9)+Sprung*pow(I/5,2)); #end object { Cable(P, .0075) } #end
#declare BurstSteel = union {
 BurstRod(7.80, 2.66, 7.76, 3.05, .022, 0) BurstRod(8.06, 2.66, 8.11, 3.05, .022, 0) BurstRod(7.70, 2.90, 8.30, 2.86, .030, 0) BurstRod(7.93, 3.02, 7.90, 2.87, .022, .07)
 texture { MatSteel } }
#declare OuterSteel = union {
 BurstRod(12.31, .17, 12.23, .43, .015, 0) BurstRod(12.50, .40, 12.58, .25, .015, .06) BurstRod(12.12, .315, 12.72, .265, .018, 0)
 texture { MatSteel } }
#declare HoopPaint = texture {
 pigment { function { ChipGrain(x*.8,y*.8,z*.8)+.30*(f_noise3d(x*50,y*50,z*50)-.5)+.25*(f_noise3d(x*4,y*3,z*4)-.5) }
  color_map { [.35 rgb <.045,.056,.064>] [.63 rgb <.022,.027,.030>] [.64 rgb <.085,.036,.016>] [.80 rgb <.028,.013,.008>] } }
 normal { granite .05 scale .1 } finish { diffuse .85 specular .35 roughness .025 } }
#declare NearHoop = union { #local S = 8.6; // the strap, with its bolts
 RingStrap(S-.057, S+.167, 166, 212, .072) RingStrap(S-.063, S+.173, 164.5, 168.5, .084)
 #for (I,0,1) RingStrap(S-.057+I*.175, S-.008+I*.175, 110, 166, .074) #end
 #for (T,171,210,5.5) #for (I,0,1) #local P = S-.025+.16*I; cone { OnRing(P,T,.068), .016, OnRing(P,T,.083), .012 } #end #end
 texture { HoopPaint } }
#declare OuterHoops = union {
 #for (S,11.8,15,3.2) RingStrap(S-.057, S+.167, -32, 14, .048) RingStrap(S-.063, S+.173, 11.5, 15.5, .061)
  #for (T,-28,10,5.5) #for (I,0,1) #local P = S-.025+.16*I; cone { OnRing(P,T,.044), .016, OnRing(P,T,.059), .012 } #end #end #end
 texture { HoopPaint finish { diffuse .85 specular 0 } } } // they would shine like the fire
// Somebody had hung a picture there; heat and haste left this of it
#declare PosterTorn = function(x,y) { x+.75*(1-y)-1.12+.16*(f_noise3d(x*5,y*5,2)-.5)+.10*(f_noise3d(x*17,y*17,5)-.5) }
#declare ScorchedPrint = pigment { function { min(.999,max(0,.78+.75*PosterTorn(x,y)+.7*(f_noise3d(x*3,y*3,8)-.5)+.6*(f_noise3d(x*12,y*12,8)-.5)+.6*(f_noise3d(x*45,y*45,8)-.5))) }
 pigment_map { [.15 image_map { png concat("landing_balloon.svg",".png") interpolate 2 }] [.70 rgb <.075,.058,.040>] [1 rgb <.012,.009,.006>] } }
#declare TornPoster = object { #local P = array[25][21];
 #for (J,0,24) #for (I,0,20) #local U = I/20; #local V = J/24; #local Curl = max(0,PosterTorn(U,V)+.30);
  #local P[J][I] = OnWall(7.68+.31*U, 3.160-.168*V, .052+.30*Curl*Curl+.003*sin(U*9+V*5)); #end #end
 Net(P, 24, 20)
 texture { uv_mapping pigment { function { min(.999,max(0,PosterTorn(x,y)+.5)) } pigment_map { [.47 ScorchedPrint] [.485 rgb <.25,.22,.17>] [.5 rgb <.16,.13,.09>] [.5 rgbt <0,0,0,1>] } }
  finish { diffuse .65 } } }
#macro BentHides() object { RingSheet(6.9, 12, 83.4, 212, .046) texture { Unlit } } #end // flames behind it
// What the outer wall gives back of the fire rakes over it, and from behind comes the tear's cold light
#macro Raked(Thing) light_group { object { Thing }
 Called("fire") #if (LampOn) light_source { RingPlace(<1.3,1.5,13.2>), rgb FireColor*4 fade_distance 2 fade_power 3 Wide(x*1.2, y*1.2, 4, 4) } #end LampDone()
 #if (LampOn) light_source { RingPlace(<.9,2.2,5.2>), rgb ArtifactPearl*<.62,.88,1.45>*1.15 fade_distance 1.5 fade_power 2 } #end
 global_lights on } #end
#declare WallCables = Raked(WallCables)
#declare CablePegs = Raked(CablePegs)
// The bicycle lies close to the floor, which is dark below it
#declare RimShade = function(x,z,r) { exp(-pow((sqrt(x*x+z*z)-r)/.050,2)) }
#declare RingBicycle = object { RingBicycle translate -y*.035 }
#declare BicycleShade = polygon { 5, <-1.2,-.4>, <1.2,-.4>, <1.2,1.4>, <-1.2,1.4>, <-1.2,-.4>
 pigment { function { min(.999,.85*RimShade(x+.50,y-.33,.32)+.85*RimShade(x-.53,y-.33,.32)+.35*exp(-pow((x+.5)/.33,4)-pow((y-.33)/.33,4))+.35*exp(-pow((x-.53)/.33,4)-pow((y-.33)/.33,4))
   +.7*exp(-pow(x/.5,4)-pow((y-.36)/.12,2))+.6*exp(-pow((x+.18)/.16,2)-pow((y-.82)/.12,2))+.8*exp(-pow((x-.53)/.19,4)-pow((y-.85)/.20,4))) }
  color_map { [0 rgbt <0,0,0,1>] [1 rgbt <0,0,0,.08>] } }
 finish { diffuse 0 } no_shadow no_radiosity no_reflection #if (Far) no_image #end
 rotate x*90 rotate y*24 translate <.55,.0016,-.35> transform { RingAt(9.6) } }
#macro NearWall()
 #if (LampOn) light_source { RingPlace(<.75,1.6,7.8>), rgb ArtifactPearl*<.9,.95,1.25>*.60 shadowless fade_distance 1.1 fade_power 2 } #end
 object { BicycleShade } Raked(union { object { BentSlabs } object { BurstSteel } object { TornPoster } object { NearHoop } }) object { RingSheet(6.9, 12.6, 90, 212, .003) Matt(.02) } #end
View(RingPlace(<-.4,1.5,5.8>), RingPlace(<-.30,1.02,11.8>), 70)
LightPool(Placed(<.55,.3,-.35>,RingAt(9.6)), 1.0, <2.0,1.85,1.7>, <1,1,1>) // the bicycle
#if (Bare) BlazeOnCoals() WallHides(5, 17) BentHides() FloorMirror()
#else BurningRing(5, 21) BoxFromAfar() object { BlazeCoals Ember(1) no_radiosity } OuterWall() BurntTrim(15, 21) RingLeavings() SmokeLayer(10, 18) PearlLight(1.1) BurningLight(5.2) DimLight(.03)
 // the bell's wire, in the bell's shadow
 cylinder { <.50,BoxH/2+.05,.10>, <.67,BoxH/2+.05,.10>, .0145 pigment { rgb <.20,.17,.14> } finish { diffuse .8 emission .22*(strcmp(Alone,"")=0) } no_shadow transform BoxAt }
 NearWall() #end
WriteBox("scene387_fireanim__sheet", .22, .27, .48, .80)
HotspotArea("scene387to389", RingPlace(<-1.9,0,BlazeS>), RingPlace(<1.7,2.5,BlazeS>))
HotspotGrown("scene387to388", object { FireBoxThing }, .008)
Hotspot("scene387Bicycle", object { RingBicycle })
#declare CornerAt = CornerAt-z*.07; // the blocks lie as high as the lattice's rim, which from aside would else stand before them
ShowLattice()
