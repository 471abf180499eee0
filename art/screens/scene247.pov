/* bake
scene247_closed
scene247_open         Medicine=1
scene247_projslide    on scene247_open  Slide=1
scene247_spraybottle  on scene247_open  Spray=1
*/
// Screen 247: the medicine cabinet. Its lock is a picture of three rings (270).
#include "ward.inc"
#include "ward_cabinet_near.inc"
// its enamel glows a little, but not when distances are measured: it would count as far away, and lie in the dark of the walls
#macro MedEmblem(Inner, Outer, Turn) disc { 0, z, Outer, Inner pigment { MedEnamel } finish { diffuse .6 emission .2*(1-Far) } rotate -z*Turn no_shadow } #end
View(Placed(<.20,.44,-1.30>, MedAt), Placed(<.32,.36,-.1>, MedAt), 56)
Neglect(.35, .4) LightPool(Placed(<.32,.37,-.2>, MedAt), .47, <1.20,1.14,1.04>, <.09,.12,.15>)
#declare Collapse = object { Collapse no_image no_shadow } // of which only a corner would show, as if it hung there
Ward(4) MedicineNear()
#if (!Medicine) union { // a bead round the pane, behind which the wires end
 #local W = MedCabinetSize.x; #local H = MedCabinetSize.y;
 #for (S,0,1)
  object { Block(<select(S,0,.043,W-.052),.043,-.0185>, <select(S,0,.052,W-.043),H-.043,-.0133>, .0015) }
  object { Block(<.043,select(S,0,.043,H-.052),-.0185>, <W-.043,select(S,0,.052,H-.043),-.0133>, .0015) }
 #end
 Enamelled(<.46,.56,.49>) translate -z*MedCabinetSize.z transform MedAt
} #end
#declare LampColor = <1,.90,.72>; Shine(Placed(<.05,.80,-.80>, MedAt), .68, .8)
#if (LampOn) light_source { Placed(<.95,.62,-.45>, MedAt), rgb <.20,.24,.22> shadowless fade_distance .5 fade_power 2 } #end // into the slab's shadow
Hotspot("scene247Cabinet", box { 0, MedCabinetSize*<1,1,-1> transform MedAt })
HotspotGrown("scene247to270", object { MedLock(1, 0) translate MedLockAt-z*(MedCabinetSize.z+.038) transform MedAt }, 0)
HotspotGrown("scene247SprayBottle", object { SprayThing }, .01)
HotspotGrown("scene247Slide", object { MedSlideThing }, .015)
