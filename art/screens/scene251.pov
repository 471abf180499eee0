/* bake
scene251
scene251_window_sprayed    on scene251  Pane0=1
scene251_window_clean      on scene251  Pane0=2
scene251_sponge            on scene251  Sponge=1
scene251_pincers           on scene251  Pincers=1
scene251_echoanim__sheet   on scene251  lamp echo *1.35 bare  sprite 24 393x234  Echo=0..1
scene251_light1            on scene251  lamp round *.5
scene251_light2            on scene251  lamp sink
*/
// Screen 251: the surgery as one enters it: the sink (252), the tray (253), the grimy window (254).
#include "surgery_near.inc"
View(<.30,1.60,.02>, <.12,1.00,4>, 66)
Neglect(.6, 1) LightPool(OpTableAt+y*.9, 2.2, <1.3,1.25,1.25>, <.7,.8,1.05>) AirBeam(RoundLampAt+y*.5, OpTableAt+y*.3, 30, SurgeryCold*.13)
#if (Bare) EchoLight(RoundLampAt+<.3,-.1,-1.7>) SurgeryEcho(Echo) EchoHides(box { <-.98,0,-.28>, <.95,OpTop,.28> translate OpTableAt }) #else Surgery() #end
HotspotArea("scene251_echoanim__sheet", <-1.15,.86,3.1>, <.85,1.86,3.1>)
Hotspot("scene251Table", object { OpTable })
HotspotGrown("scene251to252", union { object { SinkThing } object { OverSink } }, .01)
HotspotGrown("scene251to254", object { WindowFrame }, .005)
HotspotGrown("scene251to253", union { object { TrolleyThing } }, .01)
