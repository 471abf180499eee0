/* bake
scene101
scene101_greenlight  on scene101  Granted=1
scene101_door_*      on scene101  Named=1
*/
// Screen 101: the security door, and the scanner that opens it.
#include "kit.inc"
#include "corridor.inc"
View(<.74,1.46,7.62>, <.62,1.42,9.5>, 60)
union { Corridor() }
HallLamps("near", "far", .55)
#declare LampColor = ScannerEye/3; Shine(ScannerAt+<0,.08,-.28>, .9, .1)
HotspotArea("scene101Door", <-.72,.1,9.40>, <.72,2.3,9.41>)
HotspotGrown("scene101KeycardScanner", object { Scanner translate ScannerAt }, .02)
