/* bake
scene143
scene143_fuse  on scene143  SpareFuse=1
*/
// Screen 143: the dead fuse box from near. One of its fuses is whole.
#declare BoxOpen = 1;
#include "kit.inc"
#include "items/electric.inc"
#include "dark_hall.inc"
#declare Middle = Placed(<.31,.34,-.1>, DeadBoxAt);
View(Middle+<.36,.14,-1.22>, Middle-x*.06, 60)
Neglect(.7, .3) LightPool(Middle+x*.05, .45, <1.1,1.05,1>, <.4,.55,.5>)
DarkHall()
StickLight(Middle+<-.05,-.62,-.62>, 1.1) JunctionLight(Middle+<.55,.45,-1.3>, Middle+x*.03, 1.9, 21) RoofLight(Middle+<.1,1.5,-.45>, Middle, 1.2)
NightFill(EyeAt, .8, 2)
#declare LampColor = FromJunction; Shine(Middle+<.66,.10,-.62>, .55, .45) // on the door's frame, which is orange from afar
// Smoke has dulled the one holder that did not burn: bare china would outshine the fuse on it
object { Block(<-.0504,-.1304,-.0354>, <.0504,.1304,.001>, .008) translate HolderAt[2] transform DeadBoxAt no_shadow
 pigment {
  bozo turbulence 1 octaves 5 scale <.05,.12,.05>
  color_map { [.2 rgbt <.16,.12,.07,.42>] [.6 rgbt <.10,.075,.045,.30>] [.9 rgbt <.03,.025,.02,.16>] }
 }
 finish { specular .25 roughness .02 }
 }
Hotspot("scene143FuseArray", object { box { <0,0,-.2>, <.62,.7,0> } transform DeadBoxAt })
HotspotGrown("scene143Fuse", object { SpareFuseThing transform DeadBoxAt }, .02)
