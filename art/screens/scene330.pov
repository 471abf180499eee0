/* bake
folder scenes/scene330_assets
scene330
*/
// Screen 330: the map, as large as the picture; the game lays the sheets on it.
#include "kit.inc"
#include "lab_map.inc"
#include "lab_inlays.inc"
View(<.5,.3125,-20>, <.5,.3125,0>, 2*degrees(atan2(.5,20)))
object { LabMap } object { MapFinePrint }
#for (N,1,2) #for (K,-1,1,2) union { #local V = select(N-1.5,-1,K); // ink round the marked corners, so that they stand out of the fine print
 box { <K*.0045,-.0045,-.0004>, <-K*.0515,.0045,0> } box { <-.0045,V*.0045,-.0004>, <.0045,-V*.0515,0> } translate <K*MapSheetSize.x,V*MapSheetSize.y,0>/2 pigment { rgb MapSheetTint[N]*.08 } MapHome(N) } #end #end
#for (I,0,1) sphere { <.018+I*.964,.607,0>, .008 scale <1,1,.6> translate -z*.002 texture { Brass } } #end
#if (LampOn) light_source { <.48,.62,-.75>, rgb <1,.94,.84>*.95 Wide(x*.3, y*.3, 4, 4) fade_distance .8 fade_power 2 } #end
#if (LampOn) light_source { <1.5,.3,-2>, rgb <1,.80,.78>*.16 shadowless } #end
HotspotFlat("scene330Map", <0,.125,0>, <1,.625,0>)
