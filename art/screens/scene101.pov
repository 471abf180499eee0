/* bake
scene101
scene101_greenlight  on scene101  Granted=1
scene101_dooropen    on scene101_greenlight  Secured=0
scene101_door_*      on scene101  Named=1
scene101_opened_*    on scene101_dooropen  Named=1
*/
// Screen 101: the security door, and the scanner that opens it. Visitors rang, signed the book and waited.
#include "kit.inc"
#include "corridor.inc"
View(<1.42,1.50,7.72>, <.52,1.38,9.46>, 64)
Neglect(.45, .5) #if (Secured) AirGlow(<0,1.66,9.36>, .34, <.1,.8,.4>*.16) #end AirGlow(SconceAt, .3, Warm*.25)
union { Corridor() }
SecurityPost()
// so near, plaster is smooth and tiles mirror nothing
box { <.9,1.26,9.494>, <1.8,2.6,9.496> texture { HallPlaster normal { bumps .05 scale .05 } } }
// on both sides of the door the same tiles, each a little rounded down to its joints
#declare BevelledTile = texture {
 TealTile
 normal {
  function { 1-pow(max(0,1-min(abs(mod(y+.04825,.1)-.05),abs(mod(x+10.09825+.1*mod(floor(y*10),2),.2)-.1))/.012),2) }
  .9 accuracy .0015
 }
 finish { diffuse .8 specular .4 roughness .02 reflection 0 }
}
#for (S,-1,1,2) box { <S*1.35-.45,.13,9.4585>, <S*1.35+.45,1.22,9.47> texture { BevelledTile } } #end
HallLamps("near", "far", .10)
#declare LampColor = <1,.68,.34>; Shine(SconceAt+<0,-.10,-.22>, 1.9, .40)
#declare LampColor = <1,.80,.52>; Gleam(<.35,2.75,8.55>, <.05,1.25,9.46>, 2.2, 26)
#if (Secured) // the porthole's light; once the door is open, one sees how its frame is lined
 #if (LampOn) light_source { <0,1.66,9.25>, rgb <.15,1,.5>*.9 fade_distance .22 fade_power 2 shadowless } #end
#else
 object { Block(<-.76,0,9.45>, <-.712,2.3,9.62>, .004) texture { TealEnamel } }
#end
#if (LampOn) light_source { <-1.4,1.2,8.2>, rgb <.05,.13,.17> shadowless } #end
#if (LampOn) light_source { ScannerAt+<0,.08,-.2>, rgb ScannerEye*.3 fade_distance .08 fade_power 2 shadowless } #end
HotspotArea("scene101Door", <-.72,.1,9.40>, <.72,2.3,9.41>)
HotspotGrown("scene101KeycardScanner", object { Scanner translate ScannerAt }, .02)
HotspotArea("scene101Bell", <.99,.99,9.26>, <1.13,1.09,9.36>)
HotspotArea("scene101Book", <1.19,1.0,9.22>, <1.53,1.07,9.46>)
