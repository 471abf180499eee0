/* bake
scene351
scene351_remote   on scene351  Remote=1
scene351_light1   on scene351  lamp room
*/
// Screen 351: light in a crack, and for the first time what it comes from. Nearer: 353.
#include "cracked_room.inc"
View(<-.12,1.50,-4.7>, <.10,1.30,0>, 62)
CrackRoom() CrackLamps()
light_group { CrackLedge(2.05, .64, .60, 1) global_lights off } // straight on, the first ledge alone would be a flat edge
object { Drawing("ring_note_far.svg", .46, .36) no_shadow translate -z*.0172 transform CrackNoteAt }
object { Drawing("swallow.svg", .28, .175) translate <.01,.06,-.007> rotate -z*13 translate <-2.2,2.1,-.02> } // in the frame over the lamp
Hotspot("anomaly", object { ArtifactBox(CrackBallAt, CrackBallR) })
HotspotArea("scene351to353", <.66,.55,-.6>, <1.75,1.75,-.59>)
Hotspot("scene351Bucket", union { object { CrackBucket } object { CrackLadder } })
Hotspot("scene351Collapse", object { CrackShape(.06, -.01, .01) })
