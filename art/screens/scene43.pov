/* bake
scene43
scene43_nozzle   on scene43  Nozzle=1
*/
// Screen 43: the open drawer. A rune is painted on its bottom, a nozzle lies over it.
#declare Drawer = 1;
#include "cabin.inc"
// From so near the rune shows the brush, and the odds and ends what they are
#macro Stroke(A, B) // bristles leave streaks, and fray where the brush was lifted
 #local L = vlength(B-A)/2; #local K = A.x*3+A.y*7+B.y*5;
 polygon {
  5, <-L-.1,-.08>, <L+.1,-.08>, <L+.1,.08>, <-L-.1,.08>, <-L-.1,-.08>
  pigment {
   function {
    min(.99, max(0,
     min(1, max(0, .064+.018*(f_noise3d(x*5,K,2)-.5)+.010*(f_noise3d(x*30,K,y*9)-.5)-abs(y))/.006)
     *min(1, max(0, L+.040-.5*abs(y)+.075*(f_noise3d(y*75,K,x>0)-.35)-abs(x))/.012)
     *min(1, max(.06, (1.18-f_noise3d(x*1.8+K,y*60,K)-.55*f_noise3d(x*9,y*16,K+4)-.15*(x/L+1))*3.6))))
   }
   color_map { [0 rgbt <.34,.36,.35,1>] [.5 rgbt <.34,.36,.35,.45>] [1 rgbt <.38,.40,.39,.10>] }
  }
  finish { diffuse .9 }
  no_shadow
  rotate z*degrees(atan2(B.y-A.y,B.x-A.x)) translate (A+B)/2
 }
#end
#declare DrawerThing = union { #declare WoodTint = <1.15,.98,.82>;
 Board(<0,0,.03>, <.62,.148,.052>) 
 #for (I,0,2)
  object {
   Block(<-.225,-.099,0>, <.225,.099,.014>, .002)
   FiguredWood(<.13,.07,.035>, I) rotate x*90 rotate y*90 translate <.111+I*.199,.0215,.275>
  }
 #end
 #declare WoodTint = <1,.9,.8>; Board(<.008,.006,.05>, <.022,.125,.50>) Board(<.598,.006,.05>, <.612,.125,.50>) Board(<.008,.006,.488>, <.612,.125,.502>)
 object { DrawerPull translate <.31,.088,.03> }
 object { Rune(array[4] {2,4,4,2}, 1) scale <.098,.098,.01> rotate x*90 translate <.30,.0232,.275> }
 union { EdgeWear(.576, .43, 0) object { Decal("cup_ring.svg", .07, .07) translate <.13,-.13,-.0002> } rotate x*90 translate <.31,.0221,.27> }
 union {
  #for (I,0,2)
   union {
    Block(<-.055,0,-.075>, <.055,.002,.075>, .0005)
    object {
     Picture(Chosen(array[3] {24,31,47}, I), .104, .144) translate <-.052,-.072,0> rotate x*90 translate y*.0026
    } rotate y*(14-I*13) translate <.004*I,I*.003,-.014*I>
   }
  #end
  pigment { rgb <.45,.40,.28> } translate <.115,.023,.32>
 }
 union {
  Block(<-.02,0,-.028>, <.02,.016,.028>, .001)
  object { Label(10, .038, .054) translate <-.019,-.027,0> rotate x*90 translate y*.0166 }
  pigment { rgb <.10,.04,.02> } rotate y*25 translate <.075,.021,.135>
 }
 #for (I,0,2)
  union {
   cylinder { 0, y*.002, .009 }
   torus { .008,.0013 translate y*.002 }
   #for (S,-1,1,2) cylinder { x*S*.0025, <S*.0025,.0022,0>, .0011 texture { Dark } } #end
   Bakelite(<.30,.24,.14>) rotate y*I*50 translate <.15+.02*sin(I*2.5),.023,.12+I*.024>
  }
 #end
 union {
  #for (I,0,13) torus { .014,.0014 translate y*(.004+I*.0024) pigment { rgb <.06,.15,.22> } } #end
  cylinder { 0, y*.04, .014 }
  #for (I,0,1) cylinder { y*I*.037, y*(I*.037+.003), .019 } #end
  texture { Wood } rotate z*90 rotate y*30 translate <.555,.04,.12>
 }
 object { Tubing(array[5] {<.535,.03,.125>,<.50,.024,.15>,<.52,.024,.18>,<.56,.024,.17>,<.57,.024,.20>}, .0007) pigment { rgb <.10,.22,.32> } }
 union {
  #for (I,0,1) object { Block(<0,I*.013,0>, <.115,I*.013+.002,.165>, .0008) Hide(<.04,.085,.06>) } #end
  box { <.002,.002,.003>, <.112,.013,.162> pigment { rgb <.5,.45,.33> } }
  object { Block(<-.001,0,0>, <.018,.0156,.165>, .002) Hide(<.10,.035,.02>) }
  union {
   box { <-.032,-.022,0>, <.032,.022,.0003> pigment { rgb <.45,.40,.28> } }
   Decal("swallow.svg", .056, .035) rotate x*90 translate <.066,.0155,.095>
  } rotate -y*6 translate <.465,.023,.235>
  }
 // where he kept his pencils
 #for (I,0,3)
  object {
   Pencil(Chosen(array[3] {<.05,.12,.07>,<.25,.03,.02>,<.03,.06,.14>}, I)) scale <1-.1*I,1,1> rotate y*(4*sin(I*4)+I*3)
   translate <.035+I*.008,.022,.222-I*.011>
  }
 #end
 object { PlaneCurls(.04, 8, 5) scale .7 translate <.46,.022,.19> }
 transform DrawerAt }
View(Placed(<.31,.74,-.02>,DrawerAt), Placed(<.31,0,.225>,DrawerAt), 50)
LightPool(Placed(<.31,0,.26>,DrawerAt), .24, <1,.97,.92>, <.30,.36,.48>)
Cabin()
#declare LampColor = <1,.80,.52>; Gleam(Placed(<.62,.50,.02>,DrawerAt), Placed(<.29,0,.25>,DrawerAt), 1.5, 42)
#if (!Far) light_source { Placed(<-.3,.9,-.3>,DrawerAt), rgb <.08,.15,.24> shadowless } #end
#if (Nozzle) union { // what flame and fingers left on the torch: soot at its mouth, dirt in the grooves of its collar, dull and scratched brass between
 cylinder { <-.0652,.135,0>, <-.1252,.135,0>, .01615 open
  pigment { function { min(.99,max(0,(-x-.078)/.046+.55*(f_noise3d(x*70,y*90,z*90)-.5))) }
   color_map { [.10 rgbt <.03,.022,.016,1>] [.55 rgbt <.03,.022,.016,.52>] [1 rgbt <.012,.010,.009,.10>] } } }
 cylinder { y*.0008, y*.0292, .01915 open
  pigment { radial frequency 24 color_map { [0 rgbt <.05,.03,.012,.12>] [.30 rgbt <.05,.03,.012,1>] [.70 rgbt <.05,.03,.012,1>] [1 rgbt <.05,.03,.012,.12>] } } }
 cylinder { y*.05, y*.10, .00612 open } torus { .035,.00612 rotate x*90 translate <-.035,.1,0> clipped_by { box { <-.035,.1,-1>, <1,1,1> } } }
 pigment { bozo turbulence 1.2 octaves 5 scale .013 color_map { [.35 rgbt <.09,.05,.018,1>] [.62 rgbt <.09,.05,.018,.45>] [.80 rgbt <.05,.045,.022,.25>] } }
 finish { diffuse .8 } no_shadow rotate x*90 rotate y*38 translate <.30,.043,.20> transform DrawerAt #if (Far) no_image #end
} #end
HotspotGrown("scene43Nozzle", union { object { NozzleThing } object { DrawerRune scale .098 rotate x*90 translate <.30,.0215,.275> transform DrawerAt } }, .02)
