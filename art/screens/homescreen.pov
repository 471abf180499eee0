/* bake
folder UI/hv_ui/homeview_assets
# The menu's background and its lights, to be laid on it at their boxes. Lights 1 to 5 flicker, lighton switches.
homescreen
homescreen_light1   on homescreen  lamp mouth *0.5
homescreen_light2   on homescreen  lamp tube2 *0.8
homescreen_light3   on homescreen  lamp tube3 *0.8
homescreen_light4   on homescreen  lamp signal *1.2
homescreen_light5   on homescreen  lamp window *0.8
homescreen_lighton  on homescreen  lamp tube1  Flicker=1
*/
// The first thing that a player sees: the way into the mountain, at dusk, in snow.
#include "functions.inc"
#include "kit.inc"
#ifndef (Flicker) #declare Flicker = 0; #end // the first tube inside, which comes and goes
View(<-7.5,2.1,-23>, <-7.0,5.9,0>, 61)

// --- The mountain: a steep wall behind the mouth, ridges above, banks on both sides of the way ---
#declare Hills = function { f_ridged_mf(x,y,z,.9,2.1,6,.85,1.6,0) }
#declare Rise = function(Q) { min(1,max(0,Q))*min(1,max(0,Q))*(3-2*min(1,max(0,Q))) }
#declare Aside = function(x,z) { abs(x+.4*sin(z*.25)) }
#declare Height = function(x,z) { .12*f_noise3d(x*.9,3,z*.5) + .05*f_noise3d(x*5,1,z*5)
 + Rise((Aside(x,z)-2.6-f_noise3d(x*.3,7,z*.4)*1.6)/5)*(.7+1.5*f_noise3d(x*.25,5,z*.25))
 + Rise((z-.9-1.6*f_noise3d(x*.45,8,1))/4.5)*(5.2+3.6*f_noise3d(x*.22,2,z*.3)+1.6*f_noise3d(x*.9,2,z*.9))
 + max(0,z-3)*(.10+.36*f_noise3d(x*.035+4,9,z*.03)) + Rise((z-4)/26)*8*Hills(x*.05+2.3,1.7,z*.05) }
#declare High = 80;
#declare Mountain = difference {
 height_field { function 900, 900 { Height((x-.5)*110, (1-y)*110-26)/High } smooth translate <-.5,0,0> scale <110,High,110> translate -z*26 }
 union { cylinder { <0,2.2,-2>, <0,2.2,60>, 2.25 } box { <-2.25,-1,-2>, <2.25,2.2,60> } }
 texture { slope { y, .0, 1 } texture_map { [.62 Rock scale 1.6] [.74 Snow] } } }
object { Mountain }

// --- The mouth: a worn concrete front, the lining, the rails of the way in ---
#declare Front = difference {
 union { object { Block(<-4.6,-.5,0>, <4.6,5.6,1.4>, .08) } object { Block(<-4.9,5.5,-.25>, <4.9,6.0,1.5>, .06) } object { Block(<-5.0,-.5,-.35>, <-4.1,5.5,1>, .06) } object { Block(<4.1,-.5,-.35>, <5.0,5.5,1>, .06) }
  difference { cylinder { <0,2.2,-.18>, <0,2.2,.5>, 2.75 } box { <-4,-2,-1>, <4,2.2,1> } } }
 cylinder { <0,2.2,-2>, <0,2.2,6>, 2.2 } box { <-2.2,-1,-2>, <2.2,2.2,6> }
 texture { Concrete } }
object { Front }
difference { union { cylinder { <0,2.2,.5>, <0,2.2,50>, 2.5 } box { <-2.5,-.3,.5>, <2.5,2.2,50> } } cylinder { <0,2.2,-2>, <0,2.2,49>, 2.2 } box { <-2.2,.02,-2>, <2.2,2.2,49> } texture { Rock scale .8 } }
box { <-2.2,-.2,.3>, <2.2,.06,49> texture { Ground } }
#for (S,-1,1,2) object { Block(<S*.72-.035,.06,-1>, <S*.72+.035,.2,49>, .01) texture { Steel } } #end
#for (I,0,40) object { Block(<-1.15,.0,-.6+I*.8>, <1.15,.11,-.36+I*.8>, .02) texture { CastIron } } #end
// snow on the ledge
blob { threshold .4 #local S = seed(4); #for (I,0,40) sphere { <-4.8+I*.24,6.02,.3+rand(S)*.5>, .42+.25*rand(S), 1 } #end scale <1,1,1> texture { Snow } }

// --- Lamps ---
#declare LampColor = <1,.62,.27>;
#declare LampAt = <0,5.15,-.55>;
Called("mouth")
#if (LampOn) light_source { LampAt-y*.12, rgb LampColor*15 fade_distance 2.2 fade_power 2 area_light x*.2, z*.2, 2, 2 adaptive 0 } #end
union { cone { y*.2, .05, -y*.02, .30 open texture { CastIron } } sphere { 0, .10 pigment { rgb .7 } finish { emission LampOn*<5,3,1.2> diffuse .3 } } Tubing(array[4] {<0,.15,0>,<0,.42,0>,<0,.5,.25>,<0,.5,.6>}, .03) texture { CastIron } no_shadow translate LampAt }
LampDone()
#declare LampColor = <.75,.9,1>;
Called("tube1") Tube(<.3,4.0,5.2>, 1.2, z, 9*Flicker)
#declare LampColor = <1,.72,.42>;
Called("tube2") Tube(<0,4.05,12>, 1.2, z, 6)
Called("tube3") Tube(<0,4.05,21>, 1.2, z, 7)
Called("signal") // a red lamp beside the mouth
#if (LampOn) light_source { <3.35,2.6,-.45>, rgb <1,.06,.03>*1.8 fade_distance .8 fade_power 2 } #end
union { object { Block(<3.2,2.2,-.2>, <3.5,2.95,.02>, .02) texture { CastIron } } sphere { <3.35,2.6,-.2>, .075 pigment { rgb <.3,.02,.01> } finish { emission LampOn*<4,.25,.1> } } no_shadow }
LampDone()
Called("window") // the watchman's hut, left of the way
#declare HutAt = transform { rotate -y*24 translate <-9.4,1.35,-1.4> }
union {
 object { Block(<-1.5,-1,0>, <1.5,2.3,2.4>, .03) Painted(<.10,.13,.14>) } object { Block(<-1.75,2.3,-.3>, <1.75,2.42,2.6>, .03) texture { CastIron } } superellipsoid { <.3,.5> scale <1.75,.2,1.5> translate <0,2.5,1.15> texture { Snow } }
 box { <-.55,.95,-.02>, <.55,1.75,.02> pigment { rgb .2 } finish { emission LampOn*<2.4,1.25,.45> } } #for (I,-1,1) box { <I*.55-.03,.92,-.05>, <I*.55+.03,1.78,0> texture { Dark } } #end box { <-.58,1.32,-.05>, <.58,1.37,0> texture { Dark } } box { <-.68,.86,-.14>, <.68,.93,0> texture { Snow } }
 transform HutAt }
#if (LampOn) light_source { <-9.1,2.7,-2.3>, rgb <1,.55,.22>*2.6 fade_distance 1.2 fade_power 2 } #end
LampDone()

// --- Firs on the slopes and beside the way, none before the hut ---
#for (I,0,26) #local S = seed(100+I); #local X = select(mod(I,3)-.5, -8-rand(S)*15, -6.5-rand(S)*7, 6.2+rand(S)*13); #local Z = select(mod(I,3)-.5, 3+rand(S)*14, -9+rand(S)*5, -5+rand(S)*16); #if (abs(X+9.4) > 2.6 | Z > 3) object { Fir(3.6+3.4*rand(S)) translate <X,Height(X,Z)-.2,Z> } #end #end

// --- Air: dusk, a little mist, falling snow ---
#if (strcmp(Alone,"")=0)
 light_source { <-60,45,-50>, rgb <.095,.15,.29> parallel point_at 0 area_light x*30, y*30, 3, 3 adaptive 0 }
 light_source { <40,60,-40>, rgb <.022,.034,.066> shadowless }
 sky_sphere { pigment { gradient y color_map { [.22 rgb <.50,.22,.09>] [.33 rgb <.19,.12,.13>] [.48 rgb <.035,.05,.10>] [1 rgb <.012,.022,.05>] } } pigment { bozo scale <.5,.09,.5> turbulence .6 color_map { [.5 rgbt 1] [.9 rgbt <.035,.04,.07,.35>] } } }
 fog { fog_type 2 distance 45 color rgb <.055,.08,.13> fog_offset 0 fog_alt 5 }
#end
#local S = seed(8);
union { #for (I,0,420) #local D = 2.5+rand(S)*15; sphere { <-7.5,2.1,-23>+<(rand(S)-.45)*D*1.3, (rand(S)-.33)*D*.9, D>, .0028+.0011*D*rand(S) } #end pigment { rgbt <.9,.93,1,.35> } finish { diffuse .9 emission .22*(strcmp(Alone,"")=0) } no_shadow }
