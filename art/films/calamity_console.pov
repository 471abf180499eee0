// Yusra's post. Part 0: the one console that lives, 1 the edge of its desk.
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
#if (Part) View(<0,1.02,-1.1>, <0,.98,0>, 61.93) #else View(<.10,1.66,-1.95>, <.03,1.60,0>, 61.93) #end
#declare Cyan = <.22,.85,1>;
#declare TinyMug = union { difference { cylinder { 0, y*.09, .04 } cylinder { y*.006, y, .036 } } torus { .024,.005 rotate x*90 translate <.05,.045,0> } Plastic(<.42,.28,.06>) }
#macro Monitor(W, H, Alive) union {
 object { Block(<-W/2-.05,-.05,-.02>, <W/2+.05,H+.05,.12>, .018) Painted(<.05,.06,.063>) }
 box { <-W/2,0,-.024>, <W/2,H,0> #if (Alive) texture { pigment { average pigment_map { [1 gradient x scale W/12 color_map { [.965 rgb <.002,.010,.014>] [.97 rgb Cyan*.16] }] [1 gradient y scale H/7 color_map { [.955 rgb <.002,.010,.014>] [.96 rgb Cyan*.16] }] } } finish { diffuse .1 emission 1.5 } }
  #else texture { pigment { rgb <.006,.008,.010> } finish { specular .5 roughness .02 reflection .06 } } #end } } #end
#if (Part=0)
 object { Monitor(1.02, .56, 1) rotate x*4 translate <0,1.12,0> }
 #for (S,-1,1,2) object { Monitor(.52, .40, 0) rotate y*S*34 translate <S*.92,1.16,-.20> } #end
 object { Block(<-2,.9,-.62>, <2,.97,.3>, .02) texture { pigment { rgb <.035,.042,.046> } finish { diffuse .8 specular .6 roughness .02 reflection .05 } } }
 #for (J,0,3) #for (I,0,27) object { Block(<-.016,0,-.014>, <.016,.014,.014>, .003) #if (Rnd()<.10) Glow(Cyan*.9) #else Plastic(<.05,.06,.065>) #end translate <-.55+I*.04,.972,-.50+J*.036> } #end #end
 object { TinyMug translate <.78,.97,-.32> }
 light_source { <0,1.42,-.35>, rgb Cyan*.42 fade_distance .6 fade_power 2 area_light x*.8, y*.4, 3, 2 adaptive 0 }
 light_source { <-2,3,-3>, rgb <.03,.035,.045> shadowless }
 light_source { <1.6,2.6,1.6>, rgb <1,.72,.70>*.2 fade_distance 2 fade_power 2 }
 // the hall behind, tall and dark
 box { <-6,-1,5>, <6,7,5.2> texture { pigment { rgb <.10,.13,.14> } } } #for (I,-3,3) object { Block(<I*1.3-.1,0,4.5>, <I*1.3+.1,6,5>, .03) Painted(<.07,.09,.10>) } #end
 light_source { <0,4.6,3.6>, rgb <.5,.75,.85>*.22 fade_distance 2 fade_power 2 }
#else
 object { Block(<-3,.80,-.45>, <-.12,.87,.5>, .016) texture { pigment { rgb <.09,.10,.105> } normal { bumps .05 scale .02 } finish { diffuse .8 specular .6 roughness .02 } } }
 object { Block(<-3,.70,-.42>, <-.16,.80,.5>, .01) Painted(<.10,.12,.125>) }
 #for (J,0,2) #for (I,0,11) object { Block(<-.02,0,-.018>, <.02,.018,.018>, .004) #if (Rnd()<.16) Glow(Cyan*1.1) #else Plastic(<.10,.12,.125>) #end translate <-1.02+I*.05,.87,.10+J*.05> } #end #end
 light_source { <-.9,1.5,-.3>, rgb Cyan*.8 fade_distance .6 fade_power 2 area_light x*.4, y*.4, 3, 3 adaptive 0 }
 light_source { <2,1.6,1.4>, rgb <1,.76,.73>*1.1 fade_distance 1.6 fade_power 2 }
#end
