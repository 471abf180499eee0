/* bake
scene237         RedBox=1
scene237_slides  on scene237  Slides=1
*/
// Screen 237: into the red box.
#include "engineering.inc"
View(Placed(<.17,.36,-.17>, BoxAt), Placed(<.17,.035,.10>, BoxAt), 50)
EngineeringRoom()
WriteBox("scene237Base", 0, 0, 1, 1)
HotspotGrown("scene237Slides", BoxSlides(), .01)
