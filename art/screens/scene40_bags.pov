/* bake
folder scenes/scene40_assets
scene40_bag1  item 512x512
scene40_bag2  item 512x512
scene40_bag3  item 512x512
*/
// The three bags as the scanner sees them: metal bright, cloth like breath. The wire toys tell how to set the padlock of the stairwell.
#include "bags.inc"
#macro Ray(C, Thin)
 texture {
  pigment {
   aoi
   color_map { [.5 rgbt <C.x,C.y,C.z,Thin*.35>] [.62 rgbt <C.x,C.y,C.z,Thin*.8>] [1 rgbt <C.x,C.y,C.z,Thin>] }
  }
  finish { diffuse 0 emission 1 }
 }
#end
#declare Hull = <.06,.42,.22>; #declare Inner = <.08,.50,.27>; #declare Metal = <.62,1.25,.80>;
#macro Solid(C) texture { pigment { rgb C } finish { diffuse 0 emission 1 } } #end
#macro StudsOnTag(K)
 union {
  cylinder { <0,-.01,-.002>, <-.035,.035,-.002>, .0028 Ray(Metal, .5) }
  box { <-.036,-.135,-.001>, <.036,0,.001> Ray(Inner, .72) }
  #for (I,0,K-1) sphere { <0,-.045-I*.034,-.01>, .0125 Solid(Metal) } #end
 }
#end
// Each fills the same square, so that all ride on one belt: its foot at the origin.
#macro Scanned(Things, K, ToyAt)
 union {
  object { Things }
  object { WireToy(K) scale 1.32 Solid(Metal) translate ToyAt-z*.3 }
  box { <-.23,0,.5>, <.23,.46,.501> pigment { rgbt 1 } finish { diffuse 0 } }
 }
#end
#declare Item_scene40_bag1 = Scanned(union {
  superellipsoid { <.45,.3> scale <.21,.130,.10> translate y*.13 Ray(Hull, .80) }
  intersection { torus { .10,.011 rotate x*90 } box { <-1,0,-1>, 1 } translate y*.24 Ray(Inner, .6) }
  #for (S,-1,1,2) superellipsoid { <.5,.6> scale <.035,.07,.03> translate <S*.165,.09,0> Ray(Inner, .85) } #end
  object { StudsOnTag(1) rotate z*-14 translate <.125,.335,-.2> } }, 1, <0,.128,0>)
#declare Item_scene40_bag2 = Scanned(union {
  superellipsoid { <.4,.35> scale <.145,.20,.09> translate y*.2 Ray(Hull, .80) }
  superellipsoid { <.4,.4> scale <.15,.06,.095> translate <0,.35,0> Ray(Hull, .84) }
  torus { .033,.009 rotate x*90 translate <0,.425,0> Ray(Inner, .6) }
  cylinder { <-.09,.325,0>, <.04,.345,0>, .022 Ray(Inner, .82) }
  object { StudsOnTag(2) rotate z*8 translate <.19,.39,-.2> } }, 2, <0,.165,0>)
#declare Item_scene40_bag3 = Scanned(union {
  superellipsoid { <.2,.2> scale <.205,.14,.065> translate y*.15 Ray(Hull, .80) }
  union {
   cylinder { <-.055,.32,0>, <.055,.32,0>, .010 }
   #for (S,-1,1,2) cylinder { <S*.055,.29,0>, <S*.055,.32,0>, .007 } #end
   Ray(Metal, .6)
  }
  #for (S,-1,1,2)
   box { <S*.15-.014,.268,-.01>, <S*.15+.014,.292,.01> Ray(Metal, .6) }
   box { <S*.165-.012,.05,-.01>, <S*.165+.012,.22,.01> Ray(Inner, .85) }
  #end
  object { StudsOnTag(3) rotate z*10 translate <.115,.435,-.2> } }, 3, <0,.148,0>)
#declare Turn_scene40_bag1 = 0*x; #declare Turn_scene40_bag2 = 0*x; #declare Turn_scene40_bag3 = 0*x;
