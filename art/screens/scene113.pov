/* bake
scene113
scene113_coin  on scene113  Dollar=1
*/
// Screen 113: the wallet, among what its owner was eating.
#declare Wallet = 1;
#include "mess_hall.inc"
// from so near one sees what is in it
#declare OpenWallet = union {
 object { WalletHalf }
 cylinder { <-.002,.0035,-.045>, <-.002,.0035,.045>, .0048 texture { Calf } }
 union { object { WalletHalf scale <-1,1,1> } object { Decal("wallet_photo.svg", .082, .058) rotate x*90 translate <-.055,.0088,-.002> }
  #for (S,-1,1,2)
   Block(<-.099,.005,S*.031-.005>, <-.011,.0102,S*.031+.001>, .001)
   Block(<S*.042-.058,.005,-.036>, <S*.042-.052,.0101,.032>, .001)
  #end
  texture { Calf } rotate -z*1.6 translate -x*.004
  }
 object { Label(31, .05, .03) rotate x*90 rotate y*5 translate <.014,.0072,.012> }
 object { Label(20, .034, .034) rotate x*90 rotate -y*7 translate <.064,.0078,.004> }
 object { Label(25, .09, .03) rotate x*90 rotate -y*4 translate <.008,.003,.024> }
 #for (I,0,15) cylinder { <.010+I*.006,.0088,.0145>, <.0135+I*.006,.0088,.0145>, .0006 pigment { rgb <.62,.42,.18> } } #end }
View(Placed(<.02,.25,-.25>,WalletAt), Placed(<.012,0,.03>,WalletAt), 54)
Neglect(.45, .2) LightPool(Placed(<.01,0,0>,WalletAt), .22, <1.12,1.08,1.03>, <.60,.62,.85>) Focus(.24, .52)
MessHall()
// The table top from near: fine scratches, a cup's ring, crumbs
box {
 <-2.044,TableY-.001,5.8>, <-1.156,TableY+.0002,6.69>
 pigment {
  average
  pigment_map {
   [3 bozo turbulence .6 octaves 3 scale .22 color_map {
    [.2 rgb TableRed*.74] [.8 rgb TableRed*.92]
   } ] [1 granite scale .006 color_map { [.2 rgb TableRed*.55] [.8 rgb TableRed+.03] }]
  }
 }
 finish { diffuse .8 specular .35 roughness .012 reflection { .01, .10 fresnel off } }
}
object { EdgeWear(.888, .89, 0) rotate x*90 translate <-1.6,TableY+.0002,6.245> }
union {
 object { Decal("cup_ring.svg", .085, .085) rotate x*90 translate <.155,.0006,-.03> }
 object { Decal("cup_ring.svg", .08, .08) rotate z*140 rotate x*90 translate <-.15,.0006,.09> }
 #local S = seed(5);
 #for (I,0,60)
  object {
   Chunk(mod(I,8)) scale .001+.005*pow(rand(S),3) rotate y*360*rand(S)
   translate <.02,.001,.085>+<.2*(rand(S)-rand(S)),0,.06*(rand(S)-rand(S))>
   pigment { rgb <.55,.36,.15>*(.6+.6*rand(S)) }
  }
 #end
 transform WalletAt }
union { // whoever sat opposite folded a napkin and bit off a corner of the bread
 union {
  #for (I,0,2) Block(<-.115+I*.004,I*.0016,-.07+I*.003>, <.115-I*.002,I*.0016+.0015,.07>, .0007) #end
  texture {
   pigment {
    gradient z
    color_map { [.12 rgb <.40,.38,.31>] [.12 rgb <.10,.16,.25>] [.20 rgb <.10,.16,.25>] [.20 rgb <.40,.38,.31>] }
    scale .142 translate -z*.07
   }
   normal { quilted .1 scale .003 }
   finish { diffuse .85 }
  }
 }
 difference {
  union {
   object { Block(<-.052,0,-.045>, <.052,.014,.045>, .006) Matt(<.24,.10,.03>) }
   object {
    Block(<-.046,.004,-.039>, <.046,.0146,.039>, .005)
    pigment { granite scale .03 color_map { [.2 rgb <.36,.25,.12>] [.7 rgb <.58,.46,.28>] } }
    normal { granite .4 scale .02 }
   }
  }
  #for (I,0,2)
   cylinder { <-.058+I*.017,-1,-.012-I*.017>, <-.058+I*.017,1,-.012-I*.017>, .0145 pigment { rgb <.55,.43,.26> } }
  #end rotate y*-20 translate <.0,.0049,.005>
  }
 rotate y*-14 translate <-1.545,TableY+.0003,6.715> }
#declare LampColor = <1,.76,.48>; Called("table") Shine(Placed(<-.5,.34,.10>,WalletAt), 2.1, .6)
#declare LampColor = <.62,.70,.78>; Shine(Placed(<.4,.35,-.2>,WalletAt), .6, .7)
Hotspot("scene113Wallet", object { OpenWallet transform WalletAt })
HotspotGrown("scene113Coin", object { CoinThing transform WalletAt }, .015)
