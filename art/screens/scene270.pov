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
union { object { MedShelves } object { MedContents } translate z*MedCabinetSize.z }
object { MedDoor(0, 0) }
#if (LampOn) #for (I,0,1) light_source { <.05+I*.54,.47,.03>, rgb <1,.66,.34>*1.6 fade_distance .12 fade_power 2 shadowless } #end #end // so that one sees what it keeps
#if (LampOn) light_source { <.32,.40,0>, rgb <.75,1,.9>*.7 shadowless fade_distance .3 fade_power 2 } #end // behind the lock, which would throw grainy shadows
#declare LampColor = <1,.93,.78>;
Shine(<.05,.85,-.5>, 1.3, .5)
#declare LampColor = <.40,1,.85>;
Shine(<1.2,.2,-.6>, .35, 1)
// The rings are cut apart by a hair.
#macro RingPlace(Name, R) HotspotFlat(Name, MedLockAt-<R,R,.043>, MedLockAt+<R,R,-.043>) #end
RingPlace("middle", MedRings[0])
#for (I,1,3) RingPlace(concat("ring",str(I,0,0)), MedRings[I]-.0007) #end
