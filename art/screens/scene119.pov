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
 #for (I,0,4) #for (J,0,1) object { Screw(.0045) translate <TrayLo.x+.01+I*.135,TrayLo.y-.011+J*.202,-.0128> } #end #end
 // a thousand hands wore the sill down to the metal, and the paint below it thin
 object { EdgeWear(.74, .34, 2) translate <.42,.235,-.0006> } object { Fingered(.10) scale <2.2,.16,1> translate <.44,TrayLo.y-.010,-.0122> }
 // the tray's sides would show between the frames
 #for (I,0,1) box { <-.024,TrayHi.y,-.0004>, <.024,WindowLo.y,.001> translate x*select(-I, TrayHi.x, TrayLo.x) texture { Shell } } #end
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
#declare LampColor = <.80,1,.92>; Gleam(Tray+<-.22,.30,-.62>, Tray-y*.13, 1.9, 30)
#declare LampColor = <.80,1,.92>; Gleam(Tray+<-.22,.75,-.62>, Tray+y*.05, 1.1, 42) // from so high that the pane does not mirror it before the slots' names
#declare LampColor = PinkLight; Shine(Tray+<.70,.05,-.32>, 1.3, .5)
ChuteLight()
Hotspot("scene119Background", box { TrayLo-<.03,.04,.01>, <TrayHi.x+.03,TrayHi.y+.03,0> transform SnackAt })
HotspotGrown("scene119Glowstick", object { Item_glowstick transform { GlowstickAt(3) } transform SnackAt }, .02)
