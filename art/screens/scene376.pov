/* bake
scene376
*/
// Screen 376: her telephone. No way leads here.
#include "console_post.inc"
#include "supper_near.inc"
View(<.64,.86,4.74>, <.66,.715,6.3>, 58.5)
PostHall() object { SoupBowl } PostLamps() PostCandle(1.2)
union { // below the sill the wall is matt here: what it mirrored looked like things behind glass
 box { <-1.286,.10,.012>, <-.014,1.02,.0199> } box { <.014,.10,.012>, <2.5,.80,.0199> }
 pigment { rgb <.014,.021,.026> } finish { diffuse .8 } no_shadow translate z*PostEnd
}
