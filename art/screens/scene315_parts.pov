/* bake
folder scenes/scene315_assets
scene315_gate         item 320x320
scene315_corner       item 320x320
scene315_dial         item 320x320
scene315_dial_shadow  item 160x160
*/
// What moves on screen 315, each in the middle of a square frame .14 as wide as the lid.
#include "kit.inc"
#include "gate_track.inc"
#macro InGateFrame(Thing) union { object { Thing } box { <-.07,-.07,.002>, <.07,.07,.0021> pigment { rgbt 1 } finish { diffuse 0 } no_shadow } } #end
#macro FineGate(Bent) // Gate from near by: turned steel in a milled rim. It turns, so its sheen and shadow are the same all round
 #local Slot = union { box { <-.0115,(Bent ? -.0115 : -1),-1>, <.0115,1,-.002> } #if (Bent) box { <-1,-.0115,-1>, <.0115,.0115,-.002> } #end }
 union { difference { union {
    object {
     Drum(.050, .012, .003) rotate -x*90
     pigment {
      average
      pigment_map {
       [3 radial frequency 4 sine_wave rotate y*20 color_map {
        [0 rgb .09] [.6 rgb <.22,.24,.26>] [1 rgb <.55,.58,.6>]
       } ]
      [1 wood scale .0016 rotate x*90 color_map { [0 rgb .05] [1 rgb .5] }] } rotate x*90 } finish { specular .5 roughness .02 } }
    union { torus { .0515,.0042 rotate x*90 } #for (I,0,47) sphere { x*.0548, .0022 rotate z*I*7.5 } #end translate -z*.007 texture { TrackBrass } } }
   object { Slot pigment { rgb .05 } } }
  cylinder { -z*.0025, 0, .055 pigment { TrackSlot } }
  #for (K,0,1) object { Block(<.031,-.016,-.0145>, <.041,.016,-.01>, .003) Enamelled(<.45,.02,.012>) rotate -z*K*(Bent ? 90 : 180) } #end
  #for (K,0,3) object { Screw(.0036) translate <.025,.025,-.012> rotate z*K*90 } #end
  disc {
   z*.001, z, .068
   pigment { cylindrical rotate x*90 scale .068 color_map { [0 rgbt <0,0,0,1>] [.2 rgbt <0,0,0,.25>] } }
   finish { diffuse 0 } no_shadow
  }
  }
#end
#declare Item_scene315_gate = InGateFrame(object { FineGate(0) }) #declare Turn_scene315_gate = 0*x;
#declare Item_scene315_corner = InGateFrame(object { FineGate(1) }) #declare Turn_scene315_corner = 0*x;
#declare Item_scene315_dial = InGateFrame(object { TrackKnob }) #declare Turn_scene315_dial = 0*x;
#declare Item_scene315_dial_shadow = InGateFrame(union {
 #for (I,0,7) cylinder { z*I*.0001, z*(I*.0001+.00005), .036+I*.0022 } #end
 pigment { rgbt <0,0,0,.86> }
 finish { diffuse 0 } no_shadow
})
#declare Turn_scene315_dial_shadow = 0*x;
