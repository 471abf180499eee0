/* bake
scene244
scene244_light1  on scene244  lamp ward *.3
*/
// Screen 244: the padded door of the observation room and its lock (273). Whoever went in left the shoes outside.
#include "kit.inc"
#include "observation_door.inc"
#declare Mint = <.30,.44,.37>; #declare RackAt = <1.16,.56,-.27>;
View(<1.16,1.34,-2.45>, <.80,1.10,0>, 59)
#local Wall = Dado(SquareTiles(Mint, .15), OldWall(<.36,.40,.34>), 1.28)
difference { box { <-3,0,0>, <4,2.9,.2> } object { DoorHole(ObsDoorW, ObsDoorH) } texture { Wall } }
box { <-3,1.27,-.012>, <-.08,1.31,.01> Enamelled(Mint*.55) } box { <ObsDoorW+.08,1.27,-.012>, <4,1.31,.01> Enamelled(Mint*.55) }
box { <-3,-.1,-4>, <4,0,.2> Lino(<.20,.24,.21>) } box { <-3,2.7,-4>, <4,2.8,.2> OldWall(<.3,.32,.28>) }
object { ObsDoor(0) }
// a rack for slippers: two pairs are left, and the shoes of somebody who went in
union { #for (J,0,1) object { Block(<0,J*.27,0>, <.66,.022+J*.27,.25>, .004) } #end #for (I,0,1) object { Block(<I*.64,-.04,0>, <.02+I*.64,.42,.25>, .004) } #end Varnished(<.24,.13,.07>) translate RackAt }
object { ObsSlippers rotate y*180 translate RackAt+<.17,.30,.13> } object { ObsSlippers rotate y*180 translate RackAt+<.17,.03,.13> }
union { #for (S,-1,1,2) union { sphere { 0, 1 scale <.042,.055,.08> translate -z*.06 } difference { object { Block(<-.036,-.01,-.05>, <.036,.085,.13>, .03) } object { Block(<-.027,.03,-.02>, <.027,.2,.115>, .02) } } object { Block(<-.042,-.012,-.13>, <.042,.004,.13>, .006) } rotate y*S*4 translate x*S*.052 } #end Hide(<.025,.018,.015>) translate RackAt+<.48,.307,.13> }
#declare LampColor = <.95,1,.86>; Called("ward") SpotLamp(<.75,2.62,-1.15>, <.56,1.15,0>, 1.35, 33)
#declare LampColor = <.45,.70,1>; Shine(<2.4,1.9,-2.0>, .30, 1.4)
HotspotGrown("scene244Door", box { <0,0,-.05>, <ObsDoorW,ObsDoorH,0> }, 0)
Hotspot("scene244Slippers", box { RackAt, RackAt+<.66,.44,.25> })
HotspotGrown("scene244to273", object { ObsLock transform ObsLockPlace }, .01)
ObsSquares()
