/* bake
scene16
scene16_propanetank  on scene16  Tank=1
*/
// Screen 16: the crate beside the racks, with a propane tank.
#include "kit.inc"
#include "items/parts.inc"
#include "store.inc"
View(<3.62,1.12,1.12>, <4.98,.70,2.45>, 64)
StoreRoom() StoreFloor()
union { // From near: what the packer put down
 object { ClipBoard(6) scale .7 rotate x*90 rotate y*70 translate <4.5,.446,2.45> } object { Pencil(<.4,.28,.04>) rotate y*30 translate <4.55,.445,2.12> } }
// From near the tank is of welded steel: seams, a foot, a collar that guards its valve, paint that was knocked off, small print
#declare TankSteel = union {
 #for (I,0,1) torus { .0418,.0014 translate y*(.062+I*.138) texture { GasBlue } } #end
 difference { cylinder { 0, y*.016, .0445 } cylinder { -y, y, .040 } texture { CastIron scale .2 } }
 difference {
  cylinder { y*.218, y*.252, .0285 }
  cylinder { 0, y, .0262 }
  #for (I,0,2) box { <-.011,.229,0>, <.011,.243,1> rotate y*(60+I*120) } #end
  texture { GasBlue }
 }
 cylinder {
  y*.014, y*.2, .04215 open no_shadow
  texture {
   pigment {
    bozo turbulence .8 octaves 6 lambda 2.4 scale <.035,.028,.035>
    color_map { [.70 rgbt 1] [.70 rgb <.02,.05,.11>] [.72 rgb <.15,.10,.07>] [.85 rgb <.24,.15,.10>] }
   }
   finish { diffuse .8 specular .2 }
  }
 }
 #for (I,0,2)
  difference {
   cylinder { y*(.083+I*.0045), y*(.085+I*.0045), .0427 }
   box { <-1,0,-.034>, <1,1,1> }
   plane { x, -.024+.002*mod(I,2) }
   plane { -x, -.004+.008*I }
   pigment { rgb .06 }
  }
 #end
}
#if (Tank) object { TankSteel scale 1.75 rotate y*25 translate TankAt } #end
StoreLamp(<2.6,2.05,2.0>, .9) DoorLight()
Gleam(<4.1,2.1,2.7>, TankAt+y*.2, 2, 36)
Neglect(.6, .6) LightPool(TankAt+y*.2, 1, <1.2,1.12,1>, <.55,.72,1>)
HotspotGrown("scene16PropaneTank", object { TankThing }, .02)
HotspotArea("scene16Pipes", <5.2,.98,1>, <5.3,1.5,3.9>)
HotspotArea("scene16Hose", <5.0,0,1.3>, <5.29,1.07,1.85>)
