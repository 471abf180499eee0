/* bake
scene378
scene378_glass1          on scene378  Glazing=1
scene378_glass2_empty    Glazing=2 Thermos=0
scene378_glass2_thermos  on scene378_glass2_empty  Thermos=1
*/
// Screen 378: the glass cabinet. Its lock has no key, but glass is glass.
#include "great_lab_near.inc"
View(Placed(<.66,1.50,-1.70>, CabinetAt), Placed(<.76,1.25,0>, CabinetAt), 60)
GreatLab() CabinetFinery()
LabLight(-1, 5.7, .45)
#if (Burns(1)) light_source { CabinetLightAt, rgb <1,.95,.85>*.3 Wide(x*.5, y*.2, 4, 2) fade_distance .7 fade_power 2 }
 light_source { Placed(<.75,1.78,.08>, CabinetAt), rgb <1,.95,.82>*.75 Wide(x*1.0, z*.02, 5, 1) fade_distance .55 fade_power 2 } #end
Hotspot("scene378GlassCabinet", box { PaneLow-.05, PaneHigh+<.05,.05,.3> transform CabinetAt })
