/* bake
scene221
scene221_redlight            on scene221  Pilot=1
scene221_greenlight          on scene221  Pilot=2
scene221_networkcard_broken  on scene221  Card=1
scene221_networkcard_fixed   on scene221  Card=2
scene221_lighterfluid        on scene221  Fluid=1
scene221_text_*              on scene221  Named=1
scene221_light1              on scene221  lamp desk
scene221_light2              on scene221  lamp aisle
scene221_light3              on scene221  lamp bank
*/
// Screen 221: the server room as one enters: the desk (222), the aisle (226), the bank with the network (223).
#include "servers.inc"
View(<.50,1.50,-2.45>, <.02,1.20,2.2>, 66)
RoomItself() WorkDesk() Bank() Aisle() BehindAisle()
DeskLight(2.6)
Called("aisle") ColdLight(<0,2.2,5.6>, 2.6)
Called("bank") ColdLight(<1.5,2.4,.7>, 1.9)
Hotspot("scene221to222", box { <-3.0,.7,1.9>, <-1.0,1.85,2.3> })
Hotspot("scene221to223", box { <.72,.3,2.15>, <2.88,2.15,2.2> })
HotspotArea("scene221to226", <-.62,0,2.4>, <.62,2.2,2.45>)
