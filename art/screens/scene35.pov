/* bake
folder scenes/scene35_assets
scene35
scene35_anim_sheet   on scene35  sprite 31 200x200  Stage=1..3
*/
// Close-up 35: the padlock on the stairwell's door. The game lights its beads and rods, and turns the drum with the tags.
#include "kit.inc"
#include "stairs_lock.inc"
#declare Patch = 4;
#declare DoorGreen = FinePaint(<.085,.155,.130>)
#declare FrameYellow = FinePaint(<.36,.26,.05>)
View(<.038,.003,-1.6>, <.038,.003,0>, 2*degrees(atan2(.197,1.6)))
StairsLock()
// the door it hangs on, a riveted strip, and the frame that holds its bolt
union { object { Block(<-1,-1,.036>, <.205,1,.08>, .004) } object { Block(<-1,.090,.030>, <.205,.135,.05>, .002) } texture { DoorGreen scale .6 } texture { Scratches scale .5 } }
object { Block(<.212,-1,.012>, <.4,1,.08>, .006) texture { FrameYellow scale .6 } }
object { Engraving(18, .034, .022) translate <.142,-.082,.034> }
CloseUpLight(<1,.80,.56>, 1.05)
Hotspot("scene35_anim_sheet", object { DrumHouse translate DrumAt })
#for (N,1,7) Hotspot(concat("pin",str(N,0,0)), sphere { BeadAt(N)-z*.0085, .0135 }) #end
