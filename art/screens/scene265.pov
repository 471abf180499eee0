/* bake
scene265
scene265_slide_inside   on scene265  Slide=1
scene265_slide_outside  on scene265  Slide=2
scene265_light1         on scene265  lamp vent
scene265_light2         on scene265  lamp fans
scene265_fan1_sheet     on scene265  sprite 12 190x190  Spin=0..0.9167
scene265_fan2_sheet     on scene265  sprite 12 190x190  Spin=0..0.9167
*/
// Screen 265: two fans out of step, and between them the unit in which something is stuck (266).
#include "cellar_fittings.inc"
#include "pipe_wall_near.inc"
View(<.12,1.32,-.42>, <0,1.22,3.2>, 66)
VentRoom() VentFittings() object { CandleStub }
VentLamp() FanLight()
Neglect(.6, 1) LightPool(VentAt+<.46,.8,0>, 1.5, <1.3,1.14,1.0>, <.72,.88,.92>)
#for (N,0,1) AirBeam(FanAt[N]+z*.25, FanAt[N]+<.5-N,-1.3,-2.0>, 17, <.30,.75,.42>) #end // what falls in between their blades
HotspotArea("scene265VentRoom", <-2.1,.3,VentZ>, <2.1,2.6,VentZ+.01>)
Hotspot("scene265VentUnit", box { VentAt, VentAt+<VentW,VentH,.01> })
HotspotGrown("scene265to266", box { IntakeAt-<.03,.2,.07>, IntakeAt+<IntakeW+.03,IntakeH+.03,0> }, .01)
Hotspot("scene265Stool", box { <-.86,0,2.16>, <-.50,.45,2.50> })
#for (N,0,1) Hotspot(concat("scene265_fan",str(N+1,0,0),"_sheet"), box { FanAt[N]-<FanR,FanR,0>*1.01, FanAt[N]+<FanR,FanR,.001>*1.01 }) #end
HotspotGrown("scene265Can", object { AnyTin(4) translate <-1.08,0,2.62> }, .008)
