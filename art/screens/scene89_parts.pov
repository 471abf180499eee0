/* bake
folder scenes/scene89_assets
scene89_disc1    item 320x320 twin
scene89_disc2    item 320x320 twin
scene89_disc3    item 320x320 twin
scene89_disc4    item 320x320 twin
scene89_disc5    item 320x320 twin
scene89_disc6    item 320x320 twin
scene89_disc7    item 320x320 twin
scene89_disc8    item 320x320 twin
scene89_dial1    item 320x320 twin
scene89_dial2    item 320x320 twin
scene89_dial3    item 320x320 twin
scene89_glow_r   item 320x320 twin
scene89_glow_g   item 320x320 twin
scene89_glow_b   item 320x320 twin
scene89_glow_y   item 320x320 twin
scene89_shadow   item 160x160
scene89_outer_red    item 160x160
scene89_outer_green  item 160x160
scene89_outer_yellow item 160x160
scene89_outer_blue   item 160x160
*/
// What turns and moves on the colour box, all in one frame, so that the game shows all in one size.
#include "colour_box.inc"
#macro Framed(Thing) union { object { Thing } box { <-.15,-.15,.04>, <.15,.15,.041> no_shadow pigment { rgbt 1 } finish { diffuse 0 } } } #end
// The light in one pane, the upper left one; the game turns it to the others.
#macro PaneGlow(C) union {
  #local Glass = Ribbed(texture { MarkedPigment(C, 1) finish { diffuse .35 emission .72 specular .6 roughness .02 } })
  #local Pane = texture { Glass } // deep in its corners, brightest in the middle
   texture { pigment { spherical scale .085 translate <-.034,.034,-.02> color_map { [0 rgbt <0,0,0,.55>] [.45 rgbt <0,0,0,1>] } } }
  #local Knob = cylinder { -z, z, .0235 } // no light lies on it
  difference { DialPane(Pane) object { Knob } texture { Pane } }
  intersection {
   object { StarShape(.0135) translate -z*.0004 }
   box { <-1,.003,-1>, <-.003,1,1> }
   object { Knob inverse }
   no_shadow
   pigment { spherical scale .06 translate <-.034,.034,-.02> color_map { [0 PaneColour(C) transmit 1] [1 PaneColour(C)*1.5+.12 transmit .2] } }
   finish { diffuse 0 emission 1 }
  }
  difference { // light on what is round it
   cylinder { <-.040,.040,-.026>, <-.040,.040,-.0261>, .085 }
   object { Knob }
   no_shadow
   pigment {
    spherical scale .085 translate <-.040,.040,-.026>
    color_map { [0 PaneColour(C) transmit 1] [1 PaneColour(C)*1.2 transmit .80] }
   }
   finish { diffuse 0 emission 1 }
  }
 }
#end
#macro LitCorner(N) union { CornerLamp(N, 1) box { <-.06,-.06,.04>, <.06,.06,.041> no_shadow pigment { rgbt 1 } finish { diffuse 0 } }
  #local C = substr("rgyb",N,1);
  cylinder {
   z*.01, z*.011, .06 no_shadow
   pigment {
    spherical scale .06 translate z*.01
    color_map { [0 PaneColour(C) transmit 1] [1 PaneColour(C)*1.3 transmit .3] }
   }
   finish { diffuse 0 emission 1 }
  }
  } #end
#macro DialShade() cylinder { -z*.001, 0, .15 pigment { spherical scale .15 color_map { [0 rgbt <0,0,0,1>] [.6 rgbt <0,0,0,.25>] } } finish { diffuse 0 } } #end
#declare Item_scene89_disc1 = Framed(ColourDisc(1))
#declare Item_scene89_disc2 = Framed(ColourDisc(2))
#declare Item_scene89_disc3 = Framed(ColourDisc(3))
#declare Item_scene89_disc4 = Framed(ColourDisc(4))
#declare Item_scene89_disc5 = Framed(ColourDisc(5))
#declare Item_scene89_disc6 = Framed(ColourDisc(6))
#declare Item_scene89_disc7 = Framed(ColourDisc(7))
#declare Item_scene89_disc8 = Framed(ColourDisc(8))
#declare Item_scene89_dial1 = Framed(ColourDial(1))
#declare Item_scene89_dial2 = Framed(ColourDial(2))
#declare Item_scene89_dial3 = Framed(ColourDial(3))
#declare Item_scene89_glow_r = Framed(PaneGlow("r"))
#declare Item_scene89_glow_g = Framed(PaneGlow("g"))
#declare Item_scene89_glow_b = Framed(PaneGlow("b"))
#declare Item_scene89_glow_y = Framed(PaneGlow("y"))
#declare Item_scene89_shadow = Framed(DialShade())
#declare Item_scene89_disc1_cb = object { Item_scene89_disc1 }; #declare Turn_scene89_disc1 = 0*x; #declare Turn_scene89_disc1_cb = 0*x;
#declare Item_scene89_disc2_cb = object { Item_scene89_disc2 }; #declare Turn_scene89_disc2 = 0*x; #declare Turn_scene89_disc2_cb = 0*x;
#declare Item_scene89_disc3_cb = object { Item_scene89_disc3 }; #declare Turn_scene89_disc3 = 0*x; #declare Turn_scene89_disc3_cb = 0*x;
#declare Item_scene89_disc4_cb = object { Item_scene89_disc4 }; #declare Turn_scene89_disc4 = 0*x; #declare Turn_scene89_disc4_cb = 0*x;
#declare Item_scene89_disc5_cb = object { Item_scene89_disc5 }; #declare Turn_scene89_disc5 = 0*x; #declare Turn_scene89_disc5_cb = 0*x;
#declare Item_scene89_disc6_cb = object { Item_scene89_disc6 }; #declare Turn_scene89_disc6 = 0*x; #declare Turn_scene89_disc6_cb = 0*x;
#declare Item_scene89_disc7_cb = object { Item_scene89_disc7 }; #declare Turn_scene89_disc7 = 0*x; #declare Turn_scene89_disc7_cb = 0*x;
#declare Item_scene89_disc8_cb = object { Item_scene89_disc8 }; #declare Turn_scene89_disc8 = 0*x; #declare Turn_scene89_disc8_cb = 0*x;
#declare Item_scene89_dial1_cb = object { Item_scene89_dial1 }; #declare Turn_scene89_dial1 = 0*x; #declare Turn_scene89_dial1_cb = 0*x;
#declare Item_scene89_dial2_cb = object { Item_scene89_dial2 }; #declare Turn_scene89_dial2 = 0*x; #declare Turn_scene89_dial2_cb = 0*x;
#declare Item_scene89_dial3_cb = object { Item_scene89_dial3 }; #declare Turn_scene89_dial3 = 0*x; #declare Turn_scene89_dial3_cb = 0*x;
#declare Item_scene89_glow_r_cb = object { Item_scene89_glow_r }; #declare Turn_scene89_glow_r = 0*x; #declare Turn_scene89_glow_r_cb = 0*x;
#declare Item_scene89_glow_g_cb = object { Item_scene89_glow_g }; #declare Turn_scene89_glow_g = 0*x; #declare Turn_scene89_glow_g_cb = 0*x;
#declare Item_scene89_glow_b_cb = object { Item_scene89_glow_b }; #declare Turn_scene89_glow_b = 0*x; #declare Turn_scene89_glow_b_cb = 0*x;
#declare Item_scene89_glow_y_cb = object { Item_scene89_glow_y }; #declare Turn_scene89_glow_y = 0*x; #declare Turn_scene89_glow_y_cb = 0*x;
#declare Turn_scene89_shadow = 0*x;
#declare Item_scene89_outer_red = LitCorner(1) #declare Turn_scene89_outer_red = 0*x;
#declare Item_scene89_outer_green = LitCorner(2) #declare Turn_scene89_outer_green = 0*x;
#declare Item_scene89_outer_yellow = LitCorner(3) #declare Turn_scene89_outer_yellow = 0*x;
#declare Item_scene89_outer_blue = LitCorner(4) #declare Turn_scene89_outer_blue = 0*x;
