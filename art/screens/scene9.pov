/* bake
scene9
scene9_lugwrench  on scene9  Wrench=1
scene9_rim        on scene9  Rim=1
scene9_pipe1      on scene9  Pipe1=1
scene9_pipe2      on scene9  Pipe2=1
scene9_pipe3      on scene9  Pipe3=1
scene9_pipe4      on scene9  Pipe1=1 Pipe2=1
scene9_pipe5      on scene9  Pipe2=1 Pipe3=1
scene9_pipe6      on scene9  Pipe1=1 Pipe2=1 Pipe3=1
scene9_fan        on scene9  Blades=1
scene9_gear       on scene9  Cog=1
scene9_light1     on scene9  lamp porch *.7
scene9_light2     on scene9  lamp dials *.7
scene9_light3     on scene9  lamp ceiling *.7
scene9_light4     on scene9  lamp corner *.7
*/
// Screen 9: the hall with the machine (10) and the cabin's door.
#include "scale.inc"
#include "scale_near.inc"
#include "weighers_hut_near.inc"
#include "hall_rock.inc"
View(<.15,1.65,-2.75>, <.12,1.5,2>, 72)
#macro WornRubble(Lo, Hi, N, Size) // from near: the same stones in the same places, their edges worn round and chipped
 union { #for (I,1,N) #local S = Size*(.35+Rnd()*Rnd()*1.1);
  #local Worn = object { WornStone(S, I) texture { RockFace scale .5 } rotate Between(<0,0,0>,<360,360,360>) } #local P = Between(Lo,Hi)*<1,0,1>;
  #if (abs(P.x-1.28-(P.z-1.62)*.31)>.5) object { Worn translate P+y*(Lo.y+S*.2) } #end // none on the planks
 #end }
#end
HewnHall()
#if (LampOn) // cold light grazes it
 light_source { <-.3,2.3,7.1>, rgb <.17,.30,.48>*1.5 spotlight point_at <.6,1.1,8.6> radius 40 falloff 75 fade_distance 1.3 fade_power 2 shadowless } // in the gallery
 light_source { <.9,3.3,5.2>, rgb <.55,.66,.82>*3 spotlight point_at <-2.2,1.9,6.6> radius 20 falloff 50 fade_distance 1 fade_power 3 }
 light_source { <3.4,3.1,6.3>, rgb <.40,.58,.85>*1.6 spotlight point_at <2.6,4.9,3.6> radius 30 falloff 85 fade_distance 1.6 fade_power 2 } // over the hut's roof
 light_source { Placed(<1.7,.3,-1.5>, CabinAt), rgb <1,.66,.40>*.30 fade_distance .9 fade_power 2 shadowless } // the planks give some of the lamp's light back
 light_source { <-3.35,2.3,5.0>, rgb <.55,.66,.82>*3.4 spotlight point_at <-4.6,1.2,3.2> radius 30 falloff 70 fade_distance 1 fade_power 2 }
#end
Called("corner") #if (LampOn) light_source { <-3.9,2.02,3.72>, rgb <1,.70,.40>*2 fade_distance 1 fade_power 2 } #end LampDone() // the coal's lamp is near it
union { object { Machine } OnPlatform() transform MachineAt }
union { object { HutFront } object { HutLife } transform CabinAt }
WornRubble(<-3.6,0,-4>, <3.4,0,4>, 70, .08)
object { DeckSteel transform MachineAt } object { PanelTrim transform MachineAt } object { BesideDeck transform MachineAt } union { WeighersPlace() object { LooseCoal } transform MachineAt }
// the lamp over the door: its glass glows warm, and the boards shine right behind it; they are seen aslant, so its light comes from further left
#macro CageLamp(P, Out, Power)
 #if (LampOn) light_source { P+Out*.22-Side(Out)*.24, rgb <1,.72,.42>*Power*1.8 Wide(x*.2, y*.2, 5, 5) fade_distance .95 fade_power 2 } #end
 union {
  cylinder { 0, y*.05, .11 texture { Dark } }
  sphere { 0, .078 scale <1,1.2,1> translate y*.07 pigment { rgb 1 } finish { diffuse 0 emission LampOn*<9,6,2.8> } }
  #for (I,0,3) torus { .1, .006 rotate z*90 rotate y*I*45 scale <1,1.15,1> translate y*.07 texture { Dark } } #end
  torus { .092, .006 translate y*.1 texture { Dark } } Facing(Out) no_shadow translate P }
 LampDone()
#end
#undef Wide // finer than most: the tubes' half shadows fall on the hut's boards
#macro Wide(A, B, N, M) #if (!Glance) area_light A, B, #if (M>1) 5, 5 adaptive 0 circular orient #else 17, 1 adaptive 2 #end #if (!Plain) jitter #end #end #end
HallLamps()
Called("dials") #if (LampOn) light_source { Placed(<-.1,2.9,-.4>, MachineAt), rgb Warm*2.2 spotlight point_at Placed(<-.05,.5,-.15>, MachineAt) radius 10 falloff 27 fade_distance 1.6 fade_power 2 } #end LampDone() // its hood throws most of it down
#if (LampOn) light_source { Placed(BookLampAt, MachineAt), rgb <1,.56,.22>*1.25 fade_distance .5 fade_power 2 shadowless } #end
PitFrame() RockFall()
object { Debris(<-3.2,0,-1.2>, <3.2,0,3.6>, 900, .034, 0) #if (Far) no_image #end } object { Debris(<-2.9,0,-.4>, <-.2,0,1.1>, 26, .13, 0) }
union { // planks over the mud lead to the door
 #declare WoodTint = <.44,.47,.51>; #local S = seed(4);
 #for (K,0,1) #for (I,0,2) object { Block(<-.11,0,-1.30+.22*rand(S)>, <.10,.035,1.06+.26*rand(S)>, .005) BoardTexture(<.2,.03,2.4>)
  rotate <.5*rand(S)-.2,2*rand(S)-1,1.5*rand(S)-.7> translate <-.235+.235*I,-.010+.008*rand(S),K*-2.42> } #end #end
 #for (I,0,5) object { Blot(.10+.05*rand(S), <.030,.025,.020>, .8, I+3) scale <.7,1,1.5> translate <-.22+.44*mod(I,2)*rand(S),.034,.9-.42*I> } #end // boots left mud on them
 union { // and have sunk in: it wells up round them
  #for (I,1,260) #local Off = .33+.12*rand(S)*rand(S); #local Lump = <.03+.05*rand(S),.005+.013*rand(S),.05+.17*rand(S)*rand(S)>;
   sphere { 0, 1 scale Lump rotate y*(50*rand(S)-25)
    translate #if (I<200) <Off*(mod(I,2)*2-1),0,1.3-2.6*rand(S)> #else <.8*rand(S)-.4,0,1.20+.14*rand(S)> #end } #end
  texture { MineFloor } }
 rotate y*17 translate <1.28,0,1.62> }
union { // the post at the edge is strapped
 object { Block(<-1.15,1.49,-1.368>, <-.922,1.56,-1.13>, .004) } #for (I,0,1) sphere { <-.921,1.525,-1.31+I*.12>, .012 } #end sphere { <-.96,1.525,-1.369>, .012 }
 pigment { granite scale .06 color_map { [.3 rgb .018] [.7 rgb <.07,.045,.03>] } } finish { diffuse .9 specular .25 roughness .05 }
}
TubeGlow(Placed(<0,3,-.45>, MachineAt), Placed(<.26,3,-.45>, MachineAt)-Placed(<0,3,-.45>, MachineAt), .20, <1,.80,.48>*.5)
Neglect(.8, 1) AirGlow(<3.5,3.5,6.2>, 1.3, <.30,.48,.80>*.10) AirGlow(<-3.9,2.06,3.72>, .3, <1,.62,.28>*.3) AirGlow(Placed(BookLampAt, MachineAt), .35, <1,.5,.18>*.35) AirGlow(Placed(<1.2,2.42,-.17>, CabinAt), .16, <1,.62,.26>*.45)
// what broke off lies at the foot of the walls
union { object { Rubble(<.2,.05,-1.15>, <4.4,.05,-.3>, 90, .12) } object { Rubble(<.2,.05,-.7>, <4.4,.05,-.2>, 26, .30) } texture { HewnGranite } rotate -y*58 translate <-4.06,-.05,.95> transform MachineAt }
union { object { Rubble(<.2,.05,-1.1>, <3.5,.05,-.3>, 60, .12) } object { Rubble(<.2,.05,-.7>, <3.5,.05,-.2>, 20, .30) } texture { HewnGranite } rotate -y*11 translate <-4.6,-.05,6.4> }
LightPool(<-1.0,1.4,2.6>, 2.5, <1.36,1.28,1.16>, <.58,.62,.74>)
HotspotGrown("scene9to10", object { Machine transform MachineAt }, -.005)
Hotspot("scene9Gallery", object { RockFallPlace })
HotspotGrown("scene9Lantern", sphere { BookLampAt, .15 transform MachineAt }, .005)
Hotspot("scene9CabinDoor", object { CabinDoor transform CabinAt })
Hotspot("scene9Boots", box { <.58,.12,-.36>, <1.0,.43,-.22> transform CabinAt })
HotspotGrown("scene9Axe", union { cylinder { 0, y*.34, .19 } cylinder { 0, <.30,.44,0>, .02 rotate y*28 translate <-.02,.37,0> }
 translate <2.55,0,-1.05> transform CabinAt }, .01)
HotspotGrown("scene9Book", box { <-.36,.92,-.25>, <.36,1.12,.25> rotate y*24 translate <1.98,0,1.25> transform MachineAt }, .01)
DialPlaces(MachineAt)
HotspotGrown("scene9Saw", box { <-.34,-.03,-.01>, <.34,.20,.01> rotate z*-2 translate <2.66,1.55,-.035> transform CabinAt }, .01)
