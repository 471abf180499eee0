/* bake
folder scenes/scene230_assets
scene230_lead_above  item 170x305
scene230_lead_below  item 170x305
*/
// The leads of the projector's wires: a plug, whose pin is in the panel, its grip and the sleeve that the wire comes out of.
#include "kit.inc"
#declare Lead = union {
 lathe {
  linear_spline 9, <0,.042>, <.017,.042>, <.020,.038>, <.020,.012>, <.015,.006>, <.015,-.026>, <.0135,-.034>,
   <.0135,-.036>, <0,-.036>
  Bakelite(<.035,.032,.03>)
 }
 #for (I,0,4) torus { .0200,.0016 scale <1,1.4,1> translate y*(.014+I*.006) Bakelite(<.06,.055,.05>) } #end
 torus { .0152,.0022 translate y*.003 texture { Brass } }
 cone { -y*.034, .0125, -y*.058, .0100 texture { BlackRubber } } }
#macro Framed(Thing) union { object { Thing } box { <-.0425,-.0763,.03>, <.0425,.0763,.031> no_shadow pigment { rgbt 1 } finish { diffuse 0 } } } #end
#declare Lead = object { Lead scale <1.6,1,1.6> }
#declare Item_scene230_lead_above = Framed(Lead)
#declare Item_scene230_lead_below = Framed(object { Lead scale <1,-1,1> })
#declare Turn_scene230_lead_above = 0*x; #declare Turn_scene230_lead_below = 0*x;
