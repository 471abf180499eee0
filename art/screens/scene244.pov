/* bake
scene244
scene244_light1  on scene244  lamp ward *.3
*/
// Screen 244: the padded door of the observation room and its lock (273). Whoever went in left the shoes outside.
#include "kit.inc"
// so small, its lines would be noise
#declare BrushedSteel = FineSteel; #declare FineSteel = texture { pigment { rgb <.27,.28,.27> } finish { diffuse .8 specular .5 roughness .03 } }
#include "observation_door.inc"
#declare FineSteel = BrushedSteel;
#include "hospital.inc"
#include "observation_left.inc"
#declare Mint = <.30,.44,.37>;
View(<1.16,1.34,-2.45>, <.80,1.10,0>, 59)
#local Wall = Dado(SquareTiles(Mint, .15), OldWall(<.36,.40,.34>), 1.28)
difference { box { <-3,0,0>, <4,2.9,.2> } object { DoorHole(ObsDoorW, ObsDoorH) } texture { Wall } }
box { <-3,1.27,-.012>, <-.08,1.31,.01> Enamelled(Mint*.55) } box { <ObsDoorW+.08,1.27,-.012>, <4,1.31,.01> Enamelled(Mint*.55) }
box { <-3,-.1,-4>, <4,0,.2> Lino(<.20,.24,.21>) } box { <-3,2.7,-4>, <4,2.8,.2> OldWall(<.3,.32,.28>) }
object { ObsDoor(0) }
// the hall's corner, and its rail
box { <-.7,0,-4>, <-.54,2.9,0> texture { Wall rotate y*90 } }
cylinder { <-.48,.92,-3>, <-.48,.92,-.2>, .022 Varnished(<.26,.15,.07>) }
object { LeftAtDoor }
 object { Framed(85, .42, .32) translate <1.30,1.58,0> }
#declare LampColor = <1,.90,.72>; Called("ward") SpotLamp(<.75,2.62,-1.15>, <.72,1.15,0>, 1.15, 44)
#declare LampColor = <.50,.90,.85>; Shine(<2.4,1.9,-2.0>, .36, 1.4)
Neglect(.55, .8) LightPool(<.62,1.25,0>, 1.0, <1.3,1.16,1.0>, <.55,.70,.80>) AirBeam(<.75,2.9,-1.15>, <.72,1.1,0>, 24, <.22,.19,.14>)
HotspotGrown("scene244Door", box { <0,0,-.05>, <ObsDoorW,ObsDoorH,0> }, 0)
Hotspot("scene244Slippers", box { RackAt, RackAt+<.66,.44,.25> })
HotspotGrown("scene244to273", object { ObsLock transform ObsLockPlace }, .01)
ObsSquares()
HotspotGrown("scene244Tag", box { <.85,1.33,-.045>, <.92,1.51,-.045> }, .008)
