/* bake
folder scenes/scene268_assets
scene268_dial  item 200x200
*/
// A knob of the filing cabinet's lock, with the shadow it throws whichever way it stands: as hard and as blue as all shadows there.
#include "medical_cabinets.inc"
#declare Half = .024;
#declare ShadeFrom = function(x,y,k) { .0119-.0016*k-sqrt(pow(x+.0086*k,2)+pow(y+.0049*k,2)) } // its foot's shade at 0, its grip's at 1
#declare KnobShade = function(x,y) { ShadeFrom(x, y, min(1,max(0,(-.0086*x-.0049*y)/(.0086*.0086+.0049*.0049)))) }
#declare Item_scene268_dial = union { // so small that it stays within its plate
 object { FileKnob() scale <.72,.72,1> }
 box {
  <-Half,-Half,.001>, <Half,Half,.0011>
  pigment { function { min(1,max(0,.5+KnobShade(x,y)/.0007)) } color_map { [0 rgbt <.004,.026,.042,1>] [1 rgbt <.004,.026,.042,.22>] } }
  finish { diffuse 0 emission 1 } no_shadow
 }
}
#declare Turn_scene268_dial = 0*x;
