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
CarBumpers(Snow)
plane { y, 0 texture { Snow } }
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
// What is in it, from near: a ribbed mat between pressed sides, the spare wheel, a rug and a flask for the night
union {
 box { <-.53,.47,.06>, <.53,.4705,.89> }
 #for (I,0,34) Block(<-.515+I*.03,.465,.08>, <-.503+I*.03,.4745,.87>, .003) #end
 pigment { granite scale .2 color_map { [0 rgb .018] [1 rgb <.045,.04,.035>] } }
 finish { specular .1 }
}
union { box { <-.53,.47,.886>, <.53,.93,.89> } #for (I,0,5) Block(<-.47+I*.166,.54,.874>, <-.36+I*.166,.87,.89>, .012) #end
 #for (S,-1,1,2)
  box { <S*.527,.47,.06>, <S*.53,.93,.89> }
  #for (I,0,2) Block(<S*.527-.012,.54,.14+I*.25>, <S*.527+.012,.87,.32+I*.25>, .011) #end
 #end
 FinePaint(<.075,.022,.018>)
 }
// The bodywork closes round the opening's corners, and one rubber seal runs along its sides, down to the sill and across
#for (S,-1,1,2) intersection { object { CarBody } box { <min(S*.524,S*.60),.58,-.1>, <max(S*.524,S*.60),1.2,.085> }
 pigment { rgb <.20,.04,.03> } finish { diffuse .7 specular .5 roughness .02 } } #end
#local Seal = array[7] { <.545,.957,.92>, <.545,.955,.50>, <.545,.953,.13>, <.538,.925,.046>, <.524,.86,.034>, <.517,.800,.046>, <.478,.771,.068> }
sphere_sweep { cubic_spline 16, <-.545,.957,1>, .0165 #for (I,0,6) Seal[I]*<-1,1,1>, .0165 #end #for (I,6,0,-1) Seal[I], .015 #end <.545,.957,1>, .0165 tolerance .01 texture { BlackRubber } }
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
 #for (S,-1,1,2) sphere { 0, 1 scale <.16,.05,.80> translate <S*.76,.935,.62> texture { Snow } } #end
 // what the lid let slide lies on the sill and melts at its rim
 #local Left = function(x,z) { .80-x*x-.35*z*z+.22*(f_noise3d(x*2.4+4,z*1.2,3)-.5)+.30*(f_noise3d(x*7,z*2.2,7)-.5)+.10*(f_noise3d(x*19,z*5,2)-.5) }
 #local N = 200; #local M = 48; #local P = array[M+1][N+1];
 #for (J,0,M) #for (I,0,N)
  #local X = 2.4*I/N-1.2; #local Z = 2.4*J/M-1.2; #local H = max(-.15,Left(X,Z));
  #local P[J][I] = <-.31+.165*X,.7645+select(H,.3*H,.021*(1-exp(-H/.30))*(.8+.4*f_noise3d(X*3,Z,5))),.0385+.0262*Z>;
 #end #end
 object { Net(P, M, N) pigment { gradient y scale .012 translate y*.7648 color_map { [0 rgbt <.42,.52,.64,.8>] [.25 rgbt <.60,.68,.78,.25>] [.6 rgb <.74,.80,.88>] [.999 rgb <.78,.84,.91>] } }
  normal { bumps .15 scale .008 } finish { diffuse .85 specular .25 roughness .02 } #if (Far) no_image #end }
}
object { Blot(.24, <.010,.011,.014>, .5, 2) translate <.40,.4756,.15> } // what fell in has melted: the mat is damp
// Gloves of soft leather, thrown down empty: flat, their fingers bent, their cuffs open
#macro Finger(X, Y, KneeX, KneeY, TipX, TipY) max(Limb(x,y,X,Y,KneeX,KneeY,.0122,.0112), Limb(x,y,KneeX,KneeY,TipX,TipY,.0112,.0095)) #end
#declare EmptyFingers = function { max(max(Finger(-.033,.126,-.047,.160,-.039,.186), Finger(-.0125,.134,-.023,.176,-.009,.203)),
 max(Finger(.0105,.134,.014,.178,.029,.204), Finger(.031,.126,.047,.158,.051,.186))) }
#declare EmptyHand = function { Joined(Joined(Limb(x,y,0,-.03,0,.058,.043,.034), Limb(x,y,-.002,.074,-.002,.114,.037,.043),.0002),
 max(Limb(x,y,.018,.058,.052,.092,.019,.0145), Limb(x,y,.052,.092,.050,.126,.0140,.0105)), .00003) }
#declare EmptyGlove = function(x,y) { min(.0085*(1-exp(-max(-.0001,max(EmptyFingers(x,y,0),EmptyHand(x,y,0)))/.00005))
 +.0052*(Crease(x*30+y*12,y*26,4)-.42)*Upto(.135-y,.03)*Upto(max(EmptyFingers(x,y,0),EmptyHand(x,y,0))-.0001,.0002)
 +.0030*(Crease(x*20,y*70,6)-.42)*Upto(y-.135,.03)*Upto(EmptyFingers(x,y,0)-.00005,.0001), 5*y) }
#declare LeatherGlove = union { object { CutRelief(EmptyGlove, <-.07,-.004>, <.085,.226>, .020, .0009) }
 torus { .0355,.0021 scale <1,1,.24> translate <0,.003,-.0065> } cylinder { 0, y*.002, .035 scale <1,1,.22> translate <0,.001,-.0065> texture { Dark } } }
union {
 object { LeatherGlove transform Lying rotate y*24 translate <-.365,.5805,.140> }
 object { LeatherGlove scale <-1,1,1> transform Lying rotate <0,0,-2> rotate y*88 translate <-.335,.590,.185> }
 texture { // matt
  pigment { bozo turbulence .8 octaves 5 scale .05 color_map { [.2 rgb <.070,.036,.018>] [.7 rgb <.105,.056,.030>] [.95 rgb <.16,.098,.06>] } }
  normal { average normal_map { [1 crackle .12 scale .004] [1 bumps .12 scale .012] } }
  finish { diffuse .85 specular .05 roughness .15 }
 }
}
#for (S,-1,1,2) // the tail lamps' glass is ribbed, and brightest before its bulb
 object { Block(<-.117,.658,-.010>, <.117,.802,.03>, .02)
  pigment { function { (.30+.70*exp(-(x*x+pow(y-.73,2))/.0022))*(.55+.45*abs(sin(x*260))) }
   color_map { [0 rgb <.03,.001,.001>] [.6 rgb <.20,.006,.004>] [1 rgb <.50,.07,.03>] } }
  finish { diffuse .5 specular .7 roughness .01 emission 1 } translate x*S*.69 }
#end
// The lid's own little lamp, and the dusk
#declare LampColor = <1,.78,.5>;
Gleam(<.1,1.35,.25>, <.04,.5,.5>, 1.7, 62)
#if (!Far) light_source { <-20,45,-50>, rgb <.14,.23,.45> } #end
sky_sphere { pigment { rgb <.02,.035,.07> } }
Neglect(.6, .4) Focus(1.05, 3) LightPool(<.16,.5,.45>, .42, <1.15,1.08,.98>, <.66,.74,.92>)
HotspotArea("scene2Trunk", <-.54,.47,.06>, <.54,.75,.88>)
HotspotGrown("scene2Cables", object { JumperCable }, .01)
HotspotGrown("scene2Case", object { AnyCrate(.36,.17,.20,3) rotate y*-4 translate <.13,.47,.66> }, .01)
HotspotGrown("scene2Drawing", box { <-.09,0,-.06>, <.09,.004,.06> rotate y*12 translate <.37,.641,.77> }, .005)
HotspotGrown("scene2Thermos", cylinder { 0, z*.26, .038 rotate y*5 translate <.455,.513,.28> }, .015)
HotspotGrown("scene2Gloves", box { <-.385,.57,.145>, <-.135,.60,.30> }, .01)
