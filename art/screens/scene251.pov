/* bake
scene251
scene251_sign_*            on scene251  Sign=1
scene251_window_sprayed    on scene251  Pane0=1
scene251_window_clean      on scene251  Pane0=2
scene251_sponge            on scene251  Sponge=1
scene251_pincers           on scene251  Pincers=1
scene251_echoanim__sheet   on scene251  lamp echo *1.35 bare  sprite 24 393x234  Echo=0..1
scene251_light1            on scene251  lamp round *.5
scene251_light2            on scene251  lamp sink
*/
// Screen 251: the surgery as one enters it: the sink (252), the tray (253), the grimy window (254).
#declare DirtThin = .24; // from afar its spots would look like rust
#declare GlovesTurned = 1;
#include "surgery_near.inc"
#include "surgery_tray.inc"
#include "whiteboard_near.inc"
#include "surgery_pane_near.inc"
#include "surgery_table_near.inc"
// The rest for one arm, with straps of soft leather that hang open
#macro Strap(Side, Long) union { #local P = array[17][2]; #for (J,0,16) #for (K,0,1) #local D = Long*J/16-.07;
  #local P[J][K] = <Side*(.082+min(0,D)+.010*(D>0)*(1-exp(-D*40))+.012*sin(max(0,D)*19)),-.006-max(0,D)-.002*(D<0),.020*max(0,D)>+(K-.5)*.038*vrotate(z,
   y*Side*min(65,max(0,D)*700));
  #end #end
  Net(P, 16, 1)
  Hide(<.20,.085,.035>)
  } #end
#declare OpArmRest = union { object { Block(<-.11,OpTop-.05,-.78>, <.05,OpTop-.01,-.28>, .016) Hide(<.05,.055,.05>) }
 union { object { Strap(-1, .36) } object { Strap(1, .29) } translate <-.03,OpTop,-.60> }
 union {
  difference { cylinder { 0, y*.085, .038 } cylinder { y*.006, y, .034 } }
  torus { .024,.005 rotate x*90 translate <.052,.045,0> }
  Enamelled(<.46,.45,.38>) translate <-.03,OpTop-.01,-.70>
 }
 }
#declare OpTable = union { object { OpBed } object { OpArmRest } object { OpCloth } translate OpTableAt }
View(<.30,1.60,.02>, <.12,1.00,4>, 66)
Neglect(.6, 1) LightPool(OpTableAt+y*.9, 1.7, <1.95,1.86,1.76>, <.62,.76,1.05>) AirBeam(RoundLampAt+y*.5, OpTableAt+y*.3, 30, SurgeryCold*.20)
#if (Bare) EchoLight(RoundLampAt+<.3,-.1,-1.7>) SurgeryEcho(Echo) EchoHides(box { <-.98,0,-.28>, <.95,OpTop,.28> translate OpTableAt }) #else Surgery()
 #if (LampOn) light_source { <-.75,1.5,.2>, rgb <.62,.80,.66>*.9 shadowless fade_distance .8 fade_power 2 } #end #end // on the green screen beside the eye
#if (!Bare & !Sign) union { object { Pictogram(8, .088, <.015,.07,.045>) translate <.21,.07,0> }
 #for (S,0,1)
  box { <.02,.018+S*.099,0>, <.40,.023+S*.099,.001> }
  box { <.02+S*.375,.018,0>, <.025+S*.375,.122,.001> }
 #end
 Matt(<.015,.07,.045>) translate WashSignAt-z*.002
 } #end
HotspotArea("scene251_echoanim__sheet", <-1.15,.86,3.1>, <.85,1.86,3.1>)
Hotspot("scene251Table", object { OpTable })
HotspotGrown("scene251to252", union { object { SinkThing } object { OverSink } }, .01)
HotspotGrown("scene251to254", object { WindowFrame }, .005)
HotspotGrown("scene251to253", union { object { TrolleyThing } }, .01)
