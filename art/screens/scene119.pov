/* bake
scene119
scene119_glowstick  on scene119  Stick=3
*/
// Screen 119: the tray into which the machine drops what was bought.
#include "vending_room.inc"
#include "vending_near.inc"
#declare Tray = Placed((TrayLo+TrayHi)/2*<1,1,0>, SnackAt);
View(Tray+<.17,.22,-.64>, Tray+<.020,.008,.03>, 53)
Neglect(.55, .25) LightPool(Tray+<.02,0,.10>, .42, <1.18,1.14,1.08>, <.50,.56,.72>) Focus(.50, .95)
VendingRoom()
union {
 union {
  box { <TrayLo.x+.002,TrayLo.y,TrayHi.z-.001>, <TrayHi.x-.002,TrayHi.y+.035,TrayHi.z> }
  #for (I,0,1)
   box { <0,TrayLo.y,.002>, <.001,TrayHi.y+.035,TrayHi.z> translate x*(TrayLo.x+.002+I*(TrayHi.x-TrayLo.x-.005)) }
  #end
  // too dull to mirror the mat
  texture { WornSteel normal { bumps 0 } finish { diffuse .7 brilliance 1 specular .5 roughness .03 metallic reflection { .07 metallic } } }
 }
 SteelFrame(TrayLo+<.0022,.0010,0>, TrayHi-<.0022,.0010,0>, .0237, -.0128) SteelFrame(WindowLo, WindowHi, .0185, -.0128)
 // a packet burst on its way down; what is left of it lies empty in the corner, and its sweets rolled away
 object {
  Packets[4]
  clipped_by {
   plane { y, .105 }
   plane { <.5,1,0>, .088 }
  } interior_texture { pigment { rgb <.42,.41,.38> } finish { specular .7 roughness .02 } } scale <1.35,1.15,.40>
  rotate x*84 rotate y*64 translate <TrayLo.x+.050,TrayLo.y+.016,.085>
 }
 #local S = seed(15); #for (I,0,27) #local Right = (mod(I,3)>0); #local Far_ = .014+.10*pow(rand(S),1.7);
  sphere {
   0, .0078 scale <1,.64,1>
   translate <select(Right-.5,TrayLo.x+Far_,TrayHi.x-Far_),TrayLo.y+.0102,TrayHi.z-.014-.12*pow(rand(S),1.5)>
   Plastic(Chosen(array[5] {<.62,.05,.04>,<.66,.42,.03>,<.07,.34,.10>,<.05,.16,.46>,<.62,.24,.36>}, I))
  }
  #end
 // a ribbed mat breaks the fall; sugar and crumbs gather in its grooves
 union {
  box { TrayLo+<.012,0,.012>, <TrayHi.x-.012,TrayLo.y+.003,TrayHi.z> }
  #for (I,0,26) cylinder { TrayLo+<.02+I*.02,.002,.014>, TrayLo+<.02+I*.02,.002,TrayHi.z>, .0036 } #end
  Plastic(<.085,.022,.04>)
 }
 #local S = seed(6);
 #for (I,1,90)
  object {
   Chunk(mod(I,6)) scale <1,.6,.8>*(.0012+.0045*pow(rand(S),3)) rotate y*360*rand(S)
   translate TrayLo+<.02+.5*pow(rand(S),2),.0055,TrayHi.z-.008-.23*pow(rand(S),1.8)>
   Matt(<.50,.33,.13>*(.5+.7*rand(S)))
  }
 #end
 #for (I,0,4) #for (J,0,1) object { Screw(.0045) translate <TrayLo.x+.01+I*.135,TrayLo.y-.011+J*.202,-.0128> } #end #end
 // a thousand hands wore the sill down to the metal, and the paint below it thin
 object { EdgeWear(.74, .34, 2) translate <.42,.235,-.0006> } object { Fingered(.10) scale <2.2,.16,1> translate <.44,TrayLo.y-.010,-.0122> }
 // push, and reach in
 union {
  object { Block(<-.085,-.034,-.003>, <.085,.034,0>, .0015) texture { WornSteel } }
  #for (S,-1,1,2) object { Screw(.003) translate <S*.076,0,-.003> } #end
  prism {
   linear_spline 0, .0006, 8, <-.050,-.007>, <-.020,-.007>, <-.020,-.018>, <.004,0>, <-.020,.018>, <-.020,.007>,
    <-.050,.007>, <-.050,-.007> rotate -x*90 translate -z*.0032
   texture { Dark }
  }
  difference { box { <.018,-.021,-.0038>, <.056,.021,-.003> } box { <.0,-.016,-1>, <.051,.016,1> } texture { Dark } } translate <.42,.355,0> }
 transform SnackAt }
CabinetTube()
#declare LampColor = <.80,1,.92>; Gleam(Tray+<-.22,.30,-.62>, Tray, 2.1, 36)
#declare LampColor = PinkLight; Shine(Tray+<.70,.05,-.32>, 1.3, .5)
#if (LampOn) light_source { Tray+<-.1,0,.08>, rgb CabinetLight*.35 fade_distance .14 fade_power 2 } #end // down the chute
Hotspot("scene119Background", box { TrayLo-<.03,.04,.01>, <TrayHi.x+.03,TrayHi.y+.03,0> transform SnackAt })
HotspotGrown("scene119Glowstick", object { Item_glowstick transform { GlowstickAt(3) } transform SnackAt }, .02)
