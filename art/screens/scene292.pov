/* bake
scene292
scene292_cardanim__sheet  on scene292  sprite 12 304x342  CardUp=0..1 Card=1
*/
// Screen 292: a playing card on a soldier's bed.
#include "barracks.inc"
View(CardAt+<-.10,.34,-.62>, CardAt+<.03,.10,.02>, 62)
SleepingRoom()
#declare TorchDust = 8; #declare TorchBeam = 50;
#declare TorchSide = .18;
TorchLight(CardAt+<.12,.1,.25>, .95)
NightFill(CardAt+<-.5,.45,1.1>, 1.7, 1.2)
HotspotGrown("scene292PlayingCard", CardThing, .03)
HotspotArea("scene292_cardanim__sheet", CardAt+<-.14,-.05,-.05>, CardAt+<.14,.30,-.05>)
