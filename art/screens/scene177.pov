/* bake
scene177
scene177_greenlight1  on scene177  Servers=1
scene177_greenlight2  on scene177  Lab1=1
scene177_sign_*       on scene177  Named=1
scene177_light_blink  on scene177  lamp blink
scene177_light1       on scene177  lamp near *.5
scene177_light2       on scene177  lamp side *.5
*/
// Screen 177: the corridor as one enters. On the left the first laboratory (178), ahead the servers (179), on the right the chemicals (184).
#include "lab_corridor.inc"
View(<-.15,1.5,-1.0>, <-.05,1.18,6>, 74)
LabMood(<0,.9,3.6>, 3.2)
AirGlow(<-.1,2.45,2.7>, .8, TubeWhite*.12) AirGlow(<0,2.45,10.2>, 1.3, TubeWhite*.12)
#declare MopBucket = union { // a basket hangs in it, in which the mop is wrung out
 object { Bucket() } cylinder { y*.16, y*.165, .13 pigment { rgb <.03,.04,.04> } finish { specular .8 reflection .2 } }
 union {
  torus { .137,.008 translate y*.330 } torus { .137,.007 translate y*.268 } cone { y*.17, .07, y*.268, .137 open }
  #for (I,0,17) object { Block(<-.0205,.262,-.1405>, <.0205,.330,-.1335>, .002) rotate y*I*20 } #end
  Plastic(<.42,.30,.03>)
 }
 scale 1.25 translate BucketAt
}
MainHall()
// One looks along under the hood: white inside, and mirroring nothing
#macro HoodPaint(On) pigment { rgb <.50,.53,.52> } finish { diffuse .6 emission .45*On*TubeWhite specular .25 roughness .06 } #end
// The knobs of the servers' panel, too far away to tell how they stand
#for (I,0,11) union { cylinder { 0, -z*.010, .036 texture { Chrome } } sphere { 0, .026 scale <1,1,.7> translate -z*.012 Plastic(<.34,.32,.28>) }
 translate PanelDial(I)+<-.55,0,HallEnd> } #end
Called("near") // the nearest hood has ends, and a beaded rim
union {
 #for (S,-1,1,2)
  triangle { <S*.655,.034,0>, <S*.655,-.019,.119>, <S*.655,-.019,-.119> }
  cylinder { <-.66,-.019,S*.1205>, <.66,-.019,S*.1205>, .0065 }
  cylinder { <S*.66,-.019,-.1205>, <S*.66,-.019,.1205>, .0065 }
  object { Block(<S*.60-.035,-.065,-.032>, <S*.60+.035,.03,.032>, .010) } // holds the tube
 #end
 HoodPaint(Burns(.6)) no_shadow rotate -y*90 translate <-.1,2.5,2.7>
}
LabTube(<-.1,2.5,2.7>, z, 1.3) Called("blink") LabTube(<-.2,2.5,7.2>, z, 1.1) LabTube(<0,2.5,10.2>, x, 2.2)
#declare LampColor = LampAmber; Called("side") Shine(<3.6,2.0,4.3>, 2.6, 1.2)
EyeLight(<-1.68,1.95,3.98>, Lab1) EyeLight(<1.07,1.95,HallEnd-.32>, Servers)
HotspotGrown("scene177Mop", object { Mop transform MopAt }, .01)
HotspotGrown("scene177Bucket", object { MopBucket }, .01)
HotspotArea("scene177to179", <-1.9,.1,9>, <1.2,2.3,9.1>)
Hotspot("scene177to178", box { <-2.05,0,2.3>, <-1.8,2.16,4.4> })
HotspotArea("scene177to184", <2,0,3.5>, <2.1,2.4,5.9>)
HotspotArea("scene177Board", <1.97,1.33,1.97>, <2,2.19,3.28>)
Hotspot("scene177Trolley", object { LoadedTrolley rotate y*68 translate <1.22,0,1.55> })
