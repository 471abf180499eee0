/* bake
scene372
*/
// Screen 372: the label of what lies in front in the locker's lock.
#include "last_corridor.inc"
View(<1.52,1.50,11.98>, <1.19,1.445,12.98>, 60)
Neglect(.35, .35) AirGlow(LastShelfAt+<.29,.10,-.08>, .14, <1,.55,.2>*.2) LightPool(<1.3,1.42,LastZ>, .45, <1.08,1,.88>, <.40,.50,.68>)
SuitRoom()
// From near by: more letters than one could read, a string of paper birds, dry flowers, and the wax of many candles.
object { EdgeWear(.36, .46, 2) translate -z*.0015 transform LastLabelAt2 }
#local Letters = array[6] { <.80,1.66,0>, <.93,1.62,8>, <.80,1.37,3>, <1.58,1.58,3>, <1.45,1.65,0>, <1.56,1.38,0> };
#for (I,0,5) object { PinnedPaper(.095, .12, Letters[I].z) rotate z*7*sin(I*2.3) translate <Letters[I].x,Letters[I].y,LastZ-.003-.012*(I=2|I=5)> } #end
object { Streak(.5, .6, <.012,.010,.008>) rotate z*180 translate <1.51,1.36,LastZ> } object { WallCrack(.4, .6, 2) translate <1.78,1.62,LastZ> }
#macro Candle(At, H)
 union { union { cylinder { 0, y*H, .012 } sphere { 0, 1 scale <.026,.005,.022> } #for (I,0,4) sphere { 0, 1 scale <.004,.012+.004*I,.004> translate <.011,H*(.8-.12*I),0> rotate y*I*67 } #end
   pigment { rgb <.62,.55,.38> } finish { emission <.16,.09,.03>*LampOn specular .3 } }
  cylinder { y*H, y*(H+.008), .001 texture { Dark } } translate LastShelfAt+At }
#end
Candle(<.37,0,-.06>, .10) Candle(<.122,0,-.030>, .04) Candle(<-.17,0,-.07>, .06)
union { #local S = seed(3); #for (I,0,6) #local Head = <-.13-.05*rand(S),.012+.014*rand(S),.05*(rand(S)-.5)>;
  cylinder { <.09,.004,.012*(rand(S)-.5)>, Head, .0014 Matt(<.16,.14,.05>) }
  #for (K,0,7) sphere { 0, 1 scale <.003,.008,.005> translate y*.007 rotate x*K*45 rotate y*I*20 translate Head Matt(<.36,.08,.05>+mod(I,2)*<.1,.22,.08>) } #end #end
 cylinder { <.02,.005,0>, <.035,.005,0>, .008 Cloth(<.4,.04,.03>) } translate LastShelfAt+<.06,0,-.08> }
#if (LampOn) light_source { LastShelfAt+<.28,.14,-.15>, rgb <1,.55,.2>*.6 Wide(x*.02, y*.03, 3, 3) fade_distance .3 fade_power 2 } #end
