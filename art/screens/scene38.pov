/* bake
scene38
scene38_trianglekey   on scene38  Key=1
*/
// Screen 38: over the bed, a key with a three-cornered foot. Below it the ledge where Anselm whittled before he slept.
#include "cabin.inc"
#include "cabin_things.inc"
View(KeyAt+<.44,.07,-.92>, KeyAt+<.05,-.075,0>, 60)
AirGlow(<-1.97,1.455,1.825>, .16, <1,.55,.2>*.3)
object { NearBoards(-2.1, -.4) translate z*1.9 } object { NearBoards(0, 1.5) rotate -y*90 translate <-2.1,0,.4> }
#declare KeySteel = texture { // turned, then carried for years: dark in its grooves, bright where hands were
 pigment { average pigment_map {
  [3 bozo turbulence .9 octaves 5 scale <.05,.03,.05> color_map { [.25 rgb <.105,.115,.122>] [.6 rgb <.175,.190,.198>] [.85 rgb <.110,.085,.065>] }]
  [1 bozo scale <.2,.0012,.2> color_map { [.2 rgb <.10,.108,.115>] [.8 rgb <.20,.215,.225>] }] } }
 normal { bumps .02 scale .02 }
 finish { diffuse .62 specular .75 roughness .022 metallic reflection { .10 } }
}
#declare NearKey = union { // as what one takes along, with what only shows from near by: its collars, its pin's recess
 object { Rod(<-.052,.135,0>, <.052,.135,0>, .0105) texture { KeySteel rotate z*90 } }
 cylinder { y*.04, y*.135, .0095 } cylinder { y*.112, y*.121, .0125 } cylinder { y*.055, y*.061, .0135 }
 difference {
  lathe { linear_spline 11, <0,0>, <.019,0>, <.021,.002>, <.021,.014>, <.0196,.0152>, <.0196,.0172>, <.021,.0184>, <.021,.050>, <.0175,.055>, <0,.055>, <0,0> }
  prism { linear_spline -.01, .04, 4, <0,-.0165>, <.0143,.0083>, <-.0143,.0083>, <0,-.0165> texture { pigment { rgb .01 } } }
 }
 texture { KeySteel } scale 1.25 translate <0,-.150,-.032> translate KeyAt }
#if (Key) object { NearKey } #end
object { KeyBoard }
#declare SwallowSheet = object { // its sides curl off the wall
 mesh2 {
  vertex_vectors { 26 #for (I,-6,6) #for (J,0,1) , <.135+I*.0225,J*.21,-.002-.0065*pow(I/6,2)> #end #end }
  normal_vectors { 26 #for (I,-6,6) #for (J,0,1) , <-I*.016,0,-1> #end #end }
  face_indices { 24 #for (I,0,11) , <I*2,I*2+1,I*2+3>, <I*2,I*2+3,I*2+2> #end }
 }
 pigment { bozo turbulence 1 octaves 5 scale .12 color_map { [.2 rgb <.62,.56,.42>] [.6 rgb <.58,.51,.37>] [1 rgb <.44,.36,.23>] } }
 finish { diffuse .85 }
}
union { object { SwallowSheet } object { Decal("swallow.svg", .21, .13) translate <.135,.10,-.0075> }
 sphere { <.135,.2,-.006>, .006 Plastic(<.5,.08,.04>) } rotate z*3 translate KeyAt+<.26,-.09,.028> }
union { // the board's worn paint
 object { EdgeWear(.34, .36, 1) translate <0,-.02,-.0083> }
 object { KeyShape }
 #for (I,0,3) object { Screw(.006) translate <(mod(I,2)-.5)*.29,-.175+int(I/2)*.305,-.008> } #end
 translate KeyAt }
object { Ledge }
// The little lamp, the one overhead, and the cold that comes through the door
#declare LampColor = <1,.58,.22>;
#if (LampOn) light_source { <-1.97,1.47,1.80>, rgb LampColor*1.2 fade_distance .17 fade_power 2 Wide(x*.03, y*.03, 3, 3) } #end
#declare LampColor = <1,.80,.54>; Gleam(KeyAt+<-.08,.66,-.66>, KeyAt+<.10,-.10,0>, 2.0, 36)
#if (LampOn) light_source { KeyAt+<1.4,.1,-.7>, rgb <.10,.19,.30> Wide(y*.3, z*.3, 3, 3) } #end
HotspotGrown("scene38Key", object { KeyThing }, .02)
HotspotGrown("scene38Swallow", object { Sheetlet(.27, .21) rotate z*3 translate KeyAt+<.26,-.09,.028> }, .005)
