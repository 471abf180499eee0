/* bake
scene375
*/
// Screen 375: her bed on the floor. No way leads here.
#include "soft_blanket_near.inc"
#include "house_slipper.inc"
View(<-.86,1.24,2.52>, <-2.02,.17,4.58>, 62)
#declare PostMugs = union { object { PostMugs clipped_by { plane { -z, -4.27 } } }
 object { HouseSlipper(<.30,.20,.11>, .26) rotate y*108 translate <-1.50,0,4.05> }
 object { HouseSlipper(<.30,.20,.11>, .26) rotate y*82 translate <-1.45,0,4.17> }
}
PostHall() PostLamps()
