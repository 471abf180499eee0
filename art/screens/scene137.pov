/* bake
scene137
scene137_base_*      on scene137  Title=1
scene137_coin        on scene137  Coin3=1
scene137_pamphlet    Near=1
scene137_pamphlet_*  on scene137_pamphlet  FolderWords=1
*/
// Screen 137: the visitors' table with the village, letters, a dollar and a pamphlet, which can be held near.
#ifndef (Near) #declare Near = 0; #end
#declare VillageGlow = .4*Near; // beside it, the paper sun does it all
#declare Faded = 1;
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
 // It lights the village, and a lamp behind the eye what lies beside it
 #if (LampOn) light_source { Placed(<.055,.300,.03>, VillageAt), rgb <1,.68,.35>*2.7 fade_distance .17 fade_power 2 } #end
 #declare LampColor = <1,.76,.50>; Gleam(Placed(<-.55,1.95,-.45>, TableAt), Placed(<.72,.74,.28>, TableAt), 1.05, 30)
 // A tall window's worth of light on the glass: narrow, or it would pass for a second sun
 sphere { 0, .2284 scale <1,1.75,1> clipped_by { plane { -y, 0 } } translate y*.055
  pigment {
   function { min(.99,(exp(-pow((atan2(x,-z)+.62)/.050,4))+.6*exp(-pow((atan2(x,-z)+.47)/.014,4)))*min(1,max(0,(y-.10)/.08))*min(1,max(0,(.40-y)/.06))) }
   color_map { [0 rgbt <1,.86,.62,1>] [1 rgbt <1,.86,.62,.62>] }
  }
  finish { diffuse 0 emission .55*LampOn } no_shadow no_radiosity #if (Far) no_image #end transform VillageAt }
 // Visitors put down their cups, and waited
 union {
  object { CupRing(.040, <.30,.17,.09>) translate <.965,.0006,.105> } object { CupRing(.040, <.035,.012,.006>) translate <1.015,.0008,.085> }
  object { Blot(.075, <.030,.010,.005>, .5, 5) translate <1.08,.0004,.20> }
  object { Scores(<.78,.03,0>, <1.18,.42,0>, 16, .045, 6) rotate x*90 translate y*.0010 }
  translate y*.735 transform TableAt
 }
 LightPool(Placed(<.62,.74,.29>, TableAt), .62, <1.18,1.12,1.02>, <.55,.56,.64>)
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
