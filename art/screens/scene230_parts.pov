/* bake
folder scenes/scene230_assets
scene230_lead_above  item 170x305
scene230_lead_below  item 170x305
*/
// The leads of the projector's wires: a plug that is screwed onto its socket, its elbow and the sleeve that the wire comes out of.
#include "kit.inc"
#declare PlugY = .0229; // the plug's middle lies this far from the lead's
#declare Lead = union {
 union { // the nut, which fingers turn
  cylinder { z*.010, -z*.008, .0180 }
  torus { .0172,.0012 rotate x*90 translate -z*.008 }
  #for (I,0,27) cylinder { <.0182,0,.006>, <.0182,0,-.007>, .0013 rotate z*I*360/28 } #end
  pigment { bozo turbulence .6 scale .012 color_map { [.2 rgb <.16,.11,.045>] [.7 rgb <.50,.34,.12>] } } finish { diffuse .55 specular .9 roughness .02 metallic }
  translate y*PlugY
 }
 union { // its elbow
  cylinder { z*.002, -z*.015, .0142 }
  torus { .0130,.0014 rotate x*90 translate -z*.0152 }
  cylinder { -z*.0155, -z*.0165, .0128 }
  cylinder { -z*.006, <0,-.044,-.006>, .0112 }
  torus { .0112,.0016 translate <0,-.0275,-.006> }
  torus { .0112,.0016 translate <0,-.0435,-.006> }
  Bakelite(<.060,.052,.046>) translate y*PlugY
 }
 object { Screw(.0052) translate <0,PlugY,-.0165> }
 union { // its sleeve
  cone { -y*.020, .0104, -y*.058, .0092 }
  #for (I,0,4) torus { .0103-I*.0002,.0012 translate -y*(.026+I*.006) } #end
  translate -z*.004 texture { BlackRubber }
 }
}
// What it darkens behind it: close round the plug, softer to the lower right
#declare Bar = function(x,y,a,b) { sqrt(x*x+pow(max(0,max(a-y,y-b)),2)) }
#macro Shade(Up)
 #local Y = PlugY*Up; #local A = min(Y,-.046*Up); #local B = max(Y,-.046*Up);
 box {
  <-.0424,-.0762,.0290>, <.0424,.0762,.0291> no_shadow
  pigment {
   function {
    min(.99,max(0,max(1-(sqrt(pow(x-.004,2)+pow(y-Y+.005,2))-.0175)/.0115, .85-(Bar(x-.0055,y+.005,A,B)-.006)/.011)))
   }
   color_map { [0 rgbt <0,0,0,1>] [.5 rgbt <0,0,0,.62>] [1 rgbt <0,0,0,.22>] }
  }
  finish { diffuse 0 }
 }
#end
// An item's picture is painted as a square: what shall look round in a narrow one is wider
#macro Framed(Thing, Up)
 union {
  object { Thing }
  Shade(Up)
  box { <-.0425,-.0763,.03>, <.0425,.0763,.031> no_shadow pigment { rgbt 1 } finish { diffuse 0 } } scale <305/170,1,1>
 }
#end
#declare Item_scene230_lead_above = Framed(Lead, 1)
#declare Item_scene230_lead_below = Framed(object { Lead scale <1,-1,1> }, -1)
#declare Turn_scene230_lead_above = 0*x; #declare Turn_scene230_lead_below = 0*x;
