/* bake
scene136
scene136_base_*         on scene136  Motto=1
scene136_ziptie         on scene136  Ties=1
scene136_drawer         on scene136  Drawer=1
scene136_coin           on scene136  Coin3=1
scene136_keyboard       on scene136  Keyboard=1
scene136_keycardreader  on scene136  Reader=1
scene136_light1         on scene136  lamp desk     *.5
scene136_light2         on scene136  lamp village  *.5
*/
// Screen 136: the director's office. On the left what was promised (137), ahead his desk (138).
#include "director.inc"
#include "director_tied.inc"
#include "framed.inc"
#include "director_far.inc"
View(<-.32,1.5,.45>, <-.12,1.10,5>, 70)
Neglect(.4, 1) LightPool(Placed(<.95,1.0,.3>, DeskAt), 2.1, <1.15,1.10,1.03>, <.62,.64,.82>) AirGlow(Placed(<.055,.315,.03>, VillageAt), .2, <.12,.06,.015>)
#declare ZipTies = union { // in the shadow of the desk their orange is duller
 CableTie(-1)
 CableTie(1)
 texture { pigment { rgb <.58,.135,.013> } finish { diffuse .85 specular .25 roughness .04 } } transform DeskAt
}
DirectorOffice() object { DeskEnd } object { FloorShards } object { UnderTheDesk }
// What he liked to look up to, and what he did while he waited for good news
union { object { Framed(29, .58, .46, 1) translate <-2.02,1.75,4.965> }
 union { #for (I,0,2) object { Framed(Chosen(array[3] {49,79,28}, I), .44, .42, 1) translate <2.35+I*.86,1.76,0> } #end rotate -y*90 translate -x*2.165 }
 #for (I,0,4) sphere { <Chosen(array[5] {-.42,-.13,.10,-.66,.31}, I),.034,Chosen(array[5] {3.02,2.72,3.22,3.40,2.92}, I)>, .0215 Plastic(<.62,.59,.50>) } #end }
HotspotGrown("scene136to137", union { object { VillageThing } object { Thanks } object { Pamphlets } }, .01)
HotspotGrown("scene136to138", union { object { ComputerThing } object { SmashedComputer transform SmashedAt } object { DeskBody transform DeskAt } }, .01)
Hotspot("scene136Background", object { MottoThing })
Hotspot("scene136Shredder", object { Shredder })
