/* bake
scene245  twin
*/
// Screen 245: where the coloured pipes go down to the cellar.
#include "ward.inc"
View(<1.92,1.02,7.30>, <2.38,.17,8.72>, 62)
Neglect(.8, .45) LightPool(<2.4,.2,8.65>, .8, <1.15,1.08,1>, <.38,.5,.65>) AirBeam(<2.42,-.5,8.6>, <2.42,.7,8.6>, 32, <.05,.14,.07>)
Ward(6)
// from the cellar
#declare LampColor = <1,.84,.60>;
Gleam(<1.55,1.2,7.9>, <2.4,.15,8.55>, 1.5, 38)
#declare LampColor = <.40,1,.55>;
Shine(<2.30,-2.2,7.9>, .6, 1.2)
HotspotShape("scene245Pipes", array[6] { // the pipes, and the grating at their feet
 <2.06,1.6,8.8>, <2.80,1.6,8.8>,
 <GrateHigh.x,0,GrateHigh.z>, <GrateHigh.x,0,GrateLow.z>, <GrateLow.x,0,GrateLow.z>, <GrateLow.x,0,GrateHigh.z>
})
HotspotArea("scene245Papers", <1.48,0,8.42>, <1.80,.002,8.86>)
HotspotArea("scene245Pills", <1.94,0,8.12>, <2.46,.02,8.28>)
HotspotArea("scene245Dish", <2.59,0,8.14>, <2.74,.04,8.31>)
