/* bake
scene217
scene217_potassiumdichromate  on scene217  Granules=1
*/
// Screen 217: what is left in the barrel.
#include "chemical_store.inc"
#declare Powder = FullDrumAt+y*DichromateY;
View(Powder+<.10,1.10,-.47>, Powder+<0,.10,-.005>, 60)
Neglect(.4, .4) LightPool(Powder, .5, <.58,.48,.46>, <.45,.58,.68>)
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
// From so near the heap is seen to be crystals
#declare Crystal = mesh { // a slanting tablet with cut ends, about 2 long
 #local Ring = array[4] { <.55,-1.30,0>, <1,-.78,0>, <1,.78,0>, <.55,1.30,0> };
 #macro On(J, K) (vrotate(<Ring[J].x,0,0>, z*(K*60+18*mod(K,2)))*<1,.62,1>+z*Ring[J].y+x*Ring[J].y*.22) #end
 #for (K,0,5) #for (J,0,2) triangle { On(J,K), On(J+1,K), On(J+1,K+1) } triangle { On(J,K), On(J+1,K+1), On(J,K+1) } #end #end
 #for (K,1,4) triangle { On(0,0), On(0,K), On(0,K+1) } triangle { On(3,0), On(3,K), On(3,K+1) } #end
 inside_vector y }
#declare GranuleHeap = union { #local S = seed(5); sphere { 0, 1 scale <.22,.075,.20> pigment { rgb <.30,.055,.004> } finish { diffuse .8 } }
 #for (I,1,380)
  #local R = .235*sqrt(rand(S)); #local Size = .007+.026*pow(rand(S),3); #local C = <.66,.10+.10*rand(S),.003>;
  object { // clear: the deeper one looks into them, the redder
   Crystal pigment { slope <-.45,.85,-.25> color_map { [.45 rgb <.86,.15,.006> filter .88] [.72 rgb <1,.33,.03> filter .90]
    [.97 rgb <1,.66,.18> filter .90] } } normal { bumps .25 scale .3 }
   finish { diffuse .26 specular .42 roughness .006 metallic reflection { 0,.08 metallic } }
   interior { ior 1.32 fade_distance .016 fade_power 1001 fade_color C }
   scale Size*<1,.7+.3*rand(S),1.1+.8*rand(S)> rotate <70*rand(S)-35,360*rand(S),50*rand(S)-25>
   translate vrotate(<R,.010+.075*(1-R*R/.055),0>, y*I*137.5)
  }
 #end translate Powder+z*.04 }
DrumRoom()
// A scoop has furrowed the powder; it left rings on the wall as it sank, and dust on the rim
#declare Furrows = function { .45*f_noise3d(x*7,y*7,1)+.45*abs(f_noise3d(x*13,y*13,4)-.5)+.05*f_noise3d(x*60,y*60,4)+.4*f_noise3d(x*4+y*3,y*16-x*9,7) }
height_field {
 function 200,200 { Furrows(x,y,0) } smooth translate <-.5,0,-.5> scale <2*DrumR,.05,2*DrumR>
 clipped_by { cylinder { -y, y, DrumR-.014 } }
 texture { Dust }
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
 pigment { bozo turbulence 1 octaves 5 scale .11 color_map { [.5 rgbt <.30,.10,.022,1>] [.78 rgbt <.30,.10,.022,.25>] } }
 no_shadow translate FullDrumAt+y*DrumH
}
#declare LampColor = <1,.86,.62>; Gleam(Powder+<-.42,1.0,-.22>, Powder, .3, 38) // the player leans in
Hotspot("scene217PotassiumDichromate", object { GranuleHeap })
