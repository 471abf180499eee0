/* bake
scene6_ice      Current=1
scene6_closed   Current=1 Lid=1
scene6_open     Current=1 Lid=2
scene6_pipe     on scene6_open  Pipe=1
scene6_grease   on scene6_open  Grease=1
scene6_blowtorchanim_sheet  on scene6_ice  lamp torch bare  sprite 40 407x242 Time=0..1
*/
// Screen 6: before the cabinet in the tunnel.
#include "tunnel_near.inc"
View(<-.45,1.3,3.05>, <1.6,.93,3.05>, 62)
// Clear ice lies over the cabinet's face, round and smooth. RimeOver grew in from the rim, which is thick and uneven, and icicles hang from it
#macro IceAt(U, V) // U and V from -1 to 1: the face, and from .72 on the rim, which turns back to the rock
 #local T = max(.0001,max(abs(U),abs(V))); #local D = <U,V,0>/T; #local D = D/pow(pow(abs(D.x),5)+pow(abs(D.y),5),.2);
 #local A = 2.0*max(0,(T-.72)/.28); #local Out = D*<.655,.515,0>*(1+.07*(f_noise3d(D.x*2.1+3,D.y*2.1,2)-.5));
 #local Q = <.55,.41,-.125>+Out*(select(-A, .80+.20*sin(A), .80*T/.72))+z*.24*(1-cos(A));
 #local Rim = min(1,max(0,(T-.50)/.36)); #local Rim = Rim*Rim*(3-2*Rim);
 (Q+(D*sin(A)*<1,1,0>-z*cos(A))*(.036*(f_noise3d(Q.x*3,Q.y*2.6,8)-.5)+Rim*(.13*(f_noise3d(Q.x*4.2,Q.y*4.2,Q.z*3+5)-.5)+.075*(f_noise3d(Q.x*13,Q.y*7,Q.z*9)-.5)+.030*(f_noise3d(Q.x*31,Q.y*17,Q.z*20)-.5)+.02)))
#end
#declare RimeOver = function(x,y,z) { // grown in feathers
 min(.99,max(0,1.5*pow(pow(abs(x-.55)/.60,5)+pow(abs(y-.41)/.47,5),.55)-.30+.42*(f_noise3d(x*6,y*5,1)-.5)+.75*(abs(f_noise3d(x*17+3*f_noise3d(x*9,y*9,5),y*14,4)-.5)-.12)+.25*(f_noise3d(x*120,y*90,2)-.5)
  +.42*max(0,1-IceCracks(x*.62,y*.62,0)*115)*min(1,max(0,f_noise3d(x*2.6,y*2.6,7)*5-2.3))))
}
#declare IceBlock = union { #local N = 171; #local P = array[N+1][N+1];
 #for (J,0,N) #for (I,0,N) #local P[J][I] = IceAt(I/N*2-1, J/N*2-1); #end #end
 object { Net(P, N, N)
  pigment { function { RimeOver(x,y,z) }
   color_map { [.05 rgbt <.16,.42,.60,.94>] [.35 rgbt <.22,.44,.66,.74>] [.62 rgbt <.22,.40,.66,.34>] [.95 rgbt <.34,.50,.78,.04>] } }
  normal { function { RimeOver(x,y,z) } normal_map { [.3 bumps 0] [.8 average normal_map { [1 granite .35 scale .16] [1 wrinkles .45 scale .035] }] } }
  finish { diffuse .8 specular 1.1 roughness .004 emission <.010,.03,.06>*(strcmp(Alone,"")=0) }
 }
 #local S = seed(11);
 union { // air that froze in it
  #for (I,0,39) #local At = <.16+.22*mod(I*3,5)+.10*(rand(S)-.5)*(1+rand(S)),.16+.5*rand(S),-.075-.035*rand(S)>; #local R = .0011+.0022*pow(rand(S),3);
   sphere { 0, R scale <1,1.2+1.6*rand(S),.6> translate At } #end
  pigment { rgbt <.40,.62,.74,.80> } finish { diffuse .8 specular .6 roughness .02 }
 }
 #for (I,0,18) // they grow where the rim is thickest, in groups
  #local U = Chosen(array[7] { -.66, -.57, -.30, -.05, .10, .48, .64 }, mod(I,7))+.10*(rand(S)-.5); #local L = .07+.40*pow(rand(S),2.2); #local R = .010+.042*L;
  #local Root = IceAt(U, -.88+.04*rand(S))+<0,.035,.03>; #local Bow = .14*L*(rand(S)-.5); #local Ring = array[25][13];
  #for (J,0,24) #local H = J/24; #local Thick = R*(1-H)*(1+.42*(f_noise3d(H*L*55,I*3,2)-.5))+R*1.3*exp(-H*L*30)*(1-H)+.0006; #local Thick = Thick*min(1,.15+H*L/.03);
   #for (K,0,12) #local Ring[J][K] = Root+<Bow*sin(H*3)+Thick*cos(K*pi/6),-H*L,Thick*sin(K*pi/6)>; #end #end
  object { Net(Ring, 24, 12) pigment { gradient y color_map { [0 rgbt <.22,.44,.76,.50>] [1 rgbt <.28,.46,.76,.05>] } scale L*1.3 translate y*(Root.y-L*1.2) }
   finish { diffuse .8 specular 1 roughness .004 } }
 #end
 no_radiosity no_shadow }
#declare Beside = union { // boards hold the rock back; somebody dug here, and gave up
 object { Lagging(1.05, 9, 4) scale <-1,1,1> translate <-.20,-.55,.20> } object { Lagging(1.3, 9, 9) translate <1.30,-.55,.20> }
 union { #declare WoodTint = Timber*.9; Board(<-.56,-.55,.06>, <-.42,2.2,.19>) Board(<1.58,-.55,.06>, <1.72,2.2,.19>) }
 union {
  #for (I,0,1)
   cylinder { <.22+I*.12,.78,.26>, <.22+I*.12,2.3,.26>, .024 }
   object { Clamp(.024) rotate z*90 translate <.22+I*.12,1.02,.26> }
  #end
  texture { Steel }
 }
 object { Icicles(.30, 13, 3) translate <.14,1.40,.22> }
 object { Icicles(1.0, 16, 8) translate <1.2,1.16,.17> }
 object { Icicles(.9, 12, 6) translate <-1.05,1.14,.17> }
 #local Blade = array[17][13]; // a shovel: hollow, round towards its tip, with a socket that clasps the shaft
 #for (J,0,16) #for (I,0,12) #local T = I/6-1; #local H = J/16; #local W = .115*min(1,pow(H*1.9,.55)); #local Blade[J][I] = <T*W,.31*H,.035*T*T-.018*H>; #end #end
 union {
  union { object { Net(Blade, 16, 12) } cone { <0,.24,0>, .012, <0,.42,0>, .023 } FinePaint(<.11,.115,.12>) }
  cylinder { y*.41, y*1.22, .017 texture { Wood rotate z*90 } } cylinder { <-.06,1.22,0>, <.06,1.22,0>, .016 texture { Wood } }
  rotate <12,-16,-5> translate <1.36,-.50,-.16>
 }
 object { HungCoil(.14, texture { Sackcloth }) translate <-.49,.86,.06> } }
#declare Ahead = Placed(<.55,.45,-.15>, CabinetAt);
#if (Bare) Torch(Ahead+<-.35,-.15,-.32>, Ahead, Time) #else Tunnel() object { Beside transform CabinetAt } #end
#if (Far & Lid=0) object { IceBlock transform CabinetAt } #end // or the mist behind the ice would show the cabinet's outline
RoadLamp(0, 1.7)
#declare LampColor = <.35,.6,1>; Shine(<.2,1.3,1.3>, 1.1, 1.6) // from the mouth
Neglect(.45, .6) LightPool(Placed(<.55,.4,-.1>, CabinetAt), .95, <1.15,1.1,1.05>, <.80,.86,1>)
Hotspot("scene6_blowtorchanim_sheet", sphere { Ahead+<-.1,-.05,-.1>, .27 })
Hotspot("scene6Cabinet", object { Cabinet transform CabinetAt })
HotspotGrown("scene6Pipe", object { CabinetPipe transform CabinetAt }, .008)
HotspotGrown("scene6Grease", object { CabinetGrease transform CabinetAt }, .008)
