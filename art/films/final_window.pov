// A window of the train from inside. On the seat lie a mask that nobody needs any more, and the cap and the glasses of somebody who sits near.
#include "kit.inc"
// years of breath and frost have dulled the mask
#declare Chrome = texture { pigment { bozo turbulence 1 scale .02 color_map { [.3 rgb <.16,.15,.13>] [.8 rgb <.27,.25,.21>] } } finish { diffuse .8 specular .25 roughness .08 } }
#declare MaskRubber = texture {
 pigment {
  bozo turbulence .9 octaves 5 scale .05
  color_map { [.2 rgb <.030,.032,.027>] [.5 rgb <.062,.062,.050>] [.66 rgb <.085,.080,.064>] [.85 rgb <.15,.135,.105>] }
 }
 normal { average normal_map { [1 wrinkles .7 scale .035] [1 crackle .25 scale .007] } }
 finish { diffuse .85 specular .07 roughness .14 }
}
#include "waste_things.inc"
View(<.04,1.58,-2.05>, <0,.96,0>, 61.93)
difference {
 union {
  object { Block(<-2,.2,0>, <2,2.4,.06>, .01) Varnished(<.30,.155,.07>) }
  object { Block(<-.72,.86,-.03>, <.72,1.78,.03>, .03) Varnished(<.17,.08,.035>) }
 }
 object { Block(<-.64,.94,-1>, <.64,1.70,1>, .07) texture { Dark } }
}
object { Block(<-.70,.90,-.10>, <.70,.925,.02>, .008) texture { Brass } } cylinder { <-.95,1.83,-.05>, <.95,1.83,-.05>, .011 texture { Brass } }
// Curtains, tied back: their folds crowd at the band and open below it, no two alike
#declare CurtainHalf = function(y) { .130-.062*Bump(y+.62,.17) }
#declare CurtainAcross = function(x,y) { (x-.150-.040*Bump(y+.62,.24))/CurtainHalf(y) }
#macro Curtain(S)
 #local FoldAt = function(u,y) { .72*pow(.5+.5*sin(u*15+S+7*f_noise3d(u*1.6+S,y*1.1,4)),.8)+.28*Crease(u*5+y*1.5,y*3,3+S) }
 #local Folds = function(x,y) { FoldAt(CurtainAcross(x,y),y) }
 #local Hangs = function(x,y) { min(min(.012+.050*Folds(x,y), .35*(1-abs(CurtainAcross(x,y)))), 2*(y+.965+.010*Folds(x,y))) }
 union {
  object {
   CutRelief(Hangs, <0,-.99,0>, <.30,0,0>, .07, .0022)
   texture {
    pigment { bozo turbulence .6 octaves 5 scale <.05,.4,.05> color_map { [.2 rgb <.20,.042,.032>] [.6 rgb <.29,.070,.050>] [.9 rgb <.35,.115,.075>] } }
    normal { bumps .25 scale <.002,.012,.002> }
    finish { diffuse .95 }
   }
   FoldShade(Folds, <0,-.99,0>, <.30,0,0>, .0022)
  }
  cylinder { -y*.014, y*.014, 1 open scale <.071,1,.068> rotate z*9 translate <.190,-.62,0> texture { pigment { rgb <.30,.17,.055> } normal { quilted .4 scale .004 } finish { diffuse .9 } } }
  scale <S,1,1> translate <S*.62,1.82,-.032>
 }
#end
Curtain(-1) Curtain(1)
// Seats of velvet. Where people leant and sat for years the pile is gone
#macro WornVelvet(C, Worn)
 #local Pile = pigment { aoi pigment_map { [.5 rgb C*3] [.66 rgb C*1.6] [.88 bozo turbulence 1 scale .09 color_map { [.2 rgb C*.45] [.8 rgb C*.95] }] } }
 texture {
  pigment { function { Worn(x,y) } pigment_map { [.50 Pile] [.74 granite scale .03 color_map { [.2 rgb C*1.7] [.8 rgb C*<3.2,2.1,1.9>] }] } }
  normal { bumps .22 scale .005 }
  finish { diffuse .95 }
 }
#end
#macro Cushion(F, Size, Step) // as Relief, but smooth enough for light that grazes it
 #local N = int(Size.u/Step); #local M = int(Size.v/Step); #local E = .002;
 mesh2 {
  vertex_vectors { (N+1)*(M+1) #for (J,0,M) #for (I,0,N) #local X = I/N*Size.u; #local Y = J/M*Size.v; , <X,Y,-F(X,Y)> #end #end }
  normal_vectors {
   (N+1)*(M+1)
   #for (J,0,M) #for (I,0,N) #local X = I/N*Size.u; #local Y = J/M*Size.v; , vnormalize(<F(X-E,Y)-F(X+E,Y),F(X,Y-E)-F(X,Y+E),-2*E>) #end #end
  }
  face_indices { 2*N*M #for (J,0,M-1) #for (I,0,N-1) #local K = J*(N+1)+I; , <K,K+N+1,K+1>, <K+1,K+N+1,K+N+2> #end #end }
 }
#end
union { box { <-2,.2,-.97>, <2,.45,0> } box { <-2,.4,-.03>, <2,.815,0> } pigment { rgb .004 } } // between them it is dark
#macro Seat(I)
 #local Rim = function(x,y,h) { min(min(x,.616-x),min(y,h-y)) }
 #local Sat = function(x,y) {
  .150*pow(max(0,(1-pow(abs(x/.308-1),16))*(1-pow(abs(y/.475-1),22))),.3)-.016*Bump(x-.30,.17)*Bump(y-.50,.22)
   +.009*(Crease(x*5+y*2+I,y*7,I+5)-.5)+.004*(Crease(x*13,y*9+x*6,I+8)-.5)+.005*Upto(.005-abs(Rim(x,y,.95)-.022),.004)
 }
 #local SatWorn = function(x,y) { .62*f_noise3d(x*6,y*6,I+4)+.12*f_noise3d(x*30,y*30,2)+.34*Bump(Rim(x,y,.95)-.015,.022) }
 object { Cushion(Sat, <.616,.95>, .012) WornVelvet(<.035,.105,.088>, SatWorn) transform Lying translate <I*.62+.002,.452,-1> }
 // the back, held by three buttons
 #local Button = function(x,y) { Bump(x-.154*min(3,max(1,floor(x/.154+.5))),.026)*Bump(y-.225,.026) }
 #local Leant = function(x,y) {
  .115*pow(max(0,(1-pow(abs(x/.308-1),14))*(1-pow(abs(y/.17-1),9))),.32)-.034*Button(x,y)-.010*Bump(y-.225+.006*sin(x*20+I),.012)
   +.010*(Crease(x*9+I,y*5+x*2,I+5)-.5)+.004*(Crease(x*17,y*15,I+8)-.5)
 }
 #local LeantWorn = function(x,y) { .62*f_noise3d(x*6,y*6,I+14)+.12*f_noise3d(x*30,y*30,2)+.36*Bump(.330-y,.022) }
 object { Cushion(Leant, <.616,.34>, .008) WornVelvet(<.032,.098,.084>, LeantWorn) translate <I*.62+.002,.5,0> }
 #for (J,1,3) sphere { 0, .010 scale <1,1,.5> translate <I*.62+.002+J*.154,.725,-.082> pigment { rgb <.03,.07,.06> } } #end
#end
#for (I,-3,2) Seat(I) #end
// the mask, on the suit that belongs to it
object { Suit(<.40,.345,.095>, .5) transform Lying rotate y*52 translate <-.07,.595,-.20> }
object { WasteMask rotate <48,-12,0> scale 1.15 translate <-.36,.77,-.46> }
// the cap and the round glasses
union {
 union {
  object { Drum(.098, .045, .012) }
  lathe { cubic_spline 6, <-.1,.10>, <0,.10>, <.10,.095>, <.125,.075>, <.100,.045>, <.09,.03> }
  texture {
   pigment { bozo turbulence .8 octaves 5 scale .06 color_map { [.2 rgb <.026,.036,.054>] [.6 rgb <.036,.050,.074>] [.9 rgb <.058,.070,.090>] } }
   normal { average normal_map { [1 quilted .5 scale .0035] [2 wrinkles .5 scale .09] } }
   finish { diffuse .95 }
  }
 }
 torus { .099,.004 translate y*.03 texture { Brass } }
 intersection {
  cylinder { 0, y*.007, .108 scale <1,1,1.25> translate -z*.02 }
  plane { z, -.045 }
  texture { pigment { rgb .022 } normal { wrinkles .15 scale .03 } finish { specular .5 roughness .05 } } rotate x*-9
 } rotate y*-24 scale 1.2 translate <.24,.610,-.36>
 }
union {
 #for (S,-1,1,2)
  torus { .024,.0022 rotate x*90 translate x*S*.031 }
  cylinder { <S*.055,0,0>, <S*.058,-.004,.09>, .0016 }
 #end
 cylinder { -x*.008, x*.008, .0016 }
 texture { Brass } rotate x*20 rotate y*-20 scale 1.5 translate <.50,.645,-.48>
}
light_source { <-1.1,4.1,2.5>, rgb <1,.52,.27>*2.1 area_light x*.6, y*.6, 5, 5 adaptive 1 jitter } // the sun, through the window
light_source { <-.1,1.40,-.34>, rgb <1,.56,.33>*.62 fade_distance .7 fade_power 2 shadowless } // the bright pane: it grazes every fold
light_source { <.8,2.2,-2.2>, rgb <1,.62,.40>*.16 shadowless }
light_source { <-1.5,1,-2.5>, rgb <.06,.08,.14> shadowless }
