/* bake
folder scenes/scene275_assets
scene275
scene275_rail  on scene275  Rail=1
*/
// Screen 275: the light box. The game hangs the films on it and pushes them along below the rail.
#include "medical_cabinets.inc"
#ifndef (Rail) #declare Rail = 0; #end
View(<0,0,-7>, <0,0,0>, 8.17)
box { <-1,-1,.06>, <1,1,.08> SquareTiles(<.30,.46,.40>, .11) }
object { XrayBox(1, -1) } #if (Rail) object { XrayRail() no_shadow no_radiosity } #end
#declare LampColor = <1,.9,.72>; Shine(<-.6,.9,-1.2>, .55, 1.5) #declare LampColor = Cold; Shine(<.3,-.42,-.6>, .35, .6)
HotspotArea("scene275Box", <-.475,-.15,-.002>, <.475,.2,0>)
HotspotArea("scene275Switches", <-.42,-.212,-.036>, <.44,-.156,-.035>)
HotspotArea("scene275Glass", <-.06,-.305,-.05>, <.30,-.240,-.049>)
HotspotFlat("film", <XraySlots[0]-XrayFilmSize.x/2,XrayFilmsTop-XrayFilmSize.y,-.002>, <XraySlots[0]+XrayFilmSize.x/2,XrayFilmsTop,-.001>)
