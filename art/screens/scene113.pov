/* bake
scene113
scene113_coin  on scene113  Dollar=1
*/
// Screen 113: the wallet, among what its owner was eating.
#declare Wallet = 1;
#include "mess_hall.inc"
View(Placed(<.02,.30,-.25>,WalletAt), Placed(<.01,0,.015>,WalletAt), 52)
MessHall()
#declare LampColor = <1,.76,.48>; Called("table") Shine(Placed(<-.5,.34,.10>,WalletAt), 2.1, .6)
#declare LampColor = <.35,.55,.70>; Shine(Placed(<.5,.4,-.2>,WalletAt), .25, .7)
Hotspot("scene113Wallet", object { OpenWallet transform WalletAt })
HotspotGrown("scene113Coin", object { CoinThing transform WalletAt }, .015)
