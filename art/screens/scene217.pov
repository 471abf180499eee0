/* bake
scene217
scene217_potassiumdichromate  on scene217  Granules=1
*/
// Screen 217: what is left in the barrel.
#include "chemical_store.inc"
#declare Powder = FullDrumAt+y*DichromateY;
View(Powder+<.10,1.10,-.47>, Powder+<0,.10,-.005>, 60)
Neglect(.4, .4) LightPool(Powder, .5, <.58,.48,.46>, <.45,.58,.68>)
// From so near the heap is seen to be crystals
#declare GranuleHeap = union { #local S = seed(5); sphere { 0, 1 scale <.22,.075,.20> texture { Dichromate } }
 #for (I,1,150)
  #local R = .23*sqrt(rand(S));
  object {
   Chunk(mod(I,8)) scale (.022+.04*rand(S)*rand(S))*<1,.8,1.4> rotate 360*<rand(S),rand(S),rand(S)>
   translate vrotate(<R,.012+.08*(1-R*R/.053),0>, y*I*137.5)
  pigment { rgb <.85,.10+.14*rand(S),.008> } finish { diffuse .8 specular .7 roughness .02 } } #end translate Powder+z*.04 }
DrumRoom()
// A scoop has furrowed the powder; it left rings on the wall as it sank, and dust on the rim
#declare Furrows = function { .45*f_noise3d(x*7,y*7,1)+.12*f_noise3d(x*30,y*30,4)+.4*f_noise3d(x*4+y*3,y*16-x*9,7) }
height_field {
 function 200,200 { Furrows(x,y,0) } smooth translate <-.5,0,-.5> scale <2*DrumR,.05,2*DrumR>
 clipped_by { cylinder { -y, y, DrumR-.014 } }
 texture { Dichromate }
 texture { pigment { rgbt <.20,.03,0,.55> } } translate Powder
}
cylinder {
 0, y*.40, DrumR-.0155 open
 pigment {
  function { min(1,max(0,(1-y/.36)*(.35+.5*f_noise3d(x*3,y*55,z*3))+.5*f_noise3d(x*45,y*5,z*45)-.3)) }
  color_map { [.12 rgbt <.6,.17,.02,1>] [.8 rgbt <.6,.17,.02,.15>] }
 } no_shadow translate Powder
}
torus {
 DrumR-.004,.0146
 pigment { bozo turbulence 1 octaves 5 scale .11 color_map { [.5 rgbt <.7,.2,.02,1>] [.75 rgbt <.7,.2,.02,.1>] } }
 no_shadow translate FullDrumAt+y*DrumH
}
#declare LampColor = <1,.86,.62>; Gleam(Powder+<-.42,1.0,-.22>, Powder, .3, 38) // the player leans in
Hotspot("scene217PotassiumDichromate", object { GranuleHeap })
