/* bake
scene213
scene213_sugar   on scene213  SugarBag=1
*/
// Screen 213: more jars, and sugar among them; the curtain leads to the barrels (214).
#include "chemical_store.inc"
View(<.62,1.58,1.85>, <-.22,1.32,4.4>, 70)
StoreMood(<-.8,1.3,4.2>, 1.15, 1) AirGlow(<-.8,1.2,4.1>, 1.1, <.04,.07,.05>)
#macro JarGlass(C, R, H) // thicker at its foot and its shoulders; a window and a lamp are mirrored in it
 union {
  cylinder { y*.004, y*H, R open }
  torus { R*.93,R*.07 translate y*H }
  pigment {
   aoi
   color_map {
    [.06 rgbf <C.x,C.y,C.z,.95>] [.28 rgbf <C.x*.85,C.y*.85,C.z*.85,.85>] [.42 rgbf <C.x*C.x*.30,C.y*C.y*.30,C.z*C.z*.30,.5>] [.5 rgbf <C.x*.10,C.y*.10,C.z*.10,.2>]
    [.58 rgbf <C.x*C.x*.30,C.y*C.y*.30,C.z*C.z*.30,.5>] [.72 rgbf <C.x*.85,C.y*.85,C.z*.85,.85>] [.94 rgbf <C.x,C.y,C.z,.95>]
   }
  }
  finish { diffuse .06 specular 1 roughness .004 }
 }
 cylinder { y*.002, y*.013, R*.985 pigment { rgbf <C.x*.55,C.y*.55,C.z*.55,.6> } finish { diffuse .3 specular 1 roughness .01 } }
 #for (K,0,1) // from the left, where the lamp is, and fainter from the curtain
  cylinder {
   y*H*.16, y*H*.90, R*1.004 open clipped_by { box { <-R*.075*(1-.5*K),0,-1>, <R*.075*(1-.5*K),1,0> rotate y*(44-92*K) } }
   pigment { gradient y color_map { [.16 rgbt <.9,1,.95,1>] [.24 rgbt <.9,1,.95,.45+.25*K>] [.80 rgbt <1,1,.95,.25+.35*K>] [.90 rgbt <1,1,.95,1>] } scale H }
   finish { diffuse 0 emission .9*(strcmp(Alone,"")=0) }
  }
 #end
 disc { // what shines through it lies on the board
  <0,.0016,-R*.9>, y, R*1.9
  pigment { spherical scale R*1.9 translate -z*R*.9 color_map { [0 rgbt <C.x*C.x,C.y*C.y,C.z*C.z,1>] [.55 rgbt <C.x*C.x,C.y*C.y,C.z*C.z,.35>] [1 rgbt <C.x*C.x,C.y*C.y,C.z*C.z,.12>] } }
  finish { diffuse .3 emission .62*(strcmp(Alone,"")=0) } #if (Far) no_image #end
 }
#end
#declare SugarShelf = LightShelf(1.60, 4, 6) // with these jars
// Strips of old plastic: thick edges that catch the light, dull from hands and trolleys
#declare StripPlastic = texture {
 pigment {
  gradient x triangle_wave scale .158
  color_map {
   [0 rgbf <.02,.05,.055,.1>] [.035 rgbf <.02,.05,.055,.1>] [.06 rgbf <.70,.92,.86,.25>] [.10 rgbf <.70,.92,.86,.30>] [.14 rgbf <.30,.46,.45,.55>]
   [.45 rgbf <.64,.86,.82,.86>] [1 rgbf <.74,.95,.90,.92>]
  }
 }
 finish { diffuse .24 specular .35 roughness .03 }
}
#declare StripCurtain = union {
 union {
  Block(<-.08,0,-.06>, <0,CurtainH+.08,.1>, .01)
  Block(<CurtainW,0,-.06>, <CurtainW+.08,CurtainH+.08,.1>, .01)
  Block(<-.08,CurtainH,-.08>, <CurtainW+.08,CurtainH+.10,.02>, .01)
  texture { StoreDark }
 }
 object { BehindStrips translate z*.60 }
 box { <-.3,-.02,.11>, <CurtainW+.3,.001,.60> pigment { rgb <.035,.11,.13> } finish { diffuse 0 emission .6*(strcmp(Alone,"")=0) } no_shadow }
 #for (I,0,7)
  #local Aside = (I=5)*.10-(I=6)*.05;
  object {
   Block(<0,-CurtainH+.03+.02*mod(I*3,4),-.004>, <.158,0,.004>, .002)
   texture { StripPlastic }
   texture {
    pigment {
     function { min(.999,max(0,.75*f_noise3d(x*22+I*5,y*1.6,I)+.45*f_noise3d(x*90,y*7,I)-.42+.75*exp(-(y+CurtainH)/.22)+.30*exp(-pow((y+.95)/.20,2)))) }
     color_map { [.15 rgbt <.10,.12,.09,1>] [.7 rgbt <.075,.085,.06,.45>] [1 rgbt <.05,.05,.035,.22>] }
    }
    finish { diffuse .5 }
   }
   rotate z*(mod(I*5,3)-1)*.7 rotate x*(I=5)*5 translate <I*.135-.01+Aside*.3,CurtainH,.012*mod(I,2)-.024*(I=5)> no_shadow
  }
 #end
}
JarRoom()
#declare LampColor = <1,.70,.38>; Gleam(<-1.4,2.2,2.6>, <-.3,1.3,4.3>, 1.1, 42)
Hotspot("scene213Shelves", object { SugarShelf transform SugarShelfAt })
HotspotGrown("scene213Sugar", object { SugarThing }, .042)
Hotspot("scene213to214", box { <0,0,0>, <CurtainW,CurtainH,.02> transform CurtainAt })
