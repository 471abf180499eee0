/* bake
scene38
scene38_trianglekey   on scene38  Key=1
*/
// Screen 38: over the bed, a key with a three-cornered foot. Below it the ledge where Anselm whittled before he slept.
#include "cabin.inc"
View(KeyAt+<.44,.07,-.92>, KeyAt+<.05,-.075,0>, 60)
AirGlow(<-1.97,1.455,1.825>, .16, <1,.55,.2>*.3)
object { NearBoards(-2.1, -.4) translate z*1.9 } object { NearBoards(0, 1.5) rotate -y*90 translate <-2.1,0,.4> }
#if (Key) object { KeyThing } #end
object { KeyBoard }
union { object { Sheetlet(.27, .21) } object { Decal("swallow.svg", .21, .13) translate <.135,.10,-.0075> }
 sphere { <.135,.2,-.006>, .006 Plastic(<.5,.08,.04>) } rotate z*3 translate KeyAt+<.26,-.09,.028> }
union { // the board's worn paint, and the key's shape where the light never bleached it
 object { EdgeWear(.34, .36, 1) translate <0,-.02,-.0083> }
 union { Block(<-.085,.0,0>, <.085,.036,.001>, .0003) box { <-.017,-.08,0>, <.017,0,.001> } box { <-.04,-.16,0>, <.04,-.08,.001> } Matt(<.20,.10,.045>) translate -z*.0093 }
 #for (I,0,3) object { Screw(.006) translate <(mod(I,2)-.5)*.29,-.175+int(I/2)*.305,-.008> } #end
 object { TiedTag(.05, 7) translate <.12,.02,-.022> }
 translate KeyAt }
union {
 object { Block(<-.40,-.022,-.115>, <.56,0,0>, .005) FiguredWood(<.17,.085,.04>, 3) }
 #for (I,0,1) object { Block(<-.30+I*.74,-.10,-.07>, <-.278+I*.74,-.02,0>, .006) FiguredWood(<.14,.07,.035>, 1) } #end
 object { OilLamp() translate <-.27,0,-.075> }
 object { CarvedBoat() rotate y*-14 translate <.27,0,-.06> } object { PlaneCurls(.10, 13, 2) translate <.15,0,-.07> }
 object { WireSpectacles() rotate -x*38 rotate y*10 translate <-.13,.008,-.075> }
 #for (I,0,1) union { Block(<-.06,0,-.045>, <.06,.02,.045>, .002) box { <-.061,.003,-.042>, <.061,.017,.04> texture { OldPaper } }
  Hide(<.04+I*.16,.09-I*.05,.10-I*.07>) rotate y*(I*14-6) translate <.44,I*.02,-.058> } #end
 translate <KeyAt.x,1.355,1.9> }
object { TapedPicture(27, .13, .13, -6) translate <-1.985,1.63,1.9> }
// The little lamp, the one overhead, and the cold that comes through the door
#declare LampColor = <1,.58,.22>;
light_source { <-1.97,1.47,1.80>, rgb LampColor*1.2 fade_distance .17 fade_power 2 Wide(x*.03, y*.03, 3, 3) }
#declare LampColor = <1,.80,.54>; Gleam(KeyAt+<-.08,.66,-.66>, KeyAt+<.10,-.10,0>, 2.0, 36)
light_source { KeyAt+<1.4,.1,-.7>, rgb <.10,.19,.30> Wide(y*.3, z*.3, 3, 3) }
HotspotGrown("scene38Key", object { KeyThing }, .02)
