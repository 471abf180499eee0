/* bake
folder scenes/scene268_assets
scene268
*/
// Screen 268: the locked drawer of the filing cabinet. The game moves the eight knobs in their crosses.
#include "medical_cabinets.inc"
View(<.25,.171,-3.5>, <.25,.171,0>, 8.17)
Neglect(.26, .2)
object { FileFront(0, FileStart) } object { EdgeWear(.5, .31, 1) translate <.25,.165,-.0121> }
object { Block(<-.004,.322,-.014>, <.504,.6,.01>, .004) texture { FilePaint } } box { <-.1,-.1,.03>, <.6,.6,.04> pigment { rgb .005 } }
// The crosses are cut into thick steel: light falls on their lower and left walls
#for (I,0,7)
 #for (Deep,0,1) union {
  #for (K,0,3) union { box { <-.0058,-.0058,0>, <.0058,FileArm,.0001> } cylinder { 0, z*.0001, .0058 translate y*FileArm } rotate z*K*90 } #end
  pigment { rgb #if (Deep) .006 #else <.105,.085,.055> #end } finish { diffuse .8 } no_shadow
  translate FileKnobAt(I)+<.0016*Deep,.0016*Deep,-.00175-.0001*Deep> } #end
#end
// From near, each plate has a rim, and each cross a lip
#for (I,0,7) union { #for (S,-1,1,2) cylinder { <-.05,S*.0385,0>, <.05,S*.0385,0>, .0016 } cylinder { <S*.05,-.0385,0>, <S*.05,.0385,0>, .0016 } #end
 #for (K,0,3)
  union {
   #for (S,-1,1,2) cylinder { <S*.0072,.0072,0>, <S*.0072,FileArm,0>, .0014 } #end
   sphere { <.0072,.0072,0>, .0014 } torus { .0072,.0014 clipped_by { plane { -z, 0 } } rotate -x*90 translate y*FileArm } rotate z*K*90
  }
 #end
 texture { Brass } translate FileKnobAt(I)-z*.0014 } #end
object { Label(24, .034, .034) rotate z*-3 translate <.314,.2825,-.0131> }
union { // a magnet holds it
 object { Drum(.0034, .0022, .0008) rotate -x*90 } Plastic(<.30,.035,.022>) translate <.3322,.3128,-.0131>
}
// The handle, on two feet that are screwed on
union {
 #for (S,-1,1,2)
  union {
   object { Block(<-.011,-.021,-.003>, <.011,.021,.001>, .002) } cone { 0, .0105, -z*.020, .0085 } torus { .0078,.0022 rotate z*90 translate -z*.022 }
   #for (K,-1,1,2) object { Screw(.003) translate <0,K*.0155,-.0032> } #end translate x*S*.052
  }
  sphere { <S*.064,0,-.022>, .0078 }
 #end
 cylinder { <-.064,0,-.022>, <.064,0,-.022>, .0078 }
 texture { FineSteel } translate <.25,.042,-.012>
}
#for (I,0,7)
 #for (K,0,3) object { Screw(.0022) translate FileKnobAt(I)+<(mod(K,2)-.5)*.088,(int(K/2)-.5)*.065,-.0007> } #end
#end
box {
 <0,0,-.01215>, <.5,.318,-.0121>
 texture { Scratches scale .6 } no_shadow
}
// Rust ran down from the gap above, and from some of the screws
#for (I,0,8) object { RustRun(.0012+.0011*mod(I*3,4), .026+.016*mod(I*5,4)) translate <.024+I*.054+.016*sin(I*4.1),.3188,-.01224-I*.00002> } #end
#for (I,0,6) object { RustRun(.0011+.0005*mod(I,3), .016+.012*mod(I*2,3)) translate FileKnobAt(mod(I*3,8))+<(mod(I,2)-.5)*.088,-.0335,-.0009-I*.00002> } #end
#declare LampColor = <1,.72,.42>; Gleam(<.60,.36,-.24>, <.30,.18,0>, 1.5, 44) #declare LampColor = <.3,.65,1>; Shine(<-.15,.1,-.2>, .7, .3)
#for (I,0,7) HotspotFlat(concat("cross",str(I+1,0,0)), FileKnobAt(I)-<FileArm,FileArm,0>, FileKnobAt(I)+<FileArm,FileArm,0>) #end
