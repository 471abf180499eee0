/* bake
scene70
scene70_boxopen        on scene70  BoxOpen=1
scene70_faucethandlebox  on scene70_boxopen  InBox=1
scene70_scraped        on scene70  Scraped=1
scene70_faucethandle   on scene70  Handle=1
scene70_draweropen     on scene70  SinkOpen=1
scene70_pipe           on scene70_draweropen  Trap=1
scene70_water          on scene70_draweropen  Spilt=1
scene70_key            on scene70_water  DrainKey=2
scene70_light1         on scene70  lamp lamp  *.3
*/
// Screen 70: the kitchenette. The colour box (71), the plastered wall (72), the sink (73).
#include "kitchenette_near.inc"
#declare PlasterGrain = .0036;
#include "plaster_near.inc"
// On each door a moulding, and in it a branch of lemons; in the coordinates of TinDoor
#macro DoorField(W, H, Branch) #local In = .062; #local Tall = min(H-.22, (W-.17)/.62);
 union { union { #for (S,0,1) Block(<In+S*(W-2*In-.014),In,-.0275>, <In+.014+S*(W-2*In-.014),H-In,-.018>, .004) Block(<In,In+S*(H-2*In-.014),-.0272>, <W-In,In+.014+S*(H-2*In-.014),-.018>, .004) #end pigment { rgb Cream*.92 } finish { diffuse .8 specular .6 roughness .02 } }
  #if (Branch) object { Decal("lemon_branch.svg", Tall*.62, Tall) translate <W/2,H/2,-.0226> } #end }
#end
#macro RightField(W, H, Open, Branch) object { DoorField(W, H, Branch) rotate y*Open scale <-1,1,1> translate x*2*W } #end // beside a left one
View(<1.22,1.47,.12>, <1.22,1.12,3.2>, 74)
Neglect(.5, .9) LightPool(<1.2,1.4,2.9>, 1.9, <1.08,1.03,.94>, <.62,.68,.80>) AirGlow(<1.25,1.98,1.75>, .4, Warm*.12)
KitchenetteNear()
union { DoorField(.46,.62,1) RightField(.46,.62,0,1) translate <.12,1.52,2.9> }
union { DoorField(.31,.62,1) RightField(.31,.62,16,1) translate <2.06,1.52,2.9> }
union { DoorField(.53,.76,1) RightField(.53,.76,0,0) translate <.12,.1,2.62> }
#if (!SinkOpen) union { DoorField(.4,.76,1) RightField(.4,.76,0,1) translate <SinkX,.1,2.62> } #end
#for (I,0,2) object { EdgeWear(.60, .235, I) translate <2.33,.2275+I*.25,2.5985> } #end
Hotspot("scene70Cabinet1", object { Cupboard1 })
Hotspot("scene70Cabinet2", object { Cupboard2 })
Hotspot("scene70Cabinet3", object { Cupboard3 })
HotspotGrown("scene70to71", object { ColourCase transform BoxAt }, .005)
HotspotArea("scene70to72", PatchLow-<.02,.02,.01>, PatchHigh+<.02,.02,0>)
Hotspot("scene70to73", union { object { SinkCase } object { Sink } object { Tap } })
LidPlaces("scene70", BoxAt)
Hotspot("scene70Fridge", object { Fridge })
