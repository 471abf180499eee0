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
#declare Item_scene315_gate = InGateFrame(object { Gate(0) }) #declare Turn_scene315_gate = 0*x;
#declare Item_scene315_corner = InGateFrame(object { Gate(1) }) #declare Turn_scene315_corner = 0*x;
#declare Item_scene315_dial = InGateFrame(object { TrackKnob }) #declare Turn_scene315_dial = 0*x;
#declare Item_scene315_dial_shadow = InGateFrame(union { #for (I,0,7) cylinder { z*I*.0001, z*(I*.0001+.00005), .036+I*.0022 } #end pigment { rgbt <0,0,0,.86> } finish { diffuse 0 } no_shadow }) #declare Turn_scene315_dial_shadow = 0*x;
