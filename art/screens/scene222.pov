/* bake
scene222
scene222_lighterfluid  on scene222  Fluid=1
*/
// Screen 222: the desk, and above it a drawing of one curve: the clue to the oscilloscope.
#include "servers.inc"
View(<-1.70,1.42,.58>, <-2.04,1.29,2.3>, 47)
// From near her books have boards and leaves, bands of gold, and labels that hands have rubbed; in width, height and colour as they are from afar
#macro ReadBook(X, W, H, C)
 union {
  box { <.002,.002,.006>, <W-.003,H-.004,.166>
   pigment { gradient x scale .0017 color_map { [0 rgb <.25,.21,.14>] [.4 rgb <.46,.41,.30>] [1 rgb <.50,.45,.33>] } } finish { diffuse .85 } }
  union { Block(<0,0,.002>, <.0030,H,.170>, .0012) Block(<W-.0040,0,.002>, <W-.001,H,.170>, .0012)
   cylinder { 0, y*H, 1 scale <W/2-.0005,1,.008> translate <W/2-.0005,0,.005> }
   texture { pigment { function { min(.99,.5*f_noise3d(x*40,y*30,z*30)+.32*f_noise3d(x*210,y*210,z*210)+.35*exp(-y/.006)+.35*exp(-(H-y)/.006)) }
    color_map { [.30 rgb C*.62] [.50 rgb C*.95] [.72 rgb C*1.15] [.86 rgb C*.7+<.16,.13,.09>] } } normal { bumps .12 scale .002 } finish { diffuse .85 specular .12 roughness .08 } } }
  #for (I,0,3) cylinder { 0, y*.0022, 1 scale <W/2-.0001,1,.0085> translate <W/2-.0005,H*Chosen(array[4] {.10,.125,.78,.90}, I),.005> texture { Brass } } #end
  union { // a label; its print is worn off but for a few strokes
   cylinder { 0, y*H*.17, 1 scale <W/2-.0002,1,.0083> translate <W/2-.0005,H*.56,.005>
    pigment { bozo turbulence .8 octaves 5 scale .010 color_map { [.3 rgb <.40,.35,.24>] [.7 rgb <.29,.24,.15>] } } finish { diffuse .85 } }
   #for (I,0,2) cylinder { 0, y*.0024, 1 scale <W/2,1,.0084> translate <W/2-.0005,H*(.695-.038*I),.005> clipped_by { box { <W*(.24+.07*mod(I*2,3)),0,-1>, <W*(.76-.08*I),1,.01> } }
    pigment { rgb <.07,.055,.045> } } #end }
  translate x*X }
#end
#declare Books = union {
 union { ReadBook(0, .0402, .2045, <.196,.176,.159>) ReadBook(.0402, .0206, .1968, <.240,.137,.179>) ReadBook(.0608, .0250, .1970, <.300,.181,.081>)
  ReadBook(.0858, .0424, .2486, <.198,.138,.165>) ReadBook(.1282, .0341, .2167, <.155,.182,.067>) ReadBook(.1623, .0346, .1924, <.304,.196,.096>)
  ReadBook(.1969, .0418, .1900, <.153,.133,.069>) }
 union { ReadBook(0, .0234, .2214, <.137,.156,.109>) ReadBook(.0234, .0309, .2219, <.160,.095,.167>) ReadBook(.0544, .0294, .1753, <.138,.113,.083>)
  ReadBook(.0837, .0432, .2076, <.180,.166,.174>) rotate z*9 translate x*.30 }
 scale <1.15,1.15,.9> translate <-2.95,ShelfOnDesk,2.09> }
// The fluid's tin from near: folded rims, a soldered collar, and print that wore off where it was held and where the fluid ran
#macro RoundedTo(V, E) (select(V,-1,0,1)*pow(abs(V),E)) #end
#macro TinPart(Grown, Y0, Y1) prism { linear_spline Y0, Y1, 33 #for (I,0,32) #local A = I*pi/16; , <(.034+Grown)*RoundedTo(cos(A),.38), (.013+Grown)*RoundedTo(sin(A),.55)> #end } #end
#declare FluidThing = union {
 object { TinPart(0, .002, .1035)
  #local Worn = function { f_noise3d(x*38,y*38,z*38)*.55+f_noise3d(x*120,y*120,z*120)*.35+.42*exp(-y/.006)+.42*exp(-(.1035-y)/.005)+.30*exp(-pow((abs(x)-.0325)/.0022,2)) }
  texture { function { min(.99,Worn(x,y,z)) } texture_map {
   [.66 gradient y texture_map { #local Yellowish = texture { pigment { bozo turbulence .7 octaves 5 scale .03 color_map { [.2 rgb <.50,.34,.045>] [.8 rgb <.36,.24,.035>] } } finish { diffuse .8 specular .45 roughness .03 } }
     #local Bluish = texture { pigment { bozo turbulence .7 octaves 5 scale .03 color_map { [.2 rgb <.040,.115,.26>] [.8 rgb <.030,.075,.17>] } } finish { diffuse .8 specular .45 roughness .03 } }
     [.028 Yellowish] [.028 Bluish] [.078 Bluish] [.078 Yellowish] }]
   [.675 pigment { rgb <.07,.045,.025> }] [.71 pigment { granite scale .01 color_map { [.2 rgb <.15,.12,.10>] [.7 rgb <.30,.30,.29>] } } finish { diffuse .6 specular .6 roughness .03 }] } } }
 union { TinPart(.0010, 0, .0026) TinPart(.0010, .1025, .1052) TinPart(-.0018, .100, .1042) cylinder { y*.104, y*.1075, .0135 } cone { y*.1075, .0118, y*.118, .0088 }
  texture { pigment { bozo turbulence .7 octaves 5 scale .012 color_map { [.3 rgb <.33,.33,.31>] [.62 rgb <.24,.23,.20>] [.8 rgb <.17,.10,.05>] } } finish { diffuse .6 specular .7 roughness .025 reflection .06 } } }
 object { Flame scale <1.7,1.7,1> translate <0,.05,-.0150>
  texture { pigment { bozo turbulence .8 octaves 5 scale .008 color_map { [.3 rgb <.58,.36,.045>] [.66 rgb <.44,.27,.04>] [.70 rgb <.09,.12,.19>] } } finish { specular .4 roughness .03 } } }
 cone { y*.118, .007, y*.140, .003 Plastic(<.42,.045,.022>) } torus { .0066,.0009 translate y*.1205 Plastic(<.34,.035,.02>) }
 scale 1.75 rotate y*-12 translate <-1.69,ShelfOnDesk,2.10> }
#declare PlanFolds = box { // the sheet never lay flat again: each field of its folds leans another way
 <.002,.002,-.0014>, <.678,.688,-.0013> no_shadow #if (Far) no_image #end
 pigment { function { .5+.5*(((x<.34)*2-1)*(((y<.23)+(y>.46))*2-1)*(.10+.90*pow(1-min(1,min(abs(x-.34),min(abs(y-.23),abs(y-.46)))/.09),3))) }
  color_map { [0 rgbt <.01,.03,.08,.50>] [.5 rgbt <.01,.03,.08,1>] [.5 rgbt <.30,.50,.75,1>] [1 rgbt <.30,.50,.75,.80>] } } finish { diffuse .8 } }
Neglect(.35, .4) AirGlow(<-1.528,ShelfOnDesk+.42,2.0>, .16, Warm*.10)
LightPool(<-1.66,ShelfOnDesk+.08,2.08>, .50, <1.28,1.10,.90>, <.70,.76,.88>)
RoomItself() WorkDesk()
DeskLight(2.6)
sphere { <0,.370,-.121>, .0272 scale 1.15 rotate y*20 translate <-1.48,ShelfOnDesk,2.17> // the bulb's glass, which one can look at
 pigment { aoi color_map { [.5 rgb <1.0,.42,.12>] [.75 rgb <1.05,.66,.30>] [1 rgb <1.15,.92,.62>] } } finish { diffuse 0 emission LampOn } no_shadow no_radiosity }
object { PinnedAtDesk } object { PlanFolds translate PlanAt }
#declare LampColor = <1,.74,.44>; Gleam(<-1.35,1.8,1.5>, <-2.05,1.2,2.25>, .95, 40)
ColdLight(<-3,1.7,1.5>, .5)
Hotspot("scene222Blueprint", object { Plan translate PlanAt })
Hotspot("scene222Photo", union {
 object { BurntPhoto rotate y*-9 translate <-2.32,ShelfOnDesk+.002,2.05> }
 object { Ashtray scale <.85,.8,.6> translate <-2.02,ShelfOnDesk,2.095> }
})
Hotspot("scene222Books", object { Books })
HotspotGrown("scene222LighterFluid", object { FluidThing }, .012)
