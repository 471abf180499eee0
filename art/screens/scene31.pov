/* bake
scene31
scene31_pipe           on scene31  Pipe2=1
scene31_pipescrews     on scene31_pipe  Screws=1
scene31_electricflash  on scene31  lamp flash unlit
*/
// Screen 31: the pipe below the sparking wires.
#include "flooded_rooms.inc"
View(<-2.56,.86,5.55>, <-2.62,.44,7.1>, 66)
// The elbow from near: years in the damp took its gloss in patches and chipped its edges; lime and dirt ran down from its joints
#declare ElbowEnd = function(x,y) { max(x,y) } // from its corner to either end
#declare ElbowScuffs = function { pattern { bozo turbulence .9 octaves 6 lambda 2.3 omega .6 scale <.036,.030,.036> } }
#declare ElbowWear = function { ElbowScuffs(x,y,z)+.26*exp(-pow((ElbowEnd(x,y)-.181)/.0035,2))+.20*exp(-pow((ElbowEnd(x,y)-.1345)/.0030,2))-.05 }
#declare ElbowLime = function { f_noise3d(x*110,y*10,z*110)*(1.15*exp(-max(0,.134-y)/.032)*(y<.1345)+1.1*(x>.10)*exp(-max(0,.1345-x)/.010)*(x<.1345))
 +.35*f_noise3d(x*60,y*60,z*60)*exp(-pow((y+.012+.008*f_noise3d(x*25,1,1))/.0035,2)) }
#macro ElbowRed(C, Dull) texture {
 pigment { function { min(.99,ElbowLime(x,y,z)) } pigment_map {
  [.30 slope { -y } pigment_map {
   [.45 bozo turbulence .8 octaves 5 scale <.02,.05,.02> color_map { [.25 rgb C*.62] [.55 rgb C] [.85 rgb C*1.12+.006] }]
   [.80 bozo turbulence .8 octaves 5 scale .02 color_map { [.2 rgb C*.18+<.010,.012,.008>] [.8 rgb C*.50] }] }]
  [.46 rgb C*.4+<.12,.11,.08>] [.75 granite scale .02 color_map { [.2 rgb <.27,.26,.19>] [.7 rgb <.46,.44,.34>] }] } }
 normal { average normal_map { [1 bumps .10 scale .004] [1 bumps .14 scale .022] } }
 finish { diffuse .80 specular Dull*.75 roughness .012+.05*(1-Dull) reflection { 0, .22*Dull fresnel off } } } #end
#declare ElbowGloss = ElbowRed(<.43,.052,.028>, 1) #declare ElbowDull = ElbowRed(<.37,.070,.045>, .12)
#declare ElbowPaint = texture { function { min(.99,max(0,ElbowWear(x,y,z))) } texture_map {
 [.42 ElbowGloss] [.54 ElbowDull] [.655 ElbowDull] [.662 pigment { rgb <.05,.022,.014> }]
 [.685 pigment { granite scale .012 color_map { [.2 rgb <.085,.045,.028>] [.6 rgb <.20,.105,.055>] [.9 rgb <.24,.22,.20>] } } finish { specular .2 roughness .05 }] } }
#declare WallPipe = union {
 union { intersection { torus { .11, PipeR rotate x*90 } box { <-.2,-.2,-.1>, <0,0,.1> } translate <.11,.11,0> }
  cylinder { y*.11, y*PipeArm, PipeR } cylinder { x*.11, x*PipeArm, PipeR } Collar(.135, .056, .045) object { Collar(.135, .056, .045) rotate -z*90 }
  texture { ElbowPaint } }
 cylinder { y*.17, y*.181, .036 texture { Dark } } cylinder { x*.17, x*.181, .036 texture { Dark } }
 translate y*PipeR scale 2 translate PipeSpot }
#declare OldZinc = texture { // pressed bands, rusty where they rub
 pigment { bozo turbulence .8 octaves 6 omega .6 scale .035 color_map { [.25 rgb <.31,.32,.30>] [.55 rgb <.23,.235,.22>] [.64 rgb <.15,.10,.06>] [.85 rgb <.22,.095,.035>] } }
 normal { bumps .12 scale .006 } finish { diffuse .65 specular .5 roughness .035 reflection .04 } }
#declare Strap = union {
 difference { cylinder { -x*.019, x*.019, .122 } cylinder { -x, x, .114 } plane { -z, 0 } }
 #for (S,-1,1,2) intersection { torus { .1215,.0032 rotate z*90 translate x*S*.0145 } plane { z, 0 } }
  Block(<-.019,S*.118-.004,0>, <.019,S*.118+.004,.088>, .002) Block(<-.024,S*.152-.038,.076>, <.024,S*.152+.038,.09>, .005)
  union { cylinder { 0, -z*.005, .021 texture { Brass } } object { Screw(.016) translate -z*.006 } translate <0,S*.16,.076> } #end
 texture { OldZinc } }
#declare PipeStraps = union { object { Strap translate PipeSpot+<.315,.085,0> } object { Strap rotate z*90 translate PipeSpot+<0,.40,0> } }
FloodedRooms()
union { // From so near: what ran down the tiles
 object { Streak(.5, .9, RustStain*2.5) translate <.72,1.15,-.003> } object { Streak(.09, .27, RustStain*3) translate <.648,.27,-.004> } // from below the hook
 object { Streak(.05, .30, RustStain*2.2) translate <.20,.675,-.0035> } object { Streak(.04, .21, RustStain*2.2) translate <.525,.675,-.0035> } // and from the straps' screws
 object { WallCrack(.6, .8, 1) translate <1.0,.6,-.001> } object { Blots(1.3, .5, 0) translate <.64,.2,-.002> }
 transform PierAt }
object { Ripples(1.6, 1.1) rotate -y*90 translate <-3.25,0,5.5> }
union { // rings round the chair that sinks there
 #for (I,0,3) torus { .31+.085*I, .011-.002*I scale <1,.45,.62> translate <-1.42,Surface,8.06> } #end
 texture { StillWater } no_shadow
}
PierLamp(1.0) ShelfLamp(1)
Gleam(<-2.6,1.3,6.1>, <-2.8,.45,7>, .9, 24)
#declare LampColor = <.4,.9,1>; Shine(<-3.0,.5,5.9>, .25, .9)
#if (LampOn) light_source { <-3.0,-.08,6.62>, rgb <.06,.50,.36>*1.9 shadowless fade_distance .45 fade_power 2 } #end // what the water throws up from below
UprightTube() Dusk(<.025,.05,.055>)
Neglect(.5, .4) Focus(.5, 2.3)
LightPool(<-2.72,.5,7>, .6, <1.3,1.15,.98>, <.6,.72,.82>)
SparkLight("flash", .8, .7)
HotspotGrown("scene31Cable", union { cylinder { <.505,.872,-.222>, <.47,1.12,-.18>, .02 } box { <.05,.82,-.01>, <.22,.99,0> } transform PierAt }, .01) // and the sign that warns of it
HotspotGrown("scene31Tag", box { <.98,.18,-.175>, <1.09,.34,-.165> transform PierAt }, .01)
HotspotGrown("scene31Pipe", union { object { WallPipe } object { PipeStraps } transform PierAt }, .01)
