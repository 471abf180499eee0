/* bake
folder scenes/scene270_assets
scene270
*/
// Screen 270: the lock of the medicine cabinet. The game lays the three rings on it.
#include "medical_cabinets.inc"
View(MedLockAt-z*3.5, MedLockAt, 8.75)
box {
 <-.5,-.5,.19>, <1.1,1.2,.2>
 pigment { bozo turbulence .7 octaves 4 scale .25 color_map { [.2 rgb <.105,.135,.118>] [.8 rgb <.145,.18,.158>] } }
  finish { diffuse .85 specular .15 roughness .05 }
}
#for (I,0,1) object { Block(<-.1,.215+I*.215,.03>, <.75,.225+I*.215,.19>, .003) Enamelled(<.5,.55,.5>*.6) } #end
// Each of them holds something else
object { AnyBottle(2) scale .95 translate <.040,.225,.10> } object { AnyJar(4) scale .78 translate <.136,.225,.10> }
 object { AnyBottle(7) scale 1.02 translate <.222,.225,.10> }
object { AnyBottle(12) scale .9 translate <.405,.225,.10> } object { AnyBottle(3) scale .52 translate <.497,.225,.10> }
 object { AnyJar(1) scale .9 translate <.590,.225,.10> }
object { AnyBottle(7) scale .95 translate <.045,.44,.10> } object { AnyBottle(8) scale .60 translate <.140,.44,.10> }
 object { AnyJar(6) scale 1.1 translate <.235,.44,.10> }
object { AnyBottle(2) scale 1.05 translate <.405,.44,.10> } object { AnyJar(3) scale 1.05 translate <.498,.44,.10> }
 object { AnyBottle(13) scale .58 translate <.592,.44,.10> }
object { MedDoor(0, 0) }
#if (LampOn) #for (I,0,1) light_source { <.05+I*.54,.47,.03>, rgb <1,.66,.34>*1.6 fade_distance .12 fade_power 2 shadowless } #end #end // so that one sees what it keeps
#declare LampColor = <.75,1,.9>;
Shine(<.32,.40,.0>, 2.5, .3)
#declare LampColor = <1,.93,.78>;
Shine(<.05,.85,-.5>, 1.3, .5)
#declare LampColor = <.40,1,.85>;
Shine(<1.2,.2,-.6>, .35, 1)
// The rings are cut apart by a hair.
#macro RingPlace(Name, R) HotspotFlat(Name, MedLockAt-<R,R,.043>, MedLockAt+<R,R,-.043>) #end
RingPlace("middle", MedRings[0])
#for (I,1,3) RingPlace(concat("ring",str(I,0,0)), MedRings[I]-.0007) #end
