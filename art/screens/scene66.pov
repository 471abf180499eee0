/* bake
scene66_closed
scene66_closed_*       on scene66_closed  Title=1
scene66_open           LidOff=1
scene66_open_*         on scene66_open  Note=1
scene66_jigsawpieces   on scene66_open  Pieces=1
scene66_closeup        LidOff=1 Near=1
scene66_closeup_*      on scene66_closeup  Note=1
*/
// Screen 66: the jigsaw box from above, and the back of its lid, on which somebody wrote.
#include "waiting_room.inc"
#ifndef (Near) #declare Near = 0; #end // the lid's back fills the view
#if (Near) #declare Eye = <0,.44,-.16>; View(Placed(Eye, LidBackAt), Placed(<0,0,.005>, LidBackAt), 56)
#else #declare Eye = <-.27,.58,-.58>; View(Placed(Eye, JigsawAt), Placed(<-.21,.02,.05>, JigsawAt), 73) #end
Neglect(.3, .3) LightPool(<2.85,.55,3.98>, .55, <1.15,1.05,.92>, <.35,.45,.65>) AirGlow(LittleLampAt+y*.2, .25, <.3,.14,.05>)
WaitingRoom()
#declare LampColor = <1,.74,.45>; Gleam(<3.35,1.0,4.05>, <2.8,.5,3.95>, .9, 48) // from under the little lamp's shade

// They drew while they waited
#declare CrayonColours = array[5] { <.55,.05,.03>, <.04,.16,.45>, <.62,.42,.04>, <.07,.28,.07>, <.30,.07,.28> };
#macro Crayon(N) union { cylinder { 0, x*.065, .005 } cone { x*.065, .005, x*.078, .0015 } cylinder { x*.01, x*.052, .0054 Matt(CrayonColours[mod(N,5)]*.6+.15) } Plastic(CrayonColours[mod(N,5)]) translate y*.0054 } #end
#macro Scribble(N) // round and round, past the paper's edge
 mesh { #for (I,0,89) #local A = <.04*sin(I*.5)+I*.0013,0,.03*cos(I*.5)*(1+.3*sin(I*.13+N))>; #local B = <.04*sin(I*.5+.5)+I*.0013+.0013,0,.03*cos(I*.5+.5)*(1+.3*sin(I*.13+.13+N))>;
  triangle { A, B, A+<.002,0,.002> } triangle { B, B+<.002,0,.002>, A+<.002,0,.002> } #end Matt(CrayonColours[N]) no_shadow }
#end
#declare PaperBoat = mesh { #for (S,-1,1,2) triangle { <-.035,0,0>, <.035,0,0>, <0,.028,S*.022> } #for (E,-1,1,2) triangle { <E*.035,0,0>, <E*.07,.036,0>, <0,.028,S*.022> } triangle { <E*.032,.01,0>, <0,.068,0>, <0,.01,S*.012> } #end #end Matt(<.62,.6,.52>) }
union {
 box { <2.347,0,3.737>, <3.503,.0003,4.343> pigment { average pigment_map { #for (I,0,1) [1 gradient <I,0,1-I> color_map { [.5 rgb <.5,.47,.38>] [.5 rgb <.30,.08,.07>] }] #end } scale .05 } finish { specular .25 roughness .03 } }
 union { box { 0, <.29,.21,.0004> Matt(<.62,.59,.5>) } object { Drawing("child_train.svg", .26, .19) no_shadow translate <.015,.01,-.0012> } rotate x*90 rotate -y*12 translate <2.43,.0012,3.78> }
 object { Label(27, .2, .19) rotate x*90 rotate y*14 translate <2.50,.003,4.06> } object { Scribble(1) rotate y*20 translate <2.47,.0035,4.02> }
 #for (I,0,6) object { Crayon(I) rotate y*(I*67+20) translate <2.76+.05*mod(I*3,7),.001,4.14+.025*mod(I*2,3)> } #end object { Crayon(0) rotate y*60 translate <2.75,.001,3.83> }
 union { object { AnyTin(0) } #for (I,0,4) object { Pencil(CrayonColours[I]) rotate z*78 rotate y*I*70 translate y*.03 } #end translate <2.47,0,4.28> }
 #for (I,0,2) object { Block(0, <.055,.055,.055>, .005) FinePaint(TrainColours[I]) rotate y*(I*23) translate <2.72+.065*mod(I,2)+.03*int(I/2),.055*int(I/2),4.26> } #end
 object { PaperBoat rotate y*20 translate <3.02,0,4.27> } object { PaperBoat scale .75 rotate -y*25 translate <3.17,0,4.22> }
 translate y*.5017 }
#if (Near) Hotspot("scene66Foreground", object { LidBack transform LidBackAt })
#else Hotspot("scene66BoxLidBack", object { LidBack transform LidBackAt })
 HotspotGrown("scene66BoxLid", union { object { JigsawTray } object { JigsawLid() transform JigsawAt } }, .01) #end
WriteBox("scene66Background", 0, 0, 1, 1)
