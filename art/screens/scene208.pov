/* bake
scene208
scene208_flask       on scene208  FlaskIn=3
scene208_traypiece1  on scene208  Lump=1
scene208_scalepiece1 on scene208  Lump=1 OnPan=1
scene208_traypiece2  on scene208  Lump=2
scene208_scalepiece2 on scene208  Lump=2 OnPan=1
scene208_traypiece3  on scene208  Lump=3
scene208_scalepiece3 on scene208  Lump=3 OnPan=1
scene208_traypiece4  on scene208  Lump=4
scene208_scalepiece4 on scene208  Lump=4 OnPan=1
scene208_traypiece5  on scene208  Lump=5
scene208_scalepiece5 on scene208  Lump=5 OnPan=1
scene208_traypiece6  on scene208  Lump=6
scene208_scalepiece6 on scene208  Lump=6 OnPan=1
scene208_light1      on scene208  lamp shelf *.6
*/
// Screen 208: the balance (190), under shelves of brown glass.
#declare LampPower = 0; #declare PendantPower = .8;
#include "balance_near.inc"
View(Placed(<.62,1.50,-2.05>, ScalesAt), Placed(<1.14,1.38,0>, ScalesAt), 66)
ChemMood(Placed(<1.3,1.25,-.3>, ScalesAt), 1.05, .6)
ChemRoom() object { Weighing }
Hotspot("scene208Shelf1", object { ChemShelf1 transform ScalesAt })
Hotspot("scene208Shelf2", object { ChemShelf2 transform ScalesAt })
Hotspot("scene208Cupboards", box { <0,0,-.75>, <ScalesW,.88,-.69> transform ScalesAt })
HotspotGrown("scene208Flask", object { LabFlask(0) translate ShelfFlask transform ScalesAt }, .01)
HotspotGrown("scene208to190", union { object { BalanceThing } object { TrayThing } }, .01)
ReadoutDigits()
