/* bake
scene188
scene188_lighter  on scene188  Lighter=1
*/
// Screen 188: sweet wrappers, bottles, a newspaper, and a lighter.
#include "auditorium_near.inc"
View(TrashAt+<.05,.86,-.78>, TrashAt+<.02,0,.02>, 56)
Auditorium()
// From so near the carpet has a pile, woven in rows and trodden down in places
#declare Pile = function {
 min(.99,max(0,.50+.20*sin(x*1350+1.2*sin(z*90))*sin(z*1350)+.75*(f_noise3d(x*520,1,z*520)-.5)+.55*(f_noise3d(x*75,2,z*75)-.5)+.35*(f_noise3d(x*13,3,z*13)-.5))) }
box {
 <-2.5,0,4.5>, <1,.0012,7>
 texture { Carpet normal { bumps 0 } }
 texture { pigment { function { Pile(x,y,z) } color_map { [.1 rgb .30 filter 1] [.5 rgb .95 filter 1] [.9 rgb 1.75 filter 1] } } finish { diffuse 0 } }
 no_shadow
}
#declare LampColor = <.70,.82,1>; Gleam(TrashAt+<.5,1.3,.1>, TrashAt+<-.2,0,-.1>, .9, 32) // from the projection room's door
HotspotGrown("scene188Trash", object { Trash }, 0)
HotspotGrown("scene188Lighter", object { LighterThing }, .03)
