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
#include "toolbox_near.inc"
#macro ByBox(P) Placed(P, BoxAt) #end
View(ByBox(<.56,.66,-.72>), ByBox(<.25,.205,.10>), 56)
Neglect(.5, .3) LightPool(ByBox(<.26,.12,0>), .5, <1.1,1.04,.95>, <.55,.62,.75>) Focus(.45, 1.5)

Storage() TarnsPapers() union { object { BoxFinery } object { OnBench } transform BoxAt }
#declare LampColor = <1,.80,.55>; Gleam(ByBox(<-.35,.85,-.65>), ByBox(<.26,.08,0>), 1.4, 55)
#declare LampColor = <.72,.68,.74>; Shine(ByBox(<1.3,.7,-.1>), .8, 1)
Hotspot("scene129_toolboxanim_sheet", object { CoinDial translate DialAt transform BoxAt })
Hotspot("scene129ToolBox", object { ToolBox transform BoxAt })
HotspotGrown("scene129Screw", object { CoinDial translate DialAt transform BoxAt }, .02)
HotspotGrown("scene129Scissors", object { ScissorsThing transform BoxAt }, .02)
