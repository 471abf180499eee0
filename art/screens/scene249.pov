/* bake
scene249
scene249_projslide  on scene249  BedSlide=1
scene249_light1     on scene249  lamp bed *.5
*/
// Screen 249: Pavo's bed, as he left it: a report (271), a letter (250), and a cup that is still falling.
#include "ward.inc"
#include "ward_bed_near.inc"
View(<1.72,1.62,10.22>, <3.55,.66,10.96>, 66)
Neglect(.6, .7) LightPool(<3.4,.8,10.7>, 1.1, <1.15,1.08,.98>, <.62,.76,.90>) AirGlow(Placed(y*.28, LampAt), .3, WardAmber*.10)
Ward(4) object { LindsStethoscope } object { LindsSyringe } object { LindsPen }
// The lamp's shade glows from within, most in its middle, and keeps some of the light from the wall
#declare ShadeAt = Placed(y*.33, LampAt); #declare ToEye = vnormalize(EyeAt-ShadeAt);
#macro ShadeGlow(C) slope { ToEye } color_map { [.50 rgb C*<.40,.26,.16>] [.72 rgb C*<.74,.56,.38>] [1 rgb C*<1.25,1.22,1.15>] } #end
Called("bed")
union {
 cone { y*.238, .1415, y*.422, .0905 open }
 scale .9 transform LampAt
 pigment { gradient y pigment_map { [0 ShadeGlow(<.62,.32,.10>)] [.5 ShadeGlow(<1.05,.70,.32>)] [1 ShadeGlow(<.70,.40,.14>)] } scale .166 translate y*.914 }
 finish { diffuse .1 emission LampOn } no_shadow no_radiosity
}
LampDone()
disc {
 0, x, .26 pigment { spherical scale .26 color_map { [0 rgb 0 transmit 1] [.35 rgb 0 transmit .72] [.75 rgb 0 transmit .45] } }
 finish { diffuse 0 } no_image no_reflection no_radiosity translate ShadeAt+x*.14
}
HotspotArea("scene249Bed", <2.45,.35,10.63>, <4.45,.80,11.55>)
HotspotGrown("scene249Cup", object { FallingCup }, .01)
HotspotGrown("scene249Clipboard", object { ClipThing }, .01)
HotspotGrown("scene249to250", object { LetterThing }, .025)
HotspotGrown("scene249Drawings", object { AnaPictures }, .01)
HotspotArea("scene249Drawer", Placed(<-.022,.48,.05>, TableAt), Placed(<-.01,.62,.37>, TableAt))
HotspotArea("scene249Photo", Placed(<.27,.70,.30>, TableAt), Placed(<.33,.85,.40>, TableAt))
HotspotGrown("scene249Thermometer", box { Placed(<.025,.70,.225>, TableAt), Placed(<.055,.71,.36>, TableAt) }, .012)
