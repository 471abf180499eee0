/* bake
scene361_off
scene361_on  on scene361_off  lamp tube
*/
// Screen 361: the label of what lies behind in the locker's lock.
#declare TileShine = .16;
#include "last_way.inc"
View(<2.22,1.50,3.60>, <2.00,1.47,4.58>, 62)
Neglect(.45, .35) AirGlow(LastCageAt-z*.08, .25, Warm*.16)
LastCorridor(.22) LastTube(.7)
object { EdgeWear(.36, .46, 1) translate -z*.0015 transform LastLabelAt1 }
// Where a tile fell: combed mortar, deep in the shadow of the tiles above, and a corner that held
union {
 box {
  <.001,.001,-.0028>, <.159,.080,0>
  pigment { function { min(.99,max(0,(.080-y)/.03-.25*f_noise3d(x*60,y*60,1))) } color_map { [.15 rgb .006] [.75 rgb <.052,.050,.044>] } }
  normal { bumps .8 scale .003 }
 }
 #for (I,0,6)
  object {
   Tubing(array[5] { <.004,0,0>, <.040,.0016*sin(I*3),0>, <.082,-.0012*sin(I*2),-.0006>, <.120,.0014*cos(I*4),0>, <.156,0,.0008> }, .0026)
   translate <0,.009+I*.0096,-.0026>
   pigment { granite scale .03 color_map { [.2 rgb <.085,.080,.068>] [.8 rgb <.15,.145,.125>] } } normal { granite .5 scale .02 }
  }
 #end
 prism {
  linear_spline -.0095, 0, 8, <.158,.002>, <.158,.046>, <.149,.043>, <.146,.034>, <.134,.029>, <.128,.014>, <.115,.002>, <.158,.002> rotate -x*90 scale <1,1,-1>
  pigment { rgb <.19,.28,.245> } finish { specular TileShine roughness .008 }
 }
 #for (K,0,1) // where it broke off one sees its body, pale, and the glue below
  prism {
   linear_spline -.0082+.0042*K, 0, 9, <.158,.002>, <.158,.049+.003*K>, <.1475-.002*K,.0465+.002*K>, <.1435-.002*K,.0365+.002*K>, <.1315-.002*K,.0315+.002*K>,
    <.1255-.002*K,.0160+.002*K>, <.1115-.003*K,.0035+.001*K>, <.1105-.003*K,.002>, <.158,.002> rotate -x*90 scale <1,1,-1>
   pigment { granite scale .01 color_map { [.2 rgb (K ? <.020,.018,.015> : <.33,.29,.22>)] [.8 rgb (K ? <.03,.027,.022> : <.50,.45,.36>)] } }
   normal { granite .3 scale .006 }
  }
 #end
 translate <LastHalf+.32,1.511,4.6>
}
// The diamond reaches to the edges of its picture: what is missing of its shadow
box {
 <-.09,-.09,0>, <.09,.09,.0001>
 pigment {
  function { min(.99,max(0,.5+(.0662-abs(x-.0027)-abs(y+.0040))/.0075)) }
  color_map { [0 rgbt <0,0,0,1>] [1 rgbt <0,0,0,.4>] }
 }
 finish { diffuse 0 } no_shadow clipped_by { box { <-.0662,-.0662,-1>, <.0662,.0662,1> inverse } }
 translate <-.0775,-.118,-.0012> transform LastLabelAt1
}
// The mask hangs by flat straps of rubber
#for (S,-1,1,2)
 #declare StrapAt = array[9][2];
 #for (J,0,8)
  #local T = J/8; #local P = <S*(.001+.061*T+.0035*sin(pi*T)),.010-.162*T,-.0420-.005*T>;
  #for (I,0,1) #declare StrapAt[J][I] = P+(I-.5)*.019*<.94,S*.34,0>; #end
 #end
 union {
  object { Net(StrapAt, 8, 1) texture { BlackRubber } }
  union {
   #for (I,0,1) Block(<-.012,-.008+I*.013,-.0035>, <.012,-.005+I*.013,.001>, .001) Block(<-.012+I*.021,-.008,-.0035>, <-.009+I*.021,.008,.001>, .001) #end
   texture { Brass } rotate z*S*20 translate <S*.0345,-.071,-.0450>
  }
  translate <2.36,1.80,4.59>
 }
#end
HotspotArea("scene361Mask", <2.24,1.45,4.45>, <2.49,1.82,4.60>)
