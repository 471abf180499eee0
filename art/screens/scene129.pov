/* bake
scene129_toolboxclosed
scene129_toolboxopen          Toolbox=1 Dial=1
scene129_dialturned           on scene129_toolboxclosed  Dial=1
scene129_scissors             on scene129_toolboxopen  Scissors=1
scene129_toolboxanim_sheet    on scene129_toolboxclosed  sprite 13 200x200  Quarter=1 Dial=0..1
*/
// Screen 129: Anselm's toolbox. Its lock is a slot that takes a quarter.
#include "kit.inc"
#include "storage.inc"
#macro ByBox(P) Placed(P, BoxAt) #end
View(ByBox(<.56,.66,-.72>), ByBox(<.25,.205,.10>), 56)
Neglect(.5, .3) LightPool(ByBox(<.26,.12,0>), .5, <1.1,1.04,.95>, <.55,.62,.75>) Focus(.45, 1.5)

// --- The box from near: pressed ribs, catches, corners of steel, and thirty years of dents ---
#declare Catch = union { // its lever at the origin
 Block(<-.024,-.05,-.010>, <.024,.012,0>, .003) Block(<-.013,-.04,-.019>, <.013,.006,-.008>, .005) cylinder { <-.022,0,-.016>, <.022,0,-.016>, .004 }
 #if (!Toolbox) #for (S,-1,1,2) cylinder { <S*.019,0,-.017>, <S*.019,.052,-.017>, .0025 } #end cylinder { <-.021,.052,-.017>, <.021,.052,-.017>, .003 } #end
 #for (S,-1,1,2) sphere { <S*.018,-.043,-.010>, .003 } #end texture { Chrome } }
#macro SteelCorners(H) union { #for (I,0,3) #local P = <mod(I,2)*(BoxSize.x-.022)-.009,0,int(I/2)*(BoxSize.z-.022)-.009>; Block(P, P+<.04,H,.04>, .009) sphere { P+<.02,H/2,0>, .004 } #end texture { CastIron } } #end
#declare LidFinery = union { object { SteelCorners(.034) translate y*.024 }
 object { EdgeWear(.51, .25, 0) rotate x*90 translate <.26,.055,.13> } object { Scores(<.03,.02,0>, <.5,.24,0>, 40, .05, 2) rotate x*90 translate y*.0558 }
 #for (I,0,1) object { Block(<.11+I*.255,.05,.105>, <.155+I*.255,.064,.155>, .004) texture { Chrome } } #end
 object { Block(<.01,-.002,.01>, <.51,0,.25>, .001) FinePaint(ToolYellow*.5) } // inside: the red house, and the plan of the shuttle
 union { object { Picture(82, .17, .16) rotate z*4 translate <.06,.04,0> } object { Picture(48, .17, .17) rotate -z*5 translate <.28,.06,0> } rotate -x*90 translate <0,-.004,.26> } }
#declare BoxFinery = union { SteelCorners(.04)
 object { LidFinery translate -z*BoxSize.z rotate x*104*Toolbox translate <0,BoxSize.y,BoxSize.z> }
 #for (I,0,1) object { Catch translate <.09+I*.34,.185,0> } object { RustRun(.022, .1) translate <.09+I*.34,.14,-.0012> } #end
 object { Block(<.03,.044,-.004>, <.49,.054,0>, .003) FinePaint(ToolYellow) }
 object { EdgeWear(.51, .21, 1) translate <.26,.11,0> } object { EdgeWear(.25, .21, 2) rotate -y*90 translate <.52,.11,.13> }
 object { Scores(<.15,.06,-.0008>, <.37,.2,-.0008>, 30, .035, 5) } object { Drawing("maker.svg", .08, .04) translate <.125,.085,-.003> } object { Sticker(9, .024) translate <.36,.10,-.001> }
 #for (I,0,3) object { Screw(.005) translate DialAt+<mod(I,2)-.5,int(I/2)-.5,0>*.088 } #end
 #if (Toolbox) object { Block(<.012,.168,.185>, <.508,.195,.19>, .002) FinePaint(ToolYellow*.7) } #for (I,0,13) torus { .008,.004 rotate x*20*sin(I) translate <.04+I*.033,.176,.22+.015*sin(I*3)> texture { Brass } } #end #end }

// --- On the bench, round it ---
#declare OilCan = union { lathe { linear_spline 6, <0,0>, <.05,0>, <.052,.01>, <.046,.05>, <.012,.08>, <0,.08> FinePaint(<.38,.04,.025>) } cone { y*.075, .011, <.035,.21,0>, .002 texture { Brass } } torus { .05,.003 translate y*.004 texture { Brass } } }
#declare PencilPot = union { object { AnyTin(0) } #for (I,0,4) object { Pencil(Chosen(array[3] {<.4,.05,.03>,<.05,.15,.1>,<.4,.3,.1>}, I)) rotate z*78 rotate y*I*70 translate y*.04 } #end }
#declare Spectacles = union { #for (S,-1,1,2) torus { .021,.0014 rotate x*70 translate <S*.028,.021,0> } cylinder { <S*.049,.024,0>, <S*.03,.002,.11>, .0012 } #end cylinder { <-.008,.028,0>, <.008,.028,0>, .0012 } texture { Brass } }
#declare OnBench = union {
 object { OilCan translate <-.09,0,.06> } object { PencilPot translate <.66,0,.30> } object { AnyJar(4) translate <-.20,0,.25> } object { AnyTin(5) translate <-.30,0,.08> }
 object { Picture(55, .26, .2) rotate x*90 rotate y*14 translate <-.14,.002,-.22> } object { Pencil(<.45,.06,.03>) rotate y*30 translate <.10,.003,-.09> } object { Spectacles rotate -y*20 translate <-.02,.002,-.15> }
 object { Sprinkled(.1, 90, .0025, 2) texture { Brass } translate <.45,.001,-.12> } object { Blot(.08, <.02,.012,.005>, .7, 2) translate <-.07,.001,.02> } object { CupRing(.04, <.03,.015,.005>) translate <.3,.001,-.14> } }

#for (I,0,2) object { PinnedPaper(.15, .17, Chosen(array[3] {1,3,8}, I)) rotate y*90 translate <-2.935,1.1+.02*sin(I*4),6.75-I*.27> } #end
Storage() union { object { BoxFinery } object { OnBench } transform BoxAt }
#declare LampColor = <1,.80,.55>; Gleam(ByBox(<-.35,.85,-.65>), ByBox(<.26,.08,0>), 1.4, 55)
#declare LampColor = <.4,.62,1>; Shine(ByBox(<1.3,.7,-.1>), .9, 1)
Hotspot("scene129_toolboxanim_sheet", object { CoinDial translate DialAt transform BoxAt })
Hotspot("scene129ToolBox", object { ToolBox transform BoxAt })
HotspotGrown("scene129Screw", object { CoinDial translate DialAt transform BoxAt }, .02)
HotspotGrown("scene129Scissors", object { ScissorsThing transform BoxAt }, .02)
