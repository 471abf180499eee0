/* bake
scene340
scene340_lidopen              on scene340  Lid=1
scene340_hatchopen            on scene340  Open=1
scene340_text_*               on scene340  Words=1
scene340_smoke1_anim_sheet    on scene340  lamp propane *1.2 bare  sprite 20 250x204  Steam=0..0.95
scene340_smoke2_anim_sheet    on scene340  lamp chlorine *1.2 bare  sprite 20 250x204  Steam=1..1.95
scene340_light1               on scene340  lamp hatch
scene340_light2               on scene340  lamp propane
scene340_light3               on scene340  lamp chlorine
*/
// Screen 340: the hatch (337) between two corridors full of steam: propane's (338) on the left, chlorine's (341) on the right.
// What stands before the steam is there in its pictures too, unlit.
#include "steam.inc"
// Rime lies round the hatch's plate; over the open shaft it would hang like a veil
#undef RimeNear
#declare RimeNear = function(x,z) {
 select(max(abs(x),abs(z))-.86, 0, min(1,max(0,1.42+.62*(f_noise3d(x*2.3,7,z*2.3)-.5)-.5*sqrt(x*x+z*z)-.59*max(abs(x),abs(z)))*2.1))
}
// The floor: what slops over the tub runs to the drain, and what drips from the mouths' roofs stands before them. There it mirrors their light
#declare Patchy = function(x,z) { 1.1*(f_noise3d(x*1.7,5,z*1.7)-.5)+.45*(f_noise3d(x*6,2,z*6)-.5)+.12*(f_noise3d(x*24,2,z*24)-.5) }
#declare Spill = function(x,z) { 1.30-sqrt(pow(max(0,abs(x+.62)-.72)/.42,2)+pow((z+1.98+.10*sin(x*4))/.30,2)) }
#declare Drips = function(x,z) { 1-sqrt(pow((abs(x)-1.75)/1.05,2)+pow((z-1.75)/.62,2)) }
#declare Wet = function(x,z) { min(.999,max(0,.5+.6*max(max(Spill(x,z),Drips(x,z)),-.55)+Patchy(x,z))) }
#macro TileClay(K, Shine, Rough, Least, Most) // K times as light. Worn pale where one walks; no two tiles alike; dirt in the joints and beside them
 texture {
  pigment {
   function { JointFun(x,z,0) }
   pigment_map {
    [.93 checker
     pigment { bozo turbulence 1 octaves 6 scale 3 color_map { [.3 rgb K*<.165,.070,.048>] [.8 rgb K*<.085,.040,.030>] } }
     pigment { bozo turbulence 1 octaves 6 scale 3 color_map { [.3 rgb K*<.105,.110,.108>] [.8 rgb K*<.058,.063,.062>] } } translate y*.5]
    [.955 rgb K*<.040,.032,.026>] [.972 rgb K*<.018,.016,.014>]
   }
   scale .32
  }
  finish { diffuse .80 specular Shine roughness Rough reflection { Least, Most falloff 2 } }
 }
 texture { pigment { cells color_map { [0 rgbt <0,0,0,.58>] [.6 rgbt <0,0,0,1>] } scale .32 translate y*.16 } finish { diffuse .8 } }
 texture {
  pigment {
   function { min(.999,max(0,.95*f_noise3d(x*2.1,9,z*2.1)+.40*f_noise3d(x*13,4,z*13)+.30*pow(JointFun(x/.32,z/.32,0),5)-.42)) }
   color_map { [.15 rgbt <.030,.025,.020,1>] [.75 rgbt <.030,.025,.020,.25>] }
  }
  finish { diffuse .8 }
 }
#end
#declare DryClay = TileClay(1.15, .20, .03, 0, 0) #declare DampClay = TileClay(.48, .22, .012, .01, .16) #declare WetClay = TileClay(.26, .9, .0025, .06, .50)
#declare SteamTiles = texture { function { Wet(x,z) } texture_map { [.50 DryClay] [.56 DampClay] [.70 DampClay] [.74 WetClay] } }
#macro LostTile(I, J, Turn) // its bed of mortar; pieces lie beside it
 union {
  box { 0, <.312,.0008,.312> pigment { rgb .012 } }
  box {
   <.010,0,.010>, <.312,.0012,.300>
   pigment { bozo turbulence 1 octaves 4 scale .07 translate Turn color_map { [.25 rgb <.035,.032,.028>] [.75 rgb <.098,.090,.077>] } }
   normal { bumps .4 scale .02 } finish { diffuse .8 }
  }
  prism { linear_spline 0, .011, 5, <.02,.02>, <.17,.05>, <.12,.19>, <.04,.15>, <.02,.02> rotate <2,Turn*2,0> Matt(<.13,.056,.040>) }
  prism { linear_spline 0, .011, 4, <0,0>, <.07,.01>, <.03,.06>, <0,0> rotate y*Turn translate <.26,0,-.08> Matt(<.13,.056,.040>) }
  no_radiosity translate <I*.32+.004,.0004,J*.32+.004>
 }
#end
#macro WornRoom() // the wall's blue tiles go on round the corner; some of the floor's are gone
 union {
  box { <-3.9,0,-6>, <-3.752,1.05,SteamWallZ> texture { SteamLower rotate y*90 } }
  object { Block(<-3.9,1.045,-6>, <-3.745,1.075,SteamWallZ>, .006) FinePaint(<.035,.075,.085>) }
 }
 LostTile(-7, -2, 20) LostTile(-8, -2, 65) LostTile(5, -4, 40) LostTile(-2, -6, 110)
 object { WallCrack(1.1, .9, 1) rotate x*90 rotate y*70 translate <1.75,.0014,-1.5> }
#end
#macro MouthLight(Side, C) // falls out of a corridor onto the room's floor
 #if (Side<0) Called("propane") #else Called("chlorine") #end
 #if (LampOn)
  light_source {
   Placed(<0,2.15,.5>,SteamWayAt(Side)), rgb C spotlight point_at <Side*1.45,0,.75> radius 8 falloff 33
   fade_distance 2.2 fade_power 2 Wide(x*.3, z*.3, 3, 3)
  }
 #end
 LampDone()
#end
// the line bends where the bag of pegs hangs from it
#declare WashingCord = union {
 #local Bend = Placed(<.76,-.001,0>, WashingAt);
 cylinder { Placed(<.62,0,0>, WashingAt), Bend, .005 } cylinder { Bend, <.75,3.05,-.85>, .005 } sphere { Bend, .007 }
 union {
  torus { .015,.003 rotate <90,70,0> translate -y*.012 texture { Zinc } }
  #for (S,-1,1,2) cylinder { -y*.026, <S*.030,-.072,0>, .0022 Cloth(<.45,.42,.34>) } #end
  lathe { // gathered at its neck
   cubic_spline 10, <.05,-.05>, <.034,-.064>, <.022,-.080>, <.036,-.100>, <.050,-.130>, <.056,-.165>, <.052,-.196>, <.030,-.208>, <0,-.210>, <-.02,-.210>
   pigment { gradient y color_map { [.30 rgb <.40,.37,.29>] [.30 rgb <.07,.20,.28>] [.42 rgb <.07,.20,.28>] [.42 rgb <.40,.37,.29>] } scale .2 }
   normal { radial .5 sine_wave frequency 15 } finish { diffuse .9 } scale <1,1,.5>
  }
  torus { .0225,.0035 scale <1,1,.5> translate -y*.080 Cloth(<.42,.13,.06>) }
  #for (I,0,2) object { Block(<-.007,-.05,-.006>, <.007,.03,.006>, .002) Matt(<.36,.22,.10>) rotate z*(16-16*I) translate <-.016+.016*I,-.062+.008*mod(I,2),0> } #end
  transform { rotate y*-12 translate Bend }
 }
 texture { BlackRubber }
}
// The tub is full. Its froth sinks into one soft mass, with bubbles of all sizes, and thins out on the water
#declare TubWater = .203;
#declare SudsEdge = function(x,z) { sqrt(pow((x+.085)/.140,2)+pow((z+.02)/.125,2))+.75*(f_noise3d(x*13+5,1,z*13)-.5) } // 1 where they end
#declare Suds = function(x,z) {
 .038*pow(max(0,1-pow(SudsEdge(x,z),2)),.8)*(.75+.5*f_noise3d(x*24,2,z*24)+.22*f_noise3d(x*70,4,z*70)) }
#declare WashTub = union { object { WashTub }
 disc { y*TubWater, y, .25 pigment { rgb <.20,.25,.265> } finish { specular .8 roughness .01 reflection .15 } }
 disc { // what is left of older froth
  y*(TubWater+.0006), y, .245
  pigment {
   function { min(.99,max(0,1.62-SudsEdge(x,z)*.75+.9*(f_noise3d(x*30,3,z*30)-.5)-1.1*f_noise3d(x*75,6,z*75))) }
   color_map { [.20 rgbt <.50,.55,.57,1>] [.50 rgbt <.50,.55,.57,.35>] [1 rgbt <.56,.60,.62,.1>] }
  }
  finish { diffuse .8 } no_shadow #if (Far) no_image #end
 }
 height_field {
  function 400, 400 { min(1,Suds(x*.5-.25,.25-y*.5)/.06) } smooth water_level .01
  translate <-.5,0,-.5> scale <.5,.06,.5> translate y*TubWater
  pigment { rgb <.56,.60,.62> } finish { diffuse .85 specular .12 roughness .05 }
 }
 #local S = seed(11);
 #for (I,1,260)
  #local P = vrotate(x*.17*sqrt(rand(S)), y*360*rand(S))+<-.085,0,-.02>; #local Size = .0028+.0125*pow(rand(S),4);
  #if (SudsEdge(P.x,P.z)<1.25 & vlength(P)<.225) // a skin of soap, through which one sees the next
   sphere { P+y*(TubWater+Suds(P.x,P.z)-Size*.25), Size
    pigment { aoi color_map { [.12 rgbt <.62,.67,.69,.80>] [.38 rgbt <.68,.73,.75,.15>] [.62 rgbt <.68,.73,.75,.15>] [.88 rgbt <.62,.67,.69,.80>] } }
    finish { diffuse .8 emission .05*LampOn specular .8 roughness .004 } no_shadow }
  #end
 #end
}
View(<.10,1.98,-5.4>, <-.30,.62,0>, 54)
Neglect(.5, 1) LightPool(<-.1,.3,-.2>, 2.5, <1.12,1.10,1.06>, <.80,.84,.92>)
#if (Bare) SteamPlumeIn(select(Steam-1,-1,1), 1.3, mod(Steam,1)) object { SteamWall } object { WashingThing } object { WashingCord }
 #else SteamRoom() WornRoom() SteamLamps() MouthLight(-1, <1,.50,.22>*3.4) MouthLight(1, <.55,1,.50>*2.7) #end
#macro WaySpots(Side, Smoke, Way)
 HotspotArea(Smoke, Placed(<-1.9,-.3,2>,SteamWayAt(Side)), Placed(<1.9,2.8,2.01>,SteamWayAt(Side)))
 HotspotArea(Way, Placed(<-1.15,.05,0>,SteamWayAt(Side)), Placed(<1.15,2.4,.01>,SteamWayAt(Side)))
#end
WaySpots(-1, "scene340_smoke1_anim_sheet", "scene340to338")
WaySpots(1, "scene340_smoke2_anim_sheet", "scene340to341")
HotspotGrown("scene340to337", union { object { HatchHole } object { MittensThing } }, .02)
HotspotGrown("scene340Valve", object { SteamValve }, .01)
Hotspot("scene340Gauge", object { SteamGauge })
HotspotGrown("scene340Tub", object { WashTub rotate y*24 translate <-1.42,0,-1.75> }, .005)
HotspotArea("scene340Boots", <1.00,0,.18>, <1.30,.28,.18>)
Hotspot("scene340Washing", object { WashingThing })
HatchRingSpots()
