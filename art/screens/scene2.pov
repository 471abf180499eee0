/* bake
scene2
scene2_jumpercable  on scene2  Cable=1
*/
// Screen 2: the open boot of the car.
#include "kit.inc"
#include "car.inc"
#include "car_near.inc"
#include "cloth.inc"
#include "soft.inc"
#include "items/all.inc"
#ifndef (Cable) #declare Cable = 0; #end
View(<.2,1.68,-.45>, <0,.54,.5>, 66)
#declare CarLit = 1;
object { Car(<.20,.04,.03>, 1, 0) }
// From so near snow has grains, and here and there one glitters
#declare Crisp = texture {
 pigment { crackle solid scale .0026 pigment_map {
  [.80 bozo turbulence .6 octaves 4 scale 35 color_map { [.2 rgb <.40,.47,.60>] [.6 rgb <.56,.62,.72>] [.9 rgb <.68,.73,.80>] }] [.80 rgb 2.6] } }
 normal { average normal_map { [1.2 bumps .7 scale .0034] [1 granite .5 scale .03] [.8 bumps .6 scale .017] } }
 finish { diffuse .9 specular .12 roughness .08 } }
plane { y, 0 texture { Crisp } }
// Drift(UNDER, LOW, HIGH, THICK, KIND): what lies on a thing between two corners <x,0,z>. Its edges broke where they liked
#macro Drift(Under, Lo, Hi, Thick, Kind)
 #local N = 280; #local M = 90; #local Long = (Hi.x-Lo.x>Hi.z-Lo.z); #local P = array[M+1][N+1];
 #for (J,0,M) #for (I,0,N)
  #local X = Lo.x+(Hi.x-Lo.x)*select(Long-.5,J/M,I/N); #local Z = Lo.z+(Hi.z-Lo.z)*select(Long-.5,I/N,J/M);
  #local In = min(min(X-Lo.x,Hi.x-X),min(Z-Lo.z,Hi.z-Z))/.030-.3+1.5*(f_noise3d(X*9+Kind,2,Z*9)-.5)+1.3*(f_noise3d(X*31,Kind,Z*31)-.5)+.5*(f_noise3d(X*90,Kind,Z*90)-.5);
  #local H = Thick*(1-exp(-2*max(0,In)))*(.60+.65*f_noise3d(X*7,Kind,Z*7)+.10*f_noise3d(X*34,Kind,Z*34))+.0014*f_noise3d(X*140,Kind,Z*140);
  #local P[J][I] = <X,trace(Under,<X,3,Z>,-y).y+select(In,-.012,H),Z>;
 #end #end
 object { Net(P, M, N) texture { Crisp } }
#end
// The rear bumper from above: a round chrome bar that mirrors the last light of the sky
#declare BumperBar = union { cylinder { <-.86,.476,-.055>, <.86,.476,-.055>, .05 } box { <-.86,.43,-.055>, <.86,.526,.12> } }
object { BumperBar texture { pigment { rgb <.60,.63,.68> } normal { bumps .012 scale <.4,.05,.05> }
 finish { diffuse .10 specular .9 roughness .006 metallic reflection { .72 metallic } } } }
union { Block(<-.85,.462,-.110>, <.85,.486,-.09>, .004) #for (S,-1,1,2) superellipsoid { <.45,.35> scale <.036,.102,.046> translate <S*.435,.472,-.094> } #end
 texture { BlackRubber } }
Drift(BumperBar, <-.385,0,-.074>, <.385,0,.015>, .030, 3)
#macro WoundWire(R, Kind, Clamp) // thrown in as it was wound by hand: three turns, no two alike; it ends in its clamp at CLAMP
 #local N = 360; #local Ring = array[N+1][11];
 #local Wound = spline { natural_spline
  #for (I,0,36) #local A = I*pi/6; #local Out = R+.014*sin(A*.42+Kind*2.3)+.009*sin(A*1.31+Kind)+.006*sin(A*2.2+Kind*4);
   I, <Out*cos(A)*1.06,.0075+.0105*I/12+.005*Kind+.004*sin(A*.9+Kind),-Out*sin(A)*.96> #end
  37.3, Clamp+<.004,.003,.045> 38.5, Clamp };
 #for (J,0,N) #local T = 38.5*J/N; #local P = Wound(T)+<0,0,0>; #local Ahead = vnormalize(Wound(min(38.5,T+.05))-Wound(max(0,T-.05))+<0,0,0>); #local Aside = vnormalize(vcross(Ahead, y));
  #for (K,0,10) #local Ring[J][K] = P+.0062*(Aside*cos(K*pi/5)+vcross(Aside, Ahead)*sin(K*pi/5)); #end #end
 Net(Ring, N, 10)
#end
#declare JumperCable = union {
 union { object { WoundWire(.134, 0, <.130,.040,-.075>) } Plastic(CableRed) } union { object { WoundWire(.112, 1, <.050,.042,-.085>) } Plastic(CableBlack) }
 object { CableClamp(CableRed) rotate -x*90 rotate y*-12 translate <.130,.040,-.070> }
 object { CableClamp(CableBlack) rotate -x*90 rotate y*14 translate <.050,.042,-.080> }
 scale 1.12 rotate y*12 translate <.15,.472,.485> }
#if (Cable) object { JumperCable } #end
// What is in it, from near: on its carpet the spare wheel, a rug and a flask for the night
box { <-.53,.47,.06>, <.53,.4745,.89> texture { BootCarpet } }
object { BootPanels }
// The bodywork closes round the opening's corners, and one rubber seal runs along its sides, down to the sill and across
#for (S,-1,1,2) intersection { object { CarBody } box { <min(S*.524,S*.60),.58,-.1>, <max(S*.524,S*.60),1.2,.085> }
 pigment { rgb <.20,.04,.03> } finish { diffuse .7 specular .5 roughness .02 } } #end
#local Seal = array[7] { <.545,.957,.92>, <.545,.955,.50>, <.545,.953,.13>, <.538,.925,.046>, <.524,.86,.034>, <.517,.800,.046>, <.478,.771,.068> }
sphere_sweep { cubic_spline 22, <-.545,.957,1>, .0165 #for (I,0,6) Seal[I]*<-1,1,1>, .0165-.0010*max(0,I-3) #end
 #for (I,-5,5,2) <.082*I,.7705,.0705>, .0120 #end // close together, or it has a kink where the corners end
 #for (I,6,0,-1) Seal[I], .0165-.0010*max(0,I-3) #end <.545,.957,1>, .0165 tolerance .01 texture { BlackRubber } }
union {
 lathe {
  linear_spline 12, <.15,-.06>, <.22,-.08>, <.255,-.06>, <.255,.055>, <.244,.072>, <.22,.081>, <.215,.085>, <.21,.082>,
   <.185,.08>, <.16,.068>, <.15,.055>, <.15,-.06>
 }
 #for (I,0,43)
  #for (J,0,2)
   object {
    Block(<.236,-.02,-.013>, <.264,.022,.013>, .004) rotate x*20*(mod(J,2)*2-1) translate y*(J-1)*.048
    rotate y*(I+J/2)*360/44
   }
  #end
 #end
 union { lathe { linear_spline 9, <.158,.06>, <.156,.074>, <.148,.072>, <.138,.035>, <.12,.03>, <.075,.062>, <.035,.062>, <.03,.03>, <0,.03> }
  #for (I,0,7)
   sphere { 0, .016 scale <1,.5,1.3> translate <.108,.037,0> rotate y*I*45 pigment { rgb .004 } finish { specular 0 } }
  #end
  #for (I,0,3) cylinder { x*.054, <.054,.0625,0>, .007 rotate y*I*90 texture { Dark } } #end
  FinePaint(<.17,.18,.18>)
  }
 pigment { granite scale .1 color_map { [0 rgb .012] [1 rgb .03] } } finish { specular .08 roughness .05 } rotate <-13,0,5> translate <-.24,.60,.60> }
union { #for (I,0,2) superellipsoid { <.7,.2> scale <.19-I*.006,.022,.095> rotate y*(I*3-3) translate y*(.02+I*.034) } #end
 pigment {
  average
  pigment_map {
   #for (I,0,1)
    [1 gradient x color_map {
     [.5 rgb <.025,.07,.05>] [.5 rgb <.015,.025,.06>] [.72 rgb <.015,.025,.06>] [.72 rgb <.30,.25,.12>] [.78 rgb <.30,.25,.12>] [.78 rgb <.015,.025,.06>]
    } scale .07 rotate y*90*I]
   #end
  }
 }
 normal { bumps .3 scale .003 }
 rotate y*6 translate <-.29,.47,.215> }
object { AnyCrate(.36,.17,.20,3) rotate y*-4 translate <.13,.47,.66> }
union {
 box { <-.09,0,-.06>, <.09,.004,.06> texture { OldPaper } }
 object { Decal("walkway_ossel.svg", .12, .16) rotate z*90 rotate x*90 translate y*.004 } rotate y*12
 translate <.37,.641,.77>
}
union {
 object { Drum(.038, .19, .006) FinePaint(<.05,.13,.16>) }
 object { Drum(.036, .06, .01) texture { FineSteel } translate y*.192 } rotate x*90 rotate y*5 translate <.455,.513,.28>
}
union { // snow lies on the wings, and some has fallen in
 #for (S,-1,1,2) Drift(CarBody, <select(S,-.838,.592),0,.012>, <select(S,-.592,.838),0,1.3>, .052, 5+S)
  #local R = seed(8+S); union { #for (I,0,16) #local C = .0016+.0050*pow(rand(R),3); #local Z = .05+.8*rand(R); #local X = S*(.600-.030*rand(R));
   object { Chunk(mod(I,8)) scale C*2.6 rotate <I*50,I*80,0> translate <X,trace(CarBody,<X,3,Z>,-y).y+C*.5,Z> } #end texture { Crisp } } #end
 // what the lid let slide lies on the sill, a low heap that hangs over its lip
 #local Left = function(x,a) { 1-pow(abs(x+5*(a-.03)),1.2)-pow(max(0,a-.030)/.052,2)+.45*(f_noise3d(x*2.4+4,a*20,3)-.5)+.20*(f_noise3d(x*7,a*30,7)-.5)+.06*(f_noise3d(x*19,a*120,2)-.5) }
 #local N = 200; #local M = 48; #local P = array[M+1][N+1];
 #for (J,0,M) #for (I,0,N)
  #local X = 2.6*I/N-1.3; #local A = .115*J/M; #local Turn = min(pi/2,max(0,A-.032)/.02); #local H = max(-.2,Left(X,A)); // A: along the sill's skin, from the seal outwards
  #local P[J][I] = <-.31+.165*X,.745+.02*cos(Turn)-max(0,A-.0634),select(A-.032,.058-A,.026-.02*sin(Turn))>
   +<0,cos(Turn),-sin(Turn)>*select(H,.09*H,.027*(1-exp(-pow(max(0,H),1.5)/.6))*min(1,.3+A/.02)*(.8+.4*f_noise3d(X*4,A*20,5)));
 #end #end
 #local S = seed(14); union { // and crumbs of it beside its end
  #for (I,0,27) #local R = .0011+.0030*pow(rand(S),3); object { Chunk(mod(I,8)) scale R*2.6 rotate <I*50,I*80,0> translate <-.150+.12*pow(rand(S),1.5),.7650+R*.5,.030+.022*rand(S)> } #end
  texture { Crisp finish { diffuse .6 } } }
 object { Net(P, M, N) texture { Crisp finish { diffuse .6 } } }
}
object { Blot(.24, <.010,.011,.014>, .5, 2) translate <.40,.4756,.15> } // what fell in has melted: the carpet is damp
// Good gloves of thick yellow leather, lined with fleece: one lies flat on the other, their cuffs open
#macro Finger(X, Y, TipX, TipY, R) Limb(x,y,X,Y,TipX,TipY,R,R*.92) #end
#declare GloveBulk = function { Joined(max(max(Finger(-.040,.085,-.050,.150,.0140), Finger(-.0135,.085,-.017,.172,.0150)),
 max(Finger(.0140,.085,.017,.168,.0150), Finger(.0405,.085,.050,.142,.0135))),
 max(Joined(Limb(x,y,0,-.02,0,.01,.036,.038), Limb(x,y,0,.040,0,.056,.048,.053),.0003), Joined(Limb(x,y,-.030,.020,-.066,.060,.020,.0165),
  Limb(x,y,-.066,.060,-.072,.092,.0165,.0145),.00003)),.00006) }
#declare GloveStitch = function(x,y) { max(max(Bump(abs(x)-.027-.10*max(0,y-.05),.0016),Bump(x,.0016))*(y>.030)*(y<.092), Bump(y+.008,.0016)) }
#declare GloveHeight = function(x,y) { min(.0150*(1-exp(-max(-.0001,GloveBulk(x,y,0))/.00006))
 +(.0030*(Crease(x*24+y*10,y*30,4)-.5)+.0016*GloveStitch(x,y))*Upto(GloveBulk(x,y,0)-.0001,.0002), 5*(y+.035)) }
#declare LinedGlove = union {
 object { CutRelief(GloveHeight, <-.095,-.036>, <.070,.192>, .021, .0009)
  texture {
   pigment { bozo turbulence .8 octaves 5 scale .05 color_map { [.2 rgb <.21,.120,.028>] [.7 rgb <.27,.160,.040>] [.95 rgb <.33,.21,.065>] } }
   normal { average normal_map { [1 crackle .12 scale .004] [1 bumps .12 scale .012] } } finish { diffuse .85 specular .08 roughness .12 }
  }
  texture { pigment { function { GloveStitch(x,y)*(sin((x+y)*1100)>-.4) }
   color_map { [.4 rgbt <.05,.025,.012,1>] [.7 rgbt <.05,.025,.012,.1>] } } finish { diffuse .85 } } }
 // the fleece turns out round the opening
 union { #local S = seed(6); #for (I,0,89) #local A = I*4; sphere { <.037*cos(radians(A)),-.036+.006*sin(radians(A)),-.0085-.0045*sin(radians(A))>, .0060+.0025*rand(S) } #end
  pigment { rgb <.46,.41,.31> } normal { bumps .7 scale .0025 } finish { diffuse .9 } }
 sphere { 0, 1 scale <.034,.006,.003> translate <0,-.037,-.008> texture { Dark } }
}
object { LinedGlove transform Lying rotate y*-70 translate <-.175,.580,.245> }
object { LinedGlove scale <-1,1,1> transform Lying rotate <0,0,-2> rotate y*-96 translate <-.180,.593,.242> }
#for (S,-1,1,2) // the tail lamps' glass is ribbed, and brightest before its bulb
 object { Block(<-.117,.658,-.010>, <.117,.802,.03>, .02)
  pigment { function { (.30+.70*exp(-(x*x+pow(y-.73,2))/.0022))*(.55+.45*abs(sin(x*260))) }
   color_map { [0 rgb <.03,.001,.001>] [.6 rgb <.20,.006,.004>] [1 rgb <.50,.07,.03>] } }
  finish { diffuse .5 specular .7 roughness .01 emission 1 } translate x*S*.69 }
#end
// The lid's own little lamp, and the dusk
#declare LampColor = <1,.78,.5>;
Gleam(<.1,1.35,.25>, <.04,.5,.5>, 1.6, 82) // far enough to warm the snow's edge
#if (!Far) light_source { <-45,30,-30>, rgb <.11,.17,.32> } #end
sky_sphere { pigment { rgb <.02,.035,.07> } }
sphere { 0, 90 hollow no_image no_shadow no_radiosity finish { diffuse 0 emission 1 } // only the chrome shows it: the last light over the hills
 pigment { gradient y color_map { [0 rgb <.05,.06,.09>] [.02 rgb <.06,.06,.10>] [.03 rgb <1.5,.85,.55>] [.14 rgb <.75,.50,.55>] [.36 rgb <.20,.22,.38>] [.7 rgb <.06,.08,.16>] } scale 90 } }
Neglect(.6, .4) Focus(1.05, 3) LightPool(<.16,.5,.45>, .52, <1.12,1.06,.98>, <.66,.70,.82>)
HotspotArea("scene2Trunk", <-.54,.47,.06>, <.54,.75,.88>)
HotspotGrown("scene2Cables", object { JumperCable }, .01)
HotspotGrown("scene2Case", object { AnyCrate(.36,.17,.20,3) rotate y*-4 translate <.13,.47,.66> }, .01)
HotspotGrown("scene2Drawing", box { <-.09,0,-.06>, <.09,.004,.06> rotate y*12 translate <.37,.641,.77> }, .005)
HotspotGrown("scene2Thermos", cylinder { 0, z*.26, .038 rotate y*5 translate <.455,.513,.28> }, .015)
HotspotGrown("scene2Gloves", box { <-.385,.57,.145>, <-.135,.60,.30> }, .01)
