/* bake
scene155
scene155_area1    on scene155  Drifts=28
scene155_area2    on scene155  Drifts=24
scene155_area3    on scene155  Drifts=16
scene155_light1   on scene155  lamp near
*/
// Screen 155: before the bays 3 (158), 4 (159) and 5 (160).
#include "bays_near.inc"
#include "pedal_car_near.inc"
View(<.05,2.45,-4.3>, <.05,.72,3.4>, 68)
Neglect(.6, 1.2) LightPool(<1.4,.3,3.4>, 3.4, <1.30,1.22,1.10>, <.50,.62,.92>)
#for (N,3,5) AirGlow(NeckLampAt(N)-y*.1, .4, <.10,.062,.025>) #end
// From further left than elsewhere: else the cart, which stands just out of sight, would lay its shadow on the sand
#macro RoadLight() #declare LampColor = <.45,.68,1>; Called("road") Shine(<-4.2,3.6,-4.6>, 3.6, 5) Dusk(<.014,.018,.028>) #end
Bays() BayLamps()
// Somebody was painting a new line. A child ran through the paint, and on to its car
#declare PaintWhite = <.50,.48,.41>;
#declare RunnersWay = spline { natural_spline 0, <1.75,0,-.42>, .35, <2.9,0,.35>, .7, <3.75,0,1.45>, 1, <3.72,0,2.75> }
// each leaves less
#declare PaintedSteps = union {
 #for (I,1,11)
  #local P = RunnersWay(I/11); #local D = RunnersWay(I/11+.01)-RunnersWay(I/11-.01); #local Left = 1-.075*I;
 union {
  cylinder { 0, y*.002, .040 scale <.85,1,1.25> translate z*.045 }
  cylinder { 0, y*.002, .028 translate -z*.045 } translate x*.085*(2*mod(I,2)-1) rotate y*degrees(atan2(D.x,D.z))
  translate P+y*.0035
  pigment {
   bozo turbulence 1 scale .06
   color_map {
    [.25 rgbt <PaintWhite.x,PaintWhite.y,PaintWhite.z,1-Left>] [.75 rgbt <PaintWhite.x,PaintWhite.y,PaintWhite.z,min(1,1.5-Left)>]
   }
  } no_shadow
  } #end }
object { PaintedSteps }
#declare WetPaint = texture { pigment { rgb PaintWhite } finish { diffuse .85 specular 1 roughness .006 reflection { .02, .30 falloff 4 } } }
#declare Pool = union { // thick paint, higher than it is thin at its edge, with what splashed out of it
 #local N = 14; #local M = 96; #local P = array[N+1][M+1];
 #for (I,0,M)
  #local A = -2*pi*mod(I,M)/M; #local R = 1+.13*sin(2*A+.8)+.10*sin(3*A+2.2)+.06*sin(5*A+.5)+.035*sin(9*A+1)+.02*sin(14*A);
  #for (J,0,N)
   #local T = max(.0015,sin(pi/2*J/N)); #local P[J][I] = <.60*R*T*cos(A),.019*pow(max(0,1-pow(T,10)),.5)+.0012*sin(7*T*cos(A)+3*T*sin(A)),.245*R*T*sin(A)>;
  #end
 #end
 object { Net(P, N, M) }
 #for (I,0,10)
  #local A = I*1.9+.4; #local Size = .010+.026*mod(I*5,7)/7;
  sphere { 0, Size scale <1.25,.28,.9> rotate y*(-I*40) translate <(.70+.06*mod(I*3,4))*cos(A),.001,(.31+.04*mod(I*3,4))*sin(A)> }
 #end
 texture { WetPaint } no_shadow
}
object { Pool translate <1.52,.003,-.45> }
union { // its mouth to the pool
 object { Bucket() rotate -z*81 rotate y*24 translate <-.66,.115,.08> }
 intersection { // what is left in it, level with the pool
  cone { y*.015, .104, y*.262, .1475 rotate -z*81 rotate y*24 translate <-.66,.115,.08> }
  plane { y, .040 }
  texture { WetPaint }
 }
 sphere { 0, 1 scale <.12,.026,.100> rotate y*24 translate <-.39,0,-.035> texture { WetPaint } } // over the rim
 no_shadow translate <1.42,.004,-.42> }
#for (I,0,1) // its shadow, soft and close
 disc { 0, y, 1 pigment { spherical color_map { [0 rgbt <.006,.006,.008,1>] [.5 rgbt <.006,.006,.008,.45>] [1 rgbt <.006,.006,.008,.05>] } }
  scale <.24-.05*I,1,.17-.06*I> rotate y*24 translate <.885,.0046+.0003*I,-.385-.02*I> hollow no_shadow #if (Far) no_image #end }
#end
// as far as he got, and his brush
box {
 <-.98,0,-.52>, <.98,.0034,-.40>
 pigment { bozo turbulence .7 octaves 5 scale <.34,1,.07> color_map { [.60 rgb PaintWhite] [.66 rgbt <.5,.48,.41,1>] } }
 finish { specular .3 roughness .03 } no_shadow
}
union {
 cylinder { <-.30,.02,0>, <-.07,.02,0>, .011 texture { Wood } }
 object { Block(<-.08,.008,-.045>, <-.03,.032,.045>, .004) texture { Steel } }
 object { Block(<-.03,.006,-.043>, <.05,.030,.043>, .008) Matt(PaintWhite) }
 rotate y*28 translate <.44,.003,-.60>
}
// A post of the crane that lifted batteries; a cable was hung over it
union { object { Block(<-.11,0,-.09>, <.11,6,.09>, .015) FinePaint(<.05,.075,.08>) } object { Block(<-.2,0,-.2>, <.2,.04,.2>, .01) texture { CastIron } }
 object { SwitchBox(.2, .28, ChargerGreen, 1) translate <-.08,1.35,-.09> }
 object { HungCoil(.17, BlackRubber) translate <.02,1.25,-.1> } translate <-1.98,0,-1.35>
 }
HotspotArea("scene155Area", BayAt[3]-<.2,0,.3>, BayAt[5]+<BayWide+.2,.1,BayDeep>)
HotspotArea("scene155to158", BayAt[3], BayAt[3]+<BayWide,.1,BayDeep>)
HotspotArea("scene155to159", BayAt[4], BayAt[4]+<BayWide,.1,BayDeep>)
HotspotArea("scene155to160", BayAt[5], BayAt[5]+<BayWide,.1,BayDeep>)
