/* bake
scene378
scene378_glass1          on scene378  Glazing=1
scene378_glass2_empty    Glazing=2 Thermos=0
scene378_glass2_thermos  on scene378_glass2_empty  Thermos=1
*/
// Screen 378: the glass cabinet. Its lock has no key, but glass is glass.
#include "great_lab_near.inc"
View(Placed(<.38,1.48,-1.80>, CabinetAt), Placed(<.86,1.33,0>, CabinetAt), 63)
Neglect(.3, .5) Focus(.5, 3.4) LightPool(Placed(<.80,1.2,.2>, CabinetAt), .7, <1.15,1.05,.9>, <.62,.66,.82>)
// From near by the pane is clear but for two streaks of the window's light
#declare LabPane = texture {
 pigment {
  gradient <1,-.55,0>
  color_map {
   [.10 rgbt <.9,.85,1,.995>] [.11 rgbt <.9,.85,1,.93>] [.20 rgbt <.9,.85,1,.98>] [.205 rgbt <.9,.85,1,.995>] [.23 rgbt <.9,.85,1,.995>]
  [.235 rgbt <.9,.85,1,.94>] [.255 rgbt <.9,.85,1,.995>] [.80 rgbt <.9,.85,1,.995>] [.805 rgbt <.9,.85,1,.95>] [.86 rgbt <.9,.85,1,.995>]
  } scale 1.3 translate -x*.7 }
  finish { diffuse 0 emission .5*LampOn }
  }
#declare CabinetBody = object { CabinetKeeps }
#declare Microscope = union { // its brass arm holds the tube
 union { object { Drum(.05, .016, .005) } Block(<-.035,.070,-.045>, <.035,.080,.060>, .002) cylinder { <0,.01,.040>, <0,.09,.052>, .013 }
  Bakelite(<.02,.02,.02>) }
 union {
  object { Tubing(array[5] {<0,.08,.050>,<0,.125,.070>,<0,.175,.076>,<0,.215,.058>,<0,.222,.020>}, .0105) }
  cylinder { <0,.074,.046>, <0,.098,.056>, .0155 } // it stands in a collar on the stage
  cylinder { <-.028,.150,.075>, <.028,.150,.075>, .014 }
  cylinder { <0,.135,-.009>, <0,.262,.032>, .015 }
  cylinder { <0,.205,.0135>, <0,.235,.0232>, .020 }
  cylinder { <0,.098,-.021>, <0,.300,.044>, .0085 }
  cylinder { <0,.292,.0415>, <0,.304,.0454>, .012 }
  texture { TrackBrass }
 }
}
#macro Surface(At, R, C) // of what a vessel keeps: lighter, with a rim where it climbs the glass
 union { disc { 0, y, R } torus { R, .0014 } pigment { rgbt <C.x*.55,C.y*.55,C.z*.55,.35> } finish { diffuse .7 emission C*.12*(strcmp(Alone,"")=0) }
  no_shadow translate At+y*.0006 transform CabinetAt }
#end
Surface(<.46,1.020,.34>, .062, <.85,.52,.18>) Surface(<1.12,.9228,.24>, .064, <.25,.66,.72>) Surface(<1.32,.960,.16>, .041, <.72,.20,.20>)
Surface(<.24,1.482,.24>, .066, <.25,.58,.32>) Surface(<.45,1.4375,.20>, .056, <.90,.62,.20>) Surface(<1.02,1.431,.22>, .084, <.78,.28,.32>)
Surface(<1.22,1.5084,.30>, .068, <.20,.50,.70>)
union { // beads of birch along the quilted back
 #for (S,0,1) cylinder { <.098+S*1.304,.87,.405>, <.098+S*1.304,1.83,.405>, .013 } #end
 #for (S,0,1) cylinder { <.09,.878+S*.944,.405>, <1.41,.878+S*.944,.405>, .013 } #end
 texture { LabBirchUp } transform CabinetAt
}
GreatLab() CabinetFinery() CabinetLamp(1) AirGlow(Placed(<.27,.98,.26>, CabinetAt), .10, <1,.55,.2>*.25)
#if (LampOn) light_source { Placed(<.27,.965,.255>, CabinetAt), rgb <1,.52,.18>*1.5 shadowless fade_distance .085 fade_power 2 } // of the flame that was kept
 light_source { Placed(<-.2,2.2,-1.2>, CabinetAt), rgb <1,.75,.45>*.2 fade_distance 1.3 fade_power 2 shadowless } #end
Hotspot("scene378GlassCabinet", box { PaneLow-.05, PaneHigh+<.05,.05,.3> transform CabinetAt })
HotspotGrown("scene378Microscope", object { Microscope rotate y*-60 translate <1.30,.87,.35> transform CabinetAt }, .01)
HotspotShape("scene378Bottles", array[8] { <-3.90,.86,8.15>, <-3.90,1.84,8.15>, <-2.56,1.84,8.15>, <-2.56,.86,8.15>, <-3.09,.86,8.15>, <-3.09,1.22,8.15>, <-3.27,1.22,8.15>, <-3.27,.86,8.15> }) // round the thermos
