/* bake
scene224
scene224_redlight            on scene224  Pilot=1
scene224_greenlight          on scene224  Pilot=2
scene224_networkcard_broken  on scene224  Card=1
scene224_card_sheet          on scene224  Card=2  sprite 12 668x350  Lift=1..0
scene224_text_*              on scene224  Named=1
*/
// Screen 224: the network's slot, with a burnt card in it, none or the new one.
#include "servers.inc"
#declare Middle = NetworkAt+<.36,.245,0>;
View(Middle+<.0,.06,-1.02>, Middle, 58)
Bank()
// The board behind the card: its tracks run to the socket, through the soot
union { box { <.115,.04,.006>, <.515,.405,.009> pigment { spherical turbulence .5 octaves 5 scale .24 translate <.37,.21,0> color_map { [0 rgb <.025,.075,.075>] [.3 rgb <.02,.045,.045>] [.45 rgb <.04,.022,.01>] [.7 rgb .005] } } finish { specular .15 } }
 union { #for (I,0,13) #local X = .222+I*.0145; #local Y = .11+.016*(6.5-abs(I-6.5)); #local Top = <X+(I-6.5)*.0095,.27+.03*mod(I*3,4),.006>; #local Bend = <Top.x,Y+abs(Top.x-X),.006>;
   cylinder { <X,.04,.006>, <X,Y,.006>, .0013 } cylinder { <X,Y,.006>, Bend, .0013 } cylinder { Bend, Top, .0013 } torus { .004,.0015 rotate x*90 translate Top } #end
  pigment { spherical turbulence .4 scale .2 translate <.37,.21,0> color_map { [.15 rgb <.50,.27,.09>] [.65 rgb <.02,.012,.008>] } } finish { specular .4 } }
 translate NetworkAt }
ColdLight(Middle+<-.5,.55,-.8>, .95)
#declare LampColor = <1,.62,.32>; Shine(Middle+<.5,-.1,-.6>, .55, .5)
Hotspot("scene224CardSlot", box { NetworkAt+<.05,0,-.1>, NetworkAt+<.67,.42,0> })
Hotspot("scene224_card_sheet", box { NetworkAt+SocketAt+<-.2,-.01,-.05>, NetworkAt+SocketAt+<.19,.34,.01> })
