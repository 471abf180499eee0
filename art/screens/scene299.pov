/* bake
scene299        twin
scene299_dial1  twin on scene299  Needle=-1
scene299_dial2  twin on scene299  Needle=1
*/
// Screen 299: the counter on the rim of the bin of suits; it ticks for a mask.
#declare MaskRubber = texture { // so near it is old rubber, dull with dust
 pigment { bozo turbulence .8 octaves 5 scale .07 color_map { [.25 rgb <.042,.046,.038>] [.6 rgb <.062,.066,.054>] [.95 rgb <.105,.105,.088>] } }
 normal { average normal_map { [1 bumps .12 scale .004] [1 wrinkles .45 scale <.05,.02,.05>] } } finish { diffuse .85 specular .07 roughness .14 }
}
#include "waste_lab.inc"
#include "waste_near.inc"
// Empty gloves, seen so near: their fingers bend at each joint, no two alike
#macro GloveFinger(X, Aside, Size, Curl)
 #local P = <X,.124,-.016>;
 #for (I,0,2)
  #local Q = P+vrotate(y*(.029-.006*I)*Size, <Curl*I*36-24,0,-Aside>);
  cylinder { P, Q, .0140-.0009*I, 1 }
  #local P = Q;
 #end
#end
#declare GloveFull = union {
 blob {
  threshold .06
  #for (I,0,3) cylinder { <-.018+.012*I,.045,-.012>, <-.030+.0195*I,.118,-.012>, .0265, .6 } #end
  #for (I,0,2) cylinder { <-.016+.016*I,-.004,-.011>, <-.016+.016*I,.05,-.012>, .0235, .6 } #end
  GloveFinger(-.033, -9, .80, 1.25) GloveFinger(-.0115, -2, 1.0, 1.0) GloveFinger(.0105, 3, 1.07, .75) GloveFinger(.031, 7, .95, 1.1)
  cylinder { <.014,.050,-.012>, <.044,.088,-.017>, .0205, 1 }
  cylinder { <.044,.088,-.017>, <.055,.116,-.016>, .0155, 1 }
  cylinder { <.055,.116,-.016>, <.052,.136,-.010>, .0140, 1 }
  texture {
   pigment { bozo turbulence .7 octaves 4 scale .05 color_map { [.3 rgb <.024,.026,.025>] [.9 rgb <.055,.056,.050>] } }
   normal { bumps .22 scale <.03,.012,.03> } finish { diffuse .85 specular .16 roughness .07 }
  }
 }
 scale <1,1,.62>
}
#include "waste_bin_near.inc"
#declare SuitLid = 1;
#declare CounterAt = transform { scale 1.12 rotate y*-8 translate <1.17,.95,9.414> }
#declare MaskAt = transform { scale 1.1 rotate <14,26,-9> translate <.965,1.105,.22> transform SuitBinAt }
View(<1.20,1.235,8.72>, <1.285,1.065,9.5>, 52)

ShowerRoom() HazmatBin() object { MaskFinery transform MaskAt }
union { GeigerCounter(3*abs(Needle), Needle) object { GeigerFinery } transform CounterAt }
#declare RimPaint = FinePaint(WasteYellow*.45)
union { object { Block(<.3,.86,-.018>, <1.3,.9495,.04>, .008) texture { RimPaint scale .22 } }
 #for (I,0,9) sphere { <.35+I*.1,.922,-.017>, .007 texture { Chrome } } #end transform SuitBinAt }
#declare LampColor = TorchWhite; Gleam(<.86,1.56,8.85>, <1.30,1.05,9.5>, 1.55, 30)
ColdGleam(<2.3,1.5,9.6>, <1.3,1.15,9.9>, 1.0, 45) // from the walkway's door
NightFill(EyeAt, .9, 1)
Neglect(.5, .3) Focus(.2, 1.15)
Hotspot("scene299Mask", object { WasteMask transform MaskAt })
