/* bake
folder scenes/scene270_assets
scene270
*/
// Screen 270: the lock of the medicine cabinet. The game lays the three rings on it.
#include "medical_cabinets.inc"
View(MedLockAt-z*3.5, MedLockAt, 8.75)
box { <-.5,-.5,.19>, <1.1,1.2,.2> Enamelled(<.40,.50,.44>*.35) }
#for (I,0,1) object { Block(<-.1,.215+I*.215,.03>, <.75,.225+I*.215,.19>, .003) Enamelled(<.5,.55,.5>*.6) } #end
#for (I,0,1) #for (K,0,5) object { AnyBottle(2+5*mod(I*5+K,3)) scale .95 translate <.03+K*.118,.225+I*.215,.10> } #end #end
object { MedDoor(0, 0) }
#for (I,0,1) light_source { <.05+I*.54,.47,.03>, rgb <1,.66,.34>*1.6 fade_distance .12 fade_power 2 shadowless } #end // so that one sees what it keeps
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
