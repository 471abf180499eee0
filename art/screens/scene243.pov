/* bake
scene243
scene243_cabinet_open  on scene243  Medicine=1
scene243_film1                on scene243  Film=1
scene243_film2                on scene243  Film=2
scene243_film3                on scene243  Film=3
scene243_film4                on scene243  Film=4
scene243_light1        on scene243  lamp xray *.3
scene243_light2        on scene243  lamp bed *.6
*/
// Screen 243: the ward, with the surgery's door (251), the light box and the medicine cabinet (246), and Pavo's bed (249).
#include "ward.inc"
View(<.80,1.52,8.45>, <1.80,1.10,13>, 72)
Neglect(.35, 1)
LightPool(<3.2,.9,11.3>, 1.7, <1.35,1.14,.92>, <.84,.95,1.0>)
AirGlow(<1.36,1.72,12.55>, .5, XrayBlue*.07)
AirGlow(Placed(y*.3, LampAt), .35, WardAmber*.12)
Ward(4)
HotspotArea("scene243Collapse", <3.30,.3,12.6>, <4.6,2.7,13>)
Hotspot("scene243to246", union { object { XrayThing() } box { 0, MedCabinetSize*<1,1,-1> transform MedAt } })
Hotspot("scene243to251", object { SurgeryDoorThing })
HotspotArea("scene243to249", <2.45,.0,10.63>, <4.45,1.15,11.5>)
HotspotArea("lightbox", Placed(<-.5,-.24,0>, XrayAt), Placed(<.5,.24,.001>, XrayAt))
