/* bake
scene99
scene99_greenlight1    on scene99  Upper=1
scene99_greenlight2    on scene99  Lower=1
scene99_redlight2      on scene99  Lower=3
scene99_button1_under  on scene99  Upper=2
scene99_button2_under  on scene99  Lower=2
scene99_anim_sheet     on scene99  sprite 8 724x502 Lid=0..1
scene99_open           on scene99  Lid=1
*/
// Screen 99: the dumbwaiter's panel. Its lid covers either the dials (100) or the call buttons.
#include "kitchen_near.inc"
View(PanelAt+<.10,.16,-1.95>, PanelAt+<0,-.005,0>, 34.5)
Neglect(.55, .3) LightPool(PanelAt, .55, <1.1,1.04,.95>, <.4,.5,.65>)
KitchensEnd() PanelLights()
DialPlaces()
Hotspot("scene99_anim_sheet", box { PanelAt+<-.39,-.27,-.06>, PanelAt+<.39,.27,-.059> })
HotspotArea("scene99TapHandle", PanelAt+<-.345,-.205,-.07>, PanelAt+<0,.205,-.06>)
HotspotArea("scene99TapLabel", PanelAt+<0,-.205,-.07>, PanelAt+<.345,.205,-.06>)
HotspotArea("scene99to100", PanelAt+<-.345,-.205,-.07>, PanelAt+<-.005,.205,-.06>)
