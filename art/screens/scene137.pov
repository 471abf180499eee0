/* bake
scene137
scene137_base_*      on scene137  Title=1
scene137_coin        on scene137  Coin3=1
scene137_pamphlet    Near=1
scene137_pamphlet_*  on scene137_pamphlet  FolderWords=1
*/
// Screen 137: the visitors' table with the village, letters, a dollar and a pamphlet, which can be held near.
#ifndef (Near) #declare Near = 0; #end
#if (Near) #declare VillageGlow = .4; #end
#include "director.inc"
#if (Near) View(Placed(<0,.50,-.12>, FolderAt), Placed(<0,0,-.004>, FolderAt), 56)
#else View(Placed(<.56,1.42,-.42>, TableAt), Placed(<.58,.80,.30>, TableAt), 62) #end
#declare PictureLamp = object { PictureLamp no_reflection } // the varnish would show it as a white mark beside the dollar
#declare LetterPen = union { // along x, its nib uncapped
 union {
  cylinder { -x*.070, x*.002, .0056 } sphere { -x*.070, .0056 } cylinder { x*.002, x*.040, .0048 } cone { x*.040, .0048, x*.054, .0034 }
  pigment { rgb <.012,.035,.060> } finish { diffuse .8 specular 1 roughness .008 }
 }
 cylinder { -x*.001, x*.003, .0060 } cylinder { -x*.066, -x*.064, .0060 } cylinder { x*.053, x*.055, .0038 }
 cylinder { <-.065,.0066,0>, <-.028,.0062,0>, .0012 } sphere { <-.028,.0062,0>, .0018 }
 cone { x*.055, .0030, x*.074, .0003 } texture { Brass }
}
#declare Thanks = union { // on top a family, as its child drew it
 #for (I,0,4)
  object { Picture(Chosen(array[5] {24,78,47,31,37}, I), .165, .225) rotate x*90 rotate y*(I*23-38) translate <.50+.025*I,.7362+I*.0007,.10+.01*I> }
 #end
 object { LetterPen rotate y*23 translate <.53,.7440,.13> } transform TableAt }
#if (!Near) // the village's sun from near by: paper on wire ribs, with a bulb in it
 #declare Sun = union {
  sphere {
   0, .0285
   pigment { aoi color_map { [.5 rgb <.55,.16,.01>] [.72 rgb <.95,.42,.05>] [1 rgb <1,.80,.36>] } }
   finish { diffuse .15 emission LampOn*1.05 }
  }
  #for (I,0,5) torus { .0287,.0005 rotate x*90 rotate y*I*30 pigment { rgb <.30,.10,.01> } } #end
  #for (S,-1,1,2) cylinder { y*S*.026, y*S*.030, .008 texture { Brass } } #end
  rotate z*14 translate <.055,.315,.03> no_shadow no_radiosity transform VillageAt }
 union { // the plate on its foot: the institute's swallow between two lines
  object { Decal("swallow.svg", .034, .0215) translate y*.027 }
  #for (S,-1,1,2)
   box { <S*.038-.015,.0262,0>, <S*.038+.015,.0278,.0004> pigment { rgb <.06,.035,.01> } }
   object { Screw(.0032) translate <S*.062,.027,0> }
  #end
  translate -z*.2564 transform VillageAt
 }
 object { Sun } AirGlow(Placed(<.055,.315,.03>, VillageAt), .10, <.34,.17,.04>)
#end
DirectorOffice()
#if (Near) object { FolderThing } #declare LampColor = <1,.84,.62>; Shine(Placed(<-.45,.9,-.35>, FolderAt), 1.05, .9)
 HotspotGrown("scene137Foreground", object { FolderThing }, -.08)
#else
 HotspotGrown("scene137Coin", object { CoinThing }, .03)
 Hotspot("scene137Documents", object { Thanks })
 Hotspot("scene137Pamphlet", object { Pamphlets })
 Hotspot("scene137Village", object { VillageThing })
#end
WriteBox("scene137Background", 0, 0, 1, 1)
