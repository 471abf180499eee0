/* bake
scene391         Calm=1
scene391_time    on scene391  Clock=1
scene391_nohatch on scene391  Lid=0
scene391_spark   on scene391  lamp spark unlit  Spark=1
*/
// Screen 391: at the end of the bridge: the gallery, the bomb on it (393), and what it was meant for.
#declare FirstPlank = 0;
#include "core_near.inc"
View(<.35,1.72,-1.9>, <.05,2.55,8>, 72)
Core() object { BombFinery } CoreClockFinery(0) object { BombFloor } object { CoreLuggage }
union { // the lever's plate, too far away for its word
 box { <0,0,0>, <.20,.06,.001> Matt(<.36,.012,.006>) }
 #for (I,0,4) box { <.045+I*.023,.019,-.001>, <.061+I*.023,.041,0> Matt(<.62,.52,.40>) } #end
 translate <.13,.69,CoreFront-.003>
}
Hotspot("scene391Anomaly", object { ArtifactBox(CoreBall, CoreRadius) })
Hotspot("anomaly", object { ArtifactBox(CoreBall, CoreRadius) })
HotspotArea("scene391to393", <-1.3,0,CoreFront>, <1.3,1.5,CoreFront>)
HotspotGrown("scene391Lantern", object { CoreLamp }, .02)
