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
 intersection { // as thick as its neighbours, and rounded like them
  object { Block(<.002,.001,-.0112>, <.1585,.0785,.01>, .005) }
  prism { linear_spline -.02, .02, 8, <.17,-.01>, <.17,.046>, <.147,.043>, <.143,.034>, <.132,.029>, <.125,.014>, <.112,-.01>, <.17,-.01> rotate -x*90 scale <1,1,-1> }
  pigment { rgb <.19,.28,.245> } finish { specular TileShine roughness .008 }
 }
 #for (K,0,2) // it broke off aslant: one sees its body, red clay, down to the glue
  prism {
   linear_spline -.0088+.0030*K, 0, 9, <.1585,.002>, <.1585,.048+.0045*K>, <.1465-.0034*K,.0460+.0042*K>, <.1415-.0040*K,.0362+.0034*K>, <.1300-.0038*K,.0312+.0036*K>,
    <.1232-.0042*K,.0155+.0030*K>, <.1110-.0050*K,.0035+.001*K>, <.1095-.0050*K,.002>, <.1585,.002> rotate -x*90 scale <1,1,-1>
   pigment { granite scale .01 color_map { [.2 rgb <.165,.110,.074>*(1-.22*K)] [.8 rgb <.25,.175,.120>*(1-.22*K)] } }
   normal { granite .4 scale .006 }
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
