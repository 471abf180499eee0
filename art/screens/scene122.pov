/* bake
scene122
scene122_key  on scene122  Key=1
*/
// Screen 122: in the dumbwaiter, a supper that came back, and a key.
#declare Cabin = 1;
#include "kitchen_near.inc"
// For an eye so near: a spoon of one piece instead of the tray's own, and a bowl that sits on its plate
#macro Cutlery(Z, U) // a spoon's face: Z along it, its bowl round 0, U from edge to edge
 #local T = min(1,max(0,(-Z-.020)/.110)); #local B = max(0,1-pow(Z/.029,2));
 #local H = (Z<0)*(.0027+.0052*pow(T,1.6))*sqrt(max(0,1-pow(max(0,-Z-.118)/.0121,2)));
 (<U*max(.019*sqrt(B),H), .0098+.0075*sin(pi*T)-.0068*T-(1-U*U)*(.0085*B-.0012*(T>0)), Z>)
#end
#declare WholeSpoon = union {
 #local P = array[73][13];
 #for (I,0,72) #for (J,0,12) #local P[I][J] = Cutlery(.029-.159*I/72, J/6-1); #end #end
 Net(P, 72, 12)
 texture { Chrome }
}
#declare TrayThing = union {
 object { TrayThing clipped_by { box { <-.17,.0085,-.1639>, <.02,.05,-.112> inverse translate TrayAt } } }
 object { WholeSpoon rotate -y*83 translate <-.135,.008,-.134>+TrayAt }
 lathe {
  cubic_spline 7, <-.03,0>, <0,.0005>, <.058,.0005>, <.071,.007>, <.0845,.028>, <.0925,.056>, <.0935,.066>
  Plastic(<.55,.53,.47>) translate <-.075,.012,.02>+TrayAt
 }
 }
View(HatchAt+<.16,.43,-.20>, TrayAt+<.01,.045,.02>, 62)
Neglect(.4, .3) LightPool(TrayAt+<.03,.03,0>, .27, <1.15,1.1,1.05>, <.22,.36,.62>) Focus(.3, .85)
KitchensEnd()
#declare LampColor = <.35,.6,1>; Shine(HatchAt+<-.35,.35,-.4>, .7, .7) // the kitchen's tube
Hotspot("scene122Tray", object { TrayThing })
HotspotGrown("scene122Key", object { KeyThing }, .03)
