/* bake
scene232
scene232_hexkey                on scene232  Hexkey=1
scene232_laserboxlid_unscrewed on scene232  Lid=1
scene232_laser_incomplete      on scene232  Lid=2
scene232_laser_complete        on scene232  Lid=2 Solved=1
scene232_slide1_off            on scene232  Slide=1
scene232_slide2_off            on scene232  Slide=2
scene232_slide3_off            on scene232  Slide=3
scene232_slide4_off            on scene232  Slide=4
scene232_slide1_on             on scene232_laser_complete  Slide=1
scene232_slide2_on             on scene232_laser_complete  Slide=2
scene232_slide3_on             on scene232_laser_complete  Slide=3
scene232_slide4_on             on scene232_laser_complete  Slide=4
scene232_text_*                on scene232  Named=1
*/
// Screen 232: the microscope (233), and the box of brown metal that feeds it with light (235).
#include "laser_box_near.inc"
View(<-.52,1.70,2.62>, <-.42,1.00,4.25>, 72)
Neglect(.55, .6) LightPool(<-.2,.95,4.1>, 1, <1.15,1.02,.86>, <.30,.38,.55>) AirGlow(BenchBulb, .22, Warm*.3) AirGlow(<.20,BeamY,BeamZ-.1>, .17, Red*.55)
EngineeringRoom() object { StageScales } object { LaserFeed } object { LeftAtBox } LaserWarning()
Hotspot("scene232Drawings", object { Drawings })
Hotspot("scene232to233", object { Microscope transform MicAt })
Hotspot("scene232OpticalBox", object { OpticalBox })
Hotspot("scene232to235", union { object { LaserBody } object { LaserLid translate y*.15 } transform LaserAt })
HotspotGrown("scene232Hexkey", object { HexkeyThing }, .02)
