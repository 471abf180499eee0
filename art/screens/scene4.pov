/* bake
scene4_lightsoff
scene4_lightsoff_wrench   on scene4_lightsoff  Wrench=1
scene4_spark              on scene4_lightsoff  lamp spark unlit
scene4_sparkanim__sheet   on scene4_lightsoff  lamp arcs bare  sprite 27 236x253 Time=0..1
scene4_lightson           Current=1 Lid=1
scene4_jumpercables       on scene4_lightson   Jumper=1
scene4_lightson_wrench    on scene4_lightson   Wrench=1
scene4_ice                on scene4_lightson   Lid=0
scene4_cabinet_open       on scene4_lightson   Lid=2
scene4_pipe               on scene4_cabinet_open  Pipe=1
scene4_grease             on scene4_cabinet_open  Grease=1
scene4_lights1            on scene4_lightson   lamp near   *.7
scene4_lights2            on scene4_lightson   lamp middle *.7
scene4_lights3            on scene4_lightson   lamp far    *.7
*/
// Screen 4: in the tunnel's mouth. Left the electrical box (5), right the cabinet (6), ahead the way on (7).
#include "tunnel_near.inc"
#include "clothes.inc"
#declare TunnelRock = RocksOf("tunnel.cave", CoarseStone)
View(<.22,1.5,-1.6>, <-.1,1.2,6>, 74)
// From the side one sees that the ice is a skin: it ran down, thick in front, and ends before the wall
#declare IceBlock = union { #local NX = 150; #local NY = 110;
 #macro Rise(A) (select(A-.9, 0, select(A-1.12, pow(sin((A-.9)/.22*pi/2),2), 1))) #end
 #local P = array[NY+1][NX+1];
 #for (J,0,NY)
  #for (I,0,NX)
   #local U = (I/NX*2-1)*1.75; #local V = (J/NY*2-1)*1.75; #local Back = .45*max(0,max(abs(U),abs(V))-1);
   #local SU = Rise(abs(U)); #local SV = Rise(abs(V));
  #local Along = U*.55+Back*(abs(U)>1)*3; #local Ran = .62*f_noise3d(Along*9+5,V*1.1,2)+.38*f_noise3d(Along*24,V*2.2,6); // in runs, from above to below
  #local Thick = .105*Ran-.012+.03*(V<-.7)*SV-.17*pow(Back/(.30+.16*f_noise3d(Along,V*5,9)+.25*(V>1)),3);
  #local P[J][I] = <.55,.40,-.085>+<.50*max(-1,min(1,U)),.36*max(-1,min(1,V)),Back>+vnormalize(<SU*select(U,-1,1),SV*select(V,-1,1),-(1-max(SU,SV))-.0001>)*(.05+Thick);
  #end #end
 mesh2 { vertex_vectors { (NX+1)*(NY+1) #for (J,0,NY) #for (I,0,NX) , P[J][I] #end #end }
  normal_vectors {
   (NX+1)*(NY+1)
   #for (J,0,NY)
    #for (I,0,NX)
     , vnormalize(vcross(P[min(NY,J+1)][I]-P[max(0,J-1)][I], P[J][min(NX,I+1)]-P[J][max(0,I-1)])+<0,0,-.0000001>)
    #end
   #end
  }
  face_indices { 2*NX*NY #for (J,0,NY-1) #for (I,0,NX-1) #local K = J*(NX+1)+I; , <K,K+1,K+NX+1>, <K+1,K+NX+2,K+NX+1> #end #end }
  pigment {
   function {
    min(.99,.30*pow((y-.41)/.44,6)+.16+.42*f_noise3d(x*5+z*5,y*1.6,z*3)+.16*f_noise3d(x*90,y*90,z*90)+.3*max(0,1-IceCracks(x+z,y,0)*45)*f_noise3d(x*4,y*4,z*4))
   }
   color_map { [.15 rgbt <.10,.30,.70,.78>] [.42 rgbt <.20,.42,.76,.50>] [.85 rgbt <.40,.56,.78,.06>] } } normal { granite .1 scale .05 } finish { Frosty } }
 object { IceDrips scale <1,.42,1> } // short, or they would hide what the cabinet stands on
 #local S = seed(12);
 #for (I,0,15)
  #local L = .04+.11*pow(rand(S),2);
  cone {
   <-.02-.03*rand(S),.02,-.06+.34*I/15>, .010+.05*L, <-.035,.02-L,-.06+.34*I/15>, .001
   pigment { rgbt <.22,.42,.70,.35> }
   finish { Frosty specular 1 }
  }
 #end
 no_radiosity no_shadow }
// Snow lies thick up to its edge, heaped against the ledge; what the wind carried further lies between rails and sleepers
#declare Thin = function(x,z) { .55*f_noise3d(x*2.1,3,z*1.5)+.32*f_noise3d(x*5.5,1,z*4)+.13*f_noise3d(x*13,6,z*11) }
#declare Heaped = function(x,z) { .44*pow(max(0,1-pow((x-1.72)/.66,2)-pow((z-1.05)/1.05,2)),.8) }
#declare Depth = function(x,z) {
 max(sqrt(pow(Drifted(x,z),2)+pow(Heaped(x,z),2))-.085+.11*(Thin(x,z)-.5)-.08*max(0,1-pow(x/.8,4)), min(.0065,.25*(Thin(x+3,z)-.540-.045*max(0,z-.2))))
}
#declare Lip = function(d) { select(d, 0, .07*sqrt(1-pow(1-min(1,d/.045),2))+.9*max(0,d-.02)) } // round, like the edge of a cushion
#declare BlownIn = height_field {
 function 800, 1040 { min(1,Lip(Depth(x*4-2,4.4-5.2*y))*(1.15+.3*f_noise3d(x*30,y*16,4)+.10*f_noise3d(x*110,y*80,4))) } smooth
 scale <4,1,5.2> translate <-2,-.03,-.8>
 pigment { granite scale .012 color_map { [.3 rgb <.33,.43,.60>] [.7 rgb <.41,.50,.66>] } }
 normal { average normal_map { [1 granite .3 scale .3] [.6 bumps .5 scale .010] } } finish { Frosty specular .1 }
}
#declare Powder = union { }
// Turned to whoever comes in, or one would see but its end
#declare WrenchThing = object { PipeWrench rotate x*48 rotate y*62 scale 1.12 translate <1.06,-.485,.10> }
#if (Bare) SparkShower(.45)
#else
 Tunnel() TunnelMouth()
#end
Neglect(.45, 1) AirGlow(LanternAt, .5, Flame*.3)
Called("near")   RoadLamp(0, 1.6)
Called("middle") RoadLamp(1, 3.6)
Called("far")    RoadLamp(2, 3.6)
Called("far")    RoadLamp(3, 4)
Hotspot("scene4_sparkanim__sheet", sphere { GapAt-y*.1, .5 })
HotspotArea("scene4Darkness", <-1.5,0,6>, <1.5,2.9,6.1>)
HotspotGrown("scene4to5", union { object { Fusebox } object { TornWire } object { ToolCrate } transform BoxAt }, .005)
HotspotGrown("scene4to6", object { Cabinet transform CabinetAt }, .01)
HotspotArea("scene4to7", <-1.1,0,9>, <1.1,2.6,9.1>)
