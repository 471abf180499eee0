/* bake
folder scenes/scene275_assets
scene275
scene275_rail  on scene275  Rail=1
*/
// Screen 275: the light box. The game hangs the films on it and pushes them along below the rail.
#declare XrayPower = 1.2; #declare XrayDim = .60; #declare XrayDull = 0; // from so near it dazzles
#include "medical_cabinets.inc"
#ifndef (Rail) #declare Rail = 0; #end
View(<0,-.035,-7>, <0,-.035,0>, 8.17)
LightPool(<0,-.10,0>, .7, <.86,.84,.80>, <.36,.46,.54>)
box { <-1,-1,.06>, <1,-.185,.08> SquareTiles(<.30,.44,.37>, .10) } box { <-2,-.185,.06>, <2,1,.08> OldWall(<.36,.40,.34>) translate x*.45 } // as in the ward

#declare Patch = 1; object { XrayBox(1, -1) } #if (Rail) object { XrayRail() no_shadow no_radiosity } #end
// Its shadow lies on the glass without it too: so the rail's own picture has no bright rim, which would be seen before the films
#local Off = function(X,Y) { min(max(abs(X)-.468,abs(Y-.188)-.0100) #for (I,0,3) , max(abs(X-XraySlots[I])-.030,abs(Y-.185)-.0205) #end ) }
polygon {
 4, <-.49,.14>, <.49,.14>, <.49,.22>, <-.49,.22>
 pigment {
  function { min(.999,max(0,1-max(0,Off(x,y))/.012)) }
  color_map { [0 rgbt <.01,.025,.035,1>] [.3 rgbt <.01,.025,.035,.88>] [.6 rgbt <.01,.025,.035,.55>] [1 rgbt <.01,.025,.035,.02>] }
 }
 finish { diffuse .3 } translate -z*.0012 no_shadow no_radiosity #if (Far) no_image #end
}
#for (S,-1,1,2) #for (T,0,1) object { Screw(.006) translate <S*.489,-.13+T*.35,-.034> } #end #end
#for (S,-1,1,2) object { Block(<S*.38-.005,-.37,-.05>, <S*.38+.005,-.31,.06>, .003) texture { Chrome } } #end
#declare LampColor = Cold;
Shine(<0,.5,-.25>, .5, .5)
#if (LampOn) // so near, wider lamps would speckle the tiles below the box
 light_source {
  <.85,-.05,-.6>, rgb <.92,.90,.80>*1.7 spotlight point_at <.15,-.27,0> radius 8 falloff 42 fade_distance .95 fade_power 2 Wide(x*.025, y*.025, 4, 4)
 }
 light_source { <-.6,-.2,-.4>, rgb Cold*.6 fade_distance .45 fade_power 2 Wide(x*.05, z*.05, 4, 4) }
#end
HotspotArea("scene275Box", <-.475,-.15,-.002>, <.475,.2,0>)
HotspotArea("scene275Switches", <-.42,-.212,-.036>, <.44,-.156,-.035>)
HotspotArea("scene275Glass", <-.06,-.305,-.05>, <.30,-.240,-.049>)
HotspotFlat("film", <XraySlots[0]-XrayFilmSize.x/2,XrayFilmsTop-XrayFilmSize.y,-.002>, <XraySlots[0]+XrayFilmSize.x/2,XrayFilmsTop,-.001>)
