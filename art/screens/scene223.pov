/* bake
scene223
scene223_redlight            on scene223  Pilot=1
scene223_greenlight          on scene223  Pilot=2
scene223_networkcard_broken  on scene223  Card=1
scene223_networkcard_fixed   on scene223  Card=2
scene223_text_*              on scene223  Named=1
scene223_light1              on scene223  lamp bank
scene223_light2           on scene223  Busy=1
scene223_light3           on scene223  Busy=2
scene223_light4           on scene223  Busy=3
*/
// Screen 223: the bank with the network's slot (224).
#include "network_near.inc"
View(<1.55,1.35,.15>, <1.80,1.22,2.2>, 62)
Neglect(.45, .7)
RoomItself() Bank() object { SlotFittings }
Called("bank") ColdLight(<1.5,2.3,.8>, 1.3)
SlotLight()
Hotspot("scene223Servers1", box { <.72,.1,2.17>, <1.44,RackH,2.2> })
Hotspot("scene223Servers2", box { <2.16,.1,2.17>, <2.88,RackH,2.2> })
Hotspot("scene223to224", box { NetworkAt-z*.05, NetworkAt+<.72,.63,0> })
