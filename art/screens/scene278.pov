/* bake
scene278
scene278_sign_*  on scene278  WingNamed=1
*/
// Screen 278: past the pipes (279) to the waste (282).
#declare PipeDrips = 0; // the mended pipe leaks as it does from near by
#include "dark_section.inc"
#include "hot_pipes_near.inc"
#declare PipeCare = union {
 object { FarCare } object { Leak no_shadow } object { PipeSeal }
 object { LeakStain translate -y*.62 rotate x*90 translate y*.62 }
}
// so near by, somebody's coat dries on the pipe instead, on a hanger of wood
#declare Hook = array[12];
#for (I,0,8) #declare Hook[I] = .01*x+vrotate(x*.0485, z*(I*31-50)); #end
#for (I,9,11) #declare Hook[I] = <-.031-.003*(11-I),-.052-.040*(I-9),0>; #end
#declare CreasedWool = texture {
 pigment { bozo turbulence .6 octaves 4 scale <.1,.3,.1> color_map { [.2 rgb <.050,.056,.033>] [.8 rgb <.085,.094,.054>] } }
 normal { average normal_map { [1.5 wrinkles 1.6 turbulence .4 scale <.16,.10,.16>] [1 bumps 1.2 scale <.05,.14,.05>] [.5 quilted .2 scale .0035] } }
 finish { diffuse .92 }
}
#declare HungMask = union {
 object { Tubing(Hook, .0032) texture { Chrome } }
 union {
  object { OpenCoat(texture { CreasedWool }, <.030,.021,.013>) scale <1,.91/1.10,1> }
  object { Tubing(array[5] {<-.155,-.158,-.056>,<-.075,-.120,-.056>,<0,-.106,-.056>,<.075,-.120,-.056>,<.155,-.158,-.056>}, .0095) Varnished(<.30,.17,.07>) }
  translate z*.056 rotate y*48 translate <-.031,-.03,0>
 }
 rotate y*-72
}
// The water is dark and never quite still; a pale rim shows where things stand in it
#declare StillWater = texture {
 pigment { rgb <.010,.016,.015> }
 normal {
  average
  normal_map {
   [1 bumps .040 scale <.6,1,.26>] [.6 bumps .050 scale <.16,1,.06>] [.5 ripples .05 frequency 3 scale .5 translate <-.6,0,6.2>]
  }
 }
 finish { diffuse .5 specular .8 roughness .004 reflection { .03, .36 falloff 2 } }
}
#declare Rims = union {
 #for (I,0,3) #for (J,0,1) // round the stool's feet
  torus { .020+.030*J,.0032-.0012*J scale <1,.5,1> translate x*.168 rotate y*(75+I*90) translate <-2.12,.046,14.25> }
 #end #end
 object { Block(<-.204,-.056,-.204>, <.204,-.047,.204>, .002) rotate y*20 transform DripBucketAt }
 box { <-3.1,.04,15.194>, <-2,.053,15.3> }
 box { <-2.1,.04,15.194>, <-1.994,.053,16.9> }
 box { <-2,.04,16.894>, <-1.72,.053,17> }
 box { <-.38,.04,16.894>, <-.1,.053,17> }
 box { <-2.1,.04,9.7>, <-1.994,.050,11.93> }
 pigment { bozo turbulence .6 octaves 3 scale .22 color_map { [.3 rgb <.060,.066,.055>] [.7 rgb <.24,.25,.20>] } } finish { diffuse .9 } no_shadow
}
View(<-.62,1.5,9.75>, <-1.95,1.28,16.9>, 64)
DarkSection() object { Rims } object { LeaningPallet translate <-1.05,.09,18.6> }
TorchLight(<-1.5,1.1,16>, 2.1)
NightFill(<-1.1,1.7,11.4>, 1.1, 1.8)
// the torch's rim grazes the wall beside it
#if (LampOn)
 light_source { <-1.05,1.95,9.9>, rgb TorchWhite*.8 shadowless spotlight point_at <-2,1.05,11.2> radius 5 falloff 44 fade_distance 1.3 fade_power 2 }
#end
DoorGlow() NightFill(<-1.1,2.0,22>, 3, 2)
Neglect(.7, 1) LightPool(<-1.5,1.0,15.6>, 2.6, <1.55,1.30,1.0>, <.82,.97,1.2>)
Hotspot("scene278Bucket", object { DripBucketThing })
Hotspot("scene278Coat", object { HungMask rotate y*72 translate <-.20,1.18,11.95> })
HotspotArea("scene278to282", <-1.72,0,16.9>, <-.38,2.6,17>)
HotspotShape("scene278to279", array[4] { <-2.7,1.95,12.6>, <-2.7,1.95,15.2>, <-2.7,.4,15.2>, <-2.7,.4,12.6> })
