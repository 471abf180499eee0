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
// The card from close by: blistered paint round char that has cracked, and the small parts between its chips
#declare Burnt = function { pigment { spherical turbulence .34 octaves 8 lambda 2.2 scale .2 translate <.11,.17,0> color_map { [0 rgb 0] [1 rgb 1] } } }
#declare CardFace = prism {
 linear_spline .0059, .0062, 11, <-.162,.032>, <.149,.032>, <.149,.125>, <.132,.140>, <.138,.157>, <.108,.163>, <.098,.186>,
  <.070,.182>, <.052,.2025>, <-.162,.2025>, <-.162,.032> rotate -x*90
 pigment {
  function { Burnt(x,y,z).x } // by itself, or its turbulence would tear what it mixes
  pigment_map {
   [.25 granite scale .1 color_map { [.2 rgb <.008,.085,.20>] [.8 rgb <.012,.12,.27>] }]
   [.255 granite scale .025 color_map { [.42 rgb <.010,.095,.22>] [.47 rgb <.22,.12,.045>] [.6 rgb <.10,.045,.015>] }]
   [.31 granite scale .02 color_map { [.3 rgb <.05,.022,.009>] [.6 rgb <.14,.075,.03>] }]
   [.34 crackle turbulence .1 scale .013 color_map { [0 rgb <.075,.058,.046>] [.06 rgb <.026,.018,.013>] [.5 rgb .010] }]
   [1 crackle turbulence .1 scale .016 color_map { [0 rgb <.050,.042,.038>] [.05 rgb .011] [.5 rgb .005] }]
  }
 }
 finish { specular .15 roughness .02 }
}
#declare BurntCard = union { object { BurntCard }
 union { object { CardFace }
  #for (I,0,4) // resistors with their rings
   #local P = <-.032+I*.0115,.148+.003*mod(I,2),-.0095>;
   cylinder { P-y*.015, P+y*.015, .0007 texture { Bright } }
   cylinder { P-y*.0085, P+y*.0085, .0032 Plastic(<.42,.30,.16>*(1-.22*I)) }
   #for (K,0,2) cylinder { P+y*(-.0062+K*.004), P+y*(-.0048+K*.004), .0034 Matt(Chosen(array[4] {<.35,.04,.02>,<.03,.02,.015>,<.45,.25,.03>,<.06,.04,.03>}, I+K*3)) } #end
  #end
  object { Block(<-.150,.171,-.0105>, <-.118,.1785,-.006>, .003) texture { Bright } } // a crystal in its can
  #for (I,0,5) object { Block(<-.108+I*.011,.170,-.0088>, <-.1015+I*.011,.1745,-.006>, .0008) Plastic(<.30,.20,.11>) } #end
  #for (I,0,3) object { Block(<-.045+I*.010,.0885,-.0085>, <-.0405+I*.010,.0955,-.006>, .0008) Plastic(<.36,.27,.15>) } #end
  // what burst
  #for (I,0,1)
   union {
    Block(<.0008,.0008,-.0126>, <.0292,.0352,-.010>, .0012)
    torus { .0072, .0030 rotate x*90 scale <1,1.2,.9> translate <.015,.018,-.0126> }
    pigment { granite scale .012 color_map { [.3 rgb .005] [.8 rgb <.045,.036,.030>] } } normal { granite .5 scale .012 }
    rotate <I*14,I*20-8,9-I*30> translate <.03+I*.037,.105+I*.006,-.006>
   }
  #end
  rotate z*-3.5 translate SocketAt
 }
}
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
