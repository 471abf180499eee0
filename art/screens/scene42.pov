/* bake
scene42
scene42_drawer   on scene42         Drawer=1
scene42_nozzle   on scene42_drawer  Nozzle=1
*/
// Screen 42: at the desk. A letter lies on it (317), below is the drawer (43).
#include "cabin.inc"
View(<1.12,1.46,.28>, <1.42,.85,1.50>, 66) // past the wardrobe's doors, open or not
Neglect(.3, .5) LightPool(<1.38,.8,1.5>, .75, <1.3,1.2,1.05>, <.40,.50,.68>)
AirBeam(Placed(<1.02,1.19,.42>,DeskAt), Placed(<1.0,.7,.40>,DeskAt), 42, <1,.65,.28>*.3)
Cabin()
union { // he wrote in haste: pen and ink lie there, and the lock that he did not finish
 object { Block(<.26,0,.09>, <.82,.0006,.44>, .0002) Hide(<.035,.075,.055>) }
 union { object { Block(<-.025,0,-.025>, <.025,.04,.025>, .007) texture { Glass } } cylinder { 0, y*.054, .013 texture { Brass } } translate <.70,0,.50> }
 union { cylinder { 0, x*.12, .0055 Bakelite(<.02,.02,.025>) } cone { 0, .005, -x*.025, .0005 texture { Brass } } rotate y*62 translate <.74,.008,.27> }
 #for (I,0,2) union { Block(<-.10,0,-.07>, <.10,.028,.07>, .003) box { <-.102,.004,-.072>, <.096,.024,.06> texture { OldPaper } }
  Hide(Chosen(array[3] {<.16,.03,.02>,<.03,.07,.11>,<.2,.13,.04>}, I)) rotate y*9*sin(I*2+1) translate <.45,I*.028,.53> } #end
 object { WireSpectacles() scale 1.2 rotate y*20 translate <.45,.084,.52> }
 object { CarvedBoat() scale 1.2 rotate y*25 translate <.10,0,.52> } object { PlaneCurls(.09, 12, 4) translate <.12,0,.33> }
 object { Padlock(1) scale .9 rotate x*90 rotate y*35 translate <.98,.015,.16> }
 #for (I,0,4) cylinder { 0, x*.02, .0025 rotate y*I*67 translate <.88+.02*sin(I*3),.003,.08+I*.02> texture { Brass } } #end
 translate y*.7761 transform DeskAt }
#declare LampColor = <1,.80,.50>; Gleam(Placed(<.95,1.10,.36>,DeskAt), Placed(<.55,.77,.26>,DeskAt), 2.6, 66)
Hotspot("scene42to43", union { object { DrawerThing } object { DrawerBox translate <.30,.585,-.34> transform DeskAt } })
HotspotGrown("scene42to317", object { LetterThing }, .008)
