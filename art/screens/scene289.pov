/* bake
scene289
scene289_card             on scene289  Card=1
scene289_echoanim__sheet  on scene289  lamp echo *2 bare  sprite 24 400x270  Echo=0..1
*/
// Screen 289: where the soldiers slept; a game of chess (291), a card on a bed (292), a door that nobody will open.
#include "barracks.inc"
#include "caved_door.inc"
View(<1.30,1.50,20.25>, <1.52,.80,24>, 70)
#if (Bare) EchoLight(<1.0,2.3,22.3>) ChessEcho(Echo) EchoHides(box { <.59,.70,22.54>, <1.37,.745,23.16> })
#else SleepingRoom()
 #for (I,1,2) box { <.594,.7345,22.54+I*.62/3-.0032>, <1.366,.7356,22.54+I*.62/3+.0032> pigment { rgb .012 } finish { diffuse .5 } no_shadow } #end // between the table's boards
 TorchLight(<1.60,.8,23.2>, 1.45) NightFill(<1.2,2.3,22.2>, .9, 2) #end
Neglect(.6, 1) LightPool(<1.5,.85,23.0>, 1.7, <1.8,1.55,1.22>, <1.45,1.5,1.6>)
Hotspot("scene289Door", object { box { <0,0,-.1>, <.95,2.05,0> } transform CavedDoorAt })
HotspotGrown("scene289to291", ChessThing, .01)
HotspotGrown("scene289to292", union { object { CardThing } object { CardMug } }, .035)
HotspotArea("scene289_echoanim__sheet", <-.10,.38,22.86>, <2.08,1.72,22.87>)
HotspotGrown("scene289Guitar", object { Guitar transform GuitarAt }, .02)
HotspotArea("scene289Letters", <3.27,.98,23.25>, <3.29,1.35,24.02>)
