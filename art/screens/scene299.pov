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
#include "geiger_rubbed.inc"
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
#undef Rubbered
#macro Rubbered(C) // dull with dust, or lamps would bleach its folds
 texture {
  pigment { bozo turbulence .7 octaves 5 scale <.16,.28,.16> color_map { [.2 rgb C*.80] [.55 rgb C] [.9 rgb C*1.08] } }
  normal { average normal_map { [1 bumps .10 scale .007] [1 wrinkles .15 scale .06] } } finish { diffuse .88 specular .05 roughness .09 }
 }
#end
#include "waste_bin_near.inc"
#declare Suits = union { object { Suits } object { Crumpled translate y*.008 clipped_by { plane { x, .72 } } } } // left of the counter the lower one swells up, or the upper one would come through
#declare SuitLid = 1;
#declare CounterAt = transform { scale 1.12 rotate y*-8 translate <1.17,.95,9.414> }
#declare MaskAt = transform { scale 1.1 rotate <14,26,-9> translate <.965,1.105,.22> transform SuitBinAt }
// The mask's upper straps: out through their buckles, then down onto the suits
#macro FallenStrap(S)
 #local A = Placed(vrotate(<.078,.012,.020>, z*22)*<S,1,1>, MaskAt); #local B = Placed(vrotate(<.128,.024,.026>, z*22)*<S,1,1>, MaskAt);
 #local Out = vnormalize((B-A)*<1,0,1>); #local Far = vlength((B-A)*<1,0,1>);
 #local N = 30; #local Q = array[N+1]; #local Lies = array[N+1]; #local P = array[N+1][2];
 #for (J,0,N)
  #local L = J*.0055; #local Q[J] = A+Out*L; #local Bed = trace(SuitsThere, Q[J]*<1,0,1>+y*1.6, -y);
  #local High = A.y+(B.y-A.y)*min(1,L/Far)-.055*pow(max(0,L-Far)/.045,2);
  #local Lies[J] = (High<Bed.y+.005); #local Q[J] = Q[J]*<1,0,1>+y*max(High,Bed.y+.005);
 #end
 #for (J,0,N) // it shows its flat side, wherever it goes
  #local Middle = 0; #local Flat = 0;
  #for (K,-2,2) #local I = min(N,max(0,J+K)); #local Middle = Middle+Q[I]/5; #local Flat = Flat+Lies[I]/5; #end
  #local Across = vnormalize(vcross(Q[min(N,J+1)]-Q[max(0,J-1)], <0,.15+Flat,Flat-1>));
  #for (I,0,1) #local P[J][I] = Middle*<0,1,0>+Q[J]*<1,0,1>+Across*(I-.5)*.021; #end
 #end
 object { Net(P, N, 1) Cloth(<.16,.14,.08>) }
#end
#declare SuitsThere = object { Suits transform SuitBinAt }
View(<1.20,1.235,8.72>, <1.285,1.065,9.5>, 52)

ShowerRoom() HazmatBin() object { MaskFinery transform MaskAt } FallenStrap(-1) FallenStrap(1)
union { GeigerCounter(3*abs(Needle), Needle) object { GeigerFinery clipped_by { box { <-1,-1,-.0442>, <1,1,-.0375> inverse } } } object { RubbedEdges } transform CounterAt }
#declare RimPaint = FinePaint(WasteYellow*.45)
union { object { Block(<.3,.86,-.018>, <1.3,.9525,.048>, .008) texture { RimPaint scale .22 } }
 #for (I,0,9) sphere { <.35+I*.1,.922,-.017>, .007 texture { Chrome } } #end transform SuitBinAt }
disc { // the counter stands on the rim
 0, y, 1 pigment { cylindrical color_map { [0 rgbt <0,0,0,1>] [.35 rgbt <0,0,0,.35>] [1 rgbt <0,0,0,.1>] } } finish { diffuse 0 } no_shadow no_radiosity
 scale <.165,1,.075> rotate y*-8 translate <1.17,.9529,9.405>
}
#declare LampColor = TorchWhite; Gleam(<.86,1.56,8.85>, <1.30,1.05,9.5>, 1.55, 30)
ColdGleam(<2.3,1.5,9.6>, <1.3,1.15,9.9>, .45, 45) // from the walkway's door
NightFill(EyeAt, .9, 1)
Neglect(.5, .3) Focus(.2, 1.15)
Hotspot("scene299Mask", object { WasteMask transform MaskAt })
