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
  cubic_spline 7, <.050,.004>, <.0585,.0075>, <.0635,.0100>, <.0735,.0180>, <.0850,.032>, <.0925,.056>, <.0935,.066>
  Plastic(<.55,.53,.47>) translate <-.075,.012,.02>+TrayAt
 }
 union { // its foot
  cylinder { 0, y*.0070, .0605 } torus { .0595,.0012 translate y*.0070 }
  Plastic(<.55,.53,.47>) translate <-.075,.012,.02>+TrayAt
 }
 }
// The key, from so near: its head worn by a pocket, a groove along its blade, and it lies flat on the napkin
#declare KeyThing = union {
 difference {
  object { Block(<-.020,0,-.0026>, <.020,.034,.0026>, .0022) }
  cylinder { <0,.026,-1>, <0,.026,1>, .004 }
  pigment { bozo turbulence .8 octaves 5 scale .012 color_map { [.25 rgb <.30,.175,.020>] [.6 rgb <.46,.285,.030>] [.9 rgb <.53,.34,.045>] } }
  normal { bumps .15 scale .002 } finish { diffuse .85 specular .30 roughness .03 }
 }
 difference {
  object { Block(<-.0065,-.045,-.0012>, <.0065,.002,.0012>, .0005) }
  #for (I,0,3) cylinder { <.0085,-.012-I*.009,-1>, <.0085,-.012-I*.009,1>, .0042 } #end
  object { Block(<-.0042,-.0435,-.0030>, <-.0020,-.001,-.0006>, .0004) }
  pigment { rgb <.34,.39,.44> }
  finish { diffuse .5 specular 1.4 roughness .012 metallic reflection .14 }
 }
 // its ring comes up through the hole, lies over the head's edge and then on the napkin
 #local Ring = array[17];
 #for (I,0,16) #local A = radians(I*20); #local Ring[I] = <-.012*sin(A),.038-.012*cos(A),select(I-1,.0030,min(.0013,-.0044+.00055*(I-1)))>; #end
 object { Tubing(Ring, .0013) texture { FineSteel } }
 scale 1.25 rotate x*90 rotate y*-52 translate TrayAt+<.162,.0255,-.058>
}
View(HatchAt+<.16,.43,-.20>, TrayAt+<.01,.045,.02>, 62)
Neglect(.4, .3) LightPool(TrayAt+<.03,.03,0>, .27, <1.15,1.1,1.05>, <.22,.36,.62>) Focus(.3, .85)
KitchensEnd()
#declare LampColor = <.35,.6,1>; Shine(HatchAt+<-.35,.35,-.4>, .7, .7) // the kitchen's tube
Hotspot("scene122Tray", object { TrayThing })
HotspotGrown("scene122Key", object { KeyThing }, .03)
