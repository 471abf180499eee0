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
