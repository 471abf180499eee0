/* bake
scene50_assets/scene50
*/
// Close-up 50: straight down on the search table, where the game lays the pieces of the jigsaw.
#include "kit.inc"
#include "jigsaw.inc"
#include "cloth.inc"
View(<0,0,-8>, 0, 2*degrees(atan2(.5,8)))
PaintedTop() NearTop()
// A child left a glove here, and a drawing
union {
 union {
  box { <0,0,0>, <.13,.17,.0006> texture { OldPaper } }
  object { Picture(76, .12, .16) translate <.005,.005,-.0002> } rotate z*14 translate <-.515,-.335,-.0032>
 }
 object { RubberGlove(1) scale .62 rotate z*-38 translate <.425,-.318,0> Felted(<.07,.15,.13>) } no_radiosity }
Neglect(.45, .25)
#declare LampColor = <1,.78,.50>; Gleam(<-.62,.50,-.62>, <.06,-.03,0>, 1.55, 36)
#declare LampColor = <.3,.7,.8>; Shine(<1,-.3,-.5>, .3, 1)
