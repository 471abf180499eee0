/* bake
folder scenes/scene35_assets
scene35
scene35_anim_sheet   on scene35  sprite 31 200x200  Stage=1..3
*/
// Close-up 35: the padlock on the stairwell's door. The game lights its beads and rods, and turns the drum with the tags.
#include "kit.inc"
#declare LockIron = texture { // without the glints that one sees from afar
 pigment { bozo turbulence 1 octaves 5 scale .05 color_map { [.3 rgb <.060,.072,.068>] [.8 rgb <.085,.10,.094>] } }
 finish { diffuse .8 specular .25 roughness .04 }
}
#declare NearLock = 1;
#include "stairs_lock.inc"
#declare Patch = 6;
#declare DoorGreen = FinePaint(<.085,.155,.130>)
#declare FrameYellow = FinePaint(<.36,.26,.05>)
View(<.038,.003,-1.6>, <.038,.003,0>, 2*degrees(atan2(.197,1.6)))
Neglect(.4, .15)
StairsLock()
// the door it hangs on, its riveted strip and the bar that pushes it open, and the frame that holds the lock's bolt
cylinder { <-.4,-.007,.0103>, <.12,-.007,.0103>, .0097 texture { Chrome } }
union {
 object { Block(<-1,-1,.036>, <.205,1,.08>, .004) }
 object { Block(<-1,.017,.030>, <.205,.059,.05>, .002) }
 texture { DoorGreen scale .6 }
 texture { Scratches scale .5 }
}
object { Block(<.212,-1,.012>, <.4,1,.08>, .006) texture { FrameYellow scale .6 } }
object { LockStaple translate <0,.014,-.002> } // its plate lies above the picture
union { object { EdgeWear(.40, .30, 1) translate <.005,-.133,.036> } object { Scores(<-.15,-.12,.0355>, <.2,.08,.0355>, 60, .03, 2) }
 #for (I,0,3) sphere { <-.117+I*.092,.038,.030>, .0062 texture { DoorGreen } } #end
 #for (I,0,2) object { RustRun(.01, .11) translate <-.15+I*.126,.017,.0353> } #end }
union { // Anselm engraved what he made
 #for (I,0,5)
  union {
   #for (J,0,2) torus { .0045+J*.0042,.00045 rotate x*90 } #end
   sphere { 0, .002 } translate <0,.047,-.0065> rotate z*(30+I*60)
  }
 #end
 texture { Brass }
 }
#declare LampColor = <1,.78,.48>; Gleam(<-.30,.34,-.36>, <.03,0,0>, 2.1, 27)
#declare LampColor = <.35,.85,.85>; Gleam(<.42,-.34,-.28>, <.08,0,0>, .55, 34)
#if (LampOn) light_source { <.30,.06,-.5>, rgb <.16,.20,.21> shadowless } #end // so that its right edge stands out from the gap
Hotspot("scene35_anim_sheet", object { DrumHouse translate DrumAt })
#for (N,1,7) Hotspot(concat("pin",str(N,0,0)), sphere { BeadAt(N)-z*.0085, .0135 }) #end
