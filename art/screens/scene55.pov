/* bake
scene55_assets/scene55
*/
// Close-up 55: the lid of the green key box, on which the game lays its loose tiles.
#include "kit.inc"
#include "key_box.inc"
#include "key_wall.inc"
#declare Cell = <.27808,.26951,.27>;                  // in pictures' heights
#declare BoardAt = <.14899*1.6, 1-.176002, 0>;        // its upper left corner
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
Neglect(.35, .4) LightPool(<.70,.66,0>, .56, <1.12,1.07,.97>, <.54,.61,.73>)
// its paint from near
#declare KeyGreen = texture {
 pigment {
  average
  pigment_map {
   [2 bozo turbulence 1.2 octaves 6 scale .9 color_map {
    [0 rgb <.030,.190,.080>] [.6 rgb <.018,.125,.055>] [1 rgb <.012,.075,.045>]
   } ] [1 granite scale .35 color_map { [0 rgb <.012,.08,.04>] [1 rgb <.035,.20,.09>] }]
  }
 }
 normal { average normal_map { [1 bumps .10 scale .03] [1 granite .05 scale .2] } }
 finish { diffuse .8 specular .25 roughness .02 }
}
#declare GoldLines = union { object { Decal("key_lines.svg", 5.24, 4.04) translate <2,-1.4,LidLow.z-.001> }
 // where tiles slid over the board's ground
 #local S = seed(5);
 mesh {
  #for (I,1,130)
   #local P = <4*rand(S),-3*rand(S),.0265>; #local D = (.12+.3*rand(S))*vrotate(x, z*(90*mod(I,2)+3*rand(S)));
   triangle { P-D, P+D, P+vrotate(D, z*90)*.02 }
  #end
  pigment { rgb <.115,.115,.105> } no_shadow
 }
 }
#declare Brims = union { // grooves let light through: without it the shadows have straight edges
 #for (I,0,1) box { <.3+3*I,.0305,-.138>, <.7+3*I,.05,-.02> } #end
 box { <2.945,-.64,-.069>, <2.963,-.36,.028> } box { <2.36,-.963,-.069>, <2.64,-.945,.028> }
 no_image no_radiosity
}
union { KeyLid(0) object { Brims } object { LidWear } object { GoldLines } scale Cell translate BoardAt }
box {
 <-1,-1,.3>, <3,2,.4>
 pigment {
  gradient y
  color_map { [.1 rgb <.17,.13,.085>] [.1 rgb .05] [.17 rgb .05] [.17 rgb <.32,.34,.29>] } scale 1.2 translate -y*.01
 }
 normal { bumps .2 scale .01 }
}
#if (!Far) light_source { <-.2,2,-1.6>, rgb <1.25,1.08,.82>*.8 fade_distance 2 fade_power 2 area_light x*.4, y*.4, 4, 4 adaptive 1 circular orient } #end
#if (!Far) light_source { <4,0,-6>, rgb <.10,.13,.17> shadowless } #end
WriteBox("board", BoardAt.x/1.6, 1-BoardAt.y, BoardAt.x/1.6+4*Cell.x/1.6, 1-BoardAt.y+3*Cell.y)
