/* bake
scene101
scene101_greenlight  on scene101  Granted=1
scene101_door_*      on scene101  Named=1
*/
// Screen 101: the security door, and the scanner that opens it. Visitors rang, signed the book and waited.
#include "kit.inc"
#include "corridor.inc"
View(<1.42,1.50,7.72>, <.52,1.38,9.46>, 64)
Neglect(.45, .5) AirGlow(<0,1.66,9.36>, .34, <.1,.8,.4>*.16) AirGlow(ScannerAt+<0,.45,-.13>, .3, Warm*.25)
union { Corridor() }
box { <.9,1.26,9.495>, <1.8,2.6,9.5> OldWall(<.27,.24,.17>) } // the plaster, from near
union { // the porthole: wired glass, and the guards' screens behind it
 disc { 0, z, .15 pigment { spherical scale .23 translate <.03,-.06,0> color_map { [0 rgb <0,.015,.01>] [.5 rgb <.02,.22,.10>] [1 rgb <.35,1,.55>] } }
  finish { diffuse 0 emission 1 specular .6 roughness .004 } }
 #for (S,-1,1,2) #for (I,-4,4) cylinder { <I*.032,-1,0>*<1,sqrt(.0225-pow(I*.032,2)),1>, <I*.032,sqrt(.0225-pow(I*.032,2)),0>, .0011 rotate z*S*45 texture { Dark } } #end #end
 #for (I,0,9) sphere { <.172,0,-.011>, .009 rotate z*I*36 texture { OldBrass } } #end
 translate <0,1.68,9.406> }
union { // hinges, and where hands and trolleys wore the enamel
 #for (I,0,1) union { cylinder { -y*.08, y*.08, .022 } sphere { y*.09, .016 } sphere { -y*.09, .016 } texture { OldBrass } translate <-.70,.75+I*1.15,-.06> } #end
 #for (S,-1,1,2) object { EdgeWear(.56, .96, S+1) translate <S*.35,1.61,-.0222> } #end
 object { Scores(<.3,1.12,-.023>, <.62,1.5,-.023>, 26, .05, 3) }
 translate z*9.46 }
union { // the scanner's screws and conduit, and a mouthpiece
 #for (I,0,3) object { Screw(.008) translate <(mod(I,2)-.5)*.17,(int(I/2)-.5)*.31,-.068> } #end
 object { Engraving(19, .06, .05) translate <0,-.138,-.069> }
 cylinder { <0,.2,.015>, <0,.52,.015>, .011 texture { OldBrass } }
 union { torus { .062,.009 rotate x*90 } #for (I,-3,3) cylinder { <-1,0,0>*sqrt(.0038-pow(I*.016,2)), x*sqrt(.0038-pow(I*.016,2)), .004 translate y*I*.016 } #end
  cylinder { z*.003, z*.02, .06 texture { Dark } } texture { OldBrass } translate <.29,.13,.025> }
 translate ScannerAt }
#declare SconceAt = ScannerAt+<0,.50,-.13>;
union {
 lathe { linear_spline 4, <.085,-.04>, <.06,.025>, <.022,.055>, <.018,.08> Enamelled(<.03,.12,.11>) }
 torus { .085,.005 translate -y*.04 } sphere { -y*.035, .026 Glow(<3,2.4,1.5>) }
 Tubing(array[4] {<0,.07,0>,<0,.115,.03>,<0,.10,.11>,<0,.02,.15>}, .008) cylinder { <0,.02,.145>, <0,.02,.17>, .045 }
 texture { OldBrass } no_shadow translate SconceAt }
union { // a ledge with the visitors' book and a bell
 object { Block(<0,-.028,-.22>, <.62,0,0>, .008) FiguredWood(<.15,.055,.025>, 2) }
 #for (I,0,1) cylinder { <.08+I*.46,-.02,-.18>, <.08+I*.46,-.2,0>, .008 texture { OldBrass } } #end
 union { object { Block(<-.15,0,-.09>, <.15,.008,.09>, .002) Hide(<.16,.02,.02>) }
  #for (S,-1,1,2) union { box { <-.07,-.085,0>, <.07,.085,.01> texture { OldPaper } } object { Label(25, .14, .17) translate <-.07,-.085,-.0012> } rotate x*90 rotate z*S*5 translate <S*.071,.02,0> } #end
  object { Pencil(<.02,.02,.02>) rotate y*50 translate <0,.026,.05> } rotate -x*16 rotate y*8 translate <.40,.026,-.115> }
 union { object { Drum(.045, .012, .003) texture { Dark } } sphere { y*.016, .04 } cylinder { 0, y*.07, .003 } sphere { y*.07, .008 } texture { OldBrass } translate <.10,0,-.15> }
 translate <.96,1.0,9.46> }
HallLamps("near", "far", .10)
#declare LampColor = <1,.68,.34>; Shine(SconceAt+<0,-.10,-.22>, 1.9, .40)
#declare LampColor = <1,.80,.52>; Gleam(<.35,2.75,8.55>, <.05,1.25,9.46>, 2.2, 26)
light_source { <0,1.66,9.25>, rgb <.15,1,.5>*.9 fade_distance .22 fade_power 2 shadowless }
light_source { <-1.4,1.2,8.2>, rgb <.05,.13,.17> shadowless }
light_source { ScannerAt+<0,.08,-.2>, rgb ScannerEye*.3 fade_distance .08 fade_power 2 shadowless }
HotspotArea("scene101Door", <-.72,.1,9.40>, <.72,2.3,9.41>)
HotspotGrown("scene101KeycardScanner", object { Scanner translate ScannerAt }, .02)
