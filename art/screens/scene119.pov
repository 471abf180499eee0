/* bake
scene119
scene119_glowstick  on scene119  Stick=3
*/
// Screen 119: the tray into which the machine drops what was bought.
#include "vending_room.inc"
#declare Tray = Placed((TrayLo+TrayHi)/2*<1,1,0>, SnackAt);
View(Tray+<.17,.22,-.64>, Tray+<.025,.05,.03>, 59)
VendingRoom()
union {
 // a ribbed mat breaks the fall; sugar and crumbs gather in its grooves
 union { box { TrayLo+<.012,0,.012>, <TrayHi.x-.012,TrayLo.y+.003,TrayHi.z> } #for (I,0,26) cylinder { TrayLo+<.02+I*.02,.002,.014>, TrayLo+<.02+I*.02,.002,TrayHi.z>, .0036 } #end Plastic(<.085,.022,.04>) }
 union { #local S = seed(6); #for (I,1,46) object { Chunk(mod(I,6)) scale .002+.005*rand(S)*rand(S) translate TrayLo+<.02+.5*pow(rand(S),2),.0065,TrayHi.z-.01-.22*pow(rand(S),1.6)> } #end Matt(<.55,.40,.18>) }
 #for (I,0,4) #for (J,0,1) object { Screw(.0045) translate <TrayLo.x+.01+I*.135,TrayLo.y-.011+J*.202,-.012> } #end #end
 #for (I,0,2) object { RustRun(.014, .07+.03*mod(I*2,3)) translate <TrayLo.x+.01+I*.27,TrayLo.y-.02,-.0003> } #end
 // it did not always deliver: there are the marks of nails, and of a boot
 Scores(<.22,.34,-.0008>, <.62,.395,-.0008>, 46, .04, 2) object { Fingered(.09) scale <1.8,.6,1> translate <.42,.375,-.0005> }
 union { #for (I,0,8) #local W = .040*sqrt(1-pow((I-3.6)/5,2)); #for (S,-1,1,2) box { <.003,0,0>, <W,.008,.0001> rotate z*14 scale <S,1,1> translate y*I*.0145 } #end #end
  pigment { granite scale .05 color_map { [.15 rgbt <.012,.012,.01,.1>] [.7 rgbt <.012,.012,.01,.8>] } } no_shadow rotate z*32 translate <.60,.275,-.0012> }
 object { Sticker(11, .024) rotate z*12 translate <.088,.53,-.0006> } object { Sticker(10, .021) rotate -z*16 translate <.090,.474,-.0009> }
 transform SnackAt }
CabinetTube()
#declare LampColor = <.80,1,.92>; Gleam(Tray+<-.22,.30,-.62>, Tray, 1.7, 36)
#declare LampColor = PinkLight; Shine(Tray+<.70,.05,-.32>, 1.3, .5)
#if (LampOn) light_source { Tray+<-.1,0,.08>, rgb CabinetLight*.35 fade_distance .14 fade_power 2 } #end // down the chute
Hotspot("scene119Background", box { TrayLo-<.03,.04,.01>, <TrayHi.x+.03,TrayHi.y+.03,0> transform SnackAt })
HotspotGrown("scene119Glowstick", object { Item_glowstick transform { GlowstickAt(3) } transform SnackAt }, .02)
