/* bake
folder scenes/scene225_assets
scene225
*/
// Screen 225: the lock of the fire cabinet. Eight lamps across, eight down, joined by lines; the game lights them.
#declare HoodPower = 0; #declare LampPower = 0; #declare ShelfPower = 0; #declare PendantPower = 0;
#include "chemistry.inc"
View(Placed(GridMiddle-z*1.6, FireAt), Placed(GridMiddle, FireAt), 36)
ChemMood(Placed(GridMiddle+<-.08,.08,0>, FireAt), .36, .3)
ChemRoom()
// From near by the lock's frame is of old brass: rubbed bright along its middle, brown in its corners, and it mirrors the lamp
#declare OldBrass = texture {
 pigment {
  function { min(.99,max(0,.62-1.1*pow(abs(x)/.285,6)+.5*(f_noise3d(x*16,y*60,z*9)-.5)+.55*(f_noise3d(x*55,y*55,z*9)-.5)+.30*exp(-pow((x+.10)/.05,2)))) }
  color_map { [.08 rgb <.045,.030,.015>] [.4 rgb <.20,.130,.045>] [.7 rgb <.40,.27,.095>] [1 rgb <.80,.58,.26>] }
 }
 finish { diffuse .6 specular 1.2 roughness .012 metallic reflection .12 }
}
union {
 #for (I,0,3)
  union {
   object { Block(<-.2856,.2574,-.0346>, <.2576,.2856,.02>, .0065) texture { OldBrass translate z*I } }
   object { Scores(<-.27,.262,-.0348>, <.25,.281,-.0348>, 16, .018, I+5) }
   object { Screw(.0074) translate <-.271,.271,-.0346> } object { Screw(.0074) translate <0,.271,-.0346> }
   rotate z*90*I
  }
 #end
 object { Blots(.52, .52, 1) translate -z*.0182 }
 translate GridMiddle transform FireAt
}
// The door's paint went along its edges and where the lever is thrown
union {
 object { EdgeWear(.92, 1.65, 1) translate <.48,.925,-.0304> }
 object { Blots(.92, .74, 2) translate <.48,1.16,-.0310> }
 object { Scores(<.76,.90,-.0314>, <.94,1.10,-.0314>, 40, .05, 7) }
 object { Scores(<.04,.84,-.0314>, <.19,1.46,-.0314>, 40, .04, 8) }
 translate -z*FireD transform FireAt
}
#declare LampColor = <1,.76,.48>; Gleam(Placed(CabinetBulb+<-.2,-.2,-.2>, FireAt), Placed(GridMiddle, FireAt), 1.7, 36)
#declare LampColor = Cold; Shine(Placed(<1.4,1.2,-1>, FireAt), .8, .7)
FireLamps()
Hotspot("scene225Lever", box { <.80,1.00,-.11>, <.90,1.27,-.03> translate -z*FireD transform FireAt })
