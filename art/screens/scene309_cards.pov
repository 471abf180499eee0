/* bake
folder scenes/scene309_assets
scene309_card1  item 384x384
scene309_card2  item 384x384
scene309_card3  item 384x384
scene309_card4  item 384x384
scene309_shadow item 192x192
*/
// The cards of screen 309, each in the middle of a frame 1.15 cards high.
#include "kit.inc"
#include "items/cards.inc"
#include "thumbed_cards.inc"
#macro InCardFrame(Thing) union { object { Thing } box { <-.0506,-.0506,.001>, <.0506,.0506,.0011> pigment { rgbt 1 } finish { diffuse 0 } no_shadow } } #end
#macro LooseCard(N) InCardFrame(union { object { PlayingCard(N) translate -y*.044 } Thumbed(N) }) #end
#declare Item_scene309_card1 = LooseCard(1) #declare Turn_scene309_card1 = 0*x;
#declare Item_scene309_card2 = LooseCard(2) #declare Turn_scene309_card2 = 0*x;
#declare Item_scene309_card3 = LooseCard(3) #declare Turn_scene309_card3 = 0*x;
#declare Item_scene309_card4 = LooseCard(4) #declare Turn_scene309_card4 = 0*x;
#declare Item_scene309_shadow = InCardFrame(polygon { // soft, and away from the candle, which stands at the upper left
 5, <-.05,-.05>, <.05,-.05>, <.05,.05>, <-.05,.05>, <-.05,-.05>
 pigment {
  function { pow(max(0,1-sqrt(pow(max(0,abs(x-.0012)-.0300),2)+pow(max(0,abs(y+.0004)-.0424),2))/.0036),1.6)*.6 }
  color_map { [0 rgbt <0,0,0,1>] [1 rgbt <0,0,0,0>] }
 }
 finish { diffuse 0 } no_shadow
})
#declare Turn_scene309_shadow = 0*x;
