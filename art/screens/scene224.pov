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
#include "network_card_near.inc"
#include "burnt_card_near.inc"
#declare NewCard = union { object { NewCard } object { CardParts translate -y*.0095 scale CardScale translate SocketAt } }
// Its rails are screwed on and marked, and the wires end in terminals
#declare SlotFittings = union { object { SlotFittings }
 #for (S,0,1)
  union {
   #for (I,0,1) object { Screw(.0052) translate y*(.036+I*.248) } #end
   #for (I,0,18) box { <-.0065,.056+I*.011,-.0003>, <-.0065+select(mod(I,3),0,.0085,.004),.0571+I*.011,.001> Matt(.03) } #end
   translate NetworkAt+SocketAt+<-.175+S*.35,0,-.0121>
  }
  union {
   object { Block(<-.013,.335,-.020>, <.013,.402,.01>, .002) Bakelite(<.05,.03,.022>) }
   #for (I,0,2) object { Screw(.0058) translate <0,.389-I*.0195,-.020> } #end
   translate NetworkAt+x*(.1290+S*.3720)
  }
 #end
}
#declare Middle = NetworkAt+<.36,.275,0>;
View(Middle+<.20,.08,-1.08>, Middle, 52)
Neglect(.45, .25)
Bank() object { SlotFittings }
ColdLight(Middle+<-.6,.55,-.7>, .8) SlotLight()
Hotspot("scene224CardSlot", box { NetworkAt+<.05,0,-.1>, NetworkAt+<.67,.42,0> })
Hotspot("scene224_card_sheet", box { NetworkAt+SocketAt+<-.2,-.01,-.05>, NetworkAt+SocketAt+<.19,.34,.01> })
