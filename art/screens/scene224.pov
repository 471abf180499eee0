/* bake
scene224
scene224_redlight            on scene224  Pilot=1
scene224_greenlight          on scene224  Pilot=2
scene224_networkcard_broken  on scene224  Card=1
scene224_card_sheet          on scene224  Card=2  sprite 12 668x350  Lift=1..0
scene224_text_*              on scene224  Named=1
*/
// Screen 224: the network's slot, with a burnt card in it, none or the new one.
#include "network_near.inc"
#declare Middle = NetworkAt+<.36,.275,0>;
View(Middle+<.20,.08,-1.08>, Middle, 52)
Neglect(.45, .25)
Bank() object { SlotFittings }
ColdLight(Middle+<-.6,.55,-.7>, .8) SlotLight()
Hotspot("scene224CardSlot", box { NetworkAt+<.05,0,-.1>, NetworkAt+<.67,.42,0> })
Hotspot("scene224_card_sheet", box { NetworkAt+SocketAt+<-.2,-.01,-.05>, NetworkAt+SocketAt+<.19,.34,.01> })
