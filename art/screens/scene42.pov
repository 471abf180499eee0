/* bake
scene42
scene42_drawer   on scene42         Drawer=1
scene42_nozzle   on scene42_drawer  Nozzle=1
*/
// Screen 42: at the desk. A letter lies on it (317), below is the drawer (43).
#include "cabin.inc"
#include "cabin_things.inc"
#include "drawer_near.inc"
View(<1.12,1.46,.28>, <1.42,.85,1.50>, 66) // past the wardrobe's doors, open or not
Neglect(.4, .5) LightPool(<1.34,.74,1.28>, .56, <1.22,1.13,1.0>, <.28,.37,.52>) AirGlow(Placed(<1.02,1.10,.42>,DeskAt), .13, Warm*.16)
#declare LetterThing = union { // from near by: its writing, and a corner that curls up
 object { Drawing("letter_near.svg", .30, .261) rotate x*90 clipped_by { plane { <.743,0,-.669>, .1895 } } }
 mesh {
  #for (I,0,5) #for (K,0,1) #local T = I+K; #local A = <.255,.001,0>+<-.0047,0,.0447>*T/6+y*.010*sin(T/6*pi/1.5);
   #local B = <.300,.001,.050>+<-.0497,0,-.0053>*T/6+y*.010*sin(T/6*pi/1.5);
   #if (K=0) #local A0 = A; #local B0 = B; #else triangle { A0, B0, A } triangle { B0, A, B } #end #end #end
  pigment { rgb <.50,.42,.26> } finish { diffuse .9 }
 }
 rotate -y*7 translate <.40,.778,.13> transform DeskAt
}
// from near, a few points of light would draw a shadow's edge as stripes
#macro Glowing(P, Power, Reach)
 #if (LampOn) light_source { P, rgb LampColor*Power*.80 fade_distance Reach fade_power 2 area_light x*.26, z*.26, 17, 17 adaptive 2 circular orient } #end LampDone()
#end
Cabin()
object { LeftOnDesk }
union { // the lamp's cord lies over the desk and hangs down behind it
 Tubing(array[11] {<1.09,.784,.45>,<1.125,.780,.425>,<1.155,.7795,.37>,<1.15,.7795,.30>,<1.178,.7795,.268>,<1.205,.7795,.276>,
  <1.223,.776,.280>,<1.229,.760,.282>,<1.229,.735,.284>,<1.229,.705,.286>,<1.229,.670,.288>}, .0034)
 cylinder { <1.07,.786,.455>, <1.10,.784,.448>, .006 } pigment { rgb <.035,.022,.014> } finish { specular .25 roughness .03 } transform DeskAt
}
union { // years of work: rings from his mug, ink that ran, an edge rubbed by sleeves
 object { CupRing(.041, <.05,.022,.008>) translate <.150,.0008,.230> } object { CupRing(.041, <.05,.022,.008>) translate <.178,.0010,.222> }
 object { Blot(.034, <.012,.016,.045>, .9, 3) translate <.865,.0008,.36> } object { Blot(.014, <.012,.016,.045>, .9, 1) translate <.90,.0008,.325> }
 object { Blot(.10, <.05,.025,.010>, .45, 5) translate <.72,.0020,.060> }
 translate y*.7761 transform DeskAt #if (Far) no_image #end
}
torus { .1145,.0020 translate <1.02,1.111,.42> transform DeskAt pigment { rgb <.45,.32,.16> } finish { diffuse .5 emission <1.3,.90,.45>*LampOn } no_shadow } // the shade's rim shows that it burns,
union { // and so do its glass and the hole in its top
 cone { y*.3205, .1108, y*.4302, .0456 open
  pigment { gradient y color_map { [0 rgb <.20,.34,.10>] [.45 rgb <.045,.155,.060>] [1 rgb <.014,.070,.036>] } scale .111 translate y*.32 } finish { diffuse .4 specular .5 roughness .02 emission 1.0*LampOn } }
 disc { y*.4307, y, .0455 pigment { rgb <.02,.07,.04> } } disc { y*.4311, y, .034 pigment { cylindrical scale .036 color_map { [0 rgb <.9,.45,.14>] [.6 rgb <1.5,1.05,.55>] } } finish { diffuse 0 emission LampOn } }
 no_shadow no_radiosity scale 1.05 translate <1.02,.776,.42> transform DeskAt }
union { // the lock's face, which lies upwards: a keyhole, a maker's stamp, rivets
 cylinder { 0, -z*.0012, .0062 texture { Polished } } cylinder { 0, -z*.0016, .0030 texture { Dark } } box { <-.0014,-.0095,-.0016>, <.0014,0,0> texture { Dark } }
 torus { .0165,.0011 scale <1,.62,1> rotate x*90 translate y*.019 texture { Dark } } #for (I,0,3) sphere { <.027*(2*mod(I,2)-1),.019-.045*int(I/2),0>, .0024 texture { Polished } } #end
 translate <0,-.040,-.0152> scale .9 rotate x*90 rotate y*35 translate <.98,.7911,.16> transform DeskAt
}
#declare LampColor = <1,.80,.50>; Gleam(Placed(<.95,1.10,.36>,DeskAt), Placed(<.55,.77,.26>,DeskAt), 3.0, 58)
Hotspot("scene42to43", union { object { DrawerThing } object { DrawerBox translate <.30,.585,-.34> transform DeskAt } })
HotspotGrown("scene42to317", object { LetterThing }, .008)
HotspotGrown("scene42Pencils", cylinder { <.80,.776,.50>, <.80,.93,.50>, .036 transform DeskAt }, .004)
HotspotGrown("scene42Books", box { <.33,0,.44>, <.57,.10,.62> translate y*.7761 transform DeskAt }, .005)
