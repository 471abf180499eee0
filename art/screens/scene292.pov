/* bake
scene292
scene292_cardanim__sheet  on scene292  sprite 12 304x342  CardUp=0..1 Card=1
*/
// Screen 292: a playing card on a soldier's bed.
#declare ChessLamp = 0; // the torch outshines it here
#include "barracks.inc"
#declare CardThing = union {
 object { CardThing no_shadow }
 // its shadow sinks as it rises, or it would reach beyond the sprite
 box { <-.0317,0,.0012>, <.0317,.0882*(1.01-CardUp),.0016> scale 2.1 rotate <14,14,0> translate CardAt no_image no_reflection }
 translate -y*.0102 // from near by one sees that it touches the board
}
View(CardAt+<-.10,.34,-.62>, CardAt+<.03,.10,.02>, 62)
#declare Patch = 5; // no chip on the rail that is nearest
SleepingRoom()
#declare TorchDust = 8; #declare TorchBeam = 50;
#declare TorchSide = .18;
TorchLight(CardAt+<.12,.1,.25>, .85)
NightFill(CardAt+<-.5,.45,1.1>, 2.4, 1.2)
Neglect(.3, .5) LightPool(CardAt+<.06,.05,.05>, .55, <1.3,1.17,1.0>, <1.25,1.3,1.4>) Focus(.3, 1.25)
HotspotGrown("scene292PlayingCard", CardThing, .03)
HotspotArea("scene292_cardanim__sheet", CardAt+<-.14,-.05,-.05>, CardAt+<.14,.30,-.05>)
Hotspot("scene292Bear", object { ClothBear rotate <9,-16,0> translate <2.80,.512,23.86> })
