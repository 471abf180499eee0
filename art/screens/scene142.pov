/* bake
folder scenes/scene142_assets
scene142  hole Lit=1
*/
// Close-up 142: the director's computer, straight on. The game draws what its glass shows.
#ifndef (Lit) #declare Lit = 0; #end
#include "kit.inc"
#include "soft.inc"
#include "moulded.inc"
#include "director_computer.inc"
#declare Middle = (GlassLo+GlassHi)/2; #declare MiddleY = Middle.y;
View(Middle-z*.78, Middle, 39.5)
Neglect(.4, .3) Focus(.3, .95)

// The case: ivory that has yellowed, with a seam round its opening. A corner is broken off, along Break
#declare OldIvory = texture {
 pigment {
  average
  pigment_map {
   [2 bozo turbulence .8 octaves 5 scale .16 color_map { [0 rgb <.52,.49,.39>] [.6 rgb <.47,.43,.32>] [1 rgb <.37,.32,.21>] }]
   [1 bozo turbulence .5 octaves 4 scale <.03,.010,.05> color_map { [.2 rgb <.42,.37,.26>] [.5 rgb <.49,.45,.35>] [.8 rgb <.53,.50,.41>] }]
  }
 }
 normal { bumps .06 scale .0011 }
 finish { diffuse .75 specular .35 roughness .035 }
}
#declare Break = array[15][2] {
 {.1275,.5750}, {.1290,.5560}, {.1335,.5490}, {.1325,.5400}, {.1395,.5320}, {.1420,.5230}, {.1500,.5140}, {.1860,.4930},
 {.1955,.4890}, {.2010,.4790}, {.2085,.4760}, {.2150,.4630}, {.2230,.4600}, {.2290,.4505}, {.2400,.4485}
};
object {
 Moulded(Middle, array[17][5] {
  {.2340,.1890,.012,-.1960,0}, {.2352,.1902,.012,-.2000,0}, {.2352,.1902,.012,-.2190,0}, {.2346,.1896,.011,-.2230,0},
  {.2328,.1878,.010,-.2256,0}, {.2300,.1850,.010,-.2265,0}, {.2120,.1655,.016,-.2268,0},
  {.1990,.1525,.021,-.2268,0}, {.1987,.1522,.021,-.2255,0}, {.1979,.1514,.021,-.2255,0}, {.1976,.1511,.021,-.2268,0},
  {.1960,.1495,.020,-.2267,0}, {.1945,.1480,.019,-.2259,0}, {.1932,.1467,.018,-.2242,0}, {.1924,.1459,.018,-.2220,0},
  {.1920,.1455,.018,-.2190,0}, {.1919,.1454,.018,-.2170,0}
 })
 clipped_by {
  prism { linear_spline -1, 1, 18 #for (I,0,14) , <Break[I][0],-Break[I][1]> #end , <.3,-.4485>, <.3,-.575>, <.1275,-.575> rotate x*90 inverse }
 }
 texture { OldIvory }
}
mesh { // how thick it is where it broke
 #for (I,0,13) #local P = <Break[I][0],Break[I][1],-.2267>; #local Q = <Break[I+1][0],Break[I+1][1],-.2267>;
  #if (I!=6) triangle { P, Q, P+z*.0032 } triangle { Q, Q+z*.0032, P+z*.0032 } #end #end
 pigment { granite scale .004 color_map { [0 rgb <.50,.45,.33>] [1 rgb <.72,.68,.55>] } }
}
// Behind the broken corner: the hood's rim, a board, and wires that hold it all together
object {
 Moulded(Middle, array[5][5] { {.2290,.1840,.012,-.1100,0}, {.2295,.1845,.012,-.1940,0}, {.2312,.1862,.013,-.1955,0}, {.2335,.1885,.014,-.1940,0}, {.2345,.1895,.014,-.1100,0} })
 texture { OldIvory }
}
box { <.10,.42,-.115>, <.232,.562,-.110> Matt(<.10,.085,.055>) }
object { Block(<.120,.455,-.150>, <.2265,.558,-.147>, .0006) Plastic(<.03,.13,.07>) }
#for (I,0,5) object { Drum(.0042-.0006*mod(I,3), .013, .0006) rotate -x*90 translate <.158+.0125*I,.540-.010*mod(I*2,3),-.150> Plastic(Chosen(array[3] {<.10,.16,.30>,<.30,.18,.05>,<.04,.04,.045>}, I)) } #end
#for (I,0,3)
 object {
  Tubing(array[6] {
   <.120+I*.006,.520,-.170>, <.138+I*.008,.540+I*.002,-.198>, <.166+I*.008,.5520-I*.0045,-.213>, <.196+I*.005,.5410-I*.0060,-.216>,
   <.2130+I*.002,.512-I*.008,-.208>, <.2150,.470,-.180>
  }, .0024)
  Plastic(Chosen(array[4] {<.5,.04,.03>,<.55,.40,.05>,<.05,.16,.4>,<.35,.34,.30>}, I))
 }
#end
#if (LampOn) light_source { <.205,.500,-.172>, rgb <1,.42,.12>*.9 fade_distance .02 fade_power 2 } #end // the tube's heater

// What holds the tube, and round it a lip of dark plastic, on which its light falls
#declare DarkLip = texture {
 pigment { // dust lies where it can
  slope { -y }
  pigment_map {
   [.20 bozo turbulence .8 scale <.02,.004,.02> color_map { [.3 rgb <.045,.042,.037>] [.9 rgb <.17,.16,.135>] }]
   [.34 bozo turbulence .6 scale .05 color_map { [0 rgb <.022,.022,.021>] [1 rgb <.036,.034,.030>] }]
  }
 }
 normal { bumps .12 scale .0009 }
 finish { diffuse .8 specular .30 roughness .05 }
}
#macro LitLip(Power) pigment { rgb <.014,.19,.12>*Power } finish { emission (strcmp(Alone,"")=0) diffuse .05 specular .3 roughness .05 } #end
object {
 Moulded(Middle, array[9][5] {
  {.1990,.1525,.026,-.2120,0}, {.1990,.1525,.026,-.2200,0}, {.1980,.1515,.025,-.2212,0}, {.1940,.1475,.021,-.2213,0}, {.1912,.1449,.020,-.2200,0},
  {.1868,.1409,.019,-.2140,.003}, {.1816,.1372,.018,-.2080,.007}, {.1788,.1352,.017,-.2062,.010}, {.1772,.1337,.016,-.2054,.012}
 })
 texture { // a thread of shadow, then the phosphor's light, which fades outwards
  function { min(1,max(0,sqrt(pow(max(0,abs(x)-.1602),2)+pow(max(0,abs(y-MiddleY)-.1167),2))-.017)/.016) }
  texture_map { [.08 pigment { rgb .002 }] [.16 LitLip(1)] [.34 LitLip(.35)] [.80 DarkLip] }
 }
}

// TornTape(L, W): cloth tape, torn by hand and pressed on with a thumb; from the origin along x, facing -z
#macro TornTape(L, W)
 #local N = 12; #local M = 90; #local P = array[N+1][M+1];
 #for (J,0,N) #local V = J/N; #for (I,0,M) #local U = I/M; #local Torn = .0034*(Uneven(V*6,U*2,3)+.9*Uneven(V*21,1,U*2));
  #local P[J][I] = <L*U+Torn*(1-2*U),W*V+.0006*sin(U*19),-.0009+.0034*exp(-pow((U-.405)/(.24-.14*V),4))-.0011*pow(max(0,Uneven(U*7+V*2,V*1.5,5)*2),1.5)-.0007*abs(Uneven(U*26+V*5,V*3,2))> ; #end #end
 object {
  Net(P, N, M)
  texture {
   pigment {
    average
    pigment_map {
     [2 bozo turbulence .8 octaves 5 scale .03 color_map {
      [.2 rgb <.17,.205,.23>] [.7 rgb <.29,.35,.40>]
     } ] [1 gradient x color_map { [0 rgb <.15,.18,.21>] [.5 rgb <.32,.38,.44>] [1 rgb <.15,.18,.21>] } scale .0011] [1 gradient y color_map { [0 rgb <.13,.16,.19>] [.5 rgb <.34,.40,.46>] [1 rgb <.13,.16,.19>] } scale .0014]
    }
   }
   finish { diffuse .8 specular .55 roughness .05 }
  }
 }
#end
object { TornTape(.155, .030) rotate -z*43 translate <.108,.527,-.2272> }
object { Decal("cracks.svg", .085, .150) rotate -z*62 translate <-.256,.412,-.2273> clipped_by { box { <-.2305,.3,-1>, <-.1945,.55,0> } } }
object { Decal("cracks.svg", .070, .130) rotate z*188 translate <.036,.582,-.2273> clipped_by { box { <-.1,.5215,-1>, <.1,.5555,0> } } }
object { Blots(.30, .042, 1) rotate z*90 translate <-.2135,.375,-.2268> }
object { Blots(.34, .040, 2) translate <-.02,.2080,-.2268> }
object { Block(<-.0183,.191,-.2282>, <.0183,.2275,-.2262>, .0007) texture { SatinSteel } }
object { Label(19, .037, .037) translate <-.0185,.1907,-.2286> }
// What fits under the glass: a row of small wheels for its picture, and the lamp
#for (I,0,2)
 cylinder { <.125+I*.017,.2165,-.2285>, <.125+I*.017,.2165,-.22>, .0048 texture { CaseDark } }
 box { <.1245+I*.017,.2165,-.2288>, <.1255+I*.017,.2205,-.2284> Matt(.5) }
#end
sphere { <.180,.2165,-.2250>, .0030 Glow(<.9,.55,.08>) }
#declare Glass = box { GlassLo, GlassHi+z*.001 pigment { rgb .06*Lit } finish { diffuse 0 emission 1 } }
object { Glass }
#declare Blurred = function(x) { 1/(1+exp(-x)) }
#declare LampShade = function(x,y) { min(.999,Blurred(14-14*sqrt(x*x+y*y))*Blurred(22*y)*(.55+.6*exp(-4*y))) }
box { // his lamp stands behind it, out of focus
 <-.46,.44,.100>, <-.32,.60,.101>
 pigment {
  function { LampShade((x+.395)/.052, (y-.492)/.036) }
  color_map { [0 rgbt <.03,.30,.14,1>] [.35 rgbt <.02,.20,.10,.25>] [.7 rgb <.05,.42,.21>] [1 rgb <.55,1,.62>] }
 }
 finish { diffuse 0 emission LampOn } no_shadow #if (Far) no_image #end
}
box { // the panelled wall behind it, out of focus: its grain, and a batten on either side
 <-1,-.5,.45>, <1,1.3,.46>
 pigment {
  function {
   min(.999,max(0,(.05+.65*f_noise3d(x*34,y*1.1,2)+.42*f_noise3d(x*95,y*2.2,5))*(1-.72*exp(-pow((abs(x)-.474)/.0062,2))+.50*exp(-pow((abs(x)-.484)/.0055,2)))
   *(.35+.35*exp(-pow((y-.62)/.30,2))+1.3*exp(-pow((x+.52)/.12,2)-pow((y-.40)/.13,2)))))
  }
  color_map { [0 rgb <.008,.002,.001>] [.5 rgb <.062,.016,.008>] [1 rgb <.16,.050,.022>] }
 }
 finish { diffuse 0 emission (strcmp(Alone,"")=0) } no_shadow
}
#if (LampOn) light_source { <-.55,.65,-.6>, rgb <1.12,.90,.63>*1.65 fade_distance .5 fade_power 2 Wide(x*.1, y*.1, 4, 4) } #end
#if (LampOn) light_source { <.9,0,-.8>, rgb <.07,.14,.19> shadowless } #end
#declare LampColor = <.25,1,.65>; Shine(Middle-z*.1, .10, .15) // the tube's own light on its frame
Hotspot("glass", Glass)
