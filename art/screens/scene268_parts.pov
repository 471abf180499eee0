/* bake
folder scenes/scene268_assets
scene268_dial  item 200x200
*/
// A knob of the filing cabinet's lock, with the shadow it throws whichever way it stands.
#include "medical_cabinets.inc"
#declare Half = .024;
#declare Item_scene268_dial = union { union { // so small that it stays within its plate
 object { FileKnob() }
 disc {
  <-.0062,-.0060,.0005>, z, .0195
  pigment {
   spherical scale .0195 translate <-.0062,-.0060,.0005>
   color_map { [0 rgbt <0,0,0,1>] [.30 rgbt <0,0,0,.60>] [1 rgbt <0,0,0,.42>] }
  }
  finish { diffuse 0 } no_shadow
 }
 scale <.72,.72,1> }
 box { <-Half,-Half,.001>, <Half,Half,.0011> pigment { rgbt 1 } finish { diffuse 0 } no_shadow } }
#declare Turn_scene268_dial = 0*x;
