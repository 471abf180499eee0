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
#include "vent_near.inc"
View(<.12,1.32,-.42>, <0,1.22,3.2>, 66)
#undef Fern
#macro Fern(R, Kind) // for an eye that comes close: round leaflets on a rib, the oldest fronds brown
 #local S = seed(Kind);
 union {
  #for (F,1,15)
   #local Turn = y*(F*137+30*rand(S)); #local L = R*(.6+.4*rand(S)); #local Rise = .9+1.1*rand(S); #local Old = (mod(F,7)=3); #if (Old) #local Rise = .55; #end
   #local N = 24; #local Rib = array[N+1]; #for (I,0,N) #local T = I/N; #local Rib[I] = vrotate(L*<T*.8,Rise*T*(1-.62*T)+.01,0>, Turn); #end
   mesh {
    #for (I,2,N-1)
     #local T = I/N; #local Along = vnormalize(Rib[I+1]-Rib[I-1]); #local Long = L*(.19*sin(pi*pow(T,.75)*.93)+.012);
     #for (K,-1,1,2)
      #local Out = vnormalize(vrotate(K*z, Turn)+Along*.38-y*.16); #local Breadth = min(.23*Long,L*.019)+L*.002; #local A = Rib[I]; #local B = A;
      #for (J,1,6)
       #local U = J/6; #local Q = Rib[I]+Out*Long*U-y*Long*.22*U*U; #local H = Along*Breadth*sqrt(max(0,1-pow(abs(U*1.55-.55),2.6)));
       triangle { A, B, Q+H } triangle { B, Q-H, Q+H } #local A = Q+H; #local B = Q-H;
      #end
     #end
    #end
    pigment { spherical scale R*1.25 color_map { #if (Old) [.1 rgb <.26,.15,.05>] [.8 rgb <.12,.06,.02>] #else [.10 rgb <.22,.34,.08>] [.40 rgb <.10,.21,.045>] [.85 rgb <.04,.11,.02>] #end } }
    double_illuminate finish { diffuse .85 specular .12 roughness .05 }
   }
   union { #for (I,0,N-1) cone { Rib[I], R*.0065*(1.1-I/N), Rib[I+1], R*.0065*(1.1-(I+1)/N) } #end Matt(<.15,.14,.05>) }
  #end
 }
#end
VentRoom() VentFittings() object { IntakeWear } object { CandleStub }
VentLamp() FanLight()
Neglect(.6, 1) LightPool(VentAt+<.46,.8,0>, 1.5, <1.3,1.14,1.0>, <.72,.88,.92>)
#for (N,0,1) AirBeam(FanAt[N]+z*.25, FanAt[N]+<.5-N,-1.3,-2.0>, 17, <.30,.75,.42>) #end // what falls in between their blades
HotspotArea("scene265VentRoom", <-2.1,.3,VentZ>, <2.1,2.6,VentZ+.01>)
Hotspot("scene265VentUnit", box { VentAt, VentAt+<VentW,VentH,.01> })
HotspotGrown("scene265to266", box { IntakeAt-<.03,.2,.07>, IntakeAt+<IntakeW+.03,IntakeH+.03,0> }, .01)
Hotspot("scene265Stool", box { <-.86,0,2.16>, <-.50,.45,2.50> })
#for (N,0,1) Hotspot(concat("scene265_fan",str(N+1,0,0),"_sheet"), box { FanAt[N]-<FanR,FanR,0>*1.01, FanAt[N]+<FanR,FanR,.001>*1.01 }) #end
HotspotGrown("scene265Can", object { AnyTin(4) translate <-1.08,0,2.62> }, .008)
