/* bake
scene343
scene343_key        on scene343  Key=1
scene343_text_*     on scene343  Words=1
scene343_light_on   on scene343  lamp reading unlit  Lamp=1
scene343_light1     on scene343  lamp door *.7
*/
// Screen 343: half a library. The leaning shelf (345), the pipe's label (344), and the abyss.
#include "torn_library.inc"
View(<-.35,1.62,-4.1>, <-.12,1.16,2>, 60)
LibraryRoom() LibraryLamps()
HotspotArea("scene343Chasm", <-1.5,-.9,2.5>, <.9,2.2,2.51>)
HotspotGrown("scene343to345", object { LibraryLeaning }, -.004)
HotspotGrown("scene343to344", object { LibraryLabel }, .012)
Hotspot("scene343Chair", object { LibraryReader })
HotspotArea("scene343Pages1", <.27,0,-.38>, <1.20,.01,.30>)
HotspotArea("scene343Pages2", <-.62,0,-.32>, <-.34,.01,.06>)
