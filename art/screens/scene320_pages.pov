/* bake
scene320_page1  Page=0
scene320_page2  Page=1
scene320_page3  Page=2
*/
// Screen 320: the report on the store's desk, three pages under one clip. Their words are in ui/scene320.svg.
#include "chemical_store.inc"
View(<0,.6,-.06>, 0, 36)
Neglect(.22, .15) LightPool(<.02,0,.02>, .17, <1.15,1.08,.98>, <.5,.65,.75>)

box { <-1,-.1,-1>, <1,-.008,1> Varnished(<.20,.095,.04>) } object { Block(<-.6,-.01,-.2>, <.135,-.006,.115>, .001) texture { DeskLeather } }
object { Report(Page, 1) }
union { // as they lie round it on the desk
 object { InkWell rotate y*20 translate <-.160,0,.035> }
 union { // its cap, screwed on
  object { Drum(.0152, .0125, .0022) } #for (I,0,29) cylinder { <.0150,.001,0>, <.0150,.0100,0>, .0008 rotate y*I*12 } #end
  torus { .0098, .0008 translate y*.0124 }
  Bakelite(<.040,.022,.016>) translate <-.160,.0395,.035>
 }
 object { Pencil(<.35,.04,.02>) rotate -y*84 translate <-.150,0,-.155> }
 object { TeaMug(<.42,.38,.28>) translate <.190,0,-.005> } translate -y*.006
}
// no dice in its light: they would leave grain on clean paper
#if (LampOn) light_source { <.30,.36,.36>, rgb <1,.80,.54>*1.75 fade_distance .5 fade_power 2 #if (!Glance) area_light x*.10, z*.10, 9, 9 adaptive 1 #end } #end
#declare LampColor = <.5,.85,.9>; Shine(<-.4,.25,0>, .45, .5)
