/* bake
scene113
scene113_coin  on scene113  Dollar=1
*/
// Screen 113: the wallet, among what its owner was eating.
#declare Wallet = 1;
#include "mess_hall.inc"
#include "wallet_table.inc"
// From so near one sees what is in it, and that it is thin: one soft skin with a fold, a pocket that bulges over the cards, and a window
// for the photograph. All of it is one height over the table, in metres
#declare SheetRim = function(x,z,a,b,r) { r-sqrt(pow(max(0,abs(x)-a+r),2)+pow(max(0,abs(z)-b+r),2)) } // how far inside a rounded sheet of half-widths a, b
#declare SoftRise = function(d,h,w) { h*sqrt(max(0,1-pow(1-min(1,max(0,d/w)),2))) } // a soft edge, H high and W wide
#declare SkinWaves = function(x,z) { .0010*f_noise3d(x*45,1,z*45)+.0005*f_noise3d(x*150,2,z*150) }
#declare CardBulge = function(x,z) { SoftRise(SheetRim(x-.056,z+.004,.046,.034,.006),.0030,.009) }
#declare PocketRim = function(x,z) { SheetRim(x-.055,z+.0015,.0485,.0395,.006) } // open above, where it is cut off
#declare FrameRim = function(x,z) { SheetRim(x+.055,z+.002,.0490,.0380,.005) }
#declare WindowRim = function(x,z) { SheetRim(x+.055,z+.002,.0388,.0270,.002) }
#declare SkinSeam = function(x,z) { // sunk where the thread pulls
 (.0009*exp(-pow((PocketRim(x,z)-.0030)/.0010,2))*(z<.018)+.0006*exp(-pow((z-.0152)/.0010,2)))*(x>0)+.0009*exp(-pow((FrameRim(x,z)-.0030)/.0010,2))*(x<0)
}
#declare SkinY = function(x,z) {
 SoftRise(SheetRim(x,z,.109,.0455,.009),.0034,.0030)+SkinWaves(x,z)-.0025*(SheetRim(x,z,.109,.0455,.009)<.00005)
 +(.0030+.0009*sin(z*260+3*sin(z*90)))*exp(-pow((x+.0012*sin(z*70))/.0052,2))-.0007*exp(-pow((abs(x)-.0095)/.0022,2))
 +(x>0)*(z<.018)*(SoftRise(PocketRim(x,z),.0022,.0022)+CardBulge(x,z))
 +(x<0)*(SoftRise(FrameRim(x,z),.0046,.0030)-SoftRise(WindowRim(x,z),.0030,.0016))-SkinSeam(x,z)
}
#declare SoftCalf = texture {
 pigment {
  average
  pigment_map {
   [1.5 bozo turbulence .8 octaves 5 scale .035 color_map { [.25 rgb <.070,.024,.009>] [.6 rgb <.125,.046,.017>] [.85 rgb <.19,.085,.036>] }]
   [1 granite scale .012 color_map { [.2 rgb <.075,.026,.010>] [.8 rgb <.165,.066,.027>] }]
  }
 }
 normal { average normal_map { [1 crackle .35 scale .0016] [1 wrinkles .35 scale .012] } }
 finish { diffuse .85 specular .16 roughness .07 }
}
#macro Stitches(A, B, N) // thread that sinks into the skin
 #for (I,0,N-1)
  #local P = A+(B-A)*(I+.5)/N; #local D = vnormalize(B-A);
  sphere {
   0, 1 scale <.00155,.00055,.00048> rotate y*(-degrees(atan2(D.z,D.x))+7)
   translate <P.x,SkinY(P.x,P.z)+.0002,P.z>
  }
 #end
#end
#declare OpenWallet = union {
 #local N = 250; #local M = 106; #local Skin = array[N+1][M+1];
 #for (J,0,N) #for (I,0,M) #local X = (J/N*2-1)*.1092; #local Z = (I/M*2-1)*.0457; #local Skin[J][I] = <X,SkinY(X,Z),Z>; #end #end
 object { Net(Skin, N, M) texture { SoftCalf } }
 union {
  Stitches(<.0125,0,-.0380>, <.0985,0,-.0380>, 24) Stitches(<.0125,0,.0152>, <.0985,0,.0152>, 24)
  Stitches(<.1005,0,-.0350>, <.1005,0,.0130>, 14)
  Stitches(<-.0980,0,-.0370>, <-.0120,0,-.0370>, 24) Stitches(<-.0980,0,.0330>, <-.0120,0,.0330>, 24)
  Stitches(<-.1010,0,-.0340>, <-.1010,0,.0300>, 18) Stitches(<-.0090,0,-.0340>, <-.0090,0,.0300>, 18)
  pigment { rgb <.36,.22,.085> } finish { diffuse .85 }
 }
 object { Decal("wallet_photo.svg", .082, .058) rotate x*90 translate <-.055,.0064,-.002> }
 object { Label(31, .05, .03) rotate x*90 rotate y*5 translate <.014,.0072,.012> }
 object { Label(20, .034, .034) rotate x*90 rotate -y*7 translate <.064,.0078,.004> }
 object { Label(25, .09, .03) rotate x*90 rotate -y*4 translate <.008,.0050,.024> }
}
// Struck flat, as money is
#declare CoinThing = union {
 object { Item_dollarcoin1 translate -y*.0135 }
 cylinder { -z*.0032, 0, .0104 // tarnished between the figures, which thumbs kept bright
  pigment { bozo turbulence .8 octaves 4 scale .004 color_map { [.2 rgb <.085,.048,.012>] [.8 rgb <.20,.115,.028>] } }
  finish { diffuse .7 specular .5 roughness .05 metallic }
 }
 object { Letters("$1", .0112, .0030) translate -z*.0047 pigment { rgb <.86,.60,.20> } finish { diffuse .75 specular .9 roughness .03 metallic } }
 rotate x*90 scale <1,.42,1> rotate y*-5 scale 1.25
 translate <.054,SkinY(.054,-.012)+.0012,-.012>
}
View(Placed(<.02,.25,-.25>,WalletAt), Placed(<.012,0,.03>,WalletAt), 54)
Neglect(.45, .2) LightPool(Placed(<.01,0,0>,WalletAt), .22, <1.12,1.08,1.03>, <.60,.62,.85>) Focus(.24, .52)
MessHall()
// The table top from near: fine scratches, crumbs
box {
 <-2.044,TableY-.001,5.8>, <-1.156,TableY+.0002,6.69>
 pigment {
  average
  pigment_map {
   [3 bozo turbulence .6 octaves 3 scale .22 color_map {
    [.2 rgb TableRed*.60] [.8 rgb TableRed*.78]
   } ] [1 granite scale .006 color_map { [.2 rgb TableRed*.55] [.8 rgb TableRed+.03] }]
  }
 }
 finish { diffuse .8 specular .35 roughness .012 reflection { .01, .10 fresnel off } }
}
object { EdgeWear(.888, .89, 0) rotate x*90 translate <-1.6,TableY+.0002,6.245> }
union {
 #local S = seed(5);
 #for (I,0,60)
  union { // torn, not cut
   #for (K,0,4) sphere { .55*<rand(S)-.5,rand(S)*.7,rand(S)-.5>*1.6, .22+.24*rand(S) scale <1,.6+.4*rand(S),1> } #end
   normal { granite .6 scale .5 } scale .0009+.0040*pow(rand(S),3) rotate y*360*rand(S)
   translate <.02,.001,.085>+<.2*(rand(S)-rand(S)),0,.06*(rand(S)-rand(S))>
   pigment { rgb <.55,.36,.15>*(.6+.6*rand(S)) }
  }
 #end
 transform WalletAt }
RoundTheWallet()
#declare LampColor = <1,.76,.48>; Called("table") Shine(Placed(<-.5,.34,.10>,WalletAt), 2.1, .6)
#declare LampColor = <.62,.70,.78>; Shine(Placed(<.4,.35,-.2>,WalletAt), .6, .7)
Hotspot("scene113Wallet", object { OpenWallet transform WalletAt })
HotspotGrown("scene113Coin", object { CoinThing transform WalletAt }, .015)
Hotspot("scene113Photo", box { <-.096,.005,-.031>, <-.014,.007,.027> transform WalletAt })
Hotspot("scene113Papers", box { <.010,.005,.019>, <.100,.006,.054> transform WalletAt })
