/* bake
scene240
scene240_filingcabinet_open  on scene240  Files=1
scene240_flashlight          on scene240  OnDesk=1
scene240_light1              on scene240  lamp desk *.6
*/
// Screen 240: the front desk, and the filing cabinet (268, 241).
#include "ward.inc"
View(<-1.10,1.50,1.35>, <-1.80,1.165,3.8>, 57)
Neglect(.65, .7) LightPool(Placed(<.1,.9,.3>, DeskAt), 1, <1.45,1.2,1>, <.55,.72,.95>) AirGlow(Placed(<.2,1.085,.42>, DeskAt), .25, Warm*.22)
#declare TorchThing = object { TorchThing translate y*.064 } // on two books, above whatever the player holds
Ward(1)
union { // the sister was writing up the day when she was called
 #for (I,0,2)
  object {
   Label(25+5*mod(I,2), .19, .26)
   finish { diffuse .55 } rotate x*90 rotate y*(I*17-20) translate <.55+I*.03,I*.001,.30>
  }
 #end
 #for (I,0,1)
  union {
   object { Block(<-.115,0,-.085>, <.115,.031,.085>, .003) Cloth(Chosen(array[2] {<.20,.04,.03>,<.03,.09,.13>}, I)) }
   box { <-.112,.004,-.0855>, <.1155,.027,.08> Matt(<.55,.50,.37>) }
   rotate y*(4-10*I) translate <.62,I*.032,.565>
  }
 #end
 object { FountainPen rotate y*50 translate <.68,.003,.40> }
 object { ChippedMug(<.45,.45,.38>) translate <.42,0,.55> } object { Stethoscope rotate y*8 translate <.85,0,.09> } translate y*.753 transform DeskAt }
union {
 #for (I,0,4)
  object {
   Block(<0,I*.022,0>, <.26,.018+I*.022,.34>, .003)
   Matt(<.34,.26,.14>+mod(I,2)*<.12,.18,.2>) rotate y*6*sin(I*2) translate <.04,0,.04>
  }
 #end
 object { AnyBottle(3) scale .7 translate <.42,0,.1> } translate y*FileCabinetSize.y transform FileAt }
#declare LampColor = <1,.72,.42>; Gleam(<-1.5,1.9,2.6>, <-2.1,1.1,3.6>, 1.2, 36)
Hotspot("scene240to268", object { FileCabinet(1) transform FileAt })
Hotspot("scene240Files", object { PatientFiles })
HotspotGrown("scene240Flashlight", object { TorchThing }, .015)
Hotspot("scene240Flowers", object { FlowersThing })
HotspotGrown("scene240Bell", box { <.21,.752,.11>, <.31,.82,.21> transform DeskAt }, .015)
