/* bake
folder scenes/scene190_assets
scene190
scene190_piece_tray1  on scene190  Lump=1
scene190_piece_scale1 on scene190  Lump=1 OnPan=1
scene190_piece_tray2  on scene190  Lump=2
scene190_piece_scale2 on scene190  Lump=2 OnPan=1
scene190_piece_tray3  on scene190  Lump=3
scene190_piece_scale3 on scene190  Lump=3 OnPan=1
scene190_piece_tray4  on scene190  Lump=4
scene190_piece_scale4 on scene190  Lump=4 OnPan=1
scene190_piece_tray5  on scene190  Lump=5
scene190_piece_scale5 on scene190  Lump=5 OnPan=1
scene190_piece_tray6  on scene190  Lump=6
scene190_piece_scale6 on scene190  Lump=6 OnPan=1
*/
// Screen 190: the balance. The game draws its digits.
#declare HoodPower = 0; #declare LampPower = 0; #declare PendantPower = 0; // too far away
#include "balance_near.inc"
View(Placed(<.10,.47,-.54>, BalanceAt), Placed(<.15,.07,.02>, BalanceAt), 66)
ChemMood(Placed(<.17,.05,0>, BalanceAt), .40, .3)
ChemRoom() object { Weighing }
#declare LampColor = <.5,.75,1>; Gleam(Placed(<.75,.4,-.3>, BalanceAt), Placed(<.2,0,0>, BalanceAt), .9, 50)
Hotspot("scene190ScaleButton", box { <-.17,PanTop,-.13>, <.17,PanTop+.03,.12> transform BalanceAt })
Hotspot("scene190TrayButton", object { TrayThing })
#for (K,1,6) HotspotGrown(concat("scalepiece",str(K,0,0)), LumpAt(K, 1), .01) HotspotGrown(concat("traypiece",str(K,0,0)), LumpAt(K, 0), .01) #end
ReadoutDigits()
