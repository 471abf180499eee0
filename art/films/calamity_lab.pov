// The great laboratory: two rows of tall lamps, and a round window to the black ball. Lamps: how many pairs burn, the nearest longest.
// Ruin: afterwards, 1 by the light of a red lamp, 2 also of a fire.
#include "kit.inc"
#ifndef (Lamps) #declare Lamps = 5; #end
#ifndef (Ruin) #declare Ruin = 0; #end
View(<.25,1.55,0>, <0,2.15,12>, 61.93)
#declare Vault = difference { box { <-6,-1,-3>, <6,7,27> } intersection { cylinder { <0,.6,-9>, <0,.6,27>, 4.9 } box { <-4.5,-.2,-9>, <4.5,9,25.99> } } cylinder { <0,2.55,20>, <0,2.55,40>, 1.75 } }
object { Vault texture { pigment { rgb <.22,.27,.28> } normal { bumps .12 scale .3 } finish { diffuse .8 } } }
box { <-4.5,-.1,-3>, <4.5,.004,26> texture { pigment { checker rgb <.10,.12,.125>, rgb <.25,.27,.26> scale .75 } normal { bumps .03 scale .2 } finish { diffuse .7 specular .5 roughness .01 reflection .13 } } }
#for (I,0,5) difference { cylinder { <0,.6,1+I*4.4>, <0,.6,1.35+I*4.4>, 5 } cylinder { <0,.6,-9>, <0,.6,90>, 4.66 } Painted(<.11,.15,.16>) } #end
torus { 1.78,.17 rotate x*90 translate <0,2.55,25.9> texture { Brass } }
#for (I,0,11) cylinder { -z*.1, z*.05, .05 translate y*1.78 rotate z*I*30 translate <0,2.55,25.75> texture { Steel } } #end
disc { <0,2.55,26.6>, z, 2.2 pigment { spherical scale <select(Ruin,1,1,.42),select(Ruin,1,1,1.25),1>*2.2 translate <0,2.55,26.6> color_map { [0 rgb <.10,.07,.08>] [.35 rgb <.20,.14,.145>] [.56 rgb <.44,.32,.31>] [.62 rgb <1,.85,.82>] [.64 rgb 1.3] [.66 rgb 1.3] [.675 rgb select(Ruin,0,0,1.4)] } } finish { diffuse 0 emission 1 } no_shadow }
light_source { <0,2.55,24>, rgb <1,.70,.68>*select(Ruin,1,1,.5)*.34 fade_distance 5 fade_power 1.4 spotlight point_at <0,.4,8> radius 40 falloff 75 }
#for (I,0,4) #for (S,-1,1,2) #local P = <S*3.15,0,3.4+I*4.4>; #local On = (I<Lamps & !Ruin);
 union { cylinder { y*.05, y*.1, .2 } cylinder { 0, y*.6, .035 } #if (!Ruin) cylinder { y*2.72, y*2.78, .17 } #end texture { Brass } translate P }
 cylinder { P+y*.6, P+y*select(Ruin,1,2.72,.8+1.4*Rnd()), .135 pigment { rgb <.30,.34,.35> } finish { diffuse .5 specular .6 emission On*<1.05,1.12,1.08> } no_shadow }
 #if (On) light_source { P+<-S*.25,1.9,0>, rgb <.86,.95,1>*.42 fade_distance 1.9 fade_power 2 } #end
#end #end
// benches between the lamps, left in the middle of work
#for (I,0,3) #for (S,-1,1,2) union { object { Block(<-.95,.86,-1.15>, <.95,.92,1.15>, .01) Varnished(<.42,.30,.17>) } object { Block(<-.85,0,-1>, <.85,.86,1>, .01) Painted(<.20,.23,.23>) }
 #for (K,0,7) #local H = .10+.3*Rnd(); #local R = .03+.05*Rnd(); union { cylinder { 0, y*H, R } cone { y*H, R, y*(H+R), R*.3 } cylinder { y*H, y*(H+R*2.2), R*.3 } Plastic(Between(<.10,.12,.12>,<.42,.36,.30>)) translate <Rnd()*1.5-.75,.92,Rnd()*2-1> } #end
 translate <S*3.3,0,5.6+I*4.4> } #end #end
object { AnyChair(<.12,.2,.22>, 3) rotate y*140 translate <-1.75,0,4.9> }
#for (I,0,8) box { <-.105,0,-.148>, <.105,.003,.148> pigment { rgb .55 } rotate y*360*Rnd() translate <Rnd()*3-1.2,.006,3.2+Rnd()*4> } #end
light_source { <0,5,2>, rgb <.008,.012,.018> shadowless }
#if (Ruin)
 #for (I,0,5) #local S = select(mod(I,2)-.5,-1,1); object { Block(<-.13,-.16,-2.6>, <.13,.16,2.6>, .02) Painted(<.11,.15,.16>) rotate <22+24*Rnd(),S*(20+40*Rnd()),14> translate <S*(1.9+.8*Rnd()),1,8+I*2.6> } #end
 object { Block(<-.2,-.22,-4>, <.2,.22,4>, .02) Painted(<.11,.15,.16>) rotate <-36,62,0> translate <-2.9,1.9,5.4> }
 object { Rubble(<-3.6,0,3>, <3.6,0,22>, 420, .17) texture { pigment { rgb <.22,.23,.23> } } } object { Rubble(<-3.6,0,8>, <-1.2,0,16>, 22, .6) texture { pigment { rgb <.20,.21,.21> } } }
 union { sphere { 0, .11 scale <1,1.2,1> Glow(<3.2,.14,.06>) } cylinder { y*.09, y*.16, .15 texture { CastIron } } no_shadow translate <1.9,3.55,5.4> }
 light_source { <1.9,3.4,5.4>, rgb <1,.07,.035>*.75 fade_distance 2.2 fade_power 2 area_light x*.2, z*.2, 2, 2 adaptive 0 }
 #if (Ruin=2) light_source { <-1.5,.8,10.6>, rgb <1,.34,.07>*.62 fade_distance 2.2 fade_power 2 } #end
#end
