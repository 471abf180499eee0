/* bake
scene217
scene217_potassiumdichromate  on scene217  Granules=1
*/
// Screen 217: what is left in the barrel.
#include "open_sack_near.inc"
#include "chemical_store.inc"
#declare PowderBed = FullDrumAt+y*DichromateY;
View(PowderBed+<.10,1.10,-.47>, PowderBed+<0,.10,-.005>, 60)
Neglect(.4, .4) LightPool(PowderBed, .5, <.58,.48,.46>, <.45,.58,.68>)
#declare Dust = texture { // with grains in it
 pigment {
  average
  pigment_map {
   [1 cells scale .0022 turbulence .3 color_map { [0 rgb <.62,.13,.006>] [.8 rgb <.90,.21,.01>] [1 rgb <1.3,.42,.03>] }]
   [1.6 bozo turbulence .7 octaves 4 scale .05 color_map { [.2 rgb <.66,.13,.005>] [.8 rgb <1.08,.27,.014>] }]
  }
 }
 normal { granite .35 scale .03 } finish { diffuse .95 }
}
#include "granules_near.inc"
DrumRoom()
// A scoop has furrowed the powder; it left rings on the wall as it sank, and dust on the rim
#declare Furrows = function { .45*f_noise3d(x*7,y*7,1)+.45*abs(f_noise3d(x*13,y*13,4)-.5)+.05*f_noise3d(x*60,y*60,4)+.4*f_noise3d(x*4+y*3,y*16-x*9,7) }
height_field {
 function 200,200 { Furrows(x,y,0) } smooth translate <-.5,0,-.5> scale <2*DrumR,.05,2*DrumR>
 clipped_by { cylinder { -y, y, DrumR-.014 } }
 texture { Dust }
 texture { pigment { rgbt <.20,.03,0,.55> } } translate PowderBed
}
cylinder {
 0, y*.40, DrumR-.0155 open
 pigment {
  function { min(1,max(0,(1-y/.36)*(.35+.5*f_noise3d(x*3,y*55,z*3))+.5*f_noise3d(x*45,y*5,z*45)-.3)) }
  color_map { [.12 rgbt <.6,.17,.02,1>] [.8 rgbt <.6,.17,.02,.15>] }
 } no_shadow translate PowderBed
}
torus {
 DrumR-.004,.0146
 pigment { bozo turbulence 1 octaves 5 scale .11 color_map { [.5 rgbt <.30,.10,.022,1>] [.78 rgbt <.30,.10,.022,.25>] } }
 no_shadow translate FullDrumAt+y*DrumH
}
#declare LampColor = <1,.86,.62>; Gleam(PowderBed+<-.42,1.0,-.22>, PowderBed, .3, 38) // the player leans in
Hotspot("scene217PotassiumDichromate", object { GranuleHeap })
