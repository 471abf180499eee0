// The train that did not come, comes: from the platform, out of its tunnel to the two buffers, and opens its door.
// Time: seconds, from -8 to 0, when it touches them. Open: its door, 0 to 1. Nobody drives it, but it is full.
#include "final_station.inc"
#ifndef (Time) #declare Time = 0; #end
#ifndef (Open) #declare Open = 0; #end
#declare Eye = <.98,1.36,7.9>;
View(Eye, <-2.30,.74,2.6>, 56)
#declare Front = 4.14-.225*Time*Time; // z of its nose

object { Station } object { Buffers }
#for (I,0,1) light_source { <-.5,3.7,-1.2+I*4.6>, rgb <1,.72,.42>*.52 fade_distance 2.4 fade_power 2 } #end
light_source { <3.4,2.4,3.5>, rgb <.12,.24,.40> fade_distance 3 fade_power 2 shadowless }

// --- The train: its nose at z 0, the middle of the track at x 0, the platform's height at y 0 ---
#macro Lacquer(C) texture {
 pigment { bozo turbulence .6 octaves 4 scale <.5,1.4,.5> color_map { [0 rgb C*.86] [1 rgb C*1.08] } }
 normal { bumps .03 scale .3 } finish { diffuse .78 specular .7 roughness .012 reflection { .02, .22 fresnel on } } } interior { ior 1.5 }
#end
#declare Teal = <.030,.105,.100>; #declare Cream = <.50,.41,.25>;
#declare TrainLong = 14;
#macro Hull(W, Low, High, In) // bowed in front, its roof round
 intersection {
  union {
   box { <-W,Low,4*In-TrainLong>, <W,High,1> }
   cylinder { z*(4*In-TrainLong), z, 1 scale <W,.50-In,1> translate y*High }
  }
  union { cylinder { -y*3, y*4, 3.0-In translate -z*3.0 } box { <-3,-3,-99>, <3,4,-3> } }
  union { cylinder { -x*3, x*3, 4.2-In translate <0,-.2,-4.2> } box { <-3,-3,-99>, <3,4,-4.2> } }
 }
#end
#macro Nose(X, Y, Out) (<X, Y, Out+min(sqrt(9-X*X)-3, sqrt(17.64-pow(Y+.2,2))-4.2)>) #end // a place on its front
#declare DoorZ = -2.75; #declare DoorHalf = .62; // the first door
#declare Panes = array[5] { -1.45, -4.20, -5.40, -6.60, -7.80 }; // middles of its windows, and how wide: the first is the driver's
#macro PaneHalf(I) select(I-1, .26, .48, .48) #end
#declare Holes = union {
 #for (I,0,4) object { Block(<0,.88,Panes[I]-PaneHalf(I)>, <2,1.66,Panes[I]+PaneHalf(I)>, .09) } #end
 box { <0,.02,DoorZ-DoorHalf>, <2,1.93,DoorZ+DoorHalf> }
 #for (S,-1,1,2) object { Block(<S*.62-.50,.86,-1.3>, <S*.62+.50,1.66,1>, .12) } #end
}
#macro DoorLeaf(S) // a half of the door
 difference {
  object { Block(<1.382,.01,-DoorHalf-.04>, <1.425,1.96,0>, .015) }
  object { Block(<1,.70,-DoorHalf+.12>, <2,1.70,-.12>, .08) }
  Lacquer(Teal*1.25)
 }
 object { Block(<1.42,.46,-DoorHalf+.02>, <1.432,.54,-.02>, .004) Lacquer(Cream) }
 cylinder { <1.46,.80,-.06>, <1.46,1.30,-.06>, .013 texture { Brass } }
 box { <1.40,0,-.012>, <1.43,1.94,.003> texture { Dark } }
#end
#declare Plush = texture { pigment { rgb <.13,.030,.022> } finish { diffuse .9 } }
#declare Seat = union { // for two; its back to z
 object { Block(<-.42,.30,-.50>, <.42,.50,0>, .05) texture { Plush } }
 object { Block(<-.42,.40,-.10>, <.42,1.12,.04>, .05) texture { Plush } }
 #for (S,-1,1,2) object { Block(<S*.21-.15,.88,-.115>, <S*.21+.15,1.14,.055>, .04) Matt(<.62,.55,.42>) } #end
}
#declare Headlamp = union { // a headlamp, round, behind glass
 cylinder { -z*.3, z*.05, .185 texture { CastIron } }
 torus { .172,.028 rotate x*90 translate z*.05 texture { Chrome } }
 torus { .205,.012 rotate x*90 translate z*.02 texture { Brass } }
 disc {
  0, z, .165 translate z*.052
  pigment {
   function { min(.999, sqrt(x*x+y*y)/.165) }
   color_map { [0 rgb <6,5.2,3.8>] [.30 rgb <4.2,3.3,2.0>] [.55 rgb <1.7,1.15,.58>] [.85 rgb <.95,.55,.22>] [1 rgb <.35,.17,.06>] }
  }
  finish { diffuse 0 emission 1 }
 }
}
#declare LampsAt = array[2]; #for (I,0,1) #declare LampsAt[I] = Nose(I*1.72-.86,.02,.07); #end
#declare Train = union {
 difference {
  object { Hull(1.38, -.62, 1.85, 0) }
  object { Hull(1.32, .02, 1.80, .06) texture { pigment { gradient y color_map { [.42 rgb <.22,.11,.045>] [.43 rgb <.52,.42,.27>] } scale 2 } finish { diffuse .85 emission .45 } } }
  object { Holes texture { Brass } }
  Lacquer(Teal)
 }
 difference { // its line under the windows, and what leads the rain off
  union {
   intersection { object { Hull(1.387, -.62, 1.85, -.007) } box { <-3,.46,-99>, <3,.54,9> } Lacquer(Cream) }
   intersection { object { Hull(1.41, -.62, 1.85, -.03) } box { <-3,1.80,-99>, <3,1.835,9> } texture { Brass } }
  }
  object { Hull(1.36, -.7, 1.85, .02) }
  box { <0,0,DoorZ-DoorHalf>, <2,1.7,DoorZ+DoorHalf> }
 }
 #for (I,0,4) object { // frames round its windows
  difference {
   object { Block(<1.37,.845,Panes[I]-PaneHalf(I)-.035>, <1.398,1.695,Panes[I]+PaneHalf(I)+.035>, .013) }
   object { Block(<1,.88,Panes[I]-PaneHalf(I)>, <2,1.66,Panes[I]+PaneHalf(I)>, .09) }
  } texture { Chrome } }
 #end
 #for (S,-1,1,2) union { DoorLeaf(S) scale <1,1,S> translate z*(DoorZ-S*Open*DoorHalf*.94) } #end
 #for (I,0,9) #if (I!=1) cylinder { <1.379,-.60,-.75-I*1.3>, <1.379,.455,-.75-I*1.3>, .007 texture { Dark } } #end #end // seams
 object { Block(<1.30,-.03,DoorZ-DoorHalf>, <1.55,.02,DoorZ+DoorHalf>, .01) texture { Brass } } // a step
 object { Block(<-1.1,-1.15,-TrainLong>, <1.1,-.6,-.7>, .03) texture { CastIron } }
 #for (I,0,3) #for (S,-1,1,2) cylinder { <S*.66,-1.0,0>, <S*.80,-1.0,0>, .42 translate -z*(1.5+I*1.1+int(I/2)*6.4) texture { CastIron } } #end #end
 #for (I,0,1) object { Headlamp translate LampsAt[I] } #end
 #for (S,-1,1,2)
  cylinder { <S*.87,-.49,-.5>, <S*.87,-.49,.48>, .07 texture { Polished } }
  cylinder { <S*.87,-.49,.44>, <S*.87,-.49,.50>, .21 texture { CastIron } }
  cylinder { Nose(S*1.20,.66,.09), Nose(S*1.20,1.52,.09), .013 texture { Brass } }
  #for (I,0,1) cylinder { Nose(S*1.20,.68+I*.82,.09), Nose(S*1.20,.68+I*.82,-.05), .011 texture { Brass } } #end
  cylinder { Nose(S*.60,1.70,.02), Nose(S*.30,1.02,.02), .010 texture { CastIron } }
 #end
 object { Block(<-1.25,-.80,-.5>, <1.25,-.36,.0>, .04) Lacquer(<.30,.035,.022>) }
 union { // its emblem
  cylinder { 0, z*.02, .31 Lacquer(Cream) } torus { .31,.016 rotate x*90 translate z*.02 texture { Brass } }
  object { Drawing("swallow.svg", .52, .33) rotate y*180 translate <.26,-.165,.023> } translate Nose(0,.02,0)
 }
 union { // where it goes, lit from behind
  object { Block(<-.47,-.03,-.3>, <.47,.223,0>, .02) texture { CastIron } }
  box { 0, <1,1,.001> pigment { image_map { png concat("station.svg",".png") interpolate 2 once } } finish { diffuse .2 emission <1.7,1.3,.8> } scale <-.84,.193,1> translate <.42,0,.003> }
  translate Nose(0,1.76,.07)
 }

 // inside, lamps burn over rows of seats
 #for (I,0,5) sphere { <-.25,1.90,-2.75-I*2>, .075 pigment { rgb 1 } finish { diffuse 0 emission <3,2.1,1.1> } no_shadow } #end
 #for (I,0,4) #for (S,-1,1,2) object { Seat no_shadow translate <S*.85,.05,-5.7-I*1.2> } #end #end
 object { Block(<-1.3,-.05,-TrainLong+.2>, <1.35,.032,-1.1>, .003) pigment { rgb <.16,.085,.045> } finish { diffuse .8 specular .3 roughness .03 } }
 union { // behind the driver's place, which is empty
  union {
   box { <-1.33,.03,-1.16>, <1.33,1.9,-1.12> } #for (S,-1,1,2) box { <S*1.29,.03,-1.12>, <S*1.325,1.67,-.62> } #end
   pigment { gradient y color_map { [.35 rgb <.16,.065,.02>] [.95 rgb <1,.60,.26>] } scale 2 } finish { diffuse .2 emission .9 }
  }
  object { Block(<-.34,.1,-1.12>, <.34,1.72,-1.09>, .01) }
  object { Block(<-1.1,.70,-.95>, <1.1,.97,-.55>, .03) }
  cylinder { <.52,.95,-.70>, <.52,1.14,-.66>, .014 } sphere { <.52,1.15,-.66>, .032 }
  Varnished(<.20,.09,.035>) no_shadow
 }
}

// --- Who comes with it ---
#include "echo.inc"
#include "film_people.inc"
#declare ShadeSkin = ShadeStuff(<.36,.20,.13>, 0)
ShadeFaces(<.40,.23,.15>, <.030,.016,.010>)
#declare Trousers = ShadeStuff(.020, .2)
#macro Rider(Who, C, P, Turn) // in a coat of this colour
 #local Coat = ShadeStuff(C, .3) #declare ShadeCloth = texture { gradient y texture_map { [.165 Trousers] [.17 Coat] } scale 2 }
 object { Shade(Who) rotate y*Turn translate P }
#end
#declare Riders = union {
 EchoStands() HandsHang() Rider(5, <.030,.024,.022>, <.25,.03,-4.55>, -65)
 #declare Was = Joints() #declare HandR = <.17,1.06,-.46>; #declare AlongR = <0,.12,-1>; #declare PalmR = y; #declare Splay = .5; ShadeMoves(Was, Open) // come in
 Rider(2, <.085,.050,.026>, <.92,.03,-3.62>, -70)
 EchoSits() HandsHang() Rider(2, <.16,.045,.035>, <.95,.08,-6.30>, 190) Rider(0, <.05,.07,.09>, <.95,.08,-7.50>, 170) Rider(2, <.10,.08,.04>, <.55,.08,-8.70>, 180)
}

#declare Thrower = difference { // throws the train's shadow in its place, in a tenth of the time
 box { <-1.36,-1.2,-TrainLong>, <1.36,1.80,-.6> }
 box { <-1.34,.02,-99>, <1.34,1.78,-1.1> }
 #for (I,0,4) box { <0,.88,Panes[I]-PaneHalf(I)>, <2,1.66,Panes[I]+PaneHalf(I)> } #end
 box { <0,.02,DoorZ-DoorHalf*(Open+.01)>, <2,1.77,DoorZ+DoorHalf*(Open+.01)> }
 #for (S,-1,1,2) box { <0,.70,-.19>, <2,1.70,.19> translate z*(DoorZ+S*DoorHalf/2) } #end
 no_image no_reflection
}
union { object { Train no_shadow } object { Thrower } object { Riders } translate <PitX,0,Front> }
#for (I,0,1) light_source { <PitX+.1,1.74,Front-2.95-I*3.9>, rgb <1,.58,.25>*(7+7*Open*(I=0)) fade_distance 1.1 fade_power 2 } #end

// --- What its lamps throw ahead, and the dust in it ---
#declare Lit = min(1, (Time+8.2)/1.5)*(1-.35*Open);
light_source { <PitX,.05,Front+.3>, rgb <1,.76,.44>*9*Lit spotlight point_at <PitX,-.35,Front+3> radius 18 falloff 62 tightness 2 fade_distance 1.6 fade_power 2 }
light_source { <PitX+.6,.5,7.6>, rgb <1,.72,.42>*.5*exp(-max(0,2-Front)*.5) fade_distance 2 fade_power 2 shadowless } // thrown back by the end of the line
// Veil(P, ALONG, WIDE, HIGH, C, DENSITY): a sheet of light through P. ALONG is its x; round that it turns to the eye
#macro Veil(P, Along, Wide, High, C, Density)
 #local N = vnormalize(Eye-P-Along*vdot(Eye-P,Along)); #local Up = vcross(N,Along);
 box {
  <-Wide.x,-High.x,-.0005>, <Wide.y,High.y,.0005>
  pigment { function { min(.999, max(0, Density(x,y,z))) } color_map { [0 rgbt <C.x,C.y,C.z,1>] [1 rgbt <C.x,C.y,C.z,0>] } }
  finish { diffuse 0 emission 1 } no_shadow
  matrix <Along.x,Along.y,Along.z, Up.x,Up.y,Up.z, N.x,N.y,N.z, P.x,P.y,P.z>
 }
#end
#declare Bloom = function(x,y,z) { .55*exp(-sqrt(x*x+y*y)/.075)+.06*exp(-(x*x+y*y)/.10) }
#declare Shaft = function(x,y,z) { .20*min(1,x/.3)*exp(-pow(y/(.09+.13*x),2))*exp(-x/1.5)*(.55+.9*f_noise3d(x*1.6-Time*.5,y*3,Time*.4+5)) }
#for (I,0,1)
 #declare P = LampsAt[I]+<PitX,0,Front+.09>;
 Veil(P+vnormalize(Eye-P)*.5, vnormalize(vcross(y,Eye-P)), <1.2,1.2>, <1.2,1.2>, <2.6,1.8,.95>*Lit, Bloom)
 Veil(P, z, <0,5>, <1.6,1.6>, <1.5,1.05,.60>*Lit, Shaft)
#end
