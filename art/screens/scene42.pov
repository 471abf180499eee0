/* bake
scene42
scene42_drawer   on scene42         Drawer=1
scene42_nozzle   on scene42_drawer  Nozzle=1
*/
// Screen 42: at the desk. A letter lies on it (317), below is the drawer (43).
#include "cabin.inc"
#include "cabin_things.inc"
View(<1.12,1.46,.28>, <1.42,.85,1.50>, 66) // past the wardrobe's doors, open or not
Neglect(.3, .5) LightPool(<1.38,.8,1.5>, .75, <1.3,1.2,1.05>, <.40,.50,.68>)
#declare LetterThing = union { // from near by: its writing, and a corner that curls up
 object { Drawing("letter_near.svg", .30, .261) rotate x*90 clipped_by { plane { <.743,0,-.669>, .1895 } } }
 mesh {
  #for (I,0,5) #for (K,0,1) #local T = I+K; #local A = <.255,.001,0>+<-.0047,0,.0447>*T/6+y*.010*sin(T/6*pi/1.5);
   #local B = <.300,.001,.050>+<-.0497,0,-.0053>*T/6+y*.010*sin(T/6*pi/1.5);
   #if (K=0) #local A0 = A; #local B0 = B; #else triangle { A0, B0, A } triangle { B0, A, B } #end #end #end
  pigment { rgb <.50,.42,.26> } finish { diffuse .9 }
 }
 rotate -y*7 translate <.40,.778,.13> transform DeskAt
}
Cabin()
object { LeftOnDesk }
torus { .1145,.0020 translate <1.02,1.111,.42> transform DeskAt pigment { rgb <.45,.32,.16> } finish { diffuse .5 emission <1.0,.66,.32>*LampOn } no_shadow } // the shade's rim shows that it burns
union { // the lock's face, which lies upwards: a keyhole, a maker's stamp, rivets
 cylinder { 0, -z*.0012, .0062 texture { Polished } } cylinder { 0, -z*.0016, .0030 texture { Dark } } box { <-.0014,-.0095,-.0016>, <.0014,0,0> texture { Dark } }
 torus { .0165,.0011 scale <1,.62,1> rotate x*90 translate y*.019 texture { Dark } } #for (I,0,3) sphere { <.027*(2*mod(I,2)-1),.019-.045*int(I/2),0>, .0024 texture { Polished } } #end
 translate <0,-.040,-.0152> scale .9 rotate x*90 rotate y*35 translate <.98,.7911,.16> transform DeskAt
}
#declare LampColor = <1,.80,.50>; Gleam(Placed(<.95,1.10,.36>,DeskAt), Placed(<.55,.77,.26>,DeskAt), 2.6, 66)
Hotspot("scene42to43", union { object { DrawerThing } object { DrawerBox translate <.30,.585,-.34> transform DeskAt } })
HotspotGrown("scene42to317", object { LetterThing }, .008)
HotspotGrown("scene42Books", box { <.33,0,.44>, <.57,.10,.62> translate y*.7761 transform DeskAt }, .005)
