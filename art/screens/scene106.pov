/* bake
scene106_doorclosed
scene106_dooropen    on scene106_doorclosed  Upper=1
scene106_light1      on scene106_doorclosed  lamp below *.3
scene106_light2      on scene106_doorclosed  lamp up *.3
scene106_light3      on scene106_doorclosed  lamp upper *.4
*/
// Screen 106: where the stairs turn. Left they lead on up to a door (107), right back down (104).
#declare RailShadows = 0; // on the steps they look like burns
#include "upper_landing.inc"
View(<6.82,3.5,3.15>, <2.4,3.0,2.92>, 88)
Neglect(.6, 1) LightPool(<1.8,4.8,2.6>, 2.6, <1.14,1.04,.90>, <.70,.78,.86>) AirGlow(<1.62,6.0,2.3>, .6, Warm*.2)
UpperLanding() UpperLights()
HotspotShape("scene106to104", array[5] { <1.5,2.4,3.05>, <1.5,2.4,4.45>, <4.2,2.5,4.45>, <4.4,.2,4.4>, <4.4,.2,3.15> })
HotspotArea("scene106to107", <5.6,1.8,1.7>, <3.0,3.7,2.9>)
Hotspot("scene106to107_2", object { UpperDoor })
Hotspot("scene106Level", object { LevelSign })
