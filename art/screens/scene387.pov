/* bake
scene387
scene387_open              on scene387  Open=1
scene387_fe                on scene387  Open=1 Held=1
scene387_fire              on scene387  lamp fire
scene387_fire_open         on scene387_open  lamp fire
scene387_fireanim__sheet   on scene387  lamp flames bare  sprite 36 480x612  Time=0..0.97222
*/
// Screen 387: the fire closes the way (389); on the wall before it hangs a box (388).
#include "burning_ring_near.inc"
#include "burnt_slabs_near.inc"
#declare FireBoxThing = object { FireBoxThing no_reflection } // its open lid, mirrored in the wet floor, looked like blood
// --- The bend's inner wall stands near on the left: slabs with broken edges and open joints, as long as the panels beyond, and up behind the lining ---
#declare BentConcrete = SootyConcrete(BentSoot, .06)
#declare BentGreen = GreenPaint(BentSoot, -.15, .16)
#declare BentPaint = Banded(BentConcrete, BentGreen, YellowSlab)
#declare BentSlabs = union { #local R = seed(12);
 #for (J,5,19) #local T0 = (2*J+.115*(J>17))/11; #local T1 = select(J-19, (2*J+2+.115*(J>16))/11, radians(212));
  #for (I,4,7) #local Near = (I=5 & J>13 & J<18); BentSlab(max(6.9,I*1.5+.017), I*1.5+1.513, T0+.001, T1-.001, select(J-8,.012,.042)+.008*rand(R), select(Near-1,18,110), select(Near-1,4,30)) #end #end
 texture { pigment_pattern { function { min(.999,max(0,BurstGap(x,y,z)+.5)) } } texture_map { [.5 BentPaint] [.5 GrittyConcrete] } } }
// The outer wall is of the same slabs
#macro OuterWall() object { OuterSlabs } object { OuterSteel } object { OuterHoops }
 #for (I,7,15) #local S = I*.93; #local R = seed(I+4); #local W = .34+.26*rand(R); // where they fly for the neighbours too
  #if (abs(S-10.8)>1.4) WornSwallow(S, 17+7*sin(S*.9)+7*(mod(int(S*3.1),3)-1), W, 25*rand(R)-8) #end #end
#end
#declare BurstSteel = union {
 BurstRod(7.80, 2.66, 7.76, 3.05, .022, 0) BurstRod(8.06, 2.66, 8.11, 3.05, .022, 0) BurstRod(7.70, 2.90, 8.30, 2.86, .030, 0) BurstRod(7.93, 3.02, 7.90, 2.87, .022, .07)
 texture { MatSteel } }
#declare NearHoop = union { #local S = 8.6; // the strap, with its bolts
 RingStrap(S-.057, S+.167, 166, 212, .072) RingStrap(S-.063, S+.173, 164.5, 168.5, .084)
 #for (I,0,1) RingStrap(S-.057+I*.175, S-.008+I*.175, 110, 166, .074) #end
 #for (T,171,210,5.5) #for (I,0,1) #local P = S-.025+.16*I; cone { OnRing(P,T,.068), .016, OnRing(P,T,.083), .012 } #end #end
 texture { HoopPaint } }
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
#include "burnt_slabs_fire.inc"
View(RingPlace(<-.4,1.5,5.8>), RingPlace(<-.30,1.02,11.8>), 70)
LightPool(Placed(<.55,.3,-.35>,RingAt(9.6)), 1.0, <2.0,1.85,1.7>, <1,1,1>) // the bicycle
#if (Bare) BlazeOnCoals() WallHides(5, 17) BentHides() FloorMirror()
#else BurningRing(5, 21) BoxFromAfar() object { BlazeCoals Ember(1) no_radiosity } OuterWall() FireSlabs(10, 13) RingLeavings() SmokeLayer(10, 18) PearlLight(1.1) BurningLight(5.2) DimLight(.03)
 // the bell's wire, in the bell's shadow
 cylinder { <.50,BoxH/2+.05,.10>, <.67,BoxH/2+.05,.10>, .0145 pigment { rgb <.20,.17,.14> } finish { diffuse .8 emission .22*(strcmp(Alone,"")=0) } no_shadow transform BoxAt }
 NearWall()
 #if (Open) // the fire shines straight on the box's back wall: untinted it would be white, and stay so when the fire is out
  box { <-.619,-.379,.2390>, <.619,.379,.2395> pigment { rgb <.58,.57,.58> filter 1 } finish { diffuse 0 }
   no_shadow no_radiosity no_reflection #if (Far) no_image #end transform BoxAt }
 #end
 #if (LampOn) light_source { Placed(BoxLampAt-<0,.03,.10>,BoxAt), rgb BoxLampColor*.9 spotlight point_at Placed(<0,0,0>,BoxAt) radius 42 falloff 62 fade_distance .85 fade_power 2 } #end #end
WriteBox("scene387_fireanim__sheet", .22, .27, .48, .80)
HotspotArea("scene387to389", RingPlace(<-1.9,0,BlazeS>), RingPlace(<1.7,2.5,BlazeS>))
HotspotGrown("scene387to388", object { FireBoxThing }, .008)
WriteBox("scene387Hose", .43, .63, .70, 1)
WriteBox("scene387Poster", .03, .45, .10, .66)
Hotspot("scene387Bicycle", object { RingBicycle })
#declare CornerAt = CornerAt-z*.07; // the blocks lie as high as the lattice's rim, which from aside would else stand before them
ShowLattice()
